/*
 * Gives back a press handler that posts the referral event, loads the campaign and then calls
 * goOn. It does the work of ReferralBannerMain's press, but the caller chooses the tag for run and
 * where to go afterwards.
 */
import { useSelector } from 'react-redux';
import { useClient } from '@/graphql/client/context';
import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { useAllCurrentPatients } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { loadCampaign } from '@/store/referralProgram/campaign';

/** Goes on to the user's own referral link once the campaign of today is known. */
export function useReferralInvitation(tag: string, goOn: () => void) {
  const client = useClient();
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  const membership = useSelector(pharmacyOrvanaAttributesSelector);
  const { run } = useSaving(handleGraphQlError);

  // Made anew on each render, so it holds the patients and the membership of that render.
  return () => {
    postCleverTapEvent(CleverTapEventName.REFER_EARN_CTA_CLICKED, {
      ...aboutPatient(currentPatient, allCurrentPatients),
      'Orvana Member': getCleverTapOrvanaMemberValues(membership['Orvana Membership Added']),
      'Page name': 'One Velora Membership',
      'Nav src': 'Payment Success Screen',
    });
    void run(tag, async () => {
      // goOn has to wait for this: a rejected load ends the work here, and the caller is not sent
      // on.
      await loadCampaign(client);
      goOn();
    });
  };
}
