/*
 * Turns an appointment into the records that queries return, and its findings into a case sheet
 * and the lines of a prescription document. The findings are not stored: findingsOf derives them
 * from the patient, the doctor's speciality and what the patient wrote, and each record and
 * document asks it anew. appointmentRecord and caseSheetRecord contain each other, so both hold
 * the other as a function that runs only when the field is asked for. Building a case sheet record
 * also offers its document under the file name that the record carries.
 */
import type { PrescriptionLine } from '../../demo/prescriptions.ts';
import { patientOf } from '../account/profiles.ts';
import { nameOf } from '../core/accounts.ts';
import { DAY, dayText } from '../core/dates.ts';
import { givenIn } from '../core/ledger.ts';
import { round } from '../core/money.ts';
import { paidFor, paymentStatus } from '../core/purchases.ts';
import { productOf } from '../pharmacy/catalogue.ts';
import { toPay, toPayAlong, type Appointment } from './appointments.ts';
import { doctorRecord } from './doctorRecords.ts';
import { findingsFor } from './findings.ts';
import { offerDocument } from '../core/documents.ts';
import { momentText } from './slots.ts';

/**
 * Before a case sheet exists there is no told, and the findings rest on the patient and the
 * speciality alone.
 */
export const findingsOf = ({ doctor, patient, caseSheet }: Appointment) =>
  findingsFor(patient, doctor.speciality.name, caseSheet?.told);

const medicineRecord = (line: PrescriptionLine) => {
  const product = productOf(line.product);
  // A line may name something that the catalogue lacks: it keeps its own wording as the name, with
  // an empty id and no externalId.
  return {
    id: product?.sku ?? '',
    externalId: product?.sku,
    medicineName: product?.name ?? line.product,
    genericName: product?.substance,
    includeGenericNameInPrescription: true,
    medicineFormTypes: line.unit === 'CREAM' ? 'GEL_LOTION_OINTMENT' : 'OTHERS',
    medicineUnit: line.unit,
    medicineDosage: line.dosage,
    medicineCustomDosage: line.customDosage,
    medicineCustomDetails: line.customDetails,
    medicineTimings: line.timings,
    medicineToBeTaken: line.food ? [line.food] : [],
    medicineFrequency: line.frequency,
    medicineInstructions: line.instructions ?? '',
    routeOfAdministration: line.unit === 'CREAM' ? 'TOPICALLY' : 'ORALLY',
    medicineConsumptionDuration: String(line.days),
    medicineConsumptionDurationInDays: line.days,
    medicineConsumptionDurationUnit: line.isOpenEnded ? 'TILL_NEXT_REVIEW' : 'DAYS',
  };
};

function prescription(appointment: Appointment) {
  const { doctor, patient, displayId, at } = appointment;
  // The defaults let missing findings print as empty text or no line. Medicines have none, so
  // findings must bring that list, even if empty.
  const {
    symptoms = [],
    diagnosis = [],
    medicines,
    tests = [],
    scans = [],
    advice = [],
  } = findingsOf(appointment);
  return [
    '# Prescription',
    `${doctor.name}, ${doctor.qualification}`,
    `${nameOf(patient)}, appointment #${displayId} of ${dayText(at)}`,
    '',
    `Symptoms: ${symptoms.map(({ symptom }) => symptom).join(', ')}`,
    `Diagnosis: ${diagnosis.join(', ')}`,
    '',
    ...medicines.map((line) => {
      const when = line.timings.join(', ').toLowerCase();
      const until = line.isOpenEnded ? 'till next review' : `for ${line.days} days`;
      // Dosage 1, unit TABLET, timings MORNING and NIGHT over 5 days end as "1 tablet, morning,
      // night, for 5 days" after the name.
      return `${productOf(line.product)?.name ?? line.product}: ${line.dosage} ${line.unit.toLowerCase()}, ${when}, ${until}`;
    }),
    ...tests.map(({ itemname, testInstruction }) => `Test: ${itemname}. ${testInstruction}`),
    ...scans.map(({ servicename, testInstruction }) => `Test: ${servicename}. ${testInstruction}`),
    '',
    ...advice,
  ];
}

