/*
 * Describes the four kinds of record that are kept as documents: prescription, hospitalization,
 * bill and insurance. A stored record passes through `read` into a draft, `checks` judges the
 * draft, and `send` turns it into the input of the kind's own mutation. Three of them share
 * `askFor` and `identify`, but prescriptions come from another query and have another shape, so
 * they bring their own. The general entry fields are reused: `place` is a hospital, and `number`
 * is a bill number or a policy number.
 */
import { common } from '@/config/strings/common';
import { saveRecord } from '@/graphql/calls/records';
import {
  ADD_PATIENT_HOSPITALIZATION_RECORD,
  ADD_PATIENT_MEDICAL_BILL_RECORD,
  ADD_PATIENT_MEDICAL_INSURANCE_RECORD,
  ADD_PRESCRIPTION_RECORD,
} from '@/graphql/documents/records/writing';
import { storedDay } from '@/helpers/days';
import { storedFiles } from '../../files';
import type { Kind, Stored, StoredPrescription } from './kind';
import { askFor, entryOf, identify } from './reading';
import { notes } from './rows';

/** Stands for a name that a prescription does not have. */
const NAMELESS = '-';

/**
 * A new prescription needs a name, but a stored one may lack it. `read` then fills in the dash,
 * which passes the check on `name`, and `send` turns the dash back into an empty name. So a
 * nameless record can be edited without inventing a name, and a dash typed by the user is saved as
 * no name too.
 */
export const prescription: Kind = {
  type: 'PRESCRIPTION',
  rows: [
    { row: 'text', name: 'name', label: 'Record name', placeholder: 'Enter Record name', isRequired: true },
    {
      row: 'doctor',
      name: 'doctor',
      label: 'Record prescribed by',
      placeholder: 'Enter Record prescribed by',
      isRequired: true,
    },
    notes,
  ],
  operation: 'ADD_PRESCRIPTION_RECORD',
  source: 'Doctor Consultations',
  needsFile: true,
  checks: ({ date, entry }) => [
    [!date, 'Please enter record date'],
    [!entry.name, 'Please enter record name'],
    [!entry.doctor, 'Please enter record prescribed by'],
  ],
  // The record comes in two parts, either of which may be absent: the texts are in `mainContent`,
  // the files in `details`.
  read: ({ mainContent, details }: StoredPrescription) => ({
    date: storedDay(mainContent?.date),
    entry: entryOf({
      name: mainContent?.prescriptionName || NAMELESS,
      doctor: mainContent?.editDocName,
      notes: mainContent?.additionalNotes,
      files: storedFiles(details?.downloadPrescriptionURL),
    }),
  }),
  // The shared `identify` reads the ids from the top of a record, but here they lie in
  // `mainContent`, and the `id` is called `sequenceId`.
  identify: ({ mainContent }: StoredPrescription) => ({
    id: mainContent?.sequenceId,
    documentId: mainContent?.documentId,
    uhid: mainContent?.uhid,
  }),
  // The query document is imported only when prescriptions are asked for.
  async ask(client, { patientId = '' }) {
    const { GET_PRESCRIPTIONS } = await import('@/graphql/documents/records/reading');
    const { data } = await client.query({
      query: GET_PRESCRIPTIONS,
      variables: { patientId, allProfiles: true },
    });
    // An answer without consultations counts as an empty list, and null entries are dropped, since
    // `read` and `identify` take their argument apart and would throw on null.
    return (data.getPresciptions?.consultations ?? []).filter((record) => record !== null);
  },
  send: (client, { entry, date, files, filing }) =>
    saveRecord(client, ADD_PRESCRIPTION_RECORD, {
      AddPrescriptionRecordInput: {
        ...filing,
        prescriptionName: entry.name === NAMELESS ? '' : entry.name,
        issuingDoctor: entry.doctor,
        location: '',
        additionalNotes: entry.notes,
        dateOfPrescription: date,
        recordType: 'PRESCRIPTION',
        prescriptionFiles: files,
      },
    }),
};

/**
 * The draft's `date` is the day of discharge: it is read from `date` but sent as `dischargeDate`.
 */
export const hospitalization: Kind = {
  type: 'HOSPITALIZATION',
  rows: [
    {
      row: 'doctor',
      name: 'doctor',
      label: 'Record doctor’s name',
      placeholder: 'Enter Record doctor’s name',
      isRequired: true,
    },
    { row: 'text', name: 'place', label: 'Record from', placeholder: 'Enter Record from', isRequired: true },
    notes,
  ],
  operation: 'ADD_PATIENT_HOSPITALIZATION_RECORD',
  source: 'Hospitalization',
  needsFile: true,
  checks: ({ date, entry }) => [
    [!date, 'Please enter record date'],
    [!entry.doctor, 'Please enter record doctor’s name'],
    [!entry.place, 'Please enter record from'],
  ],
  read: (record: Stored<'hospitalizations'>) => ({
    date: storedDay(record.date),
    entry: entryOf({
      doctor: record.doctorName,
      place: record.hospitalName,
      notes: record.diagnosisNotes,
      files: storedFiles(record.hospitalizationFiles),
    }),
  }),
  identify,
  ask: askFor('HOSPITALIZATION', 'hospitalizations'),
  // GraphQL tells variable names apart by case. This one begins with a capital, as for
  // prescriptions, while bills and insurances use a small letter, so the name cannot be copied
  // from one kind to another.
  send: (client, { entry, date, files, filing }) =>
    saveRecord(client, ADD_PATIENT_HOSPITALIZATION_RECORD, {
      AddHospitalizationRecordInput: {
        ...filing,
        doctorName: entry.doctor,
        dischargeDate: date,
        recordType: 'HOSPITALIZATION',
        hospitalName: entry.place,
        hospitalizationFiles: files,
        diagnosisNotes: entry.notes,
      },
    }),
};

