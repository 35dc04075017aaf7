/*
 * Checks the reading form at two levels. The first tests call the model's functions directly, to
 * pin down which fields open, which options they offer and what counts as a problem. The later
 * ones mount the whole screen, fill it in through its accessible names and look at the route and
 * the parameters it leads to. Those tests also disturb single requests, to see that a failed or
 * unanswered save loses no reading. Each disturbance returns a function that ends it, which must
 * be called before the step that needs a working server.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { useEffect } from 'react';
import { AppRoutes } from '@/common/routes';
import { glucoseQuestions } from '@/config/tables/glucoseQuestions';
import { useAllCurrentPatients } from '@/providers/patients';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import type { GlucoseEntry } from '../vocabulary';
import {
  Field,
  fieldsShown,
  inputOf,
  isOpenTo,
  optionsOf,
  problemWith,
  typedGlucose,
  valuesFrom,
  withChoice,
} from './model';
import { OldUserSubmitScreen } from './OldUserSubmitScreen';
import { passTime } from '../../../../../jest/passTime';

/**
 * A string has to match the whole name, and a filled field adds its text to its name. "Meal Type"
 * therefore finds that field only while it is empty.
 */
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));

/**
 * The option is found by its heading and the result by the stored value, which can differ:
 * "Post-Meal" is tapped and "Post Meal" is shown. Waiting for the filled name matters, since the
 * choice arrives a moment after the tap and the next field opens only then.
 */
const choose = async (field: string, option: RegExp, shown: string) => {
  await press(field);
  await fireEvent.press(await screen.findByRole('button', { name: option }));
  await screen.findByRole('button', { name: `${field}, ${shown}` });
};
const value = () => screen.getByLabelText('What is your glucose value?');

/** What the questions hand over. */
const answered = {
  movedFrom: AppRoutes.DataEntryScreen,
  entries: [
    { id: 1, ques: '', selectedOption: 'Fasting' },
    { id: 4, ques: '', selectedOption: '2-8 hrs' },
    { id: 5, ques: '', selectedOption: '', prickedAt: +dayjs().subtract(2, 'hour') },
  ] satisfies GlucoseEntry[],
};

const fields = glucoseQuestions.submitValues;
/**
 * A full post-meal reading except for glucose and prickedAt, so problemWith still objects until a
 * test adds both.
 */
const values = { ...valuesFrom(), kind: 'Post Meal', meal: 'Lunch', details: 'Light Meal', gap: '<30 mins' };
/**
 * Only the kind affects the options, so the other values can stay as they are.
 */
const valuesOf = (id: number, kind: string) =>
  optionsOf(
    fields.find((field) => field.id === id)!,
    { ...values, kind },
  ).map((option) => option.value);

test('each choice opens the next, and a new one empties what depends on it', () => {
  // The ids run from KIND to TIME. VALUE is not part of the grid.
  const open = (given: typeof values) => [1, 2, 3, 4, 5, 6].filter((id) => isOpenTo(given, id));
  expect(open(valuesFrom())).toEqual([1]);
  expect(open({ ...valuesFrom(), kind: 'Random' })).toEqual([1, 2, 5, 6]);
  expect(open({ ...valuesFrom(), kind: 'Random', meal: 'Lunch' })).toEqual([1, 2, 3, 5, 6]);
  // The same object comes back, not a copy: choosing the present value again must not empty the
  // gap time.
  expect(withChoice(values, Field.DETAILS, 'Light Meal')).toBe(values);
  expect(withChoice(values, Field.DETAILS, 'Heavy Meal')).toMatchObject({ meal: 'Lunch', gap: '' });
  expect(withChoice(values, Field.MEAL, 'Dinner')).toMatchObject({ details: '', gap: '' });
  // A new kind keeps only the glucose and sets prickedAt to now. That is why this reading needs no
  // more than a gap time to be complete below.
  const fasting = withChoice({ ...values, glucose: '7' }, Field.KIND, 'Fasting');
  expect(fasting).toMatchObject({ meal: '', details: '', gap: '', glucose: '7' });
  // Fields 2 and 3 ask about a meal, which a fasting reading does not have, and 7 lies beyond
  // TIME.
  expect(fieldsShown(fields, fasting).map(({ id }) => id)).toEqual([1, 4, 5, 6]);
  expect(problemWith(fasting)).toMatch(/^Kindly/);
  expect(problemWith({ ...fasting, gap: '<2 hrs' })).toBeUndefined();
  // Three digits are typed, but their number is 0, and a value must be above 0.
  expect(problemWith({ ...fasting, gap: '<2 hrs', glucose: '000' })).toMatch(/^Kindly/);
  expect(inputOf(fasting, 'me')).toMatchObject({ mealType: null, mealDetails: null, bloodGlucose: 7 });
});

