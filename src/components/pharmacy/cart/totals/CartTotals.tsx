/*
 * Lists the lines of the bill and, under a separator, the amount to pay. totalLines decides which
 * lines exist, their order and their text, from the cart in the store, the address state and the
 * health credits used. A line that carries an action becomes a button, and the action's name picks
 * the handler from the props. The final amount is not summed from the lines: it comes from
 * useCartPayment.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { News } from '@/components/ui/News';
import { OldPrice } from '@/components/ui/OldPrice';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useCartPayment } from '../shared/useCartPayment';
import { totalLines, type TotalLine } from './model';
import { useCartPlace } from './useCartPlace';

type CartTotalsProps = {
  /**
   * Only the cart page offers the buttons for a coupon and an address; elsewhere totalLines
   * returns plain values.
   */
  isCartScreen: boolean;
  isOrvanaCart?: boolean;
  onPressApplyCoupon?: () => void;
  onPressAddAddress?: () => void;
};

/** From the list prices to the amount to pay. */
export function CartTotals(props: CartTotalsProps) {
  const { isCartScreen, isOrvanaCart = false } = props;
  const cart = useSelector(pharmacyCartSelector);
  const { healthCreditsUsed, amountToPay } = useCartPayment();
  const { hasAddress } = useCartPlace();
  // The keys must match the action names of TotalLine, since the lookup below goes by them. A
  // handler that was not passed leaves its button without effect.
  const handlers = { applyCoupon: props.onPressApplyCoupon, addAddress: props.onPressAddAddress };
  const lines = totalLines(cart, { isCartScreen, hasAddress, isOrvanaCart, healthCreditsUsed });

  // Lines are keyed by label, so a line keeps its identity when others, such as the coupon, come
  // or go above it.
  return (
    <View style={styles.card}>
      {lines.map((line) => (
        <Line key={line.label} line={line} onPress={line.action && handlers[line.action]} />
      ))}
      <Separator />
      <News role="status" testID="toPay" style={styles.row}>
        <Text style={styles.total}>To Pay</Text>
        <Text style={styles.total}>{rupees(amountToPay)}</Text>
      </News>
    </View>
  );
}

/**
 * With an action the value is the button's text, and the old price and the saving colour are not
 * drawn. Otherwise the old price, if there is one, stands before the value, as in a struck-through
 * ₹49 followed by FREE.
 */
function Line({ line, onPress }: { line: TotalLine; onPress?: () => void }) {
  const { label, note, before, value, isSaving, action } = line;
  return (
    <View style={styles.row}>
      <View style={styles.labels}>
        <Text style={styles.text}>{label}</Text>
        {note && <Text style={styles.note}>{note}</Text>}
      </View>
      {action ? (
        <Touchable {...generateTestID(`button-${action}`)} onPress={onPress}>
          <Text style={styles.action}>{value}</Text>
        </Touchable>
      ) : (
        <Text style={[styles.text, isSaving && styles.saving]}>
          {before && <OldPrice style={styles.before}>{before}</OldPrice>}
          {before && ' '}
          {value}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: 16, marginVertical: 14 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  labels: { flexShrink: 1, gap: 2 },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: pharmaColors.defaultText },
  note: { ...fonts.IBMPlexSansRegular(11), lineHeight: 15, color: colors.TEXT_LIGHT_BLUE },
  before: { color: colors.TEXT_LIGHT_BLUE },
  saving: { color: colors.APP_GREEN },
  action: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: pharmaColors.defaultButtonColor },
  total: { ...fonts.IBMPlexSansBold(15), lineHeight: 20, color: pharmaColors.defaultText },
});
