/*
 * Runs the application's own API calls against the backend and follows records from saving to
 * deletion. The tests cover files and archives, reports of several tests, new-record counts,
 * deletion rights, linked people and photos shared with a doctor. Each test signs in with a number
 * of its own, so changes to one account do not disturb the counts of another. Several expectations
 * rest on the demo records an account starts with, so changing that data can break them.
 */
import { signInForTests } from '../../../jest/signIn';
import { searchPHRApiWithAuthToken } from '@/api/records';
import {
  deletePatientLumyxMedicalRecords,
  deletePatientLumyxMedicalRecords_V1,
  getPatientLumyxMedicalRecordsApi,
  phrNotificationCountApi,
  saveRecord,
} from '@/graphql/calls/records';
import { GET_PATIENTS_MOBILE, LINK_UHID, UNLINK_UHID } from '@/graphql/documents/account/profiles';
import {
  GET_LUMYX_AUTH_TOKEN,
  GET_PRESCRIPTIONS,
  GET_VISUALIZATION_DATA,
  PHR_COVERT_TO_ZIP,
} from '@/graphql/documents/records/reading';
import {
  ADD_PATIENT_HOSPITALIZATION_RECORD,
  ADD_PATIENT_LAB_TEST_RECORD_V1,
  ADD_PATIENT_MEDICAL_BILL_RECORD,
  DELETE_MULTIPLE_HEALTH_RECORD_FILES,
  UPLOAD_MEDIA_DOCUMENT_V2,
} from '@/graphql/documents/records/writing';

/**
 * The tests rely on the order of the patients: the first is the account's own person and the
 * second the partner.
 */
async function member(mobile: string) {
  const { client } = await signInForTests(mobile);
  const variables = { mobileNumber: `+91${mobile}` };
  const { data } = await client.query({ query: GET_PATIENTS_MOBILE, variables });
  const [self, partner] = data.getPatientByMobileNumber!.patients!;
  return { client, self: self!, partner: partner! };
}

/**
 * Uploads travel as base64 text, so the short strings given here can be compared with the bytes
 * downloaded later.
 */
const file = (fileName: string, text: string) => ({
  fileName,
  mimeType: 'application/pdf',
  content: Buffer.from(text).toString('base64'),
});
const bytesAt = async (address: string | null | undefined) =>
  Buffer.from(await (await fetch(address!)).arrayBuffer());

test('a record with its files is added, changed, packed and deleted', async () => {
  const { client, partner } = await member('9813000011');
  // Reads the list afresh each time, so the assertions see what the backend holds and not an
  // earlier answer.
  const stays = async () => {
    const data = await getPatientLumyxMedicalRecordsApi(client, partner.id, ['HOSPITALIZATION']);
    return data.getPatientLumyxMedicalRecords_V3?.hospitalizations?.response ?? [];
  };
  // `changes` is spread last. An empty id adds a record, and the id of an existing one changes it.
  const save = (changes: object) =>
    saveRecord(client, ADD_PATIENT_HOSPITALIZATION_RECORD, {
      AddHospitalizationRecordInput: { patientId: partner.id, dischargeDate: '2024-02-29', ...changes },
    });
  const files = [file('summary.pdf', 'first'), file('bill.pdf', 'second')];
  await save({ id: '', hospitalName: 'Town Hospital', hospitalizationFiles: files });
  const [added] = await stays();
  // The uhid shows that the stay was filed under the partner, although the account's own person is
  // signed in.
  expect(added).toMatchObject({ hospitalName: 'Town Hospital', uhid: partner.uhid, source: 'self' });
  // A leap day checks that the date survives the way in and out. The pattern leaves open what
  // follows the day.
  expect(added!.date).toMatch(/^2024-02-29/);
  expect(String(await bytesAt(added!.hospitalizationFiles![1]!.file_Url))).toBe('second');

  // Position 0 is summary.pdf, so bill.pdf with the text 'second' is the file that remains.
  const input = { patientId: partner.id, recordId: added!.id, fileIndexArray: [0] };
  await saveRecord(client, DELETE_MULTIPLE_HEALTH_RECORD_FILES, {
    deleteMultipleHealthRecordFilesInput: input,
  });
  // Sends a file with the name of the one that is left, to show that an upload is added and does
  // not replace its namesake.
  await save({
    id: added!.id,
    hospitalName: 'City Hospital',
    hospitalizationFiles: [file('bill.pdf', 'third')],
  });
  const [changed] = await stays();
  // After the deletion the old bill moves from position 1 to 0, and the new one follows at 1.
  const names = changed!.hospitalizationFiles!.map(({ fileName, index }) => [fileName, index]);
  expect([changed!.hospitalName, names]).toEqual([
    'City Hospital',
    [
      ['bill.pdf', 0],
      ['bill.pdf', 1],
    ],
  ]);

  const fileUrls = changed!.hospitalizationFiles!.map(({ file_Url }) => file_Url);
  const { data } = await client.mutate({
    mutation: PHR_COVERT_TO_ZIP,
    variables: { fileUrls, uhid: 'null' },
  });
  const archive = await bytesAt(data.convertToZip?.zipUrl);
  // These four bytes are the signature that opens a ZIP archive with at least one entry.
  expect(archive.subarray(0, 4).toString('hex')).toBe('504b0304');
  // The number in front keeps two files of the same name apart. Content directly after the name
  // also shows that the entries are stored uncompressed; `[^]*` spans whatever bytes lie between
  // them.
  expect(archive.toString()).toMatch(/1 bill\.pdfsecond[^]*2 bill\.pdfthird/);

  await deletePatientLumyxMedicalRecords(client, added!.id, partner.id, 'HOSPITALIZATION');
  expect(await stays()).toEqual([]);
});

