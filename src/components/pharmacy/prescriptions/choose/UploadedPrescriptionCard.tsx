import { FileCard } from './FileCard';
import { isPdf, nameOfFile, type CartPrescription } from './model';

export type UploadedPrescriptionCardProps = {
  item: CartPrescription;
  onRemove: () => void;
  /** Shows a tick in place of the remove button. */
  showTick?: boolean;
};

/** A photo or document that the cart holds. */
export const UploadedPrescriptionCard = ({ item, ...props }: UploadedPrescriptionCardProps) => (
  <FileCard name={nameOfFile(item)} isPdf={isPdf(item)} picture={item.fileUrl ?? ''} {...props} />
);
