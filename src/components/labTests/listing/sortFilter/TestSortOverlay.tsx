/*
 * Shows the ways of sorting as sections that fold, each with radio buttons for its directions. Two
 * states are kept apart: which section is unfolded, and which direction is picked. Folding a
 * section therefore does not lose the pick, and only the button to confirm hands the pick to the
 * owner.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { MinusOrange } from '@/components/ui/icons/MinusOrange';
import { PlusOrange } from '@/components/ui/icons/PlusOrange';
import { RadioSelectionItem } from '@/components/ui/RadioSelectionItem';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { diagnosticSortingJson } from '@/config/tables/labTestSorting';
import { generateTestID } from '@/helpers/testId';
import type { SortChoice } from './choice';
import { SheetFrame } from './SheetFrame';

type TestSortOverlayProps = {
  heading: string;
  /** Chosen when the sheet opens. */
  selectedSortOptions?: SortChoice;
  onPressClearAll: () => void;
  onPressCross: () => void;
  /**
   * Gets a complete pair of section and option; the button stays disabled while nothing is picked.
   */
  onPressDone: (choice: SortChoice) => void;
};

/** Lets the user choose how a list of tests is sorted. Draw it only while it is open. */
export function TestSortOverlay({ selectedSortOptions, onPressDone, ...props }: TestSortOverlayProps) {
  const { height } = useWindowDimensions();
  const isEnlarged = useIsEnlarged();
  // One pair for the whole sheet, so a pick in one section replaces that of another. The prop is
  // read only when the sheet is first drawn.
  const [choice, setChoice] = useState(selectedSortOptions);
  // Starts undefined, so all sections are folded at first, even the one that holds the applied
  // sort.
  const [openTitle, setOpenTitle] = useState<string>();

  // The height is the window's divided by 2.4, about 333 for 800. When `isEnlarged` is true it is
  // at least 320, which matters in windows lower than 768: at 600 the sheet would otherwise be
  // 250.
  return (
    <SheetFrame
      {...props}
      onPressDone={choice && (() => onPressDone(choice))}
      style={{ height: height / 2.4, minHeight: isEnlarged ? 320 : 0 }}
    >
      <ScrollView contentContainerStyle={styles.sections}>
        {diagnosticSortingJson.map(({ title, data }) => {
          // Comparing with a single title lets one section at most be open: unfolding another
          // folds the first, and a press on the open one sets undefined.
          const isOpen = title === openTitle;
          const Sign = isOpen ? MinusOrange : PlusOrange;
          // An option is marked only if the section matches too, because the same words, such as
          // "High to Low", can stand under more than one title.
          return (
            <View key={title}>
              <Touchable
                {...generateTestID(`button-${title}`)}
                aria-expanded={isOpen}
                onPress={() => setOpenTitle(isOpen ? undefined : title)}
                style={styles.section}
              >
                <Text style={styles.title}>{title}</Text>
                <Sign style={styles.sign} />
              </Touchable>
              {isOpen && (
                <View role="radiogroup" aria-label={title}>
                  {data.map((option) => (
                    <RadioSelectionItem
                      key={option}
                      title={option}
                      isSelected={choice?.section === title && choice.option === option}
                      onPress={() => setChoice({ section: title, option })}
                      hideSeparator
                      containerStyle={styles.option}
                    />
                  ))}
                </View>
              )}
            </View>
          );
        })}
      </ScrollView>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 16, paddingHorizontal: 20, paddingVertical: 16 },
  section: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...fonts.IBMPlexSansMedium(14), lineHeight: 22, color: colors.SHERPA_BLUE },
  sign: { width: 20, height: 20 },
  option: { paddingTop: 14 },
});
