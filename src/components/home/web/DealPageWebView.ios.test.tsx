import { fireEvent, screen } from '@testing-library/react-native';
import { handleOpenURL } from '@/app/links/handleOpenURL';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { showTo } from '../../../../jest/showScreen';
import { settings } from '@/config/settings';
import { ports } from '@/helpers/ports';
import { DealPageWebView } from './DealPageWebView';

test('a campaign follows its own links until it is done', async () => {
  const pushTheView = jest.fn();
  ports.linkRouter = { handleOpenURL, pushTheView };
  const url = `${settings.hosts.site}/voz-health-week`;
  const Application = () => (
    <ConsultDataProvider>
      <DiagnosticsCartProvider>
        <DealPageWebView />
      </DiagnosticsCartProvider>
    </ConsultDataProvider>
  );
  await showTo('9700300413', Application, { url });
  const page = await screen.findByTestId('webview');
  expect(
    page.props.onShouldStartLoadWithRequest({ url: `${settings.hosts.site}/tests`, isTopFrame: true }),
  ).toBe(true);
  const arrive = (address: string) =>
    fireEvent(page, 'navigationStateChange', { url: address, canGoBack: true, loading: false });
  await arrive(url);
  expect(pushTheView).not.toHaveBeenCalled();
  const end = `${settings.hosts.attributionLinks}/x1/?pid=VOZ_successpage`;
  await arrive(end);
  await arrive(end);
  expect(pushTheView).toHaveBeenCalledTimes(1);
});
