/*
 * Checks which blanks `Text` turns into non-breaking ones.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from './Text';

test('neither a time breaks before its AM or PM, nor the strength of a medicine before its unit', async () => {
  // "3 amber" begins like "3 am" and must keep its ordinary blank.
  await render(
    <Text testID="visit">
      Tomorrow, {'07:30 AM - 08:00 am'} for <Text>Asha at 9 PM</Text>, {'250 mg/5 ml'}, 3 amber vials
    </Text>,
  );
  expect(screen.getByTestId('visit').props.children.flat()).toEqual(
    expect.arrayContaining(['07:30\u00a0AM - 08:00\u00a0am', '250\u00a0mg/5\u00a0ml', ', 3 amber vials']),
  );
  // The lookup treats a non-breaking blank like an ordinary one, and throws if the nested text is
  // missing.
  screen.getByText('Asha at 9 PM');
});
