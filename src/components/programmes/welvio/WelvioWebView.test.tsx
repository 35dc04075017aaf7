/*
 * Plays the part of the web page: `say` sends messages to the screen as the page would, and the
 * tests look at what is reported, dialled and closed. The sources "welvio" and "radiology" are
 * tested apart, because the same message has different effects under them.
 */
import { useNavigation } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Linking } from 'react-native';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { showTo } from '../../../../jest/showScreen';
import { toldBy } from '../../../../jest/showWidget';
import { settings } from '@/config/settings';
import { WelvioWebView } from './WelvioWebView';

const left = jest.fn();
function Shown() {
  const navigation = useNavigation();
  // `goBack` is replaced so that leaving is counted instead of carried out. `void` discards the
  // spy, as an effect may return nothing but a cleanup function.
  useEffect(() => void jest.spyOn(navigation, 'goBack').mockImplementation(left), [navigation]);
  return (
    <DiagnosticsCartProvider>
      <WelvioWebView />
    </DiagnosticsCartProvider>
  );
}
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
const say = (message: unknown) =>
  fireEvent(screen.getByTestId('webview'), 'message', { nativeEvent: { data: JSON.stringify(message) } });

/**
 * The page claims a value of its own for "Orvana user". The first test expects "No" instead, which
 * shows that the app's knowledge of the membership wins.
 */
const booked = { eventName: 'Welvio slot selected', eventPayload: { 'Orvana user': 'x', City: 'Pune' } };
const called = { event: 'Radiology call to order cta clicked', data: { 'CTA Phone Number': '0801' } };

test('opens the booking page for the user, reports what happens there and closes when it is done', async () => {
  const goBackCallback = jest.fn();
  await showTo('9700300414', Shown, { source: 'welvio', goBackCallback });
  const page = await screen.findByTestId('webview');
  expect(page.props.source.uri).toMatch(/velora-welvio\?utm_token=[^&]+&utm_mobile_number=%2B919700300414&/);
  // A radiology message under the other source must do nothing, hence the check below that no
  // number was opened.
  await say(called);
  await say(booked);
  await toldBy('9700300414', booked.eventName, { City: 'Pune', 'Orvana user': 'No' });
  expect(openURL).not.toHaveBeenCalled();
  await say('back');
  expect(left).toHaveBeenCalledTimes(1);
  expect(goBackCallback).toHaveBeenCalledTimes(1);
});

// With `covidUrl` given, the screen shows that page and not the booking page. The call is both
// reported and dialled.
test('a page about scans calls the number that it shows', async () => {
  await showTo('9700300415', Shown, { source: 'radiology', covidUrl: `${settings.hosts.site}/blog` });
  await screen.findByTestId('webview');
  await say(called);
  await toldBy('9700300415', called.event, { 'CTA Phone Number': '0801' });
  expect(openURL).toHaveBeenCalledWith('tel:0801');
});
