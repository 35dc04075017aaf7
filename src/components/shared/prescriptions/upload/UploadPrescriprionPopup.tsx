import { useEffect, useEffectEvent, useImperativeHandle, useState, type Ref } from 'react';
import { alerts } from '@/config/strings/codes';
import { showAlert } from '@/platform/alerts';
import { FileSheet } from './FileSheet';
import type { PickedFile } from './pick';
import { RecordsPanel } from './RecordsPanel';
import { UploadBox, type UploadBoxProps } from './UploadBox';
import { usePicking, type Source } from './usePicking';

export type UploadHandle = {
  onPressCamera: () => void;
  onPressGallery: () => void;
  onBrowseClicked: () => void;
};

export type UploadPrescriprionPopupProps = Pick<
  UploadBoxProps,
  | 'heading'
  | 'instructionHeading'
  | 'instructions'
  | 'isOfReturn'
  | 'optionTexts'
  | 'disabledOption'
  | 'hideTAndCs'
> & {
  /** Without it the caller drives the popup through its `ref`. */
  isVisible?: boolean;
  /** The flow that asks; "Upload Flow" explains how an order goes on. */
  type?: string;
  /**
   * Runs with what was chosen, and the popup is busy until it ends; "E-PRESCRIPTION" leaves it to the caller to choose
   * from the health records.
   */
  onResponse: (
    kind: 'CAMERA_AND_GALLERY' | 'E-PRESCRIPTION',
    files: PickedFile[],
    source?: Source,
  ) => void | Promise<void>;
  onClickClose?: () => void;
  isProfileImage?: boolean;
  /** Asks as the health records do. */
  phrUpload?: boolean;
  /** Opens the camera as soon as it is set. */
  openCamera?: unknown;
  blockCamera?: boolean;
  blockCameraMessage?: string;
  /** The gallery opens without a question for the kind of file. */
  uploadImage?: boolean;
  /** What the caller holds already. */
  prescriptionDetails?: readonly unknown[];
  ref?: Ref<UploadHandle>;
};

/** Where files come from: the camera, the gallery, the device or the health records. It uploads nothing itself. */
export function UploadPrescriprionPopup(props: UploadPrescriprionPopupProps) {
  const { isVisible, isProfileImage, onClickClose, onResponse } = props;
  const [isAsking, setIsAsking] = useState(false);
  const picking = usePicking({
    held: props.prescriptionDetails?.length,
    isProfileImage,
    isOfReturn: props.isOfReturn,
    onPicked: (files, source) => onResponse('CAMERA_AND_GALLERY', files, source),
  });

  const openCamera = () => {
    if (!props.blockCamera) return picking.takePicture();
    return showAlert('Alert', props.blockCameraMessage || alerts.Open_camera_in_video_call, [
      { text: '' },
      { text: 'OK, GOT IT', onPress: onClickClose },
    ]);
  };
  const openGallery = () => (isProfileImage ? picking.pickPictures() : setIsAsking(true));

  useImperativeHandle(props.ref, () => ({
    onPressCamera: openCamera,
    onPressGallery: openGallery,
    onBrowseClicked: picking.browse,
  }));

  const openAtOnce = useEffectEvent(openCamera);
  const isCameraWanted = Boolean(props.openCamera);
  useEffect(() => {
    if (isCameraWanted) openAtOnce();
  }, [isCameraWanted]);

  const sheet = isAsking && (
    <FileSheet
      onClose={() => setIsAsking(false)}
      onPictures={picking.pickPictures}
      onDocuments={picking.pickDocuments}
    />
  );
  if (!isVisible) return sheet || null;
  if (props.phrUpload)
    return (
      <RecordsPanel
        isBusy={picking.isBusy}
        onClose={onClickClose}
        onCamera={openCamera}
        onPictures={picking.pickPictures}
        onDocuments={picking.pickDocuments}
      />
    );
  return (
    <UploadBox
      {...props}
      isUploadFlow={props.type === 'Upload Flow'}
      isBusy={picking.isBusy}
      onClose={onClickClose}
      onCamera={openCamera}
      onGallery={props.uploadImage ? picking.pickPictures : openGallery}
      onRecords={() => void onResponse('E-PRESCRIPTION', [])}
    >
      {sheet}
    </UploadBox>
  );
}
