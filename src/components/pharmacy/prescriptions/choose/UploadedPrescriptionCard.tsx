import { FileCard } from './FileCard';
import { isPdf, type CartPrescription } from './model';

export type UploadedPrescriptionCardProps = {
  item: CartPrescription;
  onRemove: () => void;
  /** Shows a tick in place of the remove button. */
  showTick?: boolean;
};

/** A photo or document that the cart holds. */
export const UploadedPrescriptionCard = ({ item, ...props }: UploadedPrescriptionCardProps) => (
  <FileCard
    name={item.lumyxFileId || 'Prescription'}
    isPdf={isPdf(item)}
    picture={item.fileUrl ?? ''}
    {...props}
  />
);
