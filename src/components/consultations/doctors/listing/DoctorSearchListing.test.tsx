/*
 * Runs the listing inside a real stack navigator, with the Opened component in place of the
 * screens it leads to, and checks it when answers come late, the connection fails, or the filters,
 * the mode or the patient change. Each test signs in with a mobile number of its own. holdBack
 * replaces the global fetch, so a test has to call stop before it ends, or the next one inherits
 * the wrapper.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import * as alerts from '@/platform/alerts';
import * as logging from '@/platform/logging';
import * as network from '@/platform/network';
import { useAllCurrentPatients } from '@/providers/patients';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { opened, Opened } from '../../../../../jest/opened';
import { DoctorSearchListing } from './DoctorSearchListing';
import type { ListingParams } from './params';

const Stack = createNativeStackNavigator();

/** Makes somebody else of the family the patient, as the form for a booking request does. */
function OtherPatient() {
  const { allCurrentPatients, currentPatientId, setCurrentPatientId } = useAllCurrentPatients();
  // Takes the first patient who is not the current one, so the account needs at least two. With
  // two of them, a second press returns to the first.
  const other = allCurrentPatients.find(({ id }) => id !== currentPatientId);
  return <Text onPress={() => setCurrentPatientId(other!.id)}>Other patient</Text>;
}

/**
 * OtherPatient stands outside the navigator, so it can be pressed whichever screen is on top.
 */
const show = (mobile: string, params: ListingParams = {}) =>
  showTo(mobile, () => (
    <ConsultDataProvider>
      <OtherPatient />
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name={AppRoutes.DoctorSearchListing}
          component={DoctorSearchListing}
          initialParams={params}
        />
        <Stack.Screen name={AppRoutes.DoctorDetails} component={Opened} />
        <Stack.Screen name={AppRoutes.SelectLocation} component={Opened} />
      </Stack.Navigator>
    </ConsultDataProvider>
  ));

/** Holds the answer to every request that has a text in it until it is let go. */
function holdBack(text: string) {
  // One promise serves all matching requests. Once letGo is called, later matches pass without
  // delay but are still noted in seen, so calling it at once turns holdBack into a mere recorder.
  const { promise: isFree, resolve: letGo } = Promise.withResolvers<void>();
  // This may already be the wrapper of an earlier holdBack. Nested ones must be stopped in reverse
  // order, or stop would put a finished wrapper back.
  const send = globalThis.fetch;
  const seen: string[] = [];
  globalThis.fetch = async (address, init) => {
    // The request goes out and is answered before the hold, so only the arrival is delayed, and
    // seen grows only when the real answer is there.
    const answer = await send(address, init);
    if (!String(init?.body).includes(text)) return answer;
    seen.push(String(init?.body));
    await isFree;
    return answer;
  };
  // stop only restores fetch; an answer already held goes on waiting for letGo.
  return { letGo, seen, stop: () => (globalThis.fetch = send) };
}

/**
 * Gives an empty array instead of throwing, which the check for no cards relies on.
 */
const doctorCards = () => screen.queryAllByTestId(/^button-doctorCard-/);
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

test('late options keep the filters that are applied, and a late list does not replace a newer one', async () => {
  // Has to be in place before the screen is shown, or the options could arrive before a filter is
  // applied.
  const options = holdBack('getDoctorListFilters');
  await show('9722091301');
  await waitFor(() => expect(doctorCards().length).toBeGreaterThan(0));
  await press('button-filter');
  await press('button-filterMenu-Gender');
  await press('button-filter-FEMALE');

  const slow = holdBack('"gender":["FEMALE"]');
  await press('button-APPLY FILTERS');
  await waitFor(() => expect(slow.seen).toHaveLength(1));
  // The search below still carries the gender filter and would be held as well if this wrapper
  // stayed. The request already caught remains held.
  slow.stop();
  await press('button-searchIcon');
  await fireEvent.changeText(screen.getByTestId('textInput-Search doctors'), 'zzz');
  await screen.findByText(/^There is no Specialist/);
  // The older list arrives only now, after the search for 'zzz' has found nobody. If it replaced
  // the newer result, the last check would find cards.
  slow.letGo();
  options.letGo();
  options.stop();

  await press('button-filter');
  await press('button-filterMenu-City');
  // Only the back end knows this town.
  await fireEvent.changeText(screen.getByTestId('textInput-Search'), 'Navi');
  await screen.findByText('Navi Mumbai');
  // The title is followed by the number of chosen options: FEMALE is still the one choice after
  // the late options have come.
  expect(screen.getByTestId('button-filterMenu-Gender')).toHaveTextContent('Gender1');
  expect(doctorCards()).toHaveLength(0);
});

test('a list that cannot be loaded says so, and comes when the connection is back', async () => {
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  const reconnect = disturb('getDoctorList(', 'noConnection');
  await show('9722091302', { doctorType: 'partners', callSaveSearch: 'true' });
  await waitFor(() => expect(told).toHaveBeenCalled());
  // Throws if the text is missing, so it is a check too: after the alert the list still counts as
  // awaited, not as empty.
  screen.getByText('Please Wait!');
  reconnect();
  // Comes after reconnect, so that the new attempt meets a working connection.
  tellNews();
  await waitFor(() => expect(doctorCards().length).toBeGreaterThan(0));

  await fireEvent.press(doctorCards()[0]!);
  await screen.findByText('Opened');
  expect(opened).toHaveBeenCalledWith(
    AppRoutes.DoctorDetails,
    expect.objectContaining({ callSaveSearch: 'true', doctorId: expect.any(String) }),
  );
});

