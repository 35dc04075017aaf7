/*
 * Draws a heading and, inside one bordered box, a tappable row for each category it is given, in
 * the order given. It keeps no state: a tap hands the whole category back through onPress, and the
 * caller decides where that leads.
 */
import { StyleSheet, View } from 'react-native';
import type { HelpCategory } from '@/components/shared/help/records';
import { colors } from '@/components/ui/theme';
import { iconOf } from '../shared/units';
import { SectionLabel } from '../shared/SectionLabel';
import { HelpRow } from './HelpRow';

type CategoryListProps = {
  categories: readonly HelpCategory[];
  onPress: (category: HelpCategory) => void;
};

/** The topics of help. */
export const CategoryList = ({ categories, onPress }: CategoryListProps) => (
  <>
    <SectionLabel title="SELECT THE CATEGORY YOU HAVE AN ISSUE WITH" />
    <View style={styles.list}>
      {categories.map((category, at) => (
        <HelpRow
          key={category.codeKey ?? at}
          icon={iconOf(category)}
          title={category.displayName ?? ''}
          onPress={() => onPress(category)}
          style={at > 0 && styles.next}
        />
      ))}
    </View>
  </>
);

/**
 * The box owns the outer border, and rows after the first add a thin line on top, so three rows
 * get two dividers.
 */
const styles = StyleSheet.create({
  list: { borderWidth: 1, borderRadius: 8, borderColor: colors.LIGHT_BORDER_COLOR },
  next: { borderTopWidth: 0.5, borderTopColor: colors.SEPARATOR_LINE },
});
