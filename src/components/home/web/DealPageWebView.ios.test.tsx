/*
 * Checks how the deal page treats links on iPhones, where a campaign may keep its own links and a
 * success address ends it. The real link resolver is used, while the function that opens screens
 * is a mock whose calls are counted.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { handleOpenURL } from '@/app/links/handleOpenURL';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { showTo } from '../../../../jest/showScreen';
import { settings } from '@/config/settings';
import { ports } from '@/helpers/ports';
import { DealPageWebView } from './DealPageWebView';

const pushTheView = jest.fn();
// The mock is cleared before each test, because the counts below are exact and would otherwise add
// up.
beforeEach(() => {
  pushTheView.mockClear();
  ports.linkRouter = { handleOpenURL, pushTheView };
});

const Application = () => (
  <ConsultDataProvider>
    <DiagnosticsCartProvider>
      <DealPageWebView />
    </DiagnosticsCartProvider>
  </ConsultDataProvider>
);

async function show(url: string) {
  await showTo('9700300413', Application, { url });
  return screen.findByTestId('webview');
}

test('a campaign follows its own links until it is done', async () => {
  const url = `${settings.hosts.site}/voz-health-week`;
  const page = await show(url);
  expect(
    page.props.onShouldStartLoadWithRequest({ url: `${settings.hosts.site}/tests`, isTopFrame: true }),
  ).toBe(true);
  const arrive = (address: string) =>
    fireEvent(page, 'navigationStateChange', { url: address, canGoBack: true, loading: false });
  await arrive(url);
  expect(pushTheView).not.toHaveBeenCalled();
  const end = `${settings.hosts.attributionLinks}/x1/?pid=VOZ_successpage`;
  // The same address is reported twice, as a web view may do. Only the first report counts as new,
  // so the application is entered once.
  await arrive(end);
  await arrive(end);
  expect(pushTheView).toHaveBeenCalledTimes(1);
});

test('links of a campaign named in capitals open in the application', async () => {
  const page = await show(`${settings.hosts.site}/VOZ-health-week`);
  const address = `${settings.hosts.site}/tests`;
  // The check for "voz" heeds case. "/VOZ-health-week" does not contain it, so the link goes to
  // the application.
  expect(page.props.onShouldStartLoadWithRequest({ url: address, isTopFrame: true })).toBe(false);
  expect(pushTheView).toHaveBeenCalledTimes(1);
});
