/*
 * Checks the consult list from the outside, by pressing its buttons, and its sorting on its own.
 * Two tests mount the real screen in a native stack whose other screens only print their route,
 * then compare carts, route parameters and remaining cards. The last test calls sectionsOf
 * directly with small records. Each screen test uses its own mobile number.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Text } from '@/components/ui/Text';
import { GET_PRESCRIPTIONS } from '@/graphql/documents/records/reading';
import { cartChangesArrived } from '@/store/pharmacyCart/changes';
import { fetchCartServerCall } from '@/store/pharmacyCart/serverCalls';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../jest/showScreen';
import { ConsultRxScreen } from './ConsultRxScreen';
import { sectionsOf, type ConsultEntry, type Sorting } from './model';

/**
 * The spy is made once for the module. The order test expects exactly one alert at its end, so the
 * successful orders before it must raise none.
 */
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const Stack = createNativeStackNavigator();
type Place = {
  route: { name: string; params?: object };
  navigation: { goBack: () => void; popTo: (name: string, params: object) => void };
};

/** Stands for the screens to which the list leads, and from which a link leads back to it. */
function Elsewhere({ route, navigation }: Place) {
  // The route is printed as text so that a test can read where it landed. A press goes back; a
  // long press takes the parameters of a new link as its event argument and pops to the list below
  // with them.
  return (
    <Text
      testID="elsewhere"
      onPress={() => navigation.goBack()}
      onLongPress={(link: object) => navigation.popTo('ConsultRxScreen', link)}
    >
      {`${route.name} ${JSON.stringify(route.params)}`}
    </Text>
  );
}

const open = (mobile: string, params: object) =>
  showTo(mobile, () => (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ConsultRxScreen" component={ConsultRxScreen} initialParams={params} />
      {['PrescriptionDetailsComponent', 'PharmacyCart', 'HealthRecordsHome'].map((name) => (
        <Stack.Screen key={name} name={name} component={Elsewhere} />
      ))}
    </Stack.Navigator>
  ));

const goBackFrom = async (name: string) => {
  // Anchored at the start, so that a name inside the printed parameters cannot match.
  expect(await screen.findByTestId('elsewhere')).toHaveTextContent(new RegExp(`^${name}`));
  await userEvent.press(screen.getByTestId('elsewhere'));
  await waitFor(() => expect(screen.queryByTestId('elsewhere')).toBeNull());
};

test('prescriptions of the family go into the carts of their patients, and take nothing out of them', async () => {
  const { client, patients, change } = await pharmacyCustomer('9805100007');
  const cart = async ({ id: patientId }: { id: string }) => {
    // Each reading awaits cartChangesArrived and then makes the server call, so what is compared
    // is the fetched cart and not what a screen shows.
    await act(() => cartChangesArrived(patientId));
    const { data } = (await fetchCartServerCall({ client, patientId })).data.fetchCartV2!;
    return { prescriptions: data!.prescriptionDetails!, lines: data!.medicineOrderCartLineItems! };
  };
  const order = async (at: number) => {
    await userEvent.press((await screen.findAllByTestId('button-cartButton'))[at]!);
    await goBackFrom('PharmacyCart');
  };

  await open('9805100007', { allProfileClick: true });
  await order(0);
  await order(1);
  const carts: Awaited<ReturnType<typeof cart>>[] = [];
  for (const one of patients) carts.push(await cart(one!));
  // Empty carts are filtered out: [1, 1] means two patients with one prescription each, while two
  // prescriptions in one cart would give [2].
  expect(carts.map(({ prescriptions }) => prescriptions.length).filter(Boolean)).toEqual([1, 1]);
  // The carts were pushed in the order of the patients, so one index pairs a cart with its owner.
  for (const [at, { prescriptions }] of carts.entries())
    for (const one of prescriptions) expect(one!.uhid).toBe(patients[at]!.uhid);

  const owner = patients[carts.findIndex(({ lines }) => lines.length > 0)]!;
  const { sku } = (await cart(owner)).lines.at(-1)!;
  const three = { medicineOrderCartLineItems: [{ medicineSKU: sku, quantity: 3 }] };
  // The line is raised to 3 apart from the screen. Ordering again asks for 1 of each medicine, and
  // the line must still hold 3 afterwards.
  change('UPDATE_CART_ITEM_QUANTITY', three, owner.id);
  await order(0);
  await order(1);
  expect((await cart(owner)).lines.find((line) => line!.sku === sku)?.quantity).toBe(3);

  // With the cart call disturbed, an order must end in an alert and leave the user on the list.
  const reconnect = disturb('fetchCartV2', 'noConnection');
  await userEvent.press(screen.getAllByTestId('button-cartButton')[0]!);
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  expect(screen.queryByTestId('elsewhere')).toBeNull();
  reconnect();
});

