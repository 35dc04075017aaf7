import { StyleSheet } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Text } from '@/components/ui/Text';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

type CannotEditProps = { onClose: () => void; onNewMember: () => void };

export const CannotEdit = ({ onClose, onNewMember }: CannotEditProps) => (
  <BottomPopUp title="Uh oh! :(" description={common.new_profile_confirmation_text} onPressBack={onClose}>
    <Touchable {...generateTestID('button-ADD NEW MEMBER')} onPress={onNewMember} style={styles.link}>
      <Text {...generateTestID('ADD NEW MEMBER')} style={viewStyles.yellowTextStyle}>
        ADD NEW MEMBER
      </Text>
    </Touchable>
  </BottomPopUp>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', marginTop: 16, marginRight: 20, paddingVertical: 10 },
});
