/*
 * Draws a pressable row with a text, an optional amount and an arrow that turns upside down while
 * the row is open.
 */
import { StyleSheet, View } from 'react-native';
import { DownArrow } from '@/components/ui/icons/DownArrow';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type FoldRowProps = {
  testID: string;
  text: string;
  /**
   * When missing or empty, it is left out of both the row and the accessibility label, which
   * otherwise reads like "text, amount".
   */
  amount?: string;
  /**
   * The row keeps no state: the parent must change this value in onPress, or the arrow and
   * aria-expanded stay as they are.
   */
  isOpen: boolean;
  onPress: () => void;
};

/** Opens and closes what stands below it. */
export const FoldRow = ({ testID, text, amount, isOpen, onPress }: FoldRowProps) => (
  <Touchable
    {...generateTestID(`button-${testID}`)}
    accessibilityLabel={[text.trim(), amount].filter(Boolean).join(', ')}
    aria-expanded={isOpen}
    onPress={onPress}
    style={styles.row}
  >
    <Text style={styles.text}>{text}</Text>
    <View style={styles.end}>
      {!!amount && <Text style={styles.text}>{amount}</Text>}
      <DownArrow style={[styles.arrow, isOpen && styles.up]} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
  text: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  end: { flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 'auto' },
  arrow: { width: 18, height: 18 },
  up: { transform: [{ rotate: '180deg' }] },
});
