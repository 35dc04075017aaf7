/*
 * Builds the prescriptions of a person or a family from two sources, the case sheets of the
 * appointments and the prescription records in the store. getPresciptions brings both into one
 * shape, with a part for the card, one for the details and one for the cart, and may add a
 * prepared care persona record. getPatientPrescriptions gives the case sheets alone, for one
 * person. Both settle the person and the account from the context first and then take their sheets
 * from sheetsOf, which decides whose they are and in what order.
 */
import { labTests } from '../../demo/labItems.ts';
import { appointmentsOf, type Appointment } from '../consultations/appointments.ts';
import { caseSheetRecord } from '../consultations/appointmentRecords.ts';
import { portraitOf } from '../consultations/portraits.ts';
import { nameOf, type Account, type Person } from '../core/accounts.ts';
import { originOf, ownPerson, signedIn, type Context } from '../core/context.ts';
import { carePersonaRecord } from './carePersona.ts';
import { isFor, isSamePerson } from './owners.ts';
import { markSeen } from './seen.ts';
import { isChangeable, recordsOf, type HealthRecord } from './store.ts';
import { sharedIn } from './uploads.ts';

/**
 * Derived from what caseSheetRecord returns, without its empty case, so a change there shows up
 * here as a type error.
 */
type CaseSheet = NonNullable<ReturnType<typeof caseSheetRecord>>;
type Sheet = { appointment: Appointment; sheet: CaseSheet };

/** The test in the laboratory's catalogue that a doctor means. */
const withItemIds = (tests: CaseSheet['diagnosticPrescription']) =>
  tests?.map((test) => ({ ...test, itemId: labTests.find(({ name }) => name === test.itemname)?.id }));

/** The latest first. */
const sheetsOf = (account: Account, origin: string, people: Person[]): Sheet[] =>
  appointmentsOf(account)
    .filter(({ patient }) => people.includes(patient))
    .toSorted((one, other) => other.at - one.at)
    .flatMap((appointment) => {
      // Where caseSheetRecord gives nothing, the empty array makes flatMap leave the appointment
      // out. The order is that of the appointments, not of the moments when the sheets were
      // written.
      const sheet = caseSheetRecord(origin, appointment);
      return sheet ? [{ appointment, sheet }] : [];
    });

/**
 * Counts the appointments whose case sheet is dated after since, both in milliseconds. A missing
 * sheet counts as 0 and so is left out for any since from 0 up; a sheet dated exactly at since is
 * left out too.
 */
export const newPrescriptions = (account: Account, person: Person, since: number) =>
  appointmentsOf(account).filter(
    ({ patient, caseSheet }) => isSamePerson(patient, person) && (caseSheet?.at ?? 0) > since,
  ).length;

/** Packs of a medicine are not worked out here: the pharmacist does that. */
const cartOf = (medicines: CaseSheet['medicinePrescription']) => ({
  medicinesName: medicines.map(({ medicineName }) => medicineName),
  medicines: medicines.map(({ externalId }) => ({ medicineSKU: externalId, quantity: 1 })),
});

/**
 * Gives the same three parts as prescriptionRecord. The mode decides how the card is labelled:
 * PHYSICAL gives the category PRESCRIPTION and the hospital's name as source, any other mode gives
 * VIRTUAL_CONSULTATION and "Online consultation". The id of the sheet serves as documentId,
 * sequenceId and the file id of the cart, so the three have to stay equal.
 */
function consultationRecord(origin: string, { appointment, sheet }: Sheet) {
  const { doctor, patient, mode, at } = appointment;
  // Used for the download and for the cart, so both lead to the same PDF.
  const address = `${origin}/documents/${sheet.blobName}`;
  const patientUploaded = sharedIn(appointment).map((file) => file.addressAt(origin));
  return {
    mainContent: {
      doctorName: doctor.name,
      doctorPhotoUrl: portraitOf(origin, doctor),
      doctorId: doctor.id,
      allowBookingRequest: doctor.byRequest.length > 0,
      source: mode === 'PHYSICAL' ? doctor.hospital.name : 'Online consultation',
      documentId: sheet.id,
      isModificationAllowed: false,
      consultationRecordCategory: mode === 'PHYSICAL' ? 'PRESCRIPTION' : 'VIRTUAL_CONSULTATION',
      date: new Date(at).toISOString(),
      textOnCard: sheet.diagnosis?.map(({ name }) => name).join(', '),
      isPrescriptionExists: true,
      isEnableFollowUp: true,
      isShowOrderTestsAndMeds: true,
      isDocuementsFromVCExists: patientUploaded.length > 0,
      isCarePersona: false,
      combinedConsultationType: [],
      sequenceId: sheet.id,
      prescriptionName: `Prescription of ${doctor.name}`,
      uhid: patient.uhid,
      userName: nameOf(patient),
    },
    details: {
      isDetailedFinding: true,
      symptoms: sheet.symptoms?.map(({ symptom, since, howOften, severity }) => ({
        title: symptom,
        duration: since,
        natureOfCondition: howOften,
        medicallyRelevantDetails: severity,
      })),
      additionalNotes: [],
      generalAdvice: sheet.otherInstructions?.map(({ instruction }) => instruction),
      downloadPrescriptionURL: [
        { fileName: 'Prescription.pdf', mimeType: 'application/pdf', downloadUrl: address },
      ],
      documents: { patientUploaded },
      diagnosis: sheet.diagnosis,
      diagnosticPrescription: withItemIds(sheet.diagnosticPrescription),
      medicinePrescription: sheet.medicinePrescription,
      referralSpecialtyName: sheet.referralSpecialtyName,
      referralDescription: sheet.referralDescription,
    },
    saveCartDetails: {
      patientId: patient.id,
      appointementID: appointment.id,
      date: new Date(at).toISOString(),
      doctorName: doctor.name,
      forPatient: nameOf(patient),
      ...cartOf(sheet.medicinePrescription),
      uploadedUrl: address,
      lumyxPrescriptionFileId: sheet.id,
    },
  };
}

