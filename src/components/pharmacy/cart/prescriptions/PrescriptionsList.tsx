/*
 * Turns cart prescriptions into rows and draws an item for each, passing the display flags through
 * unchanged. It owns the one preview that all its rows share, and wires removal to the current
 * patient and the save function.
 */
import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { removePrescriptionFromCart } from '@/helpers/pharmacy/cartPrescriptions';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import type { CartPrescription } from '../../prescriptions/choose/model';
import { useSavePrescriptions } from '../../prescriptions/choose/useSavePrescriptions';
import { prescriptionRow, type PrescriptionRow } from './model';
import { PrescriptionItem } from './PrescriptionItem';
import { PrescriptionPreview } from './PrescriptionPreview';

type PrescriptionsListProps = {
  prescriptions: readonly CartPrescription[];
  /** The system attached them: they cannot be taken out. */
  isAutoUploaded?: boolean;
  /**
   * Has a visible effect on attached prescriptions too: they get a tick where the others get the
   * remove button.
   */
  showDelete?: boolean;
  /** Names and dates only. */
  hideUploadedText?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Prescriptions of the cart, to look at and to take out. */
export function PrescriptionsList(props: PrescriptionsListProps) {
  const patient = useCurrentPatient();
  const save = useSavePrescriptions();
  // One flag for the whole cart, so while it is set the remove buttons of all rows are disabled
  // together.
  const { serverCartLoading } = useSelector(pharmacyCartSelector);
  // Holds the row itself and not its id, as the id is empty for a prescription without
  // `lumyxFileId`. For the same reason the list key falls back to the url.
  const [previewed, setPreviewed] = useState<PrescriptionRow>();
  return (
    <View>
      {props.prescriptions.map(prescriptionRow).map((row) => (
        <PrescriptionItem
          key={row.id || row.url}
          row={row}
          isAutoUploaded={props.isAutoUploaded}
          showDelete={props.showDelete}
          hideUploadedText={props.hideUploadedText}
          isBusy={serverCartLoading}
          onOpen={() => setPreviewed(row)}
          onRemove={() => removePrescriptionFromCart(row.id, patient, save)}
          style={props.style}
        />
      ))}
      {previewed && <PrescriptionPreview row={previewed} onClose={() => setPreviewed(undefined)} />}
    </View>
  );
}
