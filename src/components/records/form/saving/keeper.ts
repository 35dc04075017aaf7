import { FILE_LIMIT } from '@/common/inTime';
import { saveRecord } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { DELETE_MULTIPLE_HEALTH_RECORD_FILES } from '@/graphql/documents/records/writing';
import { askWhatIsHeld, settle } from '@/helpers/settle';
import { fileInputs, fileNameOf, type AttachedFile } from '../../files';
import type { Patient } from '@/providers/appCommonValues';
import { ownerOf, whomToAskFor, type Whose } from '../../whose';
import type { Draft } from '../entry';
import type { Identity, Kind, Outgoing } from '../kinds/kind';
import { isCondition } from '../sections';
import { filledTests, testsToSend } from '../tests/tests';

/** With which client, and for whose records, the back end is asked. */
type Asking = { client: VeloraClient; whose: Whose };

/** A record as the back end holds it. */
export type Held = Identity & { files: AttachedFile[] };

/** What is to be on record, and under whom; without anybody it is the family's. */
type Wanted = Draft & { owner?: Patient };

type NameOf = (file: AttachedFile) => string;

/** A document of a new record keeps the extension that it brings along. */
const ownNameOf: NameOf = (file) => (file.title.includes('.pdf') ? file.title : fileNameOf(file));

/** All that a draft says, to compare it with another. */
function wordsOf({ date, entry }: Draft, nameOf: NameOf) {
  const { tests, files, ...fields } = entry;
  // A report without tests is on record as a test of its own name.
  const told = filledTests(tests).filter((test) => test.parameters.length || test.testName !== fields.name);
  const names = files.map((file) => (file.id === undefined ? nameOf(file) : file.title));
  return JSON.stringify([date, fields, testsToSend(told), names]);
}

/**
 * Saves one record in steps, however often they are tried: a record whose answer was lost is looked for and changed,
 * not added again, and neither its files nor their deletion go twice.
 */
export function createKeeper(kind: Kind, onRecord: Held) {
  let held = onRecord;
  /** The numbers of the stored files, up which the others move when one is deleted. */
  const places = onRecord.files.map(({ index }) => index);
  let sent: Wanted | undefined;
  let isSaved = false;
  const isNew = !onRecord.id && !onRecord.documentId;
  const nameOf = isNew && !kind.isKnownByDocument && !isCondition(kind) ? ownNameOf : fileNameOf;

  const askAs =
    ({ client, whose }: Asking) =>
    () =>
      kind.ask(client, whomToAskFor(whose));
  const isHeld = (record: object) => {
    const found = kind.identify(record);
    if (kind.isKnownByDocument) return !held.documentId || found.documentId === held.documentId;
    return !held.id || found.id === held.id;
  };
  const isOwnedBy = (owner: Patient | undefined, record: object) => {
    const { uhid } = kind.identify(record);
    return uhid ? uhid === owner?.uhid || uhid === owner?.primaryUhid : !owner?.uhid;
  };
  const saysTheSame = (one: Draft, other: Draft) => wordsOf(one, nameOf) === wordsOf(other, nameOf);
  const asWanted = (wanted: Wanted) => (records: object[]) =>
    records.find(
      (record) => isHeld(record) && isOwnedBy(wanted.owner, record) && saysTheSame(kind.read(record), wanted),
    );

  const isKept = (wanted: Wanted) =>
    isSaved && sent !== undefined && sent.owner?.id === wanted.owner?.id && saysTheSame(sent, wanted);
  const isIn = (files: AttachedFile[], { key }: AttachedFile) => files.some((file) => file.key === key);

  return {
    /** Finds out what became of the last attempt. */
    async lookUp(asking: Asking, wanted: Wanted) {
      if (!sent || isKept(wanted)) return;
      const earlier = asWanted(sent)(await askWhatIsHeld(askAs(asking)));
      if (!earlier) return;
      held = { ...kind.identify(earlier), files: sent.entry.files };
      isSaved = true;
    },

    /** Deletes the stored files that the user has removed. */
    async dropFiles(asking: Asking, { entry }: Draft) {
      const left = held.files.filter((file) => isIn(entry.files, file));
      if (left.length === held.files.length) return;
      const fileIndexArray = held.files.flatMap((file, at) =>
        left.includes(file) ? [] : [places[at] ?? at],
      );
      const patientId = ownerOf(asking.whose, held)?.id ?? '';
      const input = { patientId, recordType: kind.type, recordId: held.id, fileIndexArray };
      await settle<object[], unknown>({
        send: () =>
          saveRecord(asking.client, DELETE_MULTIPLE_HEALTH_RECORD_FILES, {
            deleteMultipleHealthRecordFilesInput: input,
          }),
        ask: askAs(asking),
        resultIn: (records) =>
          records.find((record) => isHeld(record) && kind.read(record).entry.files.length === left.length),
      });
      held = { ...held, files: left };
    },

    async save(
      asking: Asking,
      wanted: Wanted,
      fill: (held: Held) => Omit<Outgoing, 'date' | 'entry' | 'files'>,
    ) {
      if (isKept(wanted)) return;
      const { owner: _, ...draft } = wanted;
      const files = fileInputs(
        draft.entry.files.filter((file) => !isIn(held.files, file)),
        nameOf,
      );
      sent = wanted;
      isSaved = false;
      await settle<object[], unknown>({
        limit: FILE_LIMIT,
        send: () => kind.send(asking.client, { ...draft, ...fill(held), files }),
        ask: askAs(asking),
        resultIn: asWanted(wanted),
      });
      held = { ...held, files: draft.entry.files };
      isSaved = true;
    },
  };
}

export type Keeper = ReturnType<typeof createKeeper>;
