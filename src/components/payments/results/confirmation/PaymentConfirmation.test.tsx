/*
 * Opens the confirmation page with route params and checks what it shows, what it reports as an
 * event and where its exits lead.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { subscribe } from '@/platform/bus';
import { showTo } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { PaymentConfirmation } from './PaymentConfirmation';

test.each([
  ['success', 'PAYMENT SUCCESSFUL', /Your Order is confirmed/, 'PAYMENT_SUCCESS', '9716300501'],
  ['pending', 'PAYMENT PENDING', /once your bank confirms/, 'PAYMENT_PENDING', '9716300502'],
])('%s is told to the user and to the operator', async (paymentStatus, title, note, told, mobile) => {
  await showTo(mobile, PaymentConfirmation, {
    paymentStatus,
    paymentId: 'P88',
    amount: 250,
    businessLine: 'paymentLink',
    defaultClevertapEventParams: { paymentId: 'P88', vertical: 'paymentLink' },
  });
  // The paid heading is drawn with a space in front; getByText trims text by default, so the bare
  // title still matches.
  screen.getByText(title);
  await screen.findByText(note);
  screen.getByText('₹ 250');
  await toldBy(mobile, 'Payment Order Status', {
    'Payment Order Id': 'P88',
    BackendPaymentStatus: told,
    Status: told,
  });
  await fireEvent.press(screen.getByText('P88'));
  await screen.findByText('Copied');
  // The word goes away by itself after a while, so its absence has to be waited for.
  await waitFor(() => expect(screen.queryByText('Copied')).toBeNull());
});

test('both ways out lead home', async () => {
  // No paymentStatus is given here, so the page takes its pending branch; the ways out don't
  // depend on it.
  await showTo('9716300503', PaymentConfirmation, { amount: 1, businessLine: 'paymentLink' });
  const listener = jest.fn();
  const stop = subscribe(PubSubTypes.Navigation, listener);
  await fireEvent.press(screen.getByLabelText('Back'));
  await fireEvent.press(screen.getByText('GO TO HOMEPAGE'));
  // Two equal entries prove that each press asked for exactly one navigation.
  expect(listener.mock.calls).toEqual(Array(2).fill([{ name: 'TabBar', params: {} }]));
  stop();
});
