import { useEffect, useEffectEvent, useState } from 'react';
import { deletePatientLumyxMedicalRecords } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import type { MedicalRecordType } from '@/graphql/enums/patients';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useNewestWins } from '@/helpers/newestWins';
import { SaveError, settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender } from '@/platform/logging';
import { ownerOf, useWhose, whomToAskFor, type Whom } from './whose';

type Text = string | null | undefined;

export type DeletableRecord = { id: string; uhid?: Text; documentId?: Text; testSequence?: Text };
type Deletion = () => Promise<{ status?: boolean | null }>;

type RecordListOptions<Entry> = {
  /** Names the screen where failures are recorded. */
  screen: string;
  /** Names what fetches the entries there. */
  operation?: string;
  /** The records of the whole family. */
  allProfileClick?: boolean;
  /** Fetches the entries in the order in which they show. */
  ask: (client: VeloraClient, whom: Whom) => Promise<Entry[]>;
  /** The id under which the record of an entry is deleted. */
  idOf: (entry: Entry) => Text;
};

type Answer<Entry> = { key: string; entries: Entry[]; hasFailed: boolean };

/** A refused deletion is a failure like any other. */
export async function sendDeletion(send: Deletion) {
  const { status } = await send().catch((failure: { error?: unknown }) => {
    throw failure.error ?? failure;
  });
  if (!status) throw new SaveError('refused', 'The record was not deleted');
  return true;
}

/** The records of one kind: loads them, loads them again after a change, and deletes one. */
export function useRecordList<Entry>(options: RecordListOptions<Entry>) {
  const { screen, operation = 'getPatientLumyxMedicalRecordsApi', allProfileClick, ask, idOf } = options;
  const client = useClient();
  const whose = useWhose(allProfileClick);
  const whom = whomToAskFor(whose);
  const key = `${whom.patientId} ${whom.allProfile}`;
  const { run } = useNewestWins();
  const [answer, setAnswer] = useState<Answer<Entry>>();
  const [isLoadingAgain, setIsLoadingAgain] = useState(false);
  const { isBusy, run: save } = useSaving(() => handleGraphQlError());
  // What was answered for somebody else must not show under this name.
  const known = answer?.key === key ? answer : undefined;

  const load = () =>
    run(() => ask(client, whom), {
      onAnswer(entries) {
        setAnswer({ key, entries, hasFailed: false });
        setIsLoadingAgain(false);
      },
      onFailure(error) {
        void CommonBugFender(`${screen}_${operation}_PHR`, error);
        setAnswer((last) => ({ key, entries: last?.key === key ? last.entries : [], hasFailed: true }));
        setIsLoadingAgain(false);
        handleGraphQlError(error);
      },
    });
  const start = useEffectEvent(load);
  const hasPatient = Boolean(whom.patientId);
  useEffect(() => {
    if (hasPatient) start();
  }, [hasPatient, key]);

  function reload() {
    setIsLoadingAgain(true);
    load();
  }

  /** Resolves with whether the record is gone. Reports with several tests bring a deletion of their own. */
  async function remove(record: DeletableRecord, type: keyof typeof MedicalRecordType, deletion?: Deletion) {
    const { id, uhid, documentId, testSequence } = record;
    const send = () =>
      deletePatientLumyxMedicalRecords(
        client,
        id,
        ownerOf(whose, record)?.id ?? '',
        type,
        testSequence ?? '',
        !uhid,
        documentId,
        whom.mobileNumber,
      );
    let isGone = false;
    await save(`${screen}_deletePatientLumyxMedicalRecords_PHR`, async () => {
      isGone = await settle({
        send: () => sendDeletion(deletion ?? send),
        ask: () => ask(client, whom),
        resultIn: (held) => held.every((entry) => idOf(entry) !== id) || undefined,
      });
    });
    if (isGone) {
      // It must not come back into sight when the list cannot be loaded again.
      setAnswer((last) => last && { ...last, entries: last.entries.filter((entry) => idOf(entry) !== id) });
      reload();
    }
    return isGone;
  }

  return {
    whose,
    entries: known?.entries ?? [],
    isLoading: !known || isLoadingAgain || isBusy,
    hasFailed: Boolean(known?.hasFailed),
    /** For a second try, and whenever a record was saved. */
    reload,
    remove,
  };
}
