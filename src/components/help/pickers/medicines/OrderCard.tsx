/*
 * Draws one order of medicines as a card with its number, title, date, progress line and status.
 * What it shows is worked out by the helpers in model and titles, and presses go to the callbacks
 * of the parent. The card as a whole and its HELP button both lead to help, the title opens the
 * order, and CANCEL works only for an order whose status allows it.
 */
import { StyleSheet, View } from 'react-native';
import type { ListedOrder } from '@/components/shared/orders/medicines/order';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { general } from '@/config/strings/general';
import { getOrderStatusText } from '@/helpers/orderStatus';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { mayBeCancelled, numberOf, progressOf } from './model';
import { getFormattedTime, getOrderTitle } from './titles';
import { OrderProgress } from './OrderProgress';

const HELP = general.help.toUpperCase();
const CANCEL = general.cancel.toUpperCase();

/**
 * The card keeps no state and does not navigate; the parent binds the order into the callbacks.
 */
type OrderCardProps = {
  orderDetail: ListedOrder;
  onPress: () => void;
  onPressCancel: () => void;
  onPressHelp: () => void;
};

/** An order of medicines that the user may need help with. */
export function OrderCard({ orderDetail: order, onPress, onPressCancel, onPressHelp }: OrderCardProps) {
  // Serves as a text of its own and as a part of the accessibility labels, where it tells the
  // buttons of several cards apart, as in "HELP, #123".
  const number = ifKnown`#${numberOf(order)}`;
  const title = getOrderTitle(order);
  // Either a number of quarters or one of the words "failed" and "finished". It feeds the progress
  // line, and "failed" also turns the status text red.
  const progress = progressOf(order);
  // Used three times on the CANCEL button, which stays visible when cancelling is not possible: it
  // is announced as disabled, its handler does nothing and it gets the disabled style. Keep the
  // three in step.
  const isCancellable = mayBeCancelled(order);
  // The title and the buttons lie inside the touchable card and have their own handlers, so a tap
  // on the title opens the order instead of help.
  return (
    <TouchArea
      {...generateTestID('button-orderCard')}
      // Screen readers find the button "HELP" on the card, which does the same.
      onPress={onPressHelp}
      style={styles.card}
    >
      <MedicineIcon />
      <View style={styles.texts}>
        <Text style={styles.text}>{number}</Text>
        <Touchable
          {...generateTestID('button-orderTitle')}
          accessibilityLabel={[title, number].filter(Boolean).join(', ')}
          onPress={onPress}
        >
          <Text numberOfLines={1} ellipsizeMode="middle" style={styles.title}>
            {title}
          </Text>
        </Touchable>
        {!!order.createdDate && (
          <Text style={styles.text}>{ifKnown`Ordered on: ${getFormattedTime(order.createdDate)}`}</Text>
        )}
        <OrderProgress progress={progress} />
        <View style={styles.row}>
          <Text style={[styles.text, styles.status]}>
            {'Order status: '}
            <Text style={progress === 'failed' && styles.failed}>
              {getOrderStatusText(order.currentStatus)}
            </Text>
          </Text>
          <TextButton
            title={HELP}
            testID="orderHelp"
            accessibilityLabel={`${HELP}${ifKnown`, ${number}`}`}
            onPress={onPressHelp}
          />
          <View style={styles.divider} />
          <TextButton
            title={CANCEL}
            testID="orderCancel"
            accessibilityLabel={`${CANCEL}${ifKnown`, ${number}`}`}
            aria-disabled={!isCancellable}
            onPress={isCancellable ? onPressCancel : () => {}}
            style={!isCancellable && viewStyles.disabled}
          />
        </View>
      </View>
    </TouchArea>
  );
}

/**
 * The texts take the width that the icon leaves, so a long title is cut in the middle instead of
 * widening the card. In the last row the status takes the spare width and pushes the buttons to
 * the right.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flexDirection: 'row', gap: 12, marginVertical: 8, padding: 16 },
  texts: { flex: 1, gap: 2 },
  title: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 2 },
  status: { flex: 1 },
  failed: { color: colors.DEEP_RED },
  divider: { width: 1, height: 16, backgroundColor: colors.D4_GRAY },
});
