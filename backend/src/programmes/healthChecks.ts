/*
 * Books preventive health checks through web pages and reports them to the application. The
 * booking page offers people, hospitals and times; its form is posted back, checked against the
 * same sources and added to the account's list. The GraphQL answer and the page of booked checks
 * read that list. The pages learn whose account it is from a token, which comes in the address and
 * travels on in a hidden field of the form.
 */
import type { Hono } from 'hono';
import { hospitals } from '../consultations/hospitals.ts';
import { perAccount, type Account } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { DAY, soonText } from '../core/dates.ts';
import { pictureAddress } from '../core/pictures.ts';
import { accountOfPage, escaped, queryOf, signInAgain, webPage } from './webPage.ts';

/** The partner's preventive health check, done at a hospital. */
type HealthCheck = { number: number; patientId: string; hospital: string; at: number };

/**
 * Shared by the first bookings and those made on the page, so numbers do not repeat while the
 * process runs. It is raised before use: the first is 88001.
 */
let lastNumber = 88_000;

/**
 * A member starts with one booking at 8:00, nine days ahead, at the first hospital in the list.
 * setHours returns the moment as a number, which is what the field holds.
 */
const lists = perAccount(({ kind, people: [self] }): HealthCheck[] =>
  kind === 'member' && self
    ? [
        {
          number: ++lastNumber,
          patientId: self.id,
          hospital: hospitals[0]!.name,
          at: new Date(Date.now() + 9 * DAY).setHours(8, 0, 0, 0),
        },
      ]
    : [],
);

export function getAllWelvioAppointments(_: unknown, { patientId }: { patientId: string }, context: Context) {
  const person = ownPerson(context, patientId);
  return {
    appointments: lists(signedIn(context))
      .filter((one) => one.patientId === person.id)
      .map(({ number, at }) => ({
        appointmentStartDateTimeUTC: new Date(at).toISOString(),
        // The booking is complete, not the check.
        status: 'COMPLETED',
        displayId: number,
        bookingSource: 'Velorahub_Android',
      })),
  };
}

/**
 * A run of other characters becomes one hyphen: 'City Hospital, North' gives
 * 'city-hospital-north'. A name ending in such a character keeps a hyphen at its end, and the slug
 * asked for must have it too.
 */
const slugOf = (name: string) => name.toLowerCase().replaceAll(/[^a-z0-9]+/g, '-');

export const getWelvioHospitalBySlug = (_: unknown, { hospitalSlug }: { hospitalSlug: string }) => ({
  hospitals: hospitals
    .filter(({ type, name }) => type === 'HOSPITAL' && slugOf(name) === hospitalSlug.toLowerCase())
    .map(({ id, name }) => ({ id, name })),
});

/**
 * Value and label are escaped, but the name is written as it is, so it has to be a fixed word such
 * as 'patient' or 'at'.
 */
const choice = (name: string, value: string | number, label: string, isChosen: boolean) =>
  `<label><input type="radio" name="${name}" value="${escaped(String(value))}" ${isChosen ? 'checked' : ''}><span>${escaped(label)}</span></label>`;

/**
 * Ten times: 8:00 and 10:00 on the five days from tomorrow. They rest on the day and not on the
 * minute, so working them out again when the form arrives gives the same numbers.
 */
const freeTimes = () =>
  [1, 2, 3, 4, 5].flatMap((days) =>
    [8, 10].map((hour) => new Date(Date.now() + days * DAY).setHours(hour, 0, 0, 0)),
  );

function bookingPage(account: Account, token: string, query: URLSearchParams) {
  const offering = hospitals.filter(({ type }) => type === 'HOSPITAL').slice(0, 6);
  // A known hospital_id leaves that hospital as the only choice. Without a match, up to six of
  // type HOSPITAL are offered, and an unknown patient_id likewise falls back to the first person
  // of the account.
  const asked = hospitals.find(({ id }) => id === query.get('hospital_id'));
  const places = asked ? [asked] : offering;
  const patient = account.people.find(({ id }) => id === query.get('patient_id')) ?? account.people[0];
  return webPage(
    'Book a health check',
    `<p>A doctor examines you, the laboratory checks your blood, and you get a plan for your health.</p>
    <form method="post" action="/site/velora-welvio"><input type="hidden" name="token" value="${escaped(token)}">
    <h2>For whom?</h2><div class="chips">${account.people.map((one) => choice('patient', one.id, one.firstName ?? '', one === patient)).join('')}</div>
    <h2>Where?</h2><div class="chips">${places.map(({ id, name }, at) => choice('hospital', id, name, at === 0)).join('')}</div>
    <h2>When?</h2><div class="chips">${freeTimes()
      .map((at, place) => choice('at', at, soonText(at), place === 0))
      .join('')}</div>
    <button>Book the health check</button></form>
    <script>tell({ eventName: 'Welvio Landing Page Loaded', eventPayload: {} })</script>`,
  );
}

const appointmentsPage = (account: Account) =>
  webPage(
    'Your health checks',
    lists(account)
      .map(({ number, patientId, hospital, at }) => {
        // Bookings hold just the id of the person, so the name is looked up anew when the page is
        // shown; a person no longer in the account leaves it blank.
        const name = account.people.find(({ id }) => id === patientId)?.firstName ?? '';
        return `<div class="card"><strong>${escaped(soonText(at))}</strong><br>${escaped(name)}, ${escaped(hospital)}<br>Booking ${number}</div>`;
      })
      .join('') || '<p>You have no health check booked.</p>',
  );

export function healthCheckPages(app: Hono) {
  app.get('/assets/images/banners/WelvioAppLanding.jpg', (c) => {
    const { origin } = new URL(c.req.url);
    return c.redirect(
      pictureAddress(origin, 'poster', 'stethoscope', 'Plan your health check|Velora Welvio'),
    );
  });
  app.get('/site/velora-welvio', (c) => {
    const query = queryOf(c.req.url);
    const token = query.get('utm_token') ?? '';
    const account = accountOfPage(token);
    return c.html(account ? bookingPage(account, token, query) : signInAgain);
  });
  app.post('/site/velora-welvio', async (c) => {
    const form = await c.req.parseBody<Record<string, string>>();
    const account = accountOfPage(form.token);
    const patient = account?.people.find(({ id }) => id === form.patient);
    const hospital = hospitals.find(({ id }) => id === form.hospital);
    // The posted time must be one of those offered now. A missing one becomes NaN, which equals
    // nothing, and a page left open past midnight loses its first day.
    const at = freeTimes().find((time) => time === Number(form.at));
    if (!account || !patient || !hospital || !at) return c.html(signInAgain, 400);
    // The number is raised after the checks, so a refused form uses none up.
    const booked = { number: ++lastNumber, patientId: patient.id, hospital: hospital.name, at };
    lists(account).push(booked);
    return c.html(
      webPage(
        'Your health check is booked',
        `<div class="card"><strong>${escaped(soonText(at))}</strong><br>${escaped(hospital.name)}<br>Booking ${booked.number}</div>
        <p>Please do not eat for 10 hours before.</p><button onclick="tell('back')">Done</button>
        <script>tell({ eventName: 'Welvio slot selected', eventPayload: {} })</script>`,
      ),
    );
  });
  // Shows the bookings of the whole account, whereas getAllWelvioAppointments answers for one
  // person.
  app.get('/site/velora-welvio-appointments', (c) => {
    const account = accountOfPage(queryOf(c.req.url).get('utm_token') ?? '');
    return c.html(account ? appointmentsPage(account) : signInAgain);
  });
}
