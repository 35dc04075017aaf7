/*
 * Draws a table with the original and the revised price and number of packs of each changed
 * product. A row shows only what differs: a product with just another price has no QTY lines. Both
 * values are wrapped in objects, so a revised number of 0 is still drawn, as QTY-0. The children
 * follow the rows inside the same card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { exactRupees, spacedExactRupees } from '@/helpers/money';
import type { ChangedItem } from './model';

type ChangedItemsProps = {
  /**
   * Each sku must occur once, as it is the key of its row. The lists that changesOf builds meet
   * this, because it takes the skus from a Set.
   */
  items: readonly ChangedItem[];
  /** Below the last of them. */ children: ReactNode;
};

/** The products that were billed at another price or in another number. */
export const ChangedItems = ({ items, children }: ChangedItemsProps) => (
  <View style={styles.section}>
    <SectionHeader leftText="MRP | QUANTITY MODIFICATIONS" />
    <View style={styles.card}>
      <View style={styles.row}>
        {['ITEM', 'ORIGINAL\nDETAILS', 'REVISED\nDETAILS'].map((title) => (
          <Text key={title} style={[styles.column, styles.title]}>
            {title}
          </Text>
        ))}
      </View>
      {items.map(({ sku, name, price, quantity }) => (
        <View key={sku} style={[styles.row, styles.item]}>
          <Text numberOfLines={2} style={[styles.column, styles.text]}>
            {name}
          </Text>
          <View style={styles.column}>
            {price && <Text style={styles.text}>{spacedExactRupees(price.original)}</Text>}
            {quantity && <Text style={styles.text}>QTY-{quantity.original}</Text>}
          </View>
          <View style={styles.column}>
            {price && <Text style={[styles.text, styles.revised]}>{exactRupees(price.revised)}</Text>}
            {quantity && <Text style={[styles.text, styles.revised]}>QTY-{quantity.revised}</Text>}
          </View>
        </View>
      ))}
      {children}
    </View>
  </View>
);

/**
 * Heading and rows share row and column, whose equal flex keeps the three columns in line;
 * minWidth 0 lets a long name shrink instead of pushing the others aside. In the style arrays
 * revised comes after text, so its green wins.
 */
const styles = StyleSheet.create({
  section: { marginTop: 24 },
  card: { ...viewStyles.cardViewStyle, margin: 20, marginTop: 12 },
  row: { flexDirection: 'row', gap: 12, padding: 16 },
  item: { borderTopWidth: 0.5, borderTopColor: colors.SEPARATOR_LINE },
  column: { flex: 1, minWidth: 0 },
  title: { ...fonts.IBMPlexSansMedium(11), lineHeight: 15, color: colors.TEXT_LIGHT_BLUE },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  revised: { color: colors.APP_GREEN },
});
