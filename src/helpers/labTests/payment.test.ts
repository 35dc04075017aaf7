/*
 * Takes one booked order through its life with the payment helper: a visit that ends too early, a
 * double tap, the handover to the payment screen and a refusal after cancelling. The steps build
 * on each other, since the count of `navigate` calls runs on to the end. A second test covers the
 * payment options of a city.
 */
import { Alert } from 'react-native';
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import { diagnosticCancelOrder, getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { labTestBuyer, labTests } from '../../../jest/labTestBuyer';
import { getDiagnosticCityLevelPaymentOptions, navigateToPayment } from './payment';

const mobile = '9717400091';

test('an order that waits for cash can be paid online, once and by its customer, until it is cancelled', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const { client, book } = await labTestBuyer(mobile);
  const { paymentId, amount, orders } = await book([labTests.sugar]);
  const navigation = { navigate: jest.fn(), isFocused: jest.fn(() => true) };
  const order = { displayId: orders[0]?.displayId };
  const pay = () =>
    navigateToPayment(client, { paymentOrderId: paymentId, navigation, order, source: 'Home page' });

  // The first call finds the screen left once the order has loaded, so it must stop before it
  // navigates.
  navigation.isFocused.mockReturnValueOnce(false);
  await pay();
  expect(navigation.navigate).not.toHaveBeenCalled();
  // The first call sets its flag before it waits for anything, so the second returns at once and a
  // single navigation is recorded.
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

  const { data } = await getDiagnosticsOrder(client, mobile, 1, 1);
  const patientId = data.getDiagnosticOrdersListByMobile?.ordersList?.[0]?.patientId;
  await diagnosticCancelOrder(client, { patientId, orderIds: [orders[0]?.id ?? ''], reason: 'Travelling' });
  await pay();
  // The one call is still that from before the cancellation; the refusal shows an alert instead.
  expect(navigation.navigate).toHaveBeenCalledTimes(1);
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a city that is not listed takes what the two switches say', () => {
  // The settings are shared by everything that reads `AppConfig`, so a copy is kept and put back
  // at the end.
  const before = { ...AppConfig.Configuration };
  updateAppConfig('DIAGNOSTICS_CITY_LEVEL_PAYMENT_OPTION', [{ cityId: '9', prepaid: true, cod: false }]);
  updateAppConfig('Enable_Diagnostics_Prepaid', false);
  expect(getDiagnosticCityLevelPaymentOptions(9)).toEqual({ prepaid: true, cod: false });
  // City 10 is not listed: `prepaid` is the switch turned off above, `cod` the one left as it was.
  expect(getDiagnosticCityLevelPaymentOptions('10')).toEqual({ prepaid: false, cod: true });
  Object.assign(AppConfig.Configuration, before);
});
