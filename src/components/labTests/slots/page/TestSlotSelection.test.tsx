/*
 * Drives the slot page inside the real cart provider and checks what the user sees, what the cart
 * keeps and where the page leads. `open` seeds a stored cart and shows the page; the tests then
 * tap days and slots and read the provider through the variable `cart`. Each of these tests has a
 * mobile number of its own, which keeps their data apart. The table at the end needs no screen and
 * calls `chosenAddress` directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { useEffect } from 'react';
import { AppRoutes } from '@/common/routes';
import type { ItemId } from '@/helpers/labTests/types';
import * as alerts from '@/platform/alerts';
import {
  DiagnosticsCartProvider,
  useDiagnosticsCart,
  type DiagnosticsCart,
} from '@/providers/DiagnosticsCart';
import { disturb, familyOf } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import { chosenAddress, type TestSlotSelectionParams } from './model';
import { TestSlotSelection } from './TestSlotSelection';

const { ReviewOrder } = AppRoutes;
const CBC = 101;

let cart: DiagnosticsCart;
function Page() {
  const labTestCart = useDiagnosticsCart();
  // Without a dependency list this runs after each render of `Page`, so the tests read the current
  // cart and not the one they started with.
  useEffect(() => {
    cart = labTestCart;
  });
  return <TestSlotSelection />;
}
const App = () => (
  <DiagnosticsCartProvider>
    <Page />
  </DiagnosticsCartProvider>
);

/**
 * The two prices differ on purpose of the check: the review is expected to get a total of 300, the
 * special price, not 400.
 */
const itemOf = (id: ItemId) => ({
  id,
  name: 'CBC',
  isSelected: true,
  groupPlan: 'ALL',
  price: 400,
  specialPrice: 300,
});

/** Opens the page with a test in the cart for the first of the family. */
async function open(mobile: string) {
  const [asha] = await (await familyOf(mobile))();
  const cartItems = [itemOf(String(CBC))];
  // The stored cart names the test twice, in the flat list and under its patient; the line items
  // of the booking are later checked for that patient's id.
  const stored = {
    diagnosticsCartItems: JSON.stringify(cartItems),
    diagnosticsPatientCartItems: JSON.stringify([{ patientId: asha?.id, cartItems }]),
  };
  await showWidget(mobile, App, [ReviewOrder], stored);
  return asha!;
}
const checkOut = () => screen.getByTestId('button-CHECKOUT');

test('takes the visit that the user has chosen on to the review', async () => {
  const mobile = '9800000621';
  const asha = await open(mobile);
  const tomorrow = dayjs().add(1, 'day');
  // The addresses arrive after the page is shown, so this waits until the cart has taken the
  // default one as its delivery address.
  const usual = await waitFor(() => {
    const address = cart.addresses.find(({ defaultAddress }) => defaultAddress);
    expect(cart.deliveryAddressId).toBe(address?.id);
    return address!;
  });
  await screen.findAllByTestId('button-TimeSlots');
  // Slots are in sight but none is tapped yet, so the way on is still closed.
  expect(checkOut()).toBeDisabled();
  await fireEvent.press(screen.getByText(tomorrow.format('DD')));
  await fireEvent.press(await screen.findByText('06:30 AM - 07:00 AM'));
  expect(screen.getByTestId('slotStartTime')).toBeOnTheScreen();
  // This slot carries a charge of 100, which is why the review is later told to show the pop-up
  // for paid slots.
  expect(cart.diagnosticSlot).toMatchObject({ slotStartTime: '06:30 AM', distanceCharges: 100 });
  expect(dayjs(cart.diagnosticSlot?.date).isSame(tomorrow, 'day')).toBe(true);

  await fireEvent.press(checkOut());
  await toldBy(mobile, 'Diagnostic slot time selected', {
    Type: 'PAID',
    'Slot time': '06:30',
    'Slot date': tomorrow.format('DD-MM-YYYY'),
    'Address Id': usual.id,
  });
  // The chosen slot goes along, and is to be chosen anew by whoever comes back.
  expect(cart.diagnosticSlot).toBeDefined();
  // The route comes first and its params second; the slot is known there by its start time, "06:30
  // AM", while the event above carries "06:30".
  expect(await whereItLed()).toEqual([
    ReviewOrder,
    expect.objectContaining({
      showPaidPopUp: true,
      selectedAddress: expect.objectContaining({ id: usual.id }),
      selectedTimeSlot: expect.objectContaining({ key: '06:30 AM' }),
      slotsInput: expect.objectContaining({
        total: 300,
        lineItems: [expect.objectContaining({ patientID: asha.id })],
      }),
    }),
  ]);
  await waitFor(() => expect(cart.diagnosticSlot).toBeUndefined());
  expect(checkOut()).toBeDisabled();
});

