/*
 * Shows a product with those bought along with it, each with a checkbox, and one button that puts
 * the ticked ones in the cart. The useBundle hook holds the state: which items are ticked, whether
 * they have been added and whether the button is off. The rows only display that state and report
 * presses back to it. The total and the button's words are worked out from the ticked items on
 * every render.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { Reduction } from '@/components/ui/Reduction';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { exactRupees } from '@/helpers/money';
import { getBannerImageUrl } from '@/helpers/pharmacy/images';
import { generateTestID } from '@/helpers/testId';
import { PharmaButton } from '../../cart/shared/PharmaButton';
import type { BundleItem } from '../related/useBoughtTogether';
import { addText, bundlePrices, totalOf } from './model';
import { useBundle } from './useBundle';

type FrequentlyBoughtTogetherProps = { items: readonly BundleItem[]; onAdded: () => void };

/** The product and what others buy with it, to be taken in one step. */
export function FrequentlyBoughtTogether({ items, onAdded }: FrequentlyBoughtTogetherProps) {
  const bundle = useBundle(items, onAdded);
  // Only ticked items count, so the total follows each press; with none ticked it is 0 and the
  // price block is left out.
  const total = totalOf(bundle.ticked);
  // The plus goes before every item but the first, so three items have two between them. The void
  // in front of bundle.add() says that its result is deliberately not waited for.
  return (
    <View style={styles.section}>
      <SectionName leftText="Frequently bought together" isInside />
      {items.map((item, at) => (
        <View key={item.sku}>
          {at > 0 && (
            <View style={styles.between}>
              <Text style={styles.plus}>+</Text>
            </View>
          )}
          <Item item={item} isTicked={bundle.isTicked(item)} onPress={() => bundle.toggle(item)} />
        </View>
      ))}
      <View style={styles.foot}>
        {total > 0 && (
          <View>
            <Text style={styles.small}>Total Price</Text>
            <Text style={styles.total}>{exactRupees(total)}</Text>
          </View>
        )}
        <PharmaButton
          buttonText={addText(bundle.ticked.length, bundle.isAdded)}
          testID="addBundle"
          isDisabled={bundle.isOff}
          onButtonClick={() => void bundle.add()}
          buttonStyle={styles.add}
        />
      </View>
    </View>
  );
}

type ItemProps = { item: BundleItem; isTicked: boolean; onPress: () => void };

/**
 * Keeps no tick of its own, so the box can change only when the parent passes a new isTicked.
 * Picture and box share one touch area, which carries the item's name and the checkbox role for
 * screen readers.
 */
function Item({ item, isTicked, onPress }: ItemProps) {
  // The listPrice is there only when a discount is worth showing, so its absence also drops the
  // space and the Reduction.
  const prices = bundlePrices(item);
  // The picture is asked for at the width of the window, cut to a whole number as that width can
  // be fractional: 411.4 gives imwidth=411. The hook renders the row again when the window changes
  // size.
  const { width } = useWindowDimensions();
  const Box = isTicked ? CheckBoxFilled : CheckBox;
  return (
    <View style={styles.item}>
      <Touchable
        {...generateTestID(`button-bundle-${item.sku}`)}
        accessibilityLabel={item.name}
        role="checkbox"
        aria-checked={isTicked}
        onPress={onPress}
        style={styles.choice}
      >
        <Box style={styles.box} />
        {!!item.image && (
          <CachedImage
            source={{ uri: `${getBannerImageUrl(item.image)}?imwidth=${Math.floor(width)}` }}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
      </Touchable>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {item.name}
        </Text>
        <Text style={styles.name}>
          {prices.price}
          {!!prices.listPrice && ' '}
          {!!prices.listPrice && <Reduction from={prices.listPrice} discount={prices.discount} />}
        </Text>
      </View>
    </View>
  );
}

/**
 * The plus is taller than its 1 high container and spills over the dashed line, and its white
 * background makes the gap in the dashes. The automatic left margin keeps the button on the right
 * even when no total stands beside it, where space-between alone would put it at the start.
 */
const styles = StyleSheet.create({
  section: { gap: 10, padding: 16 },
  total: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  between: {
    height: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 14,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.D4_GRAY,
  },
  plus: {
    ...fonts.IBMPlexSansBold(16),
    paddingHorizontal: 8,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.WHITE,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  box: { width: 20, height: 20, resizeMode: 'contain' },
  picture: { width: 56, height: 56 },
  texts: { flex: 1, gap: 4 },
  name: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  small: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  add: { marginLeft: 'auto' },
});
