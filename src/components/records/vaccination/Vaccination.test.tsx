/*
 * Runs the vaccination list, detail page and form together in a real stack navigator, acting as a
 * user would through labels, menus and buttons. The first test adds a record across a failed
 * request, the second answers the list query with nothing usable, and the third edits without
 * changing anything and then deletes. Where the screen alone is not proof enough, `recordsOf` asks
 * for the stored records directly and compares them. Alerts go to a spy, cleared before each test.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { disturb, showTo } from '../../../../jest/showScreen';
import { askForFamily } from '@/components/shared/people/saving/changes';
import { toldBy } from '../../../../jest/showWidget';
import { saveRecord } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_IMMUNIZATION_DETAILS } from '@/graphql/documents/records/writing';
import { signInForTests } from '../../../../jest/signIn';
import { contentsOf } from '../form/testFrame';
import { AddVaccinationRecord } from './form/AddVaccinationRecord';
import { vaccination } from './form/vaccination';
import { VaccinationScreen } from './list/VaccinationScreen';
import { VaccinationDoseScreen } from './VaccinationDoseScreen';
import type { VaccinationRecord } from './vaccinations';
import { passTime } from '../../../../jest/passTime';

const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => void told.mockClear());

const Stack = createNativeStackNavigator();

/**
 * Builds the navigator component for one view of the list. It is called once per test, outside
 * rendering, because a new component type on each render would remount the stack and lose its
 * state. Only the list gets initial params; the other pages receive theirs through navigation.
 */
const screensFor = (allProfileClick: boolean) =>
  function Vaccinations() {
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name={AppRoutes.VaccinationScreen}
          component={VaccinationScreen}
          initialParams={{ allProfileClick }}
        />
        <Stack.Screen name={AppRoutes.VaccinationDoseScreen} component={VaccinationDoseScreen} />
        <Stack.Screen name={AppRoutes.AddVaccinationRecord} component={AddVaccinationRecord} />
      </Stack.Navigator>
    );
  };

const press = (name: string) => fireEvent.press(screen.getByTestId(`button-${name}`));
/**
 * The options exist only after the field is pressed, hence the wait for the menu item.
 */
async function choose(field: string, option: string) {
  await fireEvent.press(screen.getByLabelText(field));
  await fireEvent.press(await screen.findByRole('menuitem', { name: option }));
}

/**
 * Reads through the same `vaccination.ask` as the app, but for the whole family: no patient id,
 * `allProfile` set, and the number with its country prefix, so 9805100042 becomes +919805100042.
 */
const recordsOf = async (client: VeloraClient, mobileNumber: string) =>
  (await vaccination.ask(client, {
    patientId: undefined,
    allProfile: true,
    mobileNumber: `+91${mobileNumber}`,
  })) as VaccinationRecord[];

test('a vaccination is added once, although the connection was lost, and can be read', async () => {
  await showTo('9805100041', screensFor(false));
  await screen.findByText('Dose 1');
  await press('ADD VACCINATION');
  await screen.findByText('UPLOAD VACCINATION');
  screen.getByText('Asha');
  // Sent while still empty, the form must answer with its first complaint, the missing date, and
  // stay open.
  await press('UPLOAD VACCINATION');
  await screen.findByText('Please select date');
  await press('alert');

  await fireEvent.press(screen.getByLabelText('Vaccination Date*, DD/MM/YYYY'));
  // Confirms the date the picker offers, which is why the record is later looked for under "Past 7
  // days".
  await fireEvent.press(await screen.findByTestId('button-Confirm'));
  await choose('Vaccination name*, Vaccination Name', 'Covaxin');
  await choose('Vaccination Dose*, Vaccination Dose', 'Dose 2');
  const place = screen.getByTestId('textInput-Hospital/Clinic name');
  await fireEvent.changeText(place, 'Lotus Clinic');
  // Two spaces typed at the end must not reach the field, which still shows "Lotus Clinic".
  await fireEvent.changeText(place, 'Lotus Clinic  ');
  expect(place).toHaveDisplayValue('Lotus Clinic');
  await fireEvent.changeText(screen.getByTestId('textInput-Reg. no'), 'REG-12');

  passTime();
  // The first attempt fails with the form left filled in, so the second press sends the same
  // values again.
  const reconnect = disturb('mutation addPatientImmunizationRecord', 'noConnection');
  await press('UPLOAD VACCINATION');
  await screen.findByText('Network Error!');
  reconnect();
  await press('alert');
  passTime();
  await press('UPLOAD VACCINATION');

  await screen.findByText('Past 7 days');
  // `getByText` throws when several texts match, so this also proves that the retry did not leave
  // two Covaxin entries.
  await fireEvent.press(screen.getByText('Covaxin'));
  await screen.findByText('VACCINATION DETAILS');
  screen.getByText('Lotus Clinic ● Self upload');
  screen.getByText('REG-12');
  await toldBy('9805100041', 'PHR Add Record', { 'Nav src': 'Vaccination' });
});

