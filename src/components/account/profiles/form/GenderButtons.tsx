/*
 * Draws the genders as one radio group that is controlled from outside: it keeps no state, marks
 * the chosen one and reports a press through onChoose. An error adds an alert line above the row
 * and turns all the buttons red until the parent takes the error away.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { genders, type GenderChoice } from './model';

type GenderButtonsProps = {
  /**
   * Left undefined, no button is marked.
   */
  chosen?: GenderChoice;
  /**
   * An empty string counts as no error.
   */
  error?: string;
  onChoose: (gender: GenderChoice) => void;
  /** Names the buttons for tests. */
  testIdOf: (gender: GenderChoice) => string;
};

export function GenderButtons({ chosen, error, onChoose, testIdOf }: GenderButtonsProps) {
  // The double negation turns an empty error into false. Otherwise the empty string itself would
  // become a child of the View, where React Native accepts no bare text.
  return (
    <View style={styles.area}>
      {!!error && (
        <Text {...generateTestID(`${error} *`)} role="alert" style={styles.error}>
          {error} *
        </Text>
      )}
      <View role="radiogroup" aria-label="Gender" style={styles.row}>
        {genders.map((gender) => {
          const isChosen = gender === chosen;
          return (
            <Touchable
              key={gender}
              {...generateTestID(testIdOf(gender))}
              accessibilityLabel={gender}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(gender)}
              style={[styles.button, isChosen && styles.chosen, !!error && styles.wrong]}
            >
              <Text
                {...generateTestID(gender)}
                style={[styles.text, isChosen && styles.chosenText, !!error && styles.wrongText]}
              >
                {gender}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Later entries of a style array win, and the error styles come last. A chosen button with an
 * error therefore keeps its green background but gets a red border and a red label.
 */
const styles = StyleSheet.create({
  area: { marginTop: 20 },
  error: { ...fonts.IBMPlexSansMedium(12), marginBottom: 8, color: colors.REMOVE_RED },
  row: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.APP_GREEN,
    backgroundColor: colors.WHITE,
  },
  chosen: { backgroundColor: colors.APP_GREEN },
  wrong: { borderColor: colors.REMOVE_RED },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.APP_GREEN },
  chosenText: { color: colors.WHITE },
  wrongText: { color: colors.REMOVE_RED },
});
