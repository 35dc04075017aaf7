/*
 * Draws the search field of the home page with its clearing and cancelling buttons. It keeps no
 * state: the text and the search mode come in as props, and typing, entering and both buttons are
 * reported through callbacks. The parent must therefore feed the new text back for the field to
 * show it.
 */
import type { ComponentRef, RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View, type TextInput as Field } from 'react-native';
import { fittedSize } from '@/components/ui/fittedSize';
import { RemoveIconGrey } from '@/components/ui/icons/RemoveIconGrey';
import { SearchIcon } from '@/components/ui/icons/SearchIcon';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { target } from '@/platform/os';

/**
 * Serves as the accessibility label too, so the field keeps its name once typed text has replaced
 * the placeholder.
 */
const PLACEHOLDER = 'Search for Medicines, Doctors, Lab Tests';

type HomeSearchBarProps = {
  _searchInputRef: RefObject<ComponentRef<typeof Field> | null>;
  searchText: string;
  /**
   * Says whether the search is open, as the parent sees it, not whether the field has the
   * keyboard. "Cancel" shows whenever it is true; the clearing button also needs text.
   */
  isSearchFocus: boolean;
  /**
   * In a browser this runs on each click in the field, even while the search is already open, so
   * it must bear being called repeatedly.
   */
  onSearchFocus: () => void;
  onSearchTextChange: (text: string) => void;
  /**
   * The bar changes nothing itself here: closing the search, and whatever becomes of the text, is
   * up to the parent.
   */
  onCancelTextClick: () => void;
  clearSearchText: () => void;
};

export function HomeSearchBar(props: HomeSearchBarProps) {
  const { searchText, isSearchFocus } = props;
  // The hook renders the bar again when the window changes size, so the font size is fitted anew
  // after a rotation.
  const { width } = useWindowDimensions();
  return (
    <View style={styles.bar}>
      <SearchIcon style={styles.icon} />
      <TextInput
        {...generateTestID('textInput-search')}
        accessibilityLabel={PLACEHOLDER}
        ref={props._searchInputRef}
        value={searchText}
        placeholder={PLACEHOLDER}
        placeholderTextColor={colors.placeholderTextColor}
        autoCapitalize="none"
        selectionColor={colors.INPUT_CURSOR_COLOR}
        {...onEntered(props.onSearchFocus)}
        onChangeText={props.onSearchTextChange}
        style={[styles.field, { fontSize: fittedSize(14, width) }]}
      />
      {isSearchFocus && searchText.length > 0 && (
        <Touchable
          {...generateTestID('button-clearSearch')}
          accessibilityLabel="Clear the search"
          onPress={props.clearSearchText}
        >
          <RemoveIconGrey style={styles.remove} />
        </Touchable>
      )}
      {isSearchFocus && (
        <Touchable
          {...generateTestID('button-cancelSearch')}
          accessibilityLabel="Cancel"
          onPress={props.onCancelTextClick}
        >
          <Text style={styles.cancel}>Cancel</Text>
        </Touchable>
      )}
    </View>
  );
}

/** In a browser only a click begins the search: the keyboard also gives the field the focus on its way past it. */
const onEntered = (enter: () => void) => (target === 'web' ? { onClick: enter } : { onFocus: enter });

/**
 * The field takes the space that the icon and the buttons leave. `minWidth: 0` lets it shrink
 * below its natural width in a browser, where it could otherwise push "Cancel" out of a narrow
 * bar.
 */
const styles = StyleSheet.create({
  bar: {
    ...viewStyles.lightSeparatorStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.WHITE,
  },
  icon: { width: 20, height: 20 },
  field: {
    ...fonts.IBMPlexSansMedium(),
    flex: 1,
    minWidth: 0,
    height: 48,
    padding: 0,
    color: colors.LIGHT_BLUE,
  },
  remove: { width: 20, height: 20 },
  cancel: { ...fonts.IBMPlexSansSemiBold(14), color: colors.LIGHT_BLUE },
});
