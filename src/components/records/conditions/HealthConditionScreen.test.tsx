/*
 * Drives the list of conditions through deleting, editing and adding, with a simple text in place
 * of the form, and then checks the order and the age groups on plain data. Each test that shows
 * the screen uses another mobile number, so a deletion in one leaves the lists of the others
 * alone. Answers are altered or held back on the way, which makes refusals and loading visible.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, userEvent, waitFor, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Alert } from 'react-native';
import { Text } from '@/components/ui/Text';
import { initialSortByDays } from '@/helpers/records/recordGroups';
import { disturb, showTo } from '../../../../jest/showScreen';
import type { AddRecordParams } from '../form/params';
import { HealthConditionScreen } from './HealthConditionScreen';
import { entriesOf } from './model';

const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
// Jest accepts only a promise or undefined from a hook, so void hides the mock that mockClear
// returns.
beforeEach(() => void told.mockClear());

const Stack = createNativeStackNavigator();

type OpenedProps = { route: { params?: AddRecordParams }; navigation: { goBack: () => void } };

/** Stands for the form: a tap saves the record. */
const Opened = ({ route: { params }, navigation }: OpenedProps) => (
  <Text
    testID="opened"
    onPress={() => {
      // Tells the list of the save before going back to it, so the reload has begun when the list
      // is in front again.
      params?.onRecordAdded?.();
      navigation.goBack();
    }}
  >
    {JSON.stringify(params)}
  </Text>
);

const Screens = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen
      name="HealthConditionScreen"
      component={HealthConditionScreen}
      initialParams={{ allProfileClick: true }}
    />
    <Stack.Screen name="AddRecord" component={Opened as ComponentType} />
  </Stack.Navigator>
);

test('a condition is deleted as what it is, under its owner, and a refusal leaves it', async () => {
  await showTo('9800000451', Screens);
  await screen.findByText('Little salt');
  expect(screen.getByText('Health Restrictions')).toBeOnTheScreen();
  // The 'Options' labels stand for the cards: one fewer means that one condition is gone.
  const count = screen.getAllByLabelText('Options').length;

  const removeFirst = async () => {
    await userEvent.press(screen.getAllByTestId('skuReminderList')[0]!);
    await userEvent.press(await screen.findByText('Delete Health Condition'));
    await screen.findByText('Are you sure you want to delete the selected health condition?');
    await userEvent.press(screen.getByTestId('button-OK'));
  };
  // The request itself succeeds and only its status says no, so this checks that the answer is
  // read and not just the absence of an error. It holds until agree is called.
  const agree = disturb('deletePatientLumyxMedicalRecord', () => ({
    data: { deletePatientLumyxMedicalRecord: { status: false } },
  }));
  await removeFirst();
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  expect(screen.getAllByLabelText('Options')).toHaveLength(count);
  agree();

  await removeFirst();
  await waitFor(() => expect(screen.getAllByLabelText('Options')).toHaveLength(count - 1));
  // Still the one alert of the refused attempt, so a deletion that works raises none.
  expect(told).toHaveBeenCalledTimes(1);
});

test('a condition is edited in the form of its kind', async () => {
  await showTo('9800000452', Screens);
  await screen.findByText('Amlodipine 5 mg');
  // The card's place is found by its label and then used to pick the menu, which relies on both
  // lists having the same order and one item for each card.
  const card = screen
    .getAllByTestId('button-deletePopup')
    .findIndex((one) => within(one).queryByText('Medications'));
  await userEvent.press(screen.getAllByTestId('skuReminderList')[card]!);
  await userEvent.press(await screen.findByText('Edit Details'));
  expect(await screen.findByTestId('opened')).toHaveTextContent(/"recordType":"MEDICATION".*Amlodipine/);
});

test('after a save the list counts as loading until it has come anew', async () => {
  await showTo('9800000453', Screens);
  await screen.findByText('Little salt');
  await userEvent.press(screen.getByTestId('button-ADD HEALTH CONDITIONS'));
  const form = await screen.findByTestId('opened');
  const send = globalThis.fetch;
  const { promise: isLetGo, resolve: letGo } = Promise.withResolvers<void>();
  // Holds every request until letGo is called, which keeps the reload pending for as long as the
  // checks below need.
  globalThis.fetch = async (...call) => {
    await isLetGo;
    return send(...call);
  };
  await userEvent.press(form);
  expect(await screen.findByLabelText('Loading')).toBeOnTheScreen();
  // The old list stays visible while the new one is on its way.
  expect(screen.getByText('Little salt')).toBeOnTheScreen();
  letGo();
  // Requests already held still go out through send. Later ones use the real fetch directly.
  globalThis.fetch = send;
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
});

// The ids run against the dates: '3' is the oldest and '1' the newest. The expected order 3, 2, 1
// therefore shows that the id decides, and the groups then follow that order, oldest first.
test('conditions of all kinds stand in one order, the largest id first, under their age', () => {
  // A year is taken as 366 days of 864e5 milliseconds, so one year ago is surely past a 365-day
  // limit. That puts 366 days under 'Past 2 years' and three years, 1098 days, under 'Past 5
  // years'.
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
