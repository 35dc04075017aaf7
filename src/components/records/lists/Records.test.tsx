/*
 * Drives the three list screens as a user would, and checks the titles and dates of the kinds
 * directly. Each screen test shows its screen under a number of its own, and then looks at the
 * texts, at where navigation led or at the events that were told.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { disturb } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { bills, hospitalizations } from './kinds';
import { BillScreen, HospitalizationScreen, InsuranceScreen } from './Records';

const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => void told.mockClear());

const routes = [AppRoutes.HealthRecordDetails, AppRoutes.AddRecord];
const ofAll = { allProfileClick: true };

/**
 * Works only while a single card has a menu, since getByTestId throws when it finds several.
 */
async function chooseFromMenu(option: string) {
  await fireEvent.press(screen.getByTestId('skuReminderList'));
  await fireEvent.press(await screen.findByRole('menuitem', { name: option }));
}

test('a bill of the hospital opens, and cannot be changed as one without a source can', async () => {
  await showWidget('9800310961', BillScreen, routes, {}, ofAll);
  await screen.findByText('Past 2 years');
  screen.getByText('Asha Rao');
  screen.getByText('Town Clinic');
  // Just one of the bills may offer the menu: isOwn accepts a bill without a source, but not one
  // that came from a hospital.
  expect(screen.getAllByTestId('skuReminderList')).toHaveLength(1);
  await fireEvent.press(screen.getAllByText('Velora Hospitals, Lotus Hill')[0]!);
  const data = expect.objectContaining({ bill_no: 'JH-20418' });
  expect(await whereItLed()).toEqual([
    AppRoutes.HealthRecordDetails,
    { data, medicalBill: true, allProfileClick: true },
  ]);
  // The date is matched by its shape, two digits, two digits and four, and not by its value.
  await toldBy('9800310961', 'PHR No Of Users Seen Records', {
    'Nav src': 'Bills',
    recordType: 'MEDICALBILL',
    billDate: expect.stringMatching(/^\d\d-\d\d-\d{4}$/),
  });
});

test('the user’s own insurance is edited, and goes when it is deleted', async () => {
  await showWidget('9800310962', InsuranceScreen, routes);
  await screen.findByText('Self upload');
  await chooseFromMenu('Edit Details');
  const [route, params] = (await whereItLed())!;
  expect(route).toBe(AppRoutes.AddRecord);
  // The form gets the record and its id as separate parameters, and both must mean the same
  // insurance.
  const { selectedRecord, selectedRecordID } = params as Record<string, unknown>;
  expect(selectedRecord).toMatchObject({ id: selectedRecordID, policyNumber: 'EHI-7712-0045' });

  await chooseFromMenu('Delete Insurance');
  await screen.findByText('Are you sure you want to delete the selected insurance?');
  await fireEvent.press(screen.getByTestId('button-OK'));
  // The deleted insurance was the only one, so the list falls back to its empty text.
  await screen.findByText('No data available !!!');
  await toldBy('9800310962', 'PHR Delete Record', { 'Nav src': 'Insurance' });
});

test('a list that cannot be loaded says so', async () => {
  // The fault has to be in place before the screen is shown, because the list loads as it appears.
  const reconnect = disturb('getPatientLumyxMedicalRecords_V3', 'noConnection');
  await showWidget('9800310963', HospitalizationScreen, routes, {}, ofAll);
  await screen.findByText('We are really sorry, something went wrong !!!');
  // The failure is told in the list itself, with no alert on top.
  expect(told).not.toHaveBeenCalled();
  reconnect();
});

test('titles and dates of records that lack something', () => {
  const stay = { id: '1', date: '2026-03-02', dateOfHospitalization: '2026-02-27' };
  const stays = [
    stay,
    { ...stay, dateOfHospitalization: null },
    { id: '1', dateOfHospitalization: '2026-02-27' },
  ];
  // The hospitalization date counts only beside a date: the first stay gives its 2026-02-27, the
  // second has none and falls back to 2026-03-02, and the third gives undefined although
  // 2026-02-27 is there.
  expect(stays.map((one) => hospitalizations.dateOf(one as Stay))).toEqual([
    '2026-02-27',
    '2026-03-02',
    undefined,
  ]);
  expect(hospitalizations.titleOf(stay as Stay)).toBe('Discharge Summary');
  // An empty hospital name counts as a missing one, because titleOf falls back with ||.
  expect(bills.titleOf({ id: '1', hospitalName: '' } as Parameters<typeof bills.titleOf>[0])).toBe('Bill');
});

type Stay = Parameters<typeof hospitalizations.dateOf>[0];
