/*
 * Queues everything the patient shares in a room, so that one item is finished before the next
 * begins. Picked files, health records and files handed over by another application all end in
 * `share`, which appends them to a single promise chain. `isSharing` stays true until that chain
 * has run empty.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ChosenRecord } from '@/components/shared/prescriptions/records/types';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import type { Source } from '@/components/shared/prescriptions/upload/usePicking';
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { showAlert } from '@/platform/alerts';
import { CommonBugFender } from '@/platform/logging';
import { useAllCurrentPatients } from '@/providers/patients';
import type { Room } from '../core/types';
import { postUploadEvent } from '../events/senders';
import { readSharedFiles } from './sharedFiles';
import { reportUpload, shareRecord, uploadMediaDocument } from './uploads';

const FAILED = 'Upload document failed';

/** Shares files and records with the doctor, in the order in which they were chosen. */
export function useSharing(room: Room) {
  const { entry, appointment, send, latest } = room;
  const { allCurrentPatients: family } = useAllCurrentPatients();
  // Counts items from the moment they are queued: three files make it 3 at once, and each one that
  // ends, well or not, takes 1 away.
  const [waiting, setWaiting] = useState(0);
  // The end of the chain. A ref, because it must outlive renders and its change need not cause
  // one.
  const last = useRef(Promise.resolve());

  /** Shares one after the other. A failure is shown, and the rest goes on. */
  function share(work: (() => Promise<void>)[]) {
    for (const one of work) {
      setWaiting((count) => count + 1);
      last.current = last.current
        .then(one)
        .catch(() => showAlert(FAILED))
        .finally(() => setWaiting((count) => count - 1));
    }
  }

  function uploadDocument(files: PickedFile[], source?: Source) {
    reportUpload(room, source);
    // A function, so that the value is looked up when the file's turn comes and not when it was
    // chosen.
    const uhid = () =>
      latest().patientInfo?.uhid || family.find(({ id }) => id === appointment.patientId)?.uhid || '';
    share(files.map((file) => () => uploadMediaDocument(room, file, uhid())));
  }

  function shareHealthRecords(records: ChosenRecord[]) {
    if (!records.length) return;
    postUploadEvent(room, CleverTapEventName.CONSULT_REPORT_UPLOAD_IN_CHATROOM, 'PHR Section');
    share(records.map((record) => () => shareRecord(room, record)));
  }

  // An effect event sees the values of the latest render, although the effect below runs again
  // only for a new list.
  const take = useEffectEvent(
    ({ files, hasOthers, refusal }: Awaited<ReturnType<typeof readSharedFiles>>) => {
      // Both may apply: with a song and a PDF that is too large, the dialog opens and the refusal
      // is shown as well.
      if (hasOthers) send({ type: 'changed', to: { popup: 'unsupportedFormat' } });
      if (refusal) showAlert(common.uhOh, refusal);
      else uploadDocument(files);
    },
  );
  const { sharedFilesList } = entry;
  useEffect(() => {
    if (!sharedFilesList?.length) return;
    readSharedFiles(sharedFilesList)
      .then(take)
      .catch((error: unknown) => {
        void CommonBugFender('ChatRoom_uploadSharedFiles', error);
        showAlert(common.uhOh, common.somethingWentWrong);
      });
  }, [sharedFilesList]);

  return { isSharing: waiting > 0, uploadDocument, shareHealthRecords };
}

export type Sharing = ReturnType<typeof useSharing>;
