/*
 * Lists the patient's appointments as cards and leads from one of them, or from none, to the
 * issues to choose from. `usePatientOrders` runs the query for a patient, `OrderPicker` draws the
 * result, and both ways on go through `openIssues`.
 */
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENT_ALL_APPOINTMENTS_FOR_HELP } from '@/graphql/documents/help/appointments';
import { orderUnits } from '../../shared/units';
import { OrderPicker } from '../parts/OrderPicker';
import { usePatientOrders } from '../parts/usePatientOrders';
import { useWayOn } from '../parts/useWayOn';
import { ConsultCard } from './ConsultCard';
import { consultsIn, type Consult } from './model';

/**
 * The same label heads the page and marks the order handed on, so the two agree.
 */
const { label } = orderUnits.doctor_appointments;

/** Lets the user pick the appointment that help is about, or go on without one. */
export function NeedHelpConsultOrder() {
  const client = useClient();
  const { navigation, openIssues } = useWayOn('doctor_appointments');
  // The patient's id comes in as an argument, so the query follows the patient that the hook loads
  // for.
  const list = usePatientOrders(async (patientId) => {
    const query = GET_PATIENT_ALL_APPOINTMENTS_FOR_HELP;
    return consultsIn((await client.query({ query, variables: { patientId } })).data);
  });
  // The record gets the fields that an order of any line carries: `BU`, and a `createdDate` taken
  // from the time of the visit, as in the list of all orders.
  const openHelp = (consult: Consult) =>
    openIssues({
      isOrderRelatedIssue: true,
      isConsult: true,
      orderId: consult.displayId,
      orderDetail: { ...consult, BU: label, createdDate: consult.appointmentDateTime },
    });
  return (
    <OrderPicker
      title={label.toUpperCase()}
      caption={general.recentConsults}
      list={list}
      keyOf={({ displayId }) => String(displayId)}
      renderOrder={(consult) => <ConsultCard consult={consult} onPressHelp={() => openHelp(consult)} />}
      more={{ title: general.chooseFromPreviousConsults }}
      failureNote={general.ifYourConsultTransactionFailed}
      other={{
        title: general.otherIssueNotMyConsults,
        // `isConsult` stays true without an appointment, so the next step still knows the line of
        // business. No `orderId` or `orderDetail` goes along.
        onPress: () => openIssues({ isOrderRelatedIssue: false, isConsult: true }),
      }}
      onPressBack={() => navigation.goBack()}
    />
  );
}
