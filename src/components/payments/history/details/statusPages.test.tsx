/*
 * Checks which next step follows from an order's payment, and what the payment and refund pages
 * show for it. Small builders make orders that carry just the fields under test. The first table
 * calls wayOnFrom directly, without rendering. The other tests mount one page in a navigator
 * through show, then read its texts or press its button.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { opened, Opened } from '@/components/consultations/doctors/testFrame';
import { cleverTap } from '@/platform/analytics';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { showTo } from '../../../../../jest/showScreen';
import type { ConsultOrder, MedicineOrder } from '../paymentRecord';
import { ConsultPaymentScreen } from './ConsultPaymentScreen';
import { PaymentStatusScreen } from './PaymentStatusScreen';
import { RefundStatus } from './RefundStatus';
import { wayOnFrom } from '../wayOn';

const Stack = createNativeStackNavigator();
const pages = { ConsultPaymentScreen, PaymentStatusScreen, RefundStatus };

/**
 * Registers the page under test first, so the stack opens on it with the given params. The Consult
 * route is registered as well, since the button of a paid consultation has to find a screen to go
 * to.
 */
const show = (mobile: string, name: keyof typeof pages, params: object) =>
  showTo(mobile, () => (
    <ConsultDataProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={name} component={pages[name]} initialParams={params} />
        <Stack.Screen name={AppRoutes.Consult} component={Opened} />
      </Stack.Navigator>
    </ConsultDataProvider>
  ));

const paid = (paymentStatus: string, more: object = {}) => ({ paymentStatus, amountPaid: 499, ...more });
/**
 * 3,600,000 ms is 60 × 60 × 1000, one hour after this module loads, so the default appointment
 * lies ahead whenever the tests run.
 */
const inAnHour = new Date(Date.now() + 3_600_000).toISOString();
/**
 * The literal 'consult' must stay narrow to match the PaidOrder union; without "as const" it would
 * widen to string. The cast on item lets it leave out fields of ConsultOrder.
 */
const consult = (payment: object, paymentStatus?: string, appointmentDateTime = inAnHour) => ({
  paymentFor: 'consult' as const,
  item: {
    orderType: 'CONSULT',
    appointmentType: 'ONLINE',
    appointmentDateTime,
    PaymentOrders: payment,
  } as ConsultOrder,
  paymentStatus,
});
/**
 * Medicine orders hold their payments in a list, unlike the single object under PaymentOrders of a
 * consultation.
 */
const medicines = (payment: object) => ({
  paymentFor: 'pharmacy' as const,
  item: { orderAutoId: 7, medicineOrderPayments: [payment] } as MedicineOrder,
});

test.each([
  [consult(paid('TXN_FAILURE')), 'TRY AGAIN', AppRoutes.ConsultHomeScreen],
  [consult(paid('TXN_SUCCESS')), 'GO TO CONSULT ROOM', AppRoutes.Consult],
  [consult(paid('TXN_SUCCESS'), '', '2026-01-05T09:00:00Z'), 'VIEW CONSULT DETAILS', AppRoutes.Consult],
  [consult(paid('TXN_SUCCESS'), 'TXN_REFUND'), 'GO TO HOME', AppRoutes.TabBar],
  [consult(paid('PENDING')), 'GO TO HOME', AppRoutes.TabBar],
  [medicines(paid('TXN_FAILURE')), 'TRY AGAIN', AppRoutes.PharmacyCart],
  [medicines(paid('TXN_SUCCESS')), 'TRACK ORDER', AppRoutes.OrderDetailsScene],
  [medicines(paid('COD_COMPLETE')), 'GO TO HOME', AppRoutes.TabBar],
  [medicines(paid('AUTO_FAILED')), 'GO TO HOME', AppRoutes.TabBar],
])('%j goes on with %s', (order, title, route) => {
  expect(wayOnFrom(order)).toMatchObject({ title, route });
});

test('a paid consultation offers its invoice and leads to its room', async () => {
  const reported = jest.spyOn(cleverTap, 'event');
  const item = {
    ...consult(paid('TXN_SUCCESS', { paymentRefId: 'VC77' })).item,
    displayId: 77,
    doctor: { name: 'Dr. Meera Iyer' },
  };
  await show('9816301711', 'ConsultPaymentScreen', { item, paymentFor: 'consult', patientId: 'P' });
  screen.getByText(' Payment Successful');
  screen.getByText('VC77');
  screen.getByText('EMAIL INVOICE');
  screen.getByText(/^Online Consultation,/);
  screen.getByText('Know About Your Consultation');
  // Forgets what was reported while the page opened, so that the calls checked below come from the
  // press.
  reported.mockClear();
  await fireEvent.press(screen.getByText('GO TO CONSULT ROOM'));
  expect(opened).toHaveBeenCalledWith(AppRoutes.Consult, undefined);
  // Events whose names do not start with 'Consult ' are ignored; of the rest, both the number and
  // the order must match.
  expect(reported.mock.calls.filter(([name]) => name.startsWith('Consult '))).toEqual([
    ['Consult Active appointments', expect.objectContaining({ 'Package holder': 'No' })],
    ['Consult go to consult room clicked', expect.objectContaining({ 'Display ID': 77 })],
  ]);
});

test.each([
  ['COD_COMPLETE', 'PAY IN CASH', 'pay when you get your order'],
  ['AUTO_FAILED', 'PAYMENT FAILED', 'get the refund in 1-7 working days'],
  ['PENDING', 'PAYMENT PENDING', 'in progress'],
])('one page tells one status: %s', async (status, title, note) => {
  await show('9816301712', 'PaymentStatusScreen', medicines(paid(status)));
  screen.getByText(title);
  // The query returns null instead of throwing when there is no note, which leaves told undefined
  // for the checks below.
  const told = screen.queryByTestId('note')?.props.children as string | undefined;
  expect(told ?? '').toContain(note);
  // Containing an empty string is always true, so a row that expects no note would be checked by
  // this line alone.
  expect(Boolean(told)).toBe(Boolean(note));
});

test('a refund that is under way is not called done', async () => {
  // Has no refundId, which is why the reference is expected to read '--'.
  const refund = { orderAutoId: 7, refundAmount: 90, refundStatus: 'REFUND_REQUEST_RAISED' };
  await show('9816301713', 'RefundStatus', refund);
  screen.getByText('REFUND INITIATED');
  screen.getByText('₹ 90');
  expect(screen.getByTestId('refundReference')).toHaveTextContent('--');
});
