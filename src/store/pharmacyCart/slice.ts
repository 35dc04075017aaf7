/*
 * Holds the cart of one patient at a time and answers questions about it. An answer of the back
 * end comes in through `setCartValues`, which uses `fieldsOf` to turn it into state. Quantities of
 * changes still under way lie beside the confirmed lines, and `quantityInCart` prefers them until
 * `awaitNothing` drops them. `cartPatientId` ties it all together: another patient's cart must not
 * show through, so a change of patient empties what the former one left.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { goods } from '@/helpers/payments/bankPayments';
import { isCartOrvanaSubscribed } from '@/helpers/pharmacy/cartPrices';
import { getCartItemQty } from '@/helpers/pharmacy/shipments';
import type { holdsMembership } from '../orvanaMembership/slice';
import { settersOf } from '../setters';
import type { CartAnswer, CartChange, CartData, NonCartAnswer, RecommendedProduct } from './serverCalls';

/**
 * Summary of the cart that `prescriptionOptionDetails` derives; the fields are optional because an
 * empty cart has no line to read them from.
 */
type PrescriptionOptionDetails = {
  patientid?: string | null;
  tatCity?: string | null;
  tatType?: string;
  tatHours?: number | null;
  items?: string[];
};

type ConsultProfile = { id?: string; firstName?: string | null; lastName?: string | null };

/**
 * The state's type is inferred from this object, so the casts matter: without them a field that
 * starts as null or an empty list could not take its later values.
 */
const initialState = {
  /** Whose cart this is. */
  cartPatientId: '',
  isFetchingServerCart: false,
  serverCartLoading: false,
  serverCartItems: null as CartData['medicineOrderCartLineItems'],
  /** What changes that are on their way ask for, by SKU: shown at once, and gone with the last answer. */
  awaitedQuantities: {} as Record<string, number | undefined>,
  cartCoupon: null as CartData['couponDetails'],
  serverCartAmount: null as CartData['amount'],
  cartSubscriptionDetails: null as CartData['subscriptionDetails'],
  cartPrescriptionType: null as string | null,
  prescriptionDetails: null as CartData['prescriptionDetails'],
  cartLocationDetails: null as CartData['address'],
  cartPrescriptions: [] as NonNullable<CartData['prescriptionDetails']>,
  cartAddressId: null as string | null,
  serverCartErrorMessage: null as string | null,
  serverCartMessageDetails: null as NonNullable<CartAnswer>['message'],
  noOfShipments: 0,
  /** The patient whom a doctor is to call and prescribe for. */
  consultProfile: null as ConsultProfile | null,
  whatsappReminderSettings: null as CartData['reminderDetails'],
  whatsappReminderConfig: null as Record<string, unknown> | null,
  lastMinuteBuyProducts: [] as RecommendedProduct[],
  isHCPreferred: false,
  /** The cart was refreshed after a refused order: the order is placed once more. */
  callSaveMedicineOrderV4Api: false,
  nonCartTatOption: '' as string | null | undefined,
  tatDetailsForPrescriptionOptions: null as PrescriptionOptionDetails | null,
  isSaveCartApiSuccess: false,
};
type State = typeof initialState;
/**
 * Taken from the save mutation's own input, so the lines sent to the back end can be handed to
 * `awaitQuantities` as they are.
 */
type CartLines = CartChange['cartInputDataV2']['medicineOrderCartLineItems'];

/**
 * The reducers below pick from these by name, and the key they are given there becomes the
 * action's name: `setPrescriptionType` uses the setter of `cartPrescriptionType`.
 */
const setters = settersOf(initialState);

/** The fields that a cart of the back end fills. */
export const fieldsOf = (data: CartData | null) =>
  ({
    serverCartItems: data && (data.medicineOrderCartLineItems ?? []),
    serverCartAmount: data?.amount ?? null,
    prescriptionDetails: data?.prescriptionDetails ?? [],
    cartPrescriptionType: data?.prescriptionType ?? '',
    cartLocationDetails: data?.address ?? null,
    cartAddressId: data?.address?.id ?? '',
    cartCoupon: data?.couponDetails ?? null,
    cartPrescriptions: data?.prescriptionDetails ?? [],
    cartSubscriptionDetails: data?.subscriptionDetails ?? null,
    noOfShipments: data?.noOfShipments ?? 0,
    isHCPreferred: data?.isHCPreferred ?? false,
    whatsappReminderSettings: data?.reminderDetails ?? null,
    tatDetailsForPrescriptionOptions: data && prescriptionOptionDetails(data),
  }) satisfies Partial<State>;

function prescriptionOptionDetails(data: CartData): PrescriptionOptionDetails {
  const lines = data.medicineOrderCartLineItems ?? [];
  // The first line speaks for the whole cart: with lines A (storeType 'hub') and B (storeType
  // 'store'), `tatType` is 'HUB' while `items` names both SKUs. An empty cart leaves all of these
  // undefined.
  const first = lines[0];
  return {
    patientid: data.patientId,
    tatCity: first?.tatCity,
    tatType: first?.storeType?.toUpperCase(),
    tatHours: first?.tatDuration,
    items: lines.length ? lines.map((line) => line.sku) : undefined,
  };
}

