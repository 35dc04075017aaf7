/*
 * A one-line search field with a back button before it and, while there is text, a cross after it.
 * It keeps no text of its own: each edit goes out through setSearchText and comes back as
 * searchText, so the caller has to store what it is given or the field will not change. Sending
 * from the keyboard and pressing the cross are handed to the caller as well. Going back is the one
 * thing the bar settles itself.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BackArrow } from '@/components/ui/icons/BackArrow';
import { CrossWithCircle } from '@/components/ui/icons/CrossWithCircle';
import { TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { takeToHomePage } from '@/helpers/navigation';
import { generateTestID } from '@/helpers/testId';

/**
 * The text must be a string, empty when nothing is typed, since its length is read on each render
 * to decide on the cross.
 */
type MedSearchBarProps = {
  searchText: string;
  setSearchText: (text: string) => void;
  onSearchSend: () => void;
  onPressSearchBarCrossButton: () => void;
};

export function MedSearchBar(props: MedSearchBarProps) {
  const { searchText } = props;
  // Where the screen was opened with no page behind it, goBack would have nowhere to go, so the
  // back button leads to the home page instead.
  const navigation = useNavigation();
  return (
    <View style={styles.bar}>
      <Touchable
        {...generateTestID('button-back')}
        accessibilityLabel="Back"
        onPress={() => (navigation.canGoBack() ? navigation.goBack() : takeToHomePage())}
      >
        <BackArrow />
      </Touchable>
      <TextInput
        {...generateTestID('textInput-search')}
        accessibilityLabel="Search medicines"
        // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen is opened to type it
        autoFocus
        value={searchText}
        onChangeText={props.setSearchText}
        onSubmitEditing={props.onSearchSend}
        returnKeyType="search"
        autoCapitalize="none"
        autoCorrect={false}
        selectionColor={colors.INPUT_CURSOR_COLOR}
        style={styles.field}
      />
      {searchText.length > 0 && (
        <Touchable
          {...generateTestID('button-clearSearch')}
          accessibilityLabel="Clear the search"
          onPress={props.onPressSearchBarCrossButton}
        >
          <CrossWithCircle style={styles.cross} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.LIGHT_GRAY,
  },
  field: {
    ...fonts.IBMPlexSansMedium(16),
    flex: 1,
    minWidth: 0,
    height: 40,
    padding: 0,
    color: colors.SHERPA_BLUE,
  },
  cross: { width: 20, height: 20, opacity: 0.7, resizeMode: 'contain' },
});
