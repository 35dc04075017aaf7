/*
 * Mounts a bare page that does nothing but call `useTimeOut`, and moves fake time forward to see
 * when the alert comes up. The hook takes its alert and its navigation from context, so both
 * providers surround the page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { UIElementsProvider } from '@/components/ui/UIElements';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';
import { useTimeOut } from './useTimeOut';

const timeOut = { minutes: 5, returnsToSlots: true, text: 'Your slots are free again.' };
const attempts = { isUnderway: () => false } as unknown as Attempts;

function Page({ hasFailed }: { hasFailed: boolean }) {
  useTimeOut({ hasFailed } as Payment, attempts, timeOut);
  return null;
}
const page = (hasFailed: boolean) => (
  <UIElementsProvider>
    <NavigationContainer>
      <Page hasFailed={hasFailed} />
    </NavigationContainer>
  </UIElementsProvider>
);
/**
 * Time moves inside `act`, so the alert that the timer brings up is rendered before the next line
 * looks for it.
 */
const minutes = (count: number) => act(() => jest.advanceTimersByTimeAsync(count * 60_000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Four minutes must show nothing and the fifth must show the text: the timer is set to 5 × 60,000
// ms.
test('who has not tried to pay in time is told so', async () => {
  await render(page(false));
  await minutes(4);
  expect(screen.queryByText(timeOut.text)).toBeNull();
  await minutes(1);
  screen.getByText(timeOut.text);
});

test('a payment that has failed is under no time limit any more', async () => {
  const { rerender } = await render(page(false));
  await minutes(4);
  // The new prop makes the effect clean up its timer, and `hasFailed` keeps it from setting
  // another, so even minute 14 is silent.
  await rerender(page(true));
  await minutes(10);
  expect(screen.queryByText(timeOut.text)).toBeNull();
});
