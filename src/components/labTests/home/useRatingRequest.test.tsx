/*
 * Checks that two places asking for a rating under one cart provider share what was asked: ending
 * the request in one also empties the other.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from '@/components/ui/Text';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { showWidget } from '../../../../jest/showWidget';
import { useOrderToRate } from '../orders/ratingRequest/useOrderToRate';
import { useRatingRequest } from './useRatingRequest';

function Pages() {
  const { orderToRate } = useRatingRequest();
  // The home's order is handed on, so both texts can show the same order.
  const listing = useOrderToRate(orderToRate);
  return (
    <>
      <Text testID="home">{orderToRate?.displayId}</Text>
      <Text testID="listing" onPress={listing.endRating}>
        {listing.orderToRate?.displayId}
      </Text>
    </>
  );
}

test('asks no more about an order that another page has asked about', async () => {
  await showWidget('9800000688', () => (
    <DiagnosticsCartProvider>
      <Pages />
    </DiagnosticsCartProvider>
  ));
  const listing = await screen.findByTestId('listing');
  await waitFor(() => expect(listing).toHaveTextContent(/\d/));
  expect(screen.getByTestId('home')).toHaveTextContent(/\d/);
  await fireEvent.press(listing);
  // The home's own endRating was not called, so its order is still loaded and merely counts as due
  // no more.
  expect(screen.getByTestId('home')).toHaveTextContent(/^$/);
});
