/*
 * Plays consultations from both sides against the local back end: the doctor's steps go through
 * the development route, while the patient uses the application's own GraphQL calls and chat
 * channel. `patientInRoom` signs in, brings the next appointment forward and listens to its room,
 * and the tests then alternate a step with a check of the last message, the stored appointment or
 * the outbox. The scenarios use different mobile numbers, so the appointments one of them changes
 * are not those another relies on.
 */
import { waitFor } from '@testing-library/react-native';
import { settings } from '@/config/settings';
import { getAppointmentDataDetails, getParticipantsLiveStatus } from '@/graphql/calls/consultations';
import { BOOK_APPOINTMENT_TRANSFER } from '@/graphql/documents/consultations/booking';
import { openChannels, type ChannelMessage } from '@/platform/channels';
import { signInForTests } from '../../../../jest/signIn';

const { localBackend, keys } = settings;
const post = async (body: object) => {
  const answer = await fetch(`${localBackend}/dev/doctor`, { method: 'POST', body: JSON.stringify(body) });
  // The body is spread after the HTTP status. An accepted step answers with a summary whose own
  // `status`, such as PENDING, therefore replaces the number; a refusal has only `error`, so
  // `status` stays 409.
  return { status: answer.status, ...((await answer.json()) as { id: string; error?: string }) };
};

/** A patient in the consult room of the next appointment, whose time has come. */
async function patientInRoom(mobile: string) {
  const { client } = await signInForTests(mobile);
  // No appointment is named yet, so the route takes the first of its sorted list. The id it
  // answers with is then sent with every later `act`, which keeps the steps on this appointment
  // even when its status changes the order.
  const { id } = await post({ mobile, step: 'now' });
  // Asks the server again at each call, so a test sees the status after the latest step and not a
  // copy from the start.
  const fetched = async () => {
    const { data } = await getAppointmentDataDetails(client, id);
    return data.data.getAppointmentData!.appointmentsHistory![0]!;
  };
  const { patientId, doctorId } = await fetched();
  const channels = openChannels({
    sender: `PATIENT_${patientId}`,
    publishKey: keys.chatPublish,
    subscribeKey: keys.chatSubscribe,
  });
  const heard: ChannelMessage[] = [];
  const onConnection = jest.fn();
  const stop = channels.subscribe(`${patientId}-${doctorId}`, {
    onMessage: (message) => heard.push(message),
    onConnection,
  });
  // Steps may only begin once the subscription is live; a message sent earlier could be missing
  // from `heard`.
  await waitFor(() => expect(onConnection).toHaveBeenCalledWith(true));
  return {
    client,
    id,
    patientId,
    doctorId,
    fetched,
    stop,
    heard,
    act: (step: string, input = {}) => post({ mobile, appointment: id, step, ...input }),
    // Waits until the newest message has this text, then returns it whole. It looks at the end of
    // the list only, so a step that sends two messages must be awaited by its second one.
    last: async (message: string) => {
      await waitFor(() => expect(heard.at(-1)?.message.message).toBe(message));
      return heard.at(-1)!.message;
    },
  };
}

test('a consultation takes its course, from the doctor who comes to the prescription', async () => {
  const { act, fetched, last, stop, client, id, doctorId } = await patientInRoom('9800090011');
  // Each reading also reports the patient as entering. The expected counts 1, 2, 1 and 2 therefore
  // show both that doctors come and go and that a patient who enters again is not counted twice.
  const inRoom = async () =>
    (await getParticipantsLiveStatus(client, id, 'ENTERING')).data.setAndGetNumberOfParticipants
      ?.NUMBER_OF_PARTIPANTS;
  expect(await inRoom()).toBe(1);
  await act('startJunior');
  expect(await inRoom()).toBe(2);
  await act('endJunior');
  expect(await inRoom()).toBe(1);
  await act('start');
  expect(await last('^^#startconsult')).toMatchObject({ isTyping: true, appointmentId: id });
  expect((await fetched()).status).toBe('IN_PROGRESS');
  expect(await inRoom()).toBe(2);

  await act('write', { text: 'Good morning' });
  expect(await last('Good morning')).toMatchObject({ id: doctorId, sentBy: 'DOCTOR' });
  await act('end');
  await last('^^#stopconsult');
  expect((await fetched()).status).toBe('PRESCRIPTION_PENDING');
  // Completing before prescribing is a permitted order: `prescribe` is also allowed while
  // COMPLETED, and the case sheet is checked only after it.
  await act('complete');
  await last('^^#appointmentComplete');
  await act('prescribe');
  const { transferInfo } = (await last('^^#followupconsult')) as { transferInfo: { pdfUrl: string } };
  expect(transferInfo).toMatchObject({ appointmentId: id, doctorInfo: { id: doctorId } });
  expect((await fetch(transferInfo.pdfUrl)).headers.get('content-type')).toBe('application/pdf');
  // The last part of the PDF address is the blob name, so this ties the link sent to the room to
  // the case sheet that the patient fetches.
  expect(await fetched()).toMatchObject({
    status: 'COMPLETED',
    caseSheet: [{ blobName: transferInfo.pdfUrl.split('/').at(-1) }],
  });
  // `start` is allowed only while PENDING, so `takeStep` refuses it by now and the route turns the
  // error into a 409.
  expect(await act('start')).toMatchObject({ status: 409, error: 'NOT_POSSIBLE_WHILE_COMPLETED' });
  stop();
});

