import { randomUUID } from 'node:crypto';
import { consultPackages } from '../../demo/consultPackages.ts';
import { perAccount, type Account } from './accounts.ts';
import type { Refund } from './purchases.ts';

/** A prepaid bundle of consultations that an account has bought. */
export type BoughtPackage = {
  id: string;
  planId: string;
  subPlanId: string;
  startsAt: number;
  endsAt: number;
  /** Consultations so far. */
  used: number;
};

export const packageOf = (planId: string) => consultPackages.find(({ id }) => id === planId);
export const planOf = ({ planId, subPlanId }: Pick<BoughtPackage, 'planId' | 'subPlanId'>) =>
  packageOf(planId)?.plans.find(({ id }) => id === subPlanId);

/** A package has one benefit: consultations in its speciality. */
export const benefitIdOf = (planId: string) => `${planId}-consultations`;

function newPackage(planId: string, subPlanId: string, start = new Date()): BoughtPackage {
  const end = new Date(start);
  end.setMonth(end.getMonth() + (planOf({ planId, subPlanId })?.months ?? 0));
  return { id: randomUUID(), planId, subPlanId, startsAt: start.getTime(), endsAt: end.getTime(), used: 0 };
}

const aMonthAgo = () => new Date(new Date().setMonth(new Date().getMonth() - 1));

const bought = perAccount(({ kind }): BoughtPackage[] =>
  kind === 'member' ? [{ ...newPackage('family-doctor', 'family-doctor-single', aMonthAgo()), used: 1 }] : [],
);

export const packagesOf = (account: Account) => bought(account);

/** Packages that were given back, each with what reckons its refund anew. */
const givenBack = perAccount(() => new Map<string, () => Refund | undefined>());

/** Ends a package. What was booked with it still costs its price, until that is cancelled, too. */
export function giveBackPackage(account: Account, id: string, refund: () => Refund | undefined) {
  const packages = bought(account);
  packages.splice(
    packages.findIndex((one) => one.id === id),
    1,
  );
  givenBack(account).set(id, refund);
  return refund();
}

export function startPackage(account: Account, planId: string, subPlanId: string) {
  const added = newPackage(planId, subPlanId);
  bought(account).push(added);
  return added;
}

/** Takes one consultation from a package, or says why that cannot be. */
export function takeConsultation(account: Account, id: string | null | undefined) {
  const found = bought(account).find((one) => one.id === id);
  if (!found || found.endsAt < Date.now()) return { reason: 'INVALID_SUBSCRIPTION' };
  if (found.used >= (planOf(found)?.consultations ?? 0)) return { reason: 'BENEFIT_EXHAUSTED' };
  found.used += 1;
  return { from: found };
}

/** The doctor does not take part after all. Gives back its price if the package itself was given back before. */
export function returnConsultation(account: Account, id: string) {
  const found = bought(account).find((one) => one.id === id);
  if (!found) return givenBack(account).get(id)?.();
  found.used -= 1;
  return undefined;
}
