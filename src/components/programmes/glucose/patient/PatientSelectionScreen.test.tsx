import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { disturb } from '@/components/account/profiles/testFrame';
import { showWidget, whereItLed } from '@/components/home/widgets/testFrame';
import { PatientSelectionScreen } from './PatientSelectionScreen';

const routes = [AppRoutes.DataEntryScreen, AppRoutes.OldUserSubmitScreen];
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));
/** The button acts again only after a second without a press. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 1100));

test('who has logged a few readings goes to the form, others are asked step by step', async () => {
  await showWidget('9800318111', PatientSelectionScreen, routes);
  expect(screen.queryByRole('button', { selected: true })).toBeNull();
  await press('Continue');
  expect(await whereItLed()).toEqual([
    AppRoutes.OldUserSubmitScreen,
    { movedFrom: 'PatientSelectionScreen' },
  ]);

  await press(/^Ishaan Rao/);
  expect(button(/^Ishaan Rao/)).toBeSelected();
  await pause();
  await press('Continue');
  expect(await whereItLed()).toEqual([AppRoutes.DataEntryScreen, expect.anything()]);

  await press(/^Asha Rao/);
  disturb('getBloodGlucoseReadingsCount', 'noConnection');
  await pause();
  await press('Continue');
  expect(await whereItLed()).toEqual([AppRoutes.DataEntryScreen, expect.anything()]);
});

test('the head of the page changes who the patient is', async () => {
  await showWidget('9800318112', PatientSelectionScreen);
  await press(/^AR Choose another patient/);
  screen.getByText('FEMALE | 38 years');
  await press('RR, Rohan Rao');
  await waitFor(() => expect(screen.queryByText('FEMALE | 38 years')).toBeNull());
  button('RR Choose another patient');
  expect(button(/^Rohan Rao/)).toBeSelected();
});