test('the options follow the kind of reading', () => {
  // Before a meal, the first option of the table is left out.
  expect(valuesOf(Field.MEAL, 'Pre-Meal')).toEqual(['Lunch', 'Dinner', 'Snacks']);
  expect(valuesOf(Field.GAP, 'Post Meal')).toEqual(['<30 mins', '30 mins-2 hours', '>2 hours']);
  expect(valuesOf(Field.GAP, 'Fasting')).toEqual(['<2 hrs', '2-8 hrs', '8-16 hrs']);
  // The same labels as for fasting, reached another way: Random takes the older list from its
  // fourth option on, while Fasting filters the list by its isFasting mark.
  expect(valuesOf(Field.GAP, 'Random')).toEqual(['<2 hrs', '2-8 hrs', '8-16 hrs']);
});

test.each([
  ['4,5', '4.5', /mg\/dL/],
  ['10.', '10.', /mg\/dL/],
  ['104 ', '104', /^$/],
])('"%s" is no other value: it stays %s', (text, typed, problem) => {
  // The comma becomes a point and the space is dropped. "10." keeps its point, so it is refused as
  // the wrong unit although its number would be 10.
  const glucose = typedGlucose(text);
  expect(glucose).toBe(typed);
  // Any prickedAt other than 0 will do. No problem is undefined, which becomes an empty text for
  // the pattern.
  expect(problemWith({ ...values, prickedAt: 1, glucose }) ?? '').toMatch(problem);
});

test('a reading is entered on one page, saved once, and judged', async () => {
  const mobile = '9800318131';
  await showWidget(mobile, OldUserSubmitScreen, [AppRoutes.SummaryScreen], undefined, {
    movedFrom: AppRoutes.DTLandingScreen,
  });
  // Submitting the untouched form is allowed and brings up the notice; the button is never
  // disabled for missing values.
  await press('Submit Value');
  screen.getByText('Kindly fill all the values to submit the value');
  expect(button('Meal Type')).toBeDisabled();

  await choose('Kind of Entry', /^Post-Meal/, 'Post Meal');
  expect(screen.queryByText(/^Kindly/)).toBeNull();
  await choose('Meal Type', /^Lunch/, 'Lunch');
  // The choose helper does not fit here, because a description has to be typed and submitted
  // before the field is done.
  await press('Meal Details');
  await fireEvent.press(await screen.findByRole('button', { name: 'Light Meal' }));
  const description = screen.getByLabelText('Enter meal description here');
  await fireEvent.changeText(description, '2 rotis, dal');
  expect(description).toHaveDisplayValue('');
  await fireEvent.changeText(description, '2 rotis');
  await press('Submit');
  await screen.findByRole('button', { name: 'Meal Details, Light Meal' });
  await choose('Gap Time', /^Between 30/, '30 mins-2 hours');
  await fireEvent.changeText(value(), '4.5');
  passTime();
  await press('Submit Value');
  screen.getByText(/^Please enter a whole number in mg\/dL\./);
  // The letter is dropped while typing, which leaves 45. Left in, "4e5" would be read as the
  // number 400000.
  await fireEvent.changeText(value(), '4e5');
  expect(value()).toHaveDisplayValue('45');

  // The answer is lost, not the reading.
  const recover = disturb('mutation saveBloodGlucose', 'lostAnswer');
  passTime();
  await press('Submit Value');
  const [route, params] = (await whereItLed())!;
  recover();
  expect(route).toBe(AppRoutes.SummaryScreen);
  expect(params).toMatchObject({
    responseResult: { status: true, rangeType: 'OUT_OF_RANGE', deviationType: 'LOW' },
    inputPayload: {
      bloodGlucose: 45,
      mealType: 'LUNCH',
      readingType: 'POST_MEAL',
      mealDetails: 'Light Meal',
    },
  });
  // The source follows from movedFrom: the landing screen gives this one, the data entry screen
  // "Through Journey".
  await toldBy(mobile, 'SMBG Submit', { Nav_source: 'Logged more than 3' });
});

