import { useIsFocused } from '@react-navigation/native';
import { dayOf } from '@/helpers/days';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCollectionCharges } from '../collection/useCollectionCharges';
import { useOrderPlace } from '../collection/useOrderPlace';
import { useReportFacts } from '../collection/useReportFacts';
import { useSlotRecheck } from '../collection/useSlotRecheck';
import { useVisitSettings } from '../collection/useVisitSettings';
import { chargesQuestion, visitTime } from './model';
import type { Review } from './types';

/** The visit in which the samples are collected: whether it can be booked, what it costs, what comes of it. */
export function useVisit({ mode, order, selectedCart, address, slotInput, editSlot }: Review) {
  const isFocused = useIsFocused();
  const cart = useDiagnosticsCart();
  const { diagnosticSlot: slot } = cart;
  const hasItems = selectedCart.length > 0;

  const isNew = mode === 'new' && hasItems && slotInput !== undefined;
  const isRechecking = useSlotRecheck(isNew ? slotInput : undefined, isFocused, editSlot);
  // Whoever changes an order has paid for its visit, the laboratory pays for that of new samples.
  const charges = useCollectionCharges(
    isNew && !cart.waiveOffCollectionCharges ? chargesQuestion(slotInput, slot) : undefined,
  );
  const place = useOrderPlace(mode === 'modify' ? address : undefined);

  const cityId = Number(order ? order.cityId : cart.deliveryAddressCityId) || 0;
  const settings = useVisitSettings(cityId, slot && dayOf(slot.selectedDate));
  const orderedIds = mode === 'modify' ? cart.modifiedOrderItemIds : [];
  const selectedIds = selectedCart.flatMap(({ cartItems }) => cartItems.map(({ id }) => id));
  const reports = useReportFacts({
    itemIds: [...selectedIds, ...orderedIds].map(Number),
    cityId,
    contentCityId: cart.deliveryAddressCityId,
    address,
    slotDateTimeInUTC: visitTime({ mode, order }, slot),
  });

  const isNotServed = mode === 'modify' && place.answer === false;
  /** The check that has to come before a booking. */
  const needed = mode === 'modify' ? place : charges;
  const hasVisit = address !== undefined && (mode === 'modify' || Boolean(slot?.slotStartTime));
  return {
    canBook: hasItems && hasVisit && !isRechecking && !isNotServed && needed.state !== 'loading',
    /** What the button to book does first: repeats the check that has failed. */
    askAgain: needed.state === 'failed' ? needed.retry : undefined,
    isNotServed,
    isLoading:
      isRechecking ||
      charges.state === 'loading' ||
      (mode === 'modify' && address !== undefined && place.state === 'loading') ||
      reports.areTimesAwaited,
    phleboMin: (mode !== 'modify' && cart.phleboETA) || settings.phleboMin,
    slotDuration: settings.slotDuration,
    reports,
  };
}
