import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { cleverTap } from '@/platform/analytics';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { showTo } from '../../../../jest/showScreen';
import { opened, Opened } from '../../../../jest/opened';
import { ConsultPaymentScreen } from './ConsultPaymentScreen';

const Stack = createNativeStackNavigator();

test('a paid consultation offers its invoice and leads to its room', async () => {
  const reported = jest.spyOn(cleverTap, 'event');
  const item = {
    orderType: 'CONSULT',
    appointmentType: 'ONLINE',
    appointmentDateTime: new Date(Date.now() + 3_600_000).toISOString(),
    PaymentOrders: { paymentStatus: 'TXN_SUCCESS', amountPaid: 499, paymentRefId: 'VC77' },
    displayId: 77,
    doctor: { name: 'Dr. Meera Iyer' },
  };
  await showTo('9816301711', () => (
    <ConsultDataProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name={AppRoutes.ConsultPaymentScreen}
          component={ConsultPaymentScreen}
          initialParams={{ item, patientId: 'P' }}
        />
        <Stack.Screen name={AppRoutes.Consult} component={Opened} />
      </Stack.Navigator>
    </ConsultDataProvider>
  ));
  screen.getByText('Payment Successful');
  screen.getByText('VC77');
  screen.getByText('EMAIL INVOICE');
  screen.getByText(/^Online Consultation,/);
  screen.getByText('Know About Your Consultation');
  reported.mockClear();
  await fireEvent.press(screen.getByText('GO TO CONSULT ROOM'));
  expect(opened).toHaveBeenCalledWith(AppRoutes.Consult, undefined);
  expect(reported.mock.calls.filter(([name]) => name.startsWith('Consult '))).toEqual([
    ['Consult Active appointments', expect.objectContaining({ 'Package holder': 'No' })],
    ['Consult go to consult room clicked', expect.objectContaining({ 'Display ID': 77 })],
  ]);
});
