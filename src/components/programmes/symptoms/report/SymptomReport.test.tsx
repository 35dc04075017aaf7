/*
 * Renders the whole report and checks what it shows, how it folds and what its buttons hand on.
 * The first test exceeds the limits of the page, the second gives no report at all.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { SymptomReport as Report } from '@/api/symptoms';
import { AppRoutes } from '@/common/routes';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import { SymptomReport } from './SymptomReport';

const MOBILE = '9800319203';
const book = jest.fn();
const patient = { id: '1', firstName: 'Meera', lastName: 'Nair', gender: 'FEMALE' as const };

const show = (report?: Report) =>
  showWidget(
    MOBILE,
    () => (
      <DiagnosticsCartProvider>
        <SymptomReport
          symptomReport={report}
          chatId="1"
          selectedPatient={patient}
          setLoading={() => {}}
          navigateToDiagCart={book}
          onRestartClick={() => {}}
        />
      </DiagnosticsCartProvider>
    ),
    [AppRoutes.DoctorSearchListing],
  );

const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Counts from 1: many(3, 'Speciality') ends with "Speciality 3".
 */
const many = (count: number, name: string) => Array.from({ length: count }, (_, at) => `${name} ${at + 1}`);

test('shows the first findings of each kind, and hands on all of them', async () => {
  // Five conditions, three specialities and seven tests stand against limits of 3, 2 and 5. The
  // ids of the tests run from 0 to 6, odd ones as strings.
  await show({
    diseases: [
      { name: 'Cold', description: 'A virus', selectedSymptoms: ['Fever', 'Cough'] },
      ...many(4, 'Condition').map((name) => ({ name, PrevalenceText: 'Common', description: 'Rare words' })),
    ],
    specialities: many(3, 'Speciality').map((name) => ({ name })),
    labs: many(7, 'Test').map((Level1, at) => ({ Level1, velora_id: at % 2 ? String(at) : at })),
    symptoms: [
      { name: 'Fever', present: true, features: { Since: ['Today', 'Noon'] } },
      { name: 'Rash', present: false },
    ],
    past_history: { absent: [{ name: 'Asthma' }] },
  });
  // Without a word on how common it is, the rest of a condition shows at once.
  screen.getByText('A virus');
  screen.getByText('Present Symptoms: Fever, Cough');
  expect(screen.queryByText('Rare words')).toBeNull();
  await fireEvent.press(button('Know more, Condition 1'));
  // getByText fails on two matches, so this also proves that Condition 2 stayed folded.
  screen.getByText('Rare words');
  // Cold takes the first of three places, so Condition 3 is the fourth and drops out.
  expect(screen.queryByText('Condition 3')).toBeNull();
  expect(screen.queryByText('Speciality 3')).toBeNull();
  expect(screen.queryByText('• Test 6')).toBeNull();
  screen.getByText('  • Since: Today,Noon');
  expect(screen.queryByText('Rash')).toBeNull();
  // The history holds only an absent illness, so the other heading is left out.
  expect(screen.queryByText('Present')).toBeNull();

  await fireEvent.press(button('Medical History'));
  expect(screen.queryByText('  • Asthma')).toBeNull();
  screen.getByText('  • Since: Today,Noon');

  await fireEvent.press(button('BOOK LAB TESTS'));
  // Test 6 and Test 7 are booked though not shown. The strings became numbers, and the id 0 fell
  // out.
  expect(book).toHaveBeenCalledWith([1, 2, 3, 4, 5, 6]);
  // One button belongs to the specialities, the other to the bar at the bottom.
  const [underSpecialities, ...below] = screen.getAllByRole('button', { name: 'CONSULT DOCTOR' });
  expect(below).toHaveLength(1);
  await fireEvent.press(underSpecialities!);
  const [, params] = (await whereItLed())!;
  // All three are handed on, although the page shows two.
  expect(params).toMatchObject({ specialities: many(3, 'Speciality') });
  const told = (await toldBy(MOBILE, 'Symptoms_Consult doctor clicked')) as { symptoms: string };
  // Only Fever is told, since Rash is not present.
  expect(JSON.parse(told.symptoms)).toHaveLength(1);
});

test('a report without findings still leads to a doctor', async () => {
  await show();
  screen.getByText(
    'Thank you Meera. Based on the information shared by you, your medical report has been prepared.',
  );
  // Without findings no section is drawn, so nothing can be expanded.
  expect(screen.queryByRole('button', { expanded: true })).toBeNull();
  // Just one such button is left, or getByRole would fail.
  button('CONSULT DOCTOR');
});