test('a report of several tests stands together, shows in the history of a value, and goes as one', async () => {
  const { client, self } = await member('9813000012');
  const results = async () => {
    const data = await getPatientLumyxMedicalRecordsApi(client, self.id, ['TEST_REPORT']);
    return data.getPatientLumyxMedicalRecords_V3?.labResults?.response ?? [];
  };
  // 7.5 lies above the maximum of 5.7, so this value must come back as out of range.
  const value = { parameterName: 'HbA1c', unit: '%', result: '7.5', minimum: '4', maximum: '5.7' };
  // Lipids has no values on purpose: a test without results must still become a record.
  const labResultDetails = [
    { testName: 'HbA1c', paramObjects: [value] },
    { testName: 'Lipids', paramObjects: [] },
  ];
  // The date is sent as milliseconds in a string. Being the present time, it makes this the latest
  // result in the history below.
  const addLabResultInput = { documentName: 'New camp', labTestDate: String(Date.now()), uhid: self.uhid };
  await saveRecord(client, ADD_PATIENT_LAB_TEST_RECORD_V1, {
    AddLabTestRecordInput_V1: { addLabResultInput: { ...addLabResultInput, labResultDetails } },
  });
  // The account starts with other reports, so the new one is picked out by its document name.
  const report = (await results()).filter(({ documentName }) => documentName === 'New camp');
  expect(report.map(({ labTestName }) => labTestName)).toEqual(['HbA1c', 'Lipids']);
  // A set of size one proves that both tests carry the same document id.
  expect(new Set(report.map(({ documentId }) => documentId)).size).toBe(1);
  // The minimum and maximum went in separately and come back joined as one range.
  expect(report[0]!.labTestResults).toMatchObject([{ result: '7.5', range: '4 - 5.7', outOfRange: true }]);

  const history = await client.query({
    query: GET_VISUALIZATION_DATA,
    variables: {
      uhid: self.uhid!,
      serviceName: '',
      parameterName: 'HbA1c',
      loincCode: '4548-4',
      parameterUnit: '%',
    },
  });
  const values = history.data.getVisualizationData!.response!;
  // More than one value means that earlier HbA1c results of the account are found along with the
  // new one.
  expect(values.length).toBeGreaterThan(1);
  // The history is sorted by date, so the value just added has to be the last.
  expect(values.at(-1)!.result).toBe('7.5');

  const token = await client.query({ query: GET_LUMYX_AUTH_TOKEN, variables: { uhid: self.uhid! } });
  const search = (text: string) =>
    searchPHRApiWithAuthToken(text, token.data.getLumyxAuthToken!.response!, 'LabTest');
  // Both records bear the document name, so the search finds two. It is typed in small letters to
  // show that case does not matter.
  expect((await search('new camp')).data.response).toHaveLength(2);

  // Deletes by document id and passes null in the last place. The empty search afterwards shows
  // that both tests went, and that the search does not keep them.
  await deletePatientLumyxMedicalRecords_V1(client, self.uhid, false, report[0]!.documentId, null);
  expect((await search('new camp')).data.response).toEqual([]);
});

test('what a hospital wrote is new until it is looked at, and stays', async () => {
  const { client, self } = await member('9813000013');
  const count = async () => (await phrNotificationCountApi(client, self.id))?.HealthCheck;
  expect(await count()).toBe(1);
  // Reading the list is what marks the health check as seen, so the count of 1 before and 0 after
  // must surround this call.
  const data = await getPatientLumyxMedicalRecordsApi(client, self.id, ['HEALTHCHECK']);
  const [check] = data.getPatientLumyxMedicalRecords_V3!.healthChecks!.response!;
  expect(await count()).toBe(0);
  const deleted = await deletePatientLumyxMedicalRecords(client, check!.id, self.id, 'HEALTHCHECK');
  // The refusal arrives as a status, not as an error, so the test compares the returned value.
  expect(deleted).toEqual({ status: false });
  // A form that tries to change it fails, and says so.
  const input = { id: check!.id, patientId: self.id, hospitalName: 'Mine' };
  // saveRecord makes an error of a save that did not succeed. The promise is kept without await so
  // that its rejection can be checked.
  const change = saveRecord(client, ADD_PATIENT_HOSPITALIZATION_RECORD, {
    AddHospitalizationRecordInput: input,
  });
  await expect(change).rejects.toThrow('RECORD_NOT_SAVED');
});

