/*
 * Walks through the certificate screens in a real stack navigator, with a local backend whose
 * outbox gives the codes that were sent. Only the file functions and the alerts are replaced:
 * files are kept in memory, and alerts are recorded so that the tests can wait for the latest
 * message. Each test signs in with a mobile number of its own, so codes sent in one are not picked
 * up by another.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, type AlertButton } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { settings } from '@/config/settings';
import { openFile, saveFile } from '@/platform/files';
import { FileRefused } from '@/platform/files/types';
import { disturb, showTo } from '../../../../jest/showScreen';
import { toldBy } from '../../../../jest/showWidget';
import { CowinCertificateGetOTP } from './CowinCertificateGetOTP';
import { CowinCertificateOTPScreen } from './CowinCertificateOTPScreen';
import { CowinProfileSelection } from './CowinProfileSelection';
import { passTime } from '../../../../jest/passTime';

// Jest lifts this call above the imports, so the factory cannot use fetchFile, which is defined
// later. saveFile therefore starts as a bare mock and gets its behaviour in beforeEach.
jest.mock('@/platform/files', () => ({
  saveFile: jest.fn(),
  openFile: jest.fn(async () => {}),
  // As fetchFile puts the content itself into uri, giving the uri back is the same as reading the
  // file.
  readBase64: async (uri: string) => uri,
}));
/** Keeps the content in place of an address. */
const fetchFile = async (address: string, name: string, headers?: Record<string, string>) => {
  const answer = await fetch(address, { headers });
  // A refused request fails with the error type that useCertificate looks for, and with the real
  // status.
  if (!answer.ok) throw new FileRefused(answer.status);
  const uri = Buffer.from(await answer.arrayBuffer()).toString('base64');
  // The size counts base64 characters, not bytes: three bytes of content count as four.
  return { uri, name, type: 'application/pdf', size: uri.length };
};
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
// mockClear forgets the calls but keeps the behaviour, so alerts stay silent and one from an
// earlier test cannot satisfy saidLast.
beforeEach(() => {
  told.mockClear();
  jest.mocked(openFile).mockClear();
  jest.mocked(saveFile).mockImplementation(fetchFile);
});

const Stack = createNativeStackNavigator();
const Records = () => <Text>records</Text>;

/**
 * No initial route is named, so the stack opens on its first screen, the page for the number.
 * Records is a mere text by which arriving at the records' home can be seen.
 */
const Certificates = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={AppRoutes.CowinCertificateOTPScreen} component={CowinCertificateOTPScreen} />
    <Stack.Screen name={AppRoutes.CowinCertificateGetOTP} component={CowinCertificateGetOTP} />
    <Stack.Screen name={AppRoutes.CowinProfileSelection} component={CowinProfileSelection} />
    <Stack.Screen name={AppRoutes.HealthRecordsHome} component={Records} />
  </Stack.Navigator>
);

/**
 * An alert's arguments are title, message and buttons, so index 1 is the message. Only the latest
 * alert counts, which means that the same text twice in a row would pass without waiting for the
 * second.
 */
const saidLast = (text: string) => waitFor(() => expect(told.mock.lastCall?.[1]).toBe(text));
const field = (placeholder: string) => screen.findByTestId(`textInput-${placeholder}`);

async function press(name: string) {
  passTime();
  await fireEvent.press(screen.getByTestId(`button-${name}`));
}

/**
 * Searches from the end for a message that mentions the registry, and takes six digits that stand
 * alone. The word boundaries keep it from cutting six digits out of a longer number, such as a
 * mobile number of ten.
 */
async function lastCode(mobile: string) {
  const sent = await fetch(`${settings.localBackend}/dev/outbox?mobile=${mobile}`);
  const messages = (await sent.json()) as { text: string }[];
  return /\b\d{6}\b/.exec(messages.findLast(({ text }) => text.includes('registry'))!.text)![0];
}

async function openCode(mobile: string) {
  await showTo(mobile, Certificates);
  await fireEvent.changeText(await field('Enter Phone Number'), mobile);
  await press('SUBMIT');
  const code = await field('Enter the OTP');
  return { code };
}

