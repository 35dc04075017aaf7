/*
 * Lists the ways in which the refund can be paid out, one row for each name, and reports the one
 * that is tapped. With an empty list only the title and the notes are left.
 */
import { StyleSheet, View } from 'react-native';
import { BankIcon } from '@/components/ui/icons/BankIcon';
import { BhimIcon } from '@/components/ui/icons/BhimIcon';
import { BitmapVeloraIcon } from '@/components/ui/icons/BitmapVeloraIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { returns } from '@/config/strings/returns';
import { generateTestID } from '@/helpers/testId';
import { Divider } from '../../orders/parts/Divider';
import { RefundCard } from './RefundCard';

/**
 * A name without an entry, such as `BANK_ACCOUNT`, gets `BankIcon`.
 */
const icons: Record<string, typeof BankIcon | undefined> = {
  UPI: BhimIcon,
  HEALTH_CREDITS: BitmapVeloraIcon,
};

/**
 * The names serve as React keys, so they must differ. `onChoose` gets the name as it came, with
 * its underscore, because the caller compares it with values such as `BANK_ACCOUNT`; only the text
 * on screen reads "BANK ACCOUNT".
 */
type PayoutModesProps = { names: readonly string[]; onChoose: (name: string) => void };

export const PayoutModes = ({ names, onChoose }: PayoutModesProps) => (
  <RefundCard title={returns.select_mode_of_refund} note={returns.refund_mode_selection_note}>
    {names.map((name) => {
      const Icon = icons[name] ?? BankIcon;
      return (
        <View key={name}>
          <Divider />
          <Touchable {...generateTestID(`button-${name}`)} onPress={() => onChoose(name)} style={styles.row}>
            <Icon resizeMode="contain" style={styles.icon} />
            <Text style={styles.name}>{name.replace('_', ' ')}</Text>
          </Touchable>
        </View>
      );
    })}
  </RefundCard>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 52 },
  icon: { width: 28, height: 28 },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.SHERPA_BLUE },
});
