import { fireEvent, screen } from '@testing-library/react-native';
import { disturb } from '../../../../../jest/showScreen';
import { startWith } from '../testFrame';

test('addresses that could not be loaded do not pass for none, and load when asked for again', async () => {
  const app = await startWith('9833000032');
  const recover = disturb('getPatientAddressList', 'noConnection');
  await app.open('AddressBook');
  await screen.findByText('Your addresses could not be loaded.');
  recover();

  await fireEvent.press(screen.getByTestId('button-TRY AGAIN'));
  await screen.findByText(/Sunbird Hill/);
  expect(screen.queryByText('Your addresses could not be loaded.')).toBeNull();
});
