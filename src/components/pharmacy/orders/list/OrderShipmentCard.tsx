/*
 * Shows one shipment as a card: when it was created, its title, the expected delivery, pictures of
 * its items and its status. The texts, colours and pictures are worked out from the order by the
 * shared model, and the card leaves out the parts that have nothing to show. Whether the order can
 * be ordered again turns the last button from tracking into re-ordering. The card holds no state;
 * presses go to the callbacks of its owner.
 */
import { StyleSheet, View } from 'react-native';
import {
  createdText,
  expectedDelivery,
  moodOf,
  picturesOf,
  titleOf,
  type ShownOrder,
} from '@/components/shared/orders/medicines/model';
import { canBeReOrdered } from '@/components/shared/orders/medicines/order';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { getOrderStatusText } from '@/helpers/orderStatus';
import { getBannerImageUrl } from '@/helpers/pharmacy/images';
import { generateTestID } from '@/helpers/testId';
import { capitalizeWords, ifKnown } from '@/helpers/text';
import { ItemPicture } from '../parts/ItemPicture';

/**
 * The first callback serves two places, a press on the card itself and the tracking button, so a
 * change to it affects both.
 */
type OrderShipmentCardProps = {
  orderDetails: ShownOrder;
  trackOrderClick: () => void;
  orderDetailsClick: () => void;
  onReOrder: () => void;
};

/** One shipment of an order, and how far it has come. */
export function OrderShipmentCard({ orderDetails: order, ...actions }: OrderShipmentCardProps) {
  const created = createdText(order);
  // `text` also goes into the spoken labels of both buttons, which tells the cards apart for
  // somebody who hears a list of them.
  const { label, text } = titleOf(order);
  // An empty result leaves out the whole line, its caption included.
  const expected = expectedDelivery(order);
  // `more` counts the items beyond the pictures: 2 shows as `+2` in a box of its own, and 0 shows
  // no box. An entry of `thumbnails` can be empty and still keeps its box, so it is passed on
  // unresolved with the icon beside it. Such entries can repeat, which is why the position serves
  // as the key.
  const { thumbnails, more } = picturesOf(order);
  // One flag sets the test id, the spoken label, the action and the visible text of the last
  // button. They have to change together, or the button would say one thing and do another.
  const isEnded = canBeReOrdered(order);
  // Shared by both rows that pair a text with a button. When nothing is enlarged the second entry
  // is `false`, which React Native skips in a list of styles; otherwise the button may wrap below
  // the text. The hook stands in a plain expression and so runs on every render.
  const row = [styles.row, useIsEnlarged() && styles.wrapped];
  return (
    <TouchArea
      {...generateTestID('button-orderInfo')}
      // For screen readers and keyboards the buttons in the card lead the same way.
      onPress={actions.trackOrderClick}
      style={styles.card}
    >
      {!!created && <Labelled label="ORDER CREATED" text={created} />}
      <View style={row}>
        <Labelled label={label} text={text} />
        <Touchable
          {...generateTestID('button-orderDetails')}
          accessibilityLabel={`Order Details${ifKnown` of ${text}`}`}
          onPress={actions.orderDetailsClick}
        >
          <Text style={styles.action}>Order Details</Text>
        </Touchable>
      </View>
      {!!expected && (
        <Text style={styles.expected}>
          Expected delivery<Text style={styles.strong}>{expected}</Text>
        </Text>
      )}
      {thumbnails.length > 0 && (
        <View style={styles.pictures}>
          {thumbnails.map((thumbnail, at) => (
            <View key={at} style={styles.box}>
              <ItemPicture uri={thumbnail && getBannerImageUrl(thumbnail)} size={40} Icon={MedicineIcon} />
            </View>
          ))}
          {more > 0 && (
            <View style={styles.box}>
              <Text style={styles.strong}>+{more}</Text>
            </View>
          )}
        </View>
      )}
      <View style={row}>
        <Text style={[styles.status, styles[moodOf(order)]]}>
          {capitalizeWords(getOrderStatusText(order.currentStatus))}
        </Text>
        <Touchable
          {...generateTestID(isEnded ? 'button-reOrder' : 'button-trackOrder')}
          accessibilityLabel={`${isEnded ? 'RE-ORDER' : 'TRACK ORDER'} ${text}`}
          onPress={isEnded ? actions.onReOrder : actions.trackOrderClick}
        >
          <Text style={styles.action}>{isEnded ? 'RE-ORDER' : 'TRACK ORDER'}</Text>
        </Touchable>
      </View>
    </TouchArea>
  );
}

/**
 * A title may come without a label; its text then stands alone, with no empty line above it.
 */
const Labelled = ({ label, text }: { label?: string; text: string }) => (
  <View style={styles.labelled}>
    {!!label && <Text style={styles.label}>{label}</Text>}
    <Text style={styles.strong}>{text}</Text>
  </View>
);

/**
 * `plain`, `good` and `bad` are looked up by what `moodOf` returns, so these names can't be
 * changed here alone. `labelled` and `status` may shrink, which lets a long text break into lines
 * and leaves the button beside it its room. A box of 48 around a picture of 40 leaves 4 on each
 * side, 1 of it for the border.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: 14 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  wrapped: { flexWrap: 'wrap' },
  labelled: { flexShrink: 1, gap: 2 },
  label: { ...fonts.IBMPlexSansMedium(11), letterSpacing: 0.3, color: colors.TEXT_LIGHT_BLUE },
  strong: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  expected: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  pictures: { flexDirection: 'row', gap: 8 },
  box: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.D4_GRAY,
  },
  status: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 19 },
  plain: { color: colors.SHERPA_BLUE_FOR_ORDER_SUMMARY },
  good: { color: colors.INPUT_BORDER_SUCCESS },
  bad: { color: colors.INPUT_FAILURE_TEXT },
  action: { ...fonts.IBMPlexSansBold(14), color: colors.TANGERINE_YELLOW },
});
