/*
 * Runs the refresh of remote settings against a local HTTP server. A test sets what the server
 * publishes, calls start to mount the providers and press the button, and then checks the
 * configuration, the store or the screen. The application's modules are loaded once and shared, so
 * values can carry over from one test to the next.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState, Button, Linking } from 'react-native';

let published: Record<string, unknown> = {};
let isOnline = true;

/** The operator's settings, as each test publishes them. */
const operator = createServer((request, answer) => {
  const wantsSettings = request.url === '/services/remote-settings';
  // Dropping the socket makes the request fail as it would without a network. An error status
  // would still be an answer.
  if (wantsSettings && !isOnline) return void request.socket.destroy();
  // Without keep-alive no idle connection stays open to hold up the process after the tests.
  answer.writeHead(200, { 'Content-Type': 'application/json', Connection: 'close' });
  answer.end(JSON.stringify(wantsSettings ? published : {}));
});

// Its address is a setting of the build, so everything that reads it is loaded once the server listens.
async function load() {
  const [appData, consultData, ui, remoteConfig, config, { store }, { storage }] = await Promise.all([
    import('@/providers/AppCommonData'),
    import('@/providers/ConsultData'),
    import('@/components/ui/UIElements'),
    import('./remoteConfig'),
    import('@/config/AppConfig'),
    import('@/store/store'),
    import('@/platform/storage'),
  ]);
  return { ...appData, ...consultData, ...ui, ...remoteConfig, ...config, store, storage };
}
let app: Awaited<ReturnType<typeof load>>;
const setting = () => app.AppConfig.Configuration;

beforeAll(async () => {
  // Port 0 lets the system pick a free one, which address() can tell only once the server listens.
  await new Promise<void>((resolve) => operator.listen(0, '127.0.0.1', resolve));
  process.env.EXPO_PUBLIC_BACKEND_URL = `http://127.0.0.1:${(operator.address() as AddressInfo).port}`;
  app = await load();
});
// It goes on taking the reports that are still under way.
afterAll(() => void operator.unref());

const shared = { cartBankOffer: '', loginTitle: '' };
const refreshed = jest.fn();

function Start() {
  const refreshRemoteConfig = app.useRefreshRemoteConfig();
  const { cartBankOffer, loginSection } = app.useAppCommonData();
  // Copied out of the context on each render, so that tests can read it outside the tree.
  Object.assign(shared, { cartBankOffer, loginTitle: loginSection?.mainTitle });
  return <Button title="Start" onPress={() => void refreshRemoteConfig().then(refreshed)} />;
}

async function start() {
  // Records the listeners for changes of state, which the returned function then calls by hand.
  const listen = jest.spyOn(AppState, 'addEventListener');
  await render(
    <app.AppCommonDataProvider>
      <app.UIElementsProvider>
        <app.ConsultDataProvider>
          <app.RemoteConfigInBackground />
          <Start />
        </app.ConsultDataProvider>
      </app.UIElementsProvider>
    </app.AppCommonDataProvider>,
  );
  // The mock is shared by all tests. With a call left from an earlier start, the wait below would
  // end at once.
  refreshed.mockClear();
  await fireEvent.press(screen.getByText(/^start$/i));
  await waitFor(() => expect(refreshed).toHaveBeenCalled());
  // Lets React apply the updates that are still pending after the refresh.
  await act(async () => {});
  const listeners = listen.mock.calls.filter(([event]) => event === 'change').map(([, listener]) => listener);
  return (state: 'background' | 'active') => listeners.forEach((listener) => listener(state));
}

test('keeps every built-in value at a first start without a network', async () => {
  isOnline = false;
  // A copy, so that a write into the live object cannot change what it is compared with.
  const before = { ...setting() };
  await start();
  isOnline = true;
  expect(setting()).toEqual(before);
  expect(shared.loginTitle).toBe('Why choose Velorahub?');
  expect(app.store.getState().referralProgram).toMatchObject({
    referralGlobalData: { currency: '₹' },
    referrerInnerBannerData: { saveRupees: 'Save ₹{saveAmount}' },
    refererFAQsData: { length: 7 },
  });
});

