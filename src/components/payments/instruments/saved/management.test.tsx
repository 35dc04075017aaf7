/*
 * Drives the page as a user would, while disturb changes or loses chosen answers of the back end.
 * The tests check what stays listed and whether a failure is told through an alert, which is
 * replaced by a mock.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { ManagePayments } from './ManagePayments';

const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => tell.mockClear());

/**
 * Counts delete buttons, since the card shown in the dialog has none and would otherwise be
 * counted twice.
 */
const cards = () => screen.queryAllByTestId('button-deleteCard').length;

async function deleteFirstCard() {
  await fireEvent.press(screen.getAllByTestId('button-deleteCard')[0]!);
  await fireEvent.press(screen.getByText('DELETE NOW'));
}

test('a card is deleted once it is confirmed, and a failure is told', async () => {
  await showTo('9816301721', ManagePayments);
  await waitFor(() => expect(cards()).toBe(3));
  screen.getByText(/• People's \w+ Card$/);

  await fireEvent.press(screen.getAllByTestId('button-deleteCard')[0]!);
  // The backdrop must not close the dialog, or GO BACK could not be found on the next line.
  await fireEvent.press(screen.getByTestId('overlay-backdrop'));
  await fireEvent.press(screen.getByText(' GO BACK'));
  expect(cards()).toBe(3);

  const repair = disturb('deleteCardFromLockerV2', () => ({
    data: { deleteCardFromLockerV2: { card_token: null, deleted: false } },
  }));
  await deleteFirstCard();
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  expect(cards()).toBe(3);
  repair();

  // The card is gone although nobody heard so.
  const reconnect = disturb('deleteCardFromLockerV2', 'lostAnswer');
  await deleteFirstCard();
  await waitFor(() => expect(cards()).toBe(2));
  // Still the one alert from the refusal before: the lost answer was made good by asking for the
  // list.
  expect(tell).toHaveBeenCalledTimes(1);
  reconnect();
});

test('a wallet goes once the back end lists it no longer as linked, which may take a while', async () => {
  await showTo('9816301722', ManagePayments);
  const delink = await screen.findByText('DE-LINK ACCOUNT');
  const list = [{ id: '1', linked: true, name: 'Amazon Pay', wallet: 'AMAZONPAY', icon_image_url: null }];
  const answer = jest.fn(() => ({ data: { listUserWallets: { list } } }));
  const catchUp = disturb('listUserWallets', answer);
  await fireEvent.press(delink);
  // The old list must have been served at least once before the disturbance ends, or the delay
  // would go untested.
  await waitFor(() => expect(answer).toHaveBeenCalled());
  catchUp();
  await fireEvent.press(await screen.findByText('DE-LINK ACCOUNT'));
  await waitFor(() => expect(screen.queryByText('DE-LINK ACCOUNT')).toBeNull());
  expect(tell).not.toHaveBeenCalled();
});
