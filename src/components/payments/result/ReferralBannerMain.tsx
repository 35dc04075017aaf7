/*
 * Puts the referral banner into a side margin and handles the press on it. A press posts an
 * analytics event, loads the campaign through run, and then navigates. The patients and the
 * membership read here serve the event alone, while the client serves the loading.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { goTo } from '@/helpers/goTo';
import { useSaving } from '@/helpers/useSaving';
import { useAllCurrentPatients } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { loadCampaign } from '@/store/referralProgram/campaign';
import { InnerReferralBanner } from './InnerReferralBanner';

/** The invitation as result pages show it: it leaves nothing of them behind. */
export function ReferralBannerMain({ comingFrom }: { comingFrom: string }) {
  const client = useClient();
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  const membership = useSelector(pharmacyOrvanaAttributesSelector);
  const { run } = useSaving(handleGraphQlError);

  // The event goes out before anything is loaded, so a press is counted even if the campaign can't
  // be fetched. Its page name and source are fixed; comingFrom goes to the share screen and not
  // into the event.
  function open() {
    postCleverTapEvent(CleverTapEventName.REFER_EARN_CTA_CLICKED, {
      ...aboutPatient(currentPatient, allCurrentPatients),
      'Orvana Member': getCleverTapOrvanaMemberValues(membership['Orvana Membership Added']),
      'Page name': 'One Velora Membership',
      'Nav src': 'Payment Success Screen',
    });
    // The press does not wait for this work, hence void. Within it the order matters: if
    // loadCampaign rejects, goTo is not reached and the user stays on the result page.
    void run('PaymentStatus_GetRewardCampaignID', async () => {
      await loadCampaign(client);
      goTo([
        { name: AppRoutes.TabBar, params: { comingFromLink: true, isDeeplink: true } },
        { name: AppRoutes.ShareReferLink, params: { comingFrom } },
      ]);
    });
  }

  return (
    <View style={styles.margin}>
      <InnerReferralBanner onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({ margin: { marginHorizontal: 16 } });
