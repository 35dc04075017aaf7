/*
 * Draws a row of gender buttons and marks the chosen one; the choice itself is kept by the parent,
 * which passes it back in as `chosen`.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceButton } from '@/components/ui/ChoiceButton';
import type { GenderKey } from '@/components/shared/people/form/model';
import { genderTitles } from './model';

type GenderChoiceProps = {
  chosen?: GenderKey;
  /** A gender that stands before the offered ones and cannot be changed. */
  fixed?: GenderKey;
  offered: GenderKey[];
  /**
   * May be left out for a display that only shows a gender; presses then have no effect.
   */
  onChoose?: (gender: GenderKey) => void;
  onPressFixed?: () => void;
};

export function GenderChoice({ chosen, fixed, offered, onChoose, onPressFixed }: GenderChoiceProps) {
  // A fixed gender that is also offered would appear twice under the same React key. With 'OTHER'
  // fixed and ['OTHER'] offered, `others` is empty and one button remains.
  const others = offered.filter((gender) => gender !== fixed);
  return (
    <View role="radiogroup" aria-label="Gender" style={styles.row}>
      {(fixed ? [fixed, ...others] : others).map((gender) => (
        <ChoiceButton
          key={gender}
          title={genderTitles[gender]}
          isChosen={gender === chosen}
          onPress={gender === fixed ? onPressFixed : () => onChoose?.(gender)}
          style={styles.button}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 8 },
  // Three fit side by side on the narrowest phones.
  button: { flexGrow: 1, minWidth: 72, maxWidth: 88 },
});
