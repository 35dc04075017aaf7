/*
 * Shows the cart's prescriptions in two lists, the automatically uploaded ones first and the
 * customer's own below, followed by a button to upload more. Both lists allow deletion and hide
 * their usual uploaded text.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/components/ui/TextButton';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { filterAutoUploadedPrescription } from '@/helpers/pharmacy/autoUploaded';
import type { CartData } from '@/store/pharmacyCart/serverCalls';
import { PrescriptionsList } from '../../cart/prescriptions/PrescriptionsList';

type AttachedFilesProps = { prescriptions: CartData['prescriptionDetails']; onUploadMore: () => void };

/** The prescriptions that the cart holds, shown below the option that was chosen. */
export function AttachedFiles({ prescriptions, onUploadMore }: AttachedFilesProps) {
  // With null or an empty list the button disappears too, so the first upload has to start from
  // the option itself.
  if (!prescriptions?.length) return null;
  // Splitting them lets `isAutoUploaded` be set for the first list alone.
  const { autoUploadedPrescriptions, uploadedPrescriptions } = filterAutoUploadedPrescription(prescriptions);
  return (
    <View>
      <PrescriptionsList
        isAutoUploaded
        hideUploadedText
        showDelete
        prescriptions={autoUploadedPrescriptions}
      />
      <PrescriptionsList hideUploadedText showDelete prescriptions={uploadedPrescriptions} />
      <TextButton
        title={pharmacyStrings.uploadMore}
        testID="UPLOAD MORE"
        onPress={onUploadMore}
        style={styles.more}
      />
    </View>
  );
}

const styles = StyleSheet.create({ more: { alignSelf: 'flex-end' } });
