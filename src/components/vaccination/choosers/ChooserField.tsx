/*
 * Draws the closed state of a chooser and handles no press itself; what wraps it, such as
 * ChooserMenu, does that. Null, undefined and an empty text all count as no choice and bring up
 * the placeholder in its lighter colour.
 */
import { StyleSheet, View } from 'react-native';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type ChooserFieldProps = { value?: string | null; placeholder: string };

/** What a chooser opens at: the choice that was made, or what there is to choose. */
export const ChooserField = ({ value, placeholder }: ChooserFieldProps) => (
  <View style={styles.field}>
    <Text numberOfLines={2} style={[styles.text, !value && styles.placeholder]}>
      {value || placeholder}
    </Text>
    <DropdownGreen />
  </View>
);

/**
 * flexShrink lets a long choice wrap within its two lines instead of pushing the icon out of the
 * row.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 44,
    borderBottomWidth: 2,
    borderColor: colors.INPUT_CURSOR_COLOR,
  },
  text: { ...fonts.IBMPlexSansMedium(16), flexShrink: 1, color: colors.SHERPA_BLUE },
  placeholder: { color: colors.TEXT_LIGHT_BLUE },
});
