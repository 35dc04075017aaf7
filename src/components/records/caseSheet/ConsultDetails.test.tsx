/*
 * Opens the page of a case sheet from a start screen and checks four things: reading it, keeping
 * its prescription, refusing it to the wrong person and explaining that no consultation took
 * place. `appointmentOf` finds an appointment to open and `open` shows it. Where a test needs an
 * unusual answer, `disturb` replaces the one for `caseSheetType`, and this has to happen before
 * the page opens and asks. The tests use different mobile numbers, so they do not share a
 * customer.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { forgetUser } from '@/common/session';
import { Text } from '@/components/ui/Text';
import { GET_PRESCRIPTIONS } from '@/graphql/documents/records/reading';
import { openFile, saveFile } from '@/platform/files';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../jest/showScreen';
import { ConsultDetails } from './ConsultDetails';
import { passTime } from '../../../../jest/passTime';

jest.mock('@/platform/files', () => ({ saveFile: jest.fn(), openFile: jest.fn(async () => {}) }));
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const Stack = createNativeStackNavigator();

type Place = { navigation: { navigate: (name: string, params: object) => void } };

/** Opens the page as a link does, from a screen to which it can lead back. */
async function open(mobile: string, params: object) {
  const Start = ({ navigation }: Place) => (
    <Text testID="start" onPress={() => navigation.navigate('Page', params)}>
      Start
    </Text>
  );
  await showTo(mobile, () => (
    <ConsultDataProvider>
      <DiagnosticsCartProvider>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Start" component={Start} />
          <Stack.Screen name="Page" component={ConsultDetails} />
        </Stack.Navigator>
      </DiagnosticsCartProvider>
    </ConsultDataProvider>
  ));
  // The page is mounted by this press and not by `showTo`, so it lies second on the stack and
  // going back removes it.
  await userEvent.press(screen.getByTestId('start'));
}

/** The appointment of a relative that has a case sheet. */
async function appointmentOf(mobile: string) {
  const { client, patientId } = await pharmacyCustomer(mobile);
  const { data } = await client.query({
    query: GET_PRESCRIPTIONS,
    variables: { patientId, allProfiles: true },
  });
  // Asks for a sheet with detailed findings whose patient is not the customer's own profile.
  // `allProfiles` in the query above is what brings in the records of relatives.
  const record = data.getPresciptions!.consultations!.find(
    (one) => one?.details?.isDetailedFinding && one.saveCartDetails?.patientId !== patientId,
  );
  // The assertions make the test stop here with an error if the customer has no such record,
  // instead of opening a page without an id.
  return record!.saveCartDetails!.appointementID!;
}

test('the case sheet shows, and its prescription can be kept', async () => {
  const CaseSheet = await appointmentOf('9805100101');
  await open('9805100101', { CaseSheet });
  await screen.findByText('DETAILED FINDINGS');
  expect(screen.getAllByText(/^(?:Take|Apply) \d/)).not.toHaveLength(0);

  // The first attempt fails once, and one alert is expected for it. The second press shows that a
  // failure does not block a later download.
  jest.mocked(saveFile).mockRejectedValueOnce(new Error('No connection'));
  await userEvent.press(screen.getByTestId('button-DOWNLOAD'));
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  // The name is handed back unchanged, so the name that reaches `openFile` below is the one the
  // page chose for the prescription.
  jest.mocked(saveFile).mockImplementation(async (uri, name) => ({ uri, name, type: '', size: 1 }));
  passTime();
  await userEvent.press(screen.getByTestId('button-DOWNLOAD'));
  await waitFor(() => expect(openFile).toHaveBeenCalledTimes(1));
  expect(jest.mocked(openFile).mock.lastCall![0].name).toMatch(/^Prescription_Velorahub\d+\.pdf$/);

  // Whoever signs out with the page still open below is no stranger.
  await act(forgetUser);
  // `queryByText` looks once and does not wait. Signing out therefore runs inside `act`, so that
  // the page has been drawn again without a user before this check.
  expect(screen.queryByText('Access Denied')).toBeNull();
});

test('nothing of a case sheet shows to whom it does not belong', async () => {
  const CaseSheet = await appointmentOf('9805100102');
  // The answer does contain a symptom, but for a patient id that is not in the family. That
  // "Fever" is missing below thus shows that the page withheld it, not that there was nothing to
  // show.
  disturb('caseSheetType', () => ({
    data: {
      caseSheet: {
        caseSheetDetails: {
          id: 'sheet',
          appointment: { id: CaseSheet, doctorInfo: { displayName: 'Dr. Rahul Sen' } },
          symptoms: [{ symptom: 'Fever' }],
        },
        patientDetails: { id: 'somebody else' },
      },
    },
  }));
  await open('9805100102', { CaseSheet });
  await screen.findByText('Access Denied');
  expect(screen.queryByText('Fever')).toBeNull();
  await userEvent.press(screen.getByTestId('button-alert'));
  // The heading of the page disappears once the alert's button has led back to the start screen.
  await waitFor(() => expect(screen.queryByText('DOCTOR CONSULTATIONS DETAILS')).toBeNull());
});

test('a consultation that never was is said, and leads back', async () => {
  const CaseSheet = await appointmentOf('9805100103');
  // Here the answer has no data and an error with this code. The page is expected to turn it into
  // a sentence for the user, with a button that leads back.
  disturb('caseSheetType', () => ({ data: null, errors: [{ message: 'NO_CASESHEET_EXIST' }] }));
  await open('9805100103', { CaseSheet });
  await screen.findByText(/^No consultation happened/);
  await userEvent.press(screen.getByTestId('button-OK, GOT IT'));
  await waitFor(() => expect(screen.queryByText('DOCTOR CONSULTATIONS DETAILS')).toBeNull());
});
