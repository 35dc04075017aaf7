/*
 * Checks which taps count when two follow each other quickly, on controls that vanish, change
 * their state or stay as they are. Time is moved by `passTime`, and the tests either tap through
 * the helpers or build press events with their own place and timestamp. The rule under test is
 * that a quick second tap counts only for the control that took the first, in the same state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { doubleTap, tap } from '../../../jest/doubleTap';
import { passTime } from '../../../jest/passTime';
import { Text } from './Text';
import { Touchable } from './Touchable';

const tapped = jest.fn();
// The mock is shared by the tests, so calls of one would otherwise count in the next.
beforeEach(() => tapped.mockClear());

type ListProps = { change?: (remove: () => void) => void };

/**
 * `change` decides when a row goes: by default at once, while a test can keep the callback and
 * remove the row later.
 */
function List({ change = (remove) => remove() }: ListProps) {
  const [names, setNames] = useState(['Home', 'Office', 'Clinic']);
  const remove = (name: string) => setNames((all) => all.filter((other) => other !== name));
  return names.map((name) => (
    <Touchable key={name} onPress={() => change(() => remove(name))}>
      <Text>{name}</Text>
    </Touchable>
  ));
}

// The first double tap removes Home and its second tap falls on Office, which has to stay. The
// next one removes Office and spares Clinic. The button is given as a function because the top row
// is another one after a removal.
test('a double tap removes one row, though the next one has come under the finger', async () => {
  await render(<List />);
  await doubleTap(() => screen.getAllByRole('button')[0]!);
  expect(screen.getAllByRole('button')).toHaveLength(2);
  await doubleTap(() => screen.getAllByRole('button')[0]!);
  expect(screen.getByRole('button')).toHaveTextContent('Clinic');
});

test('who taps again because the row is slow to go does not remove the next one', async () => {
  const change = jest.fn();
  await render(<List change={change} />);
  const tapTop = () => tap(screen.getAllByRole('button')[0]!);
  passTime();
  await tapTop();
  passTime();
  // Only now does the tapped row go. The tap right after it lands on the next row and must be
  // lost, so `change` stays at one call until more time has passed.
  await act(change.mock.lastCall![0]);
  await tapTop();
  expect(change).toHaveBeenCalledTimes(1);
  passTime();
  await tapTop();
  expect(change).toHaveBeenCalledTimes(2);
});

function Switch() {
  const [isOn, setIsOn] = useState(false);
  return <Touchable role="checkbox" aria-checked={isOn} onPress={() => setIsOn(!isOn)} />;
}

// If both taps counted, each pair would end where it began. As only the first does, one pair
// checks the box and the next unchecks it.
test('a double tap does not undo what it does', async () => {
  await render(<Switch />);
  await doubleTap(() => screen.getByRole('checkbox'));
  expect(screen.getByRole('checkbox')).toBeChecked();
  await doubleTap(() => screen.getByRole('checkbox'));
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

const place = { pageX: 100, pageY: 100 };
// Each row gives the second press, its milliseconds after the first, the time that passes before
// it is handled, and the controls that should answer. 399 is lost and 400 counts. The late one is
// lost too, since its timestamp still says 399. With `pageX` 140 the press is 40 away from the
// first and counts.
test.each([
  ['on something else is lost', place, 399, 0, ['one']],
  ['that a busy phone gets round to late is lost', place, 399, 2000, ['one']],
  ['some time after the first counts', place, 400, 0, ['one', 'other']],
  ['beside the first counts', { ...place, pageX: 140 }, 100, 0, ['one', 'other']],
  ['by a screen reader counts', {}, 100, 0, ['one', 'other']],
  ["by a browser's key counts", { ...place, detail: 0 }, 100, 0, ['one', 'other']],
])('a second tap %s', async (_which, second, after, busy, expected) => {
  await render(
    <>
      <Touchable onPress={() => tapped('one')} />
      <Text onPress={() => tapped('other')}>Terms</Text>
    </>,
  );
  // Keeps the first press clear of the taps of the test before.
  passTime();
  const timestamp = performance.now();
  const press = (control: Parameters<typeof tap>[0], nativeEvent: object) =>
    fireEvent(control, 'press', { nativeEvent });
  await press(screen.getByRole('button'), { ...place, timestamp });
  passTime(busy);
  await press(screen.getByText('Terms'), { ...second, timestamp: timestamp + after });
  expect(tapped.mock.calls.flat()).toEqual(expected);
});

// The button neither goes nor changes its state, so both taps belong to the same control and
// count.
test('quick taps on one button all count', async () => {
  await render(<Touchable accessibilityLabel="One more" onPress={tapped} />);
  await doubleTap(() => screen.getByRole('button'));
  expect(tapped).toHaveBeenCalledTimes(2);
});
