import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { disturb } from '../../../../../jest/showScreen';
import { startWith } from '../testFrame';

/** Known addresses show while the book still loads, and cannot be deleted before. */
const loaded = () => waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());

test('addresses that could not be loaded do not pass for none, and load when asked for again', async () => {
  const app = await startWith('9833000032');
  const recover = disturb('getPatientAddressList', 'noConnection');
  await app.open('AddressBook');
  await screen.findByText('Your addresses could not be loaded.');
  expect(screen.queryByText('No address saved yet')).toBeNull();
  recover();

  await fireEvent.press(screen.getByTestId('button-TRY AGAIN'));
  await screen.findByText(/Sunbird Hill/);
  expect(screen.queryByText('Your addresses could not be loaded.')).toBeNull();
});

test('somebody without addresses is told so', async () => {
  const app = await startWith('9633000038');
  await app.open('AddressBook');
  await screen.findByText('No address saved yet');
  expect(screen.getByTestId('forPatient')).toHaveTextContent('For Meera Nair');
});

test('a deleted address can be brought back before the list without it has come, and stays', async () => {
  const app = await startWith('9833000037');
  await app.open('AddressBook');
  await screen.findByText(/Villa 3/);
  await loaded();
  const all = (await app.saved()).length;

  const send = globalThis.fetch;
  let answerList = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answerList = resolve;
  });
  globalThis.fetch = async (address, init) => {
    const answer = await send(address, init);
    if (String(init?.body).includes('getPatientAddressList')) await isAnswered;
    return answer;
  };
  await fireEvent.press(screen.getAllByLabelText(/^Delete/).at(-1)!);
  await screen.findByText('Address deleted.');
  globalThis.fetch = send;
  await fireEvent.press(screen.getByTestId('button-undo'));
  await screen.findByText(/Villa 3/);
  await act(async () => answerList());
  screen.getByText(/Villa 3/);
  expect(await app.saved()).toHaveLength(all);
});
