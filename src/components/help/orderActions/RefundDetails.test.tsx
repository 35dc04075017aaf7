/*
 * Draws the refund panel with one refund and one payment, and follows both of its links to see
 * which route they open and with what.
 */
import { screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { showWidget, whereItLed } from '../../../../jest/showWidget';
import { press } from '../testFrame';
import { RefundDetails } from './RefundDetails';

test('a refund tells what came back, and leads to its state', async () => {
  const refund = {
    refundAmount: 120.5,
    createdDate: '2024-03-05T10:00:00',
    orderId: 7200,
    refundId: 'R1',
    refundStatus: 'REFUND_REQUEST_RAISED',
  };
  const { OneVeloraMembership, RefundStatus } = AppRoutes;
  await showWidget(
    '9729000121',
    () => <RefundDetails refunds={[refund]} paymentDetails={[{ paymentMode: 'UPI' }]} />,
    [OneVeloraMembership, RefundStatus],
  );
  // The refund has no `mode`, so the amount is told in rupees and not as credits.
  await screen.findByText(/^Refund of Amount Rs 120\.5 has .* order on Tue Mar 05 2024 and/);
  await press('REFUND STATUS');
  // The fields change names on the way: `orderId` becomes `orderAutoId` and `createdDate` becomes
  // `initiationDate`.
  expect(await whereItLed()).toEqual([
    RefundStatus,
    {
      orderAutoId: 7200,
      refundAmount: 120.5,
      refundId: 'R1',
      initiationDate: refund.createdDate,
      paymentMode: 'UPI',
      refundStatus: 'REFUND_REQUEST_RAISED',
    },
  ]);
  await press(/^Click here/);
  expect((await whereItLed())?.[0]).toBe(OneVeloraMembership);
});
