import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { Button } from '@/components/ui/Button';
import { Reduction } from '@/components/ui/Reduction';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { getDiscountPercentage, healthCredits, exactRupees, closePercentOff } from '@/helpers/money';
import { belongsToMember } from '@/store/pharmacyCart/slice';
import { CareCashbackBanner } from '../../productCards/CareCashbackBanner';
import { useCashback } from '../../productCards/useCashback';
import { getRoundedOffPrice, isBanned, pricesOf } from '../model';

type BottomStickyComponentProps = {
  details: ProductDetails;
  isInStock?: boolean;
  isBusy: boolean;
  onAddCartItem: () => void;
  onNotifyMeClick: () => void;
};

/** Price and button while those of the page are out of sight. */
export function BottomStickyComponent({ details, isInStock, ...props }: BottomStickyComponentProps) {
  const isMember = useSelector(belongsToMember);
  const isEnlarged = useIsEnlarged();
  const { price, specialPrice, asked } = pricesOf(details);
  const { type_id: type, subcategory: subCategory, sku } = details;
  const cashback = useCashback(asked, { type, subCategory, sku });
  const text = (amount: number) => exactRupees(getRoundedOffPrice(amount, details.type_id));
  const canNotify = isInStock === false && details.type_id !== 'Pharma';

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
        {isMember && cashback > 0 && !isBanned(details) && !isEnlarged && (
          <CareCashbackBanner bannerText={`cashback: ${healthCredits(cashback)}`} />
        )}
      </View>
      {!isBanned(details) && isInStock && (
        <Button
          title="ADD TO CART"
          testID="pinnedAdd"
          disabled={props.isBusy}
          onPress={props.onAddCartItem}
          style={[styles.button, isEnlarged && styles.wide]}
        />
      )}
      {!isBanned(details) && canNotify && (
        <Button
          title="NOTIFY ME"
          isOutlined
          onPress={props.onNotifyMeClick}
          style={[styles.button, isEnlarged && styles.wide]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: 6,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: colors.D4_GRAY,
    backgroundColor: colors.WHITE,
  },
  texts: { flex: 1, minWidth: 140, gap: 2 },
  button: { width: 'auto', paddingHorizontal: 16 },
  wide: { flexGrow: 1 },
  price: { ...fonts.IBMPlexSansBold(15), lineHeight: 20, color: colors.SHERPA_BLUE },
});
