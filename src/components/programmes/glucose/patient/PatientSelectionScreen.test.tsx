/*
 * Renders the selection page with its header and checks where Continue leads, that the header and
 * the list agree on the patient, and which of the two patient choices a press changes. The third
 * test also reads the shared patient state directly, because the page does not show the
 * difference.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AppRoutes } from '@/common/routes';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAllCurrentPatients } from '@/providers/patients';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { PatientSelectionScreen } from './PatientSelectionScreen';
import { passTime } from '../../../../../jest/passTime';

const routes = [AppRoutes.DataEntryScreen, AppRoutes.OldUserSubmitScreen];
const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Looks the button up anew on each call, so a press never goes to an element from an earlier
 * render.
 */
const press = (name: string | RegExp) => fireEvent.press(button(name));
/** The button acts again only after a second without a press. */

test('who has logged a few readings goes to the form, others are asked step by step', async () => {
  await showWidget('9800318111', PatientSelectionScreen, routes);
  // Nobody in the list is marked at first, and still Continue leads on.
  expect(screen.queryByRole('button', { selected: true })).toBeNull();
  await press('Continue');
  expect(await whereItLed()).toEqual([
    AppRoutes.OldUserSubmitScreen,
    { movedFrom: 'PatientSelectionScreen' },
  ]);

  await press(/^Ishaan Rao/);
  expect(button(/^Ishaan Rao/)).toBeSelected();
  passTime();
  await press('Continue');
  expect(await whereItLed()).toEqual([AppRoutes.DataEntryScreen, expect.anything()]);

  await press(/^Asha Rao/);
  // When the count of readings cannot be fetched, the user is not held up but taken to the form.
  disturb('getBloodGlucoseReadingsCount', 'noConnection');
  passTime();
  await press('Continue');
  expect(await whereItLed()).toEqual([AppRoutes.DataEntryScreen, expect.anything()]);
});

test('the head of the page changes who the patient is', async () => {
  await showWidget('9800318112', PatientSelectionScreen);
  await press(/^AR Choose another patient/);
  screen.getByText('FEMALE | 38 years');
  await press('RR, Rohan Rao');
  // The line with gender and age stands only in the sheet, so its absence shows that the sheet has
  // closed.
  await waitFor(() => expect(screen.queryByText('FEMALE | 38 years')).toBeNull());
  button('RR Choose another patient');
  expect(button(/^Rohan Rao/)).toBeSelected();
});

test('in a large family the others are a tap away, and change whose records show alone', async () => {
  const useFamily = () => ({ ...useAppCommonData(), ...useAllCurrentPatients() });
  let now: ReturnType<typeof useFamily>;
  await showWidget('9800318113', () => {
    const family = useFamily();
    // Without a dependency list the effect runs after every render, so now holds the latest state
    // when the test reads it.
    useEffect(() => {
      now = family;
    });
    return <PatientSelectionScreen />;
  });
  // Read before the switch, to prove at the end that the current patient has stayed the same.
  const { id } = now!.currentPatient!;
  // Copies of the current patient that differ in id and first name, enough to make the sheet fold
  // the rest behind "+2 more".
  const more = ['Meera', 'Kabir'].map((firstName) => ({ ...now.currentPatient!, id: firstName, firstName }));
  await act(async () => now.setSavePatientDetails((family) => [...family, ...more]));

  await press(/^AR Choose another patient/);
  await press('+2 more');
  // The page's own list shows the whole family too, so the name can match several buttons.
  await fireEvent.press(screen.getAllByRole('button', { name: /^Kabir Rao/ }).at(-1)!);
  button('KR Choose another patient');
  expect([now!.phrCurrentPatient?.id, now!.currentPatient?.id]).toEqual(['Kabir', id]);
});