test('a record of which nobody knows the source can be deleted', async () => {
  const { client, partner } = await member('9813000014');
  const bills = async () => {
    const data = await getPatientLumyxMedicalRecordsApi(client, partner.id, ['MEDICALBILL']);
    return data.getPatientLumyxMedicalRecords_V3!.medicalBills!.response!;
  };
  const [bill, ...others] = await bills();
  // The partner starts with exactly one bill, and its source is empty, which must not count as a
  // hospital's.
  expect([bill!.source, others]).toEqual(['', []]);
  await deletePatientLumyxMedicalRecords(client, bill!.id, partner.id, 'MEDICALBILL');
  expect(await bills()).toEqual([]);
});

test('records of linked ids are one person’s, and those of the whole family everybody’s', async () => {
  const { client, self, partner } = await member('9813000015');
  // Gives bill numbers first and medicine names after them, so the expected lists below depend on
  // this order as well as on the content.
  const seenBy = async ({ id }: { id: string }) => {
    const kinds = ['MEDICALBILL', 'MEDICATION'] as const;
    const data = await getPatientLumyxMedicalRecordsApi(client, id, [...kinds]);
    const { medicalBills, medications } = data.getPatientLumyxMedicalRecords_V3!;
    const bills = medicalBills!.response!.map((bill) => bill?.bill_no);
    return [...bills, ...medications!.response!.map((medicine) => medicine?.medicineName)];
  };
  // `isUserNotSelected` files the bill under nobody, even though a patientId is sent, and so F-1
  // must show for both people.
  const input = { id: '', patientId: self.id, isUserNotSelected: true, bill_no: 'F-1' };
  await saveRecord(client, ADD_PATIENT_MEDICAL_BILL_RECORD, { addPatientMedicalBillRecordInput: input });
  const [own, ofPartner] = [['JH-20418'], ['TC-118']];
  expect([await seenBy(self), await seenBy(partner)]).toEqual([
    [...own, 'F-1'],
    [...ofPartner, 'F-1', 'Amlodipine 5 mg'],
  ]);

  const primaryUhid = self.uhid!;
  await client.mutate({ mutation: LINK_UHID, variables: { primaryUhid, linkedUhids: [partner.uhid!] } });
  // Linking makes the two ids one person, so the partner's bill and medicine now show for the
  // first person too. F-1 still appears once.
  expect(await seenBy(self)).toEqual([...own, ...ofPartner, 'F-1', 'Amlodipine 5 mg']);
  await client.mutate({ mutation: UNLINK_UHID, variables: { primaryUhid, unlinkUhids: [partner.uhid!] } });
  // Unlinking restores the earlier view, which shows that the records kept their owner while the
  // ids were linked.
  expect(await seenBy(self)).toEqual([...own, 'F-1']);
});

test('what the patient shares with a doctor stands with the consultation, once', async () => {
  const { client, self } = await member('9813000016');
  const written = async () => {
    const variables = { patientId: self.id, allProfiles: false };
    const { data } = await client.query({ query: GET_PRESCRIPTIONS, variables });
    // Picks the consultation with detailed findings, the one this test shares a photo with.
    return data.getPresciptions!.consultations!.find((one) => one?.details?.isDetailedFinding)!;
  };
  const { saveCartDetails, details } = await written();
  // Starts from an empty list, so whatever is found at the end came from this test.
  expect(details!.documents!.patientUploaded).toEqual([]);
  const variables = {
    MediaPrescriptionUploadRequest: { prescriptionFiles: [file('rash.jpg', 'photo')] },
    uhid: self.uhid!,
    appointmentId: saveCartDetails!.appointementID!,
    source: 'PATIENT' as const,
  };
  // Sends the same photo twice, as a repeated attempt would; the consultation must list it once.
  for (let tries = 0; tries < 2; tries++)
    await client.mutate({ mutation: UPLOAD_MEDIA_DOCUMENT_V2, variables });
  const shared = (await written()).details!.documents!.patientUploaded!;
  // Comparing the downloaded contents proves both that there is a single address and that it leads
  // to the photo.
  expect(await Promise.all(shared.map(async (address) => String(await bytesAt(address))))).toEqual(['photo']);
});
