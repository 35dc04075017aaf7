/*
 * Lists the medicines of an order that cannot go back, faded, beneath a note and a link to the
 * return policy. It only displays what it is given; opening the policy is left to the caller. The
 * name and the ordered quantity are all that is shown of a line.
 */
import { StyleSheet, View } from 'react-native';
import type { ReturnableLine } from '@/components/shared/orders/medicines/returns';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { returns } from '@/config/strings/returns';
import { ifKnown } from '@/helpers/text';
import { itemStyles } from '../parts/itemStyles';

type NonReturnableItemListProps = { items: readonly ReturnableLine[]; onReturnPolicyPress: () => void };

export function NonReturnableItemList({ items, onReturnPolicyPress }: NonReturnableItemListProps) {
  // Without this the heading and the policy link would stand above an empty list when everything
  // in the order can be returned.
  if (!items.length) return null;
  return (
    <View style={styles.section}>
      <Text style={styles.note}>NOTE :</Text>
      <View style={styles.row}>
        <Text style={[itemStyles.text, styles.fill]}>{returns.non_returnable_items}</Text>
        <TextButton title={returns.return_policy} role="link" onPress={onReturnPolicyPress} />
      </View>
      {items.map(({ medicineSku, medicineName, quantity }) => (
        <View key={medicineSku} style={styles.item}>
          <Text style={itemStyles.text}>{medicineName}</Text>
          <Text style={itemStyles.text}>{ifKnown`QTY : ${quantity}`}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The opacity of 0.4 belongs to the item boxes alone, so the note and the policy link above them
 * keep their full strength.
 */
const styles = StyleSheet.create({
  section: { gap: 10, margin: 20, marginTop: 24 },
  note: { ...fonts.IBMPlexSansBold(13), color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  item: {
    gap: 6,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.SHERPA_BLUE,
    opacity: 0.4,
  },
});
