/*
 * Opens the confirmation while the order's details cannot be fetched, and checks that it still
 * confirms but shows no details.
 */
import { screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { disturb } from '../../../../../jest/showScreen';
import { startWith } from '../../patients/testFrame';
import { PrescriptionOrderConfirmed } from './PrescriptionOrderConfirmed';

test('makes up nothing about an order that cannot be read', async () => {
  disturb('getDiagnosticOrderDetails', 'noConnection');
  const app = await startWith('9805100034', { PrescriptionOrderConfirmed }, [], []);
  await app.open(AppRoutes.PrescriptionOrderConfirmed, { orderId: ['unknown'] });
  await screen.findByText('Prescription Uploaded Successfully');
  expect(screen.queryByText(/Ordered on|Order Details/)).toBeNull();
  // My orders must be fetched anew even so, because the order exists whether or not its details
  // could be read.
  expect(app.cart().refreshMyOrders).toBe(true);
});
