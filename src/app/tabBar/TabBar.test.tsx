import { screen } from '@testing-library/react-native';
import { CacheProvider } from '@/providers/Cache';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { showTo } from '../../../jest/showScreen';
import { TabBar } from './TabBar';

const Application = () => (
  <ConsultDataProvider>
    <DiagnosticsCartProvider>
      <CacheProvider>
        <TabBar />
      </CacheProvider>
    </DiagnosticsCartProvider>
  </ConsultDataProvider>
);

test('home welcomes whoever comes from buying a membership', async () => {
  await showTo('9800300431', Application, { orvanaActivated: true, paymentStatus: 'success' });
  expect(await screen.findByText('Orvana Membership Activated!')).toBeOnTheScreen();
});
