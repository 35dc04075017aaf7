/*
 * Calls the wrappers for symptoms, payments, static files and programmes at the addresses they are
 * configured with, and looks at what comes back. The table only asks whether an answer has the
 * right shape. The longer tests are chains in which a step feeds the next: signing in gives a
 * client and a token, the client gives the patient, and these go into the requests that follow.
 */
import { signInForTests } from '../../jest/signIn';
import { AppConfig } from '@/config/AppConfig';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { fetchPaymentOptions, sendSubscriptionInvoiceEmail } from './payments';
import * as programmes from './programmes';
import * as files from './staticFiles';
import * as symptoms from './symptoms';

/**
 * The values are functions, not promises, so a request starts only when its own row runs and a
 * failure counts against that row.
 */
const answers: Record<string, () => Promise<{ data: unknown }>> = {
  suggestions: () => symptoms.fetchAutocompleteSymptoms('any', { text: 'head', filter: 'symptoms' }),
  'clinical search': () => symptoms.searchProceduresAndSymptoms({ text: 'knee' }),
  'ways to pay': fetchPaymentOptions,
  'invoice by e-mail': () =>
    sendSubscriptionInvoiceEmail('9813000031', 'asha@example.com', 'https://example.com/invoice.pdf'),
  'return policy': files.getReturnPolicyData,
  'picture instructions': files.getImageUploadInstructions,
  'reasons for feedback': files.fetchReturnsFeedbackReasons,
  'sorting of doctors': files.fetchDoctorSearchConfig,
  'card of the symptom checker': files.fetchAskVeloraContent,
};

test.each(Object.entries(answers))('answers: %s', async (_name, ask) => {
  // An answer that is plain text, such as an HTML page, becomes a quoted string here and then
  // fails the check for an opening bracket or brace.
  const text = JSON.stringify((await ask()).data);
  // An empty list of results is well-formed too, so it has to be refused separately. Answers
  // without `results` pass this line.
  expect(text).not.toMatch(/"results":\[\]/);
  expect(text).toMatch(/^[[{]/);
});

test('doctors are sorted as in production when the own settings cannot be read', async () => {
  const own = AppConfig.Configuration.DOCTOR_SORT_CONFIG;
  // The address is read at the time of the call, so changing the shared settings object is enough
  // to make the first request fail and the fallback run.
  AppConfig.Configuration.DOCTOR_SORT_CONFIG = `${own}.missing`;
  const { url, data } = await files.fetchDoctorSearchConfig();
  // Put back before the expectations, so that a failing one does not leave the changed address to
  // later tests.
  AppConfig.Configuration.DOCTOR_SORT_CONFIG = own;
  expect(url).toContain('/prod_');
  expect(data.app?.default_speciality?.sort).toBe('availability');
});

test('a conversation about symptoms ends in a report and a file', async () => {
  const { client, idToken } = await signInForTests('9813000032');
  const variables = { mobileNumber: '9813000032' };
  const family = await client.query({ query: GET_PATIENTS_MOBILE, variables });
  const [patient] = family.data.getPatientByMobileNumber!.patients!;
  const address = `${AppConfig.Configuration.SYMPTOM_CHECKER}?patientId=${patient!.id}&utm_token=`;
  expect(await (await fetch(address + idToken)).text()).toContain('What troubles Asha?');
  expect(await (await fetch(`${address}wrong`)).text()).toContain('What troubles you?');

  // Pairs instead of an object, because `symptom` occurs twice and an object would keep only the
  // last one.
  const form = new URLSearchParams([
    ['token', idToken],
    ['patient', patient!.id],
    ['symptom', 'Tiredness'],
    ['symptom', 'Always thirsty'],
    ['since', 'Longer'],
  ]);
  const answer = await fetch(`${AppConfig.Configuration.SYMPURL_CONFIG[0]}/api/v2/chatbot`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: form.toString(),
  });
  const { chatId } = (await answer.json()) as { chatId: string };
  const { data: report } = await symptoms.fetchSymptomReport(chatId);
  expect(report.diseases?.[0]?.name).toBe('Diabetes');
  // `toContain` compares strictly: the type also allows a string, but "103" would not pass.
  expect(report.labs?.map(({ velora_id }) => velora_id)).toContain(103);
  const { data: summary } = await symptoms.fetchSymptomSummary(chatId);
  expect(Buffer.from(summary, 'base64').toString()).toMatch(/^%PDF/);
});

test('programmes open for known patients, whatever stands in their names', async () => {
  const { client } = await signInForTests('9613000033');
  const family = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: '9613000033' },
  });
  const uhid = family.data.getPatientByMobileNumber!.patients![0]!.uhid!;
  const name = 'Meera%20Nair&appUserId=1#';
  const { url, data } = await programmes.GenerateTokenforCM(uhid, name, 'FEMALE', '', '9613000033');
  expect(data.vitaToken).toBeTruthy();
  const query = new URL(url).searchParams;
  // The `%20` is read as a space, while `&` and `#` stay part of the name. Had the `&` split the
  // query, `getAll` would return two values for `appUserId`.
  expect([query.get('userName'), query.getAll('appUserId')]).toEqual(['Meera Nair&appUserId=1#', [uhid]]);
  // `searchParams` reads both `+` and `%20` as a space, so the raw text is checked as well.
  expect(url).toContain('userName=Meera%20Nair%26');

  const status = await programmes.GetWelvioActiveStatusForUhid_CM([uhid, 'unknown']);
  expect(status.data.response?.map(({ isChronActive }) => isChronActive)).toEqual([true, false]);
  const opened = await programmes.GenrateVitalsToken_CM('ask_velora', uhid);
  expect(opened.data.message).toContain('Successfully');
});
