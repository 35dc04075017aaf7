/*
 * Renders the web page screen with its real hooks and store, and plays the part of the web view by
 * firing its events. The tests check the address that is opened, the analytics event, the back
 * key, messages from the page and refused addresses. Leaving for home is seen through the bus, by
 * a counter that all tests share.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Alert, DeviceEventEmitter } from 'react-native';
import { toOrvanaPlan } from '@/helpers/membership/heldPlans';
import { useAppCommonData } from '@/providers/AppCommonData';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { PubSubTypes } from '@/common/pubSubTypes';
import { disturb, showTo } from '../../../../jest/showScreen';
import { toldBy } from '../../../../jest/showWidget';
import { settings } from '@/config/settings';
import { subscribe } from '@/platform/bus';
import { setOrvanaPlanValidity } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { CommonWebView } from './CommonWebView';

/**
 * Never reset: the first test expects exactly 1, so no test that leaves for home may run before
 * it. Later ones compare with the count they started from.
 */
let homes = 0;
subscribe(PubSubTypes.Home, () => (homes += 1));

/**
 * The hooks that handle messages and chosen plans read these two contexts.
 */
const Shown = () => (
  <DiagnosticsCartProvider>
    <ConsultDataProvider>
      <CommonWebView />
    </ConsultDataProvider>
  </DiagnosticsCartProvider>
);
const page = () => screen.getByTestId('webview');

test('a page of our own learns who the user is, keeps the marker, and is left when it fails', async () => {
  const url = `${settings.hosts.site}/faq?a=1`;
  await showTo('9700309003', Shown, { url, title: 'FAQs' });
  await screen.findByTestId('webview');
  const { uri } = page().props.source as { uri: string };
  // The token must not be empty, the plus of +91 arrives encoded as %2B, and nothing may follow
  // the marker.
  expect(uri).toMatch(
    /\/site\/faq\?a=1&utm_token=[^&]+&utm_mobile_number=%2B919700309003&user_from_device=true$/,
  );

  const next = { url: `${settings.hosts.site}/terms`, canGoBack: true, loading: false };
  await fireEvent(page(), 'navigationStateChange', next);
  // The address moves on with the page: the marker is added again, while the token and number are
  // not.
  expect(page().props.source).toEqual({ uri: `${settings.hosts.site}/terms?user_from_device=true` });
  // The params hold no isGoBack, so a failure publishes Home instead of going back.
  await fireEvent(page(), 'error', { nativeEvent: {} });
  await waitFor(() => expect(homes).toBe(1));
});

test.each<[string, string, { _id?: string }, unknown, unknown]>([
  ['a member', '9700309005', { _id: 'held' }, 12, 999],
  ['somebody who is offered one', '9700309006', {}, 'No Subscription', 'No Subscription'],
])('reports of which membership %s is', async (_, mobile, held, duration_in_months, price) => {
  // Mounts the page only once the subscription is set, because the event goes out on mount and is
  // not repeated for the same patient.
  function AfterHome() {
    const { orvanaSubscription, setOrvanaSubscription } = useAppCommonData();
    useEffect(() => setOrvanaSubscription(toOrvanaPlan(held)), [setOrvanaSubscription]);
    return orvanaSubscription && <Shown />;
  }
  // Must come before the page is shown, for the same reason.
  await act(() => store.dispatch(setOrvanaPlanValidity({ plan_id: 'orvana-12' })));
  await showTo(mobile, AfterHome, { url: `${settings.hosts.site}/orvana`, orvanaEventSource: 'HomeScreen' });
  await toldBy(mobile, 'Orvana Landing page viewed', { duration_in_months, price });
});

test('the symptom checker asks about the patient who is selected', async () => {
  const url = `${settings.hosts.site}/symptom-checker?isMobile=true`;
  const family = await showTo('9705100102', Shown, { url, isAskVelora: true });
  await screen.findByTestId('webview');
  const [patient] = await family();
  // The address already has a query, so the id is joined with an ampersand; the one after it shows
  // that further values follow.
  expect((page().props.source as { uri: string }).uri).toContain(`&patientId=${patient.id}&`);
});

test('the back key leaves a symptom checker that has not loaded and so cannot answer it', async () => {
  const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await showTo('9705100005', Shown, { url: `${settings.hosts.site}/symptom-checker`, isAskVelora: true });
  await screen.findByTestId('webview');
  // No navigation event was fired, so the page still counts as loading and has no history. The
  // press therefore skips both the script and the page's own back step.
  const before = homes;
  await pressBack();
  expect(homes).toBe(before + 1);
});

// The first case answers with an empty list, the second fails the request; both must end in the
// same alert.
test.each<[string, Parameters<typeof disturb>[1]]>([
  ['is not there', () => ({ data: { getAppointmentData: { appointmentsHistory: [] } } })],
  ['does not load', 'noConnection'],
])('tells that an appointment to which the page leads %s', async (_, fault) => {
  const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  // Spying again on a method already spied on can return the same mock, and the check below reads
  // its first call, so earlier calls are cleared.
  told.mockClear();
  await showTo('9705100101', Shown, { url: `${settings.hosts.site}/symptom-checker`, isAskVelora: true });
  await screen.findByTestId('webview');
  disturb('query getAppointmentData', fault);
  const data = JSON.stringify({ appointmentId: 'gone' });
  // The page has reported no address yet, so the message is judged by the address it was opened
  // with, which is on our own host.
  await fireEvent(page(), 'message', { nativeEvent: { data } });
  await waitFor(() => expect(told.mock.calls[0]?.[0]).toBe('Uh oh.. :('));
  expect(page()).toBeOnTheScreen();
});

test.each(['http://partner.example/', 'https://unknown.example/', 'javascript:alert(1)'])(
  '%s does not open',
  async (url) => {
    // The header is asked to be hidden, yet must appear: without it a refused page would offer no
    // button to leave by.
    await showTo('9700300004', Shown, { url, hideHeader: true });
    await screen.findByText('This page cannot be opened in the application.');
    expect(screen.queryByTestId('webview')).toBeNull();
    expect(screen.getByTestId('button-logoOrBAck')).toBeOnTheScreen();
  },
);
