/*
 * Renders a button with an icon and a fixed title, and passes presses straight on to its caller
 * without keeping any state.
 */
import { StyleSheet } from 'react-native';
import { NotificationIconWhite } from '@/components/ui/icons/NotificationIconWhite';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * Serves both as the visible text and as part of the test ID, so new wording also changes what the
 * ID is made from, now `button-ALERT THE STORE`.
 */
const TITLE = 'ALERT THE STORE';

export const AlertStoreButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable {...generateTestID(`button-${TITLE}`)} onPress={onPress} style={styles.button}>
    <NotificationIconWhite />
    <Text style={styles.title}>{TITLE}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    gap: 4,
    marginTop: 20,
    marginHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: colors.BUTTON_BG,
  },
  title: { ...fonts.IBMPlexSansBold(13), color: colors.WHITE },
});
