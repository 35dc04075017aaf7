/*
 * A row of pills of equal width, of which the chosen one is highlighted. The choice is kept by the
 * caller: a press reports the option, and the highlight moves when selectedOption comes back
 * changed.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type SearchScreenToggleButtonProps = {
  /**
   * An option is its own label, key and test ID, so the texts must differ from one another.
   */
  searchScreenToggleOptions?: readonly string[];
  selectedOption: string;
  onPressOption: (option: string) => void;
};

/** One pill for each thing that can be searched for. */
export function SearchScreenToggleButton(props: SearchScreenToggleButtonProps) {
  const { searchScreenToggleOptions: options = [], selectedOption, onPressOption } = props;
  // With no options, or none passed, the row is left out along with its border and margins.
  if (!options.length) return null;
  return (
    <View role="tablist" accessibilityLabel="What to search for" style={styles.row}>
      {options.map((option) => {
        // The chosen pill is disabled, so pressing it again does not report the same option twice.
        // If selectedOption matches none of them, no pill is highlighted and each can be pressed.
        const isSelected = option === selectedOption;
        return (
          <Touchable
            key={option}
            {...generateTestID(`button-${option}`)}
            role="tab"
            isChosen={isSelected}
            disabled={isSelected}
            onPress={() => onPressOption(option)}
            style={[styles.pill, isSelected && styles.selected]}
          >
            <Text style={[styles.text, isSelected && styles.selectedText]}>{option}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginHorizontal: 20,
    marginTop: 12,
    marginBottom: 20,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.GREEN_LIGHT,
    backgroundColor: colors.GREEN_LIGHT_2,
  },
  pill: { flex: 1, alignItems: 'center', paddingVertical: 8, borderRadius: 18 },
  selected: { backgroundColor: colors.GREEN_LIGHT },
  text: { ...fonts.IBMPlexSansMedium(14), color: '#767A7B' },
  selectedText: { color: '#4D5253' },
});