export function caseSheetRecord(origin: string, appointment: Appointment) {
  const { caseSheet, doctor, patient, mode } = appointment;
  // Callers have to expect undefined until prescribe has run: one refuses, the other filters it
  // out.
  if (!caseSheet) return undefined;
  // Offered before the record hands out the same name as blobName. The text goes along as a
  // function, so building it is left to offerDocument.
  offerDocument(caseSheet.file, () => prescription(appointment));
  const { symptoms, diagnosis, medicines, tests, scans, referral, advice, followUpAfterInDays } =
    findingsOf(appointment);
  return {
    id: caseSheet.id,
    version: 1,
    doctorId: doctor.id,
    doctorType: doctor.type,
    patientId: patient.id,
    // Called directly, this would build the two records inside each other without end.
    appointment: () => appointmentRecord(origin, appointment),
    consultType: mode,
    sentToPatient: true,
    blobName: caseSheet.file,
    lumyxFileId: caseSheet.id,
    prescriptionGeneratedDate: momentText(caseSheet.at),
    notes: '',
    symptoms: symptoms?.map((one) => ({ ...one, details: one.severity })),
    diagnosis: diagnosis?.map((name) => ({ name })),
    medicinePrescription: medicines.map(medicineRecord),
    diagnosticPrescription: tests,
    radiologyPrescription: scans,
    otherInstructions: advice?.map((instruction) => ({ instruction })),
    referralSpecialtyName: referral?.speciality ?? null,
    referralDescription: referral?.reason ?? null,
    followUp: followUpAfterInDays > 0,
    followUpAfterInDays,
    followUpDate: momentText(caseSheet.at + followUpAfterInDays * DAY),
  };
}

function paymentsOf({ purchase }: Appointment) {
  const payment = purchase?.payment;
  // No attempt to pay means an empty list. A failed or pending attempt does get an entry.
  if (!payment) return [];
  // The order's identifier serves as id, order and reference alike. Every status but TXN_SUCCESS
  // gets code 00, so only responseMessage tells a pending payment from a failed one.
  return [
    {
      id: purchase.paymentOrderId,
      orderId: purchase.paymentOrderId,
      amountPaid: givenIn(paidFor(purchase)),
      paymentStatus: paymentStatus(payment),
      paymentDateTime: payment.at,
      paymentRefId: purchase.paymentOrderId,
      bankTxnId: payment.reference,
      responseCode: payment.status === 'TXN_SUCCESS' ? '01' : '00',
      responseMessage: payment.status,
    },
  ];
}

/**
 * The return type is written out because TypeScript cannot infer it for two functions that refer
 * to each other.
 */
export function appointmentRecord(origin: string, appointment: Appointment): Record<string, unknown> {
  const { account, patient, doctor, costs, status, caseSheet } = appointment;
  // Missed and cancelled appointments do not count as begun, whatever their time.
  const hasBegun = ['IN_PROGRESS', 'PRESCRIPTION_PENDING', 'COMPLETED'].includes(status);
  // Despite its name, discountedAmount is all that is asked for, with booking fee and membership:
  // 800 less 100 plus 20 gives 720 without a membership. amountPaid is what was really given.
  return {
    id: appointment.id,
    displayId: appointment.displayId,
    patientId: patient.id,
    patientName: nameOf(patient),
    patientInfo: patientOf(account, patient),
    patientLocation: appointment.location,
    doctorId: doctor.id,
    doctorInfo: () => doctorRecord(origin, doctor),
    hospitalId: doctor.hospital.id,
    appointmentDateTime: momentText(appointment.at),
    appointmentType: appointment.mode,
    status,
    appointmentState: appointment.state,
    bookingDate: momentText(appointment.bookedAt),
    rescheduleCount: appointment.rescheduleCount,
    isFollowUp: String(!!appointment.followsUp),
    followUpParentId: appointment.followsUp,
    parentId: appointment.replaces,
    isDelayExpected: doctor.delay > 0,
    isConsultStarted: hasBegun,
    isSeniorConsultStarted: hasBegun,
    isJdQuestionsComplete: appointment.answeredQuestions,
    isAutomatedQuestionsComplete: appointment.answeredQuestions,
    hideHealthRecordNudge: !!appointment.hidesRecordNudge,
    symptoms: caseSheet
      ? findingsOf(appointment)
          .symptoms?.map(({ symptom }) => symptom)
          .join(', ')
      : null,
    // Without a case sheet the filter leaves an empty list instead of one that holds undefined.
    caseSheet: () => [caseSheetRecord(origin, appointment)].filter(Boolean),
    paymentOrderId: appointment.purchase?.paymentOrderId,
    appointmentPayments: paymentsOf(appointment),
    planDetails: appointment.plan,
    actualAmount: costs.price,
    consultFee: costs.price,
    bookingFee: costs.bookingFee,
    discountedAmount: round(toPay(appointment) + toPayAlong(appointment)),
    amountPaid: givenIn(paidFor(appointment.purchase)),
    couponApplied: !!costs.couponCode,
    couponCode: costs.couponCode,
    couponAmount: costs.discount,
  };
}
