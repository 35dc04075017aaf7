/*
 * Tests the pending page and the order numbers it shows. The page is rendered for a test user,
 * while navigation is observed on the bus and the toast through a spy.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getStringAsync } from 'expo-clipboard';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { PubSubTypes } from '@/common/pubSubTypes';
import { subscribe } from '@/platform/bus';
import * as toast from '@/platform/toast';
import { orderIdsOf } from './orderIds';
import { PaymentPending } from './PaymentPending';

// A list of orders wins over `displayId`, even when empty: the second row gives an empty text and
// not 7. `toBe` also holds the third row to the number 7, not the text '7'.
test.each([
  [{ orders: [{ orderAutoId: 101 }, { orderAutoId: 102 }, { orderAutoId: 103 }] }, '101, 102, 103'],
  [{ orders: [], displayId: 7 }, ''],
  [{ displayId: 7 }, 7],
  [{}, ''],
])('the order %j is told as %p', (order, ids) => expect(orderIdsOf(order)).toBe(ids));

const params = { paymentId: 'P77', amount: 250, orderDetails: { displayId: 7 }, businessLine: 'consult' };

test('a pending payment has a number to ask about it with, and a way home', async () => {
  await showTo('9716300401', PaymentPending, params);
  const notice = jest.spyOn(toast, 'showToast').mockImplementation(() => {});
  screen.getByText('Amount : ₹250.00');
  await fireEvent.press(screen.getByText('P77'));
  await waitFor(() => expect(notice.mock.calls).toEqual([['Copied']]));
  expect(await getStringAsync()).toBe('P77');
  const listener = jest.fn();
  // Subscribed just before the press, so the list below holds that one navigation and nothing from
  // the page's opening.
  const stop = subscribe(PubSubTypes.Navigation, listener);
  await fireEvent.press(screen.getByText('GO TO HOMEPAGE'));
  expect(listener.mock.calls).toEqual([[{ name: 'TabBar', params: {} }]]);
  stop();
});

test('who comes back to a payment that has failed meanwhile is told so', async () => {
  const opened = jest.fn();
  const stop = subscribe(PubSubTypes.Navigation, opened);
  // Has to be set up before the page is shown, because the page asks for the status on opening.
  // `isLater` gives that question its key.
  disturb('query getPaymentStatus', () => ({
    data: { getOrderInternal: { payment_status: 'TXN_FAILURE' } },
  }));
  await showTo('9716300402', PaymentPending, { ...params, isLater: true });
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(expect.objectContaining({ name: 'PaymentFailed' })),
  );
  stop();
});
