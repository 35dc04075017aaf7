import { g } from '@/helpers/safeAccess';
import type { PackageSubscription } from './types';

const usable = ['active', 'deferred_active'];

type Wanted = { subscriptionId?: string | null; subPlanId?: string | null };

const packagesIn = (response: unknown) => (g(response, 'VELORA_CONSULT') ?? []) as PackageSubscription[];

/** Finds a package among the user's subscriptions; undefined unless consultations can be booked with it. */
export const usablePackage = (response: unknown, { subscriptionId, subPlanId }: Wanted) =>
  packagesIn(response).find(
    (one) =>
      one.plan_vertical === 'Consult' &&
      usable.includes(one.status ?? '') &&
      (!subPlanId || one.sub_plan_id === subPlanId) &&
      (!subscriptionId || one.subscription_id === subscriptionId),
  );

/** One that has expired was not. */
export const isGivenBack = (response: unknown, subscriptionId: string) =>
  packagesIn(response).every(
    (one) => one.subscription_id !== subscriptionId || one.status?.toUpperCase() === 'CANCELLED',
  );
