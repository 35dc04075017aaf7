/*
 * Sends the GraphQL documents of the records screens as a signed-in member and checks that the
 * member gets answers while another member is refused. The function member signs in and gathers
 * the ids of what is on record into an Owner. The variables table turns an Owner into what each
 * document is sent with, and the helpers from documentTable run that table. The first test uses
 * one member's own data; the second sends one member's ids through another member's client and
 * then compares the records with those from before.
 */
import { documentTable } from '../../../jest/documentTable';
import { signInForTests } from '../../../jest/signIn';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import * as glucoseReadings from '@/graphql/documents/records/glucose';
import * as programmes from '@/graphql/documents/records/programmes';
import * as reading from '@/graphql/documents/records/reading';
import * as writing from '@/graphql/documents/records/writing';

/**
 * On equal names the later module would win and the earlier document would go untested, so the
 * names have to differ across the four modules.
 */
const documents = { ...reading, ...glucoseReadings, ...programmes, ...writing };
type Name = keyof typeof documents;

/** Whose data an operation touches. */
type Owner = {
  /**
   * With the country code, as member puts it together.
   */
  mobile: string;
  /**
   * Both this and the uhid name the same person; some documents ask for one and some for the
   * other.
   */
  patientId: string;
  uhid: string;
  /** A report of the laboratory, and one that the user wrote down. */
  labResultId: string;
  /**
   * Holds the documentId of the report, which editing and deleting take, while labResultId holds
   * the id that the PDF queries take.
   */
  ownReportId: string;
  /** A record with a file, and the address of the file. */
  insuranceId: string;
  fileUrl: string;
  allergyId: string;
  appointmentId: string;
  /**
   * Taken from the cart details of the first consultation, the same value that the application has
   * at hand for a download.
   */
  prescriptionFileId: string;
  carePersonaId: string;
  readingId: string;
  clinicalDocumentId: string;
};

/**
 * Just the opening bytes of a PDF. That is enough for keepUpload, which refuses a file only when
 * nothing is left after decoding.
 */
const content = Buffer.from('%PDF-1.4').toString('base64');
/**
 * keepUpload reads the name and the content; the type that it stores follows from the extension in
 * the name.
 */
const file = { fileName: 'Page.pdf', mimeType: 'application/pdf', content };
// One moment for all: what is sent differs only by whose it is.
const now = new Date().toISOString();
/**
 * The en-CA locale writes a day as 2024-12-31, the form that dayIn reads.
 */
const today = new Date().toLocaleDateString('en-CA');
/**
 * Used by the history queries in the table and by member as well, so the reading that member picks
 * lies within the range and type that the table asks for.
 */
const glucose = { readingType: 'POST_MEAL' as const, fromDate: '2024-01-01', toDate: today };

/**
 * What the forms have in common; an entry spreads it and adds the fields of its own record.
 */
const form = ({ patientId, mobile }: Owner) => ({
  id: '',
  documentId: '',
  patientId,
  startDate: today,
  endDate: null,
  isUserNotSelected: false,
  newUhid: '',
  mobileNumber: mobile,
});

/** Without the dates that some forms do not have. */
function undated(owner: Owner) {
  // GraphQL refuses an input field that the input type does not declare, so a form without these
  // dates would fail validation if they were sent.
  const { startDate: _start, endDate: _end, ...rest } = form(owner);
  return rest;
}

/**
 * Sent for adding and for editing alike. The date is given as milliseconds in a text, the other
 * notation that dayIn reads, and the parameter has a lower bound without an upper one.
 */
const labResult = {
  documentName: 'Camp',
  labTestName: 'Camp',
  labTestDate: String(Date.now()),
  labResultDetails: [
    { testName: 'HbA1c', paramObjects: [{ parameterName: 'HbA1c', unit: '%', result: '6', minimum: '4' }] },
  ],
  testResultFiles: [file],
};

