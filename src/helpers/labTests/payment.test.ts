import { Alert } from 'react-native';
import { diagnosticCancelOrder } from '@/graphql/calls/labTestOrders';
import { labTestBuyer, labTests } from '../../../jest/labTestBuyer';
import { navigateToPayment } from './payment';

test('an order that waits for cash can be paid online, once and by its customer, until it is cancelled', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const { client, book } = await labTestBuyer('9717400091');
  const { paymentId, amount, orders } = await book([labTests.sugar]);
  const navigation = { navigate: jest.fn() };
  const order = { displayId: orders[0]?.displayId };
  const pay = () =>
    navigateToPayment(client, { paymentOrderId: paymentId, navigation, order, source: 'Home page' });

  await Promise.all([pay(), pay()]);
  expect(navigation.navigate.mock.calls).toEqual([
    [
      'PaymentMethods',
      expect.objectContaining({
        amount,
        businessLine: 'paymentLink',
        customerId: expect.any(String) as string,
        paymentId: expect.any(String) as string,
        orderDetails: expect.objectContaining(order) as object,
        isDiagOrder: true,
        isPharmaOrder: false,
        ctsource: 'Home page',
      }),
    ],
  ]);
  expect(alert).not.toHaveBeenCalled();

  await diagnosticCancelOrder(client, {
    comment: '',
    orderId: orders[0]?.id ?? '',
    reason: 'Travelling',
  } as never);
  await pay();
  expect(navigation.navigate).toHaveBeenCalledTimes(1);
  expect(alert).toHaveBeenCalledTimes(1);
});
