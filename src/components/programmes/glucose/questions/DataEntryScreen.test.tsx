/*
 * Walks through the questions as a user would, finding buttons by the names that assistive
 * technology reads. Three tests mount the whole screen, each for a different user, and check what
 * is shown or handed on to the next page. The last one draws the prick fields alone, with the
 * clock held at a set time.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { DataEntryScreen } from './DataEntryScreen';
import { PrickFields } from './PrickFields';

/**
 * Throws when no such button exists, so a bare call is a check in itself.
 */
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));

// Two answers are given before the patient is switched in the header. The first question must be
// back, and the list of answers must be empty.
test('what was said of one person is not taken for another', async () => {
  await showWidget('9800318123', DataEntryScreen);
  await press(/^Random Reading/);
  await press('Dinner');
  await press(/Choose another patient$/);
  await press('RR, Rohan Rao');
  screen.getByText('Select the type of reading');
  expect(screen.queryByText('Type of reading')).toBeNull();
});

test('a fasting reading is handed over without a meal, and the questions begin afresh', async () => {
  await showWidget('9800318121', DataEntryScreen, [AppRoutes.OldUserSubmitScreen]);
  await press(/^Morning Fasting/);
  screen.getByText('Gap time from your last meal');
  // The choices for the gap depend on the reading; a fasting one does not offer the shortest.
  expect(screen.queryByText('<30 mins')).toBeNull();
  await press('2-8 hrs');
  await press('Proceed');
  // The time is that of the test run, so only its form is checked, as in '9:05 AM'.
  const prick = { id: 5, selectedOption: expect.stringMatching(/^\d+:\d\d [AP]M$/) };
  // Ids 2 and 3 are missing from the entries, since a fasting reading skips the meal and its
  // description.
  expect(await whereItLed()).toEqual([
    AppRoutes.OldUserSubmitScreen,
    {
      movedFrom: AppRoutes.DataEntryScreen,
      entries: [
        { id: 1, ques: 'Type of reading', selectedOption: 'Fasting' },
        { id: 4, ques: 'Gap time', selectedOption: '2-8 hrs', optionalValue: '' },
        expect.objectContaining(prick),
      ],
    },
  ]);
  // The screen stays mounted after handing over, so it must have cleared its own answers.
  screen.getByText('Select the type of reading');
  expect(button(/^Morning Fasting/)).not.toBeSelected();
});

test('a meal is chosen and described before the questions go on, and kept on the way back', async () => {
  await showWidget('9800318122', DataEntryScreen);
  await press(/^Pre-Meal Reading/);
  // Breakfast is not offered before a meal; further down, a post-meal reading does offer it.
  expect(screen.queryByText('Breakfast')).toBeNull();
  await press('Dinner');

  const field = screen.getByLabelText(/^Enter meal details/);
  // The last text is the one that holds, and its seven characters give the count '7/50'.
  for (const text of ['dal, rice', ' dal', '2 rotis']) await fireEvent.changeText(field, text);
  expect(field).toHaveDisplayValue('2 rotis');
  screen.getByText('7/50');
  // A typed text alone is not enough; a chip has to be chosen as well.
  expect(button('Continue')).toBeDisabled();
  await press('Light Meal');
  await press('Continue');
  screen.getByText('Gap time from your last meal');

  await press('Back');
  expect(screen.getByLabelText(/^Enter meal details/)).toHaveDisplayValue('2 rotis');
  await press('Back');
  expect(button('Dinner')).toBeSelected();
  // Another meal leaves 'Light Meal' marked, yet Continue waits until it is pressed again.
  await press('Lunch');
  expect(button('Light Meal')).toBeSelected();
  expect(button('Continue')).toBeDisabled();
  await press('Light Meal');
  expect(button('Continue')).toBeEnabled();
  await press('Back');
  await press('Back');
  // A different type of reading drops the chosen meal.
  await press(/^Post-Meal Reading/);
  button('Breakfast');
  expect(button('Lunch')).not.toBeSelected();

  // Closing asks first, and 'No' leaves the user at the same question.
  await press('Close');
  await press('No');
  screen.getByText('Select meal type');
});

test('a time that lies ahead can be picked, and is taken as now', async () => {
  // Months count from 0, so this is 10 March, half past nine in the morning.
  jest.useFakeTimers({ now: new Date(2024, 2, 10, 9, 30), doNotFake: ['performance'] });
  const pick = jest.fn();
  await render(<PrickFields prickedAt={Date.now()} onPick={pick} />);
  await press(/^Time/);
  // Stands for the step up that a screen reader makes on the AM or PM wheel.
  const detail = { nativeEvent: { actionName: 'increment' } };
  await fireEvent(await screen.findByLabelText('AM or PM'), 'accessibilityAction', detail);
  await press('Confirm');
  // Twelve hours ahead of the held clock: PrickFields passes on what was picked without changing
  // it.
  expect(pick).toHaveBeenCalledWith('time', new Date(2024, 2, 10, 21, 30));
  jest.useRealTimers();
});
