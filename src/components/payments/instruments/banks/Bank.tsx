/*
 * Draws one bank as a radio row, with a warning beneath it when its outage status calls for one.
 * The status comes from the entry's own outage_status field, and the selection from the parent,
 * which learns of a press through onPressBank. The row holds no state, so its tick moves only when
 * the parent passes another selectedBank.
 */
import { StyleSheet, View } from 'react-native';
import type { PaymentMethod } from '@/components/shared/payment/types';
import { AlertRed } from '@/components/ui/icons/AlertRed';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { YellowTickIcon } from '@/components/ui/icons/YellowTickIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { OUTAGE_STATUS } from '@/config/tables/paymentMethods';
import { generateTestID } from '@/helpers/testId';

/** A bank that tells its outage itself. */
export type BankEntry = PaymentMethod & { outage_status?: string | null };

type BankProps = { bank: BankEntry; selectedBank?: BankEntry; onPressBank: (bank: BankEntry) => void };

/**
 * A status without an entry gives undefined, and then no warning is drawn. Both listed statuses
 * warn, but only DOWN also disables the row.
 */
const warnings: Record<string, string | undefined> = {
  [OUTAGE_STATUS.FLUCTUATE]: 'Experiencing high failures. Please try another option, if possible.',
  [OUTAGE_STATUS.DOWN]: 'Disabled due to  high failures. Please try another option',
};

/** A row of the screen with all banks. */
export function Bank({ bank, selectedBank, onPressBank }: BankProps) {
  const { payment_method_name: name, outage_status } = bank;
  const isDown = outage_status === OUTAGE_STATUS.DOWN;
  // Compares names, not objects, so a bank stays selected when the list is replaced by fresh
  // copies. Names must therefore be unique within the list.
  const isSelected = name === selectedBank?.payment_method_name;
  const warning = warnings[outage_status ?? ''];
  // The test id follows the selection: the chosen row answers to 'button-tick', and the rest share
  // 'button-arrow'. Pressing the chosen row does nothing, so the parent hears only of changes. The
  // warning stands outside the touchable, so it keeps its full strength when the row is dimmed.
  return (
    <View style={styles.bank}>
      <Touchable
        {...generateTestID(isSelected ? 'button-tick' : 'button-arrow')}
        role="radio"
        aria-checked={isSelected}
        disabled={isDown}
        opacity={0.5}
        onPress={() => !isSelected && onPressBank(bank)}
        style={[styles.row, isDown && styles.dimmed]}
      >
        <Text style={[styles.name, isSelected && styles.selected]}>{name}</Text>
        {isSelected ? <YellowTickIcon /> : <ArrowRight style={styles.arrow} />}
      </Touchable>
      {warning && (
        <View style={styles.warning}>
          <AlertRed resizeMode="contain" style={styles.alert} />
          <Text {...generateTestID('fluctuate')} style={styles.warningText}>
            {warning}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bank: { borderBottomWidth: 1, borderBottomColor: colors.D4_GRAY },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 12 },
  dimmed: { opacity: 0.5 },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  selected: { color: colors.APP_YELLOW },
  arrow: { opacity: 0.4 },
  warning: { flexDirection: 'row', gap: 6, paddingHorizontal: 12, paddingBottom: 12 },
  alert: { width: 16, height: 16 },
  warningText: { ...fonts.IBMPlexSansMedium(12), flex: 1, lineHeight: 16, color: colors.RED },
});
