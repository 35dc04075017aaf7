/*
 * Drives the whole consultation page inside a real navigator, with the routes it leads to replaced
 * by a plain screen that records how it was opened. Tests change single back end answers with
 * disturb, read and set provider values through the data and common variables, and check what the
 * user sees, which routes open and which events are told. Several leave the page and come back,
 * because much of the loading depends on whether the page is in front.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import * as netStatus from '@/helpers/netStatus';
import * as alerts from '@/platform/alerts';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { useAppCommonData } from '@/providers/AppCommonData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { ConsultDataProvider, useConsultData } from '@/providers/ConsultData';
import { opened, Opened } from '../../../../../jest/opened';
import type { ConsultHomeParams } from '../types';
import { ConsultHomeScreen } from './ConsultHomeScreen';

const Stack = createNativeStackNavigator();

/**
 * A route has to be registered here before a test can go to it. Each one shows Opened, and the
 * tests read its name and params from the opened mock.
 */
const elsewhere = [
  AppRoutes.AllSpecialities,
  AppRoutes.DoctorSearchListing,
  AppRoutes.SelectLocation,
  AppRoutes.ChatRoom,
  AppRoutes.Consult,
  AppRoutes.ConsultPackageDetail,
];

/**
 * Renewed by Known, so a test should read these at the moment of use and not keep a copy from
 * before a change.
 */
let data: ReturnType<typeof useConsultData>;
let common: ReturnType<typeof useAppCommonData>;
function Known() {
  const known = useConsultData();
  const knownToAll = useAppCommonData();
  // Without a dependency list this runs after each render of Known, which keeps both variables at
  // the latest provider values.
  useEffect(() => {
    data = known;
    common = knownToAll;
  });
  return null;
}

/**
 * Lets a test navigate as a followed link would, without a button on the page.
 */
let navigation: { navigate: (name: string, params: object) => void };

const open = (mobile: string, params: ConsultHomeParams = {}) =>
  showTo(mobile, () => (
    <ConsultDataProvider>
      <Known />
      <DiagnosticsCartProvider>
        <Stack.Navigator
          screenOptions={{ headerShown: false }}
          screenListeners={(page) => {
            // No listener is needed; the callback serves only to get hold of the navigation
            // object.
            ({ navigation } = page);
            return {};
          }}
        >
          <Stack.Screen name="Home" component={ConsultHomeScreen} initialParams={params} />
          {elsewhere.map((name) => (
            <Stack.Screen key={name} name={name} component={Opened} />
          ))}
        </Stack.Navigator>
      </DiagnosticsCartProvider>
    </ConsultDataProvider>
  ));

/**
 * Waits for the tab, so it also serves as the wait for the layout.
 */
const tab = (name: string) => screen.findByRole('tab', { name });

// Clears the recorded calls but not the implementations, which is why some tests restore their
// spies themselves.
beforeEach(() => jest.clearAllMocks());

test('each tab has its sections, and hospitals need a place', async () => {
  const mobile = '9800150101';
  await open(mobile);
  expect(await tab('Video Consult')).toBeSelected();
  await screen.findByText('Doctors of the Hour');
  await screen.findByText('My Packages');

  await userEvent.press(await tab('Hospital Visit'));
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(
      AppRoutes.SelectLocation,
      expect.objectContaining({ isOnlineConsultMode: false, goBack: true }),
    ),
  );
  // The place route now lies over the page. Without hidden elements this query would give null
  // even if the section were still there.
  expect(screen.queryByText('Doctors of the Hour', { includeHiddenElements: true })).toBeNull();
  await screen.findByText('Hospitals Near You', { includeHiddenElements: true });
  // ItemTitle is the pressed tab, while CurrentTabName still holds the one that the page opened
  // with.
  await toldBy(mobile, 'Consult Home:  Widget Action', {
    ContentType: 'Tab',
    ItemTitle: 'Hospital Visit',
    CurrentTabName: 'Video Consult',
  });
});

test('the tab of one-tap consultations opens their package, and only events take it for the selected one', async () => {
  // The user's own layout would come in between.
  disturb('getSegmentForScreens', () => ({ data: { getSegmentForScreens: null } }));
  await open('9800150110');
  await tab('Video Consult');
  // The package comes with a load of its own, later than the tabs perhaps, and the press below
  // needs it.
  await waitFor(() => expect(data.oneTapPackage).toBeTruthy());
  await userEvent.press(await tab('One Tap'));
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(
      AppRoutes.ConsultPackageDetail,
      expect.objectContaining({ isOneTap: true }),
    ),
  );
  // The title follows the press, but the section type and the selected tab stay with Video
  // Consult.
  expect(data.newConsultHomeTabTitle).toBe('One Tap');
  expect(data.selectedConsultTabSectionType).toBe('VIDEO_CONSULT');
  expect(screen.getByRole('tab', { name: 'Video Consult', includeHiddenElements: true })).toBeSelected();
});

