/*
 * Shows three lines of referral content beside a picture, with the currency and the amount filled
 * in from the content's global part. The heading is shown as it comes; the other two lines go
 * through replaceVariableInString.
 */
import { StyleSheet, View } from 'react-native';
import { ShareLinkBannerIcon } from '@/components/ui/icons/ShareLinkBannerIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { replaceVariableInString } from '@/helpers/text';
import { useReferralContent } from '../shared/content';

/** The banner that tells what an invitation brings. */
export function OfferBanner() {
  const { global, invite } = useReferralContent();
  // Missing values become empty strings, so the lines still render, with nothing where the values
  // would be. The amount takes the name initialEarnAmount, by which these lines refer to it.
  const { currency = '', refereeInitialsEarnAmount: initialEarnAmount = '' } = global;
  // The currency of the second line is drawn by a Text of its own, at size 34 against 30 for the
  // rest. Hence the line itself gets an empty currency, or the sign could stand there twice; the
  // third line, all in one size, gets the real one.
  return (
    <View style={styles.banner}>
      <View style={styles.texts}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {invite.banerTextLineOne}
        </Text>
        <Text style={styles.amount}>
          <Text style={styles.currency}>{currency}</Text>
          {replaceVariableInString(invite.bannerTextLineTwo, { currency: '', initialEarnAmount })}
        </Text>
        <Text style={styles.text}>
          {replaceVariableInString(invite.banerTextLineThree, { currency, initialEarnAmount })}
        </Text>
      </View>
      <ShareLinkBannerIcon resizeMode="contain" style={styles.picture} />
    </View>
  );
}

/**
 * Texts and picture share a row from 110 + 8 + 120 = 238 inside the padding; with less, the
 * picture wraps below.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 10,
    backgroundColor: colors.LIGHT_BLUE_BG,
  },
  texts: { flex: 1, minWidth: 110, gap: 4 },
  title: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  amount: { ...fonts.IBMPlexSansBold(30), lineHeight: 40, color: colors.SHERPA_BLUE },
  currency: fonts.IBMPlexSansBold(34),
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  picture: { width: 120, height: 120 },
});
