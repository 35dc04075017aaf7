/*
 * Gathers what the doctor of the open room has prescribed and offers two actions, one for the
 * medicines and one for the tests. Both are built from the room's case sheets on each render and
 * passed to the shared ordering hook, together with an `EPrescription` that describes the
 * appointment. The two flags tell the caller whether there is anything to order; analytics events
 * are posted along the way.
 */
import { AppRoutes } from '@/common/routes';
import { medicinesOf } from '@/components/shared/prescriptions/ordering/model';
import { usePrescriptionOrders } from '@/components/shared/prescriptions/ordering/usePrescriptionOrders';
import { useWaiting } from '@/components/ui/useWaiting';
import { AppConfig } from '@/config/AppConfig';
import { postPrescOrderClickEvent } from '@/helpers/analytics/consultEvents';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { followUpChatDaysCaseSheet } from '@/helpers/consultations/appointments';
import { dateFormatterDDMM } from '@/helpers/dates';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import { useAllCurrentPatients } from '@/providers/patients';
import { useOpenRoom } from '../core/context';

/** Orders what the doctor of this room has prescribed. */
export function useRoomOrders() {
  const { appointment, patient, state } = useOpenRoom().room;
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const orders = usePrescriptionOrders({
    route: AppRoutes.ChatRoom,
    cartFailure: 'ChatRoom_onAddToCart',
    uploadSource: 'Consult Room',
  });
  useWaiting(orders.isBusy);

  const sheets = (state.caseSheets ?? []).filter((sheet) => sheet !== null);
  const latest = followUpChatDaysCaseSheet(sheets)?.[0];
  // Medicines and tests are looked up separately, so they may come from different sheets. If the
  // latest sheet has tests but null for medicines, the tests are its own and the medicines come
  // from the first sheet that has some.
  const medicines =
    latest?.medicinePrescription ?? sheets.find((sheet) => sheet.medicinePrescription)?.medicinePrescription;
  const tests =
    latest?.diagnosticPrescription ??
    sheets.find((sheet) => sheet.diagnosticPrescription)?.diagnosticPrescription;

  // The member of the family whom the appointment is for. Undefined while the family does not
  // contain that id, hence the fallbacks below.
  const owner = family.find(({ id }) => id === appointment.patientId);
  // Unlike the `??` above, `||` also passes over an empty name.
  const blobName = latest?.blobName || sheets[0]?.blobName;
  const prescription: EPrescription = {
    id: appointment.id,
    date: dateFormatterDDMM(appointment.appointmentDateTime, 'DD MMM YYYY'),
    doctorName: appointment.doctorInfo.displayName ?? '',
    forPatient: owner?.firstName ?? '',
    uhid: owner?.uhid,
    patientId: appointment.patientId,
    medicines: '',
    uploadedUrl: blobName ? AppConfig.Configuration.DOCUMENT_BASE_URL + blobName : '',
  };
  const patientEventAttributes = {
    'Patient UHID': patient?.uhid,
    'Mobile Number': patient?.mobileNumber,
    'Customer ID': patient?.id,
  };

  return {
    hasMedicines: Boolean(medicines),
    hasTests: Boolean(tests),
    orderMedicines() {
      postPrescOrderClickEvent(CleverTapEventName.Consult_Order_Meds_In_Consult_Room, owner, appointment);
      orders.orderMedicines({ ...prescription, appointmentId: appointment.id }, medicines);
      // A second event, posted when the medicines could not all be matched as complete; it is
      // marked 'Non-Cart'.
      if (!medicinesOf(medicines).isComplete)
        postCleverTapEvent(CleverTapEventName.CONSULT_ORDER_MEDICINES_IN_CHATROOM_CLICKED, {
          ...patientEventAttributes,
          'Order Type': 'Non-Cart',
          'Patient name': nameOf(patient),
          'Patient age': roundedAge(patient),
        });
    },
    bookTests() {
      postCleverTapEvent(CleverTapEventName.CONSULT_BOOK_TESTS_IN_CHATROOM, patientEventAttributes);
      postPrescOrderClickEvent(CleverTapEventName.Consult_Order_Tests_In_Consult_Room, owner, appointment);
      // Tests are ordered under the id of the case sheet, whereas medicines keep the id of the
      // appointment.
      void orders.orderTests(
        { ...prescription, id: latest?.id ?? sheets[0]?.id ?? '' },
        tests,
        appointment.patientId,
      );
    },
  };
}
