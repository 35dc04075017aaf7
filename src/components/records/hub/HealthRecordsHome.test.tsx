/*
 * Runs the records hub as a whole with test accounts and follows what a user would see, press and
 * be told. A small wrapper around the hub copies the shared patient data into a variable, so that
 * tests can read it and change it as other pages would. Most checks then look at the page, the
 * route that was led to, the stored choice or the reported events. Connection failures are brought
 * about for single operations and lifted again within a test.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Alert } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { UPDATE_PATIENT_MEDICAL_PARAMETERS } from '@/graphql/documents/account/profiles';
import { storage } from '@/platform/storage';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAllCurrentPatients } from '@/providers/patients';
import { store } from '@/store/store';
import { disturb } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { HealthRecordsHome } from './HealthRecordsHome';
import { passTime } from '../../../../jest/passTime';

const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
// Calls of the alert are counted within a test, so the count must start from zero each time.
beforeEach(() => void told.mockClear());

function useEverything() {
  const patients = useAllCurrentPatients();
  // State keeps its initial value, so this remains the family list of the first render however
  // often the list is replaced.
  const [familyAtFirst] = useState(patients.allCurrentPatients);
  return { app: useAppCommonData(), ...patients, familyAtFirst };
}
let now: ReturnType<typeof useEverything>;

function Hub() {
  const everything = useEverything();
  // Without a dependency list the effect runs after each render of the wrapper, so the variable
  // follows the values last shown. A value a test has taken out of it earlier does not change with
  // it.
  useEffect(() => {
    now = everything;
  });
  return <HealthRecordsHome />;
}

/** While no profile is chosen the page loads the family anew. */
const familyHasCome = () => waitFor(() => expect(now.allCurrentPatients).not.toBe(now.familyAtFirst));

const routes = [
  AppRoutes.BillScreen,
  AppRoutes.ShowWelcomeMessage,
  AppRoutes.ClinicalDocumentListing,
  AppRoutes.EditProfile,
];
/**
 * The button must be there already, as getByRole does not wait. Tests therefore wait for some text
 * of the page before the first press.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const stored = () => storage.getMany(['selectPHRUserId', 'selectPHRUserUHId']);

/**
 * Both steps wait for their element, so this can be called while the page is still loading.
 */
async function choose(name: string) {
  await fireEvent.press(await screen.findByTestId('skuReminderList'));
  await fireEvent.press(await screen.findByRole('menuitem', { name }));
}

test('records are those of the family until somebody is chosen, whose medicines stay where they are', async () => {
  await showWidget('9800310951', Hub, routes);
  await familyHasCome();
  await screen.findByText('Access all health records from one place!');
  await press('Bills');
  expect(await whereItLed()).toEqual([
    AppRoutes.BillScreen,
    expect.objectContaining({ allProfileClick: true }),
  ]);

  // Kept from before the choice and compared by identity afterwards: choosing a profile for
  // records must not even replace the cart object.
  const cart = store.getState().pharmacyCart;
  await choose('Asha');
  await screen.findByText('hi Asha!');
  screen.getByText('162 cms');
  const asha = now.phrCurrentPatient!;
  // Both identifiers of the chosen profile are stored, not just the one.
  expect(await stored()).toEqual([asha.id, asha.uhid]);
  await screen.findByText('2 New');
  expect(store.getState().pharmacyCart).toBe(cart);

  // Whoever is quicker than the token goes without it.
  await waitFor(async () => {
    await press('Bills');
    expect(await whereItLed()).toEqual([
      AppRoutes.BillScreen,
      { allProfileClick: false, authToken: expect.stringMatching(/./) },
    ]);
  });
  await toldBy('9800310951', 'PHR Click Record', {
    'Nav src': 'Bill',
    'Patient UHID': asha.uhid,
  });

  // This entry of the menu leads away to a form and is no choice, so Asha stays the current
  // patient.
  await choose('+add Member');
  expect(await whereItLed()).toEqual([AppRoutes.EditProfile, expect.objectContaining({ movedFrom: 'PHR' })]);
  expect(now.phrCurrentPatient).toBe(asha);

  await choose('All Profiles');
  await screen.findByText('Access all health records from one place!');
  // The choice of everybody is stored as a word of its own under both keys, not as a missing
  // value.
  expect(await stored()).toEqual(['ALL', 'ALL']);
});

test('a link shows the records of the family, whoever was chosen before', async () => {
  await showWidget('9800310952', Hub, routes, {}, { movedFrom: 'deeplink' });
  const { id } = now.allCurrentPatients[0]!;
  // Another page setting the patient must not turn the hub away from the family here; only the
  // choice from the menu below does so.
  await act(async () => now.setCurrentPHRPatientId(id));
  await screen.findByText('Access all health records from one place!');
  await choose('Asha');
  await screen.findByText('hi Asha!');
  await toldBy('9800310952', 'PHR Click Health Record', { 'Nav Source': 'deeplink' });
});

