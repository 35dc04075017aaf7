/*
 * Renders the strip against a disturbed slot query and moves it between locations, checking both
 * the text shown and the number of requests.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ClientProvider } from '@/graphql/client/context';
import { disturb } from '../../../../jest/showScreen';
import { signInForTests } from '../../../../jest/signIn';
import { ExpressSlotStrip } from './ExpressSlotStrip';

const city = { cityId: '9', stateId: '36', city: 'Hyderabad' };
const place = { latitude: 17.4326, longitude: 78.4071, pincode: '500033' };
const soon = 'Earliest sample collection: today';

test('tells of a slot that the back end vouches for, and keeps none of another location', async () => {
  const { client } = await signInForTests('9705190000');
  const strip = (serviceabilityObject: ComponentProps<typeof ExpressSlotStrip>['serviceabilityObject']) => (
    <ClientProvider value={client}>
      <ExpressSlotStrip serviceabilityObject={serviceabilityObject} selectedAddress={place} />
    </ClientProvider>
  );
  // Counts the requests, since an empty strip alone would not show whether the back end was asked.
  const asked = jest.fn();
  const answer = (slot: object) =>
    disturb('getUpcomingSlotInfo', () => {
      asked();
      return { data: { getUpcomingSlotInfo: slot } };
    });

  answer({ status: true, slotInfo: soon });
  const { rerender } = await render(strip(city));
  await screen.findByText(soon);

  // The text stays the same and just the status turns false, so its disappearance proves that the
  // status is respected. The new cityId is what triggers the second request.
  answer({ status: false, slotInfo: soon });
  await rerender(strip({ ...city, cityId: '12' }));
  await waitFor(() => expect(screen.queryByText(soon)).toBeNull());
  expect(asked).toHaveBeenCalledTimes(2);

  // State 0 without a city name ends the lookup before the query, so the count stays at 2.
  await rerender(strip({ cityId: '9', stateId: '0', city: '' }));
  expect(asked).toHaveBeenCalledTimes(2);
});
