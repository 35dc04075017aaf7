/*
 * Checks that a bill resolves with the order alone when its payment never answers.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { loadBill } from './loads';

test('an order shows without its payment where that is not told in time', async () => {
  jest.useFakeTimers();
  const order = { id: 'order', paymentType: 'ONLINE_PAYMENT', paymentOrderId: 'payment' };
  const answers = [Promise.resolve({ data: { getDiagnosticOrderDetails: { ordersList: order } } })];
  // The first query takes the order out of the list; later ones find it empty and get a promise
  // that never settles.
  const client = { query: () => answers.shift() ?? new Promise(() => {}) } as unknown as VeloraClient;
  let bill: unknown;
  // Not awaited, since it settles only after the timers have been moved on.
  void loadBill(client, 'order').then((found) => (bill = found));
  // Sooner than the page gives up.
  await jest.advanceTimersByTimeAsync(15_000);
  expect(bill).toMatchObject({ order, plan: undefined, group: [order] });
  jest.useRealTimers();
});
