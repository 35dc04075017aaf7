/*
 * Holds which popup is open and which photo is under review, while the list of files stays with
 * the caller, who gets a whole new list through `onChange`. Files are told apart by `key`.
 */
import { useState } from 'react';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import type { Source } from '@/components/shared/prescriptions/upload/usePicking';
import { attachedFile, type AttachedFile } from '../../files';
import { logForm } from '../events';

/** One layer has to be gone before the next one opens. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 200));

/** Adds files to a record and takes them away; a photo is looked at first. */
export function useAttachments(files: AttachedFile[], onChange: (files: AttachedFile[]) => void) {
  const [popup, setPopup] = useState<'closed' | 'choice' | 'camera'>('closed');
  const [reviewed, setReviewed] = useState<AttachedFile>();

  const without = (file: AttachedFile) => files.filter(({ key }) => key !== file.key);
  const closeReview = () => {
    setReviewed(undefined);
    setPopup('closed');
  };

  return {
    popup,
    reviewed,
    closeReview,
    openPopup: () => setPopup('choice'),
    closePopup: () => setPopup('closed'),
    take(kind: string, picked: PickedFile[], source?: Source) {
      setPopup('closed');
      if (kind !== 'CAMERA_AND_GALLERY' || !picked.length) return;
      const added = picked.map(attachedFile);
      // Only the first photo is reviewed, though all of them are added at once; `removeReviewed`
      // takes that one out again.
      if (source === 'Camera') setReviewed(added[0]);
      onChange([...files, ...added]);
    },
    remove(file: AttachedFile) {
      logForm('Set Images');
      onChange(without(file));
    },
    removeReviewed() {
      if (reviewed) onChange(without(reviewed));
      closeReview();
    },
    async takeMore() {
      closeReview();
      await pause();
      setPopup('choice');
      await pause();
      // Looks at the state as it is by now: if the user closed the popup during the pause, the
      // camera stays shut.
      setPopup((now) => (now === 'choice' ? 'camera' : now));
    },
  };
}
