/*
 * Checks the payment page for both kinds of order: a consultation written out by hand, and a
 * membership that is bought, paid and read back by a query. Opened stands in for the consult room,
 * so a test can see that the button leads there.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { cleverTap } from '@/platform/analytics';
import { CONSULT_ORDER_PAYMENT_DETAILS } from '@/graphql/documents/payments/history';
import { planPaymentOf } from '@/components/shared/payment/records/paymentRecord';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { handedToBank } from '../../../../jest/lateBank';
import { planBuyer } from '../../../../jest/planBuyer';
import { showTo } from '../../../../jest/showScreen';
import { opened, Opened } from '../../../../jest/opened';
import { ConsultPaymentScreen } from './ConsultPaymentScreen';

const Stack = createNativeStackNavigator();

const show = (mobile: string, params: object) =>
  showTo(mobile, () => (
    <ConsultDataProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name={AppRoutes.ConsultPaymentScreen}
          component={ConsultPaymentScreen}
          initialParams={params}
        />
        <Stack.Screen name={AppRoutes.Consult} component={Opened} />
      </Stack.Navigator>
    </ConsultDataProvider>
  ));

test('a paid consultation offers its invoice and leads to its room', async () => {
  const reported = jest.spyOn(cleverTap, 'event');
  // The appointment lies one hour ahead, 3,600,000 ms from now, so it is still to come whenever
  // the test runs.
  const item = {
    orderType: 'CONSULT',
    appointmentType: 'ONLINE',
    appointmentDateTime: new Date(Date.now() + 3_600_000).toISOString(),
    PaymentOrders: { paymentStatus: 'TXN_SUCCESS', amountPaid: 499, paymentRefId: 'VC77' },
    displayId: 77,
    doctor: { name: 'Dr. Meera Iyer' },
  };
  await show('9816301711', { item, patientId: 'P' });
  screen.getByText('Payment Successful');
  screen.getByText('VC77');
  screen.getByText('EMAIL INVOICE');
  screen.getByText(/^Online Consultation,/);
  screen.getByText('Know About Your Consultation');
  // Forgets the events sent while the page opened, so that only those of the press are compared.
  reported.mockClear();
  await fireEvent.press(screen.getByText('GO TO CONSULT ROOM'));
  expect(opened).toHaveBeenCalledWith(AppRoutes.Consult, undefined);
  // Names that do not begin with 'Consult ' are left out; among the rest both the number and the
  // order of events must match.
  expect(reported.mock.calls.filter(([name]) => name.startsWith('Consult '))).toEqual([
    ['Consult Active appointments', expect.objectContaining({ 'Package holder': 'No' })],
    ['Consult go to consult room clicked', expect.objectContaining({ 'Display ID': 77 })],
  ]);
});

test('a bought membership names its order, and has its invoice', async () => {
  const mobile = '9716301712';
  const { client, patientId, buy, begin } = await planBuyer(mobile);
  const paymentId = await buy();
  await begin(paymentId);
  // The order of steps counts: the purchase gives the payment id, the payment is begun, and only
  // then can the bank report success. The query below must follow, to find the order paid.
  await (
    await handedToBank(client, paymentId)
  )('SUCCESS');
  const variables = { patientId, pageNo: 1, pageSize: 8 };
  const { data } = await client.query({ query: CONSULT_ORDER_PAYMENT_DETAILS, variables });
  // A bought plan comes in the same list as the appointments.
  const [item] = data.consultOrders!.appointments!;
  const invoice = await (await fetch(planPaymentOf(item!).invoice_url!)).text();
  expect(invoice).toMatch(/Paid Online: .*199/);
  await show(mobile, { item, patientId });
  // For a plan the page shows the order_id of the subscription, not the displayId of a
  // consultation.
  expect(screen.getByText(`Order ID: +91${mobile}-orvana-3`)).toBeOnTheScreen();
});