// Rohan is chosen, then marked as linked while Asha becomes the primary profile. The hub has to
// move on to Asha by itself and store her identifiers in place of his.
test('the records of a profile that is joined to the primary one are looked for there', async () => {
  await showWidget('9800310953', Hub);
  await familyHasCome();
  await choose('Rohan');
  const { uhid } = now.phrCurrentPatient!;
  const asha = now.allCurrentPatients.find(({ firstName }) => firstName === 'Asha')!;
  // Both settings are made within one act, so the check below starts only after React has applied
  // them.
  await act(async () => {
    now.app.setSavePatientDetails((family) =>
      family.map((one) => ({ ...one, isUhidPrimary: one.id === asha.id, isLinked: one.uhid === uhid })),
    );
    now.app.setisUHID([uhid!]);
  });
  await screen.findByText('hi Asha!');
  expect(await stored()).toEqual([asha.id, asha.uhid]);
});

test('the user’s last choice holds again, whomever other pages have turned to', async () => {
  await showWidget('9800310959', Hub);
  const { id } = now.allCurrentPatients.find(({ firstName }) => firstName === 'Rohan')!;
  // The first mounting only serves to learn Rohan's id. The second one starts with that id as the
  // stored choice and has to greet Rohan without any press.
  await showWidget('9800310959', Hub, [], { selectPHRUserId: id });
  expect(await screen.findByText('hi Rohan!')).toBeOnTheScreen();
});

test('a height is checked and saved, and a failure is said', async () => {
  await showWidget('9800310954', Hub);
  await choose('Asha');
  await fireEvent.press(await screen.findByRole('button', { name: 'Height, 162 cms' }));
  const typeHeight = async (height: string) =>
    fireEvent.changeText(await screen.findByTestId('textInput-Enter Height'), height);
  // A height of 400 is numeric but still refused, with the same message as for text that is no
  // number.
  await typeHeight('400');
  await press('UPDATE');
  expect(told).toHaveBeenLastCalledWith(
    'Uh oh.. :(',
    'Please enter numeric values (eg. 0,1...)',
    expect.any(Array),
  );

  await typeHeight('163');
  passTime();
  const reconnect = disturb('updatePatientMedicalParameters', 'noConnection');
  await press('UPDATE');
  // The first alert came from the refused 400, so the failed saving makes the second.
  await waitFor(() => expect(told).toHaveBeenCalledTimes(2));
  expect(screen.queryByText('Update Height')).toBeNull();
  reconnect();
  passTime();
  // The button still carries 162, since the failed saving must not change the height that is
  // shown.
  await press('Height, 162 cms');
  // What was typed is still there, unless the user has dropped it by the cross.
  expect(screen.getByTestId('textInput-Enter Height').props.value).toBe('163');
  await press('Close');
  await press('Height, 162 cms');
  expect(screen.getByTestId('textInput-Enter Height').props.value).toBe('162');
  await typeHeight('163');
  // Another phone saves the weight meanwhile.
  const { client } = await signInForTests('9800310954');
  // The weight is saved through a separate client, so the open page does not learn of it from its
  // own requests. Were an older weight sent along with the height, the 60 would be lost.
  const { id: patientId } = now.allCurrentPatients.find(({ firstName }) => firstName === 'Asha')!;
  await client.mutate({
    mutation: UPDATE_PATIENT_MEDICAL_PARAMETERS,
    variables: { patientMedicalParameters: { patientId, weight: '60' } },
  });
  await press('UPDATE');
  await screen.findByText('163 cms');
  await waitFor(() => expect(screen.queryByText('Update Height')).toBeNull());
  // What was not touched stays.
  screen.getByText('60 kgs');
});

test('clinical documents open only when it is known whether there are any', async () => {
  await showWidget('9600310955', Hub, routes);
  await screen.findByText('Clinical Documents');
  const reconnect = disturb('getClinicalDocuments', 'noConnection');
  await press('Clinical Documents');
  // With the request failing, the press ends in an alert. The same press after reconnecting gets
  // an answer and leads on to the welcome page.
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  reconnect();
  await press('Clinical Documents');
  expect(await whereItLed()).toEqual([AppRoutes.ShowWelcomeMessage, { allProfileClick: true }]);
});

test('the way to the glucose diary stands also without its picture', async () => {
  await showWidget('9600310958', Hub, routes);
  const banner = await screen.findByTestId('button-glucoseBanner');
  // The error event stands in for a picture that cannot be loaded. The banner carries the same
  // words only as its label, which findByText does not match, so finding them proves that the row
  // has come.
  await fireEvent(within(banner).getByTestId('button-image'), 'error', { nativeEvent: {} });
  expect(await screen.findByText('Track your Glucose Value')).toBeOnTheScreen();
});

test('somebody without a hospital ID has none of the clinical documents of the others', async () => {
  await showWidget('9800310957', Hub, routes);
  await familyHasCome();
  const { id } = now.allCurrentPatients[0]!;
  // The hospital ID is taken from the first member of the family, who is then chosen. The press
  // has to lead to the welcome page instead of the list, with allProfileClick false because one
  // person is meant.
  await act(async () => {
    now.app.setSavePatientDetails((family) =>
      family.map((one) => (one.id === id ? { ...one, uhid: null } : one)),
    );
    now.setCurrentPHRPatientId(id);
  });
  await press('Clinical Documents');
  expect(await whereItLed()).toEqual([AppRoutes.ShowWelcomeMessage, { allProfileClick: false }]);
});

test('somebody without a profile creates one first', async () => {
  await showWidget('8700310956', Hub);
  // The guest panel is loaded lazily, so its greeting is waited for; only then does the absence of
  // the categories mean anything.
  await screen.findByText('Hi, Guest');
  expect(screen.queryByText('Health Categories')).toBeNull();
});
