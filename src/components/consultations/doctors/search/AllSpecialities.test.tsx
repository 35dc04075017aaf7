/*
 * Exercises the speciality page together with the place picker, while the listing and the doctor's
 * page are replaced by a component that records what was opened. Each case signs in with its own
 * mobile number, types into the search field or presses an entry, and then checks the route and
 * its params, the reported event or the message. The symptom search runs through except where one
 * call is held back, and a fault is set for the doctor list where a failure is needed.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import * as symptomSearch from '@/api/symptoms';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { saveSearchDoctor } from '@/graphql/calls/consultations';
import * as alerts from '@/platform/alerts';
import { subscribe } from '@/platform/bus';
import { toldBy } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import { SelectLocation } from '../place/SelectLocation';
import { doctorWho } from '../../../../../jest/doctorWho';
import { opened, Opened } from '../../../../../jest/opened';
import { AllSpecialities } from './AllSpecialities';

const Stack = createNativeStackNavigator();

async function open(mobile: string, params?: object) {
  await showTo(mobile, () => (
    <ConsultDataProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={AppRoutes.AllSpecialities} component={AllSpecialities} initialParams={params} />
        <Stack.Screen name={AppRoutes.SelectLocation} component={SelectLocation} />
        <Stack.Screen name={AppRoutes.DoctorSearchListing} component={Opened} />
        <Stack.Screen name={AppRoutes.DoctorDetails} component={Opened} />
      </Stack.Navigator>
    </ConsultDataProvider>
  ));
  // The heading shows that the specialities have loaded; before that there is nothing to press.
  await screen.findByText('Top Specialities');
}

const field = () => screen.getByPlaceholderText('Search Doctors, Specialities or Symptoms');
const lookFor = (text: string) => fireEvent.changeText(field(), text);

// The record of opened routes is shared by the cases, so its calls are cleared. Clearing leaves
// the implementations in place.
beforeEach(() => jest.clearAllMocks());

test('a symptom leads to the doctors who treat it', async () => {
  const mobile = '9722009131';
  // An online consultation needs no place, so the press goes straight to the list, sorted by
  // availability. Without this param the place picker comes in between.
  await open(mobile, { isOnlineConsultMode: true });
  await lookFor('knee');
  await toldBy(mobile, 'Consult search suggestions', {
    Keyword: 'knee',
    Bucket: 'Doctor, Speciality, Procedure, Symptoms',
    Symptoms: 'Knee pain',
    'search result success': 'Yes',
  });
  await screen.findByText('Knee pain');
  // One of the top specialities, which the page offers before a search.
  expect(screen.queryByText('Orthopaedics')).toBeNull();
  await userEvent.press(screen.getByText('Knee pain'));
  await screen.findByText('Opened');
  expect(opened).toHaveBeenCalledWith(
    AppRoutes.DoctorSearchListing,
    expect.objectContaining({
      specialities: ['Orthopaedics'],
      isOnlineConsultMode: true,
      sortBy: 'Availability',
    }),
  );
});

test('for a visit the user first tells where', async () => {
  await open('9722009132');
  await userEvent.press(screen.getByText('Dentistry'));
  await userEvent.press(await screen.findByText('Chennai'));
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(
      AppRoutes.DoctorSearchListing,
      expect.objectContaining({ specialityName: 'Dentistry', sortBy: 'Location', callSaveSearch: 'false' }),
    ),
  );
  // The way back from the list leads past the picker, for another place.
  expect(screen.getByText('Popular cities', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('the answer to an earlier text comes too late', async () => {
  await open('9722009133');
  // A promise resolved by hand lets the first search end after the second, an order that a real
  // delay would not guarantee.
  const slow = Promise.withResolvers<never>();
  const search = jest.spyOn(symptomSearch, 'searchProceduresAndSymptoms');
  // Only the first call is held back; the spy passes the next one on to the actual search.
  search.mockReturnValueOnce(slow.promise);
  await lookFor('fever');
  // The second text has to wait until the first search has really started, or there would be no
  // late answer to ignore.
  await waitFor(() => expect(search).toHaveBeenCalledTimes(1));
  await lookFor('knee');
  await screen.findByText('Knee pain');
  // Inside act, so that whatever the late answer sets off is rendered before the checks. Without
  // it they could pass too early.
  await act(async () => slow.resolve({ data: { results: [{ name: 'Fever', tag: 'SYMPTOM' }] } } as never));
  expect(screen.getByText('Knee pain')).toBeOnTheScreen();
  expect(screen.queryByText('Fever')).toBeNull();
});

test('tells apart what does not exist and what could not be searched', async () => {
  await open('9722009134');
  await lookFor('xyzzy');
  await screen.findByText('Sorry, we couldn’t find what you are looking for :(');

  // The empty implementation keeps the alert from being shown and still counts it.
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  disturb('getDoctorList', 'noConnection');
  await lookFor('sharma');
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  // A failed search must not claim that nothing exists, so the text of the first half has to be
  // gone.
  expect(screen.queryByText(/couldn’t find/)).toBeNull();
});

test('the empty field offers what was looked for before, and the arrow leaves in two steps', async () => {
  const mobile = '9722009135';
  const { client } = await signInForTests(mobile);
  const doctor = await doctorWho(mobile, () => true);
  // Draws nothing; it is mounted just to get the family, whose first member the saved search
  // belongs to.
  const family = await showTo(mobile, () => null);
  await saveSearchDoctor(client, doctor.id, (await family())[0]!.id);
  // The page is mounted afresh after the search was saved, so it cannot show a list from before.
  await screen.unmount();

  await open(mobile);
  await fireEvent(field(), 'focus');
  await screen.findByText('Past Searches');
  const left = jest.fn();
  const unsubscribe = subscribe(PubSubTypes.Back, left);
  // The first press only ends the focus on the field, so nobody is told to go back yet. The second
  // one publishes Back.
  await userEvent.press(screen.getByTestId('button-logoOrBAck'));
  await screen.findByText('Top Specialities');
  expect(left).not.toHaveBeenCalled();
  await userEvent.press(screen.getByTestId('button-logoOrBAck'));
  expect(left).toHaveBeenCalledTimes(1);
  unsubscribe();

  // Back is merely published here and the page stays mounted, so the same field can be used again.
  await fireEvent(field(), 'focus');
  await userEvent.press(await screen.findByText(doctor.displayName!));
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(AppRoutes.DoctorDetails, {
      doctorId: doctor.id,
      callSaveSearch: 'true',
    }),
  );
});
