/*
 * Checks the pause that `RemoveButton` keeps after a removal, on a small list that really loses
 * its rows.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { RemoveButton } from './RemoveButton';
import { Text } from './Text';
import { passTime } from '../../../jest/passTime';

function List() {
  const [names, setNames] = useState(['Home', 'Office', 'Clinic']);
  return names.map((name) => (
    <RemoveButton key={name} onPress={() => setNames(names.filter((other) => other !== name))}>
      <Text>{name}</Text>
    </RemoveButton>
  ));
}

test('a double tap removes one thing, though the next one has come under the finger', async () => {
  await render(<List />);
  // Looked up anew at each press: the first removes Home, the second lands on Office and is
  // ignored, so two remain.
  const top = () => screen.getAllByRole('button')[0]!;
  await fireEvent.press(top());
  await fireEvent.press(top());
  expect(screen.getAllByRole('button')).toHaveLength(2);

  // Past the pause, Office goes and Clinic is left.
  passTime();
  await fireEvent.press(top());
  expect(screen.getByRole('button')).toHaveTextContent('Clinic');
});
