import type { OrderRecord } from '@/components/shared/help/records';
import { HELP_TICKET_REQUEST_TYPE } from '@/graphql/enums/help';
import { getBuWiseOrderIdNumber } from '@/helpers/help/orders';
import { orderUnits } from '../shared/units';

type Text = string | null | undefined;

const { CONSULT, DIAGNOSTICS, PHARMACY } = HELP_TICKET_REQUEST_TYPE;
const requestTypes = new Map<Text, (typeof HELP_TICKET_REQUEST_TYPE)[keyof typeof HELP_TICKET_REQUEST_TYPE]>([
  ['lab_tests', DIAGNOSTICS],
  [orderUnits.lab_tests.label, DIAGNOSTICS],
  ['doctor_appointments', CONSULT],
  [orderUnits.doctor_appointments.label, CONSULT],
]);

/**
 * The order as the back end wants it named in an enquiry. A screen that has no record of it may still know its
 * number and its line of business.
 */
export function enquiredOrder(order: OrderRecord | undefined, unit?: Text, orderId?: string | number | null) {
  const BU = order?.BU ?? undefined;
  const number = order ? getBuWiseOrderIdNumber(BU, order) : orderId;
  return {
    orderId: Number(number) || 0,
    ...(order?.billNumber &&
      BU === orderUnits.medicines.label &&
      order.currentStatus === 'PURCHASED_IN_STORE' && { billNumber: order.billNumber }),
    orderType: requestTypes.get(BU || (number ? unit : undefined)) ?? PHARMACY,
  };
}

/** The line of business as the help desk knows it. */
export const enquiryCategory = (name: Text) =>
  name === orderUnits.doctor_appointments.name ? orderUnits.doctor_appointments.label : (name ?? '');
