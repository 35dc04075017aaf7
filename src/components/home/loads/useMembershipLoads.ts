import { useState } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import { fetchPlanBenefitSubscriptions } from '@/components/shared/plans/loads/loadPlans';
import {
  fetchSubscriptionsByStatus,
  loadOrvanaSavings,
  noMembership,
  type MembershipStatus,
} from '@/components/shared/plans/loads/loadStatus';
import { useClient } from '@/graphql/client/context';
import { homeCache } from '@/helpers/cache';
import {
  setOrvanaDataLoading,
  setOrvanaPlanValidity,
  setOrvanaSavings,
  setRenewNow,
} from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { useMissingLoads } from './useMissingLoads';

const { dispatch } = store;
const cached = <Value>(key: string) => homeCache.get<Value>(key).catch(() => undefined);

/** Loads whether the user is a member, with their plans and what the membership has saved them. */
export function useMembershipLoads() {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber;
  const app = useAppCommonData();
  const consult = useConsultData();
  const [isOrvanaMember, setIsOrvanaMember] = useState<MembershipStatus['isOrvanaMember'] | ''>('');

  /** Resolves with the attributes that events carry about the membership. */
  async function loadActiveSubscriptions() {
    if (!mobileNumber) return undefined;
    const status = await fetchSubscriptionsByStatus(client, mobileNumber, app);
    note('status', status !== undefined);
    if (status) setIsOrvanaMember(status.isOrvanaMember);
    return status?.attributes ?? noMembership;
  }

  async function loadSubscriptionsWithBenefits() {
    if (!mobileNumber) return;
    const plans = await fetchPlanBenefitSubscriptions(client, mobileNumber, { app, consult });
    note('plans', plans !== undefined);
  }

  // Asked again until it succeeds: a member who counts as none would pay more, and could buy a second membership.
  const { note, loadMissing: loadMissingMembership } = useMissingLoads({
    status: loadActiveSubscriptions,
    plans: loadSubscriptionsWithBenefits,
  });

  return {
    isOrvanaMember,
    loadActiveSubscriptions,
    loadSubscriptionsWithBenefits,
    loadMissingMembership,

    /** Shows the membership that the device has kept until the new answers are there. */
    async restoreMembership() {
      const [validity, renewNow, status, savings] = await Promise.all([
        cached<Record<string, unknown>>('planValidity'),
        cached<string>('renewNow'),
        cached<string>('orvanaStatus'),
        cached<number>('orvanaSavings'),
      ]);
      if (validity) dispatch(setOrvanaPlanValidity(validity));
      if (renewNow) dispatch(setRenewNow(renewNow));
      if (status) app.setOrvanaStatus(status);
      if (savings) dispatch(setOrvanaSavings(savings));
      dispatch(setOrvanaDataLoading(false));
    },

    async loadOrvanaSavings() {
      if (mobileNumber) await loadOrvanaSavings(client, mobileNumber);
    },
  };
}
