import { getPatientAllAppointments } from '../consultations/appointmentQueries.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { labTests } from '../labTests/index.ts';
import { ordersOf } from './orders.ts';
import { orderRecord } from './orderRecord.ts';

const most = 10;

/** The latest of what a person ordered in every line of business. The other domains answer for their own. */
export async function getRecentOrders(_: unknown, { patientId }: { patientId: string }, context: Context) {
  const { id } = ownPerson(context, patientId);
  const page = { patientId: id, limit: most, offset: 0 };
  const account = signedIn(context);
  const labTestOrders = await labTests.Query?.getDiagnosticOrdersListByMobile?.(
    null,
    { ...page, mobileNumber: account.mobile, paginated: true },
    context,
  );
  const appointments = getPatientAllAppointments(null, { ...page, patientMobile: account.mobile }, context);
  return {
    response: {
      diagnostics: labTestOrders ?? { ordersList: [] },
      medicines: {
        medicineOrdersList: ordersOf(account, id)
          .slice(0, most)
          .map((order) => orderRecord(context, order)),
      },
      appointments,
    },
  };
}

/** Which date of an order stands beside its status: that of the status itself, else when it was placed. */
const ownDate = (status: string) => [
  status,
  {
    dataToDisplay: {
      operation: 'NONE',
      dataPaths: [
        {
          path: 'medicineOrdersStatus',
          type: 'ARRAY',
          arrayCondition: { key: 'orderStatus', value: status },
          arrayPath: 'statusDate',
        },
      ],
    },
    fallbackDataToDisplay: { operation: 'NONE', dataPaths: [{ path: 'createdDate' }] },
  },
];
const field = (path: string) => (status: string) => [
  status,
  {
    dataToDisplay: { operation: 'NONE', dataPaths: [{ path }] },
    fallbackDataToDisplay: { operation: 'NONE', dataPaths: [{ path: 'createdDate' }] },
  },
];

const arriving = [
  'ORDER_PLACED',
  'ORDER_VERIFIED',
  'PRESCRIPTION_VERIFIED',
  'ORDER_BILLED',
  'OUT_FOR_DELIVERY',
];
const over = ['DELIVERED', 'CANCELLED', 'CANCEL_REQUEST', 'PAYMENT_FAILED', 'ON_HOLD', 'PURCHASED_IN_STORE'];

export const getOrderStatusCategories = () => ({
  pharmacy: Object.fromEntries([...arriving.map(field('orderTat')), ...over.map(ownDate)]),
  diagnostics: Object.fromEntries(
    ['ORDER_INITIATED', 'PICKUP_REQUESTED', 'PICKUP_CONFIRMED', 'ORDER_COMPLETED', 'ORDER_CANCELLED'].map(
      field('slotDateTimeInUTC'),
    ),
  ),
  consult: Object.fromEntries(
    ['PENDING', 'IN_PROGRESS', 'COMPLETED', 'CANCELLED'].map(field('appointmentDateTime')),
  ),
});
