import { act, render, screen } from '@testing-library/react-native';
import { AvailabilityCapsule } from './AvailabilityCapsule';

afterEach(() => jest.useRealTimers());

test('the time until a doctor is free stays true while it shows, with one clock for all', async () => {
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
  expect(shown()).toEqual(['Available in 2 mins', 'Available in 30 mins', 'Doctor is here']);
  expect(start).toHaveBeenCalledTimes(1);

  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(shown()).toEqual(['Available in 1 min', 'Available in 29 mins', 'Doctor is here']);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(shown()[0]).toBe('BOOK APPOINTMENT');

  await screen.unmount();
  expect(stop).toHaveBeenCalledWith(start.mock.results[0]!.value);
});
