/*
 * Plays through saving, completing and deleting addresses against a test server, with connections
 * cut or answers delayed at chosen moments. Each test signs in with its own number, opens the
 * screens in the order a user would, and then compares three things: the addresses saved on the
 * server, the ids held by the pharmacy store and the lab test cart, and the screens left on the
 * stack.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { updateAddress } from '@/components/shared/addresses/savedAddresses';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { disturb } from '../../../../../jest/showScreen';
import { answerTo, noConnection } from '../../../../../jest/answerTo';
import { signInForTests } from '../../../../../jest/signIn';
import { startWith } from '../testFrame';
import { passTime } from '../../../../../jest/passTime';

/**
 * The place as the map screen would hand it over. It has no state code, so the 'KA' expected below
 * must be worked out while saving.
 */
const place = {
  area: 'Cedar Bank, Bengaluru',
  city: 'Bengaluru',
  state: 'Karnataka',
  pincode: '560038',
  latitude: 12.9719,
  longitude: 77.6412,
};
const newAddress = { addOnly: true, source: 'MyAccount', locationResponse: place };

const field = (name: string) => screen.getByTestId(`textInput-${name}`);
const press = (name: string) => fireEvent.press(screen.getByTestId(`button-${name}`));
const typeHouse = (text: string) => fireEvent.changeText(field('Enter House & Society Details'), text);
/**
 * Replaces the real alert for the whole file, so tests can count the messages.
 */
const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const pharmacy = () => pharmacyHomepageSelector(store.getState());

test('an address is saved once, however often the connection is lost on the way', async () => {
  const app = await startWith('9733000001');
  const before = (await app.saved()).length;
  await app.open('AddressBook');
  await screen.findAllByTestId('addressCard');
  // The map screen is opened under the form because saving has to leave both: the stack must end
  // at the address book.
  await app.open('AddAddressNew', { KeyName: 'Update', addressDetails: (await app.saved())[0] });
  await app.open('EditAddress', newAddress);
  await typeHouse('12, Lake View');
  await press('OFFICE');

  // First attempt: the request fails, and the form must keep what was typed.
  const reconnect = disturb('mutation savePatientAddress', 'noConnection');
  await press('SAVE ADDRESS');
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  expect(field('Enter House & Society Details').props.value).toBe('12, Lake View');
  reconnect();

  // Second attempt: the answer to the save is lost and the list cannot be read either, so the form
  // has no way to learn yet whether the address was stored.
  const answerAgain = disturb('mutation savePatientAddress', 'lostAnswer');
  const listAgain = disturb('query getPatientAddressList', 'noConnection');
  passTime();
  await press('SAVE ADDRESS');
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(2));
  answerAgain();
  listAgain();

  // The house number changes between the attempts, so a repeat must not settle for the address as
  // it was sent before.
  await typeHouse('14, Lake View');
  passTime();
  await press('SAVE ADDRESS');
  await waitFor(() => expect(app.stack()).toEqual(['Start', 'AddressBook']));
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  // The new address is expected at the head of the list. The others must number as many as before,
  // which proves that three presses made one address.
  const [saved, ...others] = await app.saved();
  expect(others).toHaveLength(before);
  expect(saved).toMatchObject({ addressLine1: '14, Lake View', addressType: 'OFFICE', stateCode: 'KA' });
  expect(pharmacy()).toMatchObject({ deliveryAddressId: saved!.id, newAddressAdded: saved!.id });
  await screen.findByText(/^14, Lake View/);
});

test('a saved address counts as saved although the pharmacy cannot be asked about it', async () => {
  const app = await startWith('9733000002');
  await app.open('AddAddressNew', { KeyName: 'Update', addressDetails: (await app.saved())[0] });
  // Opened from the cart the save button reads 'SAVE & USE', whereas newAddress gives 'SAVE
  // ADDRESS'.
  await app.open('EditAddress', { source: 'Cart', locationResponse: place });
  await typeHouse('12, Lake View');
  await press('HOME');
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  // Cut only after the spinner has gone, so that the failure meets the question asked while saving
  // and not an earlier one.
  const restore = answerTo('/serviceability/', noConnection);
  await press('SAVE & USE');
  await waitFor(() => expect(app.stack()).toEqual(['Start']));
  restore();
  const [saved] = await app.saved();
  expect(saved!.addressLine1).toBe('12, Lake View');
  expect(pharmacy().deliveryAddressId).toBe(saved!.id);
  // The lab test cart must list the new address too, at the head.
  expect(app.labTestCart().addresses[0]!.id).toBe(saved!.id);
});

