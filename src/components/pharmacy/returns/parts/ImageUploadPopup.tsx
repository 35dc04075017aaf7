import {
  UploadPrescriprionPopup,
  type UploadPrescriprionPopupProps,
} from '@/components/shared/prescriptions/upload/UploadPrescriprionPopup';

/** `UploadPrescriprionPopup` for photos that are no prescriptions, such as those of returned goods. */
export const ImageUploadPopup = (
  props: Omit<
    UploadPrescriprionPopupProps,
    'uploadImage' | 'hideTAndCs' | 'arePlainInstructions' | 'keepsNames'
  >,
) => <UploadPrescriprionPopup {...props} uploadImage hideTAndCs arePlainInstructions keepsNames />;
