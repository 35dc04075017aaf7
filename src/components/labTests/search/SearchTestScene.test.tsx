/*
 * Drives the search page inside a real stack and cart provider, from typing to the cart and to the
 * page it leads to. A start page opens the search and exposes the cart to the tests, and a plain
 * page stands in for each destination and prints its route. Requests are made to fail or wait in
 * some tests, to check what stays on screen meanwhile.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { Navigation } from '@/common/navigation';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import {
  DiagnosticsCartProvider,
  useDiagnosticsCart,
  type DiagnosticsCart,
} from '@/providers/DiagnosticsCart';
import { passTime } from '../../../../jest/passTime';
import { disturb, showTo } from '../../../../jest/showScreen';
import { toldBy } from '../../../../jest/showWidget';
import { SearchTestScene } from './SearchTestScene';

const { TestDetails, TESTS, ReviewOrder, AddPatients } = AppRoutes;
const Stack = createNativeStackNavigator();

/**
 * Holds the cart as Start last saw it; the tests read it directly instead of through the screen.
 */
let cart: DiagnosticsCart;

function Start() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute();
  const labTestCart = useDiagnosticsCart();
  // Has no dependency list on purpose: it runs after each render, so cart never lags behind the
  // provider. Start stays mounted beneath the search and goes on updating it.
  useEffect(() => {
    cart = labTestCart;
  });
  // Hands its own parameters on, so what open receives as params arrives at the search page.
  return <Text onPress={() => navigation.navigate('SearchTestScene', params)}>Start</Text>;
}

/**
 * Prints name and parameters as JSON for whereItLed to parse; missing parameters come out as null.
 */
function Elsewhere() {
  const { name, params } = useRoute();
  return <Text testID="elsewhere">{JSON.stringify([name, params])}</Text>;
}

/**
 * Two items are on the order, 105 and 9, so both the "already added" case and the case of a test
 * covered by another can be met.
 */
const order = {
  patientId: 'asha',
  cityId: 9,
  patientObj: { gender: 'FEMALE' },
  diagnosticOrderLineItems: [
    { itemId: 105, itemName: 'Thyroid', itemObj: { inclusions: [105] } },
    { itemId: 9, itemName: 'Glucose Tolerance', itemObj: { inclusions: [9] } },
  ],
};

/** Opens the search from a page before it, for the cart or for an order that is being changed. */
async function open(mobile: string, params: object = {}, isModification = false) {
  await showTo(mobile, () => (
    <DiagnosticsCartProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Start" component={Start} initialParams={params} />
        <Stack.Screen name="SearchTestScene" component={SearchTestScene} />
        {[TestDetails, TESTS, ReviewOrder, AddPatients].map((name) => (
          <Stack.Screen key={name} name={name} component={Elsewhere} />
        ))}
      </Stack.Navigator>
    </DiagnosticsCartProvider>
  ));
  const start = await screen.findByText('Start');
  // Has to come before the press, so that the search page opens with the change already under way.
  if (isModification) await act(async () => cart.beginOrderChange(order, [105]));
  await fireEvent.press(start);
  await screen.findByText('Popular Tests');
}

/**
 * Replaces the whole text and does not append: 'thyroid' and then 'hba1c' leaves 'hba1c'.
 */
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search tests & packages'), text);
const button = (name: RegExp | string) => screen.findByRole('button', { name });
const press = async (name: RegExp | string) => fireEvent.press(await button(name));
const whereItLed = async () =>
  JSON.parse(String((await screen.findByTestId('elsewhere')).props.children)) as [string, object];

test('finds tests, narrows them, and puts one into the cart', async () => {
  await open('9800000581');
  await type('th');
  // Two letters do not start a search, so the popular tests are still there.
  expect(screen.getByText('Popular Tests')).toBeOnTheScreen();
  await type('thyroid');
  await screen.findByText('Showing search results (4)');

  await press(/^ADD Thyroid Profile/);
  await screen.findByText('01 item added');
  expect(cart.cartItems).toMatchObject([{ id: '105', orvanaSpecialPrice: 425, inclusions: [105] }]);
  passTime();
  await press(/^REMOVE Thyroid Profile/);
  // With the only item removed, the whole line goes, not just its number.
  expect(screen.queryByText('01 item added')).toBeNull();

  await press('Type');
  await fireEvent.press(screen.getByRole('radio', { name: 'Packages' }));
  await press('DONE');
  // The filter takes the list from 4 results to 3, and what is opened next still carries the
  // keyword.
  await screen.findByText('Showing search results (3)');
  await press('Full Body Check-up');
  expect(await whereItLed()).toMatchObject([
    TestDetails,
    { itemId: 201, source: 'Partial Search', keyword: 'thyroid' },
  ]);
});

test('a popular test comes into the cart at its price, or not at all', async () => {
  await open('9800000582', { sourcePage: 'Empty cart page' });
  // Fails the request by which a popular test is looked up when it is added; calling mend lets it
  // through again.
  const mend = disturb('findDiagnosticsByItemIDsAndCityID', 'noConnection');
  await press('ADD HbA1c');
  await screen.findByText(/HbA1c could not be added/);
  // No entry without a price is left behind by the failed attempt.
  expect(cart.cartItems).toEqual([]);
  await press('OK, GOT IT');
  mend();

  await press('ADD HbA1c');
  await screen.findByText('01 item added');
  expect(cart.cartItems[0]?.specialPrice).toBeGreaterThan(0);
  // The page before shows an empty cart.
  await press('CANCEL');
  // Because of sourcePage, CANCEL leads to the tests page and not back to Start.
  expect(await whereItLed()).toMatchObject([TESTS, { openWidget: true }]);
});

