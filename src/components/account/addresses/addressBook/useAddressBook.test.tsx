/*
 * Opens the address book while the list query fails, and expects exactly one alert and no spinner
 * left behind, so a failed load neither repeats its message nor blocks the screen.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { disturb } from '../../../../../jest/showScreen';
import { startWith } from '../testFrame';

test('whoever has addresses learns that they could not be loaded', async () => {
  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const app = await startWith('9833000032');
  disturb('getPatientAddressList', 'noConnection');
  await app.open('AddressBook');
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  expect(screen.queryByLabelText('Loading')).toBeNull();
});