test('an answer without any list leaves what shows', async () => {
  await showTo('9805100043', screensFor(false));
  await screen.findByText('Dose 1');
  await press('ADD VACCINATION');
  await screen.findByText('UPLOAD VACCINATION');
  // A mock function instead of a fixed answer, so that the test can wait until the query has
  // really been asked.
  const answer = jest.fn(() => ({ data: { getPatientLumyxMedicalRecords_V3: { immunizations: null } } }));
  disturb('query getPatientLumyxMedicalRecords_V3', answer);
  tellNews();
  await fireEvent.press(screen.getByTestId('button-logoOrBAck'));
  await waitFor(() => expect(answer).toHaveBeenCalled());
  // That nothing changes cannot be waited for, so the null answer gets 50 ms to take effect before
  // the old entry is checked.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.getByText('Dose 1')).toBeOnTheScreen();
});

test('what is not touched stays as it was, and a deleted vaccination is gone', async () => {
  const mobile = '9805100042';
  const { client } = await signInForTests(mobile);
  const [self] = await askForFamily(client);
  const [first] = await recordsOf(client, mobile);
  // Values that a careless form would tidy up: brackets in the name, a double space in the place
  // and a batch number that is not the dose shown.
  const odd = { vaccineName: 'COVAX (new)', vaccine_location: 'Clinic  of 2 rivers', batchno: '3' };
  for (const batchno of [odd.batchno, ''])
    await saveRecord(client, GET_IMMUNIZATION_DETAILS, {
      addImmunizationRecordInput: {
        ...odd,
        batchno,
        patientId: self!.id,
        immunizationName: 'COVID',
        registrationId: '7_1',
        dateOfImmunization: '2024-02-29',
        isUserNotSelected: true,
        source: 'hubself',
      },
    });
  const stored = await recordsOf(client, mobile);
  // Two records were there before and the loop added two.
  expect(stored).toHaveLength(4);

  await showTo(mobile, screensFor(true));
  // The menus at positions 0 and 1 belong to the added records, which the date 29 Feb, 2024
  // confirms. Each turn first waits until both names show again, as the list may still be
  // returning from the previous edit.
  for (const position of [0, 1]) {
    await waitFor(() => expect(screen.getAllByText('COVAX (new)')).toHaveLength(2));
    await fireEvent.press(screen.getAllByTestId('skuReminderList')[position]!);
    await fireEvent.press(await screen.findByRole('menuitem', { name: 'Edit Details' }));
    await screen.findByDisplayValue('29 Feb, 2024');
    // Batch number 3 shows as Dose 2. If saving wrote back the shown dose in place of the stored
    // number, the comparison after the loop would fail.
    screen.getByLabelText('Vaccination Dose*, Dose 2');
    await press('UPLOAD VACCINATION');
    await waitFor(() => expect(screen.queryByText('UPLOAD VACCINATION')).toBeNull());
  }
  expect(contentsOf(await recordsOf(client, mobile))).toEqual(contentsOf(stored));

  await waitFor(() => expect(screen.getAllByText('COVAX (new)')).toHaveLength(2));
  // The last menu belongs to `first`, the record read before any were added; its name has to
  // vanish below.
  await fireEvent.press(screen.getAllByTestId('skuReminderList').at(-1)!);
  await fireEvent.press(await screen.findByRole('menuitem', { name: 'Delete Vaccination' }));
  const question = await screen.findByText('Are you sure you want to delete the selected vaccination?');
  // Searching two levels above the question keeps the press inside this dialog, should another OK
  // button be on the screen.
  await fireEvent.press(within(question.parent!.parent!).getByTestId('button-OK'));
  await waitFor(() => expect(screen.queryByText(first!.vaccineName!)).toBeNull());
  // Four stored records less the deleted one; asking again shows that it is gone from storage and
  // not merely hidden.
  expect(await recordsOf(client, mobile)).toHaveLength(3);
  expect(told).not.toHaveBeenCalled();
});