test('a user without a connection reads of that alone', async () => {
  // Forgets calls that an earlier test may have left on the spy, which would fail the check that
  // no alert was shown.
  const told = jest.spyOn(alerts, 'showAlert').mockClear();
  const logged = jest.spyOn(logging, 'CommonBugFender');
  const offline = jest.spyOn(network, 'isOnline').mockResolvedValue(false);
  const reconnect = disturb('getDoctorList(', 'noConnection');
  await show('9722091304');
  const issue = 'DoctorSearchListing_fetchSpecialityFilterData';
  // Waits until the failure has been logged; before that, the absence of an alert would prove
  // nothing.
  await waitFor(() => expect(logged).toHaveBeenCalledWith(issue, expect.anything()));
  await screen.findByText(/^There is no internet/);
  expect(told).not.toHaveBeenCalled();
  offline.mockRestore();
  reconnect();
});

test('filters that are applied without a connection count once it is back', async () => {
  await show('9722091303');
  await waitFor(() => expect(doctorCards().length).toBeGreaterThan(0));
  // Set only after the first list has come, so that the filter alone meets the missing connection.
  const offline = jest.spyOn(network, 'isOnline').mockResolvedValue(false);
  await press('button-filter');
  await press('button-filterMenu-Gender');
  await press('button-filter-FEMALE');
  await press('button-APPLY FILTERS');
  await screen.findByText(/^There is no internet/);

  offline.mockRestore();
  // Recording starts only now, so the one request seen is the one that follows tellNews, and it
  // carries the filter chosen while offline.
  const list = holdBack('"gender":["FEMALE"]');
  list.letGo();
  tellNews();
  await waitFor(() => expect(list.seen).toHaveLength(1));
  list.stop();
});

test('a list that was opened for visits loads them while the user is asked for a place', async () => {
  await show('9722091305', { isOnlineConsultMode: false });
  await waitFor(() => expect(doctorCards().length).toBeGreaterThan(0));
  // Starts after the first list is shown, so that only what the press on the tab brings about is
  // recorded.
  const list = holdBack('"sort":"distance"');
  list.letGo();
  await press('button-Hospital Visit');
  await screen.findByText('Opened');
  expect(opened).toHaveBeenLastCalledWith(AppRoutes.SelectLocation, expect.anything());
  // Comparing with an array of one entry demands exactly one request by distance, so a second load
  // would fail here.
  await waitFor(() => expect(list.seen).toEqual([expect.stringContaining('"consultMode":"PHYSICAL"')]));
  list.stop();
});

test('a speciality that people visit is listed by distance also while the user is asked for a place', async () => {
  // Recording starts before the screen is shown, because the very first list is the one in
  // question.
  const list = holdBack('"sort":"distance"');
  list.letGo();
  const dentistry = '239dd2fe-c70f-40c8-884d-235c9190a824';
  await show('9722091307', { specialityId: dentistry });
  await screen.findByText('Opened');
  expect(opened).toHaveBeenLastCalledWith(AppRoutes.SelectLocation, expect.anything());
  // Both coordinates are null: the order by distance is asked for although no place is known yet.
  const nowhere = '"geolocation":{"latitude":null,"longitude":null}';
  await waitFor(() => expect(list.seen).toEqual([expect.stringContaining(nowhere)]));
  list.stop();
});

test('for another patient the doctor of the hour stays, and the tab that a link has asked for comes back', async () => {
  const cardiology = 'bf0cc02f-1422-45e6-86ee-4ab2b35ffc02';
  // Relies on zoneType following specialtyId directly in the body, which tells this request from
  // others for the same speciality.
  const featured = holdBack(`"specialtyId":"${cardiology}","zoneType"`);
  featured.letGo();
  await show('9822091306', { specialityId: cardiology, doctorType: 'partners' });
  const tab = (name: RegExp) => screen.findByRole('tab', { name });
  expect(await tab(/^Doctor Partners/)).toBeSelected();
  await waitFor(() => expect(featured.seen).toHaveLength(1));
  await fireEvent.press(screen.getByText('Other patient'));

  await fireEvent.press(await tab(/^Velora Doctors/));
  expect(await tab(/^Velora Doctors/)).toBeSelected();
  await waitFor(() => expect(featured.seen.at(-1)).toContain('"partnerDoctor":false'));
  // One request for the first tab and one for the other, so the change of patient in between has
  // caused none.
  expect(featured.seen).toHaveLength(2);
  await fireEvent.press(screen.getByText('Other patient'));
  // The second change of patient selects the tab from doctorType again, although the user had
  // pressed the other one.
  await waitFor(async () => expect(await tab(/^Doctor Partners/)).toBeSelected());
  featured.stop();
});