test('an address that was completed for lab tests is where the samples are collected', async () => {
  const app = await startWith('9733000061');
  const [address] = await app.saved();
  await app.open('AddAddressNew', { KeyName: 'Update', addressDetails: address });
  const params = { KeyName: 'Update', DataAddress: address, source: 'Diagnostics Cart' };
  await app.open('EditAddress', params);
  await typeHouse('16, Lake View');
  // Saved on another phone meanwhile.
  const landmark = 'Behind the school';
  // A second sign-in with the same number changes the landmark while the form still holds the
  // older address. The check below wants both the typed house line and this landmark, so saving
  // must not write back old values of untouched fields.
  const { client } = await signInForTests('9733000061');
  await updateAddress(client, app.patientId(), address!, { landmark });
  await press('SAVE ADDRESS');
  await waitFor(() => expect(app.stack()).toEqual(['Start']));
  expect(await app.saved()).toContainEqual(
    expect.objectContaining({ id: address!.id, addressLine1: '16, Lake View', landmark }),
  );
  expect(app.labTestCart()).toMatchObject({ deliveryAddressId: address!.id, isAddressChanged: true });
});

test('an address that the pharmacy does not serve is saved, and the user told so', async () => {
  const app = await startWith('9733000005');
  const before = (await app.saved()).length;
  await app.open('AddressBook');
  await screen.findAllByTestId('addressCard');
  await app.open('AddAddressNew', { KeyName: 'Update', addressDetails: (await app.saved())[0] });
  // Only the pin code differs from place: 799999 instead of 560038.
  await app.open('EditAddress', { source: 'Cart', locationResponse: { ...place, pincode: '799999' } });
  await typeHouse('12, Lake View');
  await press('HOME');
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  await press('SAVE & USE');
  await screen.findByText(/^Sorry! We’re working hard/);
  await press('alert');
  await waitFor(() => expect(app.stack()).toEqual(['Start']));
  // The address is stored all the same, one more than before, but it is not announced as added and
  // no store is chosen for it.
  expect(await app.saved()).toHaveLength(before + 1);
  expect(pharmacy()).toMatchObject({ newAddressAdded: '', storeId: '' });
});

test('city and state are those of the pin code in the field, and typed when it has none', async () => {
  const app = await startWith('9733000003');
  // Without a place from the map the form starts empty, and the pin code has to be typed.
  await app.open('EditAddress', { ...newAddress, locationResponse: undefined });
  const typePincode = (text: string) => fireEvent.changeText(field('Enter pin code'), text);

  // Takes the resolve function out of the promise, so the test decides when the answer for 500034
  // arrives. The executor runs at once, hence the variable is set before it is used.
  let answerLate!: (answer: Response) => void;
  const late = new Promise<Response>((resolve) => (answerLate = resolve));
  const restore = answerTo('pincode:500034', () => late);
  await typePincode('500034');
  // Five digits stand between two complete pin codes, as when a user corrects the last ones.
  await typePincode('56003');
  await typePincode('560038');
  await waitFor(() => expect(field('City').props.value).toBe('Bengaluru'));
  // The empty answer for the first pin code arrives after Bengaluru was filled in. It belongs to a
  // code no longer in the field and must not clear the city.
  await act(async () => {
    answerLate(Response.json({ results: [] }));
    // An answer that is asked for now comes later still.
    await app.saved();
  });
  restore();
  expect(field('City').props.value).toBe('Bengaluru');

  const reconnect = answerTo('pincode:600017', noConnection);
  // A failed lookup must also remove the city of the previous pin code and open the field for
  // typing.
  await typePincode('600017');
  await screen.findByText('Location not found');
  reconnect();
  expect(field('City').props).toMatchObject({ value: '', editable: true });
  await fireEvent.changeText(field('City'), 'Chennai');
  expect(field('City').props.value).toBe('Chennai');
});

test('nothing is delivered any more to an address that was deleted', async () => {
  const app = await startWith('9733000004');
  const [first, second] = await app.saved();
  // Points both carts at the same address, so that each deletion has two references to clear.
  const deliverTo = (id: string) =>
    act(async () => {
      store.dispatch(pharmacyHomepageActions.setDeliveryAddressId(id));
      app.labTestCart().setDeliveryAddressId(id);
    });
  await app.open('AddressBook');
  await screen.findAllByTestId('button-deleteAddress');
  // The address book ignores a deletion while it is loading, so pressing earlier would do nothing.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  await deliverTo(first!.id);
  await fireEvent.press(screen.getAllByTestId('button-deleteAddress')[0]!);
  // This account starts with two addresses; one delete button left means the first has gone from
  // the list.
  await waitFor(() => expect(screen.getAllByTestId('button-deleteAddress')).toHaveLength(1));
  expect([pharmacy().deliveryAddressId, app.labTestCart().deliveryAddressId]).toEqual(['', '']);

  await deliverTo(second!.id);
  await app.open('AddAddressNew', { KeyName: 'Update', addressDetails: second });
  await app.open('EditAddress', { KeyName: 'Update', DataAddress: second, source: 'MyAccount' });
  // The second address is deleted through the menu of the form, which must clear the carts just as
  // the address book does and leave the map screen behind as well.
  await press('more');
  await press('Delete Address');
  await waitFor(() => expect(app.stack()).toEqual(['Start', 'AddressBook']));
  expect([pharmacy().deliveryAddressId, app.labTestCart().deliveryAddressId]).toEqual(['', '']);
  expect(await app.saved()).toEqual([]);
});
