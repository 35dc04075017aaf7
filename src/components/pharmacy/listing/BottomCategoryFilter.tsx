/*
 * Draws a strip of chips that scrolls sideways, one for each subcategory, and marks the one whose
 * id equals the chosen id. It holds no state: a press hands the chip's id to the parent, and the
 * mark moves when the parent passes another chosen id.
 */
import { StyleSheet } from 'react-native';
import { SmallWhiteCross } from '@/components/ui/icons/SmallWhiteCross';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { CategoryPart } from './category';

type BottomCategoryFilterProps = {
  parts: readonly CategoryPart[];
  /**
   * An id that matches none of the parts leaves the chips unmarked.
   */
  chosen: string;
  /**
   * Called for the marked chip too, with its own id, so it is up to the parent whether a second
   * press clears the choice.
   */
  onPress: (categoryId: string) => void;
};

/** The subcategories of a category, one of which can be shown alone. */
export const BottomCategoryFilter = ({ parts, chosen, onPress }: BottomCategoryFilterProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.chips}
  >
    {parts.map(({ title, category_id: id }) => {
      const isChosen = id === chosen;
      return (
        <Touchable
          key={id}
          {...generateTestID(`button-part-${id}`)}
          accessibilityLabel={title}
          isChosen={isChosen}
          onPress={() => onPress(id)}
          style={[styles.chip, isChosen && styles.chosen]}
        >
          <Text style={[styles.title, isChosen && styles.chosenTitle]}>{title}</Text>
          {isChosen && <SmallWhiteCross style={styles.cross} />}
        </Touchable>
      );
    })}
  </ScrollView>
);

/**
 * A scroll view in React Native grows by default; flexGrow 0 keeps the strip as high as its chips.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: colors.WHITE },
  chips: { gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.LIGHT_GREY,
    backgroundColor: colors.WHITE,
  },
  chosen: { borderColor: colors.APP_GREEN, backgroundColor: colors.APP_GREEN },
  title: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  chosenTitle: { color: colors.WHITE },
  cross: { width: 10, height: 10 },
});
