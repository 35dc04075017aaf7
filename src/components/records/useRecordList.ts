import { useState } from 'react';
import { deletePatientLumyxMedicalRecords } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import type { MedicalRecordType } from '@/graphql/enums/patients';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { noResult, settle } from '@/helpers/settle';
import { useLoad, type Loaded } from '@/helpers/useLoad';
import { useSaving } from '@/helpers/useSaving';
import { ownerOf, useWhose, whomToAskFor, type Whom } from './whose';

type Text = string | null | undefined;

type DeletableRecord = { id: string; uhid?: Text; documentId?: Text; testSequence?: Text };
type Deletion = () => Promise<{ status?: boolean | null }>;

type RecordListOptions<Entry> = {
  /** Names the screen where failures are recorded; without it only the calls record them. */
  screen?: string;
  /** Names what fetches the entries there. */
  operation?: string;
  /** The records of the whole family. */
  allProfileClick?: boolean;
  /** Another one drops the entries, which a change has made wrong, and fetches them anew. */
  version?: string;
  /** Fetches the entries in the order in which they show; `known` are those that show already. */
  ask: (client: VeloraClient, whom: Whom, known?: Entry[]) => Promise<Entry[]>;
  /** The id under which the record of an entry is deleted. */
  idOf: (entry: Entry) => Text;
  /** A load that failed is told in the view of all profiles, too, where otherwise only the page says it. */
  isAlwaysTold?: boolean;
};

/** A refused deletion is a failure like any other. */
export async function sendDeletion(send: Deletion) {
  const { status } = await send();
  if (!status) throw noResult(status);
  return true;
}

/** The records of one kind, and how one of them is deleted. */
export function useRecordList<Entry>(options: RecordListOptions<Entry>) {
  const {
    screen,
    operation = 'getPatientLumyxMedicalRecordsApi',
    allProfileClick,
    version = '',
    ask,
    idOf,
  } = options;
  const client = useClient();
  const whose = useWhose(allProfileClick);
  const whom = whomToAskFor(whose);
  const tagOf = (name: string) => (screen ? `${screen}_${name}_PHR` : '');
  const list: Loaded<Entry[]> = useLoad(tagOf(operation), (known) => ask(client, whom, known), {
    isLive: true,
    isOnce: true,
    key: whom.patientId ? `${whom.patientId} ${whom.allProfile} ${version}` : '',
    onFailure(error) {
      if (whose.profile || options.isAlwaysTold) handleGraphQlError(error);
    },
  });
  const { isBusy, run: save } = useSaving(() => handleGraphQlError());
  /** Deleted records are out of sight before the list has been loaded again. */
  const [gone, setGone] = useState<Text[]>([]);
  const held = list.answer ?? [];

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
    await save(tagOf('deletePatientLumyxMedicalRecords'), async () => {
      isGone = await settle({
        send: () => sendDeletion(deletion ?? send),
        ask: () => ask(client, whom, held),
        resultIn: (left) => left.every((entry) => idOf(entry) !== id) || undefined,
        isEnding: true,
      });
    });
    if (isGone) {
      setGone((ids) => [...ids, id]);
      list.retry();
    }
    return isGone;
  }

  return {
    whose,
    entries: gone.length ? held.filter((entry) => !gone.includes(idOf(entry))) : held,
    isLoading: list.state === 'loading' || isBusy,
    /** The records have come at least once. */
    isKnown: Boolean(list.answer),
    hasFailed: list.state === 'failed',
    reload: list.retry,
    remove,
  };
}
