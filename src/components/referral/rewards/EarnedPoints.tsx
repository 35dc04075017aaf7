/*
 * Shows an invited user the amount earned, a way to spend it and the terms that apply. The
 * wording, amount, currency and terms come from the referral content in the store, so the page
 * makes no request of its own. Pressing the line about the terms posts an event and opens the full
 * terms, while the button leads to the medicines page.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { TrophyIcon } from '@/components/ui/icons/TrophyIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { referAndEarn } from '@/config/strings/referAndEarn';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { goTo } from '@/helpers/goTo';
import { takeToHomePage } from '@/helpers/navigation';
import { generateTestID } from '@/helpers/testId';
import { replaceVariableInString } from '@/helpers/text';
import { useReferralContent } from '../shared/content';
import { useReferralEvent } from '../shared/useReferralEvent';

/**
 * Serves both as the page name bound into the event sender and as the source given with the event,
 * so a change here alters both reported values.
 */
const PAGE = 'Congratulations Page';

/** Tells somebody who came by a friend's link what that has brought. */
export function EarnedPoints() {
  const navigation = useNavigation<Navigation>();
  const post = useReferralEvent(PAGE);
  const { global, congratulation: texts } = useReferralContent();
  // Renamed because the values are handed to the text by name: the amount goes in as earnedAmount,
  // next to currencyName.
  const { refereeInitialsEarnAmount: earnedAmount, currencyName } = global;
  // The content is cast to its type without a check at run time. A value that is missing or not a
  // list becomes an empty list here, since calling map on it would throw and take the page down.
  const terms = Array.isArray(texts.termsAndCondition) ? texts.termsAndCondition : [];
  function openTerms() {
    // Posted before navigating, so the report does not depend on the next page opening.
    post(CleverTapEventName.REFERRAL_TNC_FAQ_CLICKED, PAGE);
    navigation.navigate(AppRoutes.RefererTermsAndCondition);
  }
  // The back arrow leads to the home page instead of one step back. Further down, term ids are
  // turned into strings to serve as keys, and a term without data still shows its bullet, followed
  // by nothing.
  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title={referAndEarn.referAndEarn} onPressLeftIcon={takeToHomePage} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          {texts.congratulations}
        </Text>
        <TrophyIcon resizeMode="contain" style={styles.trophy} />
        <Text style={styles.text}>{texts.yourFriendGiftYou}</Text>
        <Text style={styles.amount}>
          {replaceVariableInString(texts.referrerAmountAndCurrencyName, { earnedAmount, currencyName })}
        </Text>
        <Text style={styles.text}>{texts.willBeCreditSoon}</Text>
        <Touchable
          {...generateTestID('button-subjectedToTnC')}
          accessibilityLabel={texts.subjectedToTnC}
          onPress={openTerms}
        >
          <Text style={styles.link}>{texts.subjectedToTnC}</Text>
        </Touchable>
        <Button
          title={texts.redeemPoints}
          onPress={() => goTo({ name: AppRoutes.MEDICINES })}
          style={styles.button}
        />
        <Text role="heading" aria-level={2} style={styles.termsHeading}>
          {texts.tncHeading}
        </Text>
        {terms.map(({ id, data }) => (
          <Text key={String(id)} style={styles.term}>
            {`\u2022  ${data ?? ''}`}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The content is centred as a whole. The heading of the terms and the terms themselves set
 * alignSelf to break out of that, so that they start at the left edge like running text.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 10, padding: 20, paddingBottom: 32 },
  heading: { ...fonts.IBMPlexSansBold(24), lineHeight: 32, color: colors.SHERPA_BLUE },
  trophy: { width: 140, height: 140 },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.TEXT_LIGHT_BLUE },
  amount: { ...fonts.IBMPlexSansBold(26), lineHeight: 34, color: colors.APP_GREEN },
  link: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 20,
    color: colors.SHERPA_BLUE,
    textDecorationLine: 'underline',
  },
  button: { width: 240, marginVertical: 12 },
  termsHeading: {
    ...fonts.IBMPlexSansSemiBold(16),
    alignSelf: 'flex-start',
    lineHeight: 22,
    color: colors.SHERPA_BLUE,
  },
  term: { ...fonts.IBMPlexSansRegular(13), alignSelf: 'stretch', lineHeight: 20, color: colors.SHERPA_BLUE },
});
