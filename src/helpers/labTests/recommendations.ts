/*
 * Builds the request for package proposals from the carts, and works out what a proposal would
 * change for a patient. For the request, the items of a changed order and those of each cart
 * become one list of inputs per patient. For an answer, `packageRecommendationsHelper` makes a
 * cart item of the proposal, and that item and the cart value then go into
 * `getRecommendationParameters` for the card. No state is kept and nothing is sent from here.
 */
import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import { DIAGNOSTIC_GROUP_PLAN, ITEM_TYPE } from '@/graphql/enums/labTests';
import { Gender } from '@/graphql/enums/patients';
import { getAge } from '@/helpers/dates';
import { calculateTotalObservationCount } from './inclusions';
import { cartItemOf, type PricedItem } from './items';
import { getPatientDetailsById, isDiagnosticSelectedCartEmpty } from './patients';
import { diagnosticsDisplayPrice, getCartValueForPatient, getPricesForItem } from './prices';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem, ItemId } from './types';

type Profile = { id?: Maybe<string>; gender?: Maybe<string>; dateOfBirth?: Maybe<string> };
/**
 * Fits both a cart item, known by `id` and `inclusions`, and an ordered one, known by `itemId` and
 * `itemType`.
 */
type InputItem = {
  id?: Maybe<ItemId>;
  itemId?: Maybe<ItemId>;
  itemType?: Maybe<string>;
  inclusions?: Maybe<readonly unknown[]>;
};

/** Children get no packages proposed. */
const LEAST_AGE = 10;

/**
 * A stated type decides, and just the exact text "Package" makes a package. Without one the
 * inclusions are counted: [5, 6] gives a package, [7] or none a lab test.
 */
function typeOf({ itemType, inclusions }: InputItem) {
  const isPackage = itemType ? itemType === 'Package' : (inclusions?.length ?? 0) > 1;
  return isPackage ? ITEM_TYPE.PACKAGE : ITEM_TYPE.LABTEST;
}

/**
 * `itemId` goes before `id`, and texts become numbers: "7" is sent as 7. Order and duplicates
 * stay.
 */
export const createRecommendationInputPayload = (items: readonly InputItem[]) =>
  items.map((item) => ({ itemId: Number(item.itemId ?? item.id), itemType: typeOf(item) }));

type ChangedOrder = {
  diagnosticOrderLineItems?: Maybe<readonly Maybe<{ diagnostics?: Maybe<InputItem> }>[]>;
};

/** Asks for packages with the tests of each patient, and with those of the order that is being changed. */
export function createIndividualPatientPayloadForPackageRecommendations(
  carts: readonly DiagnosticsPatientCartItem[],
  profiles: readonly Profile[],
  { isMember, cityId, order }: { isMember: boolean; cityId?: Maybe<ItemId>; order?: Maybe<ChangedOrder> },
) {
  // Lines that are null or have no diagnostics become an empty list, which `flatMap` drops.
  const ordered = (order?.diagnosticOrderLineItems ?? []).flatMap((line) => line?.diagnostics ?? []);
  // Each cart gives an entry, even if its patient is not among the profiles. A city that is
  // missing, 0 or no number falls back to the default.
  return carts.map((cart) => {
    const profile = getPatientDetailsById(profiles, cart.patientId);
    // Only values of the enum pass; an unknown patient or gender ends as a null filter.
    const gender = Object.values(Gender).find((one) => one === profile?.gender);
    // The call gives back carts, not a yes or no, so the cart goes in as a list and its items are
    // flattened out again.
    const selected = isDiagnosticSelectedCartEmpty([cart]).flatMap(({ cartItems }) => cartItems);
    return {
      patientId: cart.patientId,
      cityId: Number(cityId) || AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID,
      groupPlan: isMember ? DIAGNOSTIC_GROUP_PLAN.ORVANA : DIAGNOSTIC_GROUP_PLAN.ALL,
      genderFilters: gender ? [gender] : null,
      recommendationInputItems: createRecommendationInputPayload([...ordered, ...selected]),
    };
  });
}

/** False while the cart or the family is not known. */
export function getSelectedPatientListForCartPageRecommendations<One extends Profile>(
  carts: Maybe<readonly DiagnosticsPatientCartItem[]>,
  profiles: Maybe<readonly One[]>,
) {
  // An empty cart list is not caught here: it gives an empty list, which differs from false.
  if (!carts || !profiles) return false;
  const ids = new Set(carts.map(({ patientId }) => patientId));
  // The order of the family is kept, and a patient of exactly ten years is included.
  return profiles.filter(({ id, dateOfBirth }) => ids.has(id ?? '') && getAge(dateOfBirth) >= LEAST_AGE);
}

/** What a proposed package would be in the cart, and how much more it costs than what is there. */
export function packageRecommendationsHelper(
  proposed: PricedItem,
  isMember: boolean,
  carts: readonly DiagnosticsPatientCartItem[],
) {
  const addToCartObject = cartItemOf(proposed);
  // Just the first cart is read, so the patient concerned has to come first.
  const invidualCartValue = getCartValueForPatient(carts[0]?.cartItems, isMember);
  return {
    pricesForItem: getPricesForItem(proposed.diagnosticPricing, proposed.packageCalculatedMrp),
    addToCartObject,
    invidualCartValue,
    priceDiff: diagnosticsDisplayPrice(addToCartObject, isMember).priceToShow - invidualCartValue,
  };
}

/** What the card of a proposed package shows beside the tests in the cart. */
export function getRecommendationParameters(
  { diagnosticInclusions }: PricedItem,
  isMember: boolean,
  cartItems: readonly DiagnosticsCartItem[],
  cartValue: number,
  packageItem: DiagnosticsCartItem,
) {
  // Both sides are made numbers, because a set compares strictly and "7" would never match 7.
  const ids = new Set(cartItems.map(({ id }) => Number(id)));
  const inclusions = (diagnosticInclusions ?? []).filter((one) => one != null);
  // Given the cart value and `isMember` of `packageRecommendationsHelper`, the difference below
  // equals its `priceDiff`.
  const { priceToShow, slashedPrice } = diagnosticsDisplayPrice(packageItem, isMember);
  return {
    existingItems: inclusions.filter(({ itemId }) => ids.has(Number(itemId))),
    newItemText: inclusions
      .filter(({ itemId }) => !ids.has(Number(itemId)))
      .map(({ name }) => name)
      .join(', '),
    priceToShow,
    slashedPrice,
    priceDifference: priceToShow - cartValue,
    totalInclusionCount: calculateTotalObservationCount(
      inclusions.map(({ allObservations }) => allObservations),
    ),
  };
}
