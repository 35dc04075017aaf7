import { randomUUID } from 'node:crypto';
import { accountWithPerson, perAccount, type Account } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';

const campaign = { id: 'refer-and-earn', campaignType: 'HC_CAMPAIGN' };
const reward = { id: 'health-credits-100', type: 'HC', value: 100 };
const VALID_DAYS = 30;
const MOST_REFERRALS = 20;

const daysFromNow = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

type Pending = { name: string; registrationDate: string; rewardEligibility: boolean };
type Claimed = { name: string; txnDate: string; expiryDate: string; rewardType: string; rewardValue: number };
type Referee = Pending & { id: string; rewardType: string; rewardValue: number };
type Referrals = { claimed: Claimed[]; pending: Pending[]; referee: Referee | null };

const referrals = perAccount(({ kind }: Account): Referrals =>
  kind === 'member'
    ? {
        claimed: [
          {
            name: 'Kavya Iyer',
            txnDate: daysFromNow(-9),
            expiryDate: daysFromNow(VALID_DAYS - 9),
            rewardType: reward.type,
            rewardValue: reward.value,
          },
        ],
        pending: [{ name: 'Dev Menon', registrationDate: daysFromNow(-3), rewardEligibility: true }],
        referee: null,
      }
    : { claimed: [], pending: [], referee: null },
);

export const getCampaignInfo = () => campaign;

export const getRewardInfoByRewardType = () => ({ id: reward.id });

export function getReferralRewardDetails(_: unknown, { id }: { id: string }, context: Context) {
  ownPerson(context, id);
  const { claimed, pending, referee } = referrals(signedIn(context));
  const totalRewardValue = claimed.reduce((sum, one) => sum + one.rewardValue, 0);
  return { totalRewardValue, rewardType: reward.type, claimed, pending, referee };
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
  const { pending, claimed } = referrals(referrer);
  const name = [person.firstName, person.lastName].filter(Boolean).join(' ') || 'Your friend';
  const registrationDate = new Date().toISOString();
  pending.unshift({
    name,
    registrationDate,
    rewardEligibility: pending.length + claimed.length < MOST_REFERRALS,
  });
  state.referee = {
    id: randomUUID(),
    name,
    registrationDate,
    rewardEligibility: true,
    rewardType: reward.type,
    rewardValue: reward.value,
  };
  return { id: state.referee.id, rewardStatus: 'REWARDED' };
}
