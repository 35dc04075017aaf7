/*
 * Drives the whole profile page as a signed-in user and checks what it shows, which screen it
 * opens with which parameters, and which analytics events it sends. Tests first look for a doctor
 * with the traits they need and then open the page by that doctor's id. Target screens are
 * replaced by `Opened`, whose calls are read from `opened`. The spies and the store are shared by
 * the file, so they are cleared around each test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { Share } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { formatPrice, rupees } from '@/helpers/money';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { AppRoutes } from '@/common/routes';
import { disturb, showTo } from '../../../../../jest/showScreen';
import {
  GET_DOCTOR_DETAILS_BY_ID,
  GET_DOCTOR_LIST,
  GET_PATIENT_PAST_CONSULTED_DOCTORS,
} from '@/graphql/documents/consultations/doctors';
import * as alerts from '@/platform/alerts';
import { cleverTap } from '@/platform/analytics';
import { subscribe } from '@/platform/bus';
import { setDefaultOrvanaPlan, setOrvanaSubscriptionId } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { planBuyer } from '../../../../../jest/planBuyer';
import { signInForTests } from '../../../../../jest/signIn';
import { doctorPrice } from '../price';
import { doctorWho } from '../../../../../jest/doctorWho';
import { opened, Opened } from '../../../../../jest/opened';
import { requestMode, type DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { DoctorDetails } from './DoctorDetails';
import type { DoctorDetailsParams } from './model';
import { useLeaving } from './useLeaving';

const Stack = createNativeStackNavigator();

/**
 * Screens the page can lead to. They have to be registered in the navigator, or navigating to them
 * would do nothing.
 */
const others = [
  AppRoutes.SlotSelection,
  AppRoutes.CommonWebView,
  AppRoutes.ConsultDetails,
  AppRoutes.AssociateDoctorDetails,
];

/**
 * The parameters go in as `initialParams`, so the page starts as if it had been opened with them.
 */
const show = (mobile: string, params: DoctorDetailsParams) =>
  showTo(mobile, () => (
    <ConsultDataProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={AppRoutes.DoctorDetails} component={DoctorDetails} initialParams={params} />
        {others.map((name) => (
          <Stack.Screen key={name} name={name} component={Opened} />
        ))}
      </Stack.Navigator>
    </ConsultDataProvider>
  ));

/**
 * Picks a doctor who offers both ways to consult, can be booked without a request and has a price
 * for members. The last comparison is strict, and `some` gives a boolean, so false asks for
 * doctors without any cashback rather than accepting both kinds.
 */
const forMembers = (doctor: DoctorRecord, hasCashback: boolean) =>
  doctor.consultMode === 'BOTH' &&
  !requestMode(doctor) &&
  doctor.doctorPricing?.some((price) => price?.available_to === 'CARE_PLAN') &&
  doctor.doctorPricing.some((price) => price?.is_cashback_enabled) === hasCashback;

const reported = jest.spyOn(cleverTap, 'event');
/**
 * Only names that start with 'Consult ' count, so other events do not disturb the exact lists
 * below. The order of sending is kept.
 */
const reportedNames = () =>
  reported.mock.calls.map(([name]) => name).filter((name) => name.startsWith('Consult '));

beforeEach(() => {
  opened.mockClear();
  reported.mockClear();
});
// The store outlives a test. A membership left in it would change the prices that the next test
// sees.
afterEach(async () => {
  await act(() => {
    store.dispatch(setOrvanaSubscriptionId(''));
    store.dispatch(setDefaultOrvanaPlan(null));
  });
});

test.each([
  ['a lower price', false],
  ['credits back', true],
])(
  'tells everybody the price that the card tells, for a doctor with %s for members',
  async (_, hasCashback) => {
    // Each case has its own user, because the membership bought below would otherwise already be
    // there in the other case.
    const mobile = hasCashback ? '9722009201' : '9722009202';
    const doctor = await doctorWho(mobile, (one) => forMembers(one, hasCashback));
    await show(mobile, { doctorId: doctor.id });
    await screen.findByTestId('button-upgradeTo');
    screen.getByText('Starting at ₹499');
    await screen.findByText('Timings');
    // Colleagues on the same page may cost the same.
    const fee = within(screen.getByText('Video Consult').parent!);
    // The expected price comes from the function that the doctor cards use, for somebody who is
    // not a member.
    const { pays, membership } = doctorPrice(doctor, false, 'ONLINE');
    fee.getByText(rupees(pays));
    const forMember = hasCashback
      ? `Upto ${formatPrice(membership?.cashback)} HC`
      : rupees(membership?.memberPrice);
    fee.getByText(forMember);

    // Somebody of the family buys a membership on another phone.
    const buyer = await planBuyer(mobile);
    // The purchase changes the state of the mounted page, so it runs inside `act`, which lets the
    // resulting renders finish.
    await act(async () => buyer.begin(await buyer.buy(), 199));
    // The offer disappears some time after the purchase, so this waits. The checks that follow
    // rely on the page having switched to a member's view.
    await waitFor(() => expect(screen.queryByTestId('button-upgradeTo')).toBeNull());
    expect(screen.queryAllByTestId('button-forMembers')).toEqual([]);
    // A member with credits still pays the whole price of a video consult.
    expect(fee.queryAllByLabelText(`Instead of ${rupees(pays)}`)).toHaveLength(hasCashback ? 0 : 1);
    expect(rupees(doctorPrice(doctor, true, 'ONLINE').pays)).toBe(hasCashback ? rupees(pays) : forMember);
  },
);

