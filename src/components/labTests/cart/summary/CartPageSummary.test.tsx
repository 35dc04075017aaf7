/*
 * Draws the summary inside the cart provider and checks how priced answers, failures and the
 * user's taps change the cart and the suggestions. Page hands the current cart out through module
 * variables, so that a test can change it from outside; showCart fills the cart and then opens the
 * summary. The last cases call suggestionsToShow directly, with lists made here and nothing drawn.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { calculateDiagnosticCartItems } from '@/helpers/labTests/patients';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { doubleTap } from '../../../../../jest/doubleTap';
import { passTime } from '../../../../../jest/passTime';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { CartPageSummary } from './CartPageSummary';
import { suggestionsToShow } from './suggestions';

const CBC = 101;
/**
 * The first test expects this item to leave the cart once the prices are there.
 */
const NOWHERE = 99_999;
/**
 * The special price of 1 makes an update visible: the first test expects 300 in its place. Ids may
 * be numbers or strings, while inclusions hold numbers.
 */
const item = (id: number | string, more?: Partial<DiagnosticsCartItem>): DiagnosticsCartItem => ({
  id,
  name: `Test ${id}`,
  isSelected: true,
  groupPlan: 'ALL',
  price: 400,
  specialPrice: 1,
  inclusions: [Number(id)],
  ...more,
});

let cart: ReturnType<typeof useDiagnosticsCart>;
let open: () => void;

function Page() {
  const [isOpen, setIsOpen] = useState(false);
  // Keeping the count in state draws the page again after a report, with new callbacks for the
  // summary.
  const [suggested, setSuggested] = useState(0);
  const now = useDiagnosticsCart();
  // Without a dependency list this runs after each render, so cart is the latest one that was
  // drawn. Tests must read it anew after a change and not keep a copy.
  useEffect(() => {
    cart = now;
    open = () => setIsOpen(true);
  });
  if (!isOpen) return null;
  return (
    <CartPageSummary
      cartItems={calculateDiagnosticCartItems(now.cartItems, now.patientCartItems)}
      isOrvanaSubscribed={false}
      locationDetails={{ pincode: '500033' }}
      cityId={9}
      recommendationCount={setSuggested}
      _onPressShowLess={() => setIsOpen(false)}
      _navigateToTDP={() => {}}
      containerStyle={{ opacity: suggested ? 1 : 0.9 }}
    />
  );
}

const App = () => (
  <DiagnosticsCartProvider>
    <Page />
  </DiagnosticsCartProvider>
);

async function showCart(mobile: string) {
  await showTo(mobile, App);
  // Both lists are filled before the summary opens, so it starts with the whole cart.
  await act(async () => {
    cart.setCartItems([item(NOWHERE), item(CBC)]);
    cart.setPatientCartItems([{ patientId: 'asha', cartItems: [item(NOWHERE), item(CBC)] }]);
    open();
  });
}

test("brings the cart to the city's prices and offer, and takes suggestions into it", async () => {
  await showCart('9800000571');
  await screen.findByText('01 Item added to your cart');
  // The number 101 has become the string '101', in the cart and at the patient alike.
  const fresh = [{ id: String(CBC), specialPrice: 300 }];
  expect(cart.cartItems).toMatchObject(fresh);
  expect(cart.patientCartItems).toMatchObject([{ patientId: 'asha', cartItems: fresh }]);

  await screen.findByText('Recommended for you');
  // More than one such text means that a suggestion has its report time too, not just the one row
  // in the cart.
  await waitFor(() => expect(screen.getAllByText(/^Report within/).length).toBeGreaterThan(1));
  passTime();
  await fireEvent.press(screen.getAllByLabelText(/^ADD /)[0]!);
  expect(cart.cartItems[0]).toMatchObject({ id: expect.stringMatching(/^\d+$/), gender: 'ALL' });

  // Two items are left after the addition. Each round removes one despite the double tap; if the
  // second tap removed another, the heading '01 Item' would not come.
  for (let left = 2; left > 0; left--) {
    await screen.findByText(`0${left} ${left === 1 ? 'Item' : 'Items'} added to your cart`);
    // Nothing can be pressed while the prices are asked.
    await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
    // The second tap falls on the row that has moved up, if there is one.
    const [last] = screen.getAllByLabelText(/^REMOVE /);
    await doubleTap(() => screen.queryAllByLabelText(/^REMOVE /)[0] ?? last!);
  }
  expect([cart.cartItems, cart.patientCartItems]).toEqual([[], []]);
});

test('keeps the cart and its suggestions while nobody knows prices, and what was added meanwhile', async () => {
  // The price query alone is made to fail, and the function returned ends that.
  const recover = disturb('findDiagnosticsByItemIDsAndCityID', 'noConnection');
  await showCart('9800000572');
  await screen.findByText('02 Items added to your cart');
  await screen.findByText('You can also order');
  expect(cart.cartItems).toHaveLength(2);
  recover();
  // The new item makes the summary ask again. Of three items one is not offered, so the count is 2
  // once more, with the new item first.
  await act(async () => cart.addCartItem(item(102)));
  await screen.findByText('02 Items added to your cart');
  await waitFor(() => expect(cart.cartItems.map(({ id }) => id)).toEqual(['102', String(CBC)]));
  await screen.findByText('Recommended for you');

  // The added item stays without an answer, and the suggestions from before keep their heading.
  disturb('findDiagnosticsByItemIDsAndCityID', 'noConnection');
  await act(async () => cart.addCartItem(item(103)));
  await screen.findByText('03 Items added to your cart');
  await screen.findByText('Recommended for you');
});

test('keeps the cart where the answer does not say what is offered', async () => {
  // Taken before the spy is set, since the replacement would otherwise call itself for the other
  // queries.
  const { fetch } = globalThis;
  let answered = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation((address, init) => {
    if (!String(init?.body).includes('findDiagnosticsByItemIDsAndCityID')) return fetch(address, init);
    answered++;
    // A successful response with null in it, unlike the lost connection above.
    return Promise.resolve(Response.json({ data: { findDiagnosticsByItemIDsAndCityID: null } }));
  });
  await showCart('9800000573');
  // Without this wait the checks below could pass before the question was even asked.
  await waitFor(() => expect(answered).toBeGreaterThan(0));
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  expect(cart.cartItems).toHaveLength(2);
});

/**
 * The ids overlap on purpose: two recommended are 0 and 1, two related are 1 and 2, and general
 * ones start at 20.
 */
const suggestions = (recommended: number, related: number, general: number) => ({
  recommended: Array.from({ length: recommended }, (_, id) => item(id)),
  related: Array.from({ length: related }, (_, id) => item(id + 1)),
  general: Array.from({ length: general }, (_, id) => item(id + 20)),
});

// Three recommendations are enough and two are not. The last case joins [0, 1] and [1, 2] into [0,
// 1, 2]; with a package in the cart the related ones are left out.
test.each([
  ['enough recommendations alone', suggestions(3, 2, 2), false, [0, 1, 2]],
  ['else what every cart is offered', suggestions(2, 2, 2), false, [20, 21]],
  ['else nothing like the tests of a package', suggestions(2, 2, 0), true, [0, 1]],
  ['else all of them, each once', suggestions(2, 2, 0), false, [0, 1, 2]],
])('suggests %s', (_, found, hasPackage, ids) => {
  expect(suggestionsToShow(found, hasPackage).map(({ id }) => id)).toEqual(ids);
});
