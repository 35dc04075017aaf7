/*
 * Runs the cards within the app's providers and checks what the user sees, where a tap leads and
 * which event is told. The helpers showWidget, whereItLed and toldBy do the mounting and the
 * observing, while disturb changes what a query answers and so has to come before the widget is
 * shown. Components under test pass their consult data to the shared mock, through which a test
 * can read or change it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useConsultData, type ConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import { AppConfig } from '@/config/AppConfig';
import { AskVelora } from './AskVelora';
import { ConsultedDoctorsCard } from './ConsultedDoctorsCard';
import { Medibar } from '../medibar/Medibar';

/**
 * Records the consult data at each render; consult() takes the latest, so it may be called only
 * after something has rendered.
 */
const shared = jest.fn<void, [ConsultData]>();
const consult = () => shared.mock.lastCall![0];
/**
 * Read by Doctors when it renders, so each test that shows Doctors sets it before showWidget,
 * which also clears what an earlier test left.
 */
let props: { maxCount?: number; screenName?: string } = {};

function Doctors() {
  shared(useConsultData());
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  return (
    <ConsultedDoctorsCard
      {...props}
      currentPatient={currentPatient}
      allCurrentPatients={allCurrentPatients}
    />
  );
}

test('shows whom the user has consulted', async () => {
  const mobile = '9800300251';
  props = {};
  await showWidget(mobile, Doctors, [AppRoutes.DoctorDetails]);
  const [first] = await screen.findAllByTestId('button-doctorCard');
  // Expected ids come from the shared data and not from fixed values, so the test holds for
  // whichever doctors the back end gives.
  const { pastConsultedDoctors: known } = consult();
  expect(known.length).toBeGreaterThan(1);
  await fireEvent.press(first!);
  expect(await whereItLed()).toEqual([
    AppRoutes.DoctorDetails,
    {
      doctorId: known[0]!.id,
      cleverTapAppointmentAttributes: { source: 'My Doctors', appointmentCTA: 'NA' },
    },
  ]);
  // The first tile has index 0 and is told as position 1.
  await toldBy(mobile, 'Consult my doctor clicked', {
    Position: 1,
    'Doctor Id': known[0]!.id,
  });
});

test('keeps to those of the last time when the back end cannot be asked', async () => {
  const mobile = '9800300255';
  const doctor = (name: string) => ({ id: name, fullName: name, specialty: { name: 'Cardiology' } });
  // The list is turned into a string here and once more with its wrapper below, because
  // keepDoctors stores a string and restoreDoctors parses it again.
  const value = JSON.stringify(['Asha', 'Bina', 'Chetan', 'Divya'].map(doctor));
  disturb('query getPatientPastConsultedDoctors', 'noConnection');
  props = { maxCount: 3, screenName: 'Consult Home Screen' };
  await showWidget(mobile, Doctors, [], {
    'cache/appGlobalCache/pastDoctors': JSON.stringify({ value, savedAt: Date.now() }),
  });
  await screen.findByText('Asha');
  // Waiting for the error event makes sure that the query has failed before the tiles are counted,
  // so they can only be the stored ones.
  await toldBy(mobile, 'Patient API_Error');
  // Four doctors are stored and maxCount is 3. On this screen they stand in rows of 2 and 1.
  expect(screen.getAllByTestId('button-doctorCard')).toHaveLength(3);
  // getByText throws when nothing matches, so the call is itself the check.
  screen.getByText('My Doctors');
});

test('an answer without a list shows neither a heading nor a placeholder', async () => {
  // A null list becomes an empty one in useConsultedDoctors, for which the card draws nothing.
  const answer = jest.fn(() => ({ data: { getPatientPastConsultedDoctors: null } }));
  disturb('query getPatientPastConsultedDoctors', answer);
  props = {};
  await showWidget('9800300252', Doctors);
  await waitFor(() => expect(answer).toHaveBeenCalled());
  // Lets the updates that follow the answer finish; without it the checks for absence could pass
  // too early.
  await act(async () => {});
  expect(screen.queryByTestId('shimmer')).toBeNull();
  expect(screen.queryByText('My Doctors')).toBeNull();
});

test('opens the symptom checker for a symptom, where the operator shows it', async () => {
  const mobile = '9800300253';
  const Card = () => {
    shared(useConsultData());
    return <AskVelora screenName="Home Screen" isHideFromConfig />;
  };
  await showWidget(mobile, Card, [AppRoutes.CommonWebView]);
  await fireEvent.press(await screen.findByText('Stomach pain'));
  const [, params] = (await whereItLed())!;
  const { url } = params as { url: string };
  expect(url.startsWith(`${AppConfig.Configuration.SYMPTOM_CHECKER}&symptomId=`)).toBe(true);
  // The blank stays in the symptom's name but is taken out of the screen's name.
  expect(url.endsWith('&symptomName=Stomach pain&source=HomeScreen')).toBe(true);
  await toldBy(mobile, 'Symptom Checker Clicked', { 'Option Selected': 'Symptoms' });

  // The switch is turned off in the shared data while the card is shown, which must take it away
  // because isHideFromConfig is set.
  await act(() =>
    consult().setAskVeloraContent((content) => ({ ...content, showSymptomCheckerOnApp: false })),
  );
  await waitFor(() => expect(screen.queryByText('Stomach pain')).toBeNull());
});

test('a nudge is followed and told, its cross only closes it', async () => {
  const mobile = '9800300254';
  const navigation = { navigate: jest.fn() };
  const close = jest.fn();
  const nudge = {
    title: 'Dr. Rao',
    subtitle_1: 'Cardiology',
    buttonTitle: 'JOIN',
    deeplink: 'vudovuderovozi://doctor?d1',
  };
  await showWidget(mobile, () => (
    <Medibar medibarData={[nudge]} navSrc="Home Page" navigation={navigation as never} onClose={close} />
  ));
  // The cross comes first, so that the check for no navigation cannot be blurred by the press on
  // JOIN. The mock of onClose removes nothing, and the nudge can still be pressed afterwards.
  await fireEvent.press(screen.getByTestId('button-closeMedibar'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(navigation.navigate).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('JOIN'));
  expect(navigation.navigate).toHaveBeenCalledWith(AppRoutes.DoctorDetails, { doctorId: 'd1' });
  await toldBy(mobile, 'Medibar Clicked', { CTA: 'JOIN', 'Page name': 'Home Page' });
});
