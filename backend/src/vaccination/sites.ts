/*
 * Works out vaccination slots on demand instead of storing them: a slot follows from its site's
 * position in the list, the date, the session and who pays. slotsOf does the arithmetic, slotsOn
 * limits it to days that can be booked, and slotWith turns an id back into its slot by computing
 * that day again. No bookings are counted here, so places is either 0 or 20.
 */
import { hospitals, type Hospital } from '../consultations/hospitals.ts';
import { timeText } from '../core/dates.ts';

const DAYS_AHEAD = 31;

const vaccines = ['COVISHIELD', 'COVAXIN'] as const;
const prices: Record<(typeof vaccines)[number], number> = { COVISHIELD: 780, COVAXIN: 1410 };

/** A vaccination centre is a hospital or clinic of the house. */
const sites = hospitals.filter(({ name }) => name.startsWith('Velora'));

export const sitesIn = (city: string) =>
  sites.filter(({ place }) =>
    `${place.city}, ${place.state}`.toLowerCase().includes(city.trim().toLowerCase()),
  );

export type Slot = {
  id: string;
  site: Hospital;
  start: number;
  end: number;
  vaccine: (typeof vaccines)[number];
  /** The employer pays. */
  isCorporate: boolean;
  price: number;
  paymentType: 'IN_APP_PURCHASE' | 'COD' | 'CASHLESS';
  places: number;
};

const sessions = [9, 11, 14, 16];
export const sessionName = ({ start, end }: Slot) => `${timeText(start)} - ${timeText(end)}`;

/**
 * The en-CA locale writes YYYY-MM-DD, here for the local day rather than the UTC one.
 */
const dateText = (at: number) => new Date(at).toLocaleDateString('en-CA');
export const dates = () =>
  Array.from({ length: DAYS_AHEAD }, (_, days) => dateText(new Date().setDate(new Date().getDate() + days)));

function slotsOf(site: Hospital, date: string, isCorporate: boolean): Slot[] {
  const [year = 0, month = 1, day = 1] = date.split('-').map(Number);
  const start = new Date(year, month - 1, day);
  // Found by identity, so the site must come from this list: a copy gives -1 and no vaccine for
  // the first session. With number 1 on the 3rd, the session at 9 has COVAXIN and no places, as 5
  // + 9 + 0 is divisible by 7.
  const number = sites.indexOf(site);
  const isBookedOut = start.getDay() === 6 && site !== sitesIn(site.place.city)[0];
  return sessions.map((hour, at): Slot => {
    const vaccine = vaccines[(number + at) % vaccines.length]!;
    return {
      id: `${site.id}.${date}.${at}.${isCorporate ? 'c' : 'r'}`,
      site,
      start: new Date(start).setHours(hour),
      end: new Date(start).setHours(hour + 2),
      vaccine,
      isCorporate,
      price: isCorporate ? 0 : prices[vaccine],
      // Clinics take the money at the desk.
      paymentType: isCorporate ? 'CASHLESS' : site.type === 'CLINIC' ? 'COD' : 'IN_APP_PURCHASE',
      // Some sessions are full of people who booked elsewhere, and so are the Saturdays of all but the first in a city.
      places: isBookedOut || (number * 5 + day * 3 + at) % 7 === 0 ? 0 : 20,
    };
  });
}

/** The slots of a site on a day that have not begun to end. There are none on Sundays. */
export function slotsOn(site: Hospital, date: string, isCorporate: boolean) {
  const day = date.slice(0, 10);
  // Without an offset the time is read as local, so the weekday agrees with dates().
  if (new Date(`${day}T00:00`).getDay() === 0 || !dates().includes(day)) return [];
  return slotsOf(site, day, isCorporate).filter(({ end }) => end > Date.now());
}

/**
 * Goes round slotsOn, which would drop a past day, so Sundays are not left out either.
 */
export const pastSlot = (site: Hospital, daysAgo: number, isCorporate: boolean) =>
  slotsOf(site, dateText(new Date().setDate(new Date().getDate() - daysAgo)), isCorporate)[0]!;

/**
 * The split only finds site, day and payer. The whole id must then match a slot computed now, so a
 * slot that has ended gives undefined.
 */
export function slotWith(id: string | null | undefined) {
  const [siteId, date = '', , payer] = (id ?? '').split('.');
  const site = sites.find((one) => one.id === siteId);
  return site && slotsOn(site, date, payer === 'c').find((slot) => slot.id === id);
}

export const siteWith = (id: string) => sites.find((site) => site.id === id);

export const siteRecord = (site: Hospital, isCorporate: boolean) => ({
  id: site.id,
  name: site.name,
  created_at: '2021-05-01T00:00:00.000Z',
  city: site.place.city,
  state: site.place.state,
  is_corporate_site: isCorporate,
  street_line1: site.street,
  street_line2: site.district,
  street_line3: site.place.pincode,
});
