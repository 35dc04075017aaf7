/*
 * Draws a gradient card with a savings headline, a picture and a button that runs onPress. A
 * remote switch decides whether anything shows at all. The headline's words and the amount come
 * from the referral store, each with its own fallback, so the card is complete before the store
 * has data; the line above the button and the button's title are fixed.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { InnerReferralBannerIcon } from '@/components/ui/icons/InnerReferralBannerIcon';
import { LinearGradientComponent } from '@/components/ui/LinearGradientComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { referrerInnerBanner } from '@/config/strings/referral';
import { remote } from '@/helpers/remoteConfig';
import { generateTestID } from '@/helpers/testId';
import { replaceVariableInString } from '@/helpers/text';
import { referralProgramSelector } from '@/store/referralProgram/slice';

const REFER = 'Refer to your friends & earn now';
/**
 * Stands in the headline when the store has no amount, or an empty or zero one.
 */
const USUAL_AMOUNT = '100';

const blue = [colors.REFERRER_BANNER_GRADIENT_BLUE_ONE, colors.REFERRER_BANNER_GRADIENT_BLUE_TWO] as const;

/**
 * The style is applied after the card's own and so wins over it; ReferralBannerMain uses it for
 * the side margins.
 */
type InnerReferralBannerProps = { onPress: () => void; style?: StyleProp<ViewStyle> };
/**
 * Any text may be absent, or all of them, so every read needs a fallback.
 */
type Words = Partial<typeof referrerInnerBanner> | null;

/** Invites the user to refer friends, while the operator runs the programme. */
export function InnerReferralBanner({ onPress, style }: InnerReferralBannerProps) {
  const { referralGlobalData, referrerInnerBannerData } = useSelector(referralProgramSelector);
  // Production and the other environments have separate switches, so the banner can be tried out
  // without showing it to real users.
  const isShown = remote.switch(AppConfig.APP_ENV === AppEnv.PROD ? 'Referrer_Banner' : 'QA_Referrer_Banner');
  // This return has to stay below useSelector: hooks must run in the same order on every render,
  // and the switch may change between two of them.
  if (!isShown) return null;

  const words = referrerInnerBannerData as Words;
  const saveAmount = referralGlobalData?.refereeInitialsEarnAmount || USUAL_AMOUNT;
  // The amount is filled in after the choice of the text, so stored and built-in words are treated
  // alike. Both need the same placeholder, saveAmount.
  const save = replaceVariableInString(words?.saveRupees || referrerInnerBanner.saveRupees, { saveAmount });
  const onPurchase = words?.onYourNextPurchase || referrerInnerBanner.onYourNextPurchase;
  return (
    <LinearGradientComponent colors={blue} endOffset={{ x: 0.7, y: 0.4 }} style={[styles.card, style]}>
      <Text {...generateTestID('referralHeadline')} style={styles.headline}>
        <Text style={styles.save}>{save}</Text> {onPurchase}
      </Text>
      <View style={styles.row}>
        <InnerReferralBannerIcon style={styles.picture} resizeMode="contain" />
        <View style={styles.invitation}>
          <Text style={styles.text}>{REFER}</Text>
          <Button
            title={referrerInnerBanner.save_now}
            onPress={onPress}
            style={styles.button}
            titleTextStyle={styles.buttonText}
          />
        </View>
      </View>
    </LinearGradientComponent>
  );
}

/**
 * The picture is 140 high, but its negative margins let it take up only 140 - 14 - 8 = 118 in the
 * row, which keeps the card low.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 12, paddingRight: 12, borderWidth: 0.5, borderRadius: 2, borderColor: colors.D4_GRAY },
  headline: {
    ...fonts.IBMPlexSansBold(16),
    lineHeight: 22,
    color: colors.SHERPA_BLUE,
    textAlign: 'right',
  },
  save: { color: colors.APP_GREEN },
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 140, height: 140, marginTop: -14, marginBottom: -8 },
  invitation: { flex: 1, alignItems: 'flex-end', gap: 10 },
  text: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 17, color: colors.SHERPA_BLUE, textAlign: 'right' },
  button: { width: 100, height: 35 },
  buttonText: { fontSize: 13 },
});
