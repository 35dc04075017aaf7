/*
 * Checks that cancellations kept while the user was away reach the receiver as "inFront" messages,
 * first on registration and then on the return to the application.
 */
import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { keepCancellation } from '@/helpers/consultations/missedCancellations';
import { registerPushListeners } from './registerPushListeners';

test('a cancellation that came while the user was elsewhere is told once, at the start or on their return', async () => {
  const watch = jest.spyOn(AppState, 'addEventListener');
  const told: unknown[] = [];
  await keepCancellation({ appointmentId: '1' });
  const stop = registerPushListeners(({ data }, arrival) => told.push([data?.appointmentId, arrival]));
  await waitFor(() => expect(told).toEqual([['1', 'inFront']]));

  await keepCancellation({ appointmentId: '2' });
  await keepCancellation({ appointmentId: '3' });
  // Picks out the registered listener, so that the test can play the trip to the background and
  // back. Comparing the whole rest of `told` also proves that "1" is not told again.
  const change = watch.mock.calls.find(([event]) => event === 'change')![1];
  change('background');
  change('active');
  await waitFor(() =>
    expect(told.slice(1)).toEqual([
      ['2', 'inFront'],
      ['3', 'inFront'],
    ]),
  );
  stop();
});
