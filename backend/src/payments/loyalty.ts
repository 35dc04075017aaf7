/*
 * Answers with the loyalty standing of the signed-in account and lists the entries behind it. Both
 * resolvers read the same account's health credits; the patient id only decides whose name is
 * shown.
 */
import { nameOf } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { creditEntriesOf, creditsOf } from '../core/healthCredits.ts';

/**
 * Ordered from the highest threshold down, because the first match wins: 400 earned gives Gold,
 * 399 gives Silver. The last row starts at 0, so a total that is not negative finds a tier.
 */
const tiers = [
  { name: 'Platinum', from: 5000 },
  { name: 'Gold', from: 400 },
  { name: 'Silver', from: 0 },
];

/** The people of a number share its health credits. */
export function getOneVeloraUser(_: unknown, { patientId }: { patientId: string }, context: Context) {
  const person = ownPerson(context, patientId);
  const { earned, available, burned, blocked } = creditsOf(signedIn(context));
  return {
    name: nameOf(person),
    tier: tiers.find(({ from }) => earned >= from)!.name,
    earnedHC: earned,
    availableHC: available,
    burnedCredits: burned,
    blockedCredits: blocked,
  };
}

export const getOneVeloraUserTransactions = (_: unknown, __: unknown, context: Context) =>
  creditEntriesOf(signedIn(context)).map((entry) => ({
    transactionDate: new Date(entry.at).toISOString(),
    businessUnit: entry.businessUnit,
    grossAmount: entry.grossAmount,
    netAmount: entry.netAmount,
    earnedHC: entry.earned,
    redeemedHC: entry.redeemed,
  }));
