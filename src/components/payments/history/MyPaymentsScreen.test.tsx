/*
 * Checks the payments page inside a real stack navigator, and the builders of its cards without
 * any rendering. In the page tests the neighbouring routes are all drawn by one component, and the
 * `opened` mock tells which route was reached with which params. The last two tests pass plain
 * orders to the model functions and compare the cards that come back.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { disturb, showTo } from '../../../../jest/showScreen';
import { opened, Opened } from '../../../../jest/opened';
import type { Patient } from '@/providers/appCommonValues';
import type { ConsultOrder, MedicineOrder } from '@/components/shared/payment/records/paymentRecord';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { consultTransactions, medicineTransactions } from './model';
import { MyPaymentsScreen } from './MyPaymentsScreen';

const Stack = createNativeStackNavigator();
/**
 * Each route is registered in the stack, because navigating to a name that no navigator knows
 * opens nothing.
 */
const others = [AppRoutes.ConsultPaymentScreen, AppRoutes.PaymentStatusScreen, AppRoutes.MyAccount];

/**
 * The params become the initial params of the route, which is where the page reads them.
 */
const show = (mobile: string, params: object) =>
  showTo(mobile, () => (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={AppRoutes.MyPaymentsScreen} component={MyPaymentsScreen} initialParams={params} />
      {others.map((name) => (
        <Stack.Screen key={name} name={name} component={Opened} />
      ))}
    </Stack.Navigator>
  ));

// The mock is shared by the tests of this file, so without clearing it the count of calls would
// include those of earlier tests.
beforeEach(() => opened.mockClear());

test('clinic visits do not show, and the payment that a message tells of opens once, whoever is selected', async () => {
  const mobile = '9816301701';
  // The payments looked at belong to the spouse. The second visit passes the first patient's id
  // instead, yet expects the spouse's id in the opened route, so that id has to come from the
  // appointment that is sought.
  const { patients } = await pharmacyCustomer(mobile);
  const spouse = (patients as Patient[]).find(({ relation }) =>
    ['HUSBAND', 'WIFE'].includes(relation ?? ''),
  )!;
  const patientId = spouse.id;
  await show(mobile, { patientId });
  await screen.findAllByText('Online Consult');
  expect(screen.queryByText('Clinic Visit')).toBeNull();
  // The prefix 'transaction-' is 12 characters long, so 'transaction-77' leaves '77'.
  const ids = screen.getAllByTestId(/^transaction-/).map(({ props }) => props.testID.slice(12) as string);
  expect(ids).toHaveLength(2);
  // The first page is taken down so that what is opened next comes from the second one alone.
  await screen.unmount();

  // Somebody else is selected.
  await show(mobile, { patientId: patients[0]!.id, fromNotification: true, appointmentId: ids[1] });
  // Exactly one call is expected: the sought payment must not open again when the page renders
  // anew.
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(1));
  expect(opened).toHaveBeenCalledWith(
    AppRoutes.ConsultPaymentScreen,
    expect.objectContaining({
      status: 'TXN_REFUND',
      patientId,
      item: expect.objectContaining({ id: ids[1] }),
    }),
  );
});

test('a further page that fails leaves the list as it is, and is asked for again at its end', async () => {
  await show('9816301702', { isPharma: true });
  await screen.findAllByText('TRACK ORDER');
  // The set counts distinct ids, so rows that came twice would not pass for a further page.
  const count = () => new Set(screen.getAllByTestId(/^transaction-/).map(({ props }) => props.testID)).size;
  const before = count();
  // The alert is silenced and watched at once, as the failure of a further page must not raise
  // one.
  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  // The pattern picks the request for page 2, and the function that comes back lifts the failure
  // again.
  const reconnect = disturb('"pageNo":2', 'noConnection');
  await fireEvent(screen.getByTestId('transactions'), 'endReached');
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  expect(tell).not.toHaveBeenCalled();
  reconnect();
  await fireEvent(screen.getByTestId('transactions'), 'endReached');
  await waitFor(() => expect(count()).toBeGreaterThan(before));
});

test('without even a first page the user is told and back in the account', async () => {
  disturb('consultOrders', 'noConnection');
  await show('9816301703', {});
  await screen.findByText('Something went wrong, please try again after sometime');
  // The params are undefined because the page returns to the account by its route name alone.
  expect(opened).toHaveBeenCalledWith(AppRoutes.MyAccount, undefined);
});

const payment = { paymentStatus: 'TXN_SUCCESS', amountPaid: 499 };
/**
 * Each row of the table below is spread over this order, so a row names just the facts in which it
 * differs.
 */
const consult = { id: '1', orderType: 'CONSULT', appointmentType: 'ONLINE', doctor: { name: 'Meera Iyer' } };
const refund = [{ refundStatus: 'REFUND_REQUEST_RAISED' }];

// The match covers the fields a row names, and a field given as undefined must be undefined on the
// card. The failed row has a doctor whose name already begins with 'Dr. ', which the title must
// not double.
test.each<[string, object, object]>([
  ['paid', { PaymentOrders: payment }, { title: 'Dr. Meera Iyer', wayOn: { title: 'START CONSULTATION' } }],
  ['not told to be online', { appointmentType: null }, { title: 'Dr. Meera Iyer' }],
  [
    'failed',
    { PaymentOrders: { ...payment, paymentStatus: 'TXN_FAILURE' }, doctor: { name: 'Dr. Meera Iyer' } },
    { title: 'Dr. Meera Iyer', wayOn: { title: 'TRY AGAIN' } },
  ],
  [
    'cancelled',
    { PaymentOrders: { ...payment, refund }, status: 'CANCELLED' },
    { isCancelled: true, wayOn: undefined, notice: expect.stringContaining('has been initiated') },
  ],
  [
    'a plan',
    {
      orderType: 'SUBSCRIPTION',
      appointmentType: null,
      subscriptionOrderDetails: { group_plan: { name: 'Orvana Plan' }, payment_reference: payment },
    },
    { title: 'ORVANA PLAN', kind: undefined, wayOn: undefined, date: '--' },
  ],
])('the card of a consultation that is %s', (_name, facts, card) => {
  expect(consultTransactions([{ ...consult, ...facts } as ConsultOrder])).toMatchObject([card]);
});

test('cash orders can be tracked, and orders paid by credits alone do not show', () => {
  // The index serves as id and decides the amount: orders 0 and 1 paid 90, order 2 paid 0. Three
  // orders must therefore give two cards, as a matched array has to agree in length.
  const orders = ['COD_COMPLETE', 'PENDING', 'TXN_SUCCESS'].map((paymentStatus, at) => ({
    id: String(at),
    orderAutoId: at,
    medicineOrderPayments: [{ paymentStatus, amountPaid: at === 2 ? 0 : 90 }],
  }));
  expect(medicineTransactions(orders as MedicineOrder[])).toMatchObject([
    { title: 'Order No. - 0', wayOn: { title: 'TRACK ORDER', params: { orderAutoId: 0 } } },
    { wayOn: undefined },
  ]);
});
