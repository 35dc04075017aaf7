/*
 * Offers the types from filters as rows with checkboxes and hands the chosen one to the list. The
 * choice stays in this component until APPLY is pressed; CANCEL and closing the sheet discard it.
 * Although the rows are checkboxes, one type at most is ticked at a time.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckIcon } from '@/components/ui/icons/CheckIcon';
import { UnCheckIcon } from '@/components/ui/icons/UnCheckIcon';
import { Sheet } from '@/components/ui/Sheet';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { filters } from './filters';

type FilterPopUpProps = {
  /**
   * Called on every way out of the sheet, including APPLY, so the parent must unmount the sheet
   * here.
   */
  onClickClose: () => void;
  /** With the type of the documents to show; an empty text stands for all of them. */
  onApplyFilter: (type: string) => void;
};

/** Narrows the list to one type of document. Draw it only while it is open. */
export function FilterPopUp({ onClickClose, onApplyFilter }: FilterPopUpProps) {
  // One text holds the whole choice. With Bill ticked, a press on Test Report replaces it with
  // LabTest, and a second press on Test Report sets it back to empty. It starts empty whatever
  // filter the list has now, so APPLY without a tick shows all documents again.
  const [chosen, setChosen] = useState('');

  // Closing first does not lose the choice, since chosen was fixed when this function was created
  // for the current render.
  function apply() {
    onClickClose();
    onApplyFilter(chosen);
  }

  return (
    <Sheet name="Filters" ignoresTaps onClose={onClickClose}>
      <View style={styles.head}>
        <Text role="heading" aria-level={1} style={styles.title}>
          Filters
        </Text>
        <TextButton title="CLEAR ALL" onPress={() => setChosen('')} style={styles.clear} />
      </View>
      <Text style={styles.subtitle}>Type of Document</Text>
      {filters.map(({ title, type }) => (
        <FilterRow
          key={type}
          title={title}
          isTicked={chosen === type}
          onPress={() => setChosen(chosen === type ? '' : type)}
        />
      ))}
      <View style={styles.buttons}>
        <TextButton title="CANCEL" onPress={onClickClose} />
        <TextButton title="APPLY" onPress={apply} />
      </View>
    </Sheet>
  );
}

type FilterRowProps = { title: string; isTicked: boolean; onPress: () => void };

/**
 * Keeps no state: the parent decides what is ticked and what a press does, which is how ticking
 * one row can untick another.
 */
function FilterRow({ title, isTicked, onPress }: FilterRowProps) {
  const Box = isTicked ? CheckIcon : UnCheckIcon;
  return (
    <Touchable
      {...generateTestID(`button-${title}`)}
      role="checkbox"
      aria-checked={isTicked}
      onPress={onPress}
      style={styles.row}
    >
      <Box />
      <Text style={[styles.text, isTicked && styles.bold]}>{title}</Text>
    </Touchable>
  );
}

/**
 * Rows and the CLEAR ALL button are at least 44 high, so that they are easy to hit.
 */
const styles = StyleSheet.create({
  head: { ...viewStyles.lightSeparatorStyle, flexDirection: 'row', alignItems: 'center' },
  title: { ...fonts.IBMPlexSansSemiBold(18), flex: 1, color: colors.SHERPA_BLUE },
  subtitle: { ...fonts.IBMPlexSansSemiBold(14), marginVertical: 16, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  text: { ...fonts.IBMPlexSansRegular(14), color: colors.SHERPA_BLUE },
  bold: fonts.IBMPlexSansBold(14),
  clear: { minHeight: 44, justifyContent: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 16 },
});
