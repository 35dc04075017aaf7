import { Header } from '@/components/ui/Header';
import { TextButton } from '@/components/ui/TextButton';

type UploadedPrescriptionsHeaderProps = {
  title: string;
  onPressBack: () => void;
  /** Absent while there is nothing to delete. */
  onPressDelete?: () => void;
};

export const UploadedPrescriptionsHeader = (props: UploadedPrescriptionsHeaderProps) => (
  <Header
    title={props.title}
    leftIcon="backArrow"
    onPressLeftIcon={props.onPressBack}
    rightComponent={props.onPressDelete && <TextButton title="DELETE" onPress={props.onPressDelete} />}
  />
);
