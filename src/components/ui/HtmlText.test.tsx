/*
 * Renders one piece of markup with three links and a script, then presses the links in turn to see
 * which addresses reach Linking.openURL.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { settings } from '@/config/settings';
import { HtmlText } from './HtmlText';

test('links lead to known hosts only', async () => {
  // Resolves to a promise because the link handler calls catch on what openURL returns.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const known = `${settings.localBackend}/help`;
  await render(
    <HtmlText
      html={`<p>Take <b>two</b>. <a href="${known}">Read on</a> or <a href="https://elsewhere.example/x">win</a>
        <a href="javascript:alert(1)">now</a><script>alert(2)</script></p>`}
    />,
  );
  // Both refused links are pressed before the allowed one, so the check that nothing was opened
  // covers exactly these two.
  await userEvent.press(screen.getByText('win'));
  await userEvent.press(screen.getByText('now'));
  expect(open).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Read on'));
  expect(open).toHaveBeenCalledWith(known);
  expect(screen.getByText('two')).toBeOnTheScreen();
  expect(screen.queryByText(/alert/)).toBeNull();
});
