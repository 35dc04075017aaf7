/*
 * Answers the reading queries for records: lists grouped by kind, the same for a mobile number
 * person by person, and counts of new records. The resolvers fetch the account's records, filter
 * them by owner and kind, and shape them through answerOf. Listing and counting are linked by the
 * seen times: opening the list marks its kinds as seen, and the counts take in what was added
 * after that.
 */
import { nameOf, type Account } from '../core/accounts.ts';
import { originOf, ownMobile, ownPerson, signedIn, type Context } from '../core/context.ts';
import { isFromDocument } from './clinicalDocuments.ts';
import { newPrescriptions } from './consultations.ts';
import { allKinds, kinds, type Kind } from './kinds.ts';
import { isFor, isSamePerson } from './owners.ts';
import { markSeen, seenAt } from './seen.ts';
import { isChangeable, recordsOf, type HealthRecord } from './store.ts';

type Maybe<Value> = Value | null | undefined;

/** A record as its group in the answer lists it. */
function answerOf(account: Account, origin: string, record: HealthRecord) {
  // `index` is the file's place in the record's list, the number by which a client names files to
  // delete.
  const list = record.files.map((file, index) => {
    const address = file.addressAt(origin);
    const { id, fileName, mimeType } = file;
    return { id, fileName, mimeType, index, file_Url: address, downloadUrl: address };
  });
  const { files } = kinds[record.kind];
  // Order matters: the record's own fields replace general keys of the same name, and the list of
  // files comes last under the name its kind prescribes. Kinds whose `files` is null get no such
  // list.
  return {
    id: record.id,
    documentId: record.documentId,
    userName: nameOf(record.owner),
    uhid: record.owner?.uhid ?? null,
    source: record.source,
    siteDisplayName: record.site,
    sortByDate: record.date,
    isClinicalDocument: isFromDocument(account, record),
    fileUrl: list[0]?.file_Url ?? '',
    fileName: list[0]?.fileName ?? '',
    downloadUrl: list[0]?.downloadUrl ?? '',
    ...record.fields,
    ...(files && { [files]: list }),
  };
}

/** Counts the new records that the hospital or the laboratory brought in, by kind. */
export function getUserNotifyEvents(_: unknown, { patientId }: { patientId: string }, context: Context) {
  const person = ownPerson(context, patientId);
  const account = signedIn(context);
  // Records of the whole family are left out, and so are those the family can change itself.
  // Records of linked ids are counted.
  const own = recordsOf(account).filter(
    (record) => record.owner && isSamePerson(record.owner, person) && !isChangeable(record),
  );
  const counts = allKinds.flatMap((kind) => {
    const { counter } = kinds[kind];
    if (!counter) return [];
    const since = seenAt(account, person, kind);
    // The comparison is strict, so a record added at the very moment of the last look is not new.
    const records = own.filter((record) => record.kind === kind && record.addedAt > since).length;
    // Prescriptions from consultations are not among these records, so their number is added here.
    return [[counter, records + (kind === 'PRESCRIPTION' ? newPrescriptions(account, person, since) : 0)]];
  });
  return { phr: { newRecordsCount: Object.fromEntries(counts) } };
}

type RecordsArguments = {
  patientId?: Maybe<string>;
  mobileNumber: string;
  records?: Maybe<Maybe<string>[]>;
  recordId: string;
  allProfile: boolean;
};

export function getPatientLumyxMedicalRecords_V3(
  _: unknown,
  { patientId, mobileNumber, records, recordId, allProfile }: RecordsArguments,
  context: Context,
) {
  const account = ownMobile(context, mobileNumber);
  // A person is looked up if one is named, or if neither the whole account nor a single record is
  // asked for. That is why `person!` holds further down, where allProfile is false and there is no
  // recordId.
  const person = patientId || !(allProfile || recordId) ? ownPerson(context, patientId) : null;
  const isWanted = (record: HealthRecord) =>
    recordId ? record.id === recordId : allProfile || isFor(person, record.owner);
  // A missing or empty list asks for all kinds.
  const wanted = allKinds.filter((kind) => !records?.length || records.includes(kind));
  // A recordId outranks the other filters and finds the record whoever owns it within the account.
  const all = recordsOf(account).filter(isWanted);
  // Other parts of the application look records up without showing them as a list.
  if (context.headers.get('callingsource') === 'healthRecords' && !recordId)
    for (const kind of wanted) markSeen(account, allProfile ? account.people : [person!], kind);
  const group = (kind: Kind) => ({
    response: all
      .filter((record) => record.kind === kind)
      .map((record) => answerOf(account, originOf(context), record)),
  });
  return Object.fromEntries(wanted.map((kind) => [kinds[kind].group, group(kind)]));
}

type ByMobile = { MobileNumber: string; records: Maybe<string>[] };

export function getPrescriptionsByMobileNumber(
  _: unknown,
  { MobileNumber, records }: ByMobile,
  context: Context,
) {
  const account = ownMobile(context, MobileNumber);
  const all = recordsOf(account);
  // What belongs to the whole family stands with its first person.
  const ofPerson = (at: number, kind: Kind) =>
    all
      .filter((record) => record.kind === kind && (record.owner ?? account.people[0]) === account.people[at])
      .map((record) => answerOf(account, originOf(context), record));
  // A kind that was not asked for is null, whereas one without records has an empty response.
  return account.people.map(({ id }, at) => ({
    patientId: id,
    test_report: records.includes('TEST_REPORT') ? { response: ofPerson(at, 'TEST_REPORT') } : null,
    prescription: records.includes('PRESCRIPTION') ? { response: ofPerson(at, 'PRESCRIPTION') } : null,
  }));
}
