/*
 * Joins the separate load hooks of home into one object that the other home hooks take as their
 * argument. Values, membership and offers are gathered first because usePatientLoads calls some of
 * their loads itself. restoreAll waits for all restores to settle and does not reject when one
 * fails, so the first visit, which waits for it, still gets its page.
 */
import { useConsultData } from '@/providers/ConsultData';
import { useInbox } from '@/components/account/notifications/inbox/useInbox';
import { restoreDoctors, restoreSymptoms } from '@/components/shared/homePages/doctors/restoreCards';
import { useOffers } from '../offers/useOffers';
import { useWelvio } from '../programmes/useWelvio';
import { useHomeValues } from './useHomeValues';
import { useMedibar } from '@/components/shared/homePages/medibar/useMedibar';
import { useMembershipLoads } from './useMembershipLoads';
import { usePatientLoads } from './usePatientLoads';

/**
 * Derived from the hook, so a load added there is known to the hooks that take HomeLoads.
 */
export type HomeLoads = ReturnType<typeof useHomeLoads>;

/** All loads of home, with their answers. */
export function useHomeLoads() {
  const values = useHomeValues();
  const membership = useMembershipLoads();
  const offers = useOffers();
  const consult = useConsultData();
  const shown = { ...values, ...membership, ...offers };
  return {
    ...shown,
    ...usePatientLoads(shown),
    ...useInbox(),
    ...useMedibar(),
    ...useWelvio(),

    /** Shows what the device has kept of the last visit until the new answers are there. */
    restoreAll: () =>
      Promise.allSettled([
        values.restoreCachedHomeData(),
        membership.restoreMembership(),
        offers.restoreOffers(),
        restoreDoctors(consult),
        restoreSymptoms(consult),
      ]),
  };
}
