/*
 * Takes in uploaded files, turns file ids and addresses into addresses that can be read here, and
 * bundles documents into one archive. Ids go through a lookup that tries several places in turn,
 * while addresses from a caller are cut down to a path and checked against the account. Files
 * shared for a consultation are also remembered in a map of this module, which other code reads by
 * appointment. Making an archive needs the application to have been handed over beforehand,
 * because the documents are read through its own routes.
 */
import { createHash } from 'node:crypto';
import type { Hono } from 'hono';
import { appointmentsOf, ownAppointment } from '../consultations/appointments.ts';
import { caseSheetRecord } from '../consultations/appointmentRecords.ts';
import type { Account } from '../core/accounts.ts';
import { originOf, ownPerson, signedIn, type Context } from '../core/context.ts';
import { addressFrom, isOffered } from '../core/documents.ts';
import { refuse } from '../core/errors.ts';
import { ordersOf } from '../pharmacy/orders.ts';
import { fileAt, keepFile, keepUpload, storedFile, type StoredFile, type Upload } from './files.ts';
import { ownUhid } from './owners.ts';
import { zipOf } from './zip.ts';

type Maybe<Value> = Value | null | undefined;

type DocumentInput = {
  base64FileInput?: Maybe<string>;
  fileType?: Maybe<string>;
  patientId?: Maybe<string>;
};

/**
 * Everything up to the last slash is dropped: image/jpeg gives Document.jpeg, and PDF gives
 * Document.pdf.
 */
const upload = (context: Context, fileType: Maybe<string>, content: Maybe<string>) =>
  keepUpload(signedIn(context), {
    // Some senders give a media type, such as image/jpeg.
    fileName: `Document.${(fileType ?? '').toLowerCase().replace(/^.*\//, '')}`,
    content,
  });

export function uploadDocument(
  _: unknown,
  { uploadDocumentInput: input }: { uploadDocumentInput?: Maybe<DocumentInput> },
  context: Context,
) {
  ownPerson(context, input?.patientId);
  const file = upload(context, input?.fileType, input?.base64FileInput);
  return { status: true, fileId: file.id, filePath: file.addressAt(originOf(context)) };
}

export const uploadFile = (
  _: unknown,
  { fileType, base64FileInput }: { fileType?: Maybe<string>; base64FileInput?: Maybe<string> },
  context: Context,
) => ({ filePath: upload(context, fileType, base64FileInput).addressAt(originOf(context)) });

type SharedArguments = {
  prescriptionInput: { prescriptionFiles?: Maybe<Upload[]> };
  uhid: string;
  appointmentId: string;
  source: string;
};

/** By appointment and content: a file whose first answer was lost is sent again, and is still one document. */
const shared = new Map<string, StoredFile>();

/** What the patient has uploaded for a consultation. */
export const sharedIn = ({ id }: { id: string }) =>
  [...shared].flatMap(([key, file]) => (key.startsWith(`${id} `) ? [file] : []));

export function uploadMediaDocumentV3(
  _: unknown,
  { prescriptionInput, uhid, appointmentId, source }: SharedArguments,
  context: Context,
) {
  ownAppointment(context, appointmentId);
  ownUhid(context, uhid);
  if (source !== 'PATIENT') throw refuse('FORBIDDEN');
  return (prescriptionInput.prescriptionFiles ?? []).map((one) => {
    // The space ends the appointment id, and the lookup by appointment relies on it: without it,
    // 12 would also match the keys of 123. The file name is not part of the key, so the same
    // content under another name gives the first file again.
    const key = `${appointmentId} ${createHash('sha256')
      .update(one.content ?? '')
      .digest('hex')}`;
    const file = shared.get(key) ?? keepUpload(signedIn(context), one);
    shared.set(key, file);
    return {
      blobUrl: file.addressAt(originOf(context)),
      documentId: file.id,
      hashedDocumentId: file.id,
      lumyxFileId: file.id,
    };
  });
}

export function updateHealthRecordNudgeStatus(
  _: unknown,
  { appointmentId, hideHealthRecordNudge }: { appointmentId: string; hideHealthRecordNudge?: Maybe<boolean> },
  context: Context,
) {
  // Changes the appointment object itself; a null or missing flag counts as false.
  ownAppointment(context, appointmentId).hidesRecordNudge = !!hideHealthRecordNudge;
  return { response: true };
}

