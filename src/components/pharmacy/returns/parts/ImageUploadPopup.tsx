import {
  UploadPrescriprionPopup,
  type UploadPrescriprionPopupProps,
} from '@/components/shared/prescriptions/upload/UploadPrescriprionPopup';

/** `UploadPrescriprionPopup` for photos of returned goods. */
export const ImageUploadPopup = (
  props: Omit<UploadPrescriprionPopupProps, 'uploadImage' | 'hideTAndCs' | 'isOfReturn'>,
) => <UploadPrescriprionPopup {...props} uploadImage hideTAndCs isOfReturn />;
