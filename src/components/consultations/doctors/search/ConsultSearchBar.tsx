/*
 * Draws the search field and, while search.foundNothing is set, an alert beneath it. It keeps no
 * state: the text, the flag and the handlers for typing, focus and blur come with the search
 * object from the parent, so typing goes out through search.type and comes back as search.text.
 * The placeholder is taken from the home screen's configured sections and doubles as the field's
 * accessibility label.
 */
import { StyleSheet, View } from 'react-native';
import { useConsultData } from '@/providers/ConsultData';
import { SearchIcon } from '@/components/ui/icons/SearchIcon';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { consultation } from '@/config/strings/consultations';
import { sectionOf } from './model';
import type { useConsultSearch } from './useConsultSearch';

type ConsultSearchBarProps = { search: ReturnType<typeof useConsultSearch> };

export function ConsultSearchBar({ search }: ConsultSearchBarProps) {
  const { consultHomeConfigSections } = useConsultData();
  const title = sectionOf(consultHomeConfigSections, 'SEARCH_BAR')?.section_title as string | undefined;
  // An empty configured title falls back just as a missing one does, hence || and not ??.
  const placeholder = title || consultation.consultSearchBarTitle;
  return (
    <View style={styles.area}>
      <TextInputComponent
        value={search.text}
        placeholder={placeholder}
        onChangeText={search.type}
        onFocus={search.focus}
        onBlur={search.blur}
        conatinerstyles={styles.field}
        inputStyle={styles.input}
        icon={<SearchIcon style={styles.icon} />}
        textInputprops={{
          accessibilityLabel: placeholder,
          ...(search.foundNothing && { selectionColor: colors.INPUT_BORDER_FAILURE }),
        }}
      />
      {search.foundNothing && (
        <Text role="alert" style={styles.notFound}>
          {consultation.searchResultNotFound}
        </Text>
      )}
    </View>
  );
}

/**
 * The icon takes no touches, so a tap on it reaches what lies beneath.
 */
const styles = StyleSheet.create({
  area: { paddingHorizontal: 20, paddingBottom: 6, backgroundColor: colors.WHITE },
  field: { marginVertical: 6 },
  input: { ...fonts.IBMPlexSansMedium(15), paddingRight: 32 },
  icon: { width: 20, height: 20, pointerEvents: 'none' },
  notFound: { ...fonts.IBMPlexSansMedium(13), paddingBottom: 6, color: colors.INPUT_FAILURE_TEXT },
});
