/*
 * Draws a search bar in one of two forms: a button that looks like a field and leads elsewhere, or
 * a real text field. The text belongs to the caller, who gets each edit through
 * `onSearchTextChange` and passes the accepted text back as `searchText`. Only the focus is kept
 * here, because the clearing button depends on it. A cancel button can stand beside either form.
 */
import { useState } from 'react';
import {
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { diagnosticsSearch } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { RemoveIconGrey } from './icons/RemoveIconGrey';
import { SearchAreaIcon } from './icons/SearchAreaIcon';
import { Text, TextInput } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';

const { searchBarText } = diagnosticsSearch;

type SearchBarProps = {
  searchText?: string;
  /**
   * Without a new `searchText` in answer, the field goes back to the old text.
   */
  onSearchTextChange?: (text: string) => void;
  /**
   * The button empties nothing itself: the caller has to set `searchText` to an empty string.
   */
  onPressCrossIcon?: () => void;
  showCancel?: boolean;
  onCancelTextClick?: () => void;
  /** Makes the bar a button that leads to the page of the search. */
  staticBar?: boolean;
  /**
   * Used by the static bar only; the field has a fixed name for tests.
   */
  testID?: string;
  /** The name of its text for tests. */
  textTestID?: string;
  /**
   * Called by the static bar only; the field does not report a submit.
   */
  onPressSearch?: () => void;
  /** With "Search" the field takes the focus when it appears. */
  source?: string;
  setSearchFocus?: (isFocused: boolean) => void;
  placeholder?: string;
  placeholderTextColor?: ColorValue;
  hideSearchIcon?: boolean;
  /** An "X" in place of the grey icon. */
  customCross?: boolean;
  /**
   * Zero counts as no limit, because `||` turns it into undefined; passed on as it is, it would
   * let nobody type.
   */
  maxCharacters?: number;
  /**
   * Replaces the white strip rather than adding to it, and drops the bar's left margin as well.
   */
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/** One line of text with a button that empties it. The text is the caller's, who may refuse a change. */
export function SearchBar(props: SearchBarProps) {
  const { containerStyle, staticBar, onPressSearch, placeholder = searchBarText } = props;
  // Without `containerStyle` the left margin of 16 adds to the strip's padding of 16, so the bar
  // starts 32 from the left.
  const bar = [styles.bar, !containerStyle && styles.inset];
  return (
    <View style={[styles.row, containerStyle ?? styles.strip]}>
      {staticBar ? (
        <Touchable
          testID={props.testID ?? 'button-searchBar'}
          accessibilityLabel={placeholder}
          onPress={onPressSearch}
          style={bar}
        >
          {!props.hideSearchIcon && <SearchAreaIcon style={styles.icon} />}
          <Text
            {...generateTestID(props.textTestID ?? searchBarText)}
            numberOfLines={1}
            style={styles.placeholder}
          >
            {placeholder}
          </Text>
        </Touchable>
      ) : (
        <View style={bar}>
          {!props.hideSearchIcon && <SearchAreaIcon style={styles.icon} />}
          <Field {...props} placeholder={placeholder} />
        </View>
      )}
      {props.showCancel && (
        <Touchable onPress={props.onCancelTextClick} style={styles.cancel}>
          <Text {...generateTestID('CANCEL')} style={styles.cancelText}>
            {diagnosticsOrders.cancel.toUpperCase()}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

function Field(props: SearchBarProps) {
  // The empty default keeps the input controlled when the caller gives no text, and hides the
  // clearing button.
  const { searchText = '', placeholder, setSearchFocus } = props;
  const [isFocused, setIsFocused] = useState(false);
  // Updates the clearing button and tells the caller in one step, so the two cannot disagree.
  const focus = (value: boolean) => {
    setIsFocused(value);
    setSearchFocus?.(value);
  };
  return (
    <>
      <TextInput
        testID={`textInput-${searchBarText}`}
        accessibilityLabel={placeholder}
        value={searchText}
        onChangeText={props.onSearchTextChange}
        placeholder={placeholder}
        placeholderTextColor={props.placeholderTextColor ?? colors.HOME_SEARCH_PLACEHOLDER}
        maxLength={props.maxCharacters || undefined}
        autoCapitalize="none"
        // oxlint-disable-next-line jsx-a11y/no-autofocus -- the search page is opened to type
        autoFocus={props.source === 'Search'}
        underlineColorAndroid="transparent"
        onFocus={() => focus(true)}
        onBlur={() => focus(false)}
        style={[styles.field, props.inputStyle]}
      />
      {isFocused && searchText !== '' && (
        <Touchable
          {...generateTestID('button-remove')}
          accessibilityLabel="Clear the text"
          onPress={props.onPressCrossIcon}
        >
          {props.customCross ? <Text style={styles.cross}>X</Text> : <RemoveIconGrey style={styles.remove} />}
        </Touchable>
      )}
    </>
  );
}

/**
 * `minWidth: 0` lets the field shrink below the width of its content, so that it does not push the
 * clearing button out of the bar.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  strip: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: colors.WHITE },
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderWidth: 1,
    borderColor: 'rgba(2, 71, 91, 0.2)',
    borderRadius: 6,
    paddingHorizontal: 10,
    backgroundColor: colors.CARD_BG,
  },
  inset: { marginLeft: 16 },
  icon: { width: 22, height: 22, marginRight: 8, tintColor: colors.HOME_SEARCH_PLACEHOLDER },
  placeholder: { ...fonts.IBMPlexSansMedium(14), width: '90%', color: colors.HOME_SEARCH_PLACEHOLDER },
  field: {
    ...fonts.IBMPlexSansMedium(14),
    flex: 1,
    minWidth: 0,
    minHeight: 42,
    paddingVertical: 0,
    color: colors.SHERPA_BLUE,
  },
  remove: { width: 18, height: 18 },
  cross: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  cancel: { marginLeft: 12 },
  cancelText: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
});
