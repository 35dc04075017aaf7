import { AppRoutes } from '@/common/routes';
import { withLineOfBusiness, type OrderRecord } from '@/components/shared/help/records';
import { AppConfig } from '@/config/AppConfig';
import type { GET_RECENT_ORDERS } from '@/graphql/documents/pharmacy/orders';
import type { ResultOf } from '@/graphql/graphql';
import { hasOrders, orderUnits } from '../shared/units';

const { medicines, lab_tests, doctor_appointments } = orderUnits;

/** The latest orders of all lines of business, each with the mark of its own. */
export function recentOrdersIn(data: ResultOf<typeof GET_RECENT_ORDERS>): OrderRecord[] {
  const latest = data.getRecentOrders?.response?.[0];
  return [
    ...withLineOfBusiness(latest?.medicines?.medicineOrdersList, medicines.label),
    ...withLineOfBusiness(latest?.diagnostics?.ordersList, lab_tests.label),
    ...withLineOfBusiness(latest?.appointments?.appointments, doctor_appointments.label),
  ];
}

/** Where a topic leads: to the orders that it may be about, or straight to its issues. */
export function routeOf(codeKey: string | null | undefined) {
  if (hasOrders(codeKey)) return AppRoutes.MyOrdersHelpScreen;
  const { consult, diagnostic } = AppConfig.Configuration.HELP_SECTION_CUSTOM_QUERIES;
  if (codeKey === consult) return AppRoutes.NeedHelpConsultOrder;
  return codeKey === diagnostic ? AppRoutes.NeedHelpDiagnosticsOrder : AppRoutes.NeedHelpQueryDetails;
}
