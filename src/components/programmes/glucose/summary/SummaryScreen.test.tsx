/*
 * Checks the wording of verdicts, the sending of a follow-up and the welcome page. The follow-up
 * test saves a reading first and opens the summary with the answer, as the screen expects in its
 * params. It then lets one attempt fail and a second succeed, and at last reads the stored record
 * back instead of relying on the screen alone.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { showWidget } from '../../../../../jest/showWidget';
import { getPatientBloodGlucoseDetails, saveBloodGlucoseParametersForPatient } from '@/graphql/calls/glucose';
import { disturb, familyOf } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { verdictOf } from './model';
import { ProgramScreen } from './ProgramScreen';
import { SummaryScreen } from './SummaryScreen';

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));

// The rows without a deviation fall back on the value: 45 is below 70 and so too low, while 480 is
// neither low nor below 300 and so too high. 260 stays under 300 and is only a little high.
// Without a range type even 45 gets no verdict.
test.each([
  ['ACCEPTABLE', null, 110, 'Your value is looking good!'],
  ['BORDERLINE', 'HIGH', 170, 'Your value could be better'],
  ['OUT_OF_RANGE', 'HIGH', 260, 'Your value seems a little high'],
  ['OUT_OF_RANGE', null, 480, 'Your value is too high'],
  ['OUT_OF_RANGE', 'LOW', 45, 'Your value is too low'],
  ['OUT_OF_RANGE', undefined, 45, 'Your value is too low'],
  [undefined, undefined, 45, ''],
])('%s, %s: %d mg/dL is called what it is', (rangeType, deviationType, bloodGlucose, text) => {
  expect(verdictOf({ rangeType, deviationType, bloodGlucose })).toBe(text);
});

test('what may explain a reading is stored with it, once', async () => {
  const mobile = '9800318151';
  const { client } = await signInForTests(mobile);
  // Not the one who is chosen.
  const [, rohan] = await (await familyOf(mobile))();
  // Local midnight lies within today and never ahead of the present.
  const at = new Date(new Date().setHours(0, 0, 0, 0));
  const inputPayload = {
    patientId: rohan!.id,
    bloodGlucose: 45,
    readingType: 'PRE_MEAL',
    mealType: 'DINNER',
    prickDateTimeInUTC: at.toISOString(),
  } as const;
  const { data } = await saveBloodGlucoseParametersForPatient(client, inputPayload);
  await showWidget(mobile, SummaryScreen, [], undefined, {
    responseResult: data.saveBloodGlucose,
    inputPayload,
  });
  screen.getByText('Your value is too low');
  await screen.findByRole('button', { name: /45 mg\/dL, Out of range$/ });

  expect(screen.queryByText('Submit Value')).toBeNull();
  // The second press on Hungry takes it back, which leaves Fatigue and Thirsty for the check at
  // the end.
  for (const name of ['Fatigue', 'Hungry', 'Thirsty', 'Hungry']) await press(name);
  const recover = disturb('updateBloodGlucoseReading', 'noConnection');
  await press('Submit Value');
  await screen.findByText('Something went wrong.');
  expect(screen.queryByText('Submitted!')).toBeNull();
  recover();
  await press('OK, GOT IT');
  // A failed attempt must keep the choices, so that the user can send them again without another
  // round of taps.
  expect(button('Fatigue')).toBeSelected();
  await press('Submit Value');
  await screen.findByText('Your response has been submitted successfully.');
  screen.getByText('Submitted!');
  expect(screen.queryByText('Are you facing any symptoms?')).toBeNull();

  // This locale writes the local day as year, month, day. The ISO text would give the day in UTC,
  // which can be the day before.
  const day = at.toLocaleDateString('en-CA');
  const asked = { patientId: rohan!.id, readingType: 'PRE_MEAL', fromDate: day, toDate: day } as const;
  const held = await getPatientBloodGlucoseDetails(client, asked);
  // The list must match in length too, so a second stored reading would fail the test.
  expect(held.data.getPatientBloodGlucoseHistory?.readings).toMatchObject([
    { isMedicineTaken: false, symptoms: ['Fatigue', 'Thirsty'] },
  ]);
});

test('the programme is described to whoever follows it', async () => {
  await showWidget('9800318152', ProgramScreen);
  await screen.findByText(/^Measure your blood sugar/);
  expect(button('Start Program')).toBeEnabled();
});
