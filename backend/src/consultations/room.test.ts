/*
 * Runs the app's own queries and helpers against the local back end as one test user, and checks
 * chat documents, the appointment lists, call notices and the questions before a consultation.
 * Every test calls `member` first, which signs in and returns the client, the token and the user's
 * appointment lists. The tests then pick their appointments out of these lists, so they depend on
 * what the back end holds for this number.
 */
import { reported } from '../../../jest/reported';
import { signInForTests } from '../../../jest/signIn';
import { settings } from '@/config/settings';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { ADD_CHAT_DOCUMENTS } from '@/graphql/documents/consultations/consultRoom';
import { updateCallKitNotificationReceivedStatus } from '@/helpers/consultations/callStatus';

const mobile = '9812000035';
const { localBackend } = settings;

async function member() {
  const { client, idToken } = await signInForTests(mobile);
  const { data } = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 20 },
  });
  return { client, idToken, list: data.getPatientAllAppointments! };
}

test('a chat takes files of the house and no address of anybody else', async () => {
  const { client, list } = await member();
  // Needs an appointment with a filled case sheet, whose first entry gives the id of the file to
  // share.
  const { id: appointmentId, caseSheet } = list.appointments!.find((one) => one.caseSheet?.length)!;
  const share = async (file: { documentPath?: string; lumyxFileId?: string }) => {
    const variables = { ...file, appointmentId, source: 'PATIENT' } as const;
    const { data } = await client.mutate({ mutation: ADD_CHAT_DOCUMENTS, variables });
    return data.addChatDocumentV2?.blobUrl ?? '';
  };
  const blobUrl = await share({ lumyxFileId: caseSheet![0]!.id });
  expect((await fetch(blobUrl)).headers.get('content-type')).toBe('application/pdf');
  // Also when another name of this machine stands in the address.
  const path = new URL(blobUrl).pathname;
  // The host is foreign but the path is that of the file just shared, and the answer has to carry
  // the back end's own address again.
  expect(await share({ documentPath: `https://elsewhere.example${path}` })).toBe(blobUrl);
  for (const documentPath of ['https://elsewhere.example/a.pdf', 'https://elsewhere.example/documents/a.pdf'])
    await expect(share({ documentPath })).rejects.toThrow('INVALID_FILE_URL');
});

test('consultations whose doctor still answers are listed once, and only those that are over', async () => {
  const { list } = await member();
  const open = list.followUpAppointments!;
  // Comparing with a list of equal length checks every status at once. It would also pass for an
  // empty list, which the length check below rules out.
  expect(open.map(({ status }) => status)).toEqual(open.map(() => 'COMPLETED'));
  const ids = [...list.activeAppointments!, ...open].map(({ id }) => id);
  expect(open.length).toBeGreaterThan(0);
  // A set drops repeated ids, so the sizes agree only if no appointment stands twice, be it within
  // one list or in both.
  expect(new Set(ids).size).toBe(ids.length);
});

test('a telephone reports the notice of a call without a signed-in user', async () => {
  const { list } = await member();
  const { id } = list.activeAppointments![0]!;
  // The helper gets the appointment id and no client, so nothing of the sign-in above is passed to
  // it.
  const [notice] = await reported(mobile, () => updateCallKitNotificationReceivedStatus(id));
  expect(notice).toMatchObject({ name: 'CALL_NOTICE_RECEIVED', data: { appointmentId: id } });
});

test('the questions before a consultation are for its own patient, once, and can always be closed', async () => {
  const { idToken, list } = await member();
  const ask = (appointmentId: string, method = 'GET') => {
    const query = new URLSearchParams({ isMobile: 'true', utm_token: idToken, appointmentId });
    return fetch(`${localBackend}/site/symptom-checker-appointment?${query.toString()}`, { method });
  };
  const page = async (appointmentId: string) => (await ask(appointmentId)).text();
  const [own, unknown] = await Promise.all([page(list.activeAppointments![0]!.id), page('unknown')]);
  expect(own).toContain('Send to the doctor');
  expect(unknown).not.toContain('Send to the doctor');
  // The close message stands in the markup with its quotes escaped, hence `&quot;`. It must be
  // there for the unknown appointment too, or that page could not be closed.
  for (const text of [own, unknown]) expect(text).toContain('{&quot;endAssesment&quot;:true');

  // The POST below marks this appointment as answered, so it no longer fits this search
  // afterwards.
  const next = list.activeAppointments!.find(({ isAutomatedQuestionsComplete: isDone }) => !isDone)!;
  expect([(await ask(next.id, 'POST')).ok, (await ask('unknown', 'POST')).ok]).toEqual([true, false]);
  // Fetches the lists anew, because `list` was read before the POST.
  const answered = (await member()).list.activeAppointments!.find(({ id }) => id === next.id);
  expect(answered).toHaveProperty('isAutomatedQuestionsComplete', true);
});
