/*
 * Follows one visit to the landing page: the greeting and the count belong to the chosen patient,
 * both change with the choice in the header, and the button then leads to the form.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { DTLandingScreen } from './DTLandingScreen';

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
  // The first patient's count must be gone, not just joined by the new one.
  expect(screen.queryByText('259')).toBeNull();

  await press('Add Glucose Value');
  expect(await whereItLed()).toEqual([AppRoutes.DataEntryScreen, { movedFrom: AppRoutes.DTLandingScreen }]);
});
