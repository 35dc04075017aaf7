/*
 * Returns a press handler that reports the tap to CleverTap and then looks up the campaign through
 * useWithCampaign, which calls goOn when the lookup succeeds. The tag names the lookup, not the
 * event.
 */
import { useSelector } from 'react-redux';
import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import { useAllCurrentPatients } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { useWithCampaign } from './useWithCampaign';

/** Goes on to the user's own referral link once the campaign of today is known. */
export function useReferralInvitation(tag: string, goOn: () => void) {
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  const membership = useSelector(pharmacyOrvanaAttributesSelector);
  const invite = useWithCampaign(tag, goOn);

  // The event goes out before the lookup starts, so a tap counts even when the campaign cannot be
  // loaded and goOn never runs. Page name and source are fixed, whichever screen uses the hook.
  return () => {
    postCleverTapEvent(CleverTapEventName.REFER_EARN_CTA_CLICKED, {
      ...aboutPatient(currentPatient, allCurrentPatients, getAge(currentPatient?.dateOfBirth)),
      'Orvana Member': getCleverTapOrvanaMemberValues(membership['Orvana Membership Added']),
      'Page name': 'One Velora Membership',
      'Nav src': 'Payment Success Screen',
    });
    invite();
  };
}
