/*
 * Puts together the page on which the user shares a referral link. useShareReferLink holds the
 * state and the actions, useReferralContent the texts; the parts get what they need as props or
 * read the content themselves. A press on the copy button runs through ReferVia to page.copyLink,
 * and the toast shows as long as page.isCopied is true.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { referAndEarn } from '@/config/strings/referAndEarn';
import { generateTestID } from '@/helpers/testId';
import { useReferralContent } from '../shared/content';
import { HealthCredits } from './HealthCredits';
import { HowItWorks } from './HowItWorks';
import { LinkCopiedToast } from './LinkCopiedToast';
import { OfferBanner } from './OfferBanner';
import { ReferVia } from './ReferVia';
import { useShareReferLink } from './useShareReferLink';

/** Invites friends with the user's own link, and tells what comes of it. */
export function ShareReferLink() {
  // Presses in the parts below come back to the functions of page, so what they do is changed in
  // the hook and not here.
  const page = useShareReferLink();
  const { invite } = useReferralContent();
  // The credits need an expiry and are left out without one. The toast stands outside the
  // ScrollView, so that it does not scroll away with the content.
  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title={referAndEarn.referAndEarn} onPressLeftIcon={page.leave} />
      <ScrollView contentContainerStyle={styles.content}>
        {page.rewardExpiry && <HealthCredits expiry={page.rewardExpiry} onPressRedeem={page.spend} />}
        <OfferBanner />
        <ReferVia isBusy={page.isBusy} onPressWhatsApp={page.inviteOnWhatsApp} onPressCopy={page.copyLink} />
        <HowItWorks />
        <View style={styles.links}>
          <DottedLink title={invite.termsAndCondition} onPress={page.openTerms} />
          <DottedLink title={invite.faqs} onPress={page.openQuestions} />
        </View>
        <Touchable
          {...generateTestID('button-checkReward')}
          onPress={page.openRewards}
          style={styles.rewards}
        >
          <Text style={styles.rewardsText}>{invite.checkReward}</Text>
          <ArrowRight />
        </Touchable>
      </ScrollView>
      {page.isCopied && <LinkCopiedToast />}
    </View>
  );
}

/**
 * The title defaults to '' because the content may lack it; generateTestID then gets just
 * 'button-'. The dot lies outside the Touchable, so only the title reacts to a press.
 */
const DottedLink = ({ title = '', onPress }: { title?: string; onPress: () => void }) => (
  <View style={styles.link}>
    <View style={styles.dot} />
    <Touchable {...generateTestID(`button-${title}`)} accessibilityLabel={title} onPress={onPress}>
      <Text style={styles.linkText}>{title}</Text>
    </Touchable>
  </View>
);

/**
 * A radius of 3, half of 6, makes the dot round. In rewards, cardViewStyle is spread first so that
 * the values after it win over its own.
 */
const styles = StyleSheet.create({
  content: { gap: 24, padding: 20, paddingBottom: 32 },
  links: { gap: 14 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.REFERRAL_CIRCLE_DOT },
  linkText: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 20,
    color: colors.SHERPA_BLUE,
    textDecorationLine: 'underline',
  },
  rewards: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: 16,
  },
  rewardsText: { ...fonts.IBMPlexSansSemiBold(15), color: colors.SHERPA_BLUE },
});
