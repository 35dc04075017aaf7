/*
 * Checks that the room of a consultation completed before the back end started is filled with a
 * plausible conversation. The test finds the patient's latest online follow-up, reads the room's
 * history through the application's channels, and uses the start and prescription codes as the
 * bounds of the talk between them.
 */
import { settings } from '@/config/settings';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { openChannels } from '@/platform/channels';
import { signInForTests } from '../../../../jest/signIn';

const { chatPublish: publishKey, chatSubscribe: subscribeKey } = settings.keys;

test('the room of an earlier consultation holds what was said there, and the prescription', async () => {
  const mobile = '9800090012';
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 20 },
  });
  const [last] = data.getPatientAllAppointments!.followUpAppointments!.filter(
    ({ appointmentType }) => appointmentType === 'ONLINE',
  );
  const { id, patientId, doctorId, appointmentDateTime } = last!;
  const channels = openChannels({ sender: `PATIENT_${patientId}`, publishKey, subscribeKey });
  const read = async () => (await channels.history(`${patientId}-${doctorId}`)).map(({ message }) => message);

  const said = await read();
  // The room belongs to a patient and a doctor, not to one appointment, so the start is found by
  // the appointment's id.
  const start = said.findIndex(({ appointmentId }) => appointmentId === id);
  expect(said[start]).toMatchObject({ message: '^^#startconsult', messageDate: appointmentDateTime });
  const end = said.findIndex(({ message }, at) => at > start && message === '^^#followupconsult');
  const talk = said.slice(start + 1, end).map((record) => record.id);
  // Compares sets, so what counts is that both sides spoke and nobody else did, not how often.
  expect(new Set(talk)).toEqual(new Set([patientId, doctorId]));
  const { appointmentId, pdfUrl } = said[end]!.transferInfo as { appointmentId: string; pdfUrl: string };
  expect(appointmentId).toBe(id);
  expect((await fetch(pdfUrl)).headers.get('content-type')).toBe('application/pdf');
  expect(said.at(-1)).toMatchObject({ message: '^^#followUpChatGuideLines' });
  // A second reading must give the same list: opening the history again adds nothing.
  expect(await read()).toEqual(said);
});
