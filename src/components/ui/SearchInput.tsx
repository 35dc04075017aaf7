/*
 * Draws a search box with a text field, a slot on its right and a hint below when nothing was
 * found. It keeps no state: the caller passes the text, the focus and the search result in, and
 * hears of typing through the field's own handlers. Properties placed before the `field` spread
 * are defaults a caller can replace; those after it, such as `autoCorrect`, are fixed.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type ImageStyle, type StyleProp } from 'react-native';
import { SearchIcon } from './icons/SearchIcon';
import { Text, TextInput } from './Text';
import { colors, fonts } from './theme';

type SearchInputProps = ComponentProps<typeof TextInput> & {
  /** Lets `_rigthIconView` take the place of the search icon. */
  _isSearchFocused?: boolean;
  /**
   * Drawn only while `_isSearchFocused` is set; if it is then left out, the right side stays
   * empty.
   */
  _rigthIconView?: ReactNode;
  _rightIconStyle?: StyleProp<ImageStyle>;
  /** Tells that the return key searches on. */
  _itemsNotFound?: boolean;
  _placeHolderStyle?: ColorValue;
};

/** A search field of one line. Further properties go to the text field. */
export function SearchInput({
  _isSearchFocused,
  _rigthIconView,
  _rightIconStyle,
  _itemsNotFound,
  _placeHolderStyle = 'rgba(1,48,91, 0.4)',
  style,
  ...field
}: SearchInputProps) {
  // A field without a value gives an empty pair of quotes, not the word "undefined". With the
  // value "zinc" and `_itemsNotFound` set, the line reads: Hit enter to search for 'zinc'.
  const hint = `Hit enter to search for '${field.value ?? ''}'`;
  return (
    <View style={styles.block}>
      <View style={[styles.box, _itemsNotFound && styles.notFound]}>
        <TextInput
          accessibilityLabel={field.placeholder}
          placeholderTextColor={_placeHolderStyle}
          selectionColor={_itemsNotFound ? colors.SHERPA_BLUE : colors.SEARCH_UNDERLINE_COLOR}
          returnKeyType="search"
          {...field}
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          style={[styles.field, !_isSearchFocused && styles.centred, style]}
        />
        {_isSearchFocused ? _rigthIconView : <SearchIcon style={[styles.icon, _rightIconStyle]} />}
      </View>
      {_itemsNotFound && <Text style={styles.hint}>{hint}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: 20 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderRadius: 5,
    paddingHorizontal: 12,
    backgroundColor: colors.WHITE_SMOKE,
  },
  notFound: { borderBottomWidth: 2, borderColor: colors.SHERPA_BLUE },
  field: {
    ...fonts.IBMPlexSansMedium(18),
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    paddingVertical: 8,
    color: colors.SHERPA_BLUE,
  },
  centred: { textAlign: 'center' },
  icon: { width: 20, height: 20, tintColor: colors.WHITE },
  hint: { ...fonts.IBMPlexSansMedium(12), marginTop: 8, color: colors.SHERPA_BLUE },
});