/** What the application sends with each document; what deletes comes last. */
const variables: Record<Name, (owner: Owner) => object> = {
  // Asks for one profile, unlike member, which asks for the whole family when it gathers the ids.
  GET_MEDICAL_LUMYX_RECORD_V3: ({ patientId, mobile }) => ({
    patientId,
    mobileNumber: mobile,
    records: ['TEST_REPORT', 'PRESCRIPTION'],
    recordId: '',
    source: '',
    allProfile: false,
  }),
  GET_PRESCRIPTIONS_BY_MOBILE_NUMBER: ({ mobile }) => ({
    MobileNumber: mobile,
    recordId: '',
    source: '',
    records: ['PRESCRIPTION'],
  }),
  GET_PHR_USER_NOTIFY_EVENTS: ({ patientId }) => ({ patientId }),
  GET_ALL_CLINICAL_DOCUMENTS: ({ uhid, mobile }) => ({ uhid, mobileNumber: mobile }),
  GET_PRESCRIPTIONS: ({ patientId }) => ({ patientId, allProfiles: true }),
  GET_PATIENT_PRESCRIPTIONS: ({ patientId }) => ({ patientId, limit: 100 }),
  GET_PHR_CARE_PERSONA: ({ mobile, carePersonaId }) => ({
    mobileNumber: mobile,
    carePersonaid: carePersonaId,
  }),
  GET_LAB_RESULT_PDF: ({ patientId, labResultId }) => ({ patientId, recordId: labResultId }),
  GET_INDIVIDUAL_TEST_RESULT_PDF: ({ patientId, labResultId }) => ({
    patientId,
    recordId: labResultId,
    sequence: '1',
  }),
  GET_VISUALIZATION_DATA: ({ uhid }) => ({
    uhid,
    serviceName: 'HbA1c',
    parameterName: 'HbA1c',
    loincCode: '4548-4',
    parameterUnit: '%',
  }),
  GET_INFORMATIVE_CONTENT: ({ uhid }) => ({
    uhid,
    params: [{ parameterName: 'HbA1c', testName: 'HbA1c', loincCode: '4548-4' }],
  }),
  GET_LUMYX_AUTH_TOKEN: ({ uhid }) => ({ uhid }),
  DOWNLOAD_DOCUMENT: ({ patientId, prescriptionFileId }) => ({
    downloadDocumentsInput: { patientId, fileIds: [prescriptionFileId] },
  }),
  FETCH_BLOB_URL_WITH_LUMYX: ({ patientId, fileUrl }) => ({ patientId, fileUrl }),
  // The same address twice, so that the list has more than one entry although Owner knows a single
  // file.
  PHR_COVERT_TO_ZIP: ({ uhid, fileUrl }) => ({ fileUrls: [fileUrl, fileUrl], uhid }),

  // The reading type matches that of the history queries, so the new reading belongs to the kind
  // that they ask for.
  SAVE_BLOOD_GLUCOSE_VALUES: ({ patientId }) => ({
    saveBloodGlucoseInput: {
      patientId,
      bloodGlucose: 140,
      mealType: 'DINNER',
      readingType: 'POST_MEAL',
      prickDateTimeInUTC: now,
      units: 'mg/dL',
    },
  }),
  UPDATE_BLOOD_GLUCOSE_READING: ({ patientId, readingId }) => ({ id: readingId, patientId, symptoms: [] }),
  GET_PATIENT_BLOOD_GLUCOSE_HISTORY: ({ patientId }) => ({ patientId, ...glucose }),
  GET_ALL_PATIENT_BLOOD_GLUCOSE_HISTORY: ({ patientId }) => ({ patientId, ...glucose }),
  GET_BLOOD_GLUCOSE_READING_COUNT: ({ patientId }) => ({ patientId }),
  GET_PATIENT_PROGRAM_RECOMMENDATIONS: ({ patientId }) => ({ patientId }),
  ADD_DIABETIC_QUESTIONNAIRE: ({ patientId }) => ({
    addDiabeticQuestionnaireInput: {
      patientId,
      plan: 'Orvana',
      diabetic_type: 'Type 2',
      diabetic_year: '2019',
    },
  }),
  GET_ALL_WELVIO_APPOINTMENTS: ({ patientId }) => ({ patientId }),
  // Ignores the owner, since a hospital's page belongs to no member.
  GET_WELVIO_HOSPITAL_BY_SLUG: () => ({ hospitalSlug: 'velora-hospitals-lotus-hill' }),

  ADD_PRESCRIPTION_RECORD: (owner) => ({
    AddPrescriptionRecordInput: { ...undated(owner), dateOfPrescription: today, prescriptionFiles: [file] },
  }),
  ADD_PATIENT_LAB_TEST_RECORD: (owner) => ({
    AddLabTestRecordInput: { ...undated(owner), labTestName: 'TSH', labTestDate: today, testResultFiles: [] },
  }),
  ADD_PATIENT_LAB_TEST_RECORD_V1: ({ uhid, mobile }) => ({
    AddLabTestRecordInput_V1: { addLabResultInput: { ...labResult, uhid }, mobileNumber: mobile },
  }),
  EDIT_PATIENT_LAB_TEST_RECORD_V1: ({ uhid, mobile, ownReportId }) => ({
    EditLabTestRecordInput_V1: {
      editLabResultInput: { ...labResult, documentId: ownReportId, uhid, newUhid: null },
      mobileNumber: mobile,
    },
  }),
  ADD_PATIENT_HOSPITALIZATION_RECORD: (owner) => ({
    AddHospitalizationRecordInput: { ...undated(owner), dischargeDate: today, hospitalizationFiles: [file] },
  }),
  ADD_PATIENT_MEDICAL_BILL_RECORD: (owner) => ({
    addPatientMedicalBillRecordInput: { ...undated(owner), billDate: '', billFiles: [] },
  }),
  // This form and the four after it keep both dates, because their entries in forms.ts read
  // startDate and endDate.
  ADD_PATIENT_MEDICAL_INSURANCE_RECORD: (owner) => ({
    addPatientMedicalInsuranceRecordInput: { ...form(owner), insuranceCompany: 'Example' },
  }),
  ADD_PATIENT_ALLERGY_RECORD: (owner) => ({
    addAllergyRecordInput: { ...form(owner), allergyName: 'Dust', severity: 'MILD' },
  }),
  ADD_PATIENT_MEDICATION_RECORD: (owner) => ({
    addPatientMedicationRecordInput: { ...form(owner), medicineName: 'Iron', morning: true },
  }),
  ADD_PATIENT_HEALTH_RESTRICTION_RECORD: (owner) => ({
    addPatientHealthRestrictionRecordInput: { ...form(owner), restrictionName: 'Salt', nature: 'Dietary' },
  }),
  ADD_PATIENT_MEDICAL_CONDITION_RECORD: (owner) => ({
    addMedicalConditionRecordInput: { ...form(owner), medicalConditionName: 'Asthma' },
  }),
  // Its date is called recordDate, so the common dates are taken out and the day is given under
  // that name.
  ADD_FAMILY_HISTORY_RECORD: (owner) => ({
    familyHistoryParameters: { ...undated(owner), diseaseName: 'Asthma', recordDate: today, age: null },
  }),
  GET_IMMUNIZATION_DETAILS: (owner) => ({
    addImmunizationRecordInput: { ...undated(owner), batchno: '1', dateOfImmunization: today },
  }),
  // An id of a kept document together with an empty file list makes saveClinicalDocuments change
  // the type and store no new document.
  SAVE_CLINICAL_DOCUMENTS: ({ uhid, mobile, clinicalDocumentId }) => ({
    addClinicalDocumentInput: {
      id: clinicalDocumentId,
      uhid,
      mobileNumber: mobile,
      fileType: 'Bill',
      fileInfoList: [],
    },
  }),
  UPLOAD_DOCUMENT: ({ patientId }) => ({
    UploadDocumentInput: { patientId, base64FileInput: content, category: 'HealthChecks', fileType: 'PDF' },
  }),
  UPLOAD_FILE: () => ({ fileType: 'jpg', base64FileInput: content }),
  UPLOAD_MEDIA_DOCUMENT_V2: ({ uhid, appointmentId }) => ({
    MediaPrescriptionUploadRequest: { prescriptionSource: 'SELF', prescriptionFiles: [file] },
    uhid,
    appointmentId,
    source: 'PATIENT',
  }),
  UPDATE_HEALTH_RECORD_NUDGE_STATUS: ({ appointmentId }) => ({ appointmentId, hideHealthRecordNudge: true }),
  // Files are named by their position, so 0 is the first one. It changes the insurance record that
  // fileUrl was read from, so the entries that send fileUrl have to stand before it.
  DELETE_MULTIPLE_HEALTH_RECORD_FILES: ({ patientId, insuranceId }) => ({
    deleteMultipleHealthRecordFilesInput: {
      patientId,
      recordType: 'MEDICALINSURANCE',
      recordId: insuranceId,
      fileIndexArray: [0],
    },
  }),
  // Deletes the allergy that member found at the start, not the one that an entry above adds.
  DELETE_PATIENT_LUMYX_MEDICAL_RECORD: ({ patientId, allergyId, mobile }) => ({
    deletePatientLumyxMedicalRecordInput: {
      id: allergyId,
      patientId,
      recordType: 'ALLERGY',
      mobileNumber: mobile,
    },
  }),
  // Removes the report that the edit above needs, so it has to stay behind that entry.
  DELETE_PATIENT_LAB_TEST_RECORD_V1: ({ uhid, mobile, ownReportId }) => ({
    DeleteLabTestRecordInput_V1: { uhid, documentId: ownReportId, mobileNumber: mobile },
  }),
};
/**
 * The tests expect the lists from unanswered and notRefused to be empty, so a failure prints what
 * went wrong in them.
 */
