import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { PromoCashback } from '@/components/ui/icons/PromoCashback';
import { common } from '@/config/strings/common';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';

type RetentionOfferProps = { onCancel: () => void; onBack: () => void };

/** Says what the user loses with the order. */
export const RetentionOffer = ({ onCancel, onBack }: RetentionOfferProps) => (
  <View style={styles.offer}>
    <PromoCashback />
    <View style={styles.ways}>
      <Button title={diagnosticsOrders.proceedToCancel} isOutlined onPress={onCancel} style={styles.button} />
      <Button title={common.goBack} onPress={onBack} style={styles.button} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  offer: { alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  ways: { flexDirection: 'row', gap: 12, width: '100%' },
  button: { flex: 1, width: undefined },
});
