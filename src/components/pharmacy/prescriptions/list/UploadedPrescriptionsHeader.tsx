import { Header } from '@/components/ui/Header';
import { Text } from '@/components/ui/Text';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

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
    rightComponent={
      props.onPressDelete && (
        <Touchable {...generateTestID('button-DELETE')} onPress={props.onPressDelete}>
          <Text style={viewStyles.yellowTextStyle}>DELETE</Text>
        </Touchable>
      )
    }
  />
);
