/*
 * Copies the memberships from an answer into two store slices, overwriting whatever stood there.
 * Missing entries are written as empty values rather than skipped, so an earlier membership cannot
 * linger.
 */
import {
  setIsMembershipUnknown,
  setIsOrvanaSubscription,
  setOrvanaPlanValidity,
  setOrvanaSubscriptionId,
} from '@/store/orvanaMembership/slice';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import type { Subscriptions } from './types';

/**
 * Every field is optional, hence the fallbacks wherever one is read.
 */
type Held = {
  _id?: string;
  status?: string;
  name?: string;
  plan_id?: string;
  start_date?: string;
  end_date?: string;
  expires_in?: number;
  renewNow?: boolean | null;
  source_meta_data?: { source_identifier?: string } | null;
};

const { dispatch } = store;

/** Takes over which memberships the user holds: one that has lapsed goes. Gives the running one. */
export function keepMemberships(subscriptions: Subscriptions, isPlanInCart: boolean) {
  const [partner] = (subscriptions.VARA ?? []) as Held[];
  dispatch(pharmacyHomepageActions.setVaraSubscriptionId(partner?._id ?? ''));
  // A name without an id is dropped, so the two partner fields never describe a plan that has no
  // id.
  dispatch(pharmacyHomepageActions.setVaraPlanName((partner?._id && partner.name) || ''));

  const running = ((subscriptions.VELORA ?? []) as Held[]).find(
    ({ _id, status }) => _id && status === 'active',
  );
  dispatch(setIsMembershipUnknown(false));
  dispatch(setOrvanaSubscriptionId(running?._id ?? ''));
  // A plan in the cart sets this flag by itself, while the id stays empty and the validity null.
  // Code that needs a held membership must check the id.
  dispatch(setIsOrvanaSubscription(Boolean(running) || isPlanInCart));
  dispatch(
    setOrvanaPlanValidity(
      running
        ? {
            startDate: running.start_date,
            endDate: running.end_date,
            expiry: running.expires_in,
            plan_id: running.plan_id,
            source_identifier: running.source_meta_data?.source_identifier,
          }
        : null,
    ),
  );
  return running;
}
