/*
 * Offers one way of supplying a prescription: by camera, gallery or the patient's stored records.
 * Camera and gallery are started through the ref of the upload popup, while records open a
 * separate modal. Either path ends in `onAttach` with just the new items, and the parent has to
 * store them; this component only reads the cart, to count and list what is already there.
 */
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { SelectEPrescriptionModal } from '@/components/records/picker/SelectEPrescriptionModal';
import type { ChosenRecord } from '@/components/records/picker/types';
import { HavePrescriptionIcon } from '@/components/ui/icons/HavePrescriptionIcon';
import { Text } from '@/components/ui/Text';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { showAlert } from '@/platform/alerts';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { OptionCards } from '../upload/OptionCards';
import { MAX_FILE_LENGTH, type PickedFile } from '../upload/pick';
import { UploadPrescriprionPopup, type UploadHandle } from '../upload/UploadPrescriprionPopup';
import type { Source } from '../upload/usePicking';
import { CartPrescriptions } from './CartPrescriptions';
import { optionStyles } from './optionStyles';
import { PrescriptionOption } from './PrescriptionOption';

/** What was chosen just now: nothing that another patient or order holds. */
export type Attached = {
  /**
   * This component fills one of the two lists at a time: records come with the source 'My
   * Prescription', files with the source they were picked from.
   */
  ePrescriptions?: ChosenRecord[];
  files?: PickedFile[];
  source: Source | 'My Prescription';
};

const icon = { width: 24, height: 24 };

type UploadOptionProps = {
  title: string;
  checked: boolean;
  onPress: () => void;
  onAttach: (attached: Attached) => void;
};

export function UploadOption({ title, checked, onPress, onAttach }: UploadOptionProps) {
  const { prescriptionDetails } = useSelector(pharmacyCartSelector);
  // Null until the popup has mounted, hence the optional calls on the cards below.
  const picking = useRef<UploadHandle>(null);
  const [hasPicker, setHasPicker] = useState(false);

  // The modal closes in every case, also when the choice is empty or refused.
  function choose(ePrescriptions: ChosenRecord[]) {
    setHasPicker(false);
    if (!ePrescriptions.length) return;
    // The limit applies to the cart as a whole: 2 prescriptions held and 3 records picked count as
    // 5. Over the limit the entire pick is refused, not cut down to what would fit.
    const count = (prescriptionDetails?.length ?? 0) + ePrescriptions.length;
    if (count > MAX_FILE_LENGTH) showAlert(common.note, diagnostics.invalidFileLength);
    else onAttach({ ePrescriptions, source: 'My Prescription' });
  }

  return (
    <>
      <PrescriptionOption
        title={title}
        checked={checked}
        onPress={onPress}
        leftIcon={<HavePrescriptionIcon resizeMode="contain" style={icon} />}
        subtitle={
          <>
            <Text style={optionStyles.text}>Add Photos / PDF using:</Text>
            <OptionCards
              optionTexts={{
                camera: 'Camera',
                gallery: 'Gallery',
                prescription: 'Select from\nMy Prescriptions',
              }}
              onCamera={() => picking.current?.onPressCamera()}
              onGallery={() => picking.current?.onPressGallery()}
              onRecords={() => setHasPicker(true)}
            />
            {checked && <CartPrescriptions isPrescriptionChangeDisabled={false} actionType="removal" />}
          </>
        }
      />
      <UploadPrescriprionPopup
        ref={picking}
        type="cartOrMedicineFlow"
        prescriptionDetails={prescriptionDetails ?? []}
        onResponse={(kind, files, source = 'Gallery') => {
          // Answers of another kind are ignored here, and files that arrive without a source count
          // as coming from the gallery.
          if (kind === 'CAMERA_AND_GALLERY') onAttach({ files, source });
        }}
      />
      <SelectEPrescriptionModal isVisible={hasPicker} onSubmit={choose} />
    </>
  );
}
