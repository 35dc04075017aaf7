import { useNavigation } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { DTLandingScreen } from './DTLandingScreen';
import type { LandingParams } from './params';

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test('the page speaks of whoever is chosen, and counts their readings', async () => {
  const routes = [AppRoutes.DataEntryScreen, AppRoutes.OldUserSubmitScreen];
  await showWidget('9805100113', DTLandingScreen, routes);
  screen.getByText(/^Hi Asha, we hope/);
  await screen.findByText('259');
  await press(/Choose another patient$/);
  await press('RR, Rohan Rao');
  screen.getByText(/^Hi Rohan, we hope/);
  await screen.findByText('132');
  expect(screen.queryByText('259')).toBeNull();

  await press('Add Glucose Value');
  expect(await whereItLed()).toEqual([AppRoutes.DataEntryScreen, { movedFrom: AppRoutes.DTLandingScreen }]);
});

function PageAndReading() {
  const navigation = useNavigation<Navigation>();
  const params: LandingParams = { reading: { id: 'new', readingType: 'MORNING_FASTING' } };
  return (
    <>
      <Text onPress={() => navigation.setParams(params)}>View Insights</Text>
      <DTLandingScreen />
    </>
  );
}

test('whoever comes from a new reading sees its kind and its week, whatever they looked at before', async () => {
  await showWidget('9805100048', PageAndReading);
  const week = [dayjs().subtract(6, 'day'), dayjs()].map((day) => day.format('DD MMM')).join(' - ');
  await press(week);
  await press('Previous month');
  await press(/, 1 /);
  expect(screen.queryByRole('button', { name: week })).toBeNull();
  await fireEvent.press(screen.getByText('View Insights'));
  expect(await screen.findByRole('button', { name: 'Morning Fasting' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: week })).toBeOnTheScreen();
});
