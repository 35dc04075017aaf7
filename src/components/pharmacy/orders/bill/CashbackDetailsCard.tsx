import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { Divider } from '../parts/Divider';
import { cashbackLines, type Cashback } from './cashback';

/** What the cashback of an order is given for. */
export const CashbackDetailsCard = ({ cashbackDetails }: { cashbackDetails?: Cashback }) => (
  <View style={styles.card}>
    {cashbackLines(cashbackDetails).map(({ label, amount, isOfMembership }) => (
      <View key={label} style={styles.line}>
        <Text {...generateTestID(label)} style={[styles.text, styles.label]}>
          {isOfMembership && <Text style={styles.membership}>{'Orvana '}</Text>}
          {label}
        </Text>
        <Text
          {...generateTestID(`${label} value`)}
          style={[styles.text, isOfMembership && styles.membership]}
        >
          {rupees(amount)}
        </Text>
      </View>
    ))}
    <Divider />
    <Text {...generateTestID('cashbackNote')} style={styles.note}>
      {'HCs will be credited after order delivery. '}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 6, width: 250, padding: 12 },
  line: { flexDirection: 'row', gap: 8 },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  label: { flex: 1 },
  membership: { color: colors.TANGERINE_YELLOW },
  note: { ...fonts.IBMPlexSansRegular(11), lineHeight: 16, color: colors.SHERPA_BLUE },
});
