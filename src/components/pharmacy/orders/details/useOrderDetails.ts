/*
 * Gathers all that the page of an order needs into one object. The loaded order feeds the smaller
 * hooks for re-ordering, cancelling, help, returns, rating and the store alert, and some of them
 * get `reload` to fetch it again after a change. Their separate busy flags are joined into a
 * single one for the spinner. Two effects follow the page's life: one reports the order when it
 * first shows, the other hands it back when the page goes.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { useOrderCancellation } from '@/components/shared/orders/medicines/cancel/useOrderCancellation';
import { useBackPress } from '@/components/ui/useBackPress';
import { navigateToHome } from '@/helpers/navigation';
import { useOrdersSeen } from '@/helpers/payments/useOrdersSeen';
import { useCurrentPatient } from '@/providers/patients';
import { useOrderReturns } from '../../returns/entry/useOrderReturns';
import { useReOrder } from '../parts/useReOrder';
import { reportOrderShown } from './events';
import { sourceOf, type OrderDetailsParams } from './model';
import { useDeliveryRating } from './useDeliveryRating';
import { useLoadedOrder } from './useLoadedOrder';
import { useOrderHelp } from './useOrderHelp';
import { useStoreAlert } from './useStoreAlert';

export function useOrderDetails(params: OrderDetailsParams) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const loaded = useLoadedOrder(params);
  const { order } = loaded;
  useOrdersSeen(order?.orderAutoId);
  const [isFetchingInvoice, setIsFetchingInvoice] = useState(false);
  const [isReOrdering, setIsReOrdering] = useState(false);
  // The source comes from the order, so until one has loaded it is `Track Order`; a bill number
  // turns it into `Order Summary`.
  const reOrder = useReOrder({ navSrc: sourceOf(order), setLoading: setIsReOrdering });
  const cancellation = useOrderCancellation(order?.orderAutoId, loaded.reload);
  const help = useOrderHelp(order, loaded.reload);
  const storeAlert = useStoreAlert(order);

  // A page opened from a link may have nothing beneath it; `goBack` would then lead nowhere, so
  // home takes its place.
  const goBack = () =>
    params.goToHomeOnBack || !navigation.canGoBack() ? navigateToHome() : navigation.goBack();
  // Screens beneath another one in a stack stay mounted, so the focus is passed along with the
  // handler.
  useBackPress(useIsFocused(), goBack);
  // In whatever way the user leaves, also by a swipe.
  const handBack = useEffectEvent(() => order && params.onGoBack?.(order));
  // With no dependencies the cleanup runs at unmount, not at each new order. `handBack` is an
  // effect event and thus reads the latest order and params, where a plain closure would hold
  // those of the first render, when no order was there.
  useEffect(() => () => void handBack(), []);

  const hasOrder = Boolean(order);
  // The order comes twice where a link opens the page before the family is known.
  const isReported = useRef(false);
  // The flag is a ref, since setting it must not draw the page again. It is set before the report,
  // so a second arrival of the order finds it taken.
  const report = useEffectEvent(() => {
    if (!order || isReported.current) return;
    isReported.current = true;
    reportOrderShown(order, patient);
  });
  // Depends on whether there is an order, not on which object it is, so a reload that replaces the
  // object doesn't run this again.
  useEffect(() => {
    if (hasOrder) report();
  }, [hasOrder]);

  // Two of the fields below call hooks, so nothing may return before this point on some renders.
  // `current` and `isBusy` must both follow a new kind of work if it is to block the buttons and
  // show the spinner.
  return {
    ...loaded,
    /** The order that buttons may act on; undefined while it is loaded anew or ordered again. */
    current: loaded.isLoading || isReOrdering ? undefined : order,
    isBusy:
      loaded.isLoading ||
      loaded.isArranging ||
      isFetchingInvoice ||
      isReOrdering ||
      cancellation.isBusy ||
      help.isBusy ||
      storeAlert.isBusy,
    goBack,
    openHelp: help.open,
    reOrder: () => order && void reOrder(order),
    alertStore: storeAlert.alertStore,
    setIsFetchingInvoice,
    cancellation,
    returns: useOrderReturns(loaded.details),
    rating: useDeliveryRating(order),
  };
}
