/*
 * Draws one item of the cart with its picture, name, quantity, price and discounts. It changes
 * nothing itself: presses go to `changes` for opening, removing and quantities, and to `reminders`
 * for the refill bell, and the result comes back through props. Two conditions limit what can be
 * done, a free product and an unavailable one.
 */
import { StyleSheet, View } from 'react-native';
import { CrossGray } from '@/components/ui/icons/CrossGray';
import { GrayBellIcon } from '@/components/ui/icons/GrayBellIcon';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { OrangeBellIcon } from '@/components/ui/icons/OrangeBellIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { isPrescriptionRequiredForCart } from '@/helpers/pharmacy/shipments';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { ProductPicture } from '../../productCards/ProductPicture';
import { CartItemBadge } from './CartItemBadge';
import { CartItemDiscounts, type CartItemDiscountsProps } from './CartItemDiscounts';
import { CartItemPrice } from './CartItemPrice';
import { CartQuantityButtons } from './CartQuantityButtons';
import { isAvailable, packText } from './model';
import type { ItemChanges } from './useItemChanges';
import type { ItemReminders } from './useItemReminders';

/**
 * The props of the discounts are part of these, so whatever CartItemDiscounts needs has to be
 * given to CartItem as well.
 */
type CartItemProps = CartItemDiscountsProps & { changes: ItemChanges; reminders: ItemReminders };

/** An item of the cart, and what the user can do with it. */
export function CartItem({ changes, reminders, ...discounts }: CartItemProps) {
  // The item is taken out of the rest props rather than listed beside them, because that rest is
  // passed on whole to CartItemDiscounts, item included.
  const { item } = discounts;
  const { name } = item;
  // Used by the area around the picture, the picture itself and the title. The innermost touchable
  // takes a press in React Native, so the picture opens the product once and the bell toggles
  // without opening it.
  const open = () => changes.open(item);
  const pack = packText(item);
  // Turns the row into a column, with the picture, bell and pack text laid out above the name
  // instead of in a narrow strip at its side.
  const isEnlarged = useIsEnlarged();
  // Decides both the colour of the bell and `aria-checked`, so that what is seen and what is read
  // out agree.
  const hasReminder = reminders.isSet(item);
  const Bell = hasReminder ? OrangeBellIcon : GrayBellIcon;
  // A free product has no bell, and its remove and quantity buttons are disabled. An unavailable
  // item is dimmed and its quantity locked, but it can still be opened and, unless it is free,
  // removed. The badge and the discounts lie outside the dimmed row and stay fully visible. The
  // `Boolean` around the discounts matters: with both amounts at 0 the expression would be the
  // number 0, which React Native would try to draw outside a Text.
  return (
    <View testID="cartItem" style={styles.card}>
      <CartItemBadge item={item} />
      <View style={[styles.row, isEnlarged && styles.lines, !isAvailable(item) && viewStyles.disabled]}>
        <TouchArea onPress={open} style={isEnlarged ? styles.above : styles.side}>
          <Touchable
            {...generateTestID('button-imageContainer')}
            accessibilityLabel={`Picture${ifKnown` of ${name}`}`}
            onPress={open}
          >
            <ProductPicture
              product={{ picture: item.thumbnail, needsPrescription: isPrescriptionRequiredForCart([item]) }}
              size={64}
              Icon={MedicineIcon}
            />
          </Touchable>
          {reminders.isOffered && !item.freeProduct && (
            <Touchable
              {...generateTestID('button-bellIcon')}
              role="switch"
              accessibilityLabel={`Refill reminder${ifKnown` for ${name}`}`}
              aria-checked={hasReminder}
              onPress={() => reminders.toggle(item)}
            >
              <Bell style={styles.bell} />
            </Touchable>
          )}
          {!!pack && <Text style={styles.pack}>{pack}</Text>}
        </TouchArea>
        <View style={styles.main}>
          <View style={styles.heading}>
            <Touchable {...generateTestID('button-productTitle')} onPress={open} style={styles.title}>
              <Text style={styles.name}>{name}</Text>
            </Touchable>
            <Touchable
              {...generateTestID('button-delete')}
              accessibilityLabel={`Remove${ifKnown` ${name}`}`}
              aria-disabled={Boolean(item.freeProduct)}
              disabled={Boolean(item.freeProduct)}
              onPress={() => changes.remove(item)}
            >
              <CrossGray style={[styles.cross, !!item.freeProduct && viewStyles.disabled]} />
            </Touchable>
          </View>
          <View style={styles.amounts}>
            <CartQuantityButtons
              name={name ?? ''}
              numberOfItemsInCart={item.quantity ?? 0}
              maxOrderQty={item.maxOrderQty ?? 0}
              changeItemQuantity={(by) => changes.changeQuantity(item, by)}
              disableButtons={Boolean(item.freeProduct) || !isAvailable(item)}
            />
            <CartItemPrice item={item} />
          </View>
        </View>
      </View>
      {Boolean(item.couponDiscountPrice || item.cashback) && <CartItemDiscounts {...discounts} />}
    </View>
  );
}

/**
 * `lines` follows `row` in the style list, so its direction wins when the text is enlarged. The
 * side strip of 72 leaves a little room around the picture of 64.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 12, paddingHorizontal: 12 },
  row: { flexDirection: 'row', gap: 12 },
  lines: { flexDirection: 'column' },
  above: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  side: { width: 72, alignItems: 'center', gap: 4 },
  bell: { width: 22, height: 22, resizeMode: 'contain' },
  pack: { ...fonts.IBMPlexSansRegular(11), textAlign: 'center', color: colors.TEXT_LIGHT_BLUE },
  main: { flex: 1, justifyContent: 'space-between', gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { flex: 1 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  cross: { width: 20, height: 20, resizeMode: 'contain' },
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
});
