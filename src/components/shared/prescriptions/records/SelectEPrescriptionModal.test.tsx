/*
 * Checks first the functions that build entries from reports, consultations and orders, then the
 * picker on a rendered screen. The former get plain objects with just some fields, cast to the
 * types of the server's answers. Most screen tests go through `show`, which renders the picker for
 * a mobile number and returns the mock that receives the chosen records. The last test has its own
 * host, because there the picker must really close.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { showAlert } from '@/platform/alerts';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { ePrescriptionsOf, healthRecordsOf, namelessOrders } from './model';
import { SelectEPrescriptionModal } from './SelectEPrescriptionModal';
import type { ChosenRecord, PastOfPerson, RecordsOfPerson } from './types';

jest.mock('@/platform/alerts');

const family = [
  { id: 'a', firstName: 'Asha', uhid: 'VH.1' },
  { id: 'b', firstName: 'Ravi', uhid: 'VH.2' },
];

test('a report is told as its owner’s, whoever is selected', () => {
  const report = {
    id: '7',
    labTestName: 'Lipid profile',
    labTestSource: 'Self',
    date: '2026-01-05',
    labTestResults: [
      { parameterName: 'HDL', result: '44', unit: 'mg/dL' },
      { parameterName: '', result: 'Normal', unit: null },
    ],
    testResultFiles: [{ fileName: 'Lipid.PDF', mimeType: 'application/pdf', file_Url: 'https://f.test/l' }],
  };
  // The report belongs to b, so the message must carry Ravi's UHID, VH.2, though Asha comes first
  // in the family.
  const people = [{ patientId: 'b', test_report: { response: [report] }, prescription: null }];
  const [entry] = healthRecordsOf(people as unknown as RecordsOfPerson[], family);
  expect(entry).toMatchObject({ heading: 'Lipid profile', isPdf: true });
  // A parameter without a name is told as the summary, and one without a unit ends right after its
  // result.
  expect(entry?.record.message).toBe(
    'Self Report\nTest Name: Lipid profile\nUHID: VH.2\nTest Date: 2026-01-05\n---------------\nHDL\nResult: 44 mg/dL\nSummary: Normal',
  );
});

test('prescriptions are parted by age, and those that only a junior wrote are none', () => {
  const consult = (id: string, days: number, doctorType = 'PAYROLL') => ({
    id,
    patientId: 'b',
    appointmentDateTime: dayjs().subtract(days, 'day').toISOString(),
    doctorInfo: { displayName: `Dr. ${id}` },
    caseSheet: [{ doctorType, blobName: `${id}.pdf`, lumyxFileId: id, medicinePrescription: null }],
  });
  // The days lie on both sides of the limit: 730 is still recent, 731 is older. Order 12-34 has no
  // date and drops out, as does the consultation with nothing but a junior's sheet.
  const past = {
    consults: [consult('old', 731), consult('edge', 730), consult('new', 1), consult('junior', 1, 'JUNIOR')],
    medicineOrders: [
      {
        id: '12-34',
        quoteDateTime: null,
        prescriptionImageUrl: 'https://f.test/a',
        lumyxPrescriptionFileId: 'x',
      },
      {
        id: '56-78',
        quoteDateTime: dayjs(),
        prescriptionImageUrl: 'https://f.test/b,https://f.test/c',
        lumyxPrescriptionFileId: 'y,z',
      },
    ],
  };
  const { recent, older } = ePrescriptionsOf([past as unknown as PastOfPerson], family);
  // Order 56-78 has two pictures and so gives two entries, both of today; then follow the
  // consultations of 1 and 730 days ago.
  expect(recent.map(({ heading }) => heading)).toEqual(['Meds Rx 56', 'Meds Rx 56', 'Dr. new', 'Dr. edge']);
  expect(older.map(({ heading }) => heading)).toEqual(['Dr. old']);
  // The second entry takes the second address. Its owner is known from the consultations beside
  // the order, which name patient b.
  expect(recent[1]?.record).toMatchObject({
    uploadedUrl: 'https://f.test/c',
    forPatient: 'Ravi',
    uhid: 'VH.2',
  });
});

test('an order is known as its patient’s, also without a consultation beside it', () => {
  const order = {
    id: '7',
    quoteDateTime: dayjs(),
    prescriptionImageUrl: 'https://f.test/a',
    lumyxPrescriptionFileId: 'x',
  };
  const past = [{ consults: [], medicineOrders: [order] }] as unknown as PastOfPerson[];
  // With no consultation the order is nameless; the map given below then says that number 7 is
  // b's.
  expect(namelessOrders(past)).toEqual([order]);
  const { recent } = ePrescriptionsOf(past, family, new Map([['7', 'b']]));
  expect(recent.map(({ record }) => record.forPatient)).toEqual(['Ravi']);
});

/**
 * Renders the picker open and with lab reports; `attached` holds the ids that are to be ticked
 * from the start.
 */
