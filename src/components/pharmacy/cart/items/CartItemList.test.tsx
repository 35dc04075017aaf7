/*
 * Plays through the cart's item list as a user would, with the app's store behind it. Each test
 * starts with `show`, which fills a fresh cart for a customer of its own, then presses buttons and
 * checks both the screen and the store. Because changes appear only after a save, the steps wait
 * with `settled` before they look at quantities.
 */
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Text } from '@/components/ui/Text';
import { resetPharmacyCart, setWhatsappReminderConfig } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { CartItemList } from './CartItemList';

function Cart() {
  // Holds the overlay's state as the list's parent has to; the text below stands in for the
  // overlay.
  const [showConfigureOverlay, setShowConfigureOverlay] = useState(false);
  return (
    <ScrollView>
      <CartItemList
        screen="cart"
        isOrvanaCart={false}
        {...{ showConfigureOverlay, setShowConfigureOverlay }}
      />
      {showConfigureOverlay && <Text>Which reminders</Text>}
    </ScrollView>
  );
}

const cart = () => store.getState().pharmacyCart;
const settled = () => waitFor(() => expect(cart().serverCartLoading).toBe(false));
/**
 * Finds an item's card by its text, since the buttons in all cards share the same test IDs.
 */
const card = (name: RegExp) =>
  within(screen.getAllByTestId('cartItem').find((one) => within(one).queryByText(name))!);

async function show(mobile: string, quantities: Parameters<typeof lines>[0]) {
  // The store outlives a test, so what an earlier one left in the cart has to go first.
  await act(() => void store.dispatch(resetPharmacyCart()));
  const { change } = await pharmacyCustomer(mobile);
  await showTo(mobile, Cart);
  await act(() => void change('ADD_TO_CART', { medicineOrderCartLineItems: lines(quantities) }));
  // Each key of `quantities` becomes one line, whatever its quantity, so the number of keys tells
  // when the cart has arrived.
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(Object.keys(quantities).length));
  await settled();
}

test('quantities change once the back end has them, down to one; a failure leaves them as they were', async () => {
  await show('9800000631', { vitamins: 1, paracetamol: 2 });
  const vitamins = card(/Vitamin C/);
  expect(vitamins.getByTestId('button-minus')).toBeDisabled();
  await userEvent.press(vitamins.getByTestId('button-plus'));
  await settled();
  expect(await vitamins.findByText('2')).toBeOnTheScreen();

  const reconnect = disturb('mutation saveCartV2', 'noConnection');
  await userEvent.press(vitamins.getByTestId('button-plus'));
  // The error is awaited first: `settled` by itself would also pass if the save had not begun.
  await waitFor(() => expect(cart().serverCartErrorMessage).toBeTruthy());
  await settled();
  expect(vitamins.getByText('2')).toBeOnTheScreen();
  reconnect();

  await userEvent.press(card(/Paracetamol/).getByTestId('button-delete'));
  await waitFor(() => expect(screen.queryByText(/Paracetamol/)).toBeNull());
  expect(screen.getByText('ITEM(S) IN YOUR CART (1)')).toBeOnTheScreen();
});

test('reminders are set item by item, customised, and turned off together', async () => {
  await show('9800000632', { vitamins: 3 });
  // WhatsappReminders renders nothing without a checkbox text of a visible type, so the test has
  // to supply one.
  const CHECKBOX_CONTENT_APP = { 'content-type': 'template', template: 'Remind me <BELL_ICO>' };
  await act(() => void store.dispatch(setWhatsappReminderConfig({ CHECKBOX_CONTENT_APP })));
  const all = screen.getByTestId('button-whatsappReminders');
  // With no reminder set, pressing the checkbox only brings up the hint to use the bells.
  await userEvent.press(all);
  expect(screen.getByText(/Set reminder by clicking on/)).toBeOnTheScreen();

  // The bell is pressed before the quantity has arrived: both count.
  await userEvent.press(screen.getByTestId('button-plus'));
  await userEvent.press(screen.getByTestId('button-bellIcon'));
  expect(screen.queryByText(/Set reminder by clicking on/)).toBeNull();
  expect(all).toBeChecked();
  await settled();
  // One press of plus on 3 makes 4, and the reminder must not be lost to the save of the quantity,
  // or the other way round.
  expect(cart().serverCartItems).toMatchObject([{ quantity: 4, setReminder: true }]);

  await userEvent.press(screen.getByTestId('Customize'));
  expect(screen.getByText('Which reminders')).toBeOnTheScreen();
  await userEvent.press(all);
  await settled();
  expect(all).not.toBeChecked();
  expect(screen.queryByTestId('Customize')).toBeNull();
});
