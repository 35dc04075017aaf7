/*
 * Shows a row of banks and a button for all the others. Both report through onChoose with a
 * payment option, so the caller handles them alike. It draws the banks as given; choosing,
 * ordering and limiting them is done beforehand by choicesIn.
 */
import { StyleSheet, View } from 'react-native';
import type { PaymentOption } from '@/api/payments';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { NET_BANKING } from './model';

/**
 * A tapped bank is passed on whole, with its bankCode. "See All" passes net banking without a
 * bankCode, which is how the two differ for the caller.
 */
type BankRowProps = { banks: PaymentOption[]; onChoose: (option: PaymentOption) => void };

/** The banks that most people have; the page of the payment service knows all of them. */
export const BankRow = ({ banks, onChoose }: BankRowProps) => (
  <View style={styles.card}>
    <View style={styles.row}>
      {banks.map((bank) => (
        <Touchable
          key={bank.bankCode}
          {...generateTestID('button-bankingOptions')}
          accessibilityLabel={bank.name}
          onPress={() => onChoose(bank)}
          style={styles.bank}
        >
          <CachedImage source={{ uri: bank.imageUrl }} style={styles.icon} />
          <Text style={styles.name}>{bank.name}</Text>
        </Touchable>
      ))}
    </View>
    <TextButton title="See All" onPress={() => onChoose({ paymentMode: NET_BANKING })} style={styles.all} />
  </View>
);

/**
 * Every bank takes an equal share of the row, a quarter each with four banks, and a long name
 * wraps, centred, within its share.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, padding: 12 },
  row: { flexDirection: 'row' },
  bank: { flex: 1, alignItems: 'center', gap: 8, padding: 4 },
  icon: { width: 40, height: 40 },
  name: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, textAlign: 'center', color: colors.SHERPA_BLUE },
  all: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, paddingHorizontal: 8 },
});
