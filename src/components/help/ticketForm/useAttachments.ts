/*
 * Holds the files of a help message and the refused ones, and lets the user add to them by camera
 * or by picker. Both ways end in add, which sorts the candidates and hands the result to attach
 * together with the files already held. One choice runs at a time, and starting another clears the
 * earlier refusals but keeps the files. The payload is derived from the files on each render.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { usePicking } from '@/components/shared/prescriptions/upload/usePicking';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { DOC_TYPE } from '@/graphql/enums/help';
import { CommonBugFender } from '@/platform/logging';
import {
  attach,
  fromFile,
  fromPhoto,
  nothingAttached,
  nothingRefused,
  payloadOf,
  sorted,
  type Candidate,
} from './attachments';
import { pickDocument } from './pickDocument';

export type FileSource = keyof typeof DOC_TYPE;

/** A sheet has to be gone before the system shows its own. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 100));

/** The files for a message to the help desk: chosen one choice at a time, and read before they count as attached. */
export function useAttachments() {
  const { setLoading } = useUIElements();
  const [{ files, refused }, setHeld] = useState(nothingAttached);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [isPicking, setPicking] = useState(false);
  // A ref changes at once, so a second tap before the next render is still turned away; isPicking
  // only tells the screen.
  const isChoosing = useRef(false);
  const camera = usePicking({ onPicked: (photos) => add(photos.map(fromPhoto)) });

  function add(candidates: Candidate[]) {
    const found = sorted(candidates);
    // The updater form starts from the latest files, even if one was removed while the new ones
    // were being read.
    setHeld((held) => attach(held.files, found));
    if (found.refused.unreadable.length)
      void CommonBugFender('helpAttachments_readFile', new Error('A file cannot be read'));
  }

  async function pick(source: FileSource) {
    if (isChoosing.current || camera.isBusy) return;
    setSheetOpen(false);
    setHeld((held) => ({ ...held, refused: nothingRefused }));
    if (source === DOC_TYPE.CAMERA) return camera.takePicture();
    isChoosing.current = true;
    setPicking(true);
    try {
      await pause();
      const picked = await pickDocument(source);
      // Set only after pickDocument has returned, so the loading state does not begin while the
      // user is still choosing.
      setLoading(true);
      add(await Promise.all(picked.map((file) => fromFile(file, source))));
    } catch (error) {
      void CommonBugFender('UploadPrescriprionPopup_onClickGallery', error);
    } finally {
      // Runs after a failure too; otherwise the ref would stay true and block each later choice.
      setLoading(false);
      isChoosing.current = false;
      setPicking(false);
    }
  }

  return {
    files,
    refused,
    isSheetOpen,
    isBusy: isPicking || camera.isBusy,
    openSheet() {
      Keyboard.dismiss();
      setSheetOpen(true);
    },
    closeSheet: () => setSheetOpen(false),
    pick: (source: FileSource) => void pick(source),
    remove: (key: string) =>
      setHeld((held) => ({ ...held, files: held.files.filter((file) => file.key !== key) })),
    clear: () => setHeld(nothingAttached),
    /** The files in the form that the back end takes. */
    payload: payloadOf(files),
  };
}

export type Attachments = ReturnType<typeof useAttachments>;
