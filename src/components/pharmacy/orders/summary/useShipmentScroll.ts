import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';
import type { OrderSummaryProps } from '@/components/shared/orders/medicines/types';

/** Takes whoever comes from a track-order button to the shipment: once, when its place on the page is known. */
export function useShipmentScroll({
  details,
  orderTat,
  isComesThroughTrackOrder,
  manageScrolling,
}: OrderSummaryProps) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [offset, setOffset] = useState(0);
  // The estimate stands above the shipment and moves it.
  const isEstimated = !!orderTat || !details?.medicineOrderDetails?.orderTat;

  const scroll = useEffectEvent(() => {
    if (!offset || !manageScrolling.scrollIsDone) return;
    if (isComesThroughTrackOrder) scroller.current?.scrollTo({ y: offset, animated: true });
    if (details && isEstimated) manageScrolling.setScrollIsDone(false);
  });
  useEffect(() => scroll(), [details, offset, isEstimated]);

  return { scroller, setOffset };
}
