/*
 * Draws a tile with two lines of text that opens the referral page. Each line is a template from
 * the store, or the built-in one, into which currency and amount are filled. A press goes through
 * useReferral, which reports the click under screenName and navigates once the campaign is known.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { tileStyles } from '@/components/shared/homePages/tiles/tileStyles';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { ReferralBannerIcon } from '@/components/ui/icons/ReferralBannerIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { refAndEarn } from '@/config/strings/referral';
import { generateTestID } from '@/helpers/testId';
import { replaceVariableInString } from '@/helpers/text';
import { referralProgramSelector } from '@/store/referralProgram/slice';
import { useReferral } from './useReferral';

/**
 * The built-in templates, used for each line on its own when the store lacks it.
 */
const usual = refAndEarn.referralMainBanner;

/** Invites to refer friends. */
export function ReferralBanner({ screenName = 'Homepage' }: { screenName?: string }) {
  const { referralGlobalData, referralMainBanner } = useSelector(referralProgramSelector);
  const openReferral = useReferral(screenName);

  // Every part falls back separately, so a stored template can meet a built-in currency. An empty
  // text or a zero amount counts as absent too. The store's text is untyped, hence String.
  const line = (text: unknown, otherwise: string, usualAmount: string) =>
    replaceVariableInString(String(text || otherwise), {
      currency: referralGlobalData?.currency || refAndEarn.global.currency,
      initialEarnAmount: referralGlobalData?.refereeInitialsEarnAmount || usualAmount,
    });
  // The usual amount belongs to the line: with none in the store the first line is filled with
  // 2000 and the second with 100.
  const first = line(referralMainBanner?.bannerTextLineOne, usual.bannerTextLineOne, '2000');
  const second = line(referralMainBanner?.bannerTextLineTwo, usual.bannerTextLineTwo, '100');

  return (
    <Touchable
      {...generateTestID('button-referralBanner')}
      accessibilityLabel={`${first}. ${second}`}
      opacity={0.7}
      onPress={openReferral}
      style={[tileStyles.tile, tileStyles.row, styles.banner]}
    >
      <ReferralBannerIcon resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.first}>{first}</Text>
        <Text style={styles.second}>{second}</Text>
      </View>
      <ArrowRight style={tileStyles.arrow} />
    </Touchable>
  );
}

/**
 * The texts keep a width of at least 120 beside the picture of 100; where the row is too narrow,
 * it wraps instead of squeezing them further. The height is a minimum for that reason.
 */
const styles = StyleSheet.create({
  banner: {
    flexWrap: 'wrap',
    alignContent: 'center',
    minHeight: 75,
    marginTop: 16,
    marginHorizontal: 16,
    paddingRight: 12,
    backgroundColor: colors.REFERRAL_WHITE_GRAY,
  },
  picture: { width: 100, height: 68 },
  texts: { flex: 1, minWidth: 120, gap: 2, paddingVertical: 8 },
  first: { ...fonts.IBMPlexSansBold(16), lineHeight: 21, color: colors.LIGHT_BLUE },
  second: { ...fonts.IBMPlexSansBold(11), lineHeight: 16, color: colors.LIGHT_BLUE },
});
