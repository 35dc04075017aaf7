/*
 * Draws one answer as a radio button whose look follows the flags from its parent. It does not
 * remember a choice: a press only calls `onPress`, and the parent must pass a new `isChosen`
 * before the button changes.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';

type ChoiceButtonProps = {
  title: string;
  testID?: string;
  isChosen: boolean;
  /** Nothing is chosen yet, and must be. */
  isMissing?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** One of a few answers that stand side by side in a radio group. */
export const ChoiceButton = (props: ChoiceButtonProps) => {
  // Without a `testID` the title supplies one: the title "Yes" gives `button-Yes`.
  const { title, testID = `button-${title}`, isChosen, isMissing, onPress, style } = props;
  // The caller's style stands before the state styles, so it can set width or margins, while the
  // green fill of a chosen answer and the red border of a missing one still win over it.
  return (
    <Touchable
      {...generateTestID(testID)}
      accessibilityLabel={title}
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.button, style, isChosen && styles.chosen, isMissing && styles.missing]}
    >
      <Text style={[styles.text, isChosen && styles.chosenText, isMissing && styles.missingText]}>
        {title}
      </Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.APP_GREEN,
    backgroundColor: colors.WHITE,
  },
  chosen: { backgroundColor: colors.APP_GREEN },
  missing: { borderColor: colors.REMOVE_RED },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.APP_GREEN },
  chosenText: { color: colors.WHITE },
  missingText: { color: colors.REMOVE_RED },
});
