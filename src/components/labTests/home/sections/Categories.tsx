/*
 * Draws a section of test categories in two forms, a row that scrolls sideways and a grid. Both
 * read their entries with itemsOf and take their handlers from useSectionWays, so a press on a
 * category or on the title's link behaves the same in either. They differ only in layout and in
 * the grid passing its entries through gridItems first.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { gridItems, itemsOf, TILES_IN_ROW } from './model';
import { SectionTitle } from './SectionTitle';
import type { Section } from './types';
import { useSectionWays } from './useSectionWays';
import { CategoryPicture, WidgetCard } from './WidgetCard';

/**
 * The title offers the full list only above this number: two categories show no link, three do.
 */
const MOST_WITHOUT_LIST = 2;

/** Categories in a row that scrolls sideways. */
export function CategoryRow({ section }: { section: Section }) {
  const { openCategories, openCategory } = useSectionWays(section);
  // Every entry is drawn, as the row can scroll; nothing is cut off here.
  const items = itemsOf(section);
  return (
    <View style={styles.section}>
      <SectionTitle
        title={section.diagnosticWidgetTitle}
        onViewAll={items.length > MOST_WITHOUT_LIST ? openCategories : undefined}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {items.map((item, index) => (
          <WidgetCard key={index} data={item} onPressWidget={() => openCategory(item)} />
        ))}
      </ScrollView>
    </View>
  );
}

/** Categories in rows of four. */
export function CategoryGrid({ section }: { section: Section }) {
  const { openCategories, openCategory } = useSectionWays(section);
  // The count for the title's link is taken after this step, so it depends on the entries that
  // gridItems returns and not on the whole section.
  const items = gridItems(itemsOf(section));
  return (
    <View style={styles.section}>
      <SectionTitle
        title={section.diagnosticWidgetTitle}
        onViewAll={items.length > MOST_WITHOUT_LIST ? openCategories : undefined}
      />
      <View style={styles.grid}>
        {items.map((item, index) => {
          // Used for both the visible text and the spoken label, so the two cannot differ. The
          // test id keeps the unformatted title.
          const title = nameFormater(item.itemTitle);
          return (
            <Touchable
              key={index}
              {...generateTestID('button-grid')}
              accessibilityLabel={title}
              opacity={0.7}
              onPress={() => openCategory(item)}
              style={styles.cell}
            >
              <CategoryPicture address={item.itemIcon} width={40} />
              <Text
                {...generateTestID(item.itemTitle)}
                numberOfLines={2}
                ellipsizeMode="tail"
                style={styles.title}
              >
                {title}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * A cell takes an equal share of the row, 25% with four tiles. The shares fill the full width, so
 * the grid sets only a rowGap: a gap between columns would push the last tile onto the next line.
 * Space between neighbours comes from each cell's own padding.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  row: { paddingHorizontal: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 12 },
  cell: { alignItems: 'center', gap: 6, width: `${100 / TILES_IN_ROW}%`, padding: 4 },
  title: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, textAlign: 'center', color: colors.SHERPA_BLUE },
});
