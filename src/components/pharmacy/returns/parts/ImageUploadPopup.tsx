import {
  UploadPrescriprionPopup,
  type UploadPrescriprionPopupProps,
} from '@/components/shared/prescriptions/upload/UploadPrescriprionPopup';

/** The same for photos alone, such as those of goods that go back. */
export const ImageUploadPopup = (
  props: Omit<UploadPrescriprionPopupProps, 'uploadImage' | 'hideTAndCs' | 'hasNumbers' | 'keepsNames'>,
) => <UploadPrescriprionPopup {...props} uploadImage hideTAndCs hasNumbers={false} keepsNames />;
