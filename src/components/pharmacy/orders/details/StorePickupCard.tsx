import { Linking, StyleSheet, View } from 'react-native';
import { storeOf, type Order } from '@/components/shared/orders/medicines/order';
import { Button } from '@/components/ui/Button';
import { NotifySymbolGreen } from '@/components/ui/icons/NotifySymbolGreen';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

/** For users who fetch their order: what the store has to know before they come. */
export function StorePickupNote({ order }: { order: Order }) {
  const { phone } = storeOf(order);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <NotifySymbolGreen />
        <Text role="heading" aria-level={2} style={styles.title}>
          NOTIFY STORE
        </Text>
      </View>
      <Text style={styles.text}>
        Kindly alert the store 10 minutes before you are about to reach, so that we can keep the items ready!
      </Text>
      {!!phone && <Text style={styles.text}>Stores Contact No. : {phone}</Text>}
    </View>
  );
}

/** A word to the store, or a call. */
export function StorePickupBar({ order, onAlert }: { order: Order; onAlert: () => void }) {
  const { phone } = storeOf(order);
  if (order.alertStore && !phone) return null;
  return (
    <View style={styles.bar}>
      {!order.alertStore && <Button title="ALERT THE STORE" onPress={onAlert} style={styles.button} />}
      {!!phone && (
        <Button
          title="CALL THE STORE"
          isOutlined={!order.alertStore}
          onPress={() => void Linking.openURL(`tel:${phone}`).catch(() => {})}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, marginTop: 16, marginHorizontal: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.WHITE,
  },
  button: { flex: 1, width: 'auto' },
});
