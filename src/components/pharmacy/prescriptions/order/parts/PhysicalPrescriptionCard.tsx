import { StyleSheet } from 'react-native';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { FileCard } from '../../choose/FileCard';

type PhysicalPrescriptionCardProps = {
  item: PickedFile;
  /** The place of the file in its list. */
  i: number;
  arrayLength: number;
  /** Shows a tick in place of the remove button, as the file is attached for good. */
  showTick?: boolean;
  onRemove?: () => void;
};

/** A photo or document that goes with an order. */
export const PhysicalPrescriptionCard = ({
  item,
  i,
  arrayLength,
  ...props
}: PhysicalPrescriptionCardProps) => (
  <FileCard
    name={item.title}
    isPdf={item.fileType === 'pdf'}
    picture={`data:image/jpeg;base64,${item.base64}`}
    lines={1}
    pictureStyle={styles.picture}
    style={[styles.card, i === 0 && styles.first, i + 1 === arrayLength && styles.last]}
    {...props}
  />
);

const styles = StyleSheet.create({
  card: { height: 56, marginVertical: 4, paddingRight: 8 },
  first: { marginTop: 16 },
  last: { marginBottom: 16 },
  picture: { width: 30, height: 30, borderRadius: 5 },
});
