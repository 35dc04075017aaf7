/*
 * Renders four capsules under a fake clock and moves it on by two minutes, to check the texts, the
 * single shared interval and its release on unmount.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AvailabilityCapsule } from './AvailabilityCapsule';

afterEach(() => jest.useRealTimers());

test('the time until a doctor is free stays true while it shows, with one clock for all', async () => {
  // The clock stands at 10:00, so at(2) is two minutes ahead and at(30) thirty. The fourth capsule
  // gets a time that can't be read and must draw nothing, even with a text of its own.
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 10) });
  const at = (minute: number) => new Date(2026, 0, 5, 10, minute).toISOString();
  const start = jest.spyOn(globalThis, 'setInterval');
  const stop = jest.spyOn(globalThis, 'clearInterval');
  await render(
    <>
      <AvailabilityCapsule availableTime={at(2)} />
      <AvailabilityCapsule availableTime={at(30)} />
      <AvailabilityCapsule availableTime={at(40)} availNowText="Doctor is here" />
      <AvailabilityCapsule availableTime="soon" availNowText="Never shown" />
    </>,
  );
  const shown = () => screen.getAllByText(/./).map(({ props }) => props.children as string);
  expect(shown()).toEqual(['AVAILABLE IN 2 MINS', 'AVAILABLE IN 30 MINS', 'DOCTOR IS HERE']);
  expect(start).toHaveBeenCalledTimes(1);

  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(shown()).toEqual(['AVAILABLE IN 1 MIN', 'AVAILABLE IN 29 MINS', 'DOCTOR IS HERE']);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // After the second minute the first capsule has no minutes left, and its text turns from a
  // countdown into an invitation to book.
  expect(shown()[0]).toBe('BOOK APPOINTMENT');

  await screen.unmount();
  expect(stop).toHaveBeenCalledWith(start.mock.results[0]!.value);
});
