/*
 * Loads medicines, lab tests, appointments and the status categories side by side for the selected
 * patient. Each has its own load, so one that fails leaves the others usable. The lists are
 * brought to one record shape, with a line of business and a `createdDate`, which lets `of` return
 * a single line or merge them all by date. One waiting state covers all four loads.
 */
import { AppRoutes } from '@/common/routes';
import {
  withLineOfBusiness,
  type OrderRecord,
  type StatusCategories,
} from '@/components/shared/help/records';
import { useWaiting } from '@/components/ui/useWaiting';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENT_ALL_APPOINTMENTS_FOR_HELP } from '@/graphql/documents/help/appointments';
import { GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE } from '@/graphql/documents/labTests/orders';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { newestFirst } from '../shared/months';
import { askForStatuses } from '../shared/topics';
import { orderUnits, type OrderUnit } from '../shared/units';

const MOST_APPOINTMENTS = 60;

/** All that the selected patient has ordered and booked, by line of business or together. */
export function useOrderLists(known: StatusCategories | null | undefined) {
  const client = useClient();
  // Without a patient the id is an empty string, which serves as the key of the loads and below
  // keeps the waiting state off.
  const { id: patientId = '', mobileNumber } = useCurrentPatient() ?? {};
  // Once a visit, and after a change such as the cancellation of an order.
  const ofPatient = { key: patientId, isLive: true, isOnce: true, onFailure: () => handleGraphQlError() };

  const medicines = useLoad(
    `${AppRoutes.YourOrdersScene}_fetchOrders`,
    async () => {
      const variables = { patientId };
      const { data } = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables });
      return withLineOfBusiness(
        data.getMedicineOrdersOMSList?.medicineOrdersList,
        orderUnits.medicines.label,
      );
    },
    ofPatient,
  );
  const labTests = useLoad(
    `${AppRoutes.YourOrdersTest}_fetchOrders`,
    async () => {
      // This list is asked for by mobile number, while the other two go by the patient's id. The
      // load is still keyed by patient like the rest.
      const query = GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE;
      const { data } = await client.query({ query, variables: { mobileNumber } });
      return withLineOfBusiness(data.getDiagnosticOrdersListByMobile?.ordersList, orderUnits.lab_tests.label);
    },
    ofPatient,
  );
  const appointments = useLoad(
    `${AppRoutes.YourOrdersTest}_fetchOrders`,
    async () => {
      const query = GET_PATIENT_ALL_APPOINTMENTS_FOR_HELP;
      const variables = { patientId, limit: MOST_APPOINTMENTS };
      const { data } = await client.query({ query, variables });
      const booked = withLineOfBusiness(
        data.getPatientAllAppointments?.appointments,
        orderUnits.doctor_appointments.label,
      );
      // The date of the visit takes the place of `createdDate`, so sorting and month headings go
      // by it. An appointment booked in March for 5 April stands under April.
      return booked.map((one) => ({ ...one, createdDate: one.appointmentDateTime }));
    },
    ofPatient,
  );
  // The statuses tell which date of an order the lists show.
  const statuses = useLoad(
    'getOrderStatusCategories',
    async () => known ?? askForStatuses(client),
    ofPatient,
  );

  // The keys are the `OrderUnit` values, so `of` can look a list up by the unit of a tab.
  const lists = { medicines, lab_tests: labTests, doctor_appointments: appointments };
  const all = [medicines, labTests, appointments];

  // The statuses count here, but not in `of`: orders can be listed before the statuses have
  // arrived.
  useWaiting(patientId !== '' && [...all, statuses].some(({ state }) => state === 'loading'));

  return {
    statuses: statuses.answer,
    of(unit?: OrderUnit): OrderRecord[] {
      // A single line does not wait for the others. While it loads, or if it has failed without an
      // answer, it is an empty list.
      if (unit) return lists[unit].answer ?? [];
      // Those of all lines show at once, not each pushing the others down as it comes.
      if (all.some(({ state }) => state === 'loading')) return [];
      // A list that failed adds nothing, so if the lab tests fail, the medicines and appointments
      // still show. Sorting comes after the merge, because the lists are joined one behind the
      // other.
      const orders = all.flatMap(({ answer }): OrderRecord[] => answer ?? []);
      return newestFirst(orders, ({ createdDate }) => createdDate);
    },
  };
}
