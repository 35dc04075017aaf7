import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { ImageUploadPopup } from './ImageUploadPopup';

type PhotoPopupProps = {
  isVisible: boolean;
  heading: string;
  /** One instruction for each line of the text. */
  instructions?: string;
  onClose: () => void;
  onPicked: (files: PickedFile[]) => void | Promise<void>;
};

/** Takes photos of what goes back, or of its bill. */
export const PhotoPopup = ({ isVisible, heading, instructions, onClose, onPicked }: PhotoPopupProps) => (
  <ImageUploadPopup
    type="Non-cart"
    isVisible={isVisible}
    heading={heading}
    optionTexts={{ camera: 'CHOOSE\n FROM CAMERA', gallery: 'CHOOSE\n FROM GALLERY' }}
    instructionHeading="Image Instructions :"
    instructions={instructions?.split('\n')}
    onClickClose={onClose}
    onResponse={(_, files) => onPicked(files)}
  />
);
