import { useRef, useState } from 'react';
import { common } from '@/config/strings/common';
import { offerSettings, storagePermissions } from '@/helpers/permissions';
import { showAlert } from '@/platform/alerts';
import { pickFiles } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import { askForCamera, pickPhotos, takePhoto } from '@/platform/photos';
import { setCartLoading } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { readPicked, refusalOf, type PickedFile } from './pick';

export type Source = 'Camera' | 'Gallery';

type Picking = {
  /** How many files the caller holds already. */
  held?: number;
  /** One picture that the user crops. */
  isProfileImage?: boolean;
  /** Photos of returned goods keep the names of their files, and one from the camera may have any size. */
  isOfReturn?: boolean;
  onPicked: (files: PickedFile[], source: Source) => void | Promise<void>;
};

const UNREADABLE = 'This file could not be read. Please choose another one.';
const NO_CAMERA = 'Enable camera from settings for taking a picture.';
/** A sheet has to be gone before the system shows its own. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 100));

const log = (text: string) => void CommonLogEvent('UPLAOD_PRESCRIPTION_POPUP', text);

/** Lets the user choose files and reads what is chosen; meanwhile more can be chosen. */
export function usePicking({ held, isProfileImage, isOfReturn = false, onPicked }: Picking) {
  const [isBusy, setIsBusy] = useState(false);
  /** The system has room for one choice at a time. */
  const isChoosing = useRef(false);

  async function take(files: LocalFile[], source: Source, areDocuments: boolean) {
    const isFree = isOfReturn && source === 'Camera';
    const refusal = isFree ? undefined : refusalOf(files, held, areDocuments);
    if (refusal) return showAlert(common.note, refusal);
    const picked = files.map((file) => readPicked(file, areDocuments || isOfReturn));
    await onPicked(await Promise.all(picked), source);
  }

  async function choose(tag: string, source: Source, pick: () => Promise<LocalFile[]>, areDocuments = false) {
    if (isChoosing.current) return;
    const record = (error: unknown) => void CommonBugFender(`UploadPrescriprionPopup_${tag}`, error);
    isChoosing.current = true;
    setIsBusy(true);
    try {
      await pause();
      const files = await pick().finally(() => {
        isChoosing.current = false;
      });
      if (files.length) await take(files, source, areDocuments);
      else record(new Error('Nothing was chosen'));
    } catch (error) {
      // Of documents the reports know only those that nobody chose.
      if (!areDocuments) record(error);
      showAlert(common.uhOh, UNREADABLE);
    } finally {
      setIsBusy(false);
    }
  }

  const crop = Boolean(isProfileImage);

  /** Lets the user choose files of the device. The cart's loading flag makes the pharmacy's screens wait. */
  function browse() {
    if (isChoosing.current) return;
    log('Gallery opened');
    store.dispatch(setCartLoading(true));
    void choose('onClickGallery 1', 'Gallery', () => pickFiles(['pdf', 'image']), true).finally(() =>
      store.dispatch(setCartLoading(false)),
    );
  }

  return {
    isBusy,
    takePicture() {
      log('Take photo on click');
      void choose('onClickTakePhoto', 'Camera', async () => {
        if (await askForCamera()) return takePhoto({ crop });
        offerSettings('camera', NO_CAMERA);
        return [];
      });
    },
    pickPictures() {
      log('Gallery opened');
      void choose(isOfReturn ? 'onClickGallery' : 'onClickGallery Error', 'Gallery', () =>
        pickPhotos({ crop, areMany: !crop }),
      );
    },
    browse,
    pickDocuments: () => void storagePermissions(browse),
  };
}
