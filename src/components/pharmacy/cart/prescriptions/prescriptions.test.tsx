/*
 * Checks the conversion of prescriptions into rows, then the section as a whole against the real
 * store. The second test renders the section both off and on the cart screen at once, so its
 * counts cover the two together.
 */
import { act, screen } from '@testing-library/react-native';
import { settings } from '@/config/settings';
import {
  resetPharmacyCart,
  setCartItems,
  setCartValues,
  setConsultProfile,
} from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { showTo } from '../../../../../jest/showScreen';
import { prescriptionRow } from './model';
import { UploadedPrescriptions } from './UploadedPrescriptions';

/**
 * Built from the configured backend so that the row keeps the url; the address on another host in
 * the table comes out empty.
 */
const own = `${settings.localBackend}/documents/7`;
type Prescription = Parameters<typeof prescriptionRow>[0];
const rowOf = (prescription: object) => prescriptionRow(prescription as Prescription);

// Only the fields named in the second object are compared. The upper-case ".PDF" case shows that
// the type is recognised without any meta.
test.each([
  [
    { meta: { fileName: 'Prescription_2024_final.pdf', fileType: 'PDF' } },
    { name: 'Prescriptio...', isPdf: true },
  ],
  [
    { lumyxFileId: 'file-7', fileUrl: `${own}.PDF` },
    { name: 'file-7', isPdf: true, url: `${own}.PDF` },
  ],
  [{ fileUrl: 'https://elsewhere.test/a.jpg' }, { name: 'Prescription', isPdf: false, url: '' }],
  [
    { meta: { patientName: 'Asha', createdAt: '2026-01-05', medicineNames: ['A Gel, 15 g', 'B'] } },
    { origin: 'Asha | Uploaded on 05 Jan 2026', medicines: ['A Gel, 15 g', 'B'] },
  ],
  [{ meta: { medicineNames: 'A 500' } }, { medicines: ['A 500'] }],
])('%j is shown as %j', (prescription, row) => expect(rowOf(prescription)).toMatchObject(row));

/**
 * Holds just the fields these cases vary; `needs` is "1" where the item requires a prescription.
 */
const cartWith = (needs: string, prescriptionType: string, files: object[]) => ({
  data: {
    medicineOrderCartLineItems: [{ sku: 'A', isPrescriptionRequired: needs }],
    prescriptionType,
    prescriptionDetails: files,
  },
});

test('the section shows how the prescription comes, where one is needed', async () => {
  // The store is shared by the module, so the test starts from an emptied cart.
  await act(() => void store.dispatch(resetPharmacyCart()));
  await showTo('9800000497', () => (
    <>
      <UploadedPrescriptions isCartScreen={false} showDelete />
      <UploadedPrescriptions isCartScreen showDelete />
    </>
  ));
  const hold = (...cart: Parameters<typeof cartWith>) =>
    act(() => void store.dispatch(setCartValues(cartWith(...cart) as never)));
  const file = { lumyxFileId: 'mine', fileUrl: '', addedBy: 'PATIENT' };
  const verified = { lumyxFileId: 'verified', fileUrl: '', addedBy: 'AUTO_UPLOAD' };

  await hold('0', 'UPLOADED', [file]);
  expect(screen.queryByText('mine')).toBeNull();

  // One heading, because the cart screen renders nothing while the prescription is missing.
  await hold('1', 'NA', []);
  expect(screen.getAllByRole('heading')).toHaveLength(1);
  expect(screen.getByText('UPLOAD PRESCRIPTION')).toBeOnTheScreen();

  // "mine" has a remove button in each of the two sections, hence 2; "verified" shows a tick
  // instead.
  await hold('1', 'UPLOADED', [file, verified]);
  screen.getByText('UPLOADED PRESCRIPTION DETAILS');
  screen.getByText('PRESCRIPTIONS FOR THIS ORDER');
  screen.getByText('We have auto-uploaded your verified prescriptions');
  expect(screen.getAllByLabelText(/^Remove/)).toHaveLength(2);
  expect(screen.queryByLabelText('Remove verified')).toBeNull();

  // No files and no profile yet: the call counts only once the profile below has an id, and then
  // in both sections.
  await hold('1', 'CONSULT', []);
  await act(() => void store.dispatch(setConsultProfile({ id: '1', firstName: 'Rohan' })));
  expect(screen.getAllByText('‘Get FREE Prescription’ Selected for Rohan')).toHaveLength(2);
  await act(() => void store.dispatch(setCartItems(null)));
});
