/*
 * Shows a row of product cards under a heading, for substitutes, similar products or what others
 * bought. The kind picks the heading and the names that go along to the list, so that cart
 * additions and page visits can be told apart by row.
 */
import { StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { Product } from '../../productCards/model';
import { ProductList } from '../../productCards/ProductList';
import { ExplainButton } from './ExplainSubstitutes';
import { ProductUpSellingCard } from './ProductUpSellingCard';

/**
 * Further products are cut off: of 8, the first 5 show, in the order given.
 */
const MOST = 5;

/** The kinds of rows, and how events and the product page name each. */
const kinds = {
  substitutes: {
    heading: 'Product Substitutes',
    addToCartSource: 'PDP All Substitutes',
    movedFrom: 'PDP All Substitutes',
  },
  similar: {
    heading: 'View Similar Products',
    addToCartSource: 'Similar Widget',
    movedFrom: 'similar products',
  },
  alsoBought: {
    heading: 'Customers Also Bought',
    addToCartSource: 'Complimentary Widget',
    movedFrom: 'Complimentary Products',
  },
} as const;

/**
 * The composition line and the explain button appear only when their props are given, whatever the
 * kind is.
 */
type SimilarProductsProps = {
  kind: keyof typeof kinds;
  products: readonly Product[];
  /** What the substitutes have in common. */
  composition?: string;
  onExplain?: () => void;
};

/** A row of other products. */
export function SimilarProducts({ kind, products, composition, onExplain }: SimilarProductsProps) {
  // All but the heading is spread into the list as props, so a new field in kinds reaches
  // ProductList too.
  const { heading, ...names } = kinds[kind];
  // Without products the heading goes as well, so no empty section stays on the page.
  if (!products.length) return null;
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <SectionName leftText={heading} isInside />
        {onExplain && <ExplainButton onPress={onExplain} />}
      </View>
      {!!composition && <Text style={styles.text}>{`Alternate brands for ${composition}`}</Text>}
      <ProductList data={products.slice(0, MOST)} Component={ProductUpSellingCard} {...names} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  text: {
    ...fonts.IBMPlexSansRegular(13),
    lineHeight: 18,
    marginTop: 4,
    paddingHorizontal: 16,
    color: colors.SHERPA_BLUE,
  },
});
