import { randomUUID } from 'node:crypto';
import { perAccount, type Account, type Person } from '../core/accounts.ts';
import { originOf, ownMobile, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { keepUpload, type StoredFile, type Upload } from './files.ts';
import { ownUhid } from './owners.ts';

type Maybe<Value> = Value | null | undefined;

type ClinicalDocument = {
  id: string;
  name: string;
  owner: Person | null;
  createdAt: number;
  changedAt: number;
  type: string;
  source: string;
  files: StoredFile[];
  /** The report that it became, by its document id. */
  recordId: string | null;
};

const MOST_FILES = 10;

/** What the demonstration has on record. */
export const firstDocuments: { of: (account: Account) => ClinicalDocument[] } = { of: () => [] };
const lists = perAccount((account) => firstDocuments.of(account));

export function getClinicalDocuments(
  _: unknown,
  { uhid, mobileNumber }: { uhid: string; mobileNumber: string },
  context: Context,
) {
  const account = ownMobile(context, mobileNumber);
  const owner = ownUhid(context, uhid);
  const origin = originOf(context);
  const documents = lists(account)
    .filter((document) => !owner || document.owner === owner)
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
  if (uploads.length > MOST_FILES || (!before && !uploads.length)) throw refuse('INVALID_DOCUMENT');
  if (before) {
    before.type = type;
    before.changedAt = Date.now();
    return { status: true, id: before.id };
  }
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
  return { status: true, id: document.id };
}

function documentOf(account: Account, id: Maybe<string>) {
  const document = lists(account).find((one) => one.id === id);
  if (!document) throw refuse('INVALID_DOCUMENT_ID');
  return document;
}

export function deleteClinicalDocument(account: Account, id: Maybe<string>) {
  lists(account).splice(lists(account).indexOf(documentOf(account, id)), 1);
  return { status: true };
}
