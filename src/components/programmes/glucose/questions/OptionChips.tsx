/*
 * Draws the options as chips that wrap onto further lines, with at most one marked. The choice
 * lives with the parent, which gets the text of the pressed chip and passes it back as chosen.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * The text of an option is its key, its test id and its value all at once, so the options must
 * differ from one another. Without chosen, no chip is marked.
 */
type OptionChipsProps = { options: readonly string[]; chosen?: string; onPress: (option: string) => void };

export const OptionChips = ({ options, chosen, onPress }: OptionChipsProps) => (
  <View style={styles.chips}>
    {options.map((option) => (
      <Touchable
        key={option}
        {...generateTestID(`button-${option}`)}
        isChosen={option === chosen}
        onPress={() => onPress(option)}
        style={[styles.chip, option === chosen && styles.chosen]}
      >
        <Text style={styles.text}>{option}</Text>
      </Touchable>
    ))}
  </View>
);

/**
 * A radius of 22 is half the minimum height of 44, which gives round ends. The height can grow
 * with larger text.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  chip: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 20,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: colors.Grey4,
    backgroundColor: colors.WHITE,
  },
  chosen: { borderColor: colors.Orange4, backgroundColor: colors.Orange12 },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.Grey1 },
});