/**
 * This kind has no row for notes, and none are read or sent. Files are optional here, as
 * `needsFile` is not set.
 */
export const bill: Kind = {
  type: 'MEDICALBILL',
  rows: [
    {
      row: 'text',
      name: 'place',
      label: 'Record hospital name',
      placeholder: 'Enter Record hospital name',
      isRequired: true,
    },
    {
      row: 'text',
      name: 'number',
      label: 'Record bill number',
      placeholder: 'Enter Record bill number',
      isRequired: true,
    },
  ],
  operation: 'ADD_PATIENT_MEDICAL_BILL_RECORD',
  source: 'Bills',
  checks: ({ date, entry }) => [
    [!date, 'Please enter record date'],
    [!entry.place, 'Please enter record hospital name'],
    [!entry.number, 'Please enter record bill number'],
  ],
  read: (record: Stored<'medicalBills'>) => ({
    date: storedDay(record.billDateTime),
    entry: entryOf({
      place: record.hospitalName,
      number: record.bill_no,
      files: storedFiles(record.billFiles),
    }),
  }),
  identify,
  ask: askFor('MEDICALBILL', 'medicalBills'),
  // The day is sent as `billDate`, though it is read from `billDateTime`.
  send: (client, { entry, date, files, filing }) =>
    saveRecord(client, ADD_PATIENT_MEDICAL_BILL_RECORD, {
      addPatientMedicalBillRecordInput: {
        ...filing,
        hospitalName: entry.place,
        billDate: date,
        recordType: 'MEDICALBILL',
        bill_no: entry.number,
        billFiles: files,
      },
    }),
};

/**
 * Two days are involved: the draft's own `date` is the day of issue, and the end is a required row
 * of the entry. `name` is the insurance company and `amount` the sum insured.
 */
export const insurance: Kind = {
  type: 'MEDICALINSURANCE',
  rows: [
    {
      row: 'date',
      name: 'endDate',
      label: 'Record end date',
      placeholder: common.date_placeholder_text,
      isRequired: true,
    },
    { row: 'text', name: 'name', label: 'Record name', placeholder: 'Enter Record name', isRequired: true },
    {
      row: 'amount',
      name: 'amount',
      label: 'Record insurance amount ',
      placeholder: 'Enter Record insurance amount ',
      isRequired: true,
    },
    { row: 'text', name: 'number', label: 'Record ID number', placeholder: 'Enter Record ID number' },
    notes,
  ],
  operation: 'ADD_PATIENT_MEDICAL_INSURANCE_RECORD',
  source: 'Insurance',
  // An empty end date also fails the comparison, because an empty text sorts before any other. The
  // check for a missing one therefore has to come first, so that its text is the first to apply.
  // An end on the day of issue is refused: 2024-04-01 for both is wrong, 2024-04-02 as the end is
  // right.
  checks: ({ date, entry }) => [
    [!date, 'Please enter record issue date'],
    [!entry.endDate, 'Please enter record end date'],
    [entry.endDate <= date, 'Please select correct end date'],
    [!entry.name, 'Please enter record name'],
    [!entry.amount, 'Please enter record insurance amount'],
  ],
  read: (record: Stored<'medicalInsurances'>) => ({
    date: storedDay(record.startDateTime),
    entry: entryOf({
      endDate: storedDay(record.endDateTime),
      name: record.insuranceCompany,
      amount: record.sumInsured,
      number: record.policyNumber,
      notes: record.notes,
      files: storedFiles(record.insuranceFiles),
    }),
  }),
  identify,
  ask: askFor('MEDICALINSURANCE', 'medicalInsurances'),
  // `number` may be left empty: it has no check and goes out as the entry holds it.
  send: (client, { entry, date, files, filing }) =>
    saveRecord(client, ADD_PATIENT_MEDICAL_INSURANCE_RECORD, {
      addPatientMedicalInsuranceRecordInput: {
        ...filing,
        insuranceCompany: entry.name,
        startDate: date,
        endDate: entry.endDate,
        recordType: 'MEDICALINSURANCE',
        policyNumber: entry.number,
        sumInsured: entry.amount,
        insuranceFiles: files,
        notes: entry.notes,
      },
    }),
};