test('the hospitals near the former place go, also when those near the new one do not come', async () => {
  await open('9800150109');
  await tab('Video Consult');
  // With a place set beforehand, the press on Hospital Visit does not lead away to the place
  // route.
  await act(() => common.setLocationDetails({ city: 'Hyderabad', latitude: 17.4, longitude: 78.4 }));
  await userEvent.press(await tab('Hospital Visit'));
  await screen.findByText('Hospitals Near You');
  disturb('getHospitalByLocation', 'noConnection');
  // The request for Pune fails, so no new list can replace the old one: it has to go because of
  // the change of place itself.
  await act(() => common.setLocationDetails({ city: 'Pune', latitude: 18.5, longitude: 73.8 }));
  expect(screen.queryByText('Hospitals Near You')).toBeNull();
});

test('a link shows its tab also when it is followed again', async () => {
  const link = { isDeeplink: true, isVideoConsultTabSelected: true };
  await open('9800150111', link);
  await tab('Video Consult');
  await act(() => common.setLocationDetails({ city: 'Hyderabad', latitude: 17.4, longitude: 78.4 }));
  await userEvent.press(await tab('Hospital Visit'));
  expect(await tab('Hospital Visit')).toBeSelected();
  // The copy has equal values but is another object. useTabs compares links by identity, so it
  // takes this as a new link, forgets the pressed tab and chooses again.
  await act(() => navigation.navigate('Home', { ...link }));
  expect(await tab('Video Consult')).toBeSelected();
});

test('all specialities are one tap away', async () => {
  await open('9800150102', { isOnlineConsultMode: true });
  await userEvent.press(await screen.findByLabelText('View all: Top Specialities'));
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(
      AppRoutes.AllSpecialities,
      expect.objectContaining({ isOnlineConsultMode: true, sectionTitle: 'Top Specialities' }),
    ),
  );
});

test('a search takes the place of the sections until the user leaves it', async () => {
  const mobile = '9800150103';
  await open(mobile, { isOnlineConsultMode: true });
  await tab('Video Consult');
  const field = screen.getByPlaceholderText(/^Search Doctors/);
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, 'knee');
  await screen.findByText('Matching Symptoms — 1');
  expect(screen.queryByRole('tab')).toBeNull();
  await toldBy(mobile, 'Consult search suggestions', {
    Keyword: 'knee',
    'Screen Name': 'Consult Home Screen',
  });
  // Leaving has to bring the tabs back and also empty the search, so that the same word can be
  // typed anew below.
  await userEvent.press(screen.getByLabelText('Leave the search'));
  await tab('Video Consult');

  await fireEvent.changeText(field, 'knee');
  // A symptom leads to doctors by its speciality: Knee pain opens the listing with Orthopaedics.
  await userEvent.press(await screen.findByText('Knee pain'));
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(
      AppRoutes.DoctorSearchListing,
      expect.objectContaining({ specialities: ['Orthopaedics'], sortBy: 'Availability' }),
    ),
  );
});

test('packages are those that the user has on coming back', async () => {
  await open('9800150105');
  await screen.findByText('My Packages');
  await userEvent.press(await screen.findByLabelText('View all: Top Specialities'));
  await screen.findByText('Opened');
  // Changed only after the first answer has shown My Packages, so the section can go only through
  // a second request on return.
  disturb('GetAllUserSubscriptionsWithPlanBenefitsV2', () => ({
    data: { GetAllUserSubscriptionsWithPlanBenefitsV2: { response: { VELORA_CONSULT: [] } } },
  }));
  // Stands for the Android back button. The page gives useBackPress a false isInFront while
  // another route is on top, so the navigator goes back instead.
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  // Needed before the next check: behind the other route, My Packages would be hidden and not
  // found in any case.
  await waitFor(() => expect(screen.queryByText('Opened')).toBeNull());
  await waitFor(() => expect(screen.queryByText('My Packages')).toBeNull());
});

test('the notice of a lost connection goes once the user comes back with one', async () => {
  const connection = jest.spyOn(netStatus, 'getNetStatus').mockResolvedValue(false);
  await open('9800150108');
  await screen.findByText('Oops!');
  // Finds the button even while the notice lies over the page, as the notice is deliberately left
  // open here.
  const away = await screen.findByTestId('button-My Appointments', { includeHiddenElements: true });
  await userEvent.press(away);
  // Restored before the return, so the next check finds a connection: isOffline goes from true to
  // true && !true, which is false.
  connection.mockRestore();
  await screen.findByText('Opened');
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await tab('Video Consult');
  await waitFor(() => expect(screen.queryByText('Oops!')).toBeNull());
});

