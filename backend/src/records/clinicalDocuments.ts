/*
 * Keeps each account's list of uploaded documents and answers the calls that list, save and delete
 * them. A save stores the files, puts the document on the list and starts a timer; when it fires,
 * the document is turned into health records in the store, and recordId then links the two. A
 * change of type starts the timer again, and that reading replaces the earlier records. Listing
 * only reads this state, so a document shows as uploaded until its reading is done.
 */
import { randomUUID } from 'node:crypto';
import { perAccount, type Account, type Person } from '../core/accounts.ts';
import { originOf, ownMobile, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { dayAgo, dayIn } from './dates.ts';
import { keepUpload, type StoredFile, type Upload } from './files.ts';
import { forms } from './forms.ts';
import type { Kind } from './kinds.ts';
import { reportRecords } from './labForms.ts';
import { isFor, ownUhid } from './owners.ts';
import { dropRecords, keepRecords, newRecord, recordsOf, type HealthRecord } from './store.ts';

type Maybe<Value> = Value | null | undefined;

type ClinicalDocument = {
  id: string;
  name: string;
  owner: Person | null;
  createdAt: number;
  /**
   * Set on creation and moved when a save changes the type; digitise compares it to tell whether
   * its timer is out of date.
   */
  changedAt: number;
  type: string;
  source: string;
  files: StoredFile[];
  /** The record that it became, by its document id. */
  recordId: string | null;
};

const MOST_FILES = 10;
/** How long somebody takes to read a document. */
const READING = 15_000;

/** What the demonstration has on record. */
export const firstDocuments: { of: (account: Account) => ClinicalDocument[] } = { of: () => [] };
/**
 * Saving pushes to this array and deleting splices it, so an account has to get the same array at
 * each call.
 */
const lists = perAccount((account) => firstDocuments.of(account));

/** Whether a record was read off a document. */
export const isFromDocument = (account: Account, { documentId }: HealthRecord) =>
  lists(account).some(({ recordId }) => recordId === documentId);

export function getClinicalDocuments(
  _: unknown,
  { uhid, mobileNumber }: { uhid: string; mobileNumber: string },
  context: Context,
) {
  const account = ownMobile(context, mobileNumber);
  const owner = ownUhid(context, uhid);
  const origin = originOf(context);
  // Without an owner the filter lets every document through, so the whole account is listed. Both
  // steps return new arrays, so the kept list stays in the order of saving.
  const documents = lists(account)
    .filter((document) => !owner || isFor(owner, document.owner))
    .toSorted((one, other) => other.createdAt - one.createdAt);
  return {
    response: documents.map((document) => ({
      id: document.id,
      documentName: document.name,
      uhid: document.owner?.uhid ?? null,
      mobileNumber: account.mobile,
      uploadedVia: 'PHR',
      documentStatus: document.recordId ? 'DIGITIZED' : 'UPLOADED',
      fileTypeId: document.recordId,
      fileType: document.type,
      createddate: document.createdAt,
      lastmodifieddate: document.changedAt,
      source: document.source,
      fileInfoList: document.files.map((file) => ({
        id: file.id,
        fileStatus: 'ACTIVE',
        fileName: file.fileName,
        mimeType: file.mimeType,
        file_Url: file.addressAt(origin),
      })),
    })),
  };
}

type Input = {
  id?: Maybe<string>;
  documentName?: Maybe<string>;
  uhid?: Maybe<string>;
  mobileNumber?: Maybe<string>;
  fileType?: Maybe<string>;
  fileInfoList?: Maybe<Upload[]>;
  source?: Maybe<string>;
};

/**
 * A type missing here, such as LabTest, matches no form in recordsIn and so becomes a laboratory
 * report.
 */
const kindOfType: Record<string, Kind | undefined> = {
  Prescription: 'PRESCRIPTION',
  Bill: 'MEDICALBILL',
  Hospitalization: 'HOSPITALIZATION',
  Insurance: 'MEDICALINSURANCE',
};

/** What stands in a document, which only its name tells here. */
function recordsIn({ name, type, owner, files }: ClinicalDocument): HealthRecord[] {
  const today = dayAgo(0);
  const documentId = randomUUID();
  const form = Object.values(forms).find(({ kind }) => kind === kindOfType[type]);
  if (!form) return reportRecords({ documentName: name, labTestDate: today }, documentId, owner, files);
  // The name is offered under each field that a form may read it from, and the form picks the one
  // it knows. A Bill called "City" gets hospitalName "City" and today as its billDate.
  const names = { prescriptionName: name, hospitalName: name, insuranceCompany: name };
  const fields = form.fields({ ...names, [form.date]: today });
  return [
    newRecord({ kind: form.kind, documentId, owner, files, date: dayIn(today), source: 'hubself', fields }),
  ];
}

/** Somebody reads the document and puts what it says among the records of its type. */
function digitise(account: Account, document: ClinicalDocument) {
  // Copied now, to be compared when the timer fires. If the type changes 5 seconds after the
  // upload, the timer at 15 seconds finds another changedAt and stops, and the one at 20 seconds
  // does the reading. unref lets the process end while a reading still waits.
  const { changedAt } = document;
  setTimeout(() => {
    // It was deleted, or became something else meanwhile.
    if (!lists(account).includes(document) || document.changedAt !== changedAt) return;
    document.type ||= 'LabTest';
    const records = recordsIn(document);
    // The records of the previous reading, found through the link that it left.
    const before = recordsOf(account).filter(({ documentId }) => documentId === document.recordId);
    dropRecords(account, before);
    keepRecords(account, records);
    // Each reading makes a new documentId, so the link has to move along. It becomes null when no
    // record came out.
    document.recordId = records[0]?.documentId ?? null;
  }, READING).unref();
}

/** The labels that the screens send, as the document list knows them. */
const typeNames: Record<string, string | undefined> = { 'Test Reports': 'LabTest' };

export function saveClinicalDocuments(
  _: unknown,
  { addClinicalDocumentInput: input }: { addClinicalDocumentInput?: Maybe<Input> },
  context: Context,
) {
  const account = ownMobile(context, input?.mobileNumber);
  const owner = ownUhid(context, input?.uhid);
  const uploads = input?.fileInfoList ?? [];
  const type = typeNames[input?.fileType ?? ''] ?? input?.fileType ?? '';
  const before = input?.id ? documentOf(account, input.id) : undefined;
  // An existing document may come without files, since only its type is changed; a new one needs
  // at least one.
  if (uploads.length > MOST_FILES || (!before && !uploads.length)) throw refuse('INVALID_DOCUMENT');
  if (before) {
    // Sending the same type again starts no reading, so the records stay as they are.
    if (before.type !== type) {
      before.type = type;
      before.changedAt = Date.now();
      digitise(account, before);
    }
    return { status: true, id: before.id };
  }
  // keepUpload throws on a file without content, and then the document never reaches the list.
  const document: ClinicalDocument = {
    id: randomUUID(),
    name: input?.documentName || 'Document',
    owner,
    createdAt: Date.now(),
    changedAt: Date.now(),
    type,
    source: 'hubself',
    files: uploads.map((upload) => keepUpload(account, upload)),
    recordId: null,
  };
  lists(account).push(document);
  digitise(account, document);
  return { status: true, id: document.id };
}

/**
 * Searches the account's own list alone, so the id of somebody else's document is refused like an
 * unknown one.
 */
function documentOf(account: Account, id: Maybe<string>) {
  const document = lists(account).find((one) => one.id === id);
  if (!document) throw refuse('INVALID_DOCUMENT_ID');
  return document;
}

/**
 * documentOf throws for an unknown id, so indexOf cannot give -1, with which splice would remove
 * the last document. A timer still waiting finds the document gone and does nothing.
 */
export function deleteClinicalDocument(account: Account, id: Maybe<string>) {
  lists(account).splice(lists(account).indexOf(documentOf(account, id)), 1);
  return { status: true };
}