/** A prescription that the user or a hospital added. */
function prescriptionRecord(origin: string, account: Account, record: HealthRecord) {
  // The cast checks nothing at run time. A field that was left out of the form arrives as
  // undefined, which the ?? fallbacks below cover as well as null.
  const { prescribedBy, prescriptionName, notes } = record.fields as Record<string, string | null>;
  // An address depends on the origin of the request, so it is worked out here and not kept with
  // the file. The first file also fills the cart; without files the record says that no
  // prescription exists and the cart gets no address.
  const files = record.files.map((file) => ({ ...file, downloadUrl: file.addressAt(origin) }));
  return {
    mainContent: {
      doctorName: prescribedBy ?? '',
      source: isChangeable(record) ? 'Self Upload' : record.site,
      documentId: record.documentId,
      isModificationAllowed: isChangeable(record),
      consultationRecordCategory: 'PRESCRIPTION',
      date: record.date,
      textOnCard: prescriptionName ?? '',
      isPrescriptionExists: files.length > 0,
      isEnableFollowUp: false,
      isShowOrderTestsAndMeds: files.length > 0,
      isDocuementsFromVCExists: false,
      isCarePersona: false,
      combinedConsultationType: [],
      editDocName: prescribedBy,
      sequenceId: record.id,
      prescriptionName,
      additionalNotes: notes,
      uhid: record.owner?.uhid,
      userName: nameOf(record.owner),
    },
    details: {
      isDetailedFinding: false,
      additionalNotes: notes ? [notes] : [],
      downloadPrescriptionURL: files,
    },
    saveCartDetails: {
      patientId: (record.owner ?? account.people[0])?.id,
      appointementID: '',
      date: record.date,
      doctorName: prescribedBy ?? '',
      forPatient: nameOf(record.owner),
      medicinesName: [],
      medicines: [],
      uploadedUrl: files[0]?.downloadUrl ?? '',
      lumyxPrescriptionFileId: files[0]?.id ?? '',
    },
  };
}

/**
 * The groups are joined, not merged by date: first the case sheets, the latest on top, then the
 * stored records as recordsOf gives them, then the care persona record.
 */
export function getPresciptions(
  _: unknown,
  { patientId, allProfiles }: { patientId: string; allProfiles: boolean },
  context: Context,
) {
  // Looked up even when allProfiles makes the answer cover everybody, so a patientId that
  // ownPerson refuses ends the request either way.
  const person = ownPerson(context, patientId);
  const account = signedIn(context);
  // sheetsOf compares patients by object identity, so this has to hold the account's own Person
  // objects and not copies of them.
  const people = account.people.filter((one) => allProfiles || isSamePerson(one, person));
  const origin = originOf(context);
  // With allProfiles, records without an owner are included; prescriptionRecord then puts the
  // first person of the account into the cart.
  const prescriptions = recordsOf(account).filter(
    ({ kind, owner }) => kind === 'PRESCRIPTION' && (allProfiles || isFor(person, owner)),
  );
  // Covers the same people as the answer, so with allProfiles the whole family's prescriptions are
  // marked.
  markSeen(account, people, 'PRESCRIPTION');
  // Prepared for the account, not for the people asked about, which is why its uhid is compared
  // with theirs before it is added.
  const prepared = carePersonaRecord(origin, account);
  return {
    consultations: [
      ...sheetsOf(account, origin, people).map((one) => consultationRecord(origin, one)),
      ...prescriptions.map((record) => prescriptionRecord(origin, account, record)),
      ...(prepared && people.some(({ uhid }) => uhid === prepared.mainContent.uhid) ? [prepared] : []),
    ],
  };
}

export function getPatientPrescriptions(
  _: unknown,
  { patientId, limit }: { patientId: string; limit: number },
  context: Context,
) {
  const person = ownPerson(context, patientId);
  const account = signedIn(context);
  const people = account.people.filter((one) => isSamePerson(one, person));
  // The limit counts from the latest sheet. A negative end would make slice count from the back:
  // with five sheets, -2 would give three, while Math.max turns it into 0 and gives none.
  const sheets = sheetsOf(account, originOf(context), people).slice(0, Math.max(limit, 0));
  // The assertion on caseSheet rests on sheetsOf having dropped the appointments without a sheet.
  // The fields written after the spread replace those of the same name in the sheet, so the spread
  // has to stay first.
  return {
    response: sheets.map(({ appointment, sheet }) => ({
      doctorName: appointment.doctor.name,
      patientName: nameOf(appointment.patient),
      caseSheet: {
        ...sheet,
        // Shown as it stands, and read as a date, too: phones know no names of months.
        prescriptionGeneratedDate: new Date(appointment.caseSheet!.at).toLocaleDateString('en-CA'),
        diagnosticPrescription: withItemIds(sheet.diagnosticPrescription),
        followUpConsultType: appointment.mode,
      },
    })),
  };
}
