import { randomUUID } from 'node:crypto';
import { accountWithPerson, nameOf, perAccount, type Account, type Person } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { DAY } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { rewardsCome } from '../core/healthCredits.ts';
import { amountOf, happened as labEvents, ordersOf as labOrdersOf } from '../labTests/orders.ts';
import { happened, keptWorth, ordersOf } from '../pharmacy/orders.ts';
import { daysToReturn } from '../pharmacy/returns.ts';

const campaign = { id: 'refer-and-earn', campaignType: 'HC_CAMPAIGN' };
const reward = { id: 'health-credits-100', rewardType: 'HC', rewardValue: 100, validFor: 30 * DAY };
/** What a friend must spend at once before the referrer is paid. */
export const LEAST_ORDER = 300;
/** The terms of the programme: how many friends count. */
const most = [
  { within: 7 * DAY, friends: 5 },
  { within: 30 * DAY, friends: 20 },
];

/** A friend who joined through somebody's link. */
type Joined = {
  id: string;
  name: string;
  joinedAt: number;
  isEligible: boolean;
  /** When the friend's first order brought the reward. */
  earnedAt: () => number | undefined;
};

type Referee = { id: string; personId: string; registrationDate: string };
type Referrals = { begunAt: number; joined: Joined[]; referee: Referee | null };

const friend = (
  name: string,
  joinedAt: number,
  isEligible: boolean,
  earnedAt: Joined['earnedAt'] = () => undefined,
): Joined => ({ id: randomUUID(), name, joinedAt, isEligible, earnedAt });

const referrals = perAccount(({ kind, people }: Account): Referrals => {
  const now = Date.now();
  const joined =
    kind === 'member'
      ? [
          friend('Dev Menon', now - 3 * DAY, true),
          friend('Nisha Pillai', now - 4 * DAY, false),
          friend('Kavya Iyer', now - 12 * DAY, true, () => now - 9 * DAY),
        ]
      : [];
  const referee =
    kind === 'family'
      ? { id: randomUUID(), personId: people[0]!.id, registrationDate: text(now - 10 * DAY) }
      : null;
  return { begunAt: now, joined, referee };
});

export const getCampaignInfo = () => campaign;

export const getRewardInfoByRewardType = () => ({ id: reward.id });

const text = (time: number) => new Date(time).toISOString();

export function getReferralRewardDetails(_: unknown, { id }: { id: string }, context: Context) {
  const person = ownPerson(context, id);
  const { joined, referee } = referrals(signedIn(context));
  const { rewardType, rewardValue, validFor } = reward;
  const claimed = joined.flatMap(({ name, isEligible, earnedAt }) => {
    const paidAt = isEligible ? earnedAt() : undefined;
    return paidAt
      ? [{ name, rewardType, rewardValue, txnDate: text(paidAt), expiryDate: text(paidAt + validFor) }]
      : [];
  });
  const pending = joined
    .filter(({ isEligible, earnedAt }) => !isEligible || !earnedAt())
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
    referee: referee && {
      ...referee,
      name: nameOf(person),
      rewardType,
      rewardValue,
      // The others of the family use the same phone.
      rewardEligibility: person.id === referee.personId,
    },
  };
}

/** The friend has the credits from the start, who sent the link once they are earned. */
rewardsCome((account) => {
  const { begunAt, joined, referee } = referrals(account);
  const earned = joined.map(({ id, isEligible, earnedAt }) => ({
    id,
    at: isEligible ? earnedAt() : undefined,
  }));
  const welcome = { id: referee?.id ?? '', at: referee ? Date.parse(referee.registrationDate) : undefined };
  return [...earned, welcome].flatMap(({ id, at }) =>
    // What the demonstration begins with is in the balance from the start.
    at && at >= begunAt
      ? [{ id, at, businessUnit: 'Referral', earned: reward.rewardValue, validFor: reward.validFor }]
      : [],
  );
});

/** When the terms give something for the friend: medicines once they stay there, lab tests with their report. */
function earnedBy(account: Account, joinedAt: number) {
  const medicines = ordersOf(account).map((order) => {
    const delivered = happened(order).find(({ status }) => status === 'DELIVERED')?.at ?? Infinity;
    return { order, amount: keptWorth(order), at: delivered + daysToReturn * DAY };
  });
  const tests = labOrdersOf(account).map((order) => ({
    order,
    amount: amountOf(order),
    at: labEvents(order).find(({ status }) => status === 'REPORT_GENERATED')?.at ?? Infinity,
  }));
  const counted = [...medicines, ...tests].filter(
    ({ order, amount }) => order.createdAt >= joinedAt && amount >= LEAST_ORDER,
  );
  const first = Math.min(...counted.map(({ at }) => at));
  return first <= Date.now() ? first : undefined;
}

/** Notes with the friend who sent the link that somebody joined through it, once. */
function join(own: Account, person: Person, referrerId: string | null | undefined) {
  const referrer = referrerId ? accountWithPerson(referrerId) : undefined;
  if (!referrer || referrer === own) throw refuse('INVALID_REFERRER');
  const state = referrals(own);
  if (state.referee) throw refuse('ALREADY_REFERRED');
  const { joined } = referrals(referrer);
  const joinedAt = Date.now();
  const isEligible = most.every(
    ({ within, friends }) => joined.filter((one) => one.joinedAt > joinedAt - within).length < friends,
  );
  joined.unshift({
    ...friend('', joinedAt, isEligible, () => earnedBy(own, joinedAt)),
    // Somebody new gives it later.
    get name() {
      return nameOf(person) || 'Your friend';
    },
  });
  state.referee = { id: randomUUID(), personId: person.id, registrationDate: text(joinedAt) };
  return state.referee;
}

type ReferralInput = { refereeId?: string | null; referrerId?: string | null };

/** Sent by those whom the hospital knew before they joined. */
export function addReferralRecord(
  _: unknown,
  { referralInput: { refereeId, referrerId } }: { referralInput: ReferralInput },
  context: Context,
) {
  const { id } = join(signedIn(context), ownPerson(context, refereeId), referrerId);
  return { id, rewardStatus: 'REWARDED' };
}

/** Of all others the attribution service tells, which anybody can reach: it counts for somebody new alone. */
export function hearOfReferral(event: { name: string; data?: unknown }) {
  if (event.name !== 'Registration_Referrer') return;
  const { referee_id, referrer_id } = (event.data ?? {}) as Record<string, string | undefined>;
  const own = accountWithPerson(referee_id ?? '');
  const person = own?.people.find(({ id }) => id === referee_id);
  if (own?.kind !== 'new' || !person) return;
  try {
    join(own, person, referrer_id);
  } catch {
    // The service wants no answer.
  }
}
