/*
 * Ties the slot page together: the collection place, the cart, the slot picker and the way on to
 * the order review. A served address with something on offer, or a focused page for a resample
 * order, makes the page ready; only then is `slotInput` built and the picker handed out. A choice
 * is kept twice, in the cart as the slot to be booked and in local state with its day and
 * duration. Effects clear the cart's slot and coupon when the page's readiness changes, and
 * `checkOut` passes the remaining choice to the review page.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { networkRead } from '@/helpers/days';
import { createSlotInput } from '@/helpers/labTests/lines';
import { isDiagnosticSelectedCartEmpty } from '@/helpers/labTests/patients';
import { publish } from '@/platform/bus';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { removeCoupon } from '../../checkout/coupon/cartCoupon';
import { useEndOfSideBooking } from '../../useEndOfSideBooking';
import type { TestSlot } from '../picker/model';
import {
  collectionSlotOf,
  isFromLink,
  mostDaysAhead,
  type ChosenSlot,
  type TestSlotSelectionParams,
} from './model';
import { useCollectionPlace } from './useCollectionPlace';
import { useSlotEvent } from './useSlotEvent';

export function useTestSlotSelection() {
  const navigation = useNavigation<StackNavigation>();
  const params = (useRoute().params ?? {}) as TestSlotSelectionParams;
  const isFocused = useIsFocused();
  const cart = useDiagnosticsCart();
  const { diagnosticServiceabilityData } = useAppCommonData();
  const place = useCollectionPlace(params);
  const tellSlot = useSlotEvent();
  useEndOfSideBooking();
  const { address, check, resampleOrder } = place;
  // Read once, so that the first day and the last bookable day stay put while the page is open,
  // even past midnight.
  const [openedAt] = useState(() => networkRead(Date.now()).toDate());
  const [lastChosen, setLastChosen] = useState<ChosenSlot>();
  // The local choice counts only while the cart holds a slot. Clearing the cart's slot therefore
  // also disables checkout, while `lastChosen` still remembers the day for the picker.
  const chosen = cart.diagnosticSlot && lastChosen;

  // A served place is not enough: the check's `news` must have arrived and must not say that
  // nothing is offered.
  const isOffered = check.kind === 'served' && !!check.news && !check.news.isNothingOffered;
  const isReady = resampleOrder ? isFocused : isOffered;
  const patients = resampleOrder
    ? cart.resamplePatientCart
    : isDiagnosticSelectedCartEmpty(cart.patientCartItems).filter(({ patientId }) => patientId);
  // A resample order brings its own city; its state is sent as 0.
  const city = resampleOrder ? { cityId: resampleOrder.cityId, stateId: 0 } : diagnosticServiceabilityData;
  const slotInput =
    isReady && address && patients.length
      ? createSlotInput(address, city ?? {}, patients, {
          isMember: cart.paysMemberPrices,
          reports: params.reportGenDetails,
          isResample: Boolean(resampleOrder),
        })
      : undefined;

  // An effect event reads the latest cart without making it a dependency. If the effect ran again
  // on each cart change, a resample order would lose its slot right after it was chosen.
  const forgetSlot = useEffectEvent(() => cart.setDiagnosticSlot(undefined));
  useEffect(() => {
    if (isFocused && (resampleOrder || !isReady)) forgetSlot();
  }, [isFocused, resampleOrder, isReady]);

  /** The coupon was checked against the prices and the day of another booking. */
  const dropCoupon = useEffectEvent(() => {
    if (cart.coupon) removeCoupon(cart);
  });
  // For a resample order `isReady` follows the focus, so this runs on each return to the page;
  // otherwise it runs when an offer becomes available.
  useEffect(() => {
    if (isReady) dropCoupon();
  }, [isReady]);

  function choose(day: Date, slot: TestSlot, slotDuration: number) {
    setLastChosen({ day, slot, slotDuration });
    cart.setDiagnosticSlot(collectionSlotOf(day, slot));
    if (slot !== chosen?.slot && !slot.slotInfo.internalSlots.length) tellSlot(day, slot, address);
  }

  // A page opened from a link goes to the tab bar instead of relying on the usual way back.
  function goBack() {
    if (isFromLink(params)) navigation.popTo(AppRoutes.TabBar);
    else publish(PubSubTypes.Back);
  }
  useBackPress(isFocused, goBack);

  // Without a resample order the cart itself must have an address id; an address that is merely
  // shown on the page does not suffice.
  const canCheckOut = Boolean(chosen && slotInput && (resampleOrder || cart.deliveryAddressId));
  function checkOut() {
    if (!chosen) return;
    tellSlot(chosen.day, chosen.slot, address);
    navigation.navigate(AppRoutes.ReviewOrder, {
      selectedAddress: address,
      slotsInput: slotInput,
      selectedTimeSlot: chosen.slot,
      showPaidPopUp: chosen.slot.costsExtra,
      reportGenDetails: params.reportGenDetails,
    });
  }

  return {
    place,
    chosen,
    canCheckOut,
    checkOut,
    goBack,
    canSchedule: patients.length > 0 && Boolean(resampleOrder || check.kind === 'served'),
    picker: slotInput && {
      slotInput,
      isFocus: isFocused,
      isFree: Boolean(resampleOrder),
      date: lastChosen?.day ?? openedAt,
      maxDate: dayjs(openedAt).add(mostDaysAhead(cart.cartItems), 'day').toDate(),
      cityIdToPass: Number(resampleOrder ? resampleOrder.cityId : cart.deliveryAddressCityId) || 0,
      onSchedule: choose,
      // Clears the cart's slot only, which is enough to make `chosen` undefined.
      onOtherDay: () => cart.setDiagnosticSlot(undefined),
    },
  };
}

export type SlotSelection = ReturnType<typeof useTestSlotSelection>;
