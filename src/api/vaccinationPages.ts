import { settings } from '@/config/settings';
import { request } from '@/platform/http/request';
import { encode } from './rest';

const { site, vaccinationDesk } = settings.hosts;
const LIMIT = 30_000;

async function readPage(path: string) {
  const url = `${site}/vaccine-booking/${path}`;
  return (await request<string>({ method: 'GET', url, timeout: LIMIT, responseType: 'text' })).data;
}

/** A booking as a web page, for the document that is made of it. */
export const readBookingPage = (id: string) => readPage(encode(id));
export const readInvoicePage = (id: string) => readPage(`invoice/${encode(id)}`);

/** What the code on a booking holds: the page that the staff of the site open with it. */
export const bookingLink = (displayId?: number | string | null) =>
  `${vaccinationDesk}/booking-confirmation/${encode(displayId)}`;
