/*
 * Runs the whole screen inside the cart provider and drives it by pressing what a user would
 * press. The tests cover opening full lists, answers that arrive in the wrong order, a lost
 * connection and the back key. Each opens with a mobile number of its own. The race test swaps the
 * global `fetch`, which is put back after every test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { passTime } from '../../../../../jest/passTime';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { TestPreviousOrders } from './TestPreviousOrders';

/**
 * The rows read the cart through `useDiagnosticsCart`, hence the provider around the screen.
 */
const Screen = () => (
  <DiagnosticsCartProvider>
    <TestPreviousOrders />
  </DiagnosticsCartProvider>
);
/**
 * Opens the screen as if from a link, the case in which the page handles the back key itself.
 */
const open = (mobile: string) =>
  showWidget(mobile, Screen, [AppRoutes.TestListing, AppRoutes.TestDetails], undefined, {
    movedFrom: 'deeplink',
  });
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * Two presses: the first opens the sheet through the selector, whose label begins with "Patient
 * Name", the second picks a row in it.
 */
const choose = async (name: string | RegExp) => {
  await press(/^Patient Name/);
  await press(name);
};

const send = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = send;
});

test('offers what the family has booked, and opens whole lists', async () => {
  await open('9800000696');
  await screen.findByText('FREQUENTLY BOOKED ITEMS');
  await screen.findByText('RECOMMENDED FOR YOU');
  // Index 1 is the link of the second row, so the frequent bookings above must have a link too.
  await fireEvent.press(screen.getAllByRole('button', { name: /^VIEW ALL/ })[1]!);
  const [name, params] = (await whereItLed())!;
  expect([name, params]).toMatchObject([
    AppRoutes.TestListing,
    { movedFrom: AppRoutes.TestPreviousOrders, widgetName: 'PREVIOUSLY BOOKED TESTS & PACKAGES' },
  ]);
  expect((params as { data: unknown[] }).data.length).toBeGreaterThan(2);
});

test('shows the bookings of who was chosen last, whichever answer comes first', async () => {
  await open('9800000697');
  await screen.findByText('FREQUENTLY BOOKED ITEMS');
  const letGo: (() => void)[] = [];
  // Holds back the bookings only: each answer is fetched and read in full, then waits until its
  // entry in `letGo` is called. Other requests pass straight through.
  globalThis.fetch = async (address, init) => {
    const answer = await send(address, init);
    if (!String(init?.body).includes('getRecentlyOrderedItemDetails')) return answer;
    const text = await answer.text();
    await new Promise<void>((resolve) => letGo.push(resolve));
    return new Response(text, answer);
  };
  await choose(/^Asha/);
  // Waiting for one held answer before the next choice fixes the order: `letGo[0]` belongs to
  // Asha, `letGo[1]` to Rohan.
  await waitFor(() => expect(letGo).toHaveLength(1));
  await choose(/^Rohan/);
  await waitFor(() => expect(letGo).toHaveLength(2));
  letGo[1]!();
  await screen.findByText('FREQUENTLY BOOKED ITEMS');
  const shown = () =>
    screen
      .getAllByRole('button', { name: /^ADD TO CART/ })
      .map(({ props }) => String(props.accessibilityLabel));
  const ofRohan = shown();
  expect(ofRohan[0]).toContain('Lipid Profile');
  // Asha's answer arrives last, after Rohan's is on screen, and must change neither the cards nor
  // the name.
  await act(async () => letGo[0]!());
  expect(shown()).toEqual(ofRohan);
  expect(screen.getByRole('button', { name: 'Patient Name: Rohan' })).toBeOnTheScreen();
});

test('has nothing to offer until the bookings can be read', async () => {
  const reconnect = disturb('getRecentlyOrderedItemDetails', 'noConnection');
  await open('9800000698');
  await screen.findByText(/we do not have any diagnostic/);
  expect(screen.queryByRole('button', { name: /^Patient Name/ })).toBeNull();
  // The connection has to be back before the news is told, or a load started by it would fail
  // again.
  reconnect();
  await act(() => tellNews());
  await screen.findByText('FREQUENTLY BOOKED ITEMS');
});

test('the back key closes the summary of the cart first, also after a test was opened from it', async () => {
  await open('9800000699');
  await fireEvent.press((await screen.findAllByRole('button', { name: /^ADD TO CART/ }))[0]!);
  await press('View details');
  await screen.findByText(/more Recommendations?$/);
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  passTime();
  await fireEvent.press((await screen.findAllByTestId('button-summaryItem'))[0]!);
  expect((await whereItLed())?.[0]).toBe(AppRoutes.TestDetails);
  await screen.findByText(/added to your cart$/);
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await waitFor(() => expect(screen.queryByText(/added to your cart$/)).toBeNull());
});
