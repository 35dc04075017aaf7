/*
 * Puts rupees saved and credits earned into one sentence, choosing its wording by which of the two
 * is above zero.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { plainRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';

type SavingsProps = {
  /** Rupees. */
  saved: number;
  /** Health credits. */
  earned: number;
  style?: StyleProp<TextStyle>;
};

export function Savings({ saved, earned, style }: SavingsProps) {
  // A Text nested in another Text flows inline, so only this part of the sentence changes its
  // colour.
  const amount = <Text style={styles.strong}>{`saved ${plainRupees(saved)}`}</Text>;
  const credits = <Text style={styles.strong}>{`earned ${earned}`}</Text>;
  // With both at 0 no condition holds and the text stays empty; OrvanaPurchase avoids that by
  // rendering it only if one is positive. The comparisons give booleans, so no stray 0 is drawn.
  return (
    <Text {...generateTestID('membershipSavings')} style={[styles.text, style]}>
      {saved > 0 && earned > 0 && (
        <>
          You {amount} and {credits} HC.
        </>
      )}
      {saved > 0 && !earned && <>You {amount} on your purchase</>}
      {!saved && earned > 0 && <>You {credits} HC on your order.</>}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  strong: { color: colors.APP_GREEN },
});
