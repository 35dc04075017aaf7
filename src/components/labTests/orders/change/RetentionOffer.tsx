/*
 * Stands between the wish to cancel and the question for the reason, showing the cashback picture
 * with a way on and a way back. It decides nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { PromoCashback } from '@/components/ui/icons/PromoCashback';
import { TextButton } from '@/components/ui/TextButton';
import { common } from '@/config/strings/common';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';

/**
 * Neither of these cancels the order: in `OrderChangeSheets` the first leads to the reasons and
 * the second back to the options.
 */
type RetentionOfferProps = { onCancel: () => void; onBack: () => void };

/** Says what the user loses with the order. */
export const RetentionOffer = ({ onCancel, onBack }: RetentionOfferProps) => (
  <View style={styles.offer}>
    <PromoCashback />
    <View style={styles.ways}>
      <TextButton
        title={diagnosticsOrders.proceedToCancel}
        testID="proceedToCancel"
        onPress={onCancel}
        style={styles.link}
      />
      <Button title={common.goBack} onPress={onBack} style={styles.back} />
    </View>
  </View>
);

/**
 * The back button keeps 45% of the row, and the link gives way when its label is long.
 */
const styles = StyleSheet.create({
  offer: { alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  ways: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    width: '100%',
  },
  link: { flexShrink: 1 },
  back: { width: '45%' },
});
