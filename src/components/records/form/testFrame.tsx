import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { Navigation } from '@/common/navigation';
import { Text } from '@/components/ui/Text';
import { useClient } from '@/graphql/client/context';
import { pickFiles } from '@/platform/files';
import { showTo } from '../../../../jest/showScreen';
import { AddVaccinationRecord } from '../vaccination/form/AddVaccinationRecord';
import { vaccination } from '../vaccination/form/vaccination';
import { useWhose, whomToAskFor } from '../whose';
import { AddMultiTestRecord, AddRecord } from './AddRecord';
import type { Kind } from './kinds/kind';
import { severalTests } from './kinds/testReports';
import type { AddRecordParams } from './params';

const Stack = createNativeStackNavigator();

function useApp() {
  const whose = useWhose();
  return { navigation: useNavigation<Navigation>(), client: useClient(), whose };
}
let current: ReturnType<typeof useApp>;

function Start() {
  const app = useApp();
  useEffect(() => {
    current = app;
  });
  return <Text>start</Text>;
}

const RecordScreens = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }} initialRouteName="Start">
    <Stack.Screen name="Start" component={Start} />
    <Stack.Screen name="AddRecord" component={AddRecord} />
    <Stack.Screen name="AddMultiTestRecord" component={AddMultiTestRecord} />
    <Stack.Screen name="AddVaccinationRecord" component={AddVaccinationRecord} />
  </Stack.Navigator>
);

/** Lets the user of a number open the form from a screen that stands for a list. */
export async function startWith(mobile: string) {
  await showTo(mobile, RecordScreens);
  await screen.findByText('start');
  return {
    whose: () => current.whose,
    client: () => current.client,
    open: (name: 'AddRecord' | 'AddMultiTestRecord' | 'AddVaccinationRecord', params: AddRecordParams) =>
      act(async () => current.navigation.navigate(name, params)),
    isAtStart: () => current.navigation.isFocused(),
    /** The family's records of a kind, as the back end has them. */
    records: (kind: Kind) => kind.ask(current.client, whomToAskFor(current.whose)),
  };
}

export const press = (name: string) => fireEvent.press(screen.getByTestId(`button-${name}`));

/** Types into the fields of a part of the form, by what stands in them while they are empty. */
export async function type(texts: Record<string, string>, part = screen.root!) {
  for (const [placeholder, text] of Object.entries(texts))
    await fireEvent.changeText(within(part).getByTestId(`textInput-${placeholder}`), text);
}

/** Picks today, or the same day a year later. */
export async function pickDay(label: string, isNextYear = false) {
  await press(label);
  if (isNextYear) {
    const year = await screen.findByRole('slider', { name: /year/i });
    await fireEvent(year, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  }
  await fireEvent.press(await screen.findByTestId('button-Confirm'));
}

export async function attach(...names: string[]) {
  const attached = () => screen.queryAllByTestId('button-removeFile').length;
  const count = attached() + names.length;
  jest
    .mocked(pickFiles)
    .mockResolvedValueOnce(names.map((name) => ({ uri: name, name, type: 'application/pdf', size: 9 })));
  await fireEvent.press(screen.getByTestId(/^button-UPLOAD (FILE|MORE)/));
  await press('Upload Pdf');
  await waitFor(() => expect(attached()).toBe(count));
}

/** A button takes a second press within a second for the same one. */
export const backAtStart = (isAtStart: () => boolean) => waitFor(() => expect(isAtStart()).toBe(true));

export type App = Awaited<ReturnType<typeof startWith>>;

/** The parameters with which the lists open a record. */
export function toEdit(kind: Kind, record: object) {
  const { id, documentId } = kind.identify(record);
  const { uhid, mainContent } = record as { uhid?: string; mainContent?: { uhid?: string } };
  return {
    recordType: kind.type,
    selectedRecord: kind === vaccination ? { data: record } : record,
    selectedRecordID: id,
    documentID: documentId,
    editRecord: uhid ?? mainContent?.uhid,
  };
}

const forms = new Map<Kind, 'AddMultiTestRecord' | 'AddVaccinationRecord'>([
  [severalTests, 'AddMultiTestRecord'],
  [vaccination, 'AddVaccinationRecord'],
]);

/** What records say; what is not there may be nothing or an empty text. */
export const contentsOf = (records: object[]) =>
  JSON.parse(
    JSON.stringify(records, (_, value) => (value === '' || value === null ? undefined : value)),
  ) as object[];

/** Opens a record, saves it as it is and finds the same on record. */
export async function saveUnchanged(
  app: App,
  kind: Kind,
  record: object,
  button: string,
  allProfileClick = false,
) {
  const { documentId } = kind.identify(record);
  const stored = async () =>
    contentsOf((await app.records(kind)).filter((one) => kind.identify(one).documentId === documentId));
  const before = await stored();
  await app.open(forms.get(kind) ?? 'AddRecord', { ...toEdit(kind, record), allProfileClick });
  await press(button);
  await backAtStart(app.isAtStart);
  expect(await stored()).toEqual(before);
}