test('a lost connection is told of once, not with each return to the page', async () => {
  const connection = jest.spyOn(netStatus, 'getNetStatus').mockResolvedValue(false);
  await open('9800150111');
  await userEvent.press(await screen.findByText('OK, GOT IT'));
  await userEvent.press(await screen.findByTestId('button-My Appointments'));
  await screen.findByText('Opened');
  // The count shows below that a further check really ran; otherwise a missing notice would prove
  // nothing.
  const checks = connection.mock.calls.length;
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await waitFor(() => expect(connection.mock.calls.length).toBeGreaterThan(checks));
  // The tabs come although the check reports no connection, since useTabs does not ask
  // getNetStatus.
  await tab('Video Consult');
  expect(screen.queryByText('Oops!')).toBeNull();
  connection.mockRestore();
});

test('a layout that did not come is told of, and asked for again on the next visit', async () => {
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  const restore = disturb('getScreenConfiguration', 'noConnection');
  await open('9800150104');
  await waitFor(() => expect(told).toHaveBeenCalledWith('Uh oh.. :(', expect.any(String)));
  restore();
  // Without a layout there are no tabs to press, but the header still offers a way off the page.
  await userEvent.press(screen.getByText('SELECT LOCATION'));
  await screen.findByText('Opened');
  // The failure left asked.current without an identifier, so on return it differs from the wanted
  // one and the layout is loaded again.
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(await tab('Video Consult')).toBeSelected();
});

test('a layout that did not come is there once the connection is back', async () => {
  jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  const restore = disturb('getScreenConfiguration', 'noConnection');
  await open('9800150110');
  // The load must have failed before the answer is restored, or there would be nothing to repeat.
  await waitFor(() => expect(alerts.showAlert).toHaveBeenCalled());
  restore();
  // Here the user stays on the page: useTabs loads again on news while its layout is in the failed
  // state.
  await act(() => tellNews());
  expect(await tab('Video Consult')).toBeSelected();
});

test("the tab that the user has turned to stays when the layout for the user's segment comes", async () => {
  // Both layouts have a tab of type HOSPITAL_VISIT, under different titles, so the test can tell
  // which layout shows.
  disturb('getScreenConfiguration', (request) => {
    const isOwn = request.includes('own_layout');
    const tabs = [
      { tab_title: isOwn ? 'Visit a Hospital' : 'Hospital Visit', tab_type: 'HOSPITAL_VISIT', sections: [] },
      { tab_title: 'Video Consult', tab_type: 'VIDEO_CONSULT', sections: [] },
    ];
    const response = { config: { screen: { sections: [], tab: tabs } } };
    return { data: { getScreenConfiguration: { success: true, response } } };
  });
  await open('9800150107');
  expect(await tab('Video Consult')).toBeSelected();
  await userEvent.press(await tab('Hospital Visit'));
  // The back end's own answer must not come after this one.
  await waitFor(() => expect(data.consultHomeScreenIdentifier).toBeTruthy());
  // The new identifier makes useTabs load a second layout while a pressed tab is remembered.
  await act(() => data.setConsultHomeScreenIdentifier('own_layout'));
  // The pressed tab is found again by its tab_type, as its title no longer exists in the new
  // layout.
  expect(await tab('Visit a Hospital')).toBeSelected();
});

/**
 * The late hour is chosen so that the time span of the call crosses midnight.
 */
const appointmentData = {
  id: 'appointment',
  appointmentDateTime: '2026-12-25T23:45:00',
  isDelayExpected: true,
  doctorInfo: {
    displayName: 'Dr. Meera Nair',
    physicalConsultationFees: 700,
    doctorHospital: [{ facility: { name: 'Velora Clinic' } }],
  },
};

test('a consultation without payment is confirmed once, with the way to its room', async () => {
  await open('9800150105', { isFreeConsult: true, appointmentData });
  await screen.findByText('Your appointment with Dr. Meera Nair is confirmed:');
  screen.getByText('Friday, 25 December 2026');
  // From 23:45 the half hour ends on the next day, so the end has to read 12:15 AM.
  screen.getByText('Your call will start between 11:45 PM - 12:15 AM');
  await userEvent.press(screen.getByText('GO TO CONSULT ROOM'));
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(AppRoutes.ChatRoom, {
      data: appointmentData,
      isSourceAppointmentConfirmationDialog: true,
    }),
  );
  expect(screen.queryByText('GO TO CONSULT ROOM')).toBeNull();
});

test('a visit is confirmed with what is to be paid at the hospital', async () => {
  await open('9800150106', {
    isFreeConsult: true,
    isPhysicalConsultBooked: true,
    doctorName: 'Meera Nair',
    toPay: 560.5,
    appointmentData,
  });
  // "Dr" without a point shows that the name comes from doctorName and not from the displayName of
  // the appointment.
  await screen.findByText(/booked with Dr Meera Nair for 25 Dec 2026, 11:45 PM at Velora Clinic/);
  // The amount is toPay, 560.5, and not the fee of 700 in the appointment.
  screen.getByText('₹560.5 + One-time registration charges');
  await userEvent.press(screen.getByText('VIEW DETAILS'));
  await waitFor(() => expect(opened).toHaveBeenCalledWith(AppRoutes.Consult, undefined));
});
