/*
 * Serves the symptom checker: a page of questions, the endpoint that takes the answers, and
 * several views of the resulting report. The form posts to the chatbot route, which stores a
 * Conversation under a new id and returns that id. The summary page, the specialities and the PDF
 * text each look the conversation up by it and work the report out afresh. Conversations live in
 * the memory of the process, so after a restart old ids lead to noReport or a 404.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { grownUpFrom, pastIllnesses } from '../../demo/conditions.ts';
import { specialityOf } from '../consultations/specialities.ts';
import { ageOf, nameOf } from '../core/accounts.ts';
import { pdfOf } from '../core/pdf.ts';
import {
  byUrgency,
  emergency,
  explained,
  likely,
  reportOf,
  summaryOf,
  symptoms,
  type Conversation,
} from './symptomReport.ts';
import { accountOfPage, closeButton, escaped, queryOf, webPage } from './webPage.ts';

/** Whoever was told the id of a conversation may read its report; nobody can guess one. */
const conversations = new Map<string, Conversation>();

const close = closeButton('back');

const times = ['Today', 'A few days', 'One to two weeks', 'Longer'];
/**
 * The value is both what the form sends and what the person reads, so the server can match answers
 * by the displayed name.
 */
const choice = (kind: string, name: string, value: string, isChosen = false) =>
  `<label><input type="${kind}" name="${name}" value="${escaped(value)}" ${isChosen ? 'checked' : ''}><span>${escaped(value)}</span></label>`;

/** Also for people who are not signed in; the tiles of the consult page bring their symptom along. */
function chatPage(query: URLSearchParams) {
  const token = query.get('utm_token') ?? '';
  // Without a known account the list is empty, patient stays undefined and the title asks about
  // "you". With an account, a patientId that fits nobody falls back to its first person.
  const people = accountOfPage(token)?.people ?? [];
  const patient = people.find(({ id }) => id === query.get('patientId')) ?? people[0];
  // The symptom tracker, which does not say so, is left by the phone's own way back.
  const hasCross = query.has('user_from_device');
  // An unknown symptomName simply leaves nothing ticked.
  const chosen = symptoms.filter(({ name }) => name === query.get('symptomName'));
  // The symptom brought along comes first, even if it is not in explained. The Set can drop the
  // duplicate because explained is filtered from symptoms and holds the same objects.
  const listed = [...new Set([...chosen, ...explained])];
  return webPage(
    `What troubles ${patient?.firstName ?? 'you'}?`,
    `<p>If you have strong chest pain, cannot breathe or lose blood, call an ambulance now.</p>
    <form><input type="hidden" name="token" value="${escaped(token)}"><input type="hidden" name="patient" value="${escaped(patient?.id ?? '')}">
    <h2>Symptoms</h2><div class="chips">${listed.map((one) => choice('checkbox', 'symptom', one.name, chosen.includes(one))).join('')}</div>
    <h2>Since when?</h2><div class="chips">${times.map((time) => choice('radio', 'since', time)).join('')}</div>
    <h2>Do you have any of these?</h2><div class="chips">${pastIllnesses.map((name) => choice('checkbox', 'illness', name)).join('')}</div>
    <p role="alert"></p><button>Show my report</button></form>${hasCross ? close : ''}
    <script>document.forms[0].addEventListener('submit', async (event) => {
      event.preventDefault();
      const form = new FormData(event.target);
      const alert = document.querySelector('[role=alert]');
      if (!form.get('symptom')) return (alert.textContent = 'Please choose at least one symptom.');
      const answer = await fetch('/symptoms/api/v2/chatbot', { method: 'POST', body: form }).catch(() => null);
      if (!answer?.ok) return (alert.textContent = 'Something went wrong. Please try again.');
      const found = await answer.json();
      // The symptom tracker of the application goes on by itself; everywhere else the report opens here.
      tell(found);
      location.href = '/site/symptom-checker-summary?chatId=' + found.chatId;
    });</script>`,
  );
}

/**
 * Lines go in as markup, since callers pass tags such as strong and br. An empty list yields no
 * heading either.
 */
const list = (title: string, lines: string[]) =>
  lines.length ? `<h2>${title}</h2>${lines.map((line) => `<div class="card">${line}</div>`).join('')}` : '';

/** Leads to the doctors of a speciality. */
function doctorsButton(name: string, chatId: string) {
  // The name comes from reportOf, which takes it from the list of specialities, so a match is
  // expected here.
  const { id, plural } = specialityOf(name)!;
  const message = { chatId, specialtyData: { specialtyId: id, name, specialistPluralTerm: plural } };
  // The JSON sits inside a double-quoted attribute. Escaping turns its quotes into entities, which
  // the browser decodes before it runs the handler; unescaped, the first quote would end the
  // attribute.
  return `<button onclick="tell(${escaped(JSON.stringify(message))})">${escaped(name)}</button>`;
}

