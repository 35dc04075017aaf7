import { StyleSheet } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Text } from '@/components/ui/Text';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Notice } from './texts';

type NoticePopupProps = { notice: Notice; onClose: () => void };

export const NoticePopup = ({ notice, onClose }: NoticePopupProps) => (
  <BottomPopUp title={notice.title} description={notice.text} onPressBack={onClose}>
    <Touchable
      {...generateTestID('button-GotIt')}
      accessibilityLabel="OK, GOT IT"
      onPress={onClose}
      style={styles.button}
    >
      <Text style={viewStyles.yellowTextStyle}>OK, GOT IT</Text>
    </Touchable>
  </BottomPopUp>
);

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', marginTop: 16, marginRight: 16, paddingVertical: 10 },
});
