/*
 * Lists the newest prescriptions of an account that name lab tests, each with its case sheet and
 * the number of orders that followed it. Appointments are filtered, sorted and cut first, so
 * records are built just for those that are returned. Tests are tied to the catalogue and to
 * ordered items by exact name.
 */
import { caseSheetRecord, findingsOf } from '../consultations/appointmentRecords.ts';
import { appointmentsOf } from '../consultations/appointments.ts';
import { isOnBadDay, nameOf } from '../core/accounts.ts';
import { originOf, ownMobile, type Context } from '../core/context.ts';
import { genderCode } from './itemRecords.ts';
import { items } from './items.ts';
import { ordersOf } from './orders.ts';

type Arguments = { mobileNumber: string; limit: number };

/** The latest prescriptions of doctors that name lab tests. */
export function getPatientLatestPrescriptions(
  _: unknown,
  { mobileNumber, limit }: Arguments,
  context: Context,
) {
  const account = ownMobile(context, mobileNumber);
  // A negative limit counts as 0, because slice would otherwise take it as a count from the end
  // and return nearly everything.
  return appointmentsOf(account)
    .filter((appointment) => appointment.caseSheet && findingsOf(appointment).tests?.length)
    .toSorted((a, b) => b.at - a.at)
    .slice(0, Math.max(0, limit))
    .map((appointment, index) => {
      const { doctor, patient, caseSheet } = appointment;
      // The filter above lets through only appointments with a case sheet, and the assertions here
      // and two lines below rely on it.
      const sheet = caseSheetRecord(originOf(context), appointment)!;
      const { tests = [] } = findingsOf(appointment);
      // Only orders of the same patient placed after the case sheet can answer it. Of these, an
      // order with two of the named tests still counts once.
      const since = ordersOf(account, patient.id).filter(({ createdAt }) => createdAt > caseSheet!.at);
      return {
        doctorName: doctor.name,
        doctorCredentials: doctor.qualification,
        patientName: nameOf(patient),
        prescriptionDateTime: sheet.prescriptionGeneratedDate,
        numberOfTests: tests.length,
        orderCount: since.filter(({ lines }) =>
          lines.some(({ item }) => tests.some(({ itemname }) => itemname === item.name)),
        ).length,
        caseSheet: {
          id: sheet.id,
          patientId: patient.id,
          // On a bad day the document of the newest has not been stored.
          blobName: index === 0 && isOnBadDay(account) ? '' : sheet.blobName,
          diagnosticPrescription: tests.map((test) => {
            // A test whose name is not in the catalogue stays in the list, with itemId and gender
            // undefined.
            const item = items.find(({ name }) => name === test.itemname);
            return { ...test, itemId: item?.id, gender: item && genderCode(item) };
          }),
        },
      };
    });
}
