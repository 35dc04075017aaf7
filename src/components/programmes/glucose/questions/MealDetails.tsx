/*
 * A text field with an optional heading and a count of characters. It keeps no text: a change goes
 * to onChange, and what comes back as value is shown and counted. If the parent does not take a
 * change over, the earlier text stands.
 */
import { StyleSheet } from 'react-native';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { digitalTherapeutics } from '@/config/strings/glucose';
import { MAX_MEAL_DETAILS_CHARACTERS } from '../vocabulary';

/**
 * The heading may be empty. It is then not drawn, and the field takes its spoken label from the
 * general texts.
 */
type MealDetailsProps = { heading: string; value: string; onChange: (text: string) => void };

/** What the last meal was, in the user's own words. */
export const MealDetails = ({ heading, value, onChange }: MealDetailsProps) => (
  <>
    {!!heading && <Text style={styles.heading}>{heading}</Text>}
    <TextInput
      testID="textInput-mealDetails"
      accessibilityLabel={heading || digitalTherapeutics.mealOptionTxt}
      placeholder={digitalTherapeutics.mealHintTxt}
      placeholderTextColor={colors.Select}
      maxLength={MAX_MEAL_DETAILS_CHARACTERS}
      value={value}
      onChangeText={onChange}
      style={styles.field}
    />
    <Text style={styles.counter}>{`${value.length}/${MAX_MEAL_DETAILS_CHARACTERS}`}</Text>
  </>
);

/**
 * The counter uses the length of the string, so 'dal' counts 3 while an emoji counts at least 2.
 */
const styles = StyleSheet.create({
  heading: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, marginTop: 24, color: colors.Grey1 },
  field: {
    ...fonts.IBMPlexSansMedium(14),
    height: 44,
    marginTop: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.Grey4,
    color: colors.Grey1,
  },
  counter: { ...fonts.IBMPlexSansRegular(12), marginTop: 4, textAlign: 'right', color: colors.Grey1 },
});
