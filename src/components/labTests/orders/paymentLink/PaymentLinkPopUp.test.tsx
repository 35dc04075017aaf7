/*
 * Follows the payment popup from an unpaid order to the payment page. The order is read through
 * the same call that the order list uses, then shown beside a cancelled one to see which of them
 * the popup lists and which total it asks for.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { spacedRupees } from '@/helpers/money';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import type { UnpaidOrder } from './model';
import { PaymentLinkPopUp } from './PaymentLinkPopUp';

test('shows what the payment asks for, and leads to it', async () => {
  const mobile = '9800000574';
  const { client } = await signInForTests(mobile);
  const { data } = await getDiagnosticsOrder(client, mobile, 50, 1);
  const orders = data.getDiagnosticOrdersListByMobile?.ordersList ?? [];
  // The test account must have an order in this state; without one, the next use of unpaid throws.
  const unpaid = orders.find((one) => one?.orderStatus === 'PAYMENT_PENDING') as UnpaidOrder;
  // Holds only an id and a status, enough to check that the popup leaves it out.
  const cancelled = { displayId: 'cancelled', orderStatus: 'ORDER_CANCELLED' };
  // Part of it was paid for with a coupon.
  const shown = { ...unpaid, totalPrice: unpaid.totalPrice! + 100 };

  function Page() {
    // Both setPayNowPopUp and onPressClose end up here, so the popup really disappears when it
    // asks to.
    const [isShown, setIsShown] = useState(true);
    if (!isShown) return null;
    return (
      <PaymentLinkPopUp
        multipleOrdersList={[shown, cancelled]}
        orderDetailData={unpaid}
        setPayNowPopUp={setIsShown}
        onPressClose={() => setIsShown(false)}
        source="Home page"
      />
    );
  }
  await showWidget(mobile, Page, [AppRoutes.PaymentMethods]);
  await screen.findByText(`Order ID#${unpaid.displayId}`);
  expect(screen.queryByText('Order ID#cancelled')).toBeNull();
  // The listed order costs 100 more than this, so the total cannot simply be the sum of the list.
  // It is waited for because it may appear later than the order.
  await waitFor(() => expect(screen.getByTestId('total')).toHaveTextContent(spacedRupees(unpaid.totalPrice)));
  await fireEvent.press(screen.getByTestId('button-PAY NOW'));
  // The payment page must receive the same amount as was shown, and the displayId of the unpaid
  // order alone, in brackets.
  expect(await whereItLed()).toEqual([
    AppRoutes.PaymentMethods,
    expect.objectContaining({
      businessLine: 'paymentLink',
      amount: unpaid.totalPrice,
      orderDetails: expect.objectContaining({ ctDisplayIds: `[${unpaid.displayId}]` }),
    }),
  ]);
  // Paying also closes the popup, so it is not there when the user comes back.
  expect(screen.queryByText('Payment pending for the below orders')).toBeNull();
});
