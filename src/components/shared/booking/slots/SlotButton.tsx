/*
 * Draws one time slot as a radio button that turns green with white text when selected. The parent
 * decides which slot is selected and gets the pressed one back.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { timeTo12HrFormat } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';

type SlotButtonProps = {
  /**
   * Goes back to onPress as it came; only the label is formatted.
   */
  slot: string;
  isSelected: boolean;
  onPress: (slot: string) => void;
  /**
   * Overrides the card look, but a selected slot still turns green, as that style comes last.
   */
  style?: StyleProp<ViewStyle>;
};

export function SlotButton({ slot, isSelected, onPress, style }: SlotButtonProps) {
  // Also part of the test ID, so another format changes the ID too.
  const title = timeTo12HrFormat(slot);
  return (
    <Touchable
      {...generateTestID(`button-${title}`)}
      accessibilityLabel={title}
      role="radio"
      aria-checked={isSelected}
      opacity={0.5}
      onPress={() => onPress(slot)}
      style={[styles.slot, style, isSelected && styles.selected]}
    >
      <Text style={[styles.title, isSelected && styles.onSelected]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  slot: {
    ...viewStyles.cardViewStyle,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 92,
    height: 42,
    paddingHorizontal: 10,
  },
  selected: { backgroundColor: colors.APP_GREEN },
  title: { ...fonts.IBMPlexSansSemiBold(15), color: colors.APP_GREEN },
  onSelected: { color: colors.WHITE },
});
