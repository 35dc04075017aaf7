import { getPatientAllAppointments } from '../consultations/appointmentQueries.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { labTests } from '../labTests/index.ts';
import { ordersOf } from './orders.ts';
import { orderRecord } from './orderRecord.ts';

const most = 2;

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
    response: [
      {
        diagnostics: labTestOrders ?? { ordersList: [] },
        medicines: {
          medicineOrdersList: ordersOf(account, id)
            .slice(0, most)
            .map((order) => orderRecord(context, order)),
        },
        appointments,
      },
    ],
  };
}

type Path = { path: string; type?: 'ARRAY'; arrayCondition?: object; arrayPath?: string };

/** For each of the statuses, the date that stands at a path of the order. */
const dates = (statuses: string[], path: Path) =>
  Object.fromEntries(
    statuses.map((status) => [status, { dataToDisplay: { operation: 'NONE', dataPaths: [path] } }]),
  );

const delivered: Path = {
  path: 'medicineOrdersStatus',
  type: 'ARRAY',
  arrayCondition: { key: 'orderStatus', value: 'DELIVERED' },
  arrayPath: 'statusDate',
};
const none: Path = { path: '' };

const arriving = [
  'CONSULT_PENDING',
  'CONSULT_COMPLETED',
  'ORDER_INITIATED',
  'ORDER_PLACED',
  'ORDER_VERIFIED',
  'ORDER_BILLED',
  'PRESCRIPTION_UPLOADED',
  'SHIPPED',
  'OUT_FOR_DELIVERY',
  'READY_AT_STORE',
];
const arrived = ['DELIVERED', 'RETURN_REQUEST_CREATED', 'RVP_ASSIGNED', 'RETURN_PICKUP'];
const unpaid = ['PAYMENT_PENDING', 'PAYMENT_FAILED', 'PAYMENT_ABORTED'];

/** Which date of an order matters at its status. At any other it is that of the order, visit or appointment. */
export const getOrderStatusCategories = () => ({
  pharmacy: {
    ...dates(arriving, { path: 'orderTat' }),
    ...dates(arrived, delivered),
    ...dates(unpaid, none),
  },
  diagnostics: {
    ...dates(['PHLEBO_COMPLETED', 'SAMPLE_SUBMITTED', 'PARTIAL_ORDER_COMPLETED'], {
      path: 'attributesObj.expectedReportGenerationTime',
    }),
    ...dates(['SAMPLE_REJECTED_IN_LAB', 'ORDER_RESCHEDULED', 'ORDER_CANCELLED', 'PAYMENT_FAILED'], none),
  },
  consult: {},
});
