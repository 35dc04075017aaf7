/*
 * Plays the sharing of files in a mounted chat room against a local backend, with the device's
 * camera, files and alerts replaced by mocks. `enter` signs a patient in, has the backend prepare
 * an appointment and shows its room; the tests then press what a patient would press and count the
 * documents in the chat. Each test signs in with a number of its own, so their appointments stay
 * apart. The state inside the upload module is shared by them, however, which makes their order
 * matter.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { settings } from '@/config/settings';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { showAlert } from '@/platform/alerts';
import { clearReceivedFiles } from '@/platform/incomingShares';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { ChatRoom } from '../ChatRoom';

jest.mock('@/platform/alerts');
jest.mock('@/platform/incomingShares', () => ({ clearReceivedFiles: jest.fn() }));
// The content of a file is derived from its address, so a test can tell from an upload which file
// was read and whether it was shrunk: 'AAAA' stands for any shrunk photo, and the encoded address
// for one left as it was.
jest.mock('@/platform/files', () => ({
  readBase64: async (uri: string) => (uri.startsWith('small') ? 'AAAA' : btoa(uri)),
  fileAt: async (uri: string, name: string) => ({ uri, name, type: '', size: 10 }),
}));
jest.mock('@/platform/photos', () => ({
  askForCamera: async () => true,
  takePhoto: async () => [{ uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg', size: 1000 }],
  // A finite limit marks the address with 'small'. HEIC files shared by another application are
  // converted with the limit Infinity and so keep their address.
  shrinkPhoto: async (file: { uri: string }, largest: number) =>
    Number.isFinite(largest) ? { ...file, uri: `small ${file.uri}` } : file,
}));

/**
 * The answer to the 'autoReply' step names the appointment, which is then loaded and given to the
 * room. The returned function plays further steps on that same appointment, such as 'start' or
 * 'prescribe'.
 */
async function enter(mobile: string, sharedFilesList?: object[]) {
  const { client } = await signInForTests(mobile);
  const play = async (step: string, more = {}) => {
    const body = JSON.stringify({ mobile, step, ...more });
    const answer = await fetch(`${settings.localBackend}/dev/doctor`, { method: 'POST', body });
    return (await answer.json()) as { id: string };
  };
  const { id } = await play('autoReply');
  const { data } = await getAppointmentDataDetails(client, id);
  const Room = () => (
    <ConsultDataProvider>
      <DiagnosticsCartProvider>
        <ChatRoom />
      </DiagnosticsCartProvider>
    </ConsultDataProvider>
  );
  const appointment = data.data.getAppointmentData!.appointmentsHistory![0]!;
  await showTo(mobile, Room, { data: appointment, sharedFilesList });
  return (step: string) => play(step, { appointment: id });
}

const documents = () => screen.queryAllByTestId('button-document');

async function share() {
  await userEvent.press(await screen.findByTestId('button-Upload Records'));
  await userEvent.press(await screen.findByText('TAKE A PHOTO'));
}

/** The chat's service takes what is written, but its answers are lost until the returned function is called. */
function loseChatAnswers() {
  const send = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const [address] = request;
    const url = address instanceof Request ? address.url : String(address);
    // Requests for the history are not even sent, while those that publish go out and fail only
    // afterwards. The message thus arrives although its sender sees an error.
    const answer = url.includes('/history/') ? undefined : await send(...request);
    if (!answer || url.includes('/publish/')) throw new TypeError('Network request failed');
    return answer;
  };
  return () => {
    globalThis.fetch = send;
  };
}

test('a photo that has arrived although it seemed to fail is not shown again by the next try', async () => {
  await enter('9811410804');
  // Done after entering, because requests for the history fail from here on.
  const mend = loseChatAnswers();
  await share();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Upload document failed'));
  await waitFor(() => expect(documents()).toHaveLength(1));
  mend();
  // The mocked camera gives the same photo again. Its content is the key under which the first try
  // was remembered, so the stored document is reused, found in the chat and not published a second
  // time.
  await share();
  // What is written afterwards comes after whatever was shared.
  await userEvent.type(screen.getByTestId('chatInput'), 'That is all');
  await userEvent.press(screen.getByTestId('button-send'));
  await screen.findByText('That is all');
  expect(documents()).toHaveLength(1);
});

test('a photo whose upload fails is sent again by itself', async () => {
  await enter('9811410805');
  let tries = 0;
  const mend = disturb('uploadMediaDocumentV3', () => {
    tries += 1;
    // The third call still throws, but lifts the disturbance first, so the fourth attempt gets
    // through. That takes three of the 15 repeats which the upload module allows.
    if (tries === 3) mend();
    throw new TypeError('Network request failed');
  });
  await share();
  await waitFor(() => expect(documents()).toHaveLength(1));
  expect(tries).toBe(3);
});

// The repeats are counted for the whole module: after the three of the test before, up to 12 are
// left here. A test put after this one may find none left, and its first failed upload would be
// final.
test('a photo that fails too often is told, and can be shared anew', async () => {
  await enter('9811410801');
  const mend = disturb('uploadMediaDocumentV3', 'lostAnswer');
  await share();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Upload document failed'));
  expect(documents()).toHaveLength(0);
  mend();
  await share();
  await waitFor(() => expect(documents()).toHaveLength(1));
});

test('a discharge summary reaches the doctor as a file and in words', async () => {
  await enter('9811410802');
  await userEvent.press(await screen.findByTestId('button-Upload Records'));
  await userEvent.press(await screen.findByText(/HEALTH RECORDS/));
  await userEvent.press(await screen.findByText('Kavita Menon'));
  await userEvent.press(screen.getByText('UPLOAD'));
  // The words are published after the file, so once they can be read the file is expected to be
  // there already.
  await screen.findByText(/^Date of Hospitalization/);
  expect(documents()).toHaveLength(1);
});

test('files of another application are shared at once, but for what no doctor can read', async () => {
  const of = (fileName: string) => ({ contentUri: `content://${fileName}`, fileName });
  const shared = [of('SCAN.PDF'), of('IMG_1.HEIC'), of('values.png'), of('song.mp3')];
  // Spied on before entering, since the room starts to read and upload the given files as soon as
  // it is mounted.
  const sent = jest.spyOn(globalThis, 'fetch');
  const play = await enter('9811410803', shared);
  // The dialog comes from 'song.mp3', whose ending is not accepted. The other three are shared all
  // the same; capital letters in an ending do not matter.
  await userEvent.press(await screen.findByText('OK, GOT IT'));
  await waitFor(() => expect(documents()).toHaveLength(3));
  expect(screen.getByLabelText(/^Open HEIC_\d+\.jpg$/)).toBeOnTheScreen();
  expect(screen.getByLabelText(/^Open PNG_\d+\.png$/)).toBeOnTheScreen();
  // Not shrunk, as the photos of the camera are.
  const contents = sent.mock.calls.map(([, init]) => String(init?.body));
  for (const { contentUri } of shared.slice(0, 3))
    expect(contents).toContainEqual(expect.stringContaining(`"content":"${btoa(contentUri)}"`));
  // One call for the whole batch, not one for each file.
  expect(clearReceivedFiles).toHaveBeenCalledTimes(1);

  await play('start');
  await play('prescribe');
  await screen.findByText('ORDER MEDICINES');
});
