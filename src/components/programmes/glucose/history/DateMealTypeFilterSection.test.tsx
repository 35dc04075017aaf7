/*
 * Tests the section with the chart and table of readings, together with the functions that compute
 * where the dots go. The section is shown through `Section` for a signed-in family, and dots are
 * found by the unit in their accessible names. Requests are delayed or cut off to see what remains
 * on the screen. The last test needs no screen: it feeds made-up readings through
 * `readingsWithin`, `pointsOf`, `scaleOf` and `placesOf` in the order the chart depends on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { useEffect } from 'react';
import { showAlert } from '@/platform/alerts';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, toldBy } from '../../../../../jest/showWidget';
import { DateMealTypeFilterSection } from './DateMealTypeFilterSection';
import { placesOf, pointsOf, readingsWithin, scaleOf, type Reading } from './model';

jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));
// Without this, an alert from one test would satisfy `toHaveBeenCalled` in the next.
beforeEach(() => jest.mocked(showAlert).mockClear());

const day = (away: number) => dayjs().add(away, 'day').format('YYYY-MM-DD');
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));
const dots = () => screen.queryAllByRole('button', { name: /mg\/dL/ });

/**
 * Lets a test switch patients from outside the component tree.
 */
let family: ReturnType<typeof useAllCurrentPatients>;

function Section() {
  const patients = useAllCurrentPatients();
  // No dependency list: it runs after each render, so `family` has the latest patients and setter.
  useEffect(() => {
    family = patients;
  });
  return (
    <DateMealTypeFilterSection
      source="DTLandingScreen"
      readingValue="POST_MEAL"
      startDateProps={day(-6)}
      endDateProps={day(0)}
    />
  );
}

const select = (patient: Patient) => act(async () => family.setCurrentPHRPatientId(patient.id));

test('after quick changes of patient only the readings of the one who is selected show', async () => {
  await showWidget('9800318141', Section);
  await waitFor(() => expect(dots()).toHaveLength(12));
  const [asha, rohan] = family.allCurrentPatients as [Patient, Patient];

  // Her answer comes last.
  const send = globalThis.fetch;
  // Holds back Asha's history until the test resolves it, after Rohan has been chosen again.
  const late = Promise.withResolvers<void>();
  globalThis.fetch = async (address, init) => {
    const answer = await send(address, init);
    // Both her id and the history query must be in the body; other requests pass without delay.
    const isLate = String(init?.body).includes(asha.id) && String(init?.body).includes('GlucoseHistory');
    if (!isLate) return answer;
    // A body can be read only once, so the text goes into a new response that takes its status and
    // headers from the first.
    const text = await answer.text();
    await late.promise;
    return new Response(text, answer);
  };
  await select(rohan);
  await waitFor(() => expect(dots()).toHaveLength(1));
  await select(asha);
  // Rohan's dot must go at once, while her answer is still held back.
  expect(dots()).toHaveLength(0);
  await select(rohan);
  await waitFor(() => expect(dots()).toHaveLength(1));
  // Her twelve readings arrive now and must not replace Rohan's single one.
  await act(async () => late.resolve());
  globalThis.fetch = send;
  expect(dots()).toHaveLength(1);
  // `getByRole` throws if nothing matches, so this line is itself the check that the remaining dot
  // is his.
  button(/132 mg\/dL, Acceptable$/);
});

