/*
 * Renders the two payment pages with small made-up records and checks the texts by which they tell
 * the state of a payment or refund.
 */
import { screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { showTo } from '../../../../../jest/showScreen';
import { PaymentStatusScreen } from './PaymentStatusScreen';
import { RefundStatus } from './RefundStatus';

/**
 * Both pages read their data from the route, so what a test wants shown has to go into `params`.
 */
const show = (mobile: string, Page: ComponentType, params: object) =>
  showTo(
    mobile,
    () => (
      <ConsultDataProvider>
        <Page />
      </ConsultDataProvider>
    ),
    params,
  );

test.each([
  ['COD_COMPLETE', 'PAYMENT PENDING', 'in progress'],
  ['AUTO_FAILED', 'PAYMENT FAILED', 'get the refund in 1-7 working days'],
])('one page tells one status: %s', async (status, title, note) => {
  // The only payment of the order, so the title on the card and the note below must agree.
  const medicineOrderPayments = [{ paymentStatus: status, amountPaid: 499 }];
  await show('9816301712', PaymentStatusScreen, { item: { orderAutoId: 7, medicineOrderPayments } });
  screen.getByText(title);
  expect(screen.getByTestId('note')).toHaveTextContent(note, { exact: false });
});

test('the card names a payment that can be asked about, the button goes by the newer one', async () => {
  // The first record succeeded but has no reference, so the card turns to the pending one, which
  // has P2.
  const item = {
    orderAutoId: 7,
    PaymentOrdersPharma: { paymentStatus: 'TXN_SUCCESS', amountPaid: 499 },
    medicineOrderPayments: [{ paymentStatus: 'PENDING', paymentRefId: 'P2', amountPaid: 499 }],
  };
  await show('9816301714', PaymentStatusScreen, { item });
  expect(screen.getByTestId('paymentStatus')).toHaveTextContent('PAYMENT PENDING');
  screen.getByText('P2');
  // The button gets the whole order and not the card's choice, so it can offer tracking beside a
  // pending card.
  screen.getByText('TRACK ORDER');
});

test('a refund that failed is not called processed', async () => {
  // Has no `refundId`, which is why '--' is expected as its reference.
  const refund = { orderAutoId: 7, refundAmount: 90, refundStatus: 'REFUND_FAILED' };
  await show('9816301713', RefundStatus, refund);
  screen.getByText('REFUND FAILED');
  // A whole amount carries no decimals: 90, not 90.00.
  screen.getByText('₹ 90');
  expect(screen.getByTestId('refundReference')).toHaveTextContent('--');
});
