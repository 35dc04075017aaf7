/*
 * Presses the header's buttons and checks where they lead. Forward steps are read from the
 * navigation, steps back from what is published on the bus. The cart button is tried with an empty
 * cart, a filled one and an order in change, since each leads elsewhere.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { subscribe } from '@/platform/bus';
import {
  DiagnosticsCartProvider,
  useDiagnosticsCart,
  type DiagnosticsCart,
} from '@/providers/DiagnosticsCart';
import { passTime } from '../../../../../jest/passTime';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { TestListingHeader } from './TestListingHeader';
import type { TestListingHeaderProps } from './useHeaderWays';

const { EmptyTestsCart, ReviewOrder, SearchTestScene, TESTS, Tests } = AppRoutes;

let cart: DiagnosticsCart;

function Page(props: TestListingHeaderProps) {
  const labTestCart = useDiagnosticsCart();
  // Without a dependency list this runs after each render, so `cart` holds the latest functions
  // and the tests can change the cart from outside the tree.
  useEffect(() => {
    cart = labTestCart;
  });
  return <TestListingHeader headerText="DIABETES TESTS" {...props} />;
}

const show = (mobile: string, props: TestListingHeaderProps) =>
  showWidget(
    mobile,
    () => (
      <DiagnosticsCartProvider>
        <Page {...props} />
      </DiagnosticsCartProvider>
    ),
    [EmptyTestsCart, ReviewOrder, SearchTestScene, TESTS],
  );

const test1 = { id: '101', isSelected: true };
const test2 = { id: '102', isSelected: true };

test('the cart button of a listing leads to what the cart holds', async () => {
  const showSummary = jest.fn();
  await show('9800000671', { movedFrom: 'listing', showRightView: true, onCartIconPress: showSummary });
  await fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  expect(await whereItLed()).toEqual([SearchTestScene, { sourcePage: 'Item Listing Page' }]);
  await fireEvent.press(screen.getByRole('button', { name: 'Cart' }));
  // An empty cart has its own page, so the handler for the summary is not called yet.
  expect(await whereItLed()).toEqual([EmptyTestsCart, { movedFrom: 'listing' }]);

  // Only one of the two tests is assigned to a patient, and the label still counts both.
  await act(async () => {
    cart.setCartItems([test1, test2]);
    cart.setPatientCartItems([{ patientId: 'asha', cartItems: [test1] }]);
  });
  await fireEvent.press(await screen.findByRole('button', { name: 'Cart, 2 items' }));
  // One call in total: the press on the empty cart did not reach the handler.
  expect(showSummary).toHaveBeenCalledTimes(1);

  const order = { patientId: 'asha' };
  // An order in change is checked before anything else. The button now leads to the review even on
  // a listing, and the count is simply the length of the cart, here 1.
  await act(async () => {
    cart.beginOrderChange(order, []);
    cart.setCartItems([test1]);
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Cart, 1 item' }));
  expect(await whereItLed()).toEqual([ReviewOrder, undefined]);
});

// Only the first case publishes `Back`. An emptied cart leads to the lab-test home instead of
// showing again, and a page opened by a link leads to the tab bar.
test.each([
  ['the page before', {}, PubSubTypes.Back, undefined],
  ['the lab-test home', { forBackPressMovedFrom: EmptyTestsCart }, PubSubTypes.Navigation, Tests],
  ['the tab bar', { movedFrom: 'deeplink' } as const, PubSubTypes.Navigation, AppRoutes.TabBar],
])('back leads to %s', async (_, props, topic, name) => {
  await show('9800000672', props);
  expect(screen.queryByRole('button', { name: 'Cart' })).toBeNull();
  const heard = jest.fn();
  const unsubscribe = subscribe(topic, heard);
  passTime();
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  // Comes before the expectations, so a failing one leaves no listener behind for the next case.
  unsubscribe();
  expect(heard).toHaveBeenCalledTimes(1);
  // `Back` carries no payload, hence the optional access and the expected undefined.
  expect(heard.mock.calls[0][0]?.name).toBe(name);
});