test('each link opens its record once, and the list leads on to the hub', async () => {
  const { client, patientId } = await pharmacyCustomer('9805100008');
  const { data } = await client.query({
    query: GET_PRESCRIPTIONS,
    variables: { patientId, allProfiles: true },
  });
  const [first, second] = data.getPresciptions!.consultations!.map((record) => record!.mainContent!);
  const source = 'prescriptionDeepLink';
  const linkTo = ({ documentId }: typeof first & {}) => ({
    allProfileClick: true,
    callDataBool: true,
    source,
    documentId,
  });
  await open('9805100008', linkTo(first!));
  expect(await screen.findByTestId('elsewhere')).toHaveTextContent(new RegExp(first!.documentId!));
  // The second link arrives while the details of the first are on top. The list gets a new
  // parameters object, which is what lets the hook follow a link again.
  await fireEvent(screen.getByTestId('elsewhere'), 'longPress', linkTo(second!));
  await waitFor(() =>
    expect(screen.getByTestId('elsewhere')).toHaveTextContent(new RegExp(second!.documentId!)),
  );
  await goBackFrom('PrescriptionDetailsComponent');

  const count = screen.getAllByTestId('button-deletepopup').length;
  await userEvent.press(screen.getAllByTestId('skuReminderList').at(-1)!);
  await userEvent.press(await screen.findByText('Delete Prescription'));
  await userEvent.press(await screen.findByTestId('button-OK'));
  await waitFor(() => expect(screen.getAllByTestId('button-deletepopup')).toHaveLength(count - 1));
  // The entries have changed while the route still holds the second link, and its record must not
  // open again.
  expect(screen.queryByTestId('elsewhere')).toBeNull();

  await userEvent.press(screen.getByLabelText('Back'));
  // callDataBool makes Back lead to the hub, and movedFrom goes along because the source is the
  // link's.
  expect(await screen.findByTestId('elsewhere')).toHaveTextContent(
    `HealthRecordsHome {"movedFrom":"${source}"}`,
  );
});

test('the list is sorted as the user wants it', () => {
  // Only the fields that sorting reads are filled in; the cast covers the rest.
  const record = (prescriptionName: string | null, doctorName: string | null, date: string) =>
    ({ type: 'consults', data: { mainContent: { prescriptionName, doctorName, date } } }) as ConsultEntry;
  // Listed newest first, as sectionsOf expects, because this order settles ties.
  const entries = [
    record('fever', 'Dr. Rao', '2024-03-05T10:00:00'),
    record(null, null, '2024-03-05T08:00:00'),
    record('Fever', 'Dr. Émile', '2024-03-02T10:00:00'),
    record('Ache', 'Dr. Rao', '2023-01-01T10:00:00'),
  ];
  const keys = (sorting: Sorting) =>
    sectionsOf(entries, [sorting]).map(({ key, data }) => `${key} ${data.length}`);
  // Sorting ignores case, so fever and Fever tie and the newer stays first. Sections take the
  // names as written, so each still gets its own.
  expect(keys('Name')).toEqual(['- 1', 'Ache 1', 'fever 1', 'Fever 1']);
  expect(keys('Doctor Name')).toEqual(['- 1', 'Dr. Émile 1', 'Dr. Rao 2']);
  expect(keys('Date')).toEqual(['05-03-2024 2', '02-03-2024 1', '01-01-2023 1']);
  // The last sorting forms the sections, and the one before orders the records inside: Ache of
  // 2023 precedes the newer fever.
  const rao = sectionsOf(entries, ['Name', 'Doctor Name']).at(-1)!;
  expect(rao.data.map(({ data }) => data.mainContent!.prescriptionName)).toEqual(['Ache', 'fever']);
  // Dates without a time give equal keys, so the earlier sorting by name decides. Different times
  // on that day would put the newer record first.
  const day = [record('Fever', null, '2024-03-05'), record('Ache', null, '2024-03-05')];
  expect(
    sectionsOf(day, ['Name', 'Date'])[0]!.data.map(({ data }) => data.mainContent!.prescriptionName),
  ).toEqual(['Ache', 'Fever']);
});
