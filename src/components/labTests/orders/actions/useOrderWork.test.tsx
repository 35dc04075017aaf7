import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { showWidget } from '../../../../../jest/showWidget';
import { useOrderWork } from './useOrderWork';

let openNotification: () => void;
function Page() {
  const navigation = useNavigation<Navigation>();
  const run = useOrderWork();
  useEffect(() => {
    openNotification = () => navigation.navigate(AppRoutes.Tests);
  }, [navigation]);
  return <Text onPress={() => void run('endless', () => new Promise(() => {}))}>Work</Text>;
}

test('does not cover the page that a notification opens meanwhile', async () => {
  await showWidget('9800000752', Page, [AppRoutes.Tests]);
  await fireEvent.press(screen.getByText('Work'));
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  await act(async () => openNotification());
  await screen.findByText('Elsewhere');
  expect(screen.queryByLabelText('Loading')).toBeNull();
});
