/*
 * Plays whole consultations against the local back end, with the patient's side on the screen and
 * the doctor's side posted by the test. Each test starts with enter, which gets an appointment,
 * opens its room and returns open, play and ask for the steps that follow. Failures of the chat's
 * own service come from cut, which swaps the global fetch, and those of the GraphQL requests from
 * disturb. The tests use different mobile numbers, so none meets the messages of another.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert, Keyboard } from 'react-native';
import { disturb, showTo } from '../../../../jest/showScreen';
import { tellNews } from '@/common/news';
import { settings } from '@/config/settings';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { signInForTests } from '../../../../jest/signIn';
import { ChatRoom } from './ChatRoom';
import { openRoomChannel } from './core/channel';
import { codes } from './protocol';
import type { RoomAppointment } from './core/appointment';

/** Opens the room of the next appointment, whose doctor is played by the test. */
async function enter(mobile: string) {
  const { client } = await signInForTests(mobile);
  // Acts for the doctor of this patient. A step that the back end refuses fails the test here
  // instead of showing up later as a text that never appears.
  const post = async (body: object) => {
    const answer = await fetch(`${settings.localBackend}/dev/doctor`, {
      method: 'POST',
      body: JSON.stringify({ mobile, ...body }),
    });
    const known = (await answer.json()) as { id: string; error?: string };
    expect(known.error).toBeUndefined();
    return known;
  };
  const { id } = await post({ step: 'autoReply' });
  // Asks anew each time, so a room that is opened again starts from the appointment as it is by
  // then and not as it was at first.
  const ask = async () =>
    (await getAppointmentDataDetails(client, id)).data.data.getAppointmentData!.appointmentsHistory![0]!;
  const open = async () => {
    await showTo(
      mobile,
      () => (
        <ConsultDataProvider>
          <DiagnosticsCartProvider>
            <ChatRoom />
          </DiagnosticsCartProvider>
        </ConsultDataProvider>
      ),
      { data: await ask() },
    );
    // The steps are among the first messages of the room, so waiting for them keeps a test from
    // acting before the chat has loaded.
    await screen.findByText(/Please follow these simple steps/);
  };
  await open();
  // The answer is dropped, since act only needs the promise to wait for. The updates that the step
  // causes meanwhile are handled inside act.
  const play = (step: string, more = {}) =>
    act(async () => void (await post({ appointment: id, step, ...more })));
  return { open, play, ask };
}

/** Has some requests to the chat's service fail until it is mended; what is late arrives then. */
function cut(parts: string[], late?: string) {
  // Kept to pass other requests on and to be put back by the returned function, which has to run
  // before the test can count on the service again.
  const send = globalThis.fetch;
  const waiting: Parameters<typeof send>[] = [];
  globalThis.fetch = async (...request) => {
    const [address] = request;
    const { url } = address instanceof Request ? address : { url: String(address) };
    // A late request is kept and, when it also matches one of the parts, fails on the next line.
    // The sender sees a failure although the request still goes out later, like a message that
    // arrived while its answer was lost.
    if (late && url.includes(late)) waiting.push(request);
    if (parts.some((part) => url.includes(part))) throw new TypeError('Network request failed');
    return send(...request);
  };
  return () => {
    // The original comes back first, so whatever the room sends from now on gets through along
    // with the late requests.
    globalThis.fetch = send;
    for (const request of waiting) void send(...request);
  };
}

async function write(text: string) {
  await userEvent.type(screen.getByTestId('chatInput'), text);
  await userEvent.press(screen.getByTestId('button-send'));
}

