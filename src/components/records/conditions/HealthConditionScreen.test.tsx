import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Text } from '@/components/ui/Text';
import { initialSortByDays } from '@/helpers/records/recordGroups';
import { disturb, showTo } from '../../../../jest/showScreen';
import { HealthConditionScreen } from './HealthConditionScreen';
import { entriesOf } from './model';

const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => void told.mockClear());

const Stack = createNativeStackNavigator();

/** Stands for the form and the page of a record. */
const Opened = ({ route }: { route: { params?: object } }) => (
  <Text testID="opened">{JSON.stringify(route.params)}</Text>
);

const Screens = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen
      name="HealthConditionScreen"
      component={HealthConditionScreen}
      initialParams={{ allProfileClick: true }}
    />
    <Stack.Screen name="AddRecord" component={Opened} />
  </Stack.Navigator>
);

test('a condition is deleted as what it is, under its owner, and a refusal leaves it', async () => {
  await showTo('9800000451', Screens);
  await screen.findByText('Little salt');
  expect(screen.getByText('Health Restrictions')).toBeOnTheScreen();
  const count = screen.getAllByLabelText('Options').length;

  const removeFirst = async () => {
    await userEvent.press(screen.getAllByTestId('skuReminderList')[0]!);
    await userEvent.press(await screen.findByText('Delete Health Condition'));
    await screen.findByText('Are you sure you want to delete the selected health condition?');
    await userEvent.press(screen.getByTestId('button-OK'));
  };
  const agree = disturb('deletePatientLumyxMedicalRecord', () => ({
    data: { deletePatientLumyxMedicalRecord: { status: false } },
  }));
  await removeFirst();
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  expect(screen.getAllByLabelText('Options')).toHaveLength(count);
  agree();

  await removeFirst();
  await waitFor(() => expect(screen.getAllByLabelText('Options')).toHaveLength(count - 1));
  expect(told).toHaveBeenCalledTimes(1);
});

test('a condition is edited in the form of its kind', async () => {
  await showTo('9800000452', Screens);
  await screen.findByText('Amlodipine 5 mg');
  const card = screen
    .getAllByTestId('button-deletePopup')
    .findIndex((one) => within(one).queryByText('Medications'));
  await userEvent.press(screen.getAllByTestId('skuReminderList')[card]!);
  await userEvent.press(await screen.findByText('Edit Details'));
  expect(await screen.findByTestId('opened')).toHaveTextContent(/"recordType":"MEDICATION".*Amlodipine/);
});

test('conditions of all kinds stand in one order, the largest id first, under their age', () => {
  const yearsAgo = (years: number) => new Date(Date.now() - years * 366 * 864e5).toISOString();
  const entries = entriesOf({
    medications: { response: [{ id: '3', medicineName: 'old', startDateTime: yearsAgo(3) }] },
    allergies: { response: [{ id: '1', allergyName: 'new', startDateTime: yearsAgo(0) }] },
    familyHistory: { response: [{ id: '2', diseaseName: 'between', recordDateTime: yearsAgo(1) }] },
  } as unknown as Parameters<typeof entriesOf>[0]);
  expect(entries.map(({ name, kind }) => `${name} ${kind.type}`)).toEqual([
    'old MEDICATION',
    'between FAMILY_HISTORY',
    'new ALLERGY',
  ]);
  expect(initialSortByDays('health-conditions', entries, []).map(({ key }) => key)).toEqual([
    'Past 5 years',
    'Past 2 years',
    'Past 7 days',
  ]);
});
