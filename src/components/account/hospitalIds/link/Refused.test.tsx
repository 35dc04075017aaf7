/*
 * Goes once through a first link that the back end refuses, and checks that the user is not told
 * of a lost connection.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { LinkUHID } from './LinkUHID';

const press = async (id: string) => fireEvent.press(await screen.findByTestId(id));
const pressCard = async (name: string) =>
  fireEvent.press(await screen.findByLabelText(new RegExp(`^${name} .*UHID`)));

test('a refused link', async () => {
  await showTo('9700300077', LinkUHID, { action: 'firstlink' });
  await pressCard('Asha');
  await press('button-SELECT PRIMARY UHID');
  // Without this press the tap on Rohan would choose nobody, and LINK would not open the question.
  await press('button-SELECT');
  await pressCard('Rohan');
  disturb('linkUhids', () => ({ data: null, errors: [{ message: 'INVALID_UHID' }] }));
  await press('button-LINK');
  await press('button-YES');
  await screen.findByText('Uh oh.. :(');
  // Both kinds of failure share the title, so only the description can tell them apart.
  expect(screen.queryByText(/connection was lost/)).toBeNull();
});
