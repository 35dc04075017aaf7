/*
 * Checks where the accessible name of a Touchable comes from: its content when it has no label of
 * its own, and otherwise the label.
 */
import { render, screen } from '@testing-library/react-native';
import { generateTestID } from '@/helpers/testId';
import { CachedImage } from './CachedImage';
import { Home } from './icons/Home';
import { Text } from './Text';
import { Touchable } from './Touchable';

test('a button is called by what stands on it, once, and not by what tests call it', async () => {
  await render(
    <Touchable {...generateTestID('button-visit')}>
      <Home />
      <CachedImage source={{ uri: 'https://example.org/hospital.png' }} />
      <Text {...generateTestID('visitTitle')}>Hospital Visit</Text>
    </Touchable>,
  );
  expect(screen.getByTestId('button-visit')).toHaveAccessibleName('Hospital Visit');
  // Android would stop at it a second time.
  expect(screen.getByText('Hospital Visit').props.accessible).toBe(false);
});

// The label comes after the spread, so it wins over one that the spread may bring. As it differs
// from the test id, Touchable passes it on.
test('a name that was given stays', async () => {
  await render(
    <Touchable {...generateTestID('button-cross')} accessibilityLabel="Close">
      <Text>x</Text>
    </Touchable>,
  );
  expect(screen.getByRole('button', { name: 'Close' })).toBeOnTheScreen();
});
