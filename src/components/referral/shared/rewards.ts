import dayjs from 'dayjs';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_HC_REFREE_RECORD } from '@/graphql/documents/account/referral';
import { dateFormatterDDMM } from '@/helpers/dates';

const VALID_DAYS = 30;

type Date = string | null | undefined;

export const dateText = (date: Date) => (date ? dateFormatterDDMM(date, 'D MMMM, YYYY') : '');

/** The last moment at which a user who was invited can spend the reward for it. */
export const refereeExpiry = (registrationDate: Date) =>
  registrationDate ? dayjs(registrationDate).add(VALID_DAYS, 'day').toISOString() : undefined;

/** What a user has earned by inviting others, and by having been invited. */
export async function askForRewards(client: VeloraClient, id: string) {
  const { data } = await client.query({
    query: GET_HC_REFREE_RECORD,
    variables: { id },
  });
  return data.getReferralRewardDetails;
}

export type Rewards = NonNullable<Awaited<ReturnType<typeof askForRewards>>>;
export type Referee = NonNullable<Rewards['referee']>;
