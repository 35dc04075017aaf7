/*
 * Mounts the review page inside a real cart provider and lets tests fill that cart and wait until
 * it can be ordered. `Page` copies the current cart, the loader state and a restart function into
 * module variables after each render, and the helpers read them from there. `reviewer` has to run
 * first, since it signs in and mounts the page; then `fill` can be called repeatedly. As the
 * variables are shared, only one page can be driven at a time.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { fetchPatientAddressList } from '@/graphql/calls/account';
import { diagnosticGetCustomizedSlotsV2, getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { cartItemOf } from '@/helpers/labTests/items';
import { slotStart } from '@/helpers/slots';
import { useAppCommonData } from '@/providers/AppCommonData';
import {
  DiagnosticsCartProvider,
  useDiagnosticsCart,
  type DiagnosticsCart,
} from '@/providers/DiagnosticsCart';
import { pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { showWidget } from '../../../../../jest/showWidget';
import { ReviewOrder } from '../review/ReviewOrder';

const city = { cityId: '9', stateId: '36', city: 'Hyderabad', state: 'Telangana' };

/**
 * These three always belong to the latest render. A value copied from `cart` earlier keeps the old
 * state.
 */
let cart: DiagnosticsCart;
let isLoading: boolean;
let startAfresh: () => void;

function Page() {
  const labTestCart = useDiagnosticsCart();
  const { diagnosticServiceabilityData, setDiagnosticServiceabilityData } = useAppCommonData();
  const { loading } = useUIElements();
  // Used as the key of the review page: a new number makes React mount it afresh, with its own
  // state gone, while the cart in the provider above stays.
  const [visit, setVisit] = useState(0);
  // Has no dependency list on purpose: it must run after every render, or the tests would read an
  // outdated cart.
  useEffect(() => {
    cart = labTestCart;
    isLoading = loading;
    startAfresh = () => setVisit(visit + 1);
  });
  useEffect(() => setDiagnosticServiceabilityData(city), [setDiagnosticServiceabilityData]);
  // The page waits for the city, which the effect above sets only after the first render.
  return diagnosticServiceabilityData ? <ReviewOrder key={visit} /> : null;
}

const App = () => (
  <DiagnosticsCartProvider>
    <Page />
  </DiagnosticsCartProvider>
);

export async function itemsWith(client: VeloraClient, ids: number[]) {
  // Ids are asked for once each, so `[101, 103, 101]` becomes `[101, 103]`. Patients with the same
  // test then share one item.
  const { data } = await getDiagnosticsByItemIdCityId(client, 9, [...new Set(ids)]);
  return data.findDiagnosticsByItemIDsAndCityID!.diagnostics!.map((one) => cartItemOf(one!));
}

export type Booking = {
  /** The tests of each of the family, in its order. */
  patients: number[][];
  coupon?: string;
  buysPlan?: boolean;
  isEarly?: boolean;
};

/** Waits until the order can be placed. */
export async function payable(title: string) {
  // Looked up anew on each try, because a render may have replaced the button found before.
  const button = () => screen.getByTestId(`button-${title}`);
  await waitFor(async () => {
    // One load can begin with the answer of another: after `act` it has.
    await act(() => new Promise(setImmediate));
    // Nothing can be pressed under the common loader.
    expect(isLoading).toBe(false);
    expect(button()).toBeEnabled();
  });
  return button();
}

/** The review page for somebody signed in, with carts to order. */
export async function reviewer(mobile: string) {
  const { client, patients } = await pharmacyCustomer(mobile);
  const list = await fetchPatientAddressList(client, patients[0]!.id);
  const [address] = list.data.getPatientAddressList?.addressList ?? [];
  const { PaymentMethods, PaymentStatusDiag, TestSlotSelection, ModifyPatientTest, TESTS } = AppRoutes;
  const others = [PaymentMethods, PaymentStatusDiag, TestSlotSelection, ModifyPatientTest, TESTS];
  await showWidget(mobile, App, others);
  await waitFor(() => expect(cart.showMultiPatientMsg).toBeUndefined());

  async function slotFor(isEarly: boolean) {
    const day = new Date(Date.now() + 4 * 86_400_000);
    const { data } = await diagnosticGetCustomizedSlotsV2(
      client,
      { patientAddressID: address!.id },
      [],
      0,
      day.toLocaleDateString('en-CA'),
      { cityID: 9, stateID: 36 },
    );
    // The remainder of the mobile number picks the slot: with ten on offer, 9700000704 gets index
    // 4, the fifth. If none is offered, the lookup fails and so does the test.
    const offered = data.getCustomizedSlotsv2!.available_slots!.filter((one) => one.isPaidSlot === isEarly);
    // All tests share the collectors, so they spread over the day.
    const { slotDetail } = offered[Number(mobile) % offered.length]!;
    const time = slotDetail!.slotDisplayTime!;
    return {
      internalSlots: slotDetail!.internalSlots ?? [],
      distanceCharges: isEarly ? (data.getCustomizedSlotsv2?.distanceCharges ?? 0) : 0,
      isPaidSlot: isEarly,
      slotStartTime: time,
      slotEndTime: time,
      date: slotStart(day, time).valueOf(),
      selectedDate: day,
    };
  }

  return {
    client,
    patients,
    // A function, because each render replaces the cart; handing out the object itself would
    // freeze it at this moment.
    cart: () => cart,
    /** Leaves the page, and comes back with the cart as it is. */
    reopen: () => act(async () => startAfresh()),
    /** Puts a booking into the cart, and waits until it can be paid. */
    async fill({ patients: ids, coupon, buysPlan = false, isEarly = false }: Booking) {
      // All changes run in one `act`, and both requests are awaited before the first of them. The
      // page therefore doesn't judge a half-filled cart in between.
      await act(async () => {
        const items = await itemsWith(client, ids.flat());
        const itemsOf = (own: number[]) => items.filter(({ id }) => own.includes(Number(id)));
        const slot = await slotFor(isEarly);
        startAfresh();
        // Has to come before the setters below, or it would wipe what they put in.
        cart.clearDiagnosticCartInfo();
        // The start of the mobile number decides who counts as a member: 98 does, 97 does not.
        cart.setIsDiagnosticOrvanaSubscription(mobile.startsWith('98'));
        cart.setAddresses([{ ...address!, id: address!.id ?? '' }]);
        cart.setDeliveryAddressId(address!.id ?? '');
        cart.setDeliveryAddressCityId(city.cityId);
        cart.setDiagnosticSlot(slot);
        cart.setCartItems(items);
        // Lists are matched to the family by position, so there can't be more lists than patients.
        // For `[[101, 103], [101]]` the first patient gets both items and the second only 101,
        // while `cartItems` holds each test once.
        cart.setPatientCartItems(
          ids.map((own, index) => ({ patientId: patients[index]!.id, cartItems: itemsOf(own) })),
        );
        cart.setIsOrvanaAddedToCart(buysPlan);
        // Judged for another cart: the page has it judged again.
        if (coupon) cart.setCoupon({ coupon, judgedFor: '' });
      });
      // Returns only when prices have loaded and the button works, so a test can read the price
      // and press at once.
      await payable('MAKE PAYMENT');
    },
  };
}
