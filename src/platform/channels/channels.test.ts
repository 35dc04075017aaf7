/*
 * Runs the channels against a local back end: publishing, signals, history, presence, broken
 * connections and refused access. Each test signs in with its own mobile number, so that their
 * consultations stay apart. Tests of broken lines and of a separate chat host point `settings`
 * elsewhere for a while and must put the old values back, since the object is shared.
 */
import { connect, createServer, type AddressInfo, type Socket } from 'node:net';
import { waitFor } from '@testing-library/react-native';
import { settings } from '@/config/settings';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { signInForTests } from '../../../jest/signIn';
import { openChannels, type ChannelMessage } from '.';

const { chatPublish: publishKey, chatSubscribe: subscribeKey } = settings.keys;

/**
 * Signs the patient in and derives the chat's names from their first appointment. The non-null
 * assertions make a number without an appointment fail here rather than later in a test.
 */
async function consultation(mobile: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: `+91${mobile}`, offset: 0, limit: 1 },
  });
  const { id, patientId, doctorId } = data.getPatientAllAppointments!.appointments![0]!;
  return { id: id!, channel: `${patientId}-${doctorId}`, sender: `PATIENT_${patientId}` };
}

const open = (sender: string) => openChannels({ sender, publishKey, subscribeKey });
const texts = (messages: ChannelMessage[]) => messages.map(({ message }) => message.message);

/**
 * Collects everything a subscription reports into arrays that go on filling after the return, so
 * tests wait on their contents.
 */
function listen(channels: ReturnType<typeof open>, channel: string) {
  const heard: ChannelMessage[] = [];
  const signals: string[] = [];
  const connected: boolean[] = [];
  const stop = channels.subscribe(channel, {
    onMessage: (message) => heard.push(message),
    onSignal: (text) => signals.push(text),
    onConnection: (isConnected) => connected.push(isConnected),
  });
  return { heard, signals, connected, stop };
}

test('what is said reaches who listens, and the history keeps it', async () => {
  const { channel, sender } = await consultation('9800000411');
  const channels = open(sender);
  const { heard, signals, connected, stop } = listen(channels, channel);
  // A message sent before the subscription stands could be missed, and the sender would not yet
  // count as present.
  await waitFor(() => expect(connected).toEqual([true]));
  expect(await channels.present(channel)).toEqual([sender]);

  await channels.publish(channel, { message: 'Good morning / 100% "well"? ✓', id: '1' });
  await channels.signal(channel, 'patient_typing_on');
  // Listeners get this one, but the history does not keep it. The newest entry there is therefore
  // still the first message heard.
  await channels.publish(channel, { message: 'only for now' }, { isStored: false });
  await waitFor(() => expect(heard).toHaveLength(2));
  expect(texts(heard)).toEqual(['Good morning / 100% "well"? ✓', 'only for now']);
  expect(signals).toEqual(['patient_typing_on']);
  // The patient may have seen this doctor before.
  expect((await channels.history(channel)).at(-1)).toEqual(heard[0]);
  stop();
  // Leaving takes effect some time after `stop`, hence the waiting.
  await waitFor(async () => expect(await channels.present(channel)).toEqual([]));
});

test('a long history comes whole and in order', async () => {
  const { id, sender } = await consultation('9800000412');
  const channels = open(sender);
  // With pages of 100 this takes three requests, of 100, 100 and 5 messages, so both the joining
  // of pages and the stop at a short one are covered.
  const all = Array.from({ length: 205 }, (_, at) => `text ${at}`);
  // Consultations of long ago have a channel by their own name.
  for (const message of all) await channels.publish(id, { message });
  expect(texts(await channels.history(id))).toEqual(all);
});

/** A line to the back end that can be cut, or lose the next answer. */
async function line() {
  const target = new URL(settings.localBackend);
  const sockets = new Set<Socket>();
  let state: 'open' | 'cut' | 'deaf' = 'open';
  // Each connection is passed on byte for byte to the real back end, and either end closing takes
  // the other with it.
  const server = createServer((near) => {
    if (state === 'cut') return void near.destroy();
    const far = connect(Number(target.port), target.hostname);
    sockets.add(near);
    near.on('data', (data) => far.write(data));
    far.on('data', (data) => {
      // Everything still passes until an answer contains "Sent". That one is dropped and its
      // connection closed, by which time the back end has the message. The state returns to open
      // at once, so exactly one answer is lost.
      if (state !== 'deaf' || !data.includes('Sent')) return void near.write(data);
      state = 'open';
      near.destroy();
    });
    // Node throws on a socket error that nobody handles, and broken sockets are the purpose here;
    // "close" follows and does the tidying.
    near.on('error', () => {}).on('close', () => far.destroy());
    far.on('error', () => {}).on('close', () => near.destroy());
  });
  // Port 0 lets the system pick a free one, which `address` then reads.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    cut() {
      state = 'cut';
      // Ends the connections that stand; the state set above turns away those that come next.
      for (const socket of sockets) socket.destroy();
    },
    mend: () => void (state = 'open'),
    loseAnswer: () => void (state = 'deaf'),
    close() {
      server.close();
      for (const socket of sockets) socket.destroy();
    },
  };
}

