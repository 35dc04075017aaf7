/*
 * Turns a slot into a menu row. A full slot is faded, disabled and loses its icon, and "Slot Full"
 * takes the place of vaccine and price.
 */
import { StyleSheet, View } from 'react-native';
import { SyringSmall } from '@/components/ui/icons/SyringSmall';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { ChooserRow } from './ChooserRow';
import type { Slot } from './records';

/** A slot with its vaccine and price. One that is full cannot be chosen. */
export function SlotRow({ slot, onPress }: { slot: Slot; onPress: () => void }) {
  // Only an explicit false means full; null or undefined leaves the slot open to choose. A price
  // of 0 or none at all is left out, while 780.5 is shown unrounded as "₹ 780.5".
  const isFull = slot.available_for_booking === false;
  return (
    <ChooserRow
      text={slot.session_name || 'Invalid slot session name'}
      isFaded={isFull}
      isDisabled={isFull}
      onPress={onPress}
      icon={!isFull && <SyringSmall style={styles.icon} />}
    >
      <View>
        {isFull && <Text style={styles.detail}>Slot Full</Text>}
        {!isFull && !!slot.vaccine_type && <Text style={styles.detail}>{slot.vaccine_type}</Text>}
        {!isFull && !!slot.selling_price && <Text style={styles.detail}>{` ₹ ${slot.selling_price}`}</Text>}
      </View>
    </ChooserRow>
  );
}

const styles = StyleSheet.create({
  icon: { width: 16, height: 16 },
  detail: { ...fonts.IBMPlexSansMedium(12), textAlign: 'right', color: colors.SHERPA_BLUE },
});
