/*
 * Renders a bar with a product's price and one button at most, pinned to the top of its parent.
 * Prices come from the product's details, the cashback from a hook and membership from the cart
 * slice. Stock and product type then decide between adding, notifying and no button.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { closePercentOff, exactRupees, getDiscountPercentage } from '@/helpers/money';
import { belongsToMember } from '@/store/pharmacyCart/slice';
import { CareCashbackBanner } from '../../productCards/CareCashbackBanner';
import { useCashback } from '../../productCards/useCashback';
import { getRoundedOffPrice, isBanned, pricesOf } from '../model';
import { PharmaButton } from '../../cart/shared/PharmaButton';

type BottomStickyComponentProps = {
  details: ProductDetails;
  /**
   * Undefined while the stock is unknown, in which case neither button is shown.
   */
  isInStock?: boolean;
  isBusy: boolean;
  onAddCartItem: () => void;
  onNotifyMeClick: () => void;
};

/** Price and button, over the top of the page while its own are out of sight. */
export function BottomStickyComponent({ details, isInStock, ...props }: BottomStickyComponentProps) {
  // Only members see the cashback, and only if it is above zero.
  const isMember = useSelector(belongsToMember);
  const { price, specialPrice, asked } = pricesOf(details);
  const { type_id: type, subcategory: subCategory, sku } = details;
  // Worked out from the asked price and taken off it one to one below: 200 asked with a cashback
  // of 10 gives an effective price of 190.
  const cashback = useCashback(asked, { type, subCategory, sku });
  // The rounding depends on the product type, so both prices go through this one function to stay
  // comparable.
  const text = (amount: number) => exactRupees(getRoundedOffPrice(amount, details.type_id));
  // Must be false and not just unset. Pharma products are left out, so when out of stock they have
  // no button here; the page has a dialog of its own for them.
  const canNotify = isInStock === false && details.type_id !== 'Pharma';

  // Without a special price, or with one of 0, the MRP stands alone and no reduction is worked
  // out.
  return (
    <View style={styles.bar}>
      <View style={styles.texts}>
        {specialPrice ? (
          <Text style={styles.price}>
            {text(specialPrice)}
            {'  '}
            <Reduction
              from={`MRP ${text(price)}`}
              discount={closePercentOff(getDiscountPercentage(price, specialPrice))}
            />
          </Text>
        ) : (
          <Text style={styles.price}>{`MRP: ${text(price)}`}</Text>
        )}
        {isMember && cashback > 0 && (
          <>
            <CareCashbackBanner bannerText={`cashback: ${cashback} HCs`} />
            <Text style={styles.small}>
              Effective price for you
              <Text style={styles.bold}>{` ${exactRupees(asked - cashback)}`}</Text>
            </Text>
          </>
        )}
      </View>
      {!isBanned(details) && isInStock && (
        <PharmaButton
          buttonText="ADD TO CART"
          testID="pinnedAdd"
          isDisabled={props.isBusy}
          onButtonClick={props.onAddCartItem}
        />
      )}
      {!isBanned(details) && canNotify && (
        <PharmaButton buttonText="NOTIFY ME" isOutlined onButtonClick={props.onNotifyMeClick} />
      )}
    </View>
  );
}

/**
 * The texts keep at least 140 in width, so on a narrow screen the button wraps onto a second row
 * and does not squeeze the price.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: 6,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: colors.D4_GRAY,
    backgroundColor: colors.WHITE,
  },
  texts: { flex: 1, minWidth: 140, gap: 2 },
  small: { ...fonts.IBMPlexSansRegular(11), color: colors.TEXT_LIGHT_BLUE },
  bold: { ...fonts.IBMPlexSansBold(12), color: colors.SHERPA_BLUE },
  price: { ...fonts.IBMPlexSansBold(15), lineHeight: 20, color: colors.SHERPA_BLUE },
});
