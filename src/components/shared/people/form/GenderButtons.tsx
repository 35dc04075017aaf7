/*
 * Offers the three genders as a row of buttons of equal width, with a possible error above them.
 * Nothing is remembered here: the parent passes the chosen key and learns of a press through
 * `onChoose`.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceButton } from '@/components/ui/ChoiceButton';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import type { GenderKey } from './model';

/**
 * Pairs the key that the form keeps with the title that the user reads, in the order of the
 * buttons.
 */
const titles: [GenderKey, string][] = [
  ['MALE', 'Male'],
  ['FEMALE', 'Female'],
  ['OTHER', 'Others'],
];

type GenderButtonsProps = {
  /**
   * Left undefined until a choice is made, so no button is marked at first.
   */
  chosen?: GenderKey;
  /**
   * One text has two effects: it appears above the row with a star, and it marks all the buttons
   * as missing.
   */
  error?: string;
  onChoose: (gender: GenderKey) => void;
  /** Names the buttons for tests, by their titles. */
  testIdOf: (title: string) => string;
};

export const GenderButtons = ({ chosen, error, onChoose, testIdOf }: GenderButtonsProps) => (
  <View style={styles.area}>
    {!!error && (
      <Text {...generateTestID(`${error} *`)} role="alert" style={styles.error}>
        {error} *
      </Text>
    )}
    <View role="radiogroup" aria-label="Gender" style={styles.row}>
      {titles.map(([gender, title]) => (
        <ChoiceButton
          key={gender}
          title={title}
          testID={testIdOf(title)}
          isChosen={gender === chosen}
          isMissing={!!error}
          onPress={() => onChoose(gender)}
          style={styles.button}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: { marginTop: 14 },
  error: { ...fonts.IBMPlexSansMedium(12), marginBottom: 8, color: colors.REMOVE_RED },
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