test('a consultation goes from the first word to the questions after it', async () => {
  const { play, open } = await enter('9811410101');
  await write('I have a headache');
  await screen.findByText('I have a headache');
  // The input empties once the text is sent. Until then the text would still be in it, and the
  // next write would add to it.
  await waitFor(() => expect(screen.getByTestId('chatInput')).toHaveProp('value', ''));

  await play('start');
  await play('write', { text: 'Drink more water' });
  await screen.findByText('Drink more water');
  await screen.findByText(/ has joined!$/);
  // Set up before the doctor ends the consultation, since the keyboard closes as a result of that
  // step.
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  await play('end');
  await screen.findByText('We value your feedback! :)');
  expect(closeKeyboard).toHaveBeenCalled();
  // The question about the consultation lies over the room and has to be closed before the chat is
  // used again.
  await userEvent.press(screen.getByTestId('button-cross'));
  await play('complete');
  // The doctor may have been consulted before.
  const prescriptions = () => screen.queryAllByText('VIEW PRESCRIPTION');
  const rules = () => screen.queryAllByText(/^1\. You can send \d text messages/);
  // The number of prescriptions differs with the history of this patient and doctor, so the test
  // compares with the count from before and expects exactly one more.
  const earlier = prescriptions().length;
  await play('prescribe');
  await waitFor(() => expect(prescriptions()).toHaveLength(earlier + 1));
  await waitFor(() => expect(rules()).toHaveLength(earlier + 1));
  await write('For how long?');
  await screen.findByText(/^We have notified the query/);

  // All messages show again, and no note was sent twice.
  await screen.unmount();
  await open();
  await screen.findByText('For how long?');
  // These notes are sent by the app itself, so opening the room a second time could repeat them.
  // Exactly one of each shows that it recognises the ones already in the history.
  for (const once of [/Please follow these simple steps/, /^We have notified/])
    expect(screen.getAllByText(once)).toHaveLength(1);
  expect(rules()).toHaveLength(earlier + 1);
  await waitFor(() => expect(screen.queryByLabelText('Loading')).not.toBeOnTheScreen());
});

test('a text that could not be sent stays, and arrives once', async () => {
  await enter('9811410102');
  const alert = jest.spyOn(Alert, 'alert');
  // Only publishing fails here; the history can still be read.
  const mend = cut(['/publish/']);
  await write('Are you there?');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/not sent/));
  // The text stays in the input after the failure, so the user can press send again without typing
  // it anew.
  expect(screen.getByTestId('chatInput')).toHaveProp('value', 'Are you there?');
  mend();
  await userEvent.press(screen.getByTestId('button-send'));
  await waitFor(() => expect(screen.getByTestId('chatInput')).toHaveProp('value', ''));
  // One copy in the list, although the text was sent in two attempts.
  await waitFor(() => expect(screen.getAllByText('Are you there?')).toHaveLength(1));
});

test('a text that has arrived after all is not there to be sent again', async () => {
  await enter('9811410104');
  const alert = jest.spyOn(Alert, 'alert');
  // Publishing and reading the history both fail, so the room has no way to find the text and
  // reports it as not sent. The publish request is kept and goes out when mend is called.
  const mend = cut(['/publish/', '/history/'], '/publish/');
  await write('Can you hear me?');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/not sent/));
  mend();
  await screen.findByText('Can you hear me?');
  // The draft was emptied without another press on send, since the text turned up in the chat.
  expect(screen.getByTestId('chatInput')).toHaveProp('value', '');
});

test('what is said before the room can listen is there as soon as it does', async () => {
  const { open, play } = await enter('9811410106');
  await screen.unmount();
  // The first room is closed before this, so the new one has to subscribe again and cannot while
  // the cut lasts.
  const mend = cut(['/subscribe/']);
  await open();
  // Said while the room is not yet subscribed, so it has to be caught up on afterwards.
  await play('write', { text: 'Good morning' });
  mend();
  expect(await screen.findByText('Good morning')).toBeOnTheScreen();
});

