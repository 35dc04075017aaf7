/*
 * Checks which words are announced on iPhones when texts with a role appear, stay the same or
 * change.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { News } from './News';
import { Text } from './Text';

test('iPhones read out what has come and what has changed, and nothing else', async () => {
  // Mocked, so that nothing reaches the native side and the calls can be read afterwards.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  const cart = (total: string, isRefused: boolean) => (
    <>
      <Text>Cart</Text>
      <Text role="status">To pay {total}</Text>
      {isRefused && (
        <News role="alert">
          <Text>The bank has refused.</Text>
          <Text>Try another card.</Text>
        </News>
      )}
    </>
  );
  await render(cart('₹20', false));
  // The same content again must add no announcement.
  await screen.rerender(cart('₹20', false));
  await screen.rerender(cart('₹40', true));
  // "Cart" has no role and is missing here, and the two texts of the alert are joined into one
  // announcement.
  expect(announce.mock.calls.map(([words]) => words)).toEqual([
    'To pay ₹20',
    'To pay ₹40',
    'The bank has refused. Try another card.',
  ]);
});