test('nothing is lost or doubled when the connection breaks', async () => {
  const { channel, sender } = await consultation('9800000413');
  const steady = open(sender);
  // One request is completed first, so that what it sets up is done over the direct address,
  // before the settings change.
  await steady.history(channel);
  const { localBackend, chat } = settings;
  const { address, cut, mend, loseAnswer, close } = await line();
  // From here on, whatever reads the settings goes through the line that can be cut.
  settings.localBackend = settings.chat = address;
  const shaky = open(sender);
  const { heard, signals, connected, stop } = listen(shaky, channel);
  await waitFor(() => expect(connected).toEqual([true]));
  await shaky.publish(channel, { message: 'before' });
  await shaky.signal(channel, 'patient_typing_on');
  await waitFor(() => expect(signals).toHaveLength(1));

  cut();
  // The look into the history, which follows a failed publish, fails on the cut line as well, so
  // the first error reaches the caller.
  await expect(shaky.publish(channel, { message: 'never sent' })).rejects.toThrow('REST API');
  await waitFor(() => expect(connected).toEqual([true, false]));
  // The steady client speaks while the other is cut off. The settings go back to the direct
  // address for that time and to the line again before it is mended.
  Object.assign(settings, { localBackend, chat });
  await steady.publish(channel, { message: 'meanwhile' });
  await steady.publish(channel, { message: 'and again' });
  settings.localBackend = settings.chat = address;
  mend();
  // What was said during the break arrives afterwards, in order and without a repeat of "before".
  await waitFor(() => expect(texts(heard)).toEqual(['before', 'meanwhile', 'and again']));

  // It has arrived, and only the sender does not know.
  loseAnswer();
  // This resolves although the answer never came, because the client finds its message in the
  // channel's history.
  await shaky.publish(channel, { message: 'once' });
  await waitFor(() => expect(texts(heard).at(-1)).toBe('once'));
  expect(texts(await shaky.history(channel))).toEqual(['before', 'meanwhile', 'and again', 'once']);
  // Four messages were stored and four heard: neither the reconnection nor the lost answer led to
  // a double. The signal, too, is not repeated.
  expect(heard).toHaveLength(4);
  expect(signals).toHaveLength(1);
  expect(connected).toEqual([true, false, true]);
  stop();
  close();
  Object.assign(settings, { localBackend, chat });
});

test('a channel is open to its patient alone', async () => {
  const { channel, sender } = await consultation('9800000414');
  // The second patient signs in last, while the calls below use the first one's name and channel.
  const own = await consultation('9800000415');
  const { connected, heard, stop } = listen(open(sender), channel);
  await expect(open(sender).history(channel)).rejects.toThrow('REST API');
  await expect(open(sender).publish(channel, { message: 'a stranger' })).rejects.toThrow('REST API');
  // The channel belongs to the patient now signed in, yet the sender's name is the first
  // patient's; that alone is enough for a refusal.
  await expect(open(sender).publish(own.channel, { message: 'under a false name' })).rejects.toThrow(
    'REST API',
  );
  // The list may be empty or hold failures; what matters is that the subscription never stood.
  expect(connected).not.toContain(true);
  expect(heard).toEqual([]);
  stop();
});

test('a chat service on a host of its own is opened with a key that our back end gives, and no other token', async () => {
  const { sender, channel } = await consultation('9800000418');
  const asked: string[] = [];
  // A bare socket server that notes the first data of each connection and gives an empty JSON
  // object as its answer.
  const service = createServer((socket) => {
    socket.once('data', (data) => {
      asked.push(String(data));
      socket.end('HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\n{}');
    });
  });
  await new Promise<void>((resolve) => service.listen(0, '127.0.0.1', resolve));
  const own = settings.chat;
  // Only the chat address changes. The key still comes from the usual back end, while the request
  // that carries it lands here.
  settings.chat = `http://127.0.0.1:${(service.address() as AddressInfo).port}`;
  // Whether the empty answer satisfies the library does not matter, as only the request is
  // examined.
  await open(sender)
    .present(channel)
    .catch(() => {});
  settings.chat = own;
  service.close();
  // One request in all, whose `auth` value consists of 36 hexadecimal digits and hyphens.
  expect(asked).toEqual([expect.stringMatching(/^GET \S+[?&]auth=[\da-f-]{36}\b/)]);
});
