import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { SelectEPrescriptionModal } from '@/components/shared/prescriptions/records/SelectEPrescriptionModal';
import type { ChosenRecord } from '@/components/shared/prescriptions/records/types';
import { MAX_FILE_LENGTH, type PickedFile } from '@/components/shared/prescriptions/upload/pick';
import {
  UploadPrescriprionPopup,
  type UploadHandle,
} from '@/components/shared/prescriptions/upload/UploadPrescriprionPopup';
import type { Source } from '@/components/shared/prescriptions/upload/usePicking';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { showAlert } from '@/platform/alerts';

/** What was chosen just now: nothing that another patient or order holds. */
export type Attached = {
  ePrescriptions?: ChosenRecord[];
  files?: PickedFile[];
  source: Source | 'My Prescription';
};

export type SourcesHandle = { openCamera: () => void; openGallery: () => void; openRecords: () => void };

type PrescriptionSourcesProps = {
  ref: Ref<SourcesHandle>;
  /** The prescriptions of the cart, where they may not become too many together with what is chosen. */
  held?: readonly unknown[];
  onAttach: (attached: Attached) => void;
};

/** Where the prescriptions of the cart come from. Nothing shows until its caller opens one through the `ref`. */
export function PrescriptionSources({ ref, held, onAttach }: PrescriptionSourcesProps) {
  const picking = useRef<UploadHandle>(null);
  const [hasPicker, setHasPicker] = useState(false);
  useImperativeHandle(ref, () => ({
    openCamera: () => picking.current?.onPressCamera(),
    openGallery: () => picking.current?.onPressGallery(),
    openRecords: () => setHasPicker(true),
  }));

  function choose(ePrescriptions: ChosenRecord[]) {
    setHasPicker(false);
    if (!ePrescriptions.length) return;
    if (held && held.length + ePrescriptions.length > MAX_FILE_LENGTH)
      showAlert(common.note, diagnostics.invalidFileLength);
    else onAttach({ ePrescriptions, source: 'My Prescription' });
  }

  return (
    <>
      <UploadPrescriprionPopup
        ref={picking}
        type="cartOrMedicineFlow"
        prescriptionDetails={held}
        onResponse={(kind, files, source = 'Gallery') => {
          if (kind === 'CAMERA_AND_GALLERY') onAttach({ files, source });
        }}
      />
      <SelectEPrescriptionModal isVisible={hasPicker} onSubmit={choose} />
    </>
  );
}
