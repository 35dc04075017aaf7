/*
 * Heads the columns of an item list with name and price, set at opposite edges so that they line
 * up with rows laid out in the same way.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';

export const ItemHeads = () => (
  <View style={styles.row}>
    <Text style={styles.text}>{diagnosticsOrders.itemName}</Text>
    <Text style={styles.text}>{diagnosticsOrders.itemPrice}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { ...fonts.IBMPlexSansSemiBold(11), lineHeight: 16, color: colors.BLUE_BAYOUX },
});
