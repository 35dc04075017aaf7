import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { doubleTap } from '../../../jest/doubleTap';
import { passTime } from '../../../jest/passTime';
import { Text } from './Text';
import { Touchable } from './Touchable';

const tapped = jest.fn();
beforeEach(() => tapped.mockClear());

function List() {
  const [names, setNames] = useState(['Home', 'Office', 'Clinic']);
  return names.map((name) => (
    <Touchable key={name} onPress={() => setNames(names.filter((other) => other !== name))}>
      <Text>{name}</Text>
    </Touchable>
  ));
}

test('a double tap removes one row, though the next one has come under the finger', async () => {
  await render(<List />);
  await doubleTap(() => screen.getAllByRole('button')[0]!);
  expect(screen.getAllByRole('button')).toHaveLength(2);
  await doubleTap(() => screen.getAllByRole('button')[0]!);
  expect(screen.getByRole('button')).toHaveTextContent('Clinic');
});

function Switch() {
  const [isOn, setIsOn] = useState(false);
  return <Touchable role="checkbox" aria-checked={isOn} onPress={() => setIsOn(!isOn)} />;
}

test('a double tap does not undo what it does', async () => {
  await render(<Switch />);
  await doubleTap(() => screen.getByRole('checkbox'));
  expect(screen.getByRole('checkbox')).toBeChecked();
  await doubleTap(() => screen.getByRole('checkbox'));
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

const first = { pageX: 100, pageY: 100, timestamp: 0 };
test.each([
  ['on something else is lost', {}, ['one']],
  ['on a phone that is busy since is lost', {}, ['one'], 2000],
  ['long after the first counts', { timestamp: 400 }, ['one', 'other']],
  ['beside the first counts', { pageX: 140 }, ['one', 'other']],
  ['by a key or a screen reader counts', { pageX: undefined, pageY: undefined }, ['one', 'other']],
  ["by a browser's key counts", { detail: 0 }, ['one', 'other']],
])('a second tap %s', async (_which, second, expected, busy = 0) => {
  await render(
    <>
      <Touchable onPress={() => tapped('one')} />
      <Text onPress={() => tapped('other')}>Terms</Text>
    </>,
  );
  const start = performance.now() + 1e6 * ++runs;
  const at = ({ timestamp, ...place }: typeof first) => ({
    nativeEvent: { ...place, timestamp: start + timestamp },
  });
  await fireEvent.press(screen.getByRole('button'), at(first));
  passTime(busy);
  await fireEvent.press(screen.getByText('Terms'), at({ ...first, ...second } as typeof first));
  expect(tapped.mock.calls.flat()).toEqual(expected);
});
let runs = 0;

test('quick taps on one button all count', async () => {
  await render(<Touchable accessibilityLabel="One more" onPress={tapped} />);
  await doubleTap(() => screen.getByRole('button'));
  expect(tapped).toHaveBeenCalledTimes(2);
});