test('takes over what is set, a real 0 and false too, and leaves the rest as it is', async () => {
  published = {
    Doctors_Page_Size: 0,
    SHOW_SEARCH_BAR_HOMEPAGE_QA: 'false',
    QA_Max_Call_Retry_Attempt: 'many',
    QA_Covid_Items: '[24]',
    QA_Cart_Prescription_Options: "[{id: 'broken'}]",
    RESCHEDULE_CANCELLATION_QA: 'null',
    IS_LEANER_VERSION_QA: true,
    QA_Min_Value_For_Pharmacy_Free_Delivery: 300,
    QA_min_value_to_nudge_users_to_avail_free_delivery: 1,
    SENTRY_TRACE_SAMPLE_RATE_QA: '0.01',
    QA_CART_BANK_OFFER_TEXT: '10% off with any card',
    QA_Mininum_Cart_Values: { minCartValue: 300 },
    QA_REFERRER_GLOBAL_CONTENT: '{ "refereeInitialsEarnAmount": "50" }',
  };
  // Taken before the refresh, which must leave both alone: the text for one is not valid JSON,
  // with its bare key and single quotes, and the other is the JSON null.
  const { CART_PRESCRIPTION_OPTIONS, RESCHEDULE_CANCELLATION } = setting();
  await start();
  // 'many' is no number, so the attempts stay at 5, while the texts 'false' and '[24]' become a
  // switch and a list.
  expect(setting()).toMatchObject({
    Doctors_Page_Size: 0,
    SHOW_SEARCH_BAR_HOMEPAGE: false,
    MaxCallRetryAttempt: 5,
    CONSULT_DELAY_MINUTES: 30,
    Covid_Items: [24],
    CART_PRESCRIPTION_OPTIONS,
    RESCHEDULE_CANCELLATION,
    IS_LEANER_VERSION: false,
    MIN_CART_VALUE_FOR_FREE_DELIVERY: 1,
  });
  expect(await app.storage.get('SENTRY_TRACE_SAMPLE_RATE')).toBe('0.01');
  expect(shared.cartBankOffer).toBe('10% off with any card');
  // Only minCartValue is published, so the limit for COD stays at 0.
  expect(app.store.getState().pharmacyHomepage).toMatchObject({
    minimumCartValue: 300,
    minCartValueForCOD: 0,
  });
  // Compared with toEqual, since the operator's record replaces the built-in one whole: its
  // currency must be gone.
  expect(app.store.getState().referralProgram.referralGlobalData).toEqual({
    refereeInitialsEarnAmount: '50',
  });
});

test('counts for the next user too', async () => {
  published = { QA_Mininum_Cart_Values: { minCartValue: 250 } };
  await start();
  const { forgetUser } = await import('@/common/session');
  await act(async () => void (await forgetUser()));
  // Nothing is fetched after the sign-out here, so 250 has to come from the values already at
  // hand.
  expect(app.store.getState().pharmacyHomepage.minimumCartValue).toBe(250);
  // No referral content is published, so this currency comes from the built-in texts.
  expect(app.store.getState().referralProgram.referralGlobalData).toMatchObject({ currency: '₹' });
});

test('reads again when the application goes to the background', async () => {
  // Both names are published, and the one with the prefix wins: 3, not 9.
  published = { FollowUp_Chat_Limit: 9, QA_FollowUp_Chat_Limit: 3 };
  const goTo = await start();
  expect(setting().FollowUp_Chat_Limit).toBe(3);
  published = { QA_FollowUp_Chat_Limit: 7 };
  goTo('background');
  // The listener returns no promise to await, so the test polls until the second refresh has been
  // applied.
  await waitFor(() => expect(setting().FollowUp_Chat_Limit).toBe(7));
});

describe('a newer version', () => {
  // Must resolve, since the prompt chains a catch to the promise of openURL.
  const openStore = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  beforeEach(() => {
    app.updateAppConfig('Android_Version', '5.9.1');
    openStore.mockClear();
  });

  test('is offered, and can be put off', async () => {
    // By its parts 5.10 is newer than 5.9.1, as 10 is above 9. Compared as plain text it would
    // come first and count as older.
    published = { QA_android_latest_version: '5.10', QA_Android_mandatory: false };
    await start();
    expect(
      await screen.findByText('There is a new version available for this app. Please update it.'),
    ).toBeTruthy();
    await fireEvent.press(screen.getByText('CANCEL'));
    expect(screen.queryByText('Hi there :)')).toBeNull();
    expect(openStore).not.toHaveBeenCalled();
  });

  test('must be installed where the operator says so', async () => {
    published = { QA_android_latest_version: '6.0.0', QA_Android_mandatory: true };
    await start();
    const update = await screen.findByText('UPDATE');
    expect(screen.queryByText('CANCEL')).toBeNull();
    await fireEvent.press(update);
    expect(openStore).toHaveBeenCalledWith(expect.stringContaining('/play-store'));
    expect(screen.queryByText('Hi there :)')).toBeNull();
  });

  // An equal version is not newer, and 'soon' is no version at all, so neither may bring up the
  // prompt.
  test.each(['5.9.1', 'soon'])('is not seen in %s', async (version) => {
    published = { QA_android_latest_version: version };
    await start();
    // No further wait is needed: start returns after the refresh, whose last step is the check for
    // an update.
    expect(screen.queryByText('Hi there :)')).toBeNull();
  });
});
