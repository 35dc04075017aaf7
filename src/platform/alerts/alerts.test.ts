import { Alert } from 'react-native';
import { forgetUser } from '@/common/session';
import { showAlert } from '.';

test('what is still asked when the session ends leads nowhere', async () => {
  const system = jest.spyOn(Alert, 'alert').mockImplementation();
  const open = jest.fn();
  showAlert('Your order', 'was not placed', [{ text: 'VIEW', onPress: open }]);
  const press = () => system.mock.lastCall![2]![0]!.onPress!();
  press();
  await forgetUser();
  press();
  expect(open).toHaveBeenCalledTimes(1);
});
