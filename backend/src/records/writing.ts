/*
 * Creates, changes and deletes health records and their files for an account. One generic handler
 * is built per form, and the deletions look up their records in the same store. Stored records are
 * changed in place, so what is assigned to them is what later reads return. A missing record is
 * refused with an error, whereas one that may not be changed gives a false status.
 */
import { ownMobile, ownPerson, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { deleteClinicalDocument } from './clinicalDocuments.ts';
import { dayIn } from './dates.ts';
import { keepUpload, type Upload } from './files.ts';
import { forms, type Form } from './forms.ts';
import { kinds } from './kinds.ts';
import { ownerFor, ownUhid, type Filing } from './owners.ts';
import {
  dropRecords,
  isChangeable,
  keepRecords,
  newRecord,
  ownSources,
  recordOf,
  recordsOf,
} from './store.ts';

type Maybe<Value> = Value | null | undefined;
type RecordInput = Filing & { id?: Maybe<string>; mobileNumber?: Maybe<string> } & Record<string, unknown>;

/** One mutation serves a new record and a changed one, which it names by its id. */
const saving = (form: Form) => (_: unknown, args: Record<string, Maybe<RecordInput>>, context: Context) => {
  const input = args[form.argument];
  if (!input) throw refuse('INVALID_RECORD');
  const account = ownMobile(context, input.mobileNumber);
  const before = input.id ? recordOf(account, input.id) : undefined;
  // Checked before any upload is kept, so a change that is turned down leaves no files behind. An
  // id of another kind cannot be rewritten through this form.
  if (before && (before.kind !== form.kind || !isChangeable(before))) return { status: false };
  const owner = ownerFor(context, input, !before);
  const changes = { owner, date: dayIn(input[form.date]), fields: form.fields(input) };
  const uploads = input[form.files ?? kinds[form.kind].files ?? ''] as Maybe<Upload[]>;
  const added = (uploads ?? []).map((upload) => keepUpload(account, upload));
  // Date, owner and fields are replaced as a whole, while new uploads are added after the old
  // files. Id, document id, source and time of adding stay.
  if (before) Object.assign(before, changes, { files: [...before.files, ...added] });
  else {
    // A source outside the list becomes "self", so a caller cannot file a record that would then
    // count as unchangeable.
    const source = ownSources.find((own) => own === input.source) ?? 'self';
    keepRecords(account, [newRecord({ kind: form.kind, source, files: added, ...changes })]);
  }
  return { status: true };
};

export const savingMutations = Object.fromEntries(
  Object.entries(forms).map(([name, form]) => [name, saving(form)]),
);

type Deletion = Filing & { id?: Maybe<string>; recordType?: Maybe<string>; mobileNumber?: Maybe<string> };

export function deletePatientLumyxMedicalRecord(
  _: unknown,
  { deletePatientLumyxMedicalRecordInput: input }: { deletePatientLumyxMedicalRecordInput?: Maybe<Deletion> },
  context: Context,
) {
  const account = ownMobile(context, input?.mobileNumber);
  if (input?.patientId) ownPerson(context, input.patientId);
  // Has to come before the lookup below, which searches only the general records and refuses an
  // unknown id.
  if (input?.recordType === 'CLINICAL_DOCUMENTS') return deleteClinicalDocument(account, input.id);
  const record = recordOf(account, input?.id);
  if (record.kind !== input?.recordType || !isChangeable(record)) return { status: false };
  dropRecords(account, [record]);
  return { status: true };
}

type ReportDeletion = { uhid?: Maybe<string>; documentId?: Maybe<string>; mobileNumber?: Maybe<string> };

export function deletePatientLabTestRecord_V1(
  _: unknown,
  { deleteLabTestRecordInput_V1: input }: { deleteLabTestRecordInput_V1?: Maybe<ReportDeletion> },
  context: Context,
) {
  const account = ownMobile(context, input?.mobileNumber);
  ownUhid(context, input?.uhid);
  const report = recordsOf(account).filter(({ documentId }) => documentId === input?.documentId);
  if (!report.length) throw refuse('INVALID_RECORD_ID');
  // All or nothing: if one of three tests in a report may not be changed, none is dropped.
  if (!report.every(isChangeable)) return { status: false };
  dropRecords(account, report);
  return { status: true };
}

type FileDeletion = {
  patientId?: Maybe<string>;
  recordId?: Maybe<string>;
  fileIndexArray?: Maybe<Maybe<number>[]>;
};

export function deleteMultipleHealthRecordFiles(
  _: unknown,
  {
    deleteMultipleHealthRecordFilesInput: input,
  }: { deleteMultipleHealthRecordFilesInput?: Maybe<FileDeletion> },
  context: Context,
) {
  const account = ownMobile(context, null);
  if (input?.patientId) ownPerson(context, input.patientId);
  const record = recordOf(account, input?.recordId);
  const places = input?.fileIndexArray ?? [];
  // Positions are checked before anything is removed: with two files, [0, 2] removes nothing,
  // because place 2 is empty.
  if (!isChangeable(record) || places.some((at) => at === null || !record.files[at ?? -1]))
    return { status: false };
  // Positions refer to the list as it was, so their order and repeats do not matter: [1, 0, 1] of
  // three files leaves the last.
  const left = record.files.filter((_file, at) => !places.includes(at));
  // The tests of one report share its files.
  for (const one of recordsOf(account)) if (one.documentId === record.documentId) one.files = left;
  return { status: true };
}
