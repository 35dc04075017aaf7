import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { ManagePayments } from './ManagePayments';

const cards = () => screen.queryAllByTestId('button-deleteCard').length;

async function deleteFirstCard() {
  await fireEvent.press(screen.getAllByTestId('button-deleteCard')[0]!);
  await fireEvent.press(screen.getByText('DELETE NOW'));
}

test('a card is deleted once it is confirmed, and a failure is told', async () => {
  await showTo('9816301721', ManagePayments);
  await waitFor(() => expect(cards()).toBe(3));

  await fireEvent.press(screen.getAllByTestId('button-deleteCard')[0]!);
  await fireEvent.press(screen.getByText(' GO BACK'));
  expect(cards()).toBe(3);

  const repair = disturb('deleteCardFromLockerV2', () => ({
    data: { deleteCardFromLockerV2: { card_token: null, deleted: false } },
  }));
  await deleteFirstCard();
  await screen.findByText(/could not be removed/);
  expect(cards()).toBe(3);
  repair();

  // The card is gone although nobody heard so.
  const reconnect = disturb('deleteCardFromLockerV2', 'lostAnswer');
  await deleteFirstCard();
  await waitFor(() => expect(cards()).toBe(2));
  expect(screen.queryByRole('alert')).toBeNull();
  reconnect();
});

test('a wallet goes once its account is no longer linked', async () => {
  const repair = disturb('listUserWallets', 'noConnection');
  await showTo('9816301722', ManagePayments);
  await screen.findByText(/could not all be loaded/);
  repair();
  await fireEvent.press(screen.getByText('TRY AGAIN'));
  await fireEvent.press(await screen.findByText('DE-LINK ACCOUNT'));
  await waitFor(() => expect(screen.queryByText('DE-LINK ACCOUNT')).toBeNull());
  expect(screen.queryByRole('alert')).toBeNull();
});
