/*
 * Shows the overlay inside the real providers with a family of two and checks when it reports a
 * choice, what it says about an order and which controls it offers. The family has to be put into
 * the shared data first, so a small wrapper does that and holds the overlay back until it is
 * there.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AppRoutes } from '@/common/routes';
import { AppCommonDataProvider, useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { AuthProvider } from '@/providers/Auth';
import { PatientListOverlay } from './PatientListOverlay';
import type { PatientListOverlayProps } from './PatientSheet';

/**
 * The cast lets the profile leave out fields such as the date of birth, which the first test
 * relies on.
 */
const asha = { id: 'asha', uhid: 'V1', firstName: 'Asha', lastName: 'Rao', gender: 'FEMALE' } as Patient;
const mohan = { id: 'mohan', uhid: 'V2', firstName: 'Mohan', lastName: 'Rao', gender: 'MALE' } as Patient;

function WithFamily(props: PatientListOverlayProps) {
  const { setSavePatientDetails, savePatientDetails } = useAppCommonData();
  useEffect(() => setSavePatientDetails([asha, mohan] as typeof savePatientDetails), [setSavePatientDetails]);
  // The first render comes before the effect has run, and the list is still empty then.
  return savePatientDetails.length ? <PatientListOverlay {...props} /> : null;
}

const show = (props: PatientListOverlayProps) =>
  render(
    <AppCommonDataProvider>
      <AuthProvider>
        <WithFamily {...props} />
      </AuthProvider>
    </AppCommonDataProvider>,
  );

test('waits for a choice', async () => {
  const done = jest.fn();
  const back = jest.fn();
  await show({ onPressDone: done, onPressAndroidBack: back });
  await fireEvent.press(await screen.findByText('DONE'));
  // Nobody's date of birth is known here.
  screen.getByText('FEMALE,');
  // Nobody was selected from outside, so a tap beside the sheet must do nothing. The backdrop is
  // hidden from assistive technology, hence the option.
  await fireEvent.press(screen.getByTestId('button-patientListOverlayMsg', { includeHiddenElements: true }));
  // Neither DONE without a choice nor the tap on the backdrop may have called anything.
  expect([done, back].map((action) => action.mock.calls.length)).toEqual([0, 0]);
  await fireEvent.press(screen.getByText('Mohan Rao'));
  await fireEvent.press(screen.getByText('DONE'));
  expect(done).toHaveBeenCalledWith(mohan);
});

test('greets in the list of orders, and says once that the order has its new patient', async () => {
  const seen = jest.fn();
  const props = { onPressDone: jest.fn(), patientSelected: asha, source: AppRoutes.YourOrdersTest };
  await show({ ...props, showGenderSkuMsg: true, responseMessage: 'fail' });
  expect(await screen.findByText('Ms. Asha Rao')).toBeVisible();
  expect(screen.getByText('Tests in your order are applicable for female patients only.')).toBeVisible();
  expect(screen.getByText(/^Sorry, we couldn’t change name/)).toBeVisible();
  // The first overlay has to go before the second is shown, or the queries could find its texts
  // and buttons.
  await act(async () => screen.unmount());

  // The close icon is asked for on purpose: after a success it must stay away all the same.
  await show({ ...props, responseMessage: 'success', showCloseIcon: true, refetchResult: seen });
  expect(await screen.findByText('Patient Name has been updated successfully.')).toBeVisible();
  expect(screen.queryByTestId('button-cross')).toBeNull();
  // The callback comes only when the animation of the message has run out, so it has to be waited
  // for.
  await waitFor(() => expect(seen).toHaveBeenCalledTimes(1));
});
