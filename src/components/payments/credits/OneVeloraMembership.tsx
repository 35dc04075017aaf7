/*
 * Lays out the wallet page: the tier card, the available credits, the referral banner and the
 * purchases. The state of the loyalty hook decides the upper part alone, which is a shimmer while
 * loading and the card with the balance otherwise. The banner and the purchases are drawn in every
 * state, and the purchases load through a hook of their own.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { InnerReferralBanner } from '@/components/shared/referral/InnerReferralBanner';
import { useReferralInvitation } from '@/components/shared/referral/useReferralInvitation';
import { Header } from '@/components/ui/Header';
import { CreditsIcon } from '@/components/ui/icons/CreditsIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { renderOneVeloraMembershipShimmer } from '@/components/ui/shimmer/membership';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { hideSectionForUxCam, tagScreenForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { publish } from '@/platform/bus';
import { MyTransactions } from './MyTransactions';
import { TierCard } from './TierCard';
import { useLoyalty } from './useLoyalty';

/** The user's health credits: how many there are, where they came from and went. */
export function OneVeloraMembership() {
  const navigation = useNavigation<Navigation>();
  const { state, loyalty } = useLoyalty();
  // The empty dependency list tags the screen when the page mounts and not again on each render.
  useEffect(() => tagScreenForUxCam(uxCamScreenName.ordersAndAppointmentsPage), []);
  // The hook returns the press handler of the banner, and the callback given here goes on to the
  // share page.
  const refer = useReferralInvitation('OneVeloraMemberShip_GetRewardCampaignID', () => {
    // The user may have left the page before the invitation was ready.
    if (navigation.isFocused())
      navigation.navigate(AppRoutes.ShareReferLink, { comingFrom: 'one velora membership' });
  });
  // A failed load shows '--', since 0.00 would tell the user that the credits are gone. A loaded
  // answer without a balance does show 0.00, and 420 shows as 420.00. The ref sits on a View
  // around the figure alone, so the label beside it stays outside the section passed to the
  // session recording helper.
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" title="HC Wallet" onPressLeftIcon={() => publish(PubSubTypes.Back)} />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        {state === 'loading' ? (
          renderOneVeloraMembershipShimmer()
        ) : (
          <>
            <TierCard name={loyalty?.name} tier={loyalty?.tier} />
            <View style={styles.credits}>
              <CreditsIcon />
              <Text style={styles.label}>Available HC</Text>
              <View ref={hideSectionForUxCam}>
                <Text {...generateTestID('availableHC')} style={styles.figure}>
                  {state === 'failed' ? '--' : (loyalty?.availableHC ?? 0).toFixed(2)}
                </Text>
              </View>
            </View>
          </>
        )}
        <InnerReferralBanner onPress={refer} />
        <MyTransactions />
      </ScrollView>
    </View>
  );
}

/**
 * The label takes the free width and so keeps the figure at the right edge.
 */
const styles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  credits: { ...viewStyles.cardViewStyle, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  label: { ...fonts.IBMPlexSansMedium(15), flex: 1, lineHeight: 21, color: colors.SHERPA_BLUE },
  figure: { ...fonts.IBMPlexSansBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
});