const { run, unanswered, touching, notRefused } = documentTable(documents, variables);

/** A member with everything that the demonstration has on record. */
async function member(number: string) {
  // Signing in comes first, because the queries below go through the client that it returns.
  const { client } = await signInForTests(number);
  const mobile = `+91${number}`;
  const family = await client.query({ query: GET_PATIENTS_MOBILE, variables: { mobileNumber: mobile } });
  // The first patient on the number is taken as the member, and its id is used in most of the
  // queries that follow.
  const [self] = family.data.getPatientByMobileNumber?.patients ?? [];
  const patientId = self?.id ?? '';
  // Asks for all profiles, so an insurance or an allergy of a relative will do as well.
  const found = await client.query({
    query: reading.GET_MEDICAL_LUMYX_RECORD_V3,
    variables: { patientId, mobileNumber: mobile, recordId: '', source: '', allProfile: true },
  });
  const records = found.data.getPatientLumyxMedicalRecords_V3;
  const reports = records?.labResults?.response ?? [];
  const [insurance] = records?.medicalInsurances?.response ?? [];
  const lists = await client.query({
    query: reading.GET_PRESCRIPTIONS,
    variables: { patientId, allProfiles: true },
  });
  const consultations = lists.data.getPresciptions?.consultations ?? [];
  const appointments = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId, patientMobile: mobile, offset: 0, limit: 20 },
  });
  const history = await client.query({
    query: glucoseReadings.GET_ALL_PATIENT_BLOOD_GLUCOSE_HISTORY,
    variables: { patientId, ...glucose },
  });
  const kept = await client.query({
    query: reading.GET_ALL_CLINICAL_DOCUMENTS,
    variables: { uhid: 'null', mobileNumber: mobile },
  });
  // Reports are told apart by labTestSource, whose two values differ in their use of capitals:
  // "Hospital" and "self". The optional chaining lets a missing item through, to be caught by the
  // first test.
  const owner: Owner = {
    mobile,
    patientId,
    uhid: self?.uhid ?? '',
    labResultId: reports.find(({ labTestSource }) => labTestSource === 'Hospital')?.id ?? '',
    ownReportId: reports.find(({ labTestSource }) => labTestSource === 'self')?.documentId ?? '',
    insuranceId: insurance?.id ?? '',
    fileUrl: insurance?.fileUrl ?? '',
    allergyId: records?.allergies?.response?.[0]?.id ?? '',
    appointmentId: appointments.data.getPatientAllAppointments?.appointments?.[0]?.id ?? '',
    prescriptionFileId: consultations[0]?.saveCartDetails?.lumyxPrescriptionFileId ?? '',
    carePersonaId: consultations.find((one) => one.mainContent?.isCarePersona)?.mainContent?.documentId ?? '',
    readingId: history.data.getAllPatientBloodGlucoseHistory?.readings?.[0]?.id ?? '',
    clinicalDocumentId: kept.data.getClinicalDocuments?.response?.[0]?.id ?? '',
  };
  return { client, owner };
}

// The owner is checked before the documents are sent, so an id that member could not find is
// reported by its field name and not as a puzzling failure of some document.
test('every document is answered for a member', async () => {
  const { client, owner } = await member('9814000001');
  expect(Object.entries(owner).filter(([, value]) => !value)).toEqual([]);
  expect(await unanswered(client, owner)).toEqual([]);
});

test('nobody reads or changes what belongs to another number', async () => {
  // Neither number is used by the first test, so what that test deletes is not taken from these
  // two members.
  const asha = await member('9814000002');
  const { client, owner } = await member('9814000003');
  // A function, as the same query runs once before the attempts and once after them.
  const hers = () => run(asha.client, 'GET_MEDICAL_LUMYX_RECORD_V3', asha.owner);
  const before = await hers();
  const asked = touching(asha.owner, owner);
  // Guards against a list that is too short: with nothing to ask, notRefused would have nothing to
  // report and the test would pass.
  expect(asked.length).toBeGreaterThan(40);
  expect(await notRefused(client, asha.owner, asked, owner)).toEqual([]);
  // A refusal alone does not show that nothing was changed, so the records are read again through
  // their owner's client.
  expect(await hers()).toEqual(before);
});
