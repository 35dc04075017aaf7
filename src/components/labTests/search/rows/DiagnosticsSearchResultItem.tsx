/*
 * Shows one found item as a row and joins three sources: the item itself, the cart with a possible
 * order in change, and the prices from the model. The cart state is worked out first, since it
 * decides whether the item is checked against the order. An obstacle then changes the whole row:
 * it fades, does not open, shows the reason and blocks adding. The presses are passed up to the
 * parent, so the row itself changes nothing in the cart.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PackageIcon } from '@/components/ui/icons/PackageIcon';
import { TestsCartIcon } from '@/components/ui/icons/TestsCartIcon';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { TouchArea } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { ItemName } from '../../cards/CardFrame';
import { CashbackRibbon } from '../../cards/CashbackRibbon';
import { ribbonPart } from '../../cards/ribbon';
import { obstacleTo, orderInChange } from '../../orderInChange';
import { cartItemOfFound, pricesOn } from '../model';
import type { FoundTest } from '../types';
import { CartButton } from './CartButton';
import { Contents } from './Contents';
import { PriceColumn } from './PriceColumn';
import { useCartState } from './useCartState';

type DiagnosticsSearchResultItemProps = {
  data: FoundTest;
  /**
   * Passed on to `Contents`, which names the inclusion that matches it.
   */
  searchedString: string;
  showSeparator: boolean;
  onPress: () => void;
  onPressAddToCart: () => void;
  onPressRemoveFromCart: () => void;
};

/** A test or a package that was found, with its price, the way into the cart, and why it cannot join an order. */
export function DiagnosticsSearchResultItem({ data, ...props }: DiagnosticsSearchResultItemProps) {
  const cart = useDiagnosticsCart();
  const state = useCartState(data.diagnostic_item_id);
  // An item that the order already holds is not checked, so its button says that it is added and
  // no reason appears below it. For the others a cart item is built just for this comparison;
  // nothing is put into the cart.
  const obstacle =
    state === diagnostics.alreadyAdded ? undefined : obstacleTo(cartItemOfFound(data), orderInChange(cart));
  // Prices follow the membership held in the cart, and the ribbon width further down uses the same
  // flag.
  const prices = pricesOn(data, cart.paysMemberPrices);
  // Without a ribbon both texts are undefined, which leaves the ribbon out of the row.
  const { leftText, rightText } = prices.ribbon ?? {};
  const name = data.diagnostic_item_name ?? '';
  const type = data.diagnostic_item_itemType;
  // The type is compared in lower case. Whatever is not a test gets the package icon, but with no
  // type at all the tag around the icon is not drawn.
  const TypeIcon = type?.toLowerCase() === 'test' ? TestsCartIcon : PackageIcon;
  const isEnlarged = useIsEnlarged();
  // Read through the hook, so the widths below follow a rotation or a resized window. On a width
  // of 360 the left column may take up to 200, which leaves room for the prices.
  const { width } = useWindowDimensions();
  // One handler for the row and the name. When it is undefined the name becomes plain text, so
  // that it is not offered as a button that does nothing.
  const open = obstacle ? undefined : props.onPress;
  return (
    <>
      {/* It holds a control: to a screen reader and a keyboard the name is the button. */}
      <TouchArea
        testID="searchResult"
        opacity={open ? 0.7 : 0.6}
        onPress={open}
        style={[styles.row, !!obstacle && styles.faded]}
      >
        <View style={styles.top}>
          <View style={[styles.left, { maxWidth: width / 1.8 }]}>
            {open ? (
              <ItemName name={name} onPress={open} />
            ) : (
              <Text numberOfLines={2} style={styles.name}>
                {name}
              </Text>
            )}
            <Contents test={data} searchedString={props.searchedString} />
            {!!data.diagnostic_item_alias_names && (
              <Text {...generateTestID('aliasName')} numberOfLines={1} style={styles.alias}>
                {diagnostics.alsoKnownAs}: {data.diagnostic_item_alias_names}
              </Text>
            )}
          </View>
          <PriceColumn prices={prices} />
        </View>
        <InfoMessage isCard={false} content={obstacle} textStyle={styles.reason} />
        <View style={[styles.bottom, isEnlarged && styles.wrapped]}>
          {!!type && (
            <View style={styles.tag}>
              <TypeIcon style={styles.tagIcon} />
              <Text {...generateTestID(type)} style={styles.tagText}>
                in {nameFormater(`${type}s`)}
              </Text>
            </View>
          )}
          {(leftText || rightText) && (
            <View
              style={[
                styles.ribbon,
                { width: width / ribbonPart(cart.paysMemberPrices, leftText, rightText) },
              ]}
            >
              <CashbackRibbon leftText={leftText} cashbackText={rightText} />
            </View>
          )}
          <CartButton
            name={name}
            state={state}
            isBlocked={Boolean(obstacle)}
            onAdd={props.onPressAddToCart}
            onRemove={props.onPressRemoveFromCart}
          />
        </View>
      </TouchArea>
      {props.showSeparator && <Separator style={styles.line} />}
    </>
  );
}

/**
 * The left column and the ribbon may shrink, so that long texts give way to the price and the
 * button. With enlarged text the bottom line wraps instead, as tag, ribbon and button may no
 * longer fit side by side. The automatic width of the separator lets its margins inset it on both
 * sides.
 */
const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 14 },
  faded: { opacity: 0.6 },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  left: { flexShrink: 1, gap: 2 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  alias: {
    ...fonts.IBMPlexSansRegular(12),
    lineHeight: 17,
    fontStyle: 'italic',
    color: colors.TEXT_LIGHT_BLUE,
  },
  reason: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, opacity: 1 },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wrapped: { flexWrap: 'wrap' },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: colors.LIGHT_GREY_3,
  },
  tagIcon: { width: 14, height: 14 },
  tagText: { ...fonts.IBMPlexSansMedium(11), lineHeight: 20, color: colors.TEXT_LIGHT_BLUE },
  ribbon: { flexShrink: 1 },
  line: { width: 'auto', marginHorizontal: 16 },
});
