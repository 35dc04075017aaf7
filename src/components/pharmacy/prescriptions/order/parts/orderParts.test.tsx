/*
 * Tests the delivery texts as plain functions and the address parts as rendered components on the
 * real store. The component tests begin with withAddress, which signs in a customer and fills both
 * slices, and then change the store or press buttons to see the parts follow. Each of these tests
 * uses a mobile number of its own.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { askForAddresses } from '@/components/shared/addresses/savedAddresses';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetPharmacyCart, setNonCartTatValues, setSelectedAddressId } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions, resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { pharmacyCustomer } from '../../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../../jest/showScreen';
import { estimatedDelivery, expectedDelivery, shortAddress } from './model';
import { ProceedBar } from './ProceedBar';
import { ProceedBarNext } from './ProceedBarNext';
import { SelectedAddress } from './SelectedAddress';

// All rows are seen from 08:00 on 3 March 2027. They cover today, tomorrow with midnight and noon,
// the unchanged text at two days, another month, free text and null.
test.each([
  ['03-Mar-2027 09:00', 'Today by 09AM'],
  ['04-Mar-2027 00:30', 'Tomorrow by 00AM'],
  ['04-Mar-2027 12:30', 'Tomorrow by 12PM'],
  ['05-Mar-2027 18:00', '05-Mar-2027 18:00'],
  ['03-Apr-2027 20:00', '03-Apr by 8PM'],
  ['in 4 hours', 'in 4 hours'],
  [null, ''],
])('a delivery at %s reads %s', (tat, text) =>
  expect(estimatedDelivery(tat, new Date('2027-03-03T08:00'))).toBe(text),
);

// The day loses its leading zero: "05-Jan" comes out as "5-Jan". An empty string is no valid time
// and gives an empty sentence.
test('an expected delivery is named by its day, and not at all while nobody knows it', () => {
  expect(expectedDelivery('05-Jan-2027 20:00')).toBe('Expected Delivery by: 5-Jan-2027');
  expect(expectedDelivery('')).toBe('');
});

// The limit is tested on both sides: 20 characters stay whole, 21 are cut to 19.
test('only an address that is too long is cut, and keeps its pin code', () => {
  expect(shortAddress('a'.repeat(20), '500033')).toBe('a'.repeat(20));
  expect(shortAddress('a'.repeat(21), '500033')).toBe(`${'a'.repeat(19)}...500033`);
});

/** Somebody whose cart goes to their usual address. */
async function withAddress(mobile: string) {
  const { client, patientId } = await pharmacyCustomer(mobile);
  // Handed back to the tests as well, so that they can ask the back end again after a change.
  const ask = () => askForAddresses(client, patientId);
  const addresses = await ask();
  const address = addresses.find(({ defaultAddress }) => defaultAddress)!;
  // The resets come first, as they would otherwise wipe the addresses and the chosen id set after
  // them.
  await act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
    store.dispatch(pharmacyHomepageActions.setAddresses(addresses));
    store.dispatch(setSelectedAddressId(address.id));
  });
  return { address, ask };
}

test('the name on the bill is corrected once the back end has it, and the address stays the usual one', async () => {
  const { address, ask } = await withAddress('9800000531');
  // Only the store's copy loses its name, so that the editor opens without one and the first Save
  // has nothing to send.
  const nameless = pharmacyHomepageActions.setAddresses([{ ...address, name: null }]);
  await act(() => void store.dispatch(nameless));
  await showTo('9800000531', () => (
    <DiagnosticsCartProvider>
      <SelectedAddress />
    </DiagnosticsCartProvider>
  ));
  await userEvent.press(screen.getByTestId('button-editName'));
  // Looked up anew at each use, so that the test reads the field as last rendered.
  const field = () => screen.getByTestId('textInput-Full Name');
  await userEvent.press(screen.getByText('Save'));
  await userEvent.press(await screen.findByText('OK, GOT IT'));

  // A name that begins with a blank and a digit is turned down with the same dialog as an empty
  // one.
  await userEvent.type(field(), ' 7 Hills');
  await userEvent.press(screen.getByText('Save'));
  await userEvent.press(await screen.findByText('OK, GOT IT'));

  await userEvent.clear(field());
  await userEvent.type(field(), 'Meera Rao');
  // Makes the update fail until restore is called, to show that the typed name outlives a lost
  // connection.
  const restore = disturb('updatePatientAddress', 'noConnection');
  await userEvent.press(screen.getByText('Save'));
  // Save gives way to a spinner during the request, so its return marks the end of the failed try.
  await screen.findByText('Save');
  restore();
  expect(field().props.value).toBe('Meera Rao');
  await userEvent.press(screen.getByText('Save'));
  await screen.findByText('Meera Rao');
  // Asked from the back end again, because the name on the screen alone would not prove that it
  // was stored. The store is checked separately below.
  const held = (await ask()).find(({ id }) => id === address.id);
  expect(held).toMatchObject({ name: 'Meera Rao', defaultAddress: true });
  expect(store.getState().pharmacyHomepage.addresses).toContainEqual(
    expect.objectContaining({ id: address.id, name: 'Meera Rao', defaultAddress: true }),
  );
});

test('no delivery is promised where nobody delivers', async () => {
  const { address } = await withAddress('9800000533');
  const checkedPincode = address.zipcode!;
  await act(() => {
    store.dispatch(setNonCartTatValues({ nonCartTat: { tatHours: 'in 4 hours' } }));
  });
  // The time is shown first, while the pin code is not marked as unserved, so that its later
  // absence comes from the change below.
  await showTo('9800000533', () => <ProceedBarNext screen="prescription" />);
  screen.getByText('in 4 hours');
  // Marks the very pin code of the address as unserved while the card is on the screen, which has
  // to replace the estimate without a new mount.
  await act(() => {
    store.dispatch(
      pharmacyHomepageActions.setServiceability({ checkedPincode, isPharmacyPincodeServiceable: false }),
    );
  });
  screen.getByText(pharmacyStrings.notDeliveredThere);
  expect(screen.queryByText(/^Estimated Delivery/)).toBeNull();
});

test('the bar leads to what an order by prescription still lacks', async () => {
  await withAddress('9800000532');
  const press = { place: jest.fn(), select: jest.fn(), add: jest.fn(), search: jest.fn() };
  const bar = (option: string) => (
    <ProceedBar
      screen="prescription"
      selectedMedicineOption={option}
      onPressPlaceOrder={press.place}
      onPressSelectDeliveryAddress={press.select}
      onPressAddDeliveryAddress={press.add}
      onPressProceed={press.search}
    />
  );
  // Two bars stand side by side over the same store, one with an option that needs an address and
  // one that searches.
  await showTo('9800000532', () => (
    <>
      {bar('all')}
      {bar('search')}
    </>
  ));
  // Two bars but one strip: the searching bar shows no address.
  expect(screen.getAllByText(/^Deliver to : /)).toHaveLength(1);
  await userEvent.press(screen.getByText('PROCEED'));
  await userEvent.press(screen.getByText('PLACE ORDER'));
  // Takes the address away from the cart but leaves the saved ones, so the ordering bar moves on
  // to selecting. The searching bar is unaffected.
  await act(() => void store.dispatch(setSelectedAddressId('')));
  await userEvent.press(screen.getByText('SELECT DELIVERY ADDRESS'));
  // With no saved address left, the only step that remains is to add one.
  await act(() => void store.dispatch(pharmacyHomepageActions.setAddresses([])));
  screen.getByText('ADD DELIVERY ADDRESS');
  // One press each for searching and ordering, so neither handler was called by the later steps.
  expect([press.search, press.place].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
