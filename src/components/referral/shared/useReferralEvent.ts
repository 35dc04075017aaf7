/*
 * Returns a function that posts an analytics event with details of the patient, the membership,
 * the page and the source.
 */
import { useSelector } from 'react-redux';
import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import type { CleverTapEvent } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { useAllCurrentPatients } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';

/** Reports what the user does on a page about referrals. */
export function useReferralEvent(page: string) {
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  const membership = useSelector(pharmacyOrvanaAttributesSelector);
  // Holds the patient and membership of the render it was made in, so an effect that calls it
  // later should reach it through an effect event to report current values.
  return (event: CleverTapEvent, source: string) =>
    postCleverTapEvent(event, {
      ...aboutPatient(currentPatient, allCurrentPatients),
      'Orvana Member': getCleverTapOrvanaMemberValues(membership['Orvana Membership Added']),
      'Page name': page,
      'Nav src': source,
    });
}
