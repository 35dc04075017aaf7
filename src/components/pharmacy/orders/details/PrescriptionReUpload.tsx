/*
 * Takes the prescriptions that the user picks for an existing order and passes them on to the
 * upload screen. Files and stored records come from different callbacks, and both end in one
 * navigation that marks the upload as a repeated one.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { ReUploadSources } from '../../prescriptions/order/ReUploadSources';

type PrescriptionReUploadProps = {
  orderAutoId?: number | null;
  patientId?: string;
  isOpen: boolean;
  onClose: () => void;
};

/** Lets the user choose a better prescription for an order that waits for one; the screen for uploads attaches it. */
export function PrescriptionReUpload({ orderAutoId, patientId, ...popup }: PrescriptionReUploadProps) {
  const navigation = useNavigation<Navigation>();

  // The chosen part is spread first, so the fixed fields below win if names ever clash.
  const attach = (chosen: object) =>
    navigation.navigate(AppRoutes.UploadPrescription, {
      ...chosen,
      showOptions: false,
      isReUpload: true,
      orderAutoId,
      patientId,
    });

  // `popup` carries `isOpen` and `onClose` through untouched; the parent owns whether this shows.
  return (
    <ReUploadSources
      {...popup}
      patientId={patientId}
      onFiles={(files, source) => attach({ phyPrescriptionsProp: files, type: source })}
      onRecords={(records) => attach({ ePrescriptionsProp: records, type: 'E-Prescription' })}
    />
  );
}
