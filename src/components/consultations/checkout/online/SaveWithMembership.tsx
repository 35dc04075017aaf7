/*
 * Renders one line that tells a user without the member price what a membership would bring on
 * this bill: cashback where the bill has it, otherwise a discount. The page decides whether the
 * line appears at all.
 */
import { StyleSheet, View } from 'react-native';
import type { Bill } from '@/components/shared/booking/amounts';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';

/** Tells what a membership would be worth here. */
export function SaveWithMembership({ bill: { cashback, memberDiscount } }: { bill: Bill }) {
  // Compared with undefined, so a cashback of 0 still counts as cashback. A cashback of 40 reads
  // "upto 40 HC"; without one, a memberDiscount of 100 is shown in rupees.
  const hasCashback = cashback !== undefined;
  return (
    <View style={styles.row}>
      <Text style={styles.text}>
        You could {hasCashback ? 'get ' : ' '}
        <Text style={styles.worth}>
          {hasCashback ? `upto ${cashback} HC` : `save ${rupees(memberDiscount)}`}
        </Text>{' '}
        on this purchase with
      </Text>
      <OrvanaLogo resizeMode="contain" style={styles.logo} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    margin: 20,
  },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  worth: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
  logo: { width: 40, height: 24 },
});
