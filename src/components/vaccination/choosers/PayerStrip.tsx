/*
 * Shows two radio buttons for who pays and keeps no state: isRetail false marks the corporate one,
 * true the self-paid one. Each press reports a fixed value, not a toggle, so a repeated press does
 * no harm to a parent that ignores equal values.
 */
import { StyleSheet, View } from 'react-native';
import { RadioSelectionItem } from '@/components/ui/RadioSelectionItem';

type PayerStripProps = { isRetail: boolean; onRetailChanged: (isRetail: boolean) => void };

/** Whether the employer pays. */
export const PayerStrip = ({ isRetail, onRetailChanged }: PayerStripProps) => (
  <View role="radiogroup" aria-label="Payer" style={styles.strip}>
    <RadioSelectionItem
      title="Corporate Sponsored"
      isSelected={!isRetail}
      hideSeparator
      onPress={() => onRetailChanged(false)}
    />
    <RadioSelectionItem
      title="Pay By Self"
      isSelected={isRetail}
      hideSeparator
      onPress={() => onRetailChanged(true)}
    />
  </View>
);

const styles = StyleSheet.create({ strip: { gap: 12, marginVertical: 12 } });
