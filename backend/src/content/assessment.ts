/*
 * Serves the page on which a patient answers questions before an online consultation, and notes
 * that they were answered. The token and the appointment id in the address decide whether the form
 * or a short notice is shown. On sending, the page's script first posts to the same address,
 * without the answers, and after a good reply hands the answers to `tell`. The back end therefore
 * learns only that the questions were answered.
 */
import type { Hono } from 'hono';
import { appointmentsOf } from '../consultations/appointments.ts';
import { ageOf, type Person } from '../core/accounts.ts';
import { explained } from '../programmes/symptomReport.ts';
import { accountOfPage, closeButton, escaped, queryOf, webPage } from '../programmes/webPage.ts';

const times = ['Today', 'A few days', 'One to two weeks', 'Longer'];
const severities = ['Mild', 'Moderate', 'Severe'];
const rhythms = ['Now and then', 'Every day', 'All the time'];
const causes = ['Moving', 'Eating', 'Lying down'];

/**
 * Inputs of one group share a name, which lets the browser keep a single choice among radio
 * buttons and lets the script collect all ticked boxes with `getAll`.
 */
const choices = (kind: 'checkbox' | 'radio', name: string, values: string[]) =>
  `<div class="chips">${values
    .map(
      (value) =>
        `<label><input type="${kind}" name="${name}" value="${escaped(value)}"><span>${escaped(value)}</span></label>`,
    )
    .join('')}</div>`;

/**
 * The default value covers only undefined, so a height or weight of null needs the `??` to become
 * an empty field.
 */
const field = (name: string, label: string, value: string | null = '') =>
  `<label class="card" style="display:block">${label}<br><input name="${name}" value="${escaped(value ?? '')}" maxlength="80" style="font:inherit;width:100%;box-sizing:border-box;padding:8px;margin-top:4px;border:1px solid #0b5c7266;border-radius:6px"></label>`;

/**
 * Closing sends the same message as a finished form, but with no answers in it. The spelling
 * `endAssesment` belongs to the message and must stay the same here and in the script below.
 */
const close = closeButton({ endAssesment: true, msgData: [] });

/**
 * Only a symptom is required; other questions left open are sent as empty text. The answers on
 * duration, severity and frequency are asked once and copied to each symptom, so two symptoms
 * marked "Severe" give two entries that both say so. If the POST fails, the page stays open with a
 * message and `tell` is not called.
 */
const questions = (patient: Person) =>
  webPage(
    `What should the doctor know about ${patient.firstName ?? 'you'}?`,
    `<form><h2>What troubles you?</h2>${choices(
      'checkbox',
      'symptom',
      explained.map(({ name }) => name),
    )}
    <h2>Since when?</h2>${choices('radio', 'since', times)}
    <h2>How bad is it?</h2>${choices('radio', 'severity', severities)}
    <h2>How often?</h2>${choices('radio', 'howOften', rhythms)}
    <h2>What makes it worse?</h2>${choices('checkbox', 'worse', causes)}
    <h2>About the patient</h2>${field('Height', 'Height in cm', patient.height)}${field('Weight', 'Weight in kg', patient.weight)}
    ${field('medicineAllergies', 'Allergies to medicines')}${field('foodAllergies', 'Allergies to food')}
    <p role="alert"></p><button>Send to the doctor</button>${close}</form>
    <script>document.forms[0].addEventListener('submit', async (event) => {
      event.preventDefault();
      const say = (text) => (document.querySelector('[role=alert]').textContent = text);
      const form = new FormData(event.target);
      const given = (names) => Object.fromEntries(names.map((name) => [name, (form.get(name) ?? '').trim()]));
      const chosen = form.getAll('symptom');
      const worse = form.getAll('worse');
      if (!chosen.length) return say('Please choose at least one symptom.');
      const taken = await fetch(location.href, { method: 'POST' }).catch(() => undefined);
      if (!taken?.ok) return say('This could not be sent. Please check your connection and try again.');
      tell({ endAssesment: true, msgData: [{
        staticQuestions: { age: '${ageOf(patient) ?? ''}', ...given(['Height', 'Weight', 'medicineAllergies', 'foodAllergies']) },
        dynamicQuestions: chosen.map((symptom) => ({
          symptom,
          ...given(['since', 'severity', 'howOften']),
          details: worse.length ? { 'Worse with': worse } : {},
        })),
      }] });
    });</script>`,
  );

/**
 * Holds nothing about a user, so it can be built once and shown to everybody.
 */
const unknown = webPage(
  'Please open this page again',
  `<p>Your session has ended, or this appointment is not yours. Go back to the consult room and try once more.</p>${close}`,
);

/**
 * Searches only among the appointments of the token's account. An id of another patient and one
 * that does not exist thus give the same result, undefined.
 */
function appointmentAt(address: string) {
  const query = queryOf(address);
  const account = accountOfPage(query.get('utm_token') ?? '');
  return account && appointmentsOf(account).find(({ id }) => id === query.get('appointmentId'));
}

/** What a patient answers before an online consultation, once for each. */
export function assessmentPage(app: Hono) {
  const path = '/site/symptom-checker-appointment';
  app.get(path, (c) => {
    const appointment = appointmentAt(c.req.url);
    // The notice goes out with status 200 like the form, and it has the close button as well, so
    // the user can leave either page.
    return c.html(appointment ? questions(appointment.patient) : unknown);
  });
  app.post(path, (c) => {
    const appointment = appointmentAt(c.req.url);
    // The script takes this status as a failure and asks the user to try again.
    if (!appointment) return c.body(null, 404);
    // Sending twice does no harm, since the mark is merely set again. The reply 204 has no body,
    // but counts as `ok` in the script.
    appointment.answeredQuestions = true;
    return c.body(null, 204);
  });
}
