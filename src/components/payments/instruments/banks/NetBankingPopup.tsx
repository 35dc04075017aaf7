/*
 * Lets the user pick from two groups of banks in a scrolling area of at most half the window
 * height. The mode FEATURED_BANKS, cut by topOf, gives the tiles, and the mode OTHER_BANKS gives
 * the rows, less the banks that already have a tile. Both kinds report a bank code through
 * onPressBank, and nothing is kept between renders.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { PaymentMethod, PaymentMode } from '@/components/shared/payment/types';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors, viewStyles } from '@/components/ui/theme';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { postPaymentMethodExpandEvent } from '../instrumentEvents';
import { PaymentTitle } from '../PaymentSection';
import { BankChoice } from './BankChoice';
import { BankOutageNote } from './BankOutageNote';
import { topOf } from './topBanks';

/**
 * Takes the whole list of payment modes and not two bank lists, since the component looks up its
 * groups by name itself.
 */
type NetBankingPopupProps = { allPaymentModes: PaymentMode[]; onPressBank: (code: string) => void };

/** Every bank: the popular ones as tiles, the others as a list. */
export function NetBankingPopup({ allPaymentModes, onPressBank }: NetBankingPopupProps) {
  const { width, height } = useWindowDimensions();
  const isEnlarged = useIsEnlarged();
  // Finds a mode by its name and returns its methods. A missing mode or null methods give an empty
  // list, and null entries are dropped, so the code below can read each bank without a check.
  const banksOf = (group: string) =>
    (allPaymentModes.find(({ name }) => name === group)?.payment_methods ?? []).filter(
      (bank): bank is PaymentMethod => bank !== null,
    );
  const popular = topOf(banksOf('FEATURED_BANKS'));
  // Codes of the banks that really have a tile, taken after the cut to four. A featured bank
  // beyond the fourth is not among them, so it still appears as a row if OTHER_BANKS holds it.
  const shown = popular.map((bank) => bank.payment_method_code);
  // Compares by code, not by object, because the same bank may come as separate objects in the two
  // groups. Without this filter such a bank would be offered twice.
  const others = banksOf('OTHER_BANKS').filter((bank) => !shown.includes(bank.payment_method_code));

  return (
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="always" style={{ maxHeight: height / 2 }}>
      <View style={styles.note}>
        <BankOutageNote banks={popular} />
      </View>
      <View style={styles.tiles}>
        {popular.map((bank) => (
          <BankChoice
            key={bank.payment_method_code}
            testID="button-topBank"
            bank={bank}
            hasLogo
            onPress={() => {
              // Only the tiles post this event; the rows below call onPressBank alone. It goes out
              // before the callback, which may already lead away from here.
              postPaymentMethodExpandEvent(bank.payment_method_name, 'Net banking');
              onPressBank(bank.payment_method_code ?? '');
            }}
            style={[styles.tile, { width: isEnlarged ? '100%' : (width - 44) / 2 }]}
          />
        ))}
      </View>
      <PaymentTitle title="ALL BANKS" style={styles.title} />
      {others.map((bank, index) => (
        <BankChoice
          key={bank.payment_method_code}
          testID="button-otherBank"
          bank={bank}
          onPress={() => onPressBank(bank.payment_method_code ?? '')}
          style={[styles.row, index > 0 && styles.ruled]}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The tile width depends on these numbers: 44 is the two side margins of 16 plus the gap of 12. At
 * a window width of 360 a tile is 158 wide, and 158 + 12 + 158 fills the 328 between the margins.
 * Change a margin or the gap and the 44 must follow, or two tiles no longer fit one line.
 */
const styles = StyleSheet.create({
  note: { marginHorizontal: 16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 12, marginHorizontal: 16 },
  tile: viewStyles.frame,
  title: { marginTop: 20, marginHorizontal: 16 },
  row: { marginHorizontal: 16, paddingHorizontal: 0 },
  ruled: { borderTopWidth: 1, borderTopColor: colors.D4_GRAY },
});