test('readings are told one by one, by kind, by day and in a table', async () => {
  const mobile = '9800318142';
  await showWidget(mobile, Section);
  await fireEvent.press(await screen.findByRole('button', { name: /259 mg\/dL, Out of range$/ }));
  screen.getByText(/Meal type - Lunch\s+Symptoms - Thirsty,Fatigue\s+Medicine - (NA|true)$/);

  // The first press opens the list from the pill that names the current kind, the second picks
  // from the list.
  await press('Post Meal');
  await press('Morning Fasting');
  await waitFor(() => expect(dots()).toHaveLength(6));
  await toldBy(mobile, 'SMBG Graph engagement', { Nav_source: 'Meal Filter' });

  await press('Show a table');
  await screen.findByLabelText(/^Post-Lunch, .*: 259$/);

  // Only the query behind the table is cut off. After the failed load the old rows must still be
  // there, hence the look for "Post-Lunch" once the alert has come.
  const end = disturb('getAllPatientBloodGlucoseHistory', 'noConnection');
  // The pill with the period is the one whose text joins two dates with a dash.
  await press(/ - /);
  await press(dayjs().format('dddd, D MMMM YYYY'));
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  screen.getByText('Post-Lunch');
  // Nothing closes the calendar here; it goes by itself a while after a day is picked.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Next month' })).toBeNull());
  end();

  await press(/ - /);
  expect(button('Next month')).toBeDisabled();
  // The calendar reaches from the current month, where "next" is disabled, to three months back,
  // where "previous" is.
  for (let month = 0; month < 3; month++) await press('Previous month');
  expect(button('Previous month')).toBeDisabled();
  await press(new RegExp(dayjs().subtract(3, 'month').endOf('month').format('D MMMM YYYY')));
  await screen.findByText(/^No values to show/);
  await waitFor(() => expect(screen.queryByText('Next month')).toBeNull());
});

test('a failed load is told', async () => {
  disturb('getPatientBloodGlucoseHistory', 'noConnection');
  await showWidget('9800318143', Section);
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
});

test('dots lie in their time, and neighbours leave each other room', () => {
  const reading = (prickDateTimeInUTC: Date, bloodGlucose: number, rangeType?: string) =>
    ({ prickDateTimeInUTC: prickDateTimeInUTC.toISOString(), bloodGlucose, rangeType }) as unknown as Reading;
  const days = { from: '2024-03-04', to: '2024-03-05' };
  // Both days of the range count in full: 23:59 on the 3rd drops out, 23:30 on the 5th stays,
  // which leaves three readings.
  const readings = readingsWithin(
    [
      reading(new Date(2024, 2, 5), 100),
      // The back end finds it good, its band does not say so.
      reading(new Date(2024, 2, 5, 0, 1), 102, 'ACCEPTABLE'),
      reading(new Date(2024, 2, 3, 23, 59), 90),
      reading(new Date(2024, 2, 5, 23, 30), 180),
    ],
    days,
  );
  const points = pointsOf(readings, [
    { minValue: 80, maxValue: 101, rangeType: 'ACCEPTABLE', readingType: null },
    { minValue: 102, maxValue: 150, rangeType: 'OUT_OF_RANGE', readingType: null },
  ]);
  // The bands decide: 102 falls in the second one despite its own `ACCEPTABLE`, and 180, which
  // lies in neither, is out of range.
  expect(points.map(({ range }) => range)).toEqual(['ACCEPTABLE', 'OUT_OF_RANGE', 'OUT_OF_RANGE']);
  const [first, second, last] = placesOf(points, days, {
    width: 200,
    height: 100,
    ...scaleOf(points),
  });
  // The ends lie 10 beyond the outermost numbers: the limit 60 is below the lowest reading, giving
  // 50, and the reading 180 is above the limit 170, giving 190.
  expect(scaleOf(points, { minReadingValue: 60, maxReadingValue: 170 })).toEqual({ low: 50, high: 190 });
  // Two days share 200, so midnight of the 5th lies at 100. A minute later would be about 100.07,
  // but the second dot is moved to 112 to stay clear of the first.
  expect([first?.x, second?.x, last?.y]).toEqual([100, 112, 10]);
  // Neighbours meet halfway, (100 + 112) / 2 = 106, so their touch areas don't overlap. Their
  // values stand on opposite sides of the dots for the same reason.
  expect([first?.right, second?.left]).toEqual([106, 106]);
  expect([first?.isBelow, second?.isBelow]).toEqual([true, false]);
});
