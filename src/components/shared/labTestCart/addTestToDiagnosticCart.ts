/*
 * Takes a doctor's prescription to the lab-test cart in one go. The prescribed names are looked up
 * on offer, what is found starts a new booking for the patient, and the prescription is attached.
 * The analytics event goes out before the outcome is shown: either the user moves on to choosing a
 * slot, or a notice tells what was found and leads to the search.
 */
import type { Navigation } from '@/common/navigation';
import type { Patient } from '@/providers/appCommonValues';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { AppRoutes, type RouteName } from '@/common/routes';
import type { UIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE } from '@/config/tables/labTestWords';
import type { VeloraClient } from '@/graphql/client/client';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { DiagnosticAddToCartEvent } from '@/helpers/analytics/labTests/cart';
import { checkPatientAge } from '@/helpers/labTests/checks';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { countOf, nameInTitleCase } from '@/helpers/text';
import { startBooking } from './newBooking';
import { addTestsToCart, type PrescribedTest } from './addTestsToCart';

type Order = {
  client: VeloraClient;
  tests: readonly PrescribedTest[];
  /** Whom the tests are for, when they are of the family. */
  patientId?: string;
  /**
   * Only for the analytics event. The booking goes by `patientId`, looked up in `family`.
   */
  patient?: Patient;
  family: readonly Patient[];
  ePrescription: EPrescription;
  cart: DiagnosticsCart;
  navigation: Navigation;
  /** The route of the page on which the prescription stands. */
  sourceRoute: RouteName;
  city: string;
  isMember: boolean;
} & Pick<UIElements, 'showVelAlert' | 'hideVelAlert' | 'setLoading'>;

const { PHR, PRESCRIPTION, HOME, CONSULT_ROOM } = DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE;

/** How events name the page; every other one counts as the consult room. */
const sources: Partial<Record<RouteName, string>> = {
  [AppRoutes.ConsultDetails]: PHR,
  [AppRoutes.PrescriptionDetailsComponent]: PHR,
  [AppRoutes.Tests]: PRESCRIPTION,
  [AppRoutes.TabBar]: HOME,
};

/**
 * A missing name or id becomes an empty place in the list, not the word "undefined".
 */
const joined = (values: unknown[]) => values.join(', ');

/** What the user is told when the cart does not hold all that was prescribed. */
export function noticeOf(tests: readonly PrescribedTest[], items: readonly DiagnosticsCartItem[]) {
  // Names are compared in lower case on both sides, as the prescription and the catalogue may
  // write them differently.
  const found = new Set(items.map(({ name }) => name?.toLowerCase()));
  const missing = tests.filter(({ itemname }) => !found.has(itemname?.toLowerCase()));
  // Nothing was found. An empty prescription also lands here, as 0 equals 0, and gets the general
  // title.
  if (missing.length === tests.length)
    return {
      title: missing.length ? `${countOf(missing.length, 'item')} in your prescription -` : common.uhOh,
      description: `\n${joined(missing.map(({ itemname }) => itemname))} \nSearch for the diagnostic tests in your prescription and add to cart`,
    };
  // Both checks are needed. For CBC and CBC prescribed but one CBC booked, no name is missing, yet
  // the counts 2 and 1 differ and the user is told.
  if (!missing.length && items.length === tests.length) return undefined;
  // Lists what is in the cart, which need not match the prescription: for CBC and X with CBC and
  // TSH booked, the title says 2 items although X is missing.
  const names = items.map(({ name }) => nameInTitleCase(name)).join('\n');
  const more = missing.length ? ' \nSearch for the remaining diagnostic tests and add to the cart.' : '';
  return {
    title: items.length ? `${countOf(items.length, 'item')} added to your cart` : common.uhOh,
    description: `Below items are added to your cart: \n${names}${more}`,
  };
}

/** Puts what a doctor has prescribed into the lab-test cart. Where nothing of it can be had, the cart stays. */
export async function addTestToDiagnosticCart(order: Order) {
  const { tests, cart, navigation, showVelAlert, hideVelAlert } = order;
  order.setLoading(true);
  try {
    const offered = await addTestsToCart(tests, order.client);
    // Undefined when the patient is not of the family; the booking then goes on without one.
    const patient = order.family.find(({ id }) => id === order.patientId);
    const items = startBooking(cart, offered, patient);
    // Tests were on offer but none could be booked because of the patient's age. Without this case
    // the user would be sent to search for tests that the patient may not have. It returns before
    // the event, so a refusal is not counted as an addition.
    if (offered.length && !items.length && checkPatientAge(patient)) {
      showVelAlert({ title: common.uhOh, description: diagnostics.minorAgeText });
      return;
    }
    // With nothing booked, the prescriptions already in the cart stay.
    if (items.length)
      cart.setEPrescriptions([{ ...order.ePrescription, medicines: joined(items.map(({ name }) => name)) }]);
    // Prescribed tests come into the cart together, and are told of together.
    DiagnosticAddToCartEvent({
      patient: order.patient,
      isMember: order.isMember,
      source: sources[order.sourceRoute] ?? CONSULT_ROOM,
      city: order.city,
      itemName: joined(items.map(({ name }) => name)),
      itemId: joined(items.map(({ id }) => id)),
      itemType: items.map(({ inclusions = [] }) => (inclusions.length > 1 ? 'Package' : 'Test')).join(','),
      price: 0,
      priceToShow: 0,
    });

    // Without a notice everything prescribed is in the cart, so the user goes straight on to the
    // slots.
    const notice = noticeOf(tests, items);
    if (!notice) {
      hideVelAlert();
      navigation.navigate(AppRoutes.TestSlotSelection, { comingFrom: order.sourceRoute });
      return;
    }
    // Used for OK and for a tap outside, so closing the notice leads to the search either way.
    const search = () => {
      hideVelAlert();
      navigation.navigate(AppRoutes.SearchTestScene);
    };
    showVelAlert({ ...notice, onPressOk: search, onPressOutside: search });
  } catch {
    // Covers a failed lookup, which `addTestsToCart` has already logged and thrown again, as well
    // as errors in the steps after it.
    handleGraphQlError();
  } finally {
    // Also runs after the early returns above, so the loading sign goes in each case.
    order.setLoading(false);
  }
}
