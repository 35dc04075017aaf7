import { settings } from '@/config/settings';
import { request } from '@/platform/http/request';
import { encode } from './rest';

const vaccinationADMINBaseUrl = `${settings.hosts.vaccinationDesk}/`;
const vaccineBookingPDFBaseUrl = `${settings.hosts.site}/vaccine-booking/`;
const LIMIT = 30_000;

async function readPage(path: string) {
  const url = vaccineBookingPDFBaseUrl + path;
  return (await request<string>({ method: 'GET', url, timeout: LIMIT, responseType: 'text' })).data;
}

/** A booking as a web page, for the document that is made of it. */
export const readBookingPage = (id: string) => readPage(encode(id));
export const readInvoicePage = (id: string) => readPage(`invoice/${encode(id)}`);

/** What the code on a booking holds: the page that the staff of the site open with it. */
export const bookingLink = (displayId?: number | string | null) =>
  `${vaccinationADMINBaseUrl}booking-confirmation/${encode(displayId)}`;
