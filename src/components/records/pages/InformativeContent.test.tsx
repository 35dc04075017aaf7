/*
 * Checks which questions get a button, and that a press opens and closes only the answer that
 * belongs to it.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { showTo } from '../../../../jest/showScreen';
import { InformativeContent } from './InformativeContent';

test('each question opens its own answer', async () => {
  await showTo('9805100000', InformativeContent, {
    title: 'Haemoglobin',
    relatedFAQ: [
      { faqQuestion: 'High?', faqAnswer: 'Drink more.' },
      { faqQuestion: '', faqAnswer: 'Of no question.' },
      { faqQuestion: 'Low?', faqAnswer: 'Eat iron.' },
    ],
  });
  // Three entries give two buttons, because the one with an empty question gets none.
  expect(screen.getAllByTestId(/^button-.*\?$/)).toHaveLength(2);
  await userEvent.press(screen.getByText('Low?'));
  expect(screen.getByText('Eat iron.')).toBeOnTheScreen();
  expect(screen.queryByText('Drink more.')).toBeNull();
  // A second press on the same question closes its answer.
  await userEvent.press(screen.getByText('Low?'));
  expect(screen.queryByText('Eat iron.')).toBeNull();
});
