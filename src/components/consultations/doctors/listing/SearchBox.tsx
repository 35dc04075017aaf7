/*
 * Provides the search field and the button that opens and closes it. Neither keeps state: the text
 * comes from the page's criteria, and what is typed goes back through type, so the field shows a
 * letter only once the criteria hold it.
 */
import { useEffect, useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchIcon } from '@/components/ui/icons/SearchIcon';
import { TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type SearchButtonProps = { isOpen: boolean; onPress: () => void };

export const SearchButton = ({ isOpen, onPress }: SearchButtonProps) => (
  <Touchable
    {...generateTestID('button-searchIcon')}
    accessibilityLabel={isOpen ? 'Close the search' : 'Search doctors'}
    aria-expanded={isOpen}
    onPress={onPress}
  >
    <SearchIcon />
  </Touchable>
);

/**
 * Listing spreads its search object into these props and sets text after it, so the text of the
 * criteria wins.
 */
type SearchBoxProps = {
  text: string;
  type: (text: string) => void;
  focus: () => void;
  blur: () => void;
};

export function SearchBox({ text, type, focus, blur }: SearchBoxProps) {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  // The empty list of dependencies means once per mount. The screen mounts the box anew at each
  // opening, so the user can type at once each time.
  useEffect(() => field.current?.focus(), []);
  return (
    <View style={styles.box}>
      <TextInput
        ref={field}
        {...generateTestID('textInput-Search doctors')}
        accessibilityLabel="Search doctors"
        placeholder="Search doctors"
        placeholderTextColor={colors.searchAreaPlaceholderTextColor}
        value={text}
        onChangeText={type}
        onFocus={focus}
        onBlur={blur}
        autoCorrect={false}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 20, paddingVertical: 8, backgroundColor: colors.WHITE },
  field: {
    ...fonts.IBMPlexSansMedium(16),
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.SEPARATOR_LINE,
    color: colors.SHERPA_BLUE,
  },
});
