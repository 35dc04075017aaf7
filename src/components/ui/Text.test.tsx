import { render, screen } from '@testing-library/react-native';
import { Text } from './Text';

test('a time does not break before its AM or PM, whatever stands around it', async () => {
  await render(
    <Text testID="visit">
      Tomorrow, {'07:30 AM - 08:00 am'} for <Text>Asha at 9 PM</Text>, 3 amber vials
    </Text>,
  );
  expect(screen.getByTestId('visit').props.children.flat()).toEqual(
    expect.arrayContaining(['07:30\u00a0AM - 08:00\u00a0am', ', 3 amber vials']),
  );
  screen.getByText('Asha at 9 PM');
});
