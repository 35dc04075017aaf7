/*
 * Opens the payment result page and checks what it shows, what it reports and what it does to the
 * cart. `order` first places a cash order through the client and returns the params that the page
 * expects; `show` then opens the page with them and waits for the payment number. Two tests take
 * this path, while the last one passes handwritten params without a payment. Each test has a
 * mobile number of its own, so their customers stay apart.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Alert } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { CREATE_ORDER } from '@/graphql/documents/payments/orders';
import { SAVE_MEDICINE_ORDER_V4 } from '@/graphql/documents/pharmacy/placement';
import { exactRupees } from '@/helpers/money';
import { subscribe } from '@/platform/bus';
import { useAppCommonData } from '@/providers/AppCommonData';
import { resetPharmacyCart, setConsultProfile } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../jest/showScreen';
import { toldBy } from '../../../../jest/showWidget';
import { PaymentStatusPharma } from './PaymentStatusPharma';
import { passTime } from '../../../../jest/passTime';

/**
 * These quantities come back in the items of the `Charged` event below.
 */
const bought = { paracetamol: 10, vitamins: 1 };

/** Somebody who has just ordered medicines, to be paid in cash. Their cart still shows them. */
async function order(mobile: string) {
  const { client, patientId, change } = await pharmacyCustomer(mobile);
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines(bought) });
  // Throws while the order is not accepted, because `waitFor` tries again after an error. Every
  // attempt sends the mutation anew.
  const place = async () => {
    const medicineOrderInput = { patientId, cartType: 'CART_ORDER', source: 'MOBILE' } as const;
    const { data } = await client.mutate({
      mutation: SAVE_MEDICINE_ORDER_V4,
      variables: { medicineOrderInput },
    });
    const placed = data.saveMedicineOrderV4?.data;
    if (!placed) throw new Error(data.saveMedicineOrderV4?.message?.value ?? 'Not placed');
    return placed;
  };
  const { orders, paymentAttrs } = await waitFor(place);
  const paymentId = paymentAttrs!.paymentOrderId!;
  // One payment can cover several orders, so their estimates are added up. The whole sum is to be
  // collected in cash and nothing is prepaid.
  const amount = orders!.reduce((sum, one) => sum + (one?.estimatedAmount ?? 0), 0);
  const order_input = { payment_order_id: paymentId, cash_to_collect: amount, prepaid_amount: 0 };
  await client.mutate({ mutation: CREATE_ORDER, variables: { order_input } });
  return { paymentId, amount, orderDetails: { orders }, isCOD: true, paymentStatus: 'success' };
}

const cartItems = () => store.getState().pharmacyCart.serverCartItems;
const show = async (mobile: string, params: object) => {
  await showTo(mobile, PaymentStatusPharma, params);
  await screen.findByTestId('paymentId');
};

test('the page tells of the order, asks about substitutes, and leaves no bought item in the cart', async () => {
  const mobile = '9717400011';
  const params = await order(mobile);
  // The cart must still be full here; otherwise the empty cart after `show` would prove nothing
  // about the page.
  expect(cartItems()).toHaveLength(2);
  await show(mobile, params);
  expect(cartItems()).toEqual([]);
  expect(screen.getByTestId('cashToPay')).toHaveTextContent(exactRupees(params.amount), { exact: false });
  const numbers = params.orderDetails.orders!.map((one) => one!.orderAutoId).join(', ');
  expect(screen.getByTestId('displayId')).toHaveTextContent(numbers);
  await screen.findByText('NOTICE');
  expect(screen.getByTestId('Mode of Payment value')).toHaveTextContent('COD');
  // The event must hold both items although the cart is already empty, so the page has to keep
  // what was bought before it clears the cart.
  await toldBy(mobile, 'Charged', {
    details: expect.objectContaining({
      Transaction_Id: params.paymentId,
      'Net Amount': params.amount.toFixed(2),
    }),
    items: [expect.objectContaining({ itemQuantity: 10 }), expect.objectContaining({ itemQuantity: 1 })],
  });

  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  // The first answer fails for want of a connection: the user gets an alert and no thanks. After
  // `refuse()` lifts the disturbance, the second answer goes through.
  const refuse = disturb('updateMedicineOrderSubstitution', 'noConnection');
  await userEvent.press(screen.getByText('No, I want the Exact Items Delivered'));
  await waitFor(() => expect(tell).toHaveBeenCalled());
  expect(screen.queryByText('Response Received.')).toBeNull();
  refuse();
  passTime();
  await userEvent.press(screen.getByText('Yes, Agree to Receiving Substitutes'));
  await screen.findByText('Response Received.');
  expect(screen.queryByText('NOTICE')).toBeNull();
  // The thanks must also go away without a press.
  await waitFor(() => expect(screen.queryByText('Response Received.')).toBeNull());
});

test('a payment of which only the mode can be told shows that, without an alert', async () => {
  const mobile = '9717400013';
  const params = await order(mobile);
  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  // `spyOn` returns the existing spy if `alert` is still mocked, along with its earlier calls,
  // which would spoil the check that no alert came.
  tell.mockClear();
  // With the payment status out of reach, the page has to learn the mode in another way.
  const restore = disturb('pharmaPaymentStatusV2', 'noConnection');
  await show(mobile, params);
  await waitFor(() => expect(screen.getByTestId('Mode of Payment value')).toHaveTextContent('COD'));
  expect(tell).not.toHaveBeenCalled();
  restore();
});

/**
 * `FreeConsult` reads the choice from the shared app data and not from the params, so it is set
 * from inside the provider before the card can show.
 */
function WithConsult() {
  const { setSelectedPrescriptionType } = useAppCommonData();
  useEffect(() => setSelectedPrescriptionType('CONSULT'), [setSelectedPrescriptionType]);
  return <PaymentStatusPharma />;
}

test('an order without a payment shows its number, and whom a doctor will call', async () => {
  store.dispatch(resetPharmacyCart());
  // This profile supplies the name that the consultation card is expected to show.
  store.dispatch(setConsultProfile({ firstName: 'Rohan' }));
  const opened = jest.fn();
  const stop = subscribe(PubSubTypes.Navigation, opened);
  const params = { paymentStatus: 'success', paymentId: null, paymentType: 'COD', orderID: 77, amount: 0 };
  // A time without an offset is local time, so 9:30 AM is expected in every time zone.
  await showTo('9717400012', WithConsult, { ...params, orderedAt: '2026-12-31T09:30:00' });
  await screen.findByText(/Free Consult Booked for Rohan/);
  expect(screen.getByText('77')).toBeOnTheScreen();
  expect(screen.getByTestId('Order Date & Time value')).toHaveTextContent('31 Dec 2026, 9:30 AM');
  expect(screen.getByTestId('Mode of Payment value')).toHaveTextContent('COD');
  // These texts belong to a payment, and this order has none to tell of.
  for (const absent of ['Payment Ref. Number:', 'Payment Successful', /via cash/])
    expect(screen.queryByText(absent)).toBeNull();
  await userEvent.press(screen.getByText('GO TO MY ORDERS'));
  expect(opened).toHaveBeenCalledWith(expect.objectContaining({ name: 'YourOrdersScene' }));
  await userEvent.press(screen.getByText('GO TO HOME'));
  expect(opened).toHaveBeenCalledWith({ name: 'TabBar', params: {} });
  // Ends the subscription, so that later navigation no longer reaches `opened`.
  stop();
});
