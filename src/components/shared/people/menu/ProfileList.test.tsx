/*
 * Tests the family menu inside the running providers and the store, and then the rules for the
 * order of its list. `Picker` mounts the menu beside `Reader`, which copies the state of the
 * providers into `now`. The tests press entries as a user would and then read `now`, the store and
 * the device storage to see what followed. Switching starts work that ends later, hence the many
 * calls of `waitFor`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { storage } from '@/platform/storage';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { optionOf, profilesToPick } from './model';
import { ProfileList } from './ProfileList';

function useEverything() {
  return { app: useAppCommonData(), cart: useDiagnosticsCart(), family: useAllCurrentPatients() };
}
/**
 * Replaced after each render of `Reader`, so it has to be read afresh after an action; a value
 * taken from it earlier stays as it was.
 */
let now: ReturnType<typeof useEverything>;
/** Not drawn: lets the tests read and change what the application knows. */
function Reader() {
  const everything = useEverything();
  // Has no dependency list on purpose: it must run after every render for `now` to stay current.
  useLayoutEffect(() => {
    now = everything;
  });
  return null;
}

/**
 * `saveUserChange` is set, so a choice reaches the whole application and not only a callback.
 */
const Picker = () => (
  <DiagnosticsCartProvider>
    <ProfileList saveUserChange childView={<Text>Who?</Text>} />
    <Reader />
  </DiagnosticsCartProvider>
);

const personCalled = (name: string) => now.family.allCurrentPatients.find((one) => one.firstName === name)!;
/**
 * Returns the profile ID first and the hospital ID second, the order in which the tests compare
 * them.
 */
const stored = () => storage.getMany(['selectUserId', 'selectUserUHId']);

async function pick(name: string) {
  await fireEvent.press(screen.getByText('Who?'));
  await fireEvent.press(await screen.findByLabelText(name));
}

test('whoever is picked is the patient everywhere, with a cart of their own and no place of the last one', async () => {
  await showWidget('9800300411', Picker, [AppRoutes.EditProfile]);
  // Waits until the first patient has been stored, so that a late write cannot be mistaken for the
  // effect of the pick.
  await waitFor(async () => expect(await stored()).toContain(now.family.currentPatient?.id));
  // Gives the current patient an address, a chat, a store and an empty notification result, each
  // different from what is expected after the switch.
  await act(() => {
    now.cart.setDeliveryAddressId('1');
    now.cart.setAddresses([{ id: '1' }]);
    now.app.setPhrNotificationData(null);
    now.app.setDoctorJoinedChat('a1');
    store.dispatch(pharmacyHomepageActions.setStoreId('12'));
  });
  // Taken before the pick, since `toBe` below asks for the very same object from the family list.
  const rohan = personCalled('Rohan');
  await pick('Rohan');
  expect(now.family.currentPatient).toBe(rohan);
  expect(now.cart).toMatchObject({ deliveryAddressId: '', addresses: [] });
  expect(now.app.doctorJoinedChat).toBe(false);
  expect(store.getState().pharmacyHomepage.storeId).toBe('');
  // It was set to null above, so any other value shows that the counts were loaded for the new
  // patient.
  await waitFor(() => expect(now.app.phrNotificationData).not.toBeNull());
  const cartOf = () => store.getState().pharmacyCart.tatDetailsForPrescriptionOptions?.patientid;
  await waitFor(() => expect(cartOf()).toBe(rohan.id));
  expect(await stored()).toEqual([rohan.id, rohan.uhid]);

  // The entry for adding a member sits in the same list, but must only open the edit screen; the
  // patient and the stored IDs remain Rohan's.
  await pick('+add Member');
  expect(await whereItLed()).toEqual([
    AppRoutes.EditProfile,
    expect.objectContaining({ isEdit: false, mobileNumber: rohan.mobileNumber, addingFirstMember: false }),
  ]);
  expect(now.family.currentPatient).toBe(rohan);
  expect(await stored()).toEqual([rohan.id, rohan.uhid]);
});

test('the choice outlives a restart, until the profile is joined to the primary one', async () => {
  await showWidget('9800300412', Picker);
  const { id, uhid } = personCalled('Rohan');
  // The second start is given the stored IDs of Rohan, as if he had been picked before the
  // application was closed.
  await showWidget('9800300412', Picker, [], { selectUserId: id, selectUserUHId: uhid });
  await waitFor(() => expect(now.family.currentPatient?.id).toBe(id));

  // Two things are needed for the change: a profile marked as primary, and Rohan's hospital ID
  // among the linked ones. The selection and the stored IDs then move to Asha.
  const asha = { ...personCalled('Asha'), isUhidPrimary: true };
  await act(() => {
    now.app.setSavePatientDetails((family) => family.map((one) => (one.id === asha.id ? asha : one)));
    now.app.setisUHID(['another', uhid!]);
  });
  await waitFor(() => expect(now.family.currentPatient).toBe(asha));
  expect(await stored()).toEqual([asha.id, asha.uhid]);
});

// The list has to follow the family while mounted. The name is stored in capitals and is expected
// as "Meera".
test('shows who joined the family later', async () => {
  await showWidget('9800300413', Picker);
  const born: Patient = { ...personCalled('Rohan'), id: 'new', uhid: 'NEW.1', firstName: 'MEERA' };
  await act(() => now.app.setSavePatientDetails((family) => [...family, born]));
  await fireEvent.press(screen.getByText('Who?'));
  expect(await screen.findByLabelText('Meera')).toBeOnTheScreen();
});

/**
 * `asha` and `twin` share the hospital ID "A", `ravi` has only a last name, and `newborn` has no
 * hospital ID.
 */
const asha = { id: '1', uhid: 'A', firstName: 'asha' };
const twin = { id: '2', uhid: 'A', firstName: 'ASHA K' };
const ravi = { id: '3', uhid: 'R', firstName: '', lastName: 'RAO' };
const newborn = { id: '4', firstName: 'Mia' };

// With `asha` selected, `twin` drops out because of the shared ID "A"; with `ravi` selected, both
// stay. `newborn` is missing from every list, even when selected. "RAO" becomes "Rao", the last
// name standing in for the empty first one.
test.each([
  ['all in their order while nobody is selected', undefined, ['Asha', 'Asha K', 'Rao', '+add Member']],
  ['the selected one first', ravi, ['Rao', 'Asha', 'Asha K', '+add Member']],
  ['one profile of a hospital ID when it is selected', asha, ['Asha', 'Rao', '+add Member']],
  ['nobody without a hospital ID', newborn, ['Asha', 'Asha K', 'Rao', '+add Member']],
])('lists %s', (_, selected, names) => {
  const list = profilesToPick([asha, twin, ravi, newborn], selected, asha);
  expect(list.map((one) => optionOf(one).value)).toEqual(names);
});
