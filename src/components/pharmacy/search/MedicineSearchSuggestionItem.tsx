/*
 * The two kinds of row in the suggestions, one for a text and one for a product, with the shared
 * pieces that draw a name and a price. Both rows react to a press on their whole area as well as
 * on the inner button, which carries the test ID. The data comes ready from the model: name
 * pieces, pack and price are shown here as they were worked out there. Changes of the cart are
 * passed on to SuggestionControl.
 */
import { StyleSheet, View } from 'react-native';
import { BackArrow } from '@/components/ui/icons/BackArrow';
import { PhrSearchIcon } from '@/components/ui/icons/PhrSearchIcon';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { offerOf } from '../productCards/model';
import { ProductPicture } from '../productCards/ProductPicture';
import { priceOf, type KeywordRow, type ProductRow, type SuggestionRow } from './model';
import { SuggestionControl, type SuggestionControlProps } from './SuggestionControl';

/**
 * The two presses differ: onPress is for the row as a whole, onPressArrow just for the arrow at
 * its end.
 */
type KeywordProps = { row: KeywordRow; onPress: () => void; onPressArrow: () => void };

/** A text to search for. The arrow takes it into the search field. */
export const KeywordItem = ({ row, onPress, onPressArrow }: KeywordProps) => (
  <TouchArea onPress={onPress} style={styles.row}>
    <Touchable {...generateTestID('button-searchSuggestion')} onPress={onPress} style={styles.keyword}>
      <PhrSearchIcon style={styles.searchIcon} />
      <Name row={row} />
    </Touchable>
    <Touchable
      {...generateTestID('button-logoOrBAck')}
      accessibilityLabel={`Search for ${row.name} here`}
      hitSlop={10}
      onPress={onPressArrow}
      style={styles.arrowBox}
    >
      <BackArrow style={styles.arrow} />
    </Touchable>
  </TouchArea>
);

/**
 * Whatever is not the row or its press belongs to the control and is spread into it untouched, so
 * a new property of the control needs no change here.
 */
type ProductProps = SuggestionControlProps & { row: ProductRow; onPress: () => void };

export function ProductItem({ row, onPress, ...control }: ProductProps) {
  // A product whose offer is "notify" shows that it is out of stock in place of a price. The
  // control is drawn in both cases.
  const isOut = offerOf(row.product) === 'notify';
  return (
    <TouchArea onPress={onPress} style={styles.row}>
      <ProductPicture product={row.product} size={40} isUnmarked={!row.product.picture} />
      <View style={styles.details}>
        <Touchable {...generateTestID('button-searchSuggestion')} onPress={onPress} style={styles.texts}>
          <Name row={row} />
          {!!row.pack && (
            <Text {...generateTestID('unitMeasurement')} style={styles.pack}>
              {row.pack}
            </Text>
          )}
        </Touchable>
        <View style={styles.stock}>
          {isOut ? (
            <Text style={[styles.left, styles.outOfStock]}>Out Of Stock</Text>
          ) : (
            <Price product={row.product} />
          )}
          <SuggestionControl {...control} />
        </View>
      </View>
    </TouchArea>
  );
}

/**
 * The test IDs of the parts before and after the marked one, which are spelled differently for
 * texts and products.
 */
const nameIds = { keyword: ['first Name', 'last Name'], product: ['firstName', 'lastName'] } as const;

/**
 * Draws a name with its matching part in bold. The full name serves as the accessibility label, so
 * it is read as one text and not in pieces.
 */
const Name = ({ row: { type, name, pieces } }: { row: SuggestionRow }) => {
  // For "Good cold cure" found by "cold" these are "Good ", "cold" and " cure". The spaces belong
  // to the outer pieces, so nothing is added between them. Without a marked piece the first one
  // stands alone and gets no test ID.
  const [before, marked, after] = pieces;
  const [first, last] = nameIds[type];
  return (
    <Text
      {...generateTestID(type === 'keyword' ? name : 'name')}
      accessibilityLabel={name}
      numberOfLines={2}
      style={styles.name}
    >
      <Text testID={marked ? first : undefined}>{before}</Text>
      {!!marked && <Text style={styles.marked}>{marked}</Text>}
      {!!after && <Text testID={last}>{after}</Text>}
    </Text>
  );
};

function Price({ product }: { product: ProductRow['product'] }) {
  // An empty list price means there is no reduction to show. For a long price the gap shrinks to
  // one space and the reduction from size 13 to 12, to help it fit beside the control.
  const { label, price, listPrice, discount, isLong } = priceOf(product);
  return (
    <Text testID="Price" style={[styles.left, styles.price]}>
      {!!label && <Text testID="MRP">{label}</Text>}
      <Text>{price}</Text>
      {!!listPrice && (
        <>
          {isLong ? ' ' : '  '}
          <Reduction from={listPrice} discount={discount} size={isLong ? 12 : 13} discountID="discount" />
        </>
      )}
    </Text>
  );
}

/**
 * The minimum width of 110 for the price is what makes the stock row wrap: once the price and the
 * control no longer fit side by side, the control moves down and the price is not squeezed.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  keyword: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  searchIcon: { width: 20, height: 20, marginHorizontal: 10, resizeMode: 'contain' },
  arrowBox: { padding: 10 },
  arrow: { width: 22, height: 14, transform: [{ rotate: '45deg' }], tintColor: 'rgba(2, 71, 91, 0.6)' },
  details: { flex: 1, gap: 3 },
  texts: { gap: 3 },
  // Large letters take the control to a line of its own.
  stock: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 8 },
  left: { flex: 1, minWidth: 110 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 19, flexShrink: 1, color: colors.SHERPA_BLUE },
  marked: fonts.IBMPlexSansBold(14),
  pack: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
  outOfStock: { ...fonts.IBMPlexSansMedium(13), color: colors.INPUT_FAILURE_TEXT },
  price: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
});
