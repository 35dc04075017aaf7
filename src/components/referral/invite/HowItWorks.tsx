/*
 * Explains the referral in three steps, each an icon with a text from the referral content. The
 * values that the texts mention live in the content's global part and are filled in on rendering,
 * so wording and values can change apart from each other.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FriendReceiveIcon } from '@/components/ui/icons/FriendReceiveIcon';
import { InviteYourFriendIcon } from '@/components/ui/icons/InviteYourFriendIcon';
import { YouReceiveIcon } from '@/components/ui/icons/YouReceiveIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { replaceVariableInString } from '@/helpers/text';
import { useReferralContent } from '../shared/content';

/** From the invitation to the reward, in three steps. */
export function HowItWorks() {
  const { global, invite } = useReferralContent();
  // The amount is renamed because the keys of the object given to replaceVariableInString are the
  // names that the texts use; another name here would leave that variable unfilled.
  const { currency, refereeInitialsEarnAmount: referShareAmount, validUptoPurchase } = global;
  // Content without howItWorks gives steps without text instead of an error on reading them.
  const texts = invite.howItWorks ?? {};
  // Serves the second and third step. The first is shown as it comes, and the note needs
  // validUptoPurchase instead of the amount, so it makes its own call.
  const fill = (text?: string) => replaceVariableInString(text, { currency, referShareAmount });
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {texts.mainHeading}
      </Text>
      <Step icon={<InviteYourFriendIcon style={styles.icon} resizeMode="contain" />} text={texts.pointOne} />
      <Step
        icon={<FriendReceiveIcon style={styles.icon} resizeMode="contain" />}
        text={fill(texts.pointTwo)}
      />
      <Step
        icon={<YouReceiveIcon style={styles.icon} resizeMode="contain" />}
        text={fill(texts.pointThree)}
        note={replaceVariableInString(texts.pointThreeNote, { currency, validUptoPurchase })}
      />
    </View>
  );
}

/**
 * A note of '' has to become false: React Native accepts strings only inside Text, and without the
 * double negation the bare '' would be a child of the View.
 */
const Step = ({ icon, text, note }: { icon: ReactNode; text?: string; note?: string }) => (
  <View style={styles.step}>
    {icon}
    <View style={styles.texts}>
      <Text style={styles.text}>{text}</Text>
      {!!note && <Text style={styles.note}>{note}</Text>}
    </View>
  </View>
);

/**
 * In texts, flex: 1 takes the width left beside the icon of 48, so long texts wrap instead of
 * running off the row.
 */
const styles = StyleSheet.create({
  section: { gap: 14 },
  heading: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  step: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  icon: { width: 48, height: 48 },
  texts: { flex: 1, gap: 2 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  note: { ...fonts.IBMPlexSansRegular(11), lineHeight: 16, color: colors.TEXT_LIGHT_BLUE },
});
