import { AppConfig } from '@/config/AppConfig';
import type { OfferTemplate } from '@/config/tables/offersTemplate';
import { DAY, instantRead, type Instant } from '@/helpers/dates';
import { OFFER_EXPIRED } from '@/helpers/home/offers';
import { countOf } from '@/helpers/text';
import type { Offer } from './types';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

type Templates = { templates?: Record<string, OfferTemplate | undefined> } | null;

/** The colours of a card: the operator's own, or else those that came with the application. */
export function getOfferTemplate(name: string | null | undefined, remote?: Templates): OfferTemplate {
  const { templates } = AppConfig.DEFAULT_OFFERS_TEMPLATE;
  const usual = templates.default!;
  // A template of the operator may leave something out.
  return { ...usual, ...(remote?.templates?.[name ?? ''] ?? templates[name ?? '']) };
}

function timeLeft(left: number) {
  const days = Math.floor(left / DAY);
  const weeks = Math.floor(days / 7);
  const hours = Math.floor((left % DAY) / HOUR);
  const minutes = Math.floor((left % HOUR) / MINUTE);
  if (weeks) return countOf(weeks, 'Week');
  if (days) return countOf(days, 'Day');
  if (hours) return countOf(hours, 'Hour');
  return minutes ? countOf(minutes, 'Minute') : 'less than a minute';
}

/** Says in a card's notch how long the offer still holds. */
export function getOfferExpiryText(end: Instant, template: string | null | undefined) {
  const left = instantRead(end) - Date.now();
  if (!(left >= SECOND)) return OFFER_EXPIRED;
  return template?.replace('{time_till_expiry}', () => timeLeft(left));
}

export const hasStarted = ({ start_at }: Offer) => !(Number(start_at) * SECOND > Date.now());

/** An offer whose end nobody can read counts as over. */
export const isOver = ({ expired_at }: Offer) => !(instantRead(expired_at) > Date.now());

/** Browsers run a longer timer at once. */
const LONGEST_TIMER = 2 ** 31 - 1;

export const untilNextEnd = (offers: readonly Offer[]) =>
  Math.min(LONGEST_TIMER, ...offers.map(({ expired_at }) => instantRead(expired_at) - Date.now()));

/** The title over the offers, which stays empty until one of them has begun. */
export const offersSectionTitle = (offers: readonly Offer[]) =>
  offers.some(hasStarted) ? offers[0]?.heading || 'Offers for you' : '';

const actions: Record<string, string | undefined> = {
  pharmacy: 'PHARMACY_LANDING',
  // Spelt as the back end spells it.
  consulation: 'SPECIALITY_LISTING',
  diagnostics: 'DIAGNOSTICS_LANDING',
  consult_package: 'CONSULT_PACKAGE',
};

export const getOfferCtaAction = (vertical: string | null | undefined) =>
  actions[vertical?.toLowerCase() ?? ''];
