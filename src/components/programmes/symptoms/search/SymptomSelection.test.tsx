/*
 * Shows the selection screen with three suggestions, two of them of the same name, and checks what
 * the caller gets back. One test goes through ticking, the other through searching.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { showWidget } from '../../../../../jest/showWidget';
import { SymptomSelection } from './SymptomSelection';

const goBackCallback = jest.fn();
beforeEach(() => goBackCallback.mockClear());

/**
 * The two entries named Fever differ in id and description, which shows that ticks are matched by
 * name.
 */
const defaultSymptoms = [
  { id: 12, name: 'Fever' },
  { id: 13, name: 'Fever', description: 'With chills' },
  { id: 7, name: 'Cough' },
];
const show = (mobile: string) =>
  showWidget(mobile, SymptomSelection, [], undefined, {
    chatId: 'chat',
    defaultSymptoms,
    storedMessages: ['Hi'],
    goBackCallback,
  });
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
const field = () => screen.getByTestId(/^textInput-/);

test('hands back what was ticked, with the ids that belong to the names', async () => {
  await show('9800319204');
  await tick('Fever');
  // Ticking id 12 shows id 13 as ticked too, and pressing id 13 next removes that tick, so the
  // field can be edited again.
  expect(screen.getByRole('checkbox', { name: 'Fever, With chills' })).toBeChecked();
  await tick('Fever, With chills');
  expect(field().props.editable).toBe(true);
  await tick('Cough');
  await tick('Fever, With chills');
  expect(field().props.editable).toBe(false);
  await fireEvent.press(screen.getByText('ADD SELECTED SYMPTOMS'));
  // Order and ids follow the ticks: Cough with 7 came first, then Fever with 13, the row that was
  // pressed and not the first of that name.
  expect(goBackCallback.mock.calls).toEqual([[{ name: 'Cough, Fever', id: '7,13' }, 'chat', ['Hi']]]);
});

test('takes one that was found at once; what was typed before it counts no more', async () => {
  await show('9800319205');
  // The second text follows without a wait, so only the results for the later one should be
  // offered.
  await fireEvent.changeText(field(), 'cough');
  await fireEvent.changeText(field(), 'headach');
  await fireEvent.press(await screen.findByRole('button', { name: /^Headache/ }));
  expect(goBackCallback).toHaveBeenCalledWith(
    expect.objectContaining({ name: 'Headache', id: expect.any(String) }),
    'chat',
    ['Hi'],
  );
});