test('the colleague whom the doctor offers takes over', async () => {
  const { act, fetched, last, stop, client, id, patientId } = await patientInRoom('9800000422');
  await act('transfer');
  const { transferInfo } = (await last('^^#transferconsult')) as { transferInfo: Record<string, string> };
  const { doctorId, transferId, transferDateTime } = transferInfo;
  // The patient accepts with the values from the room message, as the application would;
  // `existingAppointmentId` names the appointment that is being given up.
  const { data } = await client.mutate({
    mutation: BOOK_APPOINTMENT_TRANSFER,
    variables: {
      BookTransferAppointmentInput: {
        patientId: patientId!,
        doctorId: doctorId!,
        appointmentDateTime: transferDateTime!,
        existingAppointmentId: id,
        transferId: transferId!,
      },
    },
  });
  const taken = data.bookTransferAppointment?.appointment;
  expect(taken).toMatchObject({ doctorId });
  // The time that was offered may lie between two of the colleague's own.
  expect(Date.parse(taken!.appointmentDateTime!)).toBeGreaterThanOrEqual(Date.parse(transferDateTime!));
  expect((await fetched()).status).toBe('TRANSFERRED');
  stop();
});

// Each row holds the step, a mobile number, the code expected in the room and the fields expected
// on the appointment. The first two rows end in the same state and differ only in the code, so the
// code is what tells a postponed appointment from an abandoned one.
test.each([
  [
    'reschedule',
    '9800000424',
    '^^#rescheduleconsult',
    { status: 'PENDING', appointmentState: 'AWAITING_RESCHEDULE' },
  ],
  [
    'abandon',
    '9800000425',
    '^^#callAbandonment',
    { status: 'PENDING', appointmentState: 'AWAITING_RESCHEDULE' },
  ],
  ['cancel', '9800000426', '^^#cancelConsultInitiated', { status: 'CANCELLED' }],
])('a doctor who cannot keep the appointment: %s', async (step, mobile, code, expected) => {
  const { act, fetched, last, stop } = await patientInRoom(mobile);
  // A refused step answers with `error`; checking it first shows the reason at once instead of a
  // timeout in `last`.
  expect((await act(step)).error).toBeUndefined();
  await last(code);
  expect(await fetched()).toMatchObject(expected);
  stop();
});

const lastSent = async (mobile: string) =>
  ((await (await fetch(`${localBackend}/dev/outbox?mobile=${mobile}`)).json()) as object[]).at(-1);

test('the telephone tells who is not in the room that the doctor calls', async () => {
  const mobile = '9800000423';
  await signInForTests(mobile);
  // The patient is signed in but has opened no channel, so nobody is in the room and the call has
  // to reach the phone as a push.
  const { id } = await post({ mobile, step: 'videoCall' });
  expect(await lastSent(mobile)).toMatchObject({
    channel: 'push',
    data: { type: 'call_start', appointmentId: id, isVideo: 'true' },
  });
});

test('while one of a family is in the room, the pages on their other phones hear that there is news', async () => {
  const mobile = '9800000427';
  const { act, id, stop } = await patientInRoom(mobile);
  const news = { channel: 'push', data: { type: 'consult_news', appointmentId: id } };
  // The patient stays subscribed throughout, so the pushes are for the family's other phones. The
  // outbox is read after each step, because only its last entry is compared.
  for (const step of ['start', 'end', 'prescribe']) {
    await act(step);
    expect(await lastSent(mobile)).toMatchObject(news);
  }
  stop();
});
