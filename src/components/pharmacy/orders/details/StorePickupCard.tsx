/*
 * Shows what a user can do before fetching an order from a store. The alert is left to the parent
 * through `onAlert`, while the call is made here by handing a `tel:` link to the phone.
 */
import { Linking, StyleSheet, View } from 'react-native';
import { storeOf, type Order } from '@/components/shared/orders/medicines/order';
import { Button } from '@/components/ui/Button';
import { NotifySymbolGreen } from '@/components/ui/icons/NotifySymbolGreen';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** For users who fetch their order: a word to the store before they come, or a call. */
export function StorePickupCard({ order, onAlert }: { order: Order; onAlert: () => void }) {
  // Without a phone number both the contact line and the call button are left out, so no empty
  // `tel:` link can be opened.
  const { phone } = storeOf(order);
  // The alert button goes once the order carries `alertStore`. `openURL` rejects where nothing can
  // handle the link, as on a tablet without a dialler; the empty catch keeps that from becoming an
  // unhandled rejection.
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
      <View style={[styles.row, styles.buttons]}>
        {!order.alertStore && <Button title="ALERT THE STORE" onPress={onAlert} style={styles.button} />}
        {!!phone && (
          <Button
            title="CALL THE STORE"
            onPress={() => void Linking.openURL(`tel:${phone}`).catch(() => {})}
            style={styles.button}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `buttons` is laid over `row` and pushes its content to the end, which matters when just one of
 * the two buttons shows.
 */
const styles = StyleSheet.create({
  // The card never scrolls away, so it is kept small.
  card: { gap: 8, paddingHorizontal: 20, paddingVertical: 12, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  buttons: { justifyContent: 'flex-end' },
  button: { width: '48%' },
});
