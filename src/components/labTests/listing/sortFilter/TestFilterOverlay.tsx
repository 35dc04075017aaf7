/*
 * Shows the options of one filter as radio buttons or, for the checkbox type, as boxes with a
 * search field above. Taps change only a selection held here, which starts from `selected` and
 * reaches the owner through `onPressDone`. Closing or clearing calls the owner without handing
 * over that selection.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { FilterCheckBox } from '@/components/ui/FilterCheckBox';
import { RadioSelectionItem } from '@/components/ui/RadioSelectionItem';
import { ScrollView } from '@/components/ui/ScrollView';
import { SearchBar } from '@/components/ui/SearchBar';
import { FILTER_OPTION_LIST_TYPES, SEARCH_BAR_SOURCE } from '@/config/tables/labTestWords';
import { isAndroid } from '@/platform/logging';
import { typeText } from './choice';
import { SheetFrame } from './SheetFrame';

type TestFilterOverlayProps = {
  heading: string;
  /** One of `FILTER_OPTION_LIST_TYPES`: one option, or several that can be searched. */
  type?: string;
  optionsList: readonly string[];
  /** Chosen when the sheet opens. */
  selected: readonly string[];
  onPressClearAll: () => void;
  onPressCross: () => void;
  /**
   * Never gets an empty selection, because the button is disabled until something is chosen. To go
   * back to no filter, the user has to clear it.
   */
  onPressDone: (selection: readonly string[]) => void;
};

/** Lets the user choose by what a list of tests is narrowed. Draw it only while it is open. */
export function TestFilterOverlay({ optionsList, selected, ...props }: TestFilterOverlayProps) {
  const { height } = useWindowDimensions();
  // `selected` is read only when the sheet is first drawn; a later change of the prop does not
  // reach an open sheet.
  const [selection, setSelection] = useState(selected);
  const [text, setText] = useState('');
  const isMulti = props.type === FILTER_OPTION_LIST_TYPES.CHECKBOX;
  // Narrows only what is drawn. An option that is ticked and then hidden by the search stays in
  // `selection` and is confirmed with the rest. An empty text matches every option.
  const shown = optionsList.filter((option) => option.toLowerCase().includes(text.toLowerCase()));
  // Builds a new array each time, since the first one belongs to the owner. A new option goes to
  // the end, so the order is that of the taps.
  const toggle = (option: string) =>
    setSelection((old) => (old.includes(option) ? old.filter((one) => one !== option) : [...old, option]));

  // In a window 800 high, the sheet with boxes is always 500, so it does not jump while a search
  // shortens the list. The one with radio buttons grows with its options, from about 229 on
  // Android or 267 elsewhere up to 500.
  return (
    <SheetFrame
      heading={props.heading}
      onPressClearAll={props.onPressClearAll}
      onPressCross={props.onPressCross}
      onPressDone={selection.length ? () => props.onPressDone(selection) : undefined}
      style={
        isMulti
          ? { height: height / 1.6 }
          : { minHeight: height / (isAndroid() ? 3.5 : 3), maxHeight: height / 1.6 }
      }
    >
      {isMulti && (
        <SearchBar
          source={SEARCH_BAR_SOURCE.FILTER_POPUP}
          searchText={text}
          onSearchTextChange={setText}
          onPressCrossIcon={() => setText('')}
          containerStyle={styles.search}
        />
      )}
      <ScrollView
        role={isMulti ? undefined : 'radiogroup'}
        aria-label={isMulti ? undefined : props.heading}
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.options}
      >
        {shown.map((option) =>
          isMulti ? (
            <FilterCheckBox
              key={option}
              isMulti
              title={option}
              isChecked={selection.includes(option)}
              onPress={() => toggle(option)}
            />
          ) : (
            <RadioSelectionItem
              key={option}
              title={typeText(option)}
              isSelected={selection.includes(option)}
              onPress={() => setSelection([option])}
              hideSeparator
              containerStyle={styles.radio}
            />
          ),
        )}
      </ScrollView>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: 20, marginTop: 12 },
  options: { paddingHorizontal: 20, paddingVertical: 8 },
  radio: { paddingVertical: 10 },
});
