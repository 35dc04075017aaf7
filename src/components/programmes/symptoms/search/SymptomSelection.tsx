/*
 * Shows a search field in the header above a list of symptoms and leaves all state to
 * useSymptomSelection. Typing goes to the hook's search, whose results replace the suggestions in
 * the list. Suggestions carry checkboxes and are handed over together by the button at the foot,
 * while a found symptom is handed over by its own press.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { FlatList } from '@/components/ui/FlatList';
import { Header } from '@/components/ui/Header';
import { Spinner } from '@/components/ui/Spinner';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors } from '@/components/ui/theme';
import { symptomChecker } from '@/config/strings/symptomChecker';
import { isTicked } from './model';
import { SymptomRow } from './SymptomRow';
import { useSymptomSelection } from './useSymptomSelection';

/** Lets the user name symptoms for a conversation with the symptom checker. */
export function SymptomSelection() {
  const { symptoms, isFound, ticked, ...selection } = useSymptomSelection();
  // One tick is enough to lock the search field, change its placeholder and bring up the button.
  // Removing the last tick reverses all three, so the user either searches or ticks.
  const hasTicked = ticked.length > 0;
  // The key of a row contains its position because id and name may be missing or repeated; two
  // entries without either would otherwise share a key. The ticks are passed as extraData since
  // they change while the data array stays the same, and the rows have to be drawn again then. A
  // row gets undefined instead of false while results are shown, which removes its checkbox.
  return (
    <View style={styles.screen}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={selection.leave}
        container={styles.header}
        titleTextViewStyle={styles.search}
        titleComponent={
          <TextInputComponent
            // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen is opened to type or to choose
            autoFocus
            value={selection.text}
            onChangeText={selection.search}
            editable={!hasTicked}
            placeholder={
              hasTicked
                ? symptomChecker.removeSelectionPlaceholder
                : symptomChecker.typeSymptomOrChooseFromList
            }
            conatinerstyles={styles.field}
            inputStyle={styles.input}
          />
        }
      />
      <FlatList
        data={symptoms}
        keyExtractor={({ id, name }, at) => `${at} ${id ?? ''} ${name ?? ''}`}
        extraData={ticked}
        keyboardDismissMode="on-drag"
        renderItem={({ item }) => (
          <SymptomRow
            symptom={item}
            isTicked={isFound ? undefined : isTicked(ticked, item)}
            onPress={() => selection.press(item)}
          />
        )}
      />
      {hasTicked && (
        <View style={styles.foot}>
          <Button title={symptomChecker.addSelectedSymptom} onPress={selection.addTicked} />
        </View>
      )}
      <Spinner visible={selection.isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  header: { paddingRight: 0 },
  // So near to the arrow the longer placeholder is whole on the smallest phones.
  search: { flexGrow: 100, alignItems: 'stretch', paddingHorizontal: 2 },
  field: { marginVertical: 0 },
  input: { fontSize: 13, borderBottomWidth: 0 },
  foot: { padding: 20 },
});
