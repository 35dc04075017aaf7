/*
 * Checks the web page screen inside a small stack: a home with one button, the page itself and a
 * plain doctors' screen. A test opens the page from home, then plays the web view's part by firing
 * its load, error and navigation events. What it looks at is the address that was loaded, which
 * links may open, and where the user ends up.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { settings } from '@/config/settings';
import * as alerts from '@/platform/alerts';
import * as signIn from '@/platform/signIn';
import { showTo } from '../../../../jest/showScreen';
import { CovidScan } from './CovidScan';

const Stack = createNativeStackNavigator();
const { site } = settings.hosts;

/**
 * Home comes first, so the page has a screen to go back to. The page mounts only when "Open" is
 * pressed, which lets a test change the user's token beforehand.
 */
const show = (covidUrl: string) =>
  showTo('9700300411', () => (
    <Stack.Navigator>
      <Stack.Screen name="Home">
        {({ navigation }) => <Text onPress={() => navigation.navigate('CovidScan')}>Open</Text>}
      </Stack.Screen>
      <Stack.Screen name="CovidScan" component={CovidScan} initialParams={{ covidUrl }} />
      <Stack.Screen name={AppRoutes.ConsultHomeScreen}>{() => <Text>Doctors</Text>}</Stack.Screen>
    </Stack.Navigator>
  ));

/**
 * Looked up anew at each call, because the web view goes away after an error and a later one takes
 * its place.
 */
const page = () => screen.getByTestId('webview');
const open = async (covidUrl: string) => {
  await show(covidUrl);
  await fireEvent.press(screen.getByText('Open'));
};
const arrive = (url: string) =>
  fireEvent(page(), 'navigationStateChange', { url, canGoBack: true, loading: false });

test('a page is loaded for the user; one that cannot be is told, and comes when the connection is back', async () => {
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  await open(`${site}/blog?a=1`);
  await screen.findByTestId('webview');
  // The address already has a query, so the token is joined with "&". The plus sign of the number
  // must arrive encoded as %2B.
  expect(page().props.source.uri).toMatch(
    /\/blog\?a=1&utm_token=[^&]+&utm_mobile_number=%2B919700300411&user_from_device=true$/,
  );
  await fireEvent(page(), 'error', { nativeEvent: {} });
  expect(screen.queryByTestId('webview')).toBeNull();
  expect(told).toHaveBeenCalledTimes(1);
  // Stands for the connection coming back: the web view must return without a press by the user.
  tellNews();
  await screen.findByTestId('webview');
});

test('a page gets a new token where the one that the application keeps has run out', async () => {
  await show(`${site}/blog`);
  const user = (await signIn.currentUser())!;
  // Renewed after home is shown but before the page opens, so the expected token shows that the
  // page asks at opening.
  const renewed = await user.getIdToken(true);
  await fireEvent.press(screen.getByText('Open'));
  await screen.findByTestId('webview');
  expect(page().props.source.uri).toContain(`utm_token=${renewed}&`);
});

test('a page opens for nobody where there is no token for the user', async () => {
  await show(`${site}/blog`);
  const user = (await signIn.currentUser())!;
  // Fails once only, for the request made when the page opens. Token and number must then both be
  // empty, never the number alone.
  jest.spyOn(user, 'getIdToken').mockRejectedValueOnce(new Error('no token'));
  await fireEvent.press(screen.getByText('Open'));
  await screen.findByTestId('webview');
  expect(page().props.source.uri).toMatch(/\?utm_token=&utm_mobile_number=&user_from_device=true$/);
});

test('links of a page lead to doctors, out of the application or back home', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await open(`${site}/blog`);
  await screen.findByTestId('webview');
  const start = (url: string) => page().props.onShouldStartLoadWithRequest({ url });
  expect(start('https://api.whatsapp.com/send?text=a')).toBe(false);
  expect(openURL).toHaveBeenCalledWith('https://api.whatsapp.com/send?text=a');
  // The address is on our own site, yet the LinkedIn address within it sends it out of the
  // application.
  const shared = `${site}/share?to=https://www.linkedin.com/feed`;
  expect(start(shared)).toBe(false);
  expect(openURL).toHaveBeenLastCalledWith(shared);
  expect(start('other://open?https://www.linkedin.com/feed')).toBe(false);
  // Still two: the link with the foreign scheme was refused without being opened anywhere.
  expect(openURL).toHaveBeenCalledTimes(2);
  expect(start(`${site}/blog/sleep`)).toBe(true);
  expect(start('https://unknown.example/')).toBe(false);

  // With a fragment behind it the same parameter leads nowhere; without one it opens the doctors'
  // screen.
  await arrive(`${site}/blog?redirectTo=doctor#details`);
  expect(screen.queryByText('Doctors')).toBeNull();
  await arrive(`${site}/blog?redirectTo=doctor`);
  await screen.findByText('Doctors');
});

test('the first page of the web site leads back home', async () => {
  await open(`${site}/blog`);
  await screen.findByTestId('webview');
  await arrive(`${site}/`);
  await waitFor(() => expect(screen.queryByTestId('webview')).toBeNull());
  screen.getByText('Open');
});

test('an address that is not known does not open', async () => {
  await open('https://unknown.example/');
  await screen.findByText('This page cannot be opened in the application.');
  expect(screen.queryByTestId('webview')).toBeNull();
});