test('who had no connection at first is asked the questions once it is back', async () => {
  const { open } = await enter('9811410129');
  await screen.unmount();
  // The details of the doctor decide whether questions are asked. Without them the room opens all
  // the same and shows no Proceed button.
  disturb('getDoctorDetailsById', 'noConnection');
  await open();
  expect(screen.queryByText('Proceed')).toBeNull();
  // Some doctors ask nothing beforehand, and whose the appointment is depends on who else has booked.
  disturb('getDoctorDetailsById', () => ({ data: { getDoctorDetailsById: { skipAutoQuestions: false } } }));
  // Has the room load again what failed before, without being opened anew.
  tellNews();
  expect(await screen.findByText('Proceed')).toBeOnTheScreen();
});

test('a record that cannot be drawn takes nothing else with it', async () => {
  const appointment = (await (await enter('9811410105')).ask()) as RoomAppointment;
  const { patientId: id } = appointment;
  const complaints = jest.spyOn(console, 'error').mockImplementation();
  // The list of questions holds a null, which breaks the drawing of this one record. It is
  // published under the patient's id and marked visible, so the room does try to draw it.
  const odd = { message: '[{"dynamicQuestions":[null]}]', automatedText: codes.assessment, isVisible: true };
  await act(() => openRoomChannel(appointment).publish({ id, ...odd }));
  await write('Still here');
  await screen.findByText('Still here');
  // Shows that drawing really failed. Without this check the test would also pass if the record
  // were simply skipped.
  expect(complaints).toHaveBeenCalled();
  complaints.mockRestore();
});

test('MANAGE leads to another time, and not while the consultation is under way', async () => {
  const { play } = await enter('9811410103');
  await userEvent.press(screen.getByTestId('button-MANAGE'));
  await userEvent.press(await screen.findByTestId('button-Reschedule Appointment'));
  await screen.findByTestId('button-ACCEPT');
  // The dialog is closed without accepting, so the appointment keeps its time and the doctor can
  // start it.
  await userEvent.press(screen.getByTestId('button-closeDialog'));
  await play('start');
  await screen.findByText(/ has joined!$/);
  // The button is enabled before the start, as the first press shows, and goes off once the doctor
  // has joined.
  await waitFor(() => expect(screen.getByTestId('button-MANAGE')).toBeDisabled());
});

test('nobody has to wait for a doctor who asks for another time', async () => {
  const { play } = await enter('9811410108');
  await play('now');
  await play('reschedule');
  await screen.findByText(/had to reschedule your appointment\.$/);
  await userEvent.press(screen.getByTestId('button-MANAGE'));
  expect(await screen.findByTestId('button-Reschedule Appointment')).toBeEnabled();
  // The patient may pick another time at once, with no advice to wait for the doctor.
  expect(screen.queryByText(/wait till/)).toBeNull();
});

test('nobody has to wait for a doctor who was there', async () => {
  const { play } = await enter('9811410110');
  // One after another, since each step builds on the state that the one before left.
  for (const step of ['now', 'start', 'end']) await play(step);
  await screen.findByText('We value your feedback! :)');
  await userEvent.press(screen.getByTestId('button-cross'));
  await userEvent.press(screen.getByTestId('button-MANAGE'));
  expect(screen.queryByText(/wait till/)).toBeNull();
  await userEvent.press(screen.getByTestId('button-Cancel Appointment'));
  // Cancelling is still refused after the doctor has ended the call, because the step that
  // completes the appointment has not been played.
  await screen.findByText(/the appointment is ongoing/);
});

test('the room of an appointment that the doctor has cancelled says so and takes no messages', async () => {
  const { play } = await enter('9811410107');
  await play('cancel');
  await screen.findByText(/will not be able to make it for this appointment/);
  await userEvent.press(screen.getByTestId('button-GotIt'));
  // The text stands in two places of the room at once, so a search for a single one would fail.
  expect(await screen.findAllByText('This appointment is cancelled.')).toHaveLength(2);
  expect(screen.getByTestId('chatInput')).toHaveProp('editable', false);
  expect(screen.getByTestId('button-MANAGE')).toBeDisabled();
});
