/*
 * Lets the user describe a meal in a short text field, with a length hint and a submit link under
 * it. The text belongs to the parent: each accepted edit goes up through onChange and comes back
 * as text. An edit that fails the character check is not passed on, so the parent's text stays as
 * it was.
 */
import { StyleSheet, View } from 'react-native';
import { SearchBar } from '@/components/ui/SearchBar';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';
import { checkIfLettersDigitsAndSpace, MAX_MEAL_DETAILS_CHARACTERS } from '../vocabulary';

type MealDescriptionProps = {
  text: string;
  /** The text is missing although a meal is chosen. */
  isMissing: boolean;
  /**
   * Also gets an empty string, from the cross or when the last character is deleted.
   */
  onChange: (text: string) => void;
  /**
   * Called only while there is text; a press on the greyed link does nothing.
   */
  onSubmit: () => void;
};

/** The meal in the user's own words. */
export function MealDescription({ text, isMissing, onChange, onSubmit }: MealDescriptionProps) {
  return (
    <View style={styles.block}>
      <SearchBar
        hideSearchIcon
        searchText={text}
        onSearchTextChange={(next) => {
          // The whole new text is checked, not just what was added, so pasting "2 rotis, dal" into
          // an empty field leaves it empty because of the comma. An empty text skips the check, so
          // that the field can be cleared.
          if (!next || checkIfLettersDigitsAndSpace(next)) onChange(next);
        }}
        onPressCrossIcon={() => onChange('')}
        placeholder={texts.enterMealDescription}
        placeholderTextColor={colors.Grey3}
        maxCharacters={MAX_MEAL_DETAILS_CHARACTERS}
        containerStyle={[styles.field, isMissing && styles.missing]}
      />
      <View style={styles.row}>
        <Text style={styles.hint}>{`${MAX_MEAL_DETAILS_CHARACTERS} ${texts.charactersOnly}`}</Text>
        <Touchable
          {...generateTestID('button-submitMeal')}
          aria-disabled={!text}
          onPress={() => text && onSubmit()}
        >
          <Text style={[styles.link, !text && styles.off]}>{general.submit}</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The field has a transparent border from the start, so turning it red changes no sizes and
 * nothing jumps.
 */
const styles = StyleSheet.create({
  block: { gap: 6, paddingVertical: 8 },
  field: { borderWidth: 1, borderRadius: 7, borderColor: 'transparent' },
  missing: { borderColor: colors.RED_BORDER },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  hint: { ...fonts.IBMPlexSansRegular(12), color: colors.Grey2 },
  link: { ...fonts.IBMPlexSansSemiBold(14), color: colors.Orange5 },
  off: { color: colors.Grey3 },
});