test('a certificate comes after a right code, which counts once although the list is asked for twice', async () => {
  const mobile = '9800310981';
  const { code } = await openCode(mobile);
  screen.getByText('An OTP has been sent to XXXXXXXX10981');
  await fireEvent.press(screen.getByText('RESEND OTP'));
  await saidLast('OTP has been sent to your mobile');
  // A resend starts the countdown, and the link is gone while it runs.
  expect(screen.queryByText('RESEND OTP')).toBeNull();

  await fireEvent.changeText(code, '000000');
  await press('SUBMIT');
  await saidLast('Invalid OTP');

  await fireEvent.changeText(code, await lastCode(mobile));
  // Only the query for the list fails, so the code has already been accepted when the error comes.
  // The second SUBMIT sends the same code and can succeed only if signIn remembers the token
  // instead of having the code checked again.
  const reconnect = disturb('query GetCowinBeneficiary', 'noConnection');
  await press('SUBMIT');
  await saidLast('We are really sorry, something went wrong !!!');
  reconnect();
  await press('SUBMIT');

  const download = await screen.findByTestId('button-View and Download Certificate');
  // Reads the disabled state from whichever of the two props the rendered element carries.
  const isDisabled = () => download.props['aria-disabled'] ?? download.props.accessibilityState?.disabled;
  const people = screen.getAllByRole('radio');
  // The last person has no status that allows a certificate, so choosing them must leave the
  // button disabled. The first one has.
  await fireEvent.press(people.at(-1)!);
  expect(isDisabled()).toBe(true);
  await fireEvent.press(people[0]!);
  await press('View and Download Certificate');
  await saidLast('Your vaccination certificate is downloaded');
  // The mock recorded the promise that fetchFile returned, so its value is awaited to get the
  // file.
  const file = await jest.mocked(saveFile).mock.results.at(-1)!.value;
  expect(file).toMatchObject({ name: 'COWIN_CERTIFICATE.pdf', type: 'application/pdf' });
  expect(openFile).not.toHaveBeenCalled();
  expect(Buffer.from(file.uri, 'base64').toString()).toMatch(/^%PDF-/);
  await toldBy(mobile, 'PHR Download Record', { 'Nav src': 'Vaccination' });
});

/**
 * A web page that arrives without any error. Its content does not begin as a PDF does, which must
 * be enough to turn it down.
 */
const page = { uri: btoa('<html>Busy</html>'), name: '', type: 'text/html', size: 17 };

test('what is no certificate is neither kept nor called one', async () => {
  const mobile = '9800310982';
  const { code } = await openCode(mobile);
  await fireEvent.changeText(code, await lastCode(mobile));
  await press('SUBMIT');
  await fireEvent.press((await screen.findAllByRole('radio'))[0]!);

  // Each of the three rejected or odd answers is used up by one press, and each has to lead to a
  // message of its own: a lost connection, a refused token and a file that is no certificate.
  jest.mocked(saveFile).mockRejectedValueOnce(new TypeError('Network request failed'));
  await press('View and Download Certificate');
  await saidLast('Oops! seems like we are having an issue. Please try again.');
  jest.mocked(saveFile).mockRejectedValueOnce(new FileRefused(401));
  await press('View and Download Certificate');
  await saidLast('Please relogin again!!');
  jest.mocked(saveFile).mockResolvedValueOnce(page);
  await press('View and Download Certificate');
  await saidLast('Your certificate is not ready yet..!!');
  expect(openFile).not.toHaveBeenCalled();

  // The replaced alert shows no buttons, so the test takes the first from the third argument and
  // presses it by hand. The navigation that follows changes state, hence act.
  const [ok] = told.mock.lastCall![2] as AlertButton[];
  await act(async () => ok!.onPress!());
  await screen.findByText('records');
});

test('a number needs ten digits and an account in the registry', async () => {
  await showTo('8800310983', Certificates);
  const number = await field('Enter Phone Number');
  // Submitting from the keyboard goes past the SUBMIT button, which brings up the page's own
  // messages for an empty number and for one of nine digits.
  await fireEvent(number, 'submitEditing');
  await saidLast('Please provide your number');
  await fireEvent.changeText(number, '880031098');
  await fireEvent(number, 'submitEditing');
  await saidLast('Phone number must contain 10 numbers');
  await fireEvent.changeText(number, '8800310983');
  await press('SUBMIT');
  const code = await field('Enter the OTP');
  await fireEvent.changeText(code, await lastCode('8800310983'));
  await press('SUBMIT');
  await saidLast('it seems that you dont have any beneficiaries');
  // With nobody listed the user stays on the page for the code.
  expect(screen.queryByText('SELECT PROFILE')).toBeNull();
});