test('keeps what it has found until the next search has an answer', async () => {
  await open('9800000583');
  await type('thyroid');
  await screen.findByText('Showing search results (4)');
  const mend = disturb('searchDiagnosticItem', 'noConnection');
  await type('zzz');
  // The old results stay while the new search runs, and below also after it has failed.
  expect(screen.getByText('Showing search results (4)')).toBeOnTheScreen();
  await screen.findByText('Something went wrong.');
  await press('OK, GOT IT');
  expect(screen.getByText('Showing search results (4)')).toBeOnTheScreen();
  // Comes before the news, which makes the page search again for 'zzz' without any typing. With
  // the connection still broken that would fail as well.
  mend();
  await act(() => tellNews());
  await screen.findByText(/Please check the recommendations below/);
  expect(screen.getByText('Popular Tests')).toBeOnTheScreen();
  // Falling to two letters takes the message away; the third letter brings it back at once, with
  // no wait for an answer to 'zzy'.
  await type('zz');
  expect(screen.queryByText(/Please check the recommendations below/)).toBeNull();
  await type('zzy');
  expect(screen.getByText(/Please check the recommendations below/)).toBeOnTheScreen();
});

test('shows what a search has found also where the text was changed meanwhile', async () => {
  await open('9800000586');
  const send = globalThis.fetch;
  // Two gates set the order of the answers: next holds the one for 'thyroid', end the one for
  // 'thyroidz'.
  const next = Promise.withResolvers<void>();
  const end = Promise.withResolvers<void>();
  globalThis.fetch = async (address, init) => {
    const body = String(init?.body);
    // The closing quote is part of the match, so a body with "thyroidz" does not pass for
    // "thyroid".
    if (body.includes('"thyroid"')) await next.promise;
    if (body.includes('"thyroidz"')) {
      // The second request lets the first one go, so the answer for 'thyroid' arrives when the
      // text already reads 'thyroidz'.
      next.resolve();
      await end.promise;
    }
    return send(address, init);
  };
  await type('thyroid');
  // Makes sure the first search is under way before the text changes.
  await screen.findByLabelText('Loading');
  await type('thyroidz');
  expect(await screen.findByText('Showing search results (4)')).toBeOnTheScreen();
  // The request still held calls send itself, so putting fetch back does not disturb it.
  globalThis.fetch = send;
  end.resolve();
  expect(await screen.findByText(/Please check the recommendations below/)).toBeOnTheScreen();
});

test('adds to an order that is being changed, or gives the change up', async () => {
  await open('9800000584', {}, true);
  // Both items of the order are left out of the popular lists, and the event has to report just as
  // many results as there are ADD buttons.
  expect(screen.queryByText(/^(Thyroid|Glucose)/)).toBeNull();
  const offered = screen.getAllByRole('button', { name: /^ADD / }).length;
  await toldBy('9800000584', 'Diagnostic search clicked', { 'No of results': offered });
  await type('thyroid');
  expect(await button(/^ALREADY ADDED Thyroid/)).toBeDisabled();
  await type('after a meal');
  // Glucose Tolerance on the order covers the test found here, so its button is disabled and the
  // reason names the item.
  await screen.findByText(/cannot be added since Glucose Tolerance is already added in same order/);
  expect(await button(/^ADD Glucose/)).toBeDisabled();
  await type('hba1c');
  await press(/^ADD HbA1c/);
  await screen.findByText('01 item added');
  // Items added during a change go to the patient of the order, in modifiedPatientCart.
  const added = [{ patientId: 'asha', cartItems: [{ id: '103' }] }];
  expect(cart.modifiedPatientCart).toMatchObject(added);

  await press('Back');
  // Taken by testID, since CANCEL is also the name of a button on the page itself.
  await fireEvent.press(await screen.findByTestId('button-CANCEL'));
  await waitFor(() => expect(screen.queryByText(/Would you like to discard/)).toBeNull());
  // Staying keeps what was added; only DISCARD below empties all three parts of the change.
  expect(cart.modifiedPatientCart).toMatchObject(added);
  await press('Back');
  await press('DISCARD');
  expect(await whereItLed()).toMatchObject([TESTS, { homeScreenAttributes: { Source: 'Search' } }]);
  expect(cart).toMatchObject({ modifiedOrder: {}, modifiedOrderItemIds: [], modifiedPatientCart: [] });
});

test('leads back to the list of orders from which a change began', async () => {
  await open('9800000585', { movedFrom: AppRoutes.YourOrdersTest }, true);
  // Nothing has been added here, so CANCEL ends the change without asking. movedFrom sends the
  // user back to the page before, not to the tests page.
  await press('CANCEL');
  expect(await screen.findByText('Start')).toBeOnTheScreen();
  expect(cart.modifiedOrder).toEqual({});
});
