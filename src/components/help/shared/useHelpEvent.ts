import { useSelector } from 'react-redux';
import { needHelpCleverTapEvent } from '@/helpers/analytics/needHelpEvent';
import type { CleverTapEvent } from '@/helpers/analytics/names';
import { useAllCurrentPatients } from '@/providers/patients';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';

/** Reports what the user does on a page of the help desk. */
export function useHelpEvent(source: string) {
  const { allCurrentPatients, currentPatient } = useAllCurrentPatients();
  const { orvanaPlanValidity, orvanaSubscriptionId } = useSelector(orvanaMembershipSelector);
  return (event: CleverTapEvent, attributes?: Record<string, unknown>) =>
    void needHelpCleverTapEvent(
      event,
      allCurrentPatients,
      currentPatient,
      orvanaPlanValidity,
      Boolean(orvanaSubscriptionId),
      source,
      attributes,
    );
}
