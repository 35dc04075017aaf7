import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { TouchArea, type TouchableProps } from '@/components/ui/Touchable';

type JoinWaitingRoomViewProps = Omit<TouchableProps, 'children'> & {
  title: string;
  rightBtnTitle: string;
  onPressJoin: () => void;
};

/** Tells that somebody waits for the patient, with a button to join. Other props go to the row. */
export const JoinWaitingRoomView = ({
  title,
  rightBtnTitle,
  onPressJoin,
  style,
  ...row
}: JoinWaitingRoomViewProps) => (
  // The row is no button for screen readers, which cannot read one button inside another.
  <TouchArea opacity={0.2} {...row} style={[styles.row, style]}>
    <Text role="status" style={styles.title}>
      {title}
    </Text>
    <Button
      title={rightBtnTitle}
      onPress={onPressJoin}
      style={styles.button}
      titleTextStyle={fonts.IBMPlexSansBold(13)}
    />
  </TouchArea>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 46,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colors.CALL_LIGHT_GRAY,
  },
  title: { ...fonts.IBMPlexSansMedium(12), flex: 1, lineHeight: 17, color: colors.SHERPA_BLUE },
  button: { width: 'auto', paddingHorizontal: 14 },
});
