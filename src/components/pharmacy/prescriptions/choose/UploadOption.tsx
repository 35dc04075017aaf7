/*
 * Renders the option for a customer who has a prescription, together with the ways to add one. A
 * press on a card goes through the `sources` ref to `PrescriptionSources`, which opens the camera,
 * the gallery or the health records and hands the result to `onAttach`. The prescriptions that the
 * cart holds are listed inside the option only while it is checked.
 */
import { useRef } from 'react';
import { OptionCards } from '@/components/shared/prescriptions/upload/OptionCards';
import { HavePrescriptionIcon } from '@/components/ui/icons/HavePrescriptionIcon';
import { Text } from '@/components/ui/Text';
import { CartPrescriptions } from './CartPrescriptions';
import { optionStyles } from './optionStyles';
import { PrescriptionOption } from './PrescriptionOption';
import { PrescriptionSources, type Attached, type SourcesHandle } from './PrescriptionSources';

const icon = { width: 24, height: 24 };

type UploadOptionProps = {
  title: string;
  checked: boolean;
  onPress: () => void;
  onAttach: (attached: Attached) => void;
};

export function UploadOption({ title, checked, onPress, onAttach }: UploadOptionProps) {
  const sources = useRef<SourcesHandle>(null);
  // `PrescriptionSources` gets no `held` here, so its count check on chosen records is skipped and
  // a cart that is already full of prescriptions can take more.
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
              onCamera={() => sources.current?.openCamera()}
              onGallery={() => sources.current?.openGallery()}
              onRecords={() => sources.current?.openRecords()}
            />
          </>
        }
      >
        {checked && <CartPrescriptions isPrescriptionChangeDisabled={false} actionType="removal" />}
      </PrescriptionOption>
      <PrescriptionSources ref={sources} onAttach={onAttach} />
    </>
  );
}
