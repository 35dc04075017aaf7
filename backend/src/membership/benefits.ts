/*
 * Counts benefit uses per account and calendar month, and builds from those counts the records
 * that the membership answers show. Only countUse writes a count; the readers use the same key of
 * benefit id and month, so a new month starts at zero without any reset. initiateCallForPartner
 * ties this together: it looks the benefit up among the plans the account holds, checks the count,
 * adds a use and sends the call.
 */
import { corporateBenefits, orvanaBenefits, varaBenefits, type BenefitRow } from '../../demo/memberships.ts';
import { perAccount, type Account } from '../core/accounts.ts';
import { ownMobile, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { membershipOf } from '../core/membership.ts';
import { send } from '../core/outbox.ts';
import { pictureAddress } from '../core/pictures.ts';
import { corporatePlanOf } from './corporate.ts';

/**
 * Cuts the UTC timestamp to year and month, so the month changes at midnight UTC and not at local
 * midnight.
 */
const monthOf = (at: number) => new Date(at).toISOString().slice(0, 7);

/** Uses by benefit and month. */
const uses = perAccount(() => new Map<string, number>());
const usedInMonth = (account: Account, id: string, at = Date.now()) =>
  uses(account).get(`${id} ${monthOf(at)}`) ?? 0;

/** Customers of the partner bank are the members whose numbers end in 7. */
export const isWithPartner = ({ kind, mobile }: Account) => kind === 'member' && mobile.endsWith('7');

/**
 * With a limit of 4 and 1 use this month the record says total 4, used 1, remaining 3. Without a
 * limit it says 'unlimited' and the available count is 0.
 */
export function benefitRecord(origin: string, account: Account, row: BenefitRow) {
  const used = usedInMonth(account, row.id);
  const { uses: total } = row;
  return {
    _id: row.id,
    attribute: row.attribute,
    header_content: row.heading,
    description: row.description,
    cta_label: row.button,
    cta_action: {
      type: row.type,
      cta_action: row.action,
      meta: { action: row.action, message: row.message ?? '', webEngage: row.event ?? '' },
    },
    attribute_type: total ? { type: 'limited', total, used, remaining: total - used } : { type: 'unlimited' },
    available_count: total ? total - used : 0,
    refresh_frequency: total ? 'MONTHLY' : '',
    icon: pictureAddress(origin, 'tile', row.icon),
    cms_identifier: row.id,
  };
}

/** Uses a benefit once, or gives the use back to the month that had it. */
export const countUse = (account: Account, id: string, times = 1, at = Date.now()) =>
  uses(account).set(`${id} ${monthOf(at)}`, usedInMonth(account, id, at) + times);

/**
 * Turns true as soon as the count reaches the limit: with 2 uses a month, after the second.
 */
export const isUsedUp = (account: Account, { id, uses: total = 0 }: BenefitRow) =>
  usedInMonth(account, id) >= total;

/**
 * Plans add up, so an account can hold rows from several of them at once; an ended membership or
 * corporate plan adds none.
 */
const heldBy = (account: Account) => [
  ...(membershipOf(account) ? orvanaBenefits : []),
  ...(isWithPartner(account) ? varaBenefits : []),
  ...(corporatePlanOf(account) ? corporateBenefits : []),
];

type CallArguments = { mobileNumber: string; benefitId: string };

export function initiateCallForPartner(
  _: unknown,
  { mobileNumber, benefitId }: CallArguments,
  context: Context,
) {
  const account = ownMobile(context, mobileNumber);
  // Searching only the held rows refuses benefits of other plans, and the type keeps benefits that
  // are not calls out of this route.
  const benefit = heldBy(account).find(({ id, type }) => id === benefitId && type === 'CALL_API');
  if (!benefit) throw refuse('INVALID_BENEFIT');
  if (isUsedUp(account, benefit)) throw refuse('BENEFIT_EXHAUSTED');
  // Comes after both checks, so a refused request uses nothing up.
  countUse(account, benefitId);
  send(account.mobile, { channel: 'call', text: 'A doctor calls you back.' });
  return { success: true };
}
