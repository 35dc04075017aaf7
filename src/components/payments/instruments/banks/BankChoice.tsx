/*
 * Draws one bank as a pressable row with its name, an arrow and, if wanted, its logo. Two helpers
 * read the bank's outage: isDown blocks and dims the row, while outageOf decides whether a mark
 * appears in the corner. A bank with a lesser outage is thus marked but can still be chosen.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { PaymentMethod } from '@/components/shared/payment/types';
import CachedImage from '@/components/ui/CachedImage';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { payment } from '@/config/strings/payments';
import { generateTestID } from '@/helpers/testId';
import { isDown, outageOf } from '../outages';

type BankChoiceProps = {
  testID: string;
  bank: PaymentMethod;
  /**
   * When unset, the image is not mounted at all and the name moves to the start of the row.
   */
  hasLogo?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A bank of the sheet, marked when it fails. */
export function BankChoice({ testID, bank, hasLogo, onPress, style }: BankChoiceProps) {
  const isUnusable = isDown(bank);
  // Has a value for healthy banks too, namely the low success text; the outageOf check below keeps
  // it from showing there.
  const mark = isUnusable ? payment.down : payment.lowSuccess;
  return (
    <Touchable
      {...generateTestID(testID)}
      disabled={isUnusable}
      opacity={0.5}
      onPress={onPress}
      style={[styles.choice, isUnusable && styles.dimmed, style]}
    >
      {hasLogo && (
        <CachedImage source={{ uri: bank.image_url ?? '' }} resizeMode="contain" style={styles.logo} />
      )}
      <Text numberOfLines={2} style={styles.name}>
        {bank.payment_method_name}
      </Text>
      <ArrowRight style={styles.arrow} />
      {outageOf(bank) && (
        <View style={[styles.mark, isUnusable && styles.downMark]}>
          <Text style={[styles.markText, isUnusable && styles.downText]}>{mark}</Text>
        </View>
      )}
    </Touchable>
  );
}

/**
 * The mark is positioned absolutely in the bottom right corner, so it takes no room and a marked
 * row is as high as an unmarked one. The down styles follow the base ones in their arrays and so
 * replace their colours.
 */
const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, padding: 8 },
  dimmed: { opacity: 0.5 },
  logo: { width: 25, height: 25 },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  arrow: { width: 18, height: 18 },
  mark: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 6,
    borderTopLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: colors.INTERMITTENT_STATUS_BGK,
  },
  downMark: { backgroundColor: colors.FAILURE_STATUS_BGK },
  markText: { ...fonts.IBMPlexSansMedium(10), lineHeight: 16, color: colors.SHERPA_BLUE },
  downText: { color: colors.FAILURE_STATUS_TEXT },
});
