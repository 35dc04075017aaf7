import { randomUUID } from 'node:crypto';
import { accountWithPerson, nameOf, perAccount, type Account } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { DAY } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { ordersOf } from '../pharmacy/orders.ts';

const campaign = { id: 'refer-and-earn', campaignType: 'HC_CAMPAIGN' };
const reward = { id: 'health-credits-100', rewardType: 'HC', rewardValue: 100, validFor: 30 * DAY };
/** What a friend must spend at once before the referrer is paid. */
const LEAST_ORDER = 300;
const MOST_REFERRALS = 20;

/** A friend who joined through somebody's link. */
type Joined = { name: string; joinedAt: number; isEligible: boolean; firstOrderAt: () => number | undefined };

type Referee = { id: string; name: string; registrationDate: string };
type Referrals = { joined: Joined[]; referee: Referee | null };

const referrals = perAccount(({ kind, people }: Account): Referrals => {
  const now = Date.now();
  const joined =
    kind === 'member'
      ? [
          { name: 'Dev Menon', joinedAt: now - 3 * DAY, isEligible: true, firstOrderAt: () => undefined },
          { name: 'Nisha Pillai', joinedAt: now - 4 * DAY, isEligible: false, firstOrderAt: () => undefined },
          {
            name: 'Kavya Iyer',
            joinedAt: now - 12 * DAY,
            isEligible: true,
            firstOrderAt: () => now - 9 * DAY,
          },
        ]
      : [];
  const referee =
    kind === 'family'
      ? { id: randomUUID(), name: nameOf(people[0]), registrationDate: text(now - 10 * DAY) }
      : null;
  return { joined, referee };
});

export const getCampaignInfo = () => campaign;

export const getRewardInfoByRewardType = () => ({ id: reward.id });

const text = (time: number) => new Date(time).toISOString();

export function getReferralRewardDetails(_: unknown, { id }: { id: string }, context: Context) {
  ownPerson(context, id);
  const { joined, referee } = referrals(signedIn(context));
  const { rewardType, rewardValue, validFor } = reward;
  const claimed = joined.flatMap(({ name, isEligible, firstOrderAt }) => {
    const paidAt = isEligible ? firstOrderAt() : undefined;
    return paidAt
      ? [{ name, rewardType, rewardValue, txnDate: text(paidAt), expiryDate: text(paidAt + validFor) }]
      : [];
  });
  const pending = joined
    .filter(({ isEligible, firstOrderAt }) => !isEligible || !firstOrderAt())
    .map(({ name, joinedAt, isEligible }) => ({
      name,
      registrationDate: text(joinedAt),
      rewardEligibility: isEligible,
    }));
  return {
    totalRewardValue: claimed.length * rewardValue,
    rewardType,
    claimed,
    pending,
    referee: referee && { ...referee, rewardType, rewardValue, rewardEligibility: true },
  };
}

type ReferralInput = { refereeId?: string | null; referrerId?: string | null };

/** Tells the friend who sent the link that somebody joined through it, once. */
export function addReferralRecord(
  _: unknown,
  { referralInput: { refereeId, referrerId } }: { referralInput: ReferralInput },
  context: Context,
) {
  const person = ownPerson(context, refereeId);
  const own = signedIn(context);
  const referrer = referrerId ? accountWithPerson(referrerId) : undefined;
  if (!referrer || referrer === own) throw refuse('INVALID_REFERRER');
  const state = referrals(own);
  if (state.referee) throw refuse('ALREADY_REFERRED');
  const { joined } = referrals(referrer);
  const name = nameOf(person) || 'Your friend';
  const joinedAt = Date.now();
  joined.unshift({
    name,
    joinedAt,
    isEligible: joined.length < MOST_REFERRALS,
    firstOrderAt: () =>
      ordersOf(own).findLast((order) => order.createdAt >= joinedAt && order.amount >= LEAST_ORDER)
        ?.createdAt,
  });
  state.referee = { id: randomUUID(), name, registrationDate: text(joinedAt) };
  return { id: state.referee.id, rewardStatus: 'REWARDED' };
}
