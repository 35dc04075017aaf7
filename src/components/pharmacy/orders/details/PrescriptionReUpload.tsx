import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { SelectEPrescriptionModal } from '@/components/records/picker/SelectEPrescriptionModal';
import type { ChosenRecord } from '@/components/records/picker/types';
import { showAlert } from '@/platform/alerts';
import { MAX_FILE_LENGTH } from '../../upload/pick';
import { UploadPrescriprionPopup } from '../../upload/UploadPrescriprionPopup';

type PrescriptionReUploadProps = { orderAutoId?: number | null; isOpen: boolean; onClose: () => void };

const optionTexts = {
  camera: 'TAKE A PHOTO',
  gallery: 'CHOOSE\nFROM GALLERY',
  prescription: 'SELECT FROM\nE-PRESCRIPTION',
};

const instructions = [
  'Take clear picture of your complete prescription. (edge to edge)',
  'Doctor details & date of the prescription should be clearly visible.',
  'Ensure a valid prescription, for acute illnesses such as Virals, infections etc a recent prescription is required. For Chronic illnesses such as Blood pressure & diabetes, upto 1 year old prescriptions are acceptable',
];

/** Lets the user choose a better prescription for an order that waits for one; the screen for uploads attaches it. */
export function PrescriptionReUpload({ orderAutoId, isOpen, onClose }: PrescriptionReUploadProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [isPicking, setIsPicking] = useState(false);

  const attach = (chosen: object) =>
    navigation.navigate(AppRoutes.UploadPrescription, {
      ...chosen,
      showOptions: false,
      isReUpload: true,
      orderAutoId,
    });

  function attachRecords(records: ChosenRecord[]) {
    setIsPicking(false);
    if (records.length > MAX_FILE_LENGTH) showAlert('Note!', 'Please upload not more than 10 files!');
    else if (records.length) attach({ ePrescriptionsProp: records, type: 'E-Prescription' });
  }

  return (
    <>
      <UploadPrescriprionPopup
        type="Re-Upload"
        isVisible={isOpen}
        disabledOption="NONE"
        heading="Re-Upload Prescription(s)"
        instructionHeading="Instructions For Uploading Prescriptions"
        instructions={instructions}
        optionTexts={optionTexts}
        onClickClose={onClose}
        onResponse={(kind, files, source) => {
          onClose();
          if (kind === 'E-PRESCRIPTION') setIsPicking(true);
          else if (files.length) attach({ phyPrescriptionsProp: files, type: source });
        }}
      />
      <SelectEPrescriptionModal isVisible={isPicking} onSubmit={attachRecords} />
    </>
  );
}
