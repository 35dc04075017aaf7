/*
 * Shows the chosen items, their value and the way the refund is paid, and lets the user confirm
 * the return. What to show comes from the route params, while the hook holds the progress of the
 * request and the actions. Confirming leads to a spinner and then to either the failure popup,
 * which leaves the user here to try again, or the success notice, whose closing leaves the screen.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/shared/orders/medicines/Button';
import type { ReturnLineItem, ReviewReturnOrderParams } from '@/components/shared/orders/medicines/returns';
import { CachedImage } from '@/components/ui/CachedImage';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { returns } from '@/config/strings/returns';
import { ifKnown } from '@/helpers/text';
import { Divider } from '../../orders/parts/Divider';
import { itemStyles } from '../parts/itemStyles';
import { thumbnail } from '../parts/thumbnail';
import { FailurePopup } from './FailurePopup';
import { modeOfRefund, valueOf } from './model';
import { SuccessNotice } from './SuccessNotice';
import { useReviewReturnOrder } from './useReviewReturnOrder';

/** All that is about to be sent of a return, and the way to send it. */
export function ReviewReturnOrder() {
  // The route is typed under a local name, only to give `params` its type. They are read without a
  // check, so whoever navigates here has to pass them.
  const { params } = useRoute<RouteProp<{ review: ReviewReturnOrderParams }>>();
  const review = useReviewReturnOrder(params);
  // The list takes the free height, which keeps the confirm button below it however many items
  // there are. Items are keyed by SKU, so a SKU must occur only once in `selectedOrders`.
  return (
    <View style={viewStyles.container}>
      <Header title={returns.review_return_order} leftIcon="backArrow" onPressLeftIcon={review.goBack} />
      <Text style={styles.band}>{returns.review_return_items_text}</Text>
      <Text style={styles.line}>{`${returns.mode_of_refund} ${modeOfRefund(params)}`}</Text>
      <SectionTitleHeader title={returns.selected_item_details} />
      <Divider />
      <ScrollView bounces={false} style={styles.list}>
        {params.selectedOrders.map((item) => (
          <ItemRow key={item.medicineSku} item={item} />
        ))}
      </ScrollView>
      <Button title={returns.confirm} onPress={review.confirm} style={styles.button} />
      <Spinner visible={review.isBusy} />
      {review.hasFailed && <FailurePopup onClose={review.closeFailure} />}
      {review.isFiled && <SuccessNotice filedBefore={review.filedBefore} onClose={review.leave} />}
    </View>
  );
}

/**
 * The value shown comes from the same `valueOf` that fills the request, so both agree. As a
 * template tag, `ifKnown` receives the reason itself, not text with "undefined" in it. The photo
 * count is compared with 0 because a bare 0 would be rendered as text outside a `Text`, which
 * React Native rejects.
 */
const ItemRow = ({ item }: { item: ReturnLineItem }) => (
  <View style={itemStyles.card}>
    <Text style={itemStyles.name}>{item.medicineName}</Text>
    <Text style={itemStyles.text}>{`QTY : ${item.selectedQuantity}`}</Text>
    <Text style={itemStyles.text}>{`Return Value : ₹${valueOf(item)}`}</Text>
    <Text style={itemStyles.text}>{ifKnown`Return Reason :${item.selectedReason?.reason}`}</Text>
    {item.images.length > 0 && (
      <View style={styles.photos}>
        {item.images.map((uri) => (
          <CachedImage key={uri} source={{ uri }} resizeMode="cover" style={thumbnail.frame} />
        ))}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  band: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 19,
    padding: 20,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.WHITE,
  },
  line: { ...fonts.IBMPlexSansSemiBold(14), marginTop: 16, marginHorizontal: 20, color: colors.SHERPA_BLUE },
  list: { flex: 1 },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: { alignSelf: 'stretch', width: 'auto', margin: 20 },
});
