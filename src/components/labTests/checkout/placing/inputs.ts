/*
 * Builds the inputs for the two calls that place lab test orders: one for a new order or a
 * repeated collection, one for adding tests to a placed order. Both take prices from the cart and
 * the selection from the review, and begin with the same fixed fields. Nothing is sent from here;
 * the functions only map data.
 */
import type { diagnosticSaveBookHcCollectionV2, saveModifyOrder } from '@/graphql/calls/labTestOrders';
import { deviceType } from '@/graphql/thisDevice';
import { dayOf } from '@/helpers/days';
import {
  createLineItemPrices,
  createPatientObjLineItems,
  createResampleObjLineItems,
} from '@/helpers/labTests/lines';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { OrderInChange } from '../../orderInChange';
import { couponIn } from '../coupon/cartCoupon';
import type { Review } from '../review/types';

/**
 * Both types are read off the second parameter of the calls, so a change in a call's input shows
 * up here as a type error.
 */
export type BookingInput = NonNullable<Parameters<typeof diagnosticSaveBookHcCollectionV2>[1]>;
export type ChangeInput = NonNullable<Parameters<typeof saveModifyOrder>[1]>;

/** The membership on whose prices the order stands. */
export type OrderMembership = {
  userSubscriptionId?: string;
  /** The ids of the plan, if it is bought with the order. */
  packageIds?: string[];
};

const everywhere = { bookingSource: 'MOBILE', deviceType, subscriptionInclusionId: null } as const;

/**
 * A resample passes on neither member prices nor a coupon, as its lines are made from the
 * selection and the report details alone.
 */
function patientLines(cart: DiagnosticsCart, { mode, selectedCart, reportGenDetails }: Review) {
  if (mode === 'resample') return createResampleObjLineItems(selectedCart, reportGenDetails);
  return createPatientObjLineItems(selectedCart, cart.paysMemberPrices, reportGenDetails, couponIn(cart));
}

/** A new order, or a new collection of rejected samples. */
export function bookingInput(
  cart: DiagnosticsCart,
  review: Review,
  { userSubscriptionId, packageIds }: OrderMembership,
): BookingInput {
  // Without a slot the date falls back to today and the slot's own fields are undefined.
  const { diagnosticSlot: slot } = cart;
  const isResample = review.mode === 'resample';
  // A resample ignores a coupon left in the cart, yet its collection discount flag is true in any
  // case. For a new order the flag needs both a coupon and the cart's waiver.
  const coupon = isResample ? undefined : couponIn(cart);
  // The spreads at the end leave a key out altogether when it does not apply, instead of sending
  // it as undefined. Distance charges count only for a paid slot and are 0 otherwise.
  return {
    ...everywhere,
    patientAddressID: isResample ? review.order?.patientAddressId : review.address?.id,
    patientObjWithLineItems: patientLines(cart, review),
    selectedDate: dayOf(slot?.selectedDate ?? new Date()),
    slotInfo: {
      slotDetails: {
        slotDisplayTime: slot?.slotStartTime,
        internalSlots: slot?.internalSlots.map(String),
      },
      paidSlot: slot?.isPaidSlot,
    },
    serviceability: review.slotInput?.serviceabilityObj,
    collectionCharges: {
      charges: cart.hcCharges,
      distanceCharges: slot?.isPaidSlot ? cart.distanceCharges : 0,
      couponDiscApplied: isResample || Boolean(coupon && cart.waiveOffCollectionCharges),
    },
    userSubscriptionId,
    ...(packageIds && { packageIds }),
    ...(coupon && { couponCode: coupon.coupon }),
    ...(isResample && { resampledOrderId: review.order?.id }),
  };
}

type Line = NonNullable<NonNullable<ChangeInput['items']>[number]>;

/**
 * Keeps the price and plan that each line was placed with, so a change does not price old tests
 * anew. Null lines are dropped and ids become numbers.
 */
const placedLines = ({ diagnosticOrderLineItems }: OrderInChange): Line[] =>
  (diagnosticOrderLineItems ?? [])
    .filter((line) => line != null)
    .map(({ itemId, price, groupPlan, itemObj }) => ({
      itemId: Number(itemId),
      price,
      quantity: 1,
      groupPlan: groupPlan as Line['groupPlan'],
      preTestingRequirement: itemObj?.testPreparationData,
      reportGenerationTime: itemObj?.reportGenerationTime,
    }));

/** A placed order with what is selected to join it. */
export function changeInput(
  cart: DiagnosticsCart,
  { order, selectedCart, reportGenDetails }: Review,
  { userSubscriptionId }: OrderMembership,
): ChangeInput {
  // One selected entry can yield several lines, which flatMap joins into a single list.
  const added = selectedCart.flatMap((one) =>
    createLineItemPrices(one, cart.paysMemberPrices, reportGenDetails),
  );
  // The placed lines are sent again ahead of the added ones, so items describes the whole order
  // and not just the difference. Collection charges come from the placed order, while the amount
  // to pay is the cart's grand total.
  return {
    ...everywhere,
    orderId: order?.id ?? '',
    collectionCharges: order?.collectionCharges ?? 0,
    items: [
      ...(order ? placedLines(order) : []),
      ...added.map(({ itemId, price, groupPlan, preTestingRequirement }) => ({
        itemId,
        price,
        quantity: 1,
        groupPlan,
        preTestingRequirement,
      })),
    ],
    userSubscriptionId,
    amountToPay: cart.grandTotal,
  };
}
