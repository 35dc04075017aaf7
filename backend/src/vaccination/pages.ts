import type { Hono } from 'hono';
import { nameOf } from '../core/accounts.ts';
import { dayText } from '../core/dates.ts';
import { rupees } from '../core/money.ts';
import { escaped, webPage } from '../programmes/webPage.ts';
import { bookingWith, type Booking } from './bookings.ts';
import { sessionName } from './sites.ts';

const row = (name: string, value: string | number) =>
  `<p><strong>${name}</strong><br>${escaped(String(value))}</p>`;

const details = ({ number, patient, slot, dose }: Booking) =>
  [
    row('Booking number', number),
    row('Name', nameOf(patient)),
    row('Site', `${slot.site.name}, ${slot.site.street}, ${slot.site.place.city}`),
    row('Time', `${dayText(slot.start)}, ${sessionName(slot)}`),
    row('Vaccine', `${slot.vaccine}, ${dose.toLowerCase().replace('_', ' ')} dose`),
  ].join('');

/** Pages of single bookings, which the application turns into PDF files. Nobody can guess the id in their address. */
export function bookingPages(app: Hono) {
  app.get('/site/vaccine-booking/:id', (c) => {
    const booking = bookingWith(c.req.param('id'));
    if (!booking) return c.notFound();
    return c.html(webPage('Vaccination booking', details(booking) + row('Status', booking.status)));
  });
  app.get('/site/vaccine-booking/invoice/:id', (c) => {
    const booking = bookingWith(c.req.param('id'));
    if (booking?.status !== 'COMPLETED' && booking?.status !== 'VERIFIED') return c.notFound();
    return c.html(webPage('Invoice', details(booking) + row('Amount', rupees(booking.slot.price))));
  });
  // What the code on a booking opens at the site. Numbers can be guessed, so it names nobody.
  app.get('/vaccination/booking-confirmation/:number', (c) =>
    c.html(
      webPage(
        'Vaccination booking',
        row('Booking number', c.req.param('number')) + '<p>Please show your ID.</p>',
      ),
    ),
  );
}
