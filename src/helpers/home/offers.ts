import { instantRead, type Instant } from '@/helpers/dates';

/** A tap on an offer with this text does nothing. */
export const OFFER_EXPIRED = 'Offer Expired';

const MINUTE = 60_000;

/** Fills {time_till_expiry} with what is left of an offer; days count as hours. One without an end counts as expired. */
export function getNotchText(expiry: Instant, template: string | null | undefined) {
  const left = instantRead(expiry) - Date.now();
  if (!(left > 0)) return OFFER_EXPIRED;
  const minutes = Math.floor(left / MINUTE);
  const hours = Math.floor(minutes / 60);
  const text = hours ? `${hours} Hrs ${minutes % 60} Min` : `${minutes} Min`;
  return (template ?? '').replace('{time_till_expiry}', text);
}