function reportPage(chatId: string, conversation: Conversation) {
  // The origin can stay empty because the page shows no pictures of the specialities.
  const { specialities, labs } = reportOf('', conversation);
  // The emergencies get their own block above the notice, so they are split off from the other
  // conditions here. The lab tests further down are joined into a single card, hence the list with
  // one element.
  const [urgent, others] = byUrgency(likely(conversation.symptoms));
  return webPage(
    'Your report',
    `${list(
      emergency,
      urgent.map((one) => `<strong>${one.name}</strong><br>${one.about}`),
    )}
    <p>This is no diagnosis. Please speak to a doctor.</p>
    ${list(
      'Possible conditions',
      others.map(
        (one) =>
          `<strong>${one.name}</strong>${one.common && ` (${one.common.toLowerCase()})`}<br>${one.about}`,
      ),
    )}
    <h2>Doctors to ask</h2>${specialities.map(({ name }) => doctorsButton(name, chatId)).join('')}
    ${list('Lab tests that can help', labs.length ? [labs.map(({ Level1 }) => escaped(Level1)).join('<br>')] : [])}${close}`,
  );
}

/**
 * Built once when the module loads, as it depends on no request.
 */
const noReport = webPage(
  'This report is no longer here',
  `<p>Please answer the questions of the symptom checker once more.</p>${close}`,
);

export function symptomRoutes(app: Hono) {
  app.get('/site/symptom-checker', (c) => c.html(chatPage(queryOf(c.req.url))));
  app.get('/site/symptom-checker-summary', (c) => {
    const chatId = queryOf(c.req.url).get('chatId') ?? '';
    const conversation = conversations.get(chatId);
    // An unknown or absent chatId gets a readable page with status 200, unlike the JSON routes
    // below, which answer 404.
    return c.html(conversation ? reportPage(chatId, conversation) : noReport);
  });

  app.post('/symptoms/api/v2/chatbot', async (c) => {
    const form = await c.req.formData();
    // The person is looked up within the account of the token, so an id from another account finds
    // nobody.
    const people = accountOfPage(String(form.get('token')))?.people ?? [];
    const patient = people.find(({ id }) => id === form.get('patient'));
    // Filtering the known symptoms, not the submitted names, drops unknown values and duplicates
    // and gives the order of the symptoms list.
    const chosen = symptoms.filter(({ name }) => form.getAll('symptom').includes(name));
    if (!chosen.length) return c.json({ error: 'no symptom' }, 400);
    const chatId = randomUUID();
    const illnesses = form.getAll('illness');
    // Without a patient, or with an unknown age, the report is made for a grown-up: Infinity is
    // never below the limit.
    const isChild = patient !== undefined && (ageOf(patient) ?? Infinity) < grownUpFrom;
    // A child's fever is stored under a key of its own, so that likely can match other conditions
    // than for a grown-up's fever. An unknown since becomes an empty string, which the report
    // leaves out. Each illness that was not ticked counts as absent.
    conversations.set(chatId, {
      patientName: nameOf(patient),
      isChild,
      symptoms: chosen.map(({ key }) => (isChild && key === 'fever' ? 'fever in children' : key)),
      since: times.find((time) => time === form.get('since')) ?? '',
      present: pastIllnesses.filter((name) => illnesses.includes(name)),
      absent: pastIllnesses.filter((name) => !illnesses.includes(name)),
    });
    return c.json({ chatId });
  });

  app.get('/symptoms/api/v2/chatbot/:id/specialities', (c) => {
    const conversation = conversations.get(c.req.param('id'));
    // The real origin is passed here because the answer carries picture addresses for the caller
    // to load.
    return conversation
      ? c.json(reportOf(new URL(c.req.url).origin, conversation))
      : c.json({ error: 'not found' }, 404);
  });

  app.get('/symptoms/noviqValidation/enquiry-model-v2/getsummary/api/v1/generatesummary', (c) => {
    const conversation = conversations.get(c.req.query('id') ?? '');
    if (!conversation) return c.json({ error: 'not found' }, 404);
    // The body is the PDF as base64 text, not the binary file.
    return c.text(Buffer.from(pdfOf(summaryOf(conversation))).toString('base64'));
  });

  app.get('/symptoms/api/v1/chatbot/:id/autosuggest', (c) => {
    const text = (c.req.query('text') ?? '').trim().toLowerCase();
    // Every key includes the empty string, so without the check on text an empty query would
    // return the first ten symptoms. The query is lowered first: "HEAD" finds "headache".
    const results = symptoms.filter(({ key }) => text && key.includes(text)).slice(0, 10);
    return c.json({ results: results.map(({ id, name, description }) => ({ id, name, description })) });
  });
}