test('leads from a link to the free times, and tells once where the user came from', async () => {
  const mobile = '9722009203';
  const doctor = await doctorWho(mobile, (one) => forMembers(one, false));
  // The id carries a readable prefix as in a link; the expected parameters below hold the bare id,
  // so the page must have cut the prefix off.
  await show(mobile, { doctorId: `dr-somebody-${doctor.id}`, fromPastSearch: true, callSaveSearch: 'true' });
  await userEvent.press(await screen.findByText('Book Hospital Visit'));
  await screen.findByText('Opened');
  expect(opened).toHaveBeenCalledWith(AppRoutes.SlotSelection, {
    doctorId: doctor.id,
    callSaveSearch: 'true',
    isOrvanaDoctor: true,
    consultModeSelected: 'Hospital Visit',
    previousScreen: 'Doctor Detail',
    previousEvent: 'Consult book appointment clicked',
  });
  // Compares the full list, so a repeated event or another order fails as well.
  expect(reportedNames()).toEqual([
    'Consult Doctor Profile viewed',
    'Consult past searches clicked',
    'Consult mode selected',
    'Consult book appointment clicked',
  ]);
  // The source in the event follows from `fromPastSearch` in the parameters.
  expect(reported).toHaveBeenCalledWith(
    'Consult Doctor Profile viewed',
    expect.objectContaining({ 'Doctor ID': doctor.id, Source: 'Past search clicked' }),
  );
});

test('goes on to the free times before the doctor is known', async () => {
  const mobile = '9722009204';
  const doctor = await doctorWho(mobile, (one) => forMembers(one, false));
  await show(mobile, { doctorId: doctor.id, autoRedirectToSlotSelection: true });
  await screen.findByText('Opened');
  // `isOrvanaDoctor` is false although the chosen doctor has a price for members: nothing about
  // the doctor is loaded yet at this moment. The mode falls to the video consult.
  expect(opened).toHaveBeenCalledWith(
    AppRoutes.SlotSelection,
    expect.objectContaining({ consultModeSelected: 'Video Consult', isOrvanaDoctor: false }),
  );
  // The user never saw the profile, so not even the view of it is reported.
  expect(reportedNames()).toEqual([]);
});

test('the card of a colleague tells the fee; what members pay stands on their page', async () => {
  const mobile = '9822009208';
  const { client } = await signInForTests(mobile);
  // Those who are free soonest come first, so who is on which page changes with the hour.
  const pages = [1, 2, 3, 4, 5].map((pageNo) =>
    client.query({ query: GET_DOCTOR_LIST, variables: { filterInput: { pageNo, pageSize: 100 } } }),
  );
  const doctors = (await Promise.all(pages)).flatMap(
    ({ data }) => (data.getDoctorList?.doctors ?? []) as DoctorRecord[],
  );
  let found: { headId: string; colleague: DoctorRecord } | undefined;
  // Walks through up to 500 doctors and asks for the team of one at a time, stopping at the first
  // whose team has a member from the same list with a lower price for members.
  for (const { id } of doctors) {
    const head = await client.query({ query: GET_DOCTOR_DETAILS_BY_ID, variables: { id } });
    const team = head.data.getDoctorDetailsById?.starTeam?.map((one) => one.associatedDoctor?.id);
    const colleague = doctors.find((one) => team?.includes(one.id) && forMembers(one, false));
    if (colleague) {
      found = { headId: id, colleague };
      break;
    }
  }
  // If no such pair was found, taking `undefined` apart throws here and the test fails rather than
  // passing without a check.
  const { headId, colleague } = found!;
  await show(mobile, { doctorId: headId });
  const card = within(await screen.findByTestId(`button-doctorCard-${colleague.id}`));
  // The colleague has a price for members, yet the card must show the plain online fee.
  expect(await card.findByText(rupees(colleague.onlineConsultationFees))).toBeOnTheScreen();
});

test('a doctor by request has a form in place of prices', async () => {
  const mobile = '9722009205';
  const doctor = await doctorWho(mobile, (one) => requestMode(one) === 'BOTH');
  await show(mobile, { doctorId: doctor.id });
  const button = await screen.findByText('Request Appointment');
  // These absences mean something only because the button was awaited first; on a page still
  // loading they would hold for any doctor.
  expect(screen.queryByText('Hospital Visit')).toBeNull();
  expect(screen.queryByText('Timings')).toBeNull();
  await userEvent.press(button);
  await screen.findByText('SUBMIT REQUEST');
});