test('tells a place that is not served from one of which nobody knows', async () => {
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  // The check gets no answer at all, so an alert is expected but no verdict on the place.
  disturb('getDiagnosticServiceability', 'noConnection');
  await open('9800000622');
  await waitFor(() => expect(told).toHaveBeenCalled());
  expect(screen.queryByText(/not serviceable/)).toBeNull();
  // Now the server does answer, and says no. The check has to run again for this to be seen, hence
  // the change to another address below.
  disturb('getDiagnosticServiceability', () => ({
    data: { getDiagnosticServiceability: { status: false, serviceability: null } },
  }));
  const other = cart.addresses.find(({ id }) => id !== cart.deliveryAddressId);
  await act(async () => cart.setDeliveryAddressId(other?.id ?? ''));
  await screen.findByText('Sorry, we are not serviceable in this location.');
  expect(screen.queryByTestId('button-testSlotSelection')).toBeNull();
  expect(checkOut()).toBeDisabled();
});

test('another day forgets the time that was chosen', async () => {
  await open('9800000625');
  await screen.findAllByTestId('button-TimeSlots');
  const day = (ahead: number) => screen.getByText(dayjs().add(ahead, 'day').format('DD'));
  await fireEvent.press(day(1));
  await fireEvent.press((await screen.findAllByTestId('button-TimeSlots'))[0]!);
  await waitFor(() => expect(checkOut()).toBeEnabled());
  // The time was chosen for tomorrow; moving to the day after must clear it from the cart as well
  // as lock the button.
  await fireEvent.press(day(2));
  expect(checkOut()).toBeDisabled();
  expect(cart.diagnosticSlot).toBeUndefined();
});

test('collects rejected samples where the first ones were taken, without a charge', async () => {
  const asha = await open('9800000624');
  await waitFor(() => expect(cart.addresses.length).toBeGreaterThan(1));
  // An address other than the default one shows that the order decides where the samples are
  // collected, not the usual choice.
  const other = cart.addresses.find(({ defaultAddress }) => !defaultAddress)!;
  const order = { patientId: asha.id, cityId: 9, patientAddressId: other.id };
  await act(async () => cart.beginResample(order, [itemOf(CBC)]));
  // The button to edit the address disappears once the cart has taken on the resample, so this
  // also waits for that change.
  await waitFor(() => expect(screen.queryByText('EDIT ADDRESS')).toBeNull());
  await screen.findAllByTestId('button-TimeSlots');
  await fireEvent.press(screen.getByText(dayjs().add(1, 'day').format('DD')));
  await fireEvent.press(await screen.findByText('06:30 AM - 07:00 AM'));
  expect(screen.queryByText(/Additional charge/)).toBeNull();
  // The slot is still marked as paid, but its charge is 0 where the first test had 100;
  // accordingly `showPaidPopUp` is false below.
  expect(cart.diagnosticSlot).toMatchObject({ isPaidSlot: true, distanceCharges: 0 });
  await fireEvent.press(checkOut());
  expect((await whereItLed())?.[1]).toMatchObject({
    showPaidPopUp: false,
    selectedAddress: { id: other.id },
    slotsInput: { serviceabilityObj: { cityID: 9, stateID: 0 } },
  });
  // Whoever comes back finds the slots anew.
  await screen.findAllByTestId('button-TimeSlots');
});

/**
 * The default address stands second in the list that the table uses, so taking the default and
 * taking the first give different results.
 */
const home = { id: 'home', defaultAddress: true };
const office = { id: 'office' };
/**
 * The mixed case is deliberate input: `isFromLink` compares in lower case, so "DeepLink" counts as
 * a link.
 */
const link = { movedFrom: 'DeepLink', selectedAddress: office };
const old = { addressLine1: 'Old Mill Lane' };

// Each row holds a title, changes to the choice, the params and the expected address. A chosen id
// that is gone gives undefined and does not fall back to the default.
test.each<
  [string, Partial<Parameters<typeof chosenAddress>[0]>, TestSlotSelectionParams, object | undefined]
>([
  ['the usual one', {}, {}, home],
  ['the chosen one', { deliveryAddressId: 'office' }, {}, office],
  ['none for one that is gone', { deliveryAddressId: 'gone' }, {}, undefined],
  ['the first after a consultation', { takesFirst: true }, {}, office],
  ['that of a link', {}, { ...link, showAddressSelection: true }, office],
  ['none for a link without one', {}, link, undefined],
  ['none for an order whose address cannot be used', {}, { isReorderNoAddress: true }, undefined],
  ['that of the first sample', { resampleOrder: { patientAddressId: 'office' } }, {}, office],
  [
    'the same when it was deleted',
    { resampleOrder: { patientAddressObj: old } },
    {},
    expect.objectContaining(old),
  ],
])('takes %s', (_, choice, params, expected) => {
  // The row's choice is spread last, so it overrides these neutral values: no chosen id and no
  // taking of the first.
  const given = { addresses: [office, home], deliveryAddressId: '', takesFirst: false, ...choice };
  expect(chosenAddress(given, params)).toEqual(expected);
});