/** A stored file, the prescription of a consultation, or one that came with a medicine order. */
function addressOf(account: Account, origin: string, id: string) {
  // The first place that knows the id wins, and only an id unknown to all three is refused. Later
  // places build their address from a case sheet or an order, since they hold no stored file.
  const file = storedFile(account, id);
  if (file) return file.addressAt(origin);
  const appointment = appointmentsOf(account).find(({ caseSheet }) => caseSheet?.id === id);
  if (appointment) return `${origin}/documents/${caseSheetRecord(origin, appointment)!.blobName}`;
  const prescriptions = ordersOf(account).flatMap((order) => order.prescriptions);
  const prescription = prescriptions.find(({ lumyxFileId }) => lumyxFileId === id);
  if (!prescription) throw refuse('INVALID_FILE_ID');
  return addressFrom(origin, prescription.fileUrl);
}

type DownloadArguments = {
  downloadDocumentsInput: { patientId?: Maybe<string>; fileIds?: Maybe<string[]> };
};

export function downloadDocuments(
  _: unknown,
  { downloadDocumentsInput: { patientId, fileIds } }: DownloadArguments,
  context: Context,
) {
  ownPerson(context, patientId);
  const account = signedIn(context);
  return { downloadPaths: (fileIds ?? []).map((id) => addressOf(account, originOf(context), id)) };
}

/** Files of the house have one address for everything. */
export function fetchBlobURLWithLUMYXData(
  _: unknown,
  { patientId, fileUrl }: { patientId: string; fileUrl: string },
  context: Context,
) {
  ownPerson(context, patientId);
  // Called only for its refusal; the address goes back as it came.
  ownDocument(signedIn(context), fileUrl);
  return { blobUrl: fileUrl };
}

/** The path of a document of this back end: an address never makes it call anybody else. */
function ownDocument(account: Account, address: Maybe<string>) {
  // The pattern is not tied to the start, so a host before the path and a query after it fall
  // away: /x/documents/ab.pdf?y=1 becomes /documents/ab.pdf. Callers that read or build addresses
  // must use this path, not the address they were given.
  const path = /\/(?:records\/files|documents)\/[\w.-]+/.exec(address ?? '')?.[0];
  const file = fileAt(path ?? '');
  // A kept file must be the very one that this account finds under its id. A path without a kept
  // file passes only if its last part is a document on offer.
  const isKnown = file ? storedFile(account, file.id) === file : isOffered(path?.split('/').at(-1) ?? '');
  if (!path || !isKnown) throw refuse('INVALID_FILE_URL');
  return { path, title: file?.fileName ?? 'Report.pdf' };
}

type SharedFile = { documentPath?: Maybe<string>; lumyxFileId?: Maybe<string> };

/** Where a file that somebody shares is to be read here, whatever host its address names. */
export const fileAddress = (account: Account, origin: string, { documentPath, lumyxFileId }: SharedFile) =>
  documentPath
    ? `${origin}${ownDocument(account, documentPath).path}`
    : addressOf(account, origin, lumyxFileId ?? '');

/**
 * Until this is set, every request for an archive with files in it is refused.
 */
let house: Hono | undefined;
export const documentsFrom = (app: Hono) => void (house = app);

export async function convertToZip(
  _: unknown,
  { fileUrls, uhid }: { fileUrls: Maybe<string>[]; uhid: string },
  context: Context,
) {
  ownUhid(context, uhid);
  if (!fileUrls.length) throw refuse('INVALID_FILE_URL');
  const entries = await Promise.all(
    fileUrls.map(async (address, at) => {
      // Promise.all keeps the order of the addresses, so the numbers in the names follow the
      // request. A file a/b.pdf in first place becomes "1 a b.pdf", which keeps its slash from
      // making a folder. One refusal fails the whole archive.
      const { path, title } = ownDocument(signedIn(context), address);
      // Hono answers this within the process, without a network call.
      const answer = await house?.request(path);
      if (!answer?.ok) throw refuse('INVALID_FILE_URL');
      // Several files may have one name.
      return {
        name: `${at + 1} ${title.replaceAll(/[/\\]/g, ' ')}`,
        content: new Uint8Array(await answer.arrayBuffer()),
      };
    }),
  );
  const archive = zipOf(entries);
  const file = keepFile(signedIn(context), 'Records.zip', () => archive);
  return { zipUrl: file.addressAt(originOf(context)) };
}
