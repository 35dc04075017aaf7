/*
 * Shows a pressable line of text. The text also feeds both test ids, with `button-` before it on
 * the touchable and bare on the label, so rewording it changes both.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

export const TextLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable {...generateTestID(`button-${text}`)} onPress={onPress}>
    <Text {...generateTestID(text)} style={styles.text}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansBold(13), lineHeight: 24, color: colors.APP_YELLOW },
});
