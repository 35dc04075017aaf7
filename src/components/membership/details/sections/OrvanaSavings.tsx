/*
 * Shows a strip with the state of the Orvana membership and, under it, the savings made with it.
 * The plan and the savings come from the shared app data, while the renewal flag and validity come
 * from the store. The two parts appear independently of each other: the strip needs a held or
 * expired plan, the card needs something to show. Renewing first reports the event and then opens
 * the landing page in a web view.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { dateFormatterDDMM } from '@/helpers/dates';
import { isRunning } from '@/helpers/membership/heldPlans';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import { postOrvanaWEGEvent } from '@/helpers/analytics/membershipEvents';
import { generateTestID } from '@/helpers/testId';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { holdsMembership, orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { SavingsCard } from './SavingsCard';
import { sectionText } from './sectionText';

type OrvanaSavingsProps = { isExpired: boolean; comingFrom?: string };

/** How long the Orvana membership still runs, and what it has saved. */
export function OrvanaSavings({ isExpired, comingFrom }: OrvanaSavingsProps) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const { orvanaSubscription: held, totalOrvanaSavings: savings } = useAppCommonData();
  const { orvanaPlanValidity, renewNow } = useSelector(orvanaMembershipSelector);
  const isMember = useSelector(holdsMembership);

  // Reached from a button that is drawn when the plan has expired or renewNow is 'yes', so a plan
  // that hasn't expired can be reported as about to expire without another check.
  function renew() {
    const state = isExpired ? 'Expired' : 'About to Expire';
    postOrvanaWEGEvent(patient, state, 'renew', orvanaPlanValidity, isMember, 'Membership Details');
    navigation.navigate(AppRoutes.CommonWebView, {
      url: AppConfig.Configuration.ORVANA_LANDING_URL,
      source: comingFrom,
      orvanaEventSource: comingFrom,
      helpButton: true,
    });
  }

  // For somebody who never was a member the back end sends the plan without an end date.
  const isHeld = isExpired || (isRunning(held) && Boolean(held?.endDate));
  // The renew button sits inside the strip, so renewNow alone doesn't bring it up when no plan is
  // held. The sum in the second condition is just a test for either figure: savings of 0 with one
  // emergency call used still show the card.
  return (
    <>
      {isHeld && (
        <View style={styles.expiry}>
          <OrvanaLogo style={styles.logo} />
          <Text style={[sectionText.body, styles.text]}>
            {isExpired ? 'Membership has' : `Membership ${expiry(held?.endDate)}`}
            {isExpired && <Text style={styles.bold}> expired</Text>}
          </Text>
          {(isExpired || renewNow === 'yes') && (
            <Touchable {...generateTestID('button-RENEW NOW')} onPress={renew}>
              <Text style={sectionText.action}>RENEW NOW</Text>
            </Touchable>
          )}
        </View>
      )}
      {savings && (savings.totalSavings ?? 0) + (savings.callsUsed ?? 0) > 0 && (
        <SavingsCard savings={savings} isExpired={isExpired} />
      )}
    </>
  );
}

/**
 * Called just when isExpired is false, and isHeld has then made sure that an end date exists. The
 * date is still compared with the clock, so a plan whose end has passed but isn't flagged yet
 * reads "expired on". An end equal to the present moment counts as expired too, as isAfter is
 * strict.
 */
const expiry = (endDate?: string) =>
  `${dayjs(endDate).isAfter(dayjs()) ? 'expires' : 'expired'} on ${dateFormatterDDMM(endDate, 'DD/MM/YYYY')}`;

const styles = StyleSheet.create({
  expiry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  logo: { width: 44, height: 28 },
  text: { flex: 1 },
  bold: fonts.IBMPlexSansBold(13),
});
