/*
 * Writes an amount, with the former price before it if there is one. Both go through the same
 * formatter, so they look alike.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { OldPrice } from '@/components/ui/OldPrice';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { plainRupees, rupees } from '@/helpers/money';

type PriceProps = {
  amount: number;
  /** The former price, shown struck through. */
  insteadOf?: number;
  /** As the back end gives it: "₹349.5". */
  isPlain?: boolean;
  /**
   * Applied after the default style, so a total can bring its own font and alignment.
   */
  style?: StyleProp<TextStyle>;
};

/**
 * insteadOf is compared with undefined, so a former price of 0 would be shown as well. Callers
 * leave it out where nothing was reduced.
 */
export function Price({ amount, insteadOf, isPlain, style }: PriceProps) {
  const write = isPlain ? plainRupees : rupees;
  return (
    <Text style={[styles.amount, style]}>
      {insteadOf !== undefined && (
        <>
          <OldPrice style={styles.struck}>{write(insteadOf)}</OldPrice>{' '}
        </>
      )}
      {write(amount)}
    </Text>
  );
}

const styles = StyleSheet.create({
  amount: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  struck: { color: colors.SHADE_GREY },
});
