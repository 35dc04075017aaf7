/*
 * Renders the waiting display with its hook mocked, turns the hook's answer from false to true,
 * and compares the words handed to the screen reader, in their order.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { payment } from '@/config/strings/payments';
import { PaymentAnimations } from './PaymentAnimations';
import { usePaymentWait } from './usePaymentWait';

jest.mock('./Processing', () => ({ Processing: () => null }));
jest.mock('./usePaymentWait', () => ({ usePaymentWait: jest.fn(() => false) }));

test('iPhones read out that the bank is asked, and that it takes long', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  // Empty props will do, because the mocked hook is the only reader of them.
  const page = () => <PaymentAnimations {...({} as Parameters<typeof PaymentAnimations>[0])} />;
  await render(page());
  jest.mocked(usePaymentWait).mockReturnValue(true);
  await screen.rerender(page());
  // The list must match in full, so a third announcement would fail the test too.
  expect(announce.mock.calls.map(([words]) => words)).toEqual([
    `${payment.pleaseWait} ${payment.verifyingPaymentWithBank}`,
    expect.stringContaining(payment.paymentIsTakingMoreTime),
  ]);
});
