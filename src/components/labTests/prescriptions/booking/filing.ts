/*
 * Files pictures and documents as prescription records of a patient and finds out where each is
 * kept. A call reads the records, gives new files a free name, sends those not yet there and reads
 * the records again for their addresses. The name is the link between a file and its record, so
 * the names given are remembered from one try to the next. Keep one filing for as long as the same
 * files may be tried again.
 */
import { FILE_LIMIT } from '@/common/inTime';
import { fileNameOf } from '@/components/shared/prescriptions/upload/pick';
import type { VeloraClient } from '@/graphql/client/client';
import { addPrescriptionsRecords, getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { today } from '@/helpers/days';
import { mimeType } from '@/helpers/mimeType';
import { askWhatIsHeld, SaveError, settle } from '@/helpers/settle';
import { CommonBugFender } from '@/platform/logging';
import type { HeldFile } from './types';

/** A prescription on record, and where the platform keeps its file. */
export type FiledPrescription = { name: string; fileUrl: string };

async function askForRecords(client: VeloraClient, patientId: string): Promise<FiledPrescription[]> {
  const data = await getPatientLumyxMedicalRecordsApi(client, patientId, ['PRESCRIPTION'], 'Diagnostics');
  const records = data.getPatientLumyxMedicalRecords_V3?.prescriptions?.response;
  // A missing list is an error and not an empty one; otherwise files already on record would look
  // absent.
  if (!records) throw new Error('The answer holds no prescriptions');
  return records
    .filter((one) => one !== null)
    .map(({ prescriptionName, fileUrl }) => ({ name: prescriptionName ?? '', fileUrl: fileUrl ?? '' }));
}

/** The title, numbered where another record has it: by their names the records are told apart. */
function uniqueName(title: string, taken: ReadonlySet<string>) {
  let name = title;
  // Each try starts from the title again. With scan.pdf and scan (2).pdf taken, the name becomes
  // scan (3).pdf; a title without an ending gets the number at its end.
  for (let count = 2; taken.has(name); count++) name = title.replace(/(\.\w+)?$/, ` (${count})$1`);
  return name;
}

const send = (client: VeloraClient, patientId: string, name: string, { fileType, base64 }: HeldFile) => {
  const fileName = fileNameOf({ title: name, fileType });
  return addPrescriptionsRecords(client, {
    id: '',
    patientId,
    prescriptionName: name,
    issuingDoctor: '',
    location: '',
    additionalNotes: '',
    dateOfPrescription: today(),
    recordType: 'PRESCRIPTION',
    prescriptionFiles: [{ fileName, mimeType: mimeType(fileName), content: base64 }],
  });
};

/**
 * Logs the cause under its issue and throws a SaveError in its place, so callers meet one kind of
 * failure.
 */
const failing = (issue: string) => (error: unknown) => {
  void CommonBugFender(issue, error);
  throw new SaveError('notSaved');
};
const unread = failing('getPatientLumyxPrescriptions_EPrescriptionsSelectionModal');
const unfiled = failing('PrescriptionCheckout_addUploadedPrescriptionsToLumyx');

/** Puts pictures and documents among a patient's prescriptions, each once, however often it is tried. */
export function createFiling() {
  /** For each patient, under which name a file was sent. */
  const sent = new Map<string, Map<HeldFile, string>>();

  return async (client: VeloraClient, patientId: string, files: readonly HeldFile[]) => {
    if (!files.length) return new Map<HeldFile, FiledPrescription>();
    const ask = () => askForRecords(client, patientId);
    const names = sent.get(patientId) ?? new Map<HeldFile, string>();
    sent.set(patientId, names);

    const onRecord = new Set((await askWhatIsHeld(ask).catch(unread)).map(({ name }) => name));
    // Names from earlier tries are kept out as well, even if not on record yet, as their files may
    // still be sent.
    const taken = new Set([...onRecord, ...names.values()]);
    for (const file of files) {
      if (names.has(file)) continue;
      const name = uniqueName(file.title, taken);
      // Added at once, so two files titled a.pdf in one call become a.pdf and a (2).pdf.
      taken.add(name);
      names.set(file, name);
    }

    // New names avoid those on record, so a file left out here is one that an earlier try has
    // filed.
    const missing = files.filter((file) => !onRecord.has(names.get(file)!));
    await Promise.all(
      missing.map((file) => {
        const name = names.get(file)!;
        return settle<FiledPrescription[], unknown>({
          limit: FILE_LIMIT,
          send: () => send(client, patientId, name, file),
          ask,
          resultIn: (records) => records.find((record) => record.name === name),
        });
      }),
    ).catch(unfiled);

    // The first reading is out of date after sending, and the addresses of the new files come from
    // this one.
    const records = await askWhatIsHeld(ask).catch(unread);
    return new Map(
      files.map((file) => {
        const record = records.find(({ name }) => name === names.get(file));
        if (!record) throw new SaveError('notSaved', `${names.get(file)} is not on record`);
        return [file, record];
      }),
    );
  };
}
