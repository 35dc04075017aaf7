/*
 * Derives what the row of a stored card shows and what paying with it costs, from the card and its
 * offer alone.
 */
import type { MethodOffer, StoredCard } from '@/components/shared/payment/types';
import { nameFormater, removeWhiteSpaces } from '@/helpers/text';
import { offerText } from './offerText';

type NamedCard = Pick<StoredCard, 'card_number' | 'card_issuer' | 'card_type'>;

export function cardLabel({ card_number, card_issuer, card_type }: NamedCard) {
  const kind = removeWhiteSpaces(nameFormater(card_type));
  const words = [card_issuer?.replace('Bank', '').trim(), kind, 'Card'];
  // Seven characters keep the masked end, such as XX-1111, and missing words leave no gap.
  return `${(card_number ?? '').slice(-7)} • ${words.filter(Boolean).join(' ')}`;
}

export const savedCardOffer = (offer: MethodOffer) =>
  offerText(offer, offer.description?.description, (amount) => amount >= 50);

export const amountAfter = (offer: MethodOffer | null | undefined, amount: number) =>
  amount - Number(offer?.discount_amount ?? 0);

export type CardToPayWith = StoredCard & { expired?: boolean | null };

/** Not every answer says whether a card has expired, but each says when it does: at the end of a month. */
export function isExpired({ expired, card_exp_month, card_exp_year }: CardToPayWith, now = new Date()) {
  if (typeof expired === 'boolean') return expired;
  const [month, year] = [Number(card_exp_month), Number(card_exp_year)];
  // `Date` counts months from 0, so month 8 of year 31 gives 1 September 2031, the first moment at
  // which the card is expired.
  return month > 0 && year > 0 && new Date(year < 100 ? year + 2000 : year, month) <= now;
}
