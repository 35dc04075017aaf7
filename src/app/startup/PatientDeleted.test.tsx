/*
 * Shows a small page with `PatientDeleted` on it and drives it through the values of its own
 * hooks. `greet` waits for a name to appear and presses it, which puts that render's values into
 * `app`; the tests then act through `app` and greet again before they read it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { deleteProfile } from '@/components/shared/people/saving/changes';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { Text } from '@/components/ui/Text';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { store } from '@/store/store';
import { showTo } from '../../../jest/showScreen';
import { signInForTests } from '../../../jest/signIn';
import { PatientDeleted } from './PatientDeleted';

const address = (id: string) => ({ id }) as SavedAddress;

function useApp() {
  return {
    ...useAllCurrentPatients(),
    lists: useAddressLists(),
    labTestCart: useDiagnosticsCart(),
    switchPatient: useSwitchPatient(),
    setFamily: useAppCommonData().setSavePatientDetails,
  };
}
/**
 * Holds the values of the last press, not of the last render, so it is out of date after any
 * change until `greet` runs.
 */
let app: ReturnType<typeof useApp>;

function Page() {
  const current = useApp();
  return (
    <View>
      <PatientDeleted />
      <Text onPress={() => (app = current)}>{`Hi ${current.currentPatient?.firstName}`}</Text>
    </View>
  );
}
const greet = async (name: string) => fireEvent.press(await screen.findByText(`Hi ${name}`));

test('whoever asks for a patient whom another phone has deleted is told so, and goes on with somebody else', async () => {
  const mobile = '9733000017';
  await showTo(mobile, Page);
  await greet('Asha');
  const rohan = app.allCurrentPatients.find(({ firstName }) => firstName === 'Rohan')!;
  const { client } = await signInForTests(mobile);
  // The deletion goes through a client of its own, so the page's list still has Rohan in it.
  await act(() => deleteProfile(client, rohan.id));
  // Selecting him makes the application ask for his data, and the refusal of that starts the check
  // of the family.
  await act(() => app.switchPatient(rohan));
  await screen.findByText(/^This patient is not in your family any more/);
  await greet('Asha');
  expect(app.allCurrentPatients.map(({ id }) => id)).not.toContain(rohan.id);
  // The cart was asked for on his behalf too; that refusal must not stay behind as an error for
  // Asha.
  expect(store.getState().pharmacyCart.serverCartErrorMessage).toBeFalsy();
});

test('neither a deleted profile nor a late answer leaves its addresses to who is selected next', async () => {
  await showTo('9733000007', Page);
  await greet('Asha');
  // Keeps the functions of a render in which Asha was selected, to play an answer that comes after
  // the switch.
  const ofAsha = app.lists;
  await act(() => app.switchPatient(app.allCurrentPatients[1]!));
  await greet('Rohan');
  await act(() => ofAsha.put(address('of Asha')));
  // Null, not an empty list: nothing has been read for Rohan yet.
  expect(store.getState().pharmacyHomepage.addresses).toBeNull();

  await act(() => {
    app.lists.show([address('of Rohan')]);
    app.labTestCart.setDeliveryAddressId('of Rohan');
  });
  expect(store.getState().pharmacyHomepage.addresses).toEqual([address('of Rohan')]);
  // Rohan leaves the list while he is selected. His id was known before, so the component switches
  // to the primary profile.
  await act(() => app.setFamily((family) => family.filter(({ firstName }) => firstName !== 'Rohan')));
  await greet('Asha');
  await waitFor(() => expect(store.getState().pharmacyHomepage.addresses).toBeNull());
  // The greeting before may have caught a render in which the carts were not emptied yet.
  await greet('Asha');
  expect(app.labTestCart).toMatchObject({ addresses: [], deliveryAddressId: '' });

  // This id was never seen in the family, so it counts as new and not as gone: Asha is shown as
  // the fallback, but the selected id stays.
  await act(() => app.setCurrentPatientId('just added'));
  await greet('Asha');
  expect(app.currentPatientId).toBe('just added');
  // By then the last question is answered.
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartItems).toEqual([]));
});
