/*
 * Tests the wait for a bank's decision, first the two functions that plan it and then the whole
 * component against simulated payments. `orderOf` prepares an order whose payment can be ended at
 * will, the mocks in `outcomes` count which callback was called, and `told` gives these counts.
 * Some tests replace `Date.now` to let time pass without waiting; the one about time running out
 * uses a real wait of one second.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { planBuyer } from '../../../../../jest/planBuyer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import {
  createMockTransactionStatus,
  initiateNetbankingMockPaymentProcess,
} from '../../pay/simulated/processes';
import { PaymentAnimations } from '../../pay/waiting/PaymentAnimations';
import { isCheckDue, secondsToWait } from '../../pay/waiting/schedule';

test('the back end is asked often at first, and once for the time that the phone slept', () => {
  // Walks through the wait one second at a time and keeps the seconds left at which a check is
  // due. Of 30 seconds, 27, 24 and 21 are multiples of three near the start; after that only
  // multiples of five remain.
  const seconds = (total: number) =>
    Array.from({ length: total + 1 }, (_, passed) => total - passed).filter((left) =>
      isCheckDue(total, left + 1, left),
    );
  expect(seconds(30)).toEqual([30, 27, 25, 24, 21, 20, 15, 10, 5, 0]);
  expect(seconds(20)).toEqual([20, 18, 15, 12, 10, 5, 0]);
  // From 44 to 41 no multiple of five is passed, so nothing is due. From 44 to 12 several are
  // passed, 40 and 35 among them, yet the answer is a single true and so a single check.
  expect([isCheckDue(90, 44, 41), isCheckDue(90, 44, 12)]).toEqual([false, true]);
});

test('the wait is the one of the back end, or the configured one', () => {
  // A number or numeric text is taken as it is; 0, an empty text, null and words give the
  // configured 30.
  expect([45, '45', 0, '', null, 'soon'].map(secondsToWait)).toEqual([45, 45, 30, 30, 30, 30]);
});

const outcomes = {
  onPaymentSuccess: jest.fn(),
  onPaymentFailure: jest.fn(),
  onTimeOut: jest.fn(),
  onNoAnswer: jest.fn(),
};
/**
 * Counts in the order of `outcomes`: success, failure, time out, no answer. The expected rows
 * below rely on that order.
 */
const told = () => Object.values(outcomes).map((outcome) => outcome.mock.calls.length);
// `mockReset` also drops implementations, so the clock change that one test puts into these mocks
// does not leak into the next.
beforeEach(() => Object.values(outcomes).forEach((outcome) => outcome.mockReset()));

async function orderOf(mobile: string) {
  const buyer = await planBuyer(mobile);
  const order_id = await buyer.buy();
  await buyer.begin(order_id);
  return {
    order_id,
    // Starts a bank transaction for the order and then decides it; the decision needs the id that
    // the first call returns.
    end: async (status: 'SUCCESS' | 'FAILED') => {
      const txn_id = await initiateNetbankingMockPaymentProcess(buyer.client, {
        order_id,
        payment_method: 'NB_VARA',
        payment_method_type: 'NB',
      });
      await createMockTransactionStatus(buyer.client, { status, txn_id: txn_id! });
    },
  };
}

test.each([
  ['paid', '9716300101', 'SUCCESS', [1, 0, 0, 0]],
  ['failed', '9716300102', 'FAILED', [0, 1, 0, 0]],
] as const)('a payment that turns out %s meanwhile is told once', async (_name, mobile, status, expected) => {
  const { order_id, end } = await orderOf(mobile);
  const start = Date.now();
  // The clock stands still until the test moves it, so no check falls due before the payment has
  // ended.
  const now = jest.spyOn(Date, 'now').mockReturnValue(start);
  // The time is up right after the payment was told, and then the back end is asked once more.
  for (const outcome of Object.values(outcomes))
    outcome.mockImplementation(() => void now.mockReturnValue(start + 90_000));
  const family = await showTo(mobile, () => (
    <PaymentAnimations paymentId={order_id} waitTime={90} {...outcomes} />
  ));
  await screen.findByText('Please Wait');
  await act(() => end(status));
  // Five seconds on, 85 of 90 are left, and a check is due that finds the decision.
  now.mockReturnValue(start + 5000);
  await screen.findByText('Hold On!');
  // What is asked later is answered later.
  await family();
  expect(told()).toEqual(expected);
  now.mockRestore();
});

// One unanswered query is made up for by the other, so the wait ends as a time out. Only when both
// fail does it end with no answer.
test.each([
  ['the bank has not decided', '9716300103', [], [0, 0, 1, 0]],
  ['one question is not answered', '9716300104', ['getPaymentStatus'], [0, 0, 1, 0]],
  ['nobody can tell', '9716300106', ['getPaymentStatus', 'getOrderInternal'], [0, 0, 0, 1]],
])('the time runs out when %s', async (_name, mobile, unanswered, expected) => {
  const { order_id } = await orderOf(mobile);
  for (const name of unanswered) disturb(name, 'noConnection');
  await showTo(mobile, () => <PaymentAnimations paymentId={order_id} waitTime="1" {...outcomes} />);
  await waitFor(() => expect(told()).toEqual(expected));
});

test('a long wait says so after a while, also when the user spent it in the application of the bank', async () => {
  const now = jest.spyOn(Date, 'now');
  const start = Date.now();
  const { order_id } = await orderOf('9716300105');
  await showTo('9716300105', () => <PaymentAnimations paymentId={order_id} waitTime={90} {...outcomes} />);
  await screen.findByText('Please Wait');
  // With 15 of 90 seconds left the wait is long but not over, as after a return from another
  // application.
  now.mockReturnValue(start + 75_000);
  await screen.findByText('Hold On!');
  expect(screen.getByText('This may take upto 30 seconds')).toBeOnTheScreen();
  now.mockRestore();
});
