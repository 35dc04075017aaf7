/*
 * Runs the whole details page inside a real cart provider and checks what it shows, what it
 * reports and where it leads. Page hands the current cart out through a module variable, so that a
 * test can read it and change it from outside. Each test first mounts the app with show, for a
 * mobile number and route params, and then presses buttons as a user would. Events are looked up
 * by mobile number, so the tests that check them use numbers of their own.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import {
  DiagnosticsCartProvider,
  useDiagnosticsCart,
  type DiagnosticsCart,
} from '@/providers/DiagnosticsCart';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import type { TestDetailsParams } from '../data/params';
import { TestDetails } from './TestDetails';

const { AddPatients, CartPage, ReviewOrder, SearchTestScene, TESTS, TestListing } = AppRoutes;
const BLOOD_COUNT = 'Complete Blood Count (CBC)';

let cart: DiagnosticsCart;

function Page() {
  const labTestCart = useDiagnosticsCart();
  // Has no dependency list on purpose: it runs after every render of Page, so a test reads the
  // latest cart and not the one of the first render.
  useEffect(() => {
    cart = labTestCart;
  });
  return <TestDetails />;
}
const App = () => (
  <DiagnosticsCartProvider>
    <Page />
  </DiagnosticsCartProvider>
);

/**
 * Handed to showWidget beside the page under test; the routes that the tests below expect from
 * whereItLed are all among them.
 */
const ways = [AddPatients, ReviewOrder, SearchTestScene, TESTS, TestListing];
const show = (mobile: string, params: TestDetailsParams) => showWidget(mobile, App, ways, undefined, params);

/** Once it can be pressed. */
const button = (name: string) => screen.findByRole('button', { name, disabled: false });

test('tells what a test is and costs, puts it into the cart and leads on to the patients', async () => {
  const mobile = '9800000673';
  await show(mobile, { itemId: 101, comingFrom: TestListing, testDetails: { source: 'Listing page' } });
  await fireEvent.press(await button('ADD TO CART'));
  // The route gives the id as the number 101, the cart keeps it as a string. Fields not named here
  // stay unchecked.
  expect(cart.cartItems).toMatchObject([
    { id: '101', name: BLOOD_COUNT, specialPrice: 300, groupPlan: 'ORVANA' },
  ]);
  await screen.findByText('PROCEED TO CART');
  await toldBy(mobile, 'Diagnostic test page viewed', {
    'Item Id': '101',
    'Item Price': '300',
    Source: 'Listing page',
  });
  await toldBy(mobile, 'Diagnostic add to cart', { Source: 'Test Detail Page' });

  await fireEvent.press(await screen.findByRole('link', { name: 'Test Listing' }));
  expect((await whereItLed())?.[0]).toBe(TestListing);
});

// Two ids are given: the ItemID inside testDetails wins over the itemId beside it, so 101 and not
// 5 lands in the cart. The ctags travel on to the patients unchanged.
test('the cart that sent the user gets them back with the item', async () => {
  const testDetails = { ItemID: '101', ctags: { cbc: [101] } };
  await show('9800000674', { itemId: 5, testDetails, comingFrom: CartPage, changeCTA: true });
  await fireEvent.press(await button('ADD & PROCEED TO CART'));
  expect(await whereItLed()).toEqual([
    AddPatients,
    { movedFrom: 'Test detail page', ctag: testDetails.ctags },
  ]);
  expect(cart.cartItems).toMatchObject([{ id: '101' }]);
});

/**
 * Holds no id, so the page has to find the item by its name first.
 */
const byName = { itemName: 'complete-blood-count-cbc', movedFrom: 'deeplink' };

test('a link by name finds its test', async () => {
  await show('9800000675', byName);
  await button('ADD TO CART');
  await screen.findByText(/Report within/);
  expect(screen.getByTestId('itemName')).toHaveTextContent(BLOOD_COUNT);
});

// The third column is the failure forced on the price query; undefined leaves its usual answer in
// place.
test.each([
  ['is not named', {}, undefined],
  ['nobody knows', { ...byName, itemName: 'dragon-blood' }, undefined],
  ['cannot be priced', byName, 'noConnection' as const],
])('has no page for a test that %s', async (_, params, answer) => {
  if (answer) disturb('findDiagnosticsByItemIDsAndCityID', answer);
  await show('9800000676', params);
  await screen.findByText('Test Details are not Available!');
  expect(screen.queryByText('ADD TO CART')).toBeNull();
  // The waiting must end as well when there is nothing to show.
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('has its page once the connection is back', async () => {
  const reconnect = disturb('findDiagnosticsByItemIDsAndCityID', 'noConnection');
  await show('9800090015', { itemId: 101 });
  await screen.findByText('Test Details are not Available!');
  // The page recovers without being mounted anew. The news is told inside act because it leads to
  // changes of state.
  reconnect();
  await act(() => tellNews());
  expect(await button('ADD TO CART')).toBeOnTheScreen();
});

// An empty price list is an answer, unlike a failed query, so the page stays. The report on
// opening needs a price; the event expected here comes from pressing SEE MORE.
test('tells of a test that is sold no more, but does not sell it', async () => {
  disturb('findDiagnosticsByItemIDsAndCityID', () => ({
    data: { findDiagnosticsByItemIDsAndCityID: { diagnostics: [{ itemId: 101, diagnosticPricing: [] }] } },
  }));
  await show('9800000678', { itemId: 101 });
  await screen.findByText(/^Tests Included/);
  // Not looked up with the button helper, which finds enabled buttons only.
  expect(screen.getByRole('button', { name: 'ADD TO CART' })).toBeDisabled();
  await fireEvent.press(await screen.findByText('SEE MORE'));
  await toldBy('9800000678', 'Diagnostic test page viewed', {
    'Item Id': '101',
    'About viewed': 'Yes',
  });
});

test('knows what an order in change holds, and asks before it is given up', async () => {
  await show('9800000677', { itemName: 'complete-blood-count-cbc', comingFrom: SearchTestScene });
  await button('ADD TO CART');
  const order = { patientId: 'asha', cityId: 9 };
  // Changes the provider from outside the page, hence act. Item 101 now counts as part of the
  // order, which turns the button from adding to ALREADY ADDED.
  await act(async () => cart.beginOrderChange(order, ['101']));
  await screen.findByText('MODIFY ORDER');
  await fireEvent.press(await button('ALREADY ADDED'));
  expect(await whereItLed()).toEqual([ReviewOrder, undefined]);

  // Looked up anew for each press, since the question opens and closes in between. CANCEL keeps
  // the order in change, DISCARD drops it and leaves.
  const home = () => screen.findByRole('link', { name: 'Home' });
  await fireEvent.press(await home());
  await fireEvent.press(await button('CANCEL'));
  expect(cart.modifiedOrder).toEqual(order);
  await fireEvent.press(await home());
  await fireEvent.press(await button('DISCARD'));
  expect(await whereItLed()).toEqual([TESTS, { homeScreenAttributes: { Source: 'Test Details Page' } }]);
  // The order may be cleared only after the navigation has been noted.
  await waitFor(() => expect(cart.modifiedOrder).toEqual({}));
});
