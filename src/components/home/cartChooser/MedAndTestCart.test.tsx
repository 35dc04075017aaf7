/*
 * Checks the cart chooser inside a real provider of the lab test cart. It first presses both cards
 * while the carts are empty, then puts one test in and shows that the same card now leads
 * elsewhere.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { AppRoutes } from '@/common/routes';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { showWidget, whereItLed } from '../../../../jest/showWidget';
import { MedAndTestCart } from './MedAndTestCart';

/**
 * Set by `Filler` from inside the provider, which lets the test change the cart from outside the
 * tree. It is unassigned until `App` has rendered.
 */
let fill: (count: number) => void;

function Filler() {
  const { setCartItems } = useDiagnosticsCart();
  // Has no dependency list, so `fill` is renewed after each render of `Filler` and keeps the
  // current setter.
  useLayoutEffect(() => {
    fill = (count) => setCartItems(Array.from({ length: count }, (_, id) => ({ id, isSelected: true })));
  });
  return null;
}

const App = () => (
  <DiagnosticsCartProvider>
    <MedAndTestCart />
    <Filler />
  </DiagnosticsCartProvider>
);

test('leads to the chosen cart, and counts what is in it', async () => {
  const { PharmacyCart, EmptyTestsCart, TESTS } = AppRoutes;
  await showWidget('9600000573', App, [PharmacyCart, EmptyTestsCart, TESTS]);
  const [medicines, tests] = await screen.findAllByTestId('button-medAndTestCard');
  expect(screen.getAllByText('No Items')).toHaveLength(2);
  await fireEvent.press(medicines!);
  expect(await whereItLed()).toEqual([PharmacyCart, undefined]);
  await fireEvent.press(tests!);
  expect(await whereItLed()).toEqual([EmptyTestsCart, undefined]);

  await act(() => fill(1));
  screen.getByText('1 Items');
  await fireEvent.press(tests!);
  const params = { openWidget: true, homeScreenAttributes: { Source: 'Tests CartPage' } };
  expect(await whereItLed()).toEqual([TESTS, params]);
});
