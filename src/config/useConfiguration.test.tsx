/*
 * Renders a component that reads two settings, changes both in one go, and checks the text on
 * screen as well as the number of draws.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { updateAppConfig } from '@/config/AppConfig';
import { useConfiguration } from '@/config/useConfiguration';

test('what the operator changes shows at once, drawn anew once for many changes', async () => {
  const drawn = jest.fn();
  const Fee = () => {
    const { FollowUp_Chat_Limit, Doctors_Page_Size } = useConfiguration();
    const text = `${FollowUp_Chat_Limit} ${Doctors_Page_Size}`;
    drawn(text);
    return <Text>{text}</Text>;
  };
  await render(<Fee />);
  // The first draw is forgotten here, so that only draws caused by the changes count.
  drawn.mockClear();
  await act(async () => {
    updateAppConfig('FollowUp_Chat_Limit', 7);
    updateAppConfig('Doctors_Page_Size', 3);
  });
  screen.getByText('7 3');
  expect(drawn.mock.calls).toEqual([['7 3']]);
});