const show = async (mobile: string, attached?: string[]) => {
  const onSubmit = jest.fn<void, [ChosenRecord[]]>();
  await showTo(mobile, () => (
    <SelectEPrescriptionModal
      isVisible
      showLabResults
      selectedEprescriptionIds={attached}
      onSubmit={onSubmit}
    />
  ));
  return onSubmit;
};

test('what is ticked is handed over, and what was attached stays so', async () => {
  const first = await show('9800310801');
  await screen.findByText('E-Prescriptions');
  const [prescription] = screen.getAllByRole('checkbox');
  await fireEvent.press(prescription!);
  await fireEvent.press(screen.getByText('UPLOAD'));
  const chosen = first.mock.calls[0]![0];
  expect(chosen).toHaveLength(1);

  // Opens a new picker with the id that the first one handed over, as a caller does with what is
  // attached.
  const second = await show('9800310801', [chosen[0]!.id]);
  await screen.findByText('Health Records');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
  // Health records stand below the recent prescriptions, so the last unticked box is taken for the
  // report.
  const report = screen.getAllByRole('checkbox', { checked: false }).at(-1)!;
  await fireEvent(report, 'longPress');
  await fireEvent.press(await screen.findByText('SELECT'));
  // The preview stays for 700 ms after the choice, and its label reads SELECTED until then; UPLOAD
  // is pressed once it is gone.
  await waitFor(() => expect(screen.queryByText('SELECTED')).toBeNull());
  await fireEvent.press(screen.getByText('UPLOAD'));
  expect(second.mock.calls[0]![0].map(({ id }) => id)).toEqual([chosen[0]!.id, expect.anything()]);
});

test('a failed load is no empty list', async () => {
  disturb('getPrescriptionsByMobileNumber', 'noConnection');
  await show('9600310802');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Uh oh.. :(', expect.any(String)));
  // The failure has been told by an alert; an empty list would wrongly say that there are no
  // records.
  expect(screen.queryByText('No Records Found!')).toBeNull();
});

test('a failure is told only while the picker is open', async () => {
  // The test rejects this promise itself, and so decides that the failure comes after the picker
  // has closed.
  const failing = Promise.withResolvers<Response>();
  const send = globalThis.fetch;
  // Recognises the query by its name in the request's body; other requests go on to the `fetch`
  // that was there before.
  const isAsked = (init?: RequestInit) => String(init?.body ?? '').includes('getPrescriptionsByMobileNumber');
  const fetched = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((address, init) => (isAsked(init) ? failing.promise : send(address, init)));
  const questions = () => fetched.mock.calls.filter(([, init]) => isAsked(init)).length;
  function Host() {
    const [isOpen, setIsOpen] = useState(true);
    return <SelectEPrescriptionModal isVisible={isOpen} onSubmit={() => setIsOpen(false)} />;
  }
  await showTo('9600310803', Host);
  await waitFor(() => expect(questions()).toBe(1));
  // Clears what was alerted while the screen was being set up, so that the last check counts later
  // alerts alone.
  jest.mocked(showAlert).mockClear();
  // Going back calls `onSubmit` with nothing, upon which the host hides the picker.
  await fireEvent.press(screen.getByTestId('button-logoOrBAck'));
  failing.reject(new TypeError('Network request failed'));
  // The second request meets the same rejected promise, so it fails as well.
  await waitFor(() => expect(questions()).toBe(2));
  // Lets the callbacks of the rejection run first; otherwise the check could pass merely by coming
  // too early.
  await act(() => new Promise((resolve) => setImmediate(resolve)));
  fetched.mockRestore();
  expect(showAlert).not.toHaveBeenCalled();
});