const slice = createSlice({
  name: 'pharmacyCart',
  initialState,
  reducers: {
    setSaveCartApiSuccessValue: setters.setIsSaveCartApiSuccess,
    setConsultProfile: setters.setConsultProfile,
    setCartErrorAlertMessage: setters.setServerCartErrorMessage,
    setCartAlertMessageDetails: setters.setServerCartMessageDetails,
    setPrescriptionType: setters.setCartPrescriptionType,
    setIsFetchingServerCart: setters.setIsFetchingServerCart,
    setCartLoading: setters.setServerCartLoading,
    setSelectedAddressId: setters.setCartAddressId,
    setCartItems: setters.setServerCartItems,
    setCartLocationDetails: setters.setCartLocationDetails,
    setLastMinuteBuyProducts: setters.setLastMinuteBuyProducts,
    setCartPrescriptions: setters.setCartPrescriptions,
    setIsHCPreferred: setters.setIsHCPreferred,
    setCallSaveMedicineOrderV4Api: setters.setCallSaveMedicineOrderV4Api,
    setWhatsappReminderSettings: setters.setWhatsappReminderSettings,
    setWhatsappReminderConfig: setters.setWhatsappReminderConfig,
    setTatDetailsForPrescriptionOptions: setters.setTatDetailsForPrescriptionOptions,
    setNonCartTatValues(state, { payload }: PayloadAction<NonCartAnswer>) {
      // A null answer keeps the former option, but an answer without `nonCartTat` sets it to
      // undefined.
      if (payload) state.nonCartTatOption = payload.nonCartTat?.tatHours;
    },
    setCartValues(state, { payload }: PayloadAction<CartAnswer>) {
      // A message without text does not replace the one in the state. That is why
      // `showCurrentCart` can pass `message: null` to update the cart and leave the message alone.
      if (payload?.message?.value) state.serverCartMessageDetails = payload.message;
      // `fieldsOf` names every cart field, with a default where the answer has none, so nothing of
      // the older cart survives: once a coupon is gone, `cartCoupon` becomes null. An answer
      // without data leaves the cart as it was.
      if (payload?.data) Object.assign(state, fieldsOf(payload.data));
    },
    awaitQuantities(state, { payload }: PayloadAction<CartLines>) {
      // A quantity of 0 is stored, not deleted, because `quantityInCart` falls back to the
      // confirmed line only for a missing entry. If the cart holds 2 and the change asks for 0,
      // the user sees 0 at once. Lines without a SKU are skipped.
      for (const line of payload ?? [])
        if (line?.medicineSKU) state.awaitedQuantities[line.medicineSKU] = line.quantity ?? 0;
    },
    awaitNothing(state) {
      // From here on `quantityInCart` reads the confirmed lines again, so the latest answer should
      // be in the state first, or the old quantity shows for a moment.
      state.awaitedQuantities = {};
    },
    /** Empties the cart when it becomes another patient's. */
    setCartPatient(state, { payload }: PayloadAction<string>) {
      // The first choice of a patient and a repeated choice of the same one empty nothing.
      // `fieldsOf(null)` sets `serverCartItems` to null, whereas a loaded cart without lines has
      // an empty list. The fields named after it are not part of a cart answer and have to be
      // emptied by hand.
      if (state.cartPatientId && state.cartPatientId !== payload)
        Object.assign(state, {
          ...fieldsOf(null),
          awaitedQuantities: {},
          serverCartLoading: false,
          consultProfile: null,
        });
      // Set even when nothing was emptied: `showCurrentCart` compares it with the patient it asked
      // for and drops an answer that comes after a switch.
      state.cartPatientId = payload;
    },
    // Returning a value replaces the whole state, `cartPatientId` included, so the next
    // `setCartPatient` finds no former patient.
    resetPharmacyCart: () => initialState,
  },
});

export const {
  setSaveCartApiSuccessValue,
  setConsultProfile,
  setCartErrorAlertMessage,
  setCartAlertMessageDetails,
  setPrescriptionType,
  setIsFetchingServerCart,
  setCartLoading,
  setSelectedAddressId,
  setCartItems,
  setCartLocationDetails,
  setLastMinuteBuyProducts,
  setIsHCPreferred,
  setCallSaveMedicineOrderV4Api,
  setWhatsappReminderSettings,
  setWhatsappReminderConfig,
  setNonCartTatValues,
  setCartPatient,
  setCartValues,
  awaitQuantities,
  awaitNothing,
  resetPharmacyCart,
} = slice.actions;
export const pharmacyCartSelector = (state: { pharmacyCart: State }) => state.pharmacyCart;

/** Whether the cart is that of a member. A membership that is only bought with the cart does not count. */
export const belongsToMember = ({ pharmacyCart }: { pharmacyCart: State }) =>
  Boolean(pharmacyCart.cartSubscriptionDetails?.userSubscriptionId);

/** Whether medicines have members' prices: for a member, and for whoever buys a membership with this cart. */
export const isMemberCart = (state: { pharmacyCart: State } & Parameters<typeof holdsMembership>[0]) => {
  // Weighs two sources: the membership slice for what the user holds already, and the cart's
  // subscription for what is held or being bought with it.
  const { cartSubscriptionDetails: subscription } = state.pharmacyCart;
  return isCartOrvanaSubscribed(
    state.orvanaMembership.orvanaSubscriptionId,
    subscription?.userSubscriptionId,
    subscription?.subscriptionApplied,
    subscription?.orvanaAddedToCart,
  );
};

/** How many of a product the user has put into the cart, whether or not the back end has answered yet. */
export const quantityInCart = ({ awaitedQuantities, serverCartItems }: State, sku: string) =>
  awaitedQuantities[sku] ?? getCartItemQty(serverCartItems, sku);

/** What an order of the cart pays for. */
export const goodsInCart = ({ cartPatientId, serverCartItems, cartSubscriptionDetails }: State) => [
  ...(serverCartItems ?? []).map((line) => goods.medicine(cartPatientId, line?.sku)),
  ...(cartSubscriptionDetails?.orvanaAddedToCart ? [goods.membership] : []),
];

/**
 * Has to be mounted as `pharmacyCart`, the key that the selectors above read.
 */
export default slice.reducer;
