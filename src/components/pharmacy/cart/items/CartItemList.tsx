/*
 * Lays out the cart's lines grouped by shipment, for two screens that share the grouping and the
 * header. On the cart each line is a CartItem that can be changed, with notes above and reminders
 * and free delivery below; on the review it is a plain ReviewCartItem. Everything shown comes from
 * the server's cart in the store. Changes and reminders are set up once here and handed down, so
 * the lines work with the same ones.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import type { CartItemListProps } from '../sections';
import { arrivalText } from '../shared/arrival';
import { CartItem } from './CartItem';
import { CartNotes } from './CartNotes';
import { FreeDelivery } from './FreeDelivery';
import { keyOf, shipmentsOf } from './model';
import { ReviewCartItem } from './ReviewCartItem';
import { useItemChanges } from './useItemChanges';
import { useItemReminders } from './useItemReminders';
import { WhatsappReminders } from './WhatsappReminders';

/** What the cart holds, as it will arrive: to be changed in the cart, to be read on the review. */
export function CartItemList(props: CartItemListProps) {
  const isCart = props.screen === 'cart';
  const cart = useSelector(pharmacyCartSelector);
  // Hooks have to run in the same order on each render, so both are called on the review too,
  // where their results go unused.
  const changes = useItemChanges();
  const reminders = useItemReminders();
  // Null until the server's cart is there; the header then counts 0. It counts lines, not units:
  // three packs of one product are one item.
  const items = cart.serverCartItems ?? [];
  const { coupon, valid } = cart.cartCoupon ?? {};
  // Spread into CartItem below. Membership cashback needs both the caller's flag and a
  // subscription applied to this cart, and a coupon counts only once it is valid.
  const discounts = {
    isOrvanaCart: Boolean(props.isOrvanaCart && cart.cartSubscriptionDetails?.subscriptionApplied),
    isCouponAppliedToCart: Boolean(coupon && valid),
    couponName: coupon ?? '',
  };
  // Shipment numbers start at 1, so `number &&` does not print a stray 0. Groups without a number,
  // the missing items and those of no shipment, take their index as key to stay distinct.
  return (
    <View style={styles.section}>
      <SectionHeader
        leftText={pharmacyStrings.itemsInYourCart.replace('{number}', String(items.length))}
        isInside
      />
      {isCart && <CartNotes membershipPlans={props.membershipPlans} />}
      {shipmentsOf(items, cart.noOfShipments).map(({ items: lines, number, tat }, index) => (
        <View key={number ?? `other ${index}`} style={isCart && styles.box}>
          {number && (
            <View style={[styles.shipment, !isCart && styles.wide]}>
              <Text style={styles.number}>{`${pharmacyStrings.shipment} ${number}`}</Text>
              {!!tat && <Text style={styles.arrival}>{arrivalText(tat)}</Text>}
            </View>
          )}
          {lines.map((item) =>
            isCart ? (
              <CartItem key={keyOf(item)} {...{ item, changes, reminders }} {...discounts} />
            ) : (
              <ReviewCartItem key={keyOf(item)} item={item} />
            ),
          )}
        </View>
      ))}
      {isCart && (
        <>
          <WhatsappReminders
            reminders={reminders}
            showConfigureOverlay={props.showConfigureOverlay}
            setShowConfigureOverlay={props.setShowConfigureOverlay}
          />
          <FreeDelivery />
        </>
      )}
    </View>
  );
}

/**
 * `wide` undoes the section's padding of 16 with a margin of -16, so that on the review, where no
 * box surrounds a shipment, its heading reaches the edges.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, gap: 8 },
  box: {
    gap: 8,
    overflow: 'hidden',
    borderRadius: 5,
    borderWidth: 1,
    borderColor: pharmaColors.defaultBorderColor,
    backgroundColor: colors.WHITE,
  },
  shipment: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    backgroundColor: pharmaColors.lightBlueBackground,
  },
  wide: { marginHorizontal: -16, paddingHorizontal: 16 },
  number: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  arrival: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
});