test('the answers to the questions fill the form, and a value that is there already is told', async () => {
  const mobile = '9800318132';
  await showWidget(mobile, OldUserSubmitScreen, [AppRoutes.SummaryScreen], undefined, answered);
  button('Gap Time, 2-8 hrs');
  // The entries say Fasting, so the meal fields are not drawn at all, rather than drawn disabled.
  expect(screen.queryByText('Meal Type')).toBeNull();
  await fireEvent.changeText(value(), '110');

  const recover = disturb('mutation saveBloodGlucose', 'noConnection');
  await press('Submit Value');
  await screen.findByText('Something went wrong.');
  await press('OK, GOT IT');
  recover();
  // A failed save must leave the typed value in the form, ready for another try.
  await waitFor(() => expect(value()).toHaveDisplayValue('110'));
  // Here the server does answer, but with a false status, which the user is told as a value that
  // exists already.
  const refuse = disturb('mutation saveBloodGlucose', () => ({
    data: { saveBloodGlucose: { status: false, message: '' } },
  }));
  passTime();
  await press('Submit Value');
  await screen.findByText('You have already submitted a value with these details');
  refuse();
  passTime();
  await press('Submit Value');
  expect((await whereItLed())![0]).toBe(AppRoutes.SummaryScreen);
  await toldBy(mobile, 'SMBG Submit', { Nav_source: 'Through Journey' });
});

test('a reading whose answer was lost is judged when it is submitted again, and stored once', async () => {
  await showWidget('9800318134', OldUserSubmitScreen, [AppRoutes.SummaryScreen], undefined, answered);
  await fireEvent.changeText(value(), '210');
  // With the history out of reach as well, the lost answer ends in an error message. In the
  // one-page test above, where only the answer is lost, the form still moves on to the summary.
  const recovers = [
    disturb('mutation saveBloodGlucose', 'lostAnswer'),
    disturb('GlucoseHistory', 'noConnection'),
  ];
  await press('Submit Value');
  await fireEvent.press(await screen.findByRole('button', { name: 'OK, GOT IT' }));
  for (const recover of recovers) recover();
  passTime();
  await press('Submit Value');
  const [route, params] = (await whereItLed())!;
  expect(route).toBe(AppRoutes.SummaryScreen);
  expect(params).toMatchObject({ responseResult: { status: true, rangeType: 'OUT_OF_RANGE' } });
});

test('a reading is saved for the person it was begun for, whoever is chosen meanwhile', async () => {
  let family: ReturnType<typeof useAllCurrentPatients>;
  const Form = () => {
    const patients = useAllCurrentPatients();
    // Runs after every render, so family holds the latest functions and patients when the test
    // uses them from outside the component.
    useEffect(() => {
      family = patients;
    });
    return <OldUserSubmitScreen />;
  };
  await showWidget('9800318133', Form, [AppRoutes.SummaryScreen], undefined, answered);
  const [asha, rohan] = family!.allCurrentPatients;
  // The switch comes after the form is mounted but before anything is submitted, so a form that
  // read the current patient only on submit would save for the wrong person.
  await act(async () => family.setCurrentPHRPatientId(rohan!.id));
  await fireEvent.changeText(value(), '110');
  await press('Submit Value');
  const [, saved] = (await whereItLed())!;
  expect(saved).toMatchObject({ inputPayload: { patientId: asha!.id } });
});
