import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable, type TouchableProps } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type JoinWaitingRoomViewProps = Omit<TouchableProps, 'children'> & {
  title: string;
  rightBtnTitle: string;
  onPressJoin: () => void;
};

/** Tells that somebody waits for the patient, who joins by the button. The row takes its own settings. */
export const JoinWaitingRoomView = ({
  title,
  rightBtnTitle,
  onPressJoin,
  style,
  ...row
}: JoinWaitingRoomViewProps) => (
  // Only its button is one: a button in another cannot be read aloud.
  <Touchable accessible={false} role={undefined} tabIndex={-1} {...row} style={[styles.row, style]}>
    <Text {...generateTestID(title)} role="status" style={styles.title}>
      {title}
    </Text>
    <Button title={rightBtnTitle} onPress={onPressJoin} style={styles.button} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
  button: { width: 'auto', paddingHorizontal: 14 },
});
