/*
 * Drives the page for choosing prescriptions on record through the rendered screen. Each test
 * signs in with a mobile number of its own, opens the page with a patient and a mock callback, and
 * judges the result by what is shown and by what the callback receives. Answers that need a
 * special case are replaced with disturb before the page is opened, because the page loads as soon
 * as it mounts.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { disturb } from '../../../../../jest/showScreen';
import { press, startWith } from '../../patients/testFrame';
import { EPrescriptionSelection } from './EPrescriptionSelection';

const cards = () => screen.findAllByRole('checkbox');

/**
 * Opens the page for the first family member; extra params are spread last, so a test can add to
 * the defaults or override them. The mock comes back as answer.
 */
async function open(mobile: string, params?: object) {
  const app = await startWith(mobile, { EPrescriptionSelection }, [], []);
  const answer = jest.fn();
  const [asha] = app.family();
  await app.open(AppRoutes.EPrescriptionSelection, {
    selectedPatient: asha,
    onGoBackCallBack: answer,
    ...params,
  });
  return { ...app, answer };
}

test('offers the newest first, as many as the order may still have, and only those of the patient', async () => {
  // One prescription is already held and the limit is three, so there is room for two here: of the
  // three cards pressed below, the third brings up the limit popup and stays unchecked.
  const { answer, family } = await open('9805100030', { currentUploadedPrescriptionCount: 1 });
  const shown = (await cards()).map((card) => card.props.accessibilityLabel.split(', ').at(-1));
  // The label's last part is the date. Its form is checked first, since a text that cannot be
  // parsed would become NaN and make the comparison of the sorted days meaningless.
  for (const day of shown) expect(day).toMatch(/^\d\d [A-Z][a-z]{2} \d{4}$/);
  const days = shown.map((day) => Date.parse(day));
  expect(days).toEqual(days.toSorted((one, other) => other - one));
  await fireEvent((await cards())[0]!, 'longPress');
  // The back key.
  await fireEvent(screen.getByLabelText('Preview'), 'requestClose');
  // The long press opened a preview without selecting, so the three presses below start from
  // nothing checked.
  expect(screen.queryByLabelText('Preview')).toBeNull();
  for (const card of (await cards()).slice(0, 3)) await fireEvent.press(card);
  expect(screen.getByText('Yon can add/select maximum of 3 prescriptions')).toBeOnTheScreen();
  await press('OK, GOT IT');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);

  await press(/^Ms.Asha Rao/);
  await fireEvent.press(await screen.findByText('Mr. Rohan Rao'));
  await press('DONE');
  await screen.findByText(/^Mr.Rohan Rao - Male \|/);
  // The other patient's records are loaded anew, and the cards are absent until then. Checking for
  // ticks earlier would pass without proving anything.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();
  await fireEvent.press((await cards())[0]!);
  await press('UPLOAD');
  const rohan = family().find(({ firstName }) => firstName === 'Rohan');
  expect(answer).toHaveBeenCalledTimes(1);
  const [chosen, patient] = answer.mock.calls[0];
  expect(patient.id).toBe(rohan?.id);
  // One record, and Rohan's: the two picked for Asha before the change are not handed over.
  expect(chosen).toMatchObject([{ forPatient: 'Rohan Rao' }]);
});

test('does not say that there are none where some could not be read', async () => {
  // Both sources fail, so there are no records, yet the page may not claim that none exist.
  disturb('getPatientPrescriptions', 'noConnection');
  disturb('getPatientLumyxMedicalRecords_V3', 'noConnection');
  const { answer } = await open('9805100032');
  await screen.findByText(/^Ms.Asha Rao/);
  expect(screen.queryByText('No Records Found!')).toBeNull();
  await press('Back');
  // Going back answers with an empty list and no patient, which the caller can tell from an
  // upload.
  expect(answer).toHaveBeenCalledWith([]);
});

test('shows a picture as one, also where its address speaks of a pdf', async () => {
  // The name contains "pdf" but ends in .jpg. With the consult list emptied, this is the single
  // card, so the missing PDF mark and the image type must be its own.
  const picture = { id: '1', fileUrl: 'https://files.example/pdf-of-march.jpg', date: '2026-03-05' };
  const prescriptions = { response: [picture] };
  disturb('getPatientPrescriptions', () => ({ data: { getPatientPrescriptions: { response: [] } } }));
  disturb('getPatientLumyxMedicalRecords_V3', () => ({
    data: { getPatientLumyxMedicalRecords_V3: { prescriptions } },
  }));
  const { answer } = await open('9805100033');
  expect(await cards()).toHaveLength(1);
  expect(screen.queryByText('PDF')).toBeNull();
  await fireEvent.press((await cards())[0]!);
  await press('UPLOAD');
  expect(answer.mock.calls[0][0]).toMatchObject([{ fileType: 'image', uploadedUrl: picture.fileUrl }]);
});
