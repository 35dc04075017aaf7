import { screen, userEvent } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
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

test('a search for doctors that another page has asked for is over once the user has left it', async () => {
  const params = { searchText: 'knee' };
  await showTo('9800300432', Application, { name: AppRoutes.ConsultHomeScreen, params });
  await screen.findByText('Matching Symptoms — 1');
  await userEvent.press(screen.getByRole('tab', { name: 'Home' }));
  await userEvent.press(screen.getByRole('tab', { name: 'Consult' }));
  expect(await screen.findByRole('tab', { name: 'Video Consult' })).toBeSelected();
  expect(screen.queryByText('Matching Symptoms — 1')).toBeNull();
});
