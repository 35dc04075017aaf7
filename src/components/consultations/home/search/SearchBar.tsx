/*
 * Draws the search field of the consultation home page, with a way back, a button that empties the
 * text and a notice when nothing was found. It keeps no state: text and flags come from the
 * `search` object, and touches and typing go straight to its methods. The placeholder is taken
 * from the page's configured sections.
 */
import { StyleSheet, View } from 'react-native';
import { BackIconLight } from '@/components/ui/icons/BackIconLight';
import { RemoveIconGrey } from '@/components/ui/icons/RemoveIconGrey';
import { SearchAreaIcon } from '@/components/ui/icons/SearchAreaIcon';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultation } from '@/config/strings/consultations';
import { generateTestID } from '@/helpers/testId';
import { useConsultData } from '@/providers/ConsultData';
import type { Section } from '../types';
import type { useSearch } from './useSearch';

type SearchBarProps = { search: ReturnType<typeof useSearch>; startsFocused?: boolean };

export function SearchBar({ search, startsFocused }: SearchBarProps) {
  const sections = useConsultData().consultHomeConfigSections as Section[] | null;
  // The sections can be null and need not hold a search bar entry; both cases give an undefined
  // title.
  const title = sections?.find(({ display_type }) => display_type === 'SEARCH_BAR')?.section_title;
  // `||` rather than `??`, so a blank title from the configuration also falls back to the fixed
  // wording. The same text serves as the field's accessibility label.
  const placeholder = title || 'Search for Doctors, Specialities or Symptoms';
  // The two buttons differ. The back button calls `clear`, which ends the search, closes the
  // keyboard and brings the past searches back; the one inside the field calls `erase`, which
  // empties the text and keeps the past searches hidden. The back button appears as soon as the
  // field has focus or text, the other only once there is text.
  return (
    <View style={styles.area}>
      <View style={styles.row}>
        {!search.isIdle && (
          <Touchable
            {...generateTestID('button-leaveSearch')}
            accessibilityLabel="Leave the search"
            onPress={search.clear}
          >
            <BackIconLight style={styles.icon} />
          </Touchable>
        )}
        <View style={styles.box}>
          <TextInputComponent
            value={search.text}
            placeholder={placeholder}
            placeholderTextColor={colors.STEEL_TEAL}
            onChangeText={search.type}
            onFocus={search.focus}
            onBlur={search.blur}
            conatinerstyles={styles.field}
            inputStyle={styles.input}
            textInputprops={{
              autoFocus: startsFocused,
              accessibilityLabel: placeholder,
              ...(search.foundNothing && { selectionColor: colors.INPUT_BORDER_FAILURE }),
            }}
          />
          {search.text ? (
            <Touchable
              {...generateTestID('button-clearSearch')}
              accessibilityLabel="Clear the text"
              onPress={search.erase}
            >
              <RemoveIconGrey style={styles.icon} />
            </Touchable>
          ) : (
            <SearchAreaIcon style={[styles.icon, styles.still]} />
          )}
        </View>
      </View>
      {search.foundNothing && (
        <Text role="alert" style={styles.notFound}>
          {consultation.searchResultNotFound}
        </Text>
      )}
    </View>
  );
}

/**
 * `still` lets touches pass through the magnifier, which is decoration and has no press handler of
 * its own.
 */
const styles = StyleSheet.create({
  area: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: colors.WHITE_SMOKE,
  },
  field: { flex: 1, marginVertical: 0 },
  input: { ...fonts.IBMPlexSansMedium(12.8), borderBottomWidth: 0 },
  icon: { width: 20, height: 20 },
  still: { pointerEvents: 'none' },
  notFound: { ...fonts.IBMPlexSansMedium(13), paddingTop: 6, color: '#890000' },
});