test('shares the doctor, and only a finished share counts', async () => {
  const mobile = '9722009206';
  const doctor = await doctorWho(mobile, (one) => forMembers(one, false));
  await show(mobile, { doctorId: doctor.id });
  await userEvent.press(await screen.findByText('SHARE'));
  // The answer the system gives when the user closes the share sheet without sharing.
  const dismissed = { action: Share.dismissedAction, activityType: undefined };
  const sheet = jest.spyOn(Share, 'share').mockResolvedValueOnce(dismissed);
  await userEvent.press(screen.getByText('SHARE PROFILE'));
  // The shared message must contain the doctor's id.
  expect(sheet.mock.calls[0]?.[0]).toMatchObject({ message: expect.stringContaining(doctor.id) });
  await fireEvent.press(screen.getByTestId('button-bottomPopup'));
  // `getByText` throws when nothing matches, so this also proves that the popup survived the
  // dismissed sheet and the press before it.
  await userEvent.press(screen.getByText('GO BACK'));
  expect(screen.queryByText('SHARE PROFILE')).toBeNull();
  // Opening and going back are reported, but no event for a share, since the sheet was dismissed.
  expect(reportedNames()).toEqual(['Consult share icon clicked', 'Consult share go back clicked']);
});

test('members see what they consulted the doctor for', async () => {
  const mobile = '9822009207';
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({
    query: GET_PATIENT_PAST_CONSULTED_DOCTORS,
    variables: { patientMobile: `+91${mobile}` },
  });
  // The history is searched for an online consult, because the button pressed below exists under
  // that name.
  const doctor = data.getPatientPastConsultedDoctors?.find(
    (one) => one?.consultDetails?.consultMode === 'ONLINE',
  );
  await show(mobile, { doctorId: doctor?.id ?? '' });
  await userEvent.press(await screen.findByText('ONLINE CONSULT'));
  await screen.findByText('Opened');
  expect(opened).toHaveBeenCalledWith(
    AppRoutes.ConsultDetails,
    expect.objectContaining({
      appointmentType: 'ONLINE',
      DoctorInfo: expect.objectContaining({ id: doctor?.id }),
    }),
  );
});

// Covers what happens when the page has no doctor to show: an alert, and a move to the consult
// home screen that is announced on the bus and not made through the page's navigator. Each test
// subscribes anew and unsubscribes afterwards, so `moved` counts its own events alone.
describe('a doctor who does not exist', () => {
  const doctorId = '00000000-0000-4000-8000-000000000000';
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  const moved = jest.fn();
  let forget: () => void;
  beforeEach(() => {
    forget = subscribe(PubSubTypes.Navigation, moved);
  });
  afterEach(() => {
    // The last test here switches to fake timers. Left on, they would stall the waiting in later
    // tests.
    jest.useRealTimers();
    forget();
    moved.mockClear();
    told.mockClear();
  });

  // One case has a well-formed id that matches nobody, the other no id at all. Both must end the
  // same way.
  test.each([
    ['9722009208', { doctorId }],
    ['9722009209', {}],
  ])('is told, and the user chooses another', async (mobile, params) => {
    await show(mobile, params);
    await waitFor(() => expect(moved).toHaveBeenCalled());
    expect(moved).toHaveBeenCalledWith(expect.objectContaining({ name: AppRoutes.ConsultHomeScreen }));
    expect(told).toHaveBeenCalledWith('Doctor not found', expect.any(String));
  });

  test('moves nobody who has left', async () => {
    jest.useFakeTimers();
    // Holds nothing but the hook, so the test depends on no request, only on the hook's timer.
    const Missing = () => {
      useLeaving('missing');
      return null;
    };
    const open = () =>
      render(
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Missing" component={Missing} />
          </Stack.Navigator>
        </NavigationContainer>,
      );
    await open();
    await screen.unmount();
    // Runs whatever timer is still waiting. If unmounting had not cancelled it, the move would
    // happen now.
    jest.runOnlyPendingTimers();
    expect(moved).not.toHaveBeenCalled();
    expect(told).not.toHaveBeenCalled();

    // The counterpart with the screen left in place: the same step now moves once. Without it the
    // checks above would also hold for a hook that never moves anybody.
    await open();
    jest.runOnlyPendingTimers();
    expect(moved).toHaveBeenCalledTimes(1);
  });
});

test('a failed load is told', async () => {
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  // Makes this one query fail as if offline, so the alert comes from the failed load and not from
  // an answer without a doctor.
  disturb('getDoctorDetailsById', 'noConnection');
  await show('9722009210', { doctorId: '00000000-0000-4000-8000-000000000000' });
  await waitFor(() => expect(told).toHaveBeenCalled());
});
