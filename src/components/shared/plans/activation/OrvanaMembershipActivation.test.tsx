/*
 * Tests the activation popup from the user's side: each case mounts it for a mobile number,
 * presses its buttons and reads the texts, alerts and routes that follow. Where a case needs a
 * lost answer or must prove that nothing was paid, it replaces the answer to a named GraphQL
 * operation through disturb. The cases cover buying with health credits, trying again after a lost
 * answer, a payment still with the bank, and purchases made elsewhere.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { goods, handToBank } from '@/helpers/payments/bankPayments';
import { passTime } from '../../../../../jest/passTime';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { OrvanaMembershipActivation } from './OrvanaMembershipActivation';

type Props = Partial<Parameters<typeof OrvanaMembershipActivation>[0]>;
const close = jest.fn();

/**
 * Mounts the popup as visible, with an empty plan and no finished payment. The given props are
 * spread last and so override these defaults. The two routes are those to which the popup can
 * lead.
 */
const show = (mobile: string, props: Props) =>
  showWidget(
    mobile,
    () => (
      <OrvanaMembershipActivation
        visible
        closeModal={close}
        defaultOrvanaPlan={{}}
        orvanaPaymentDone={false}
        {...props}
      />
    ),
    [AppRoutes.MembershipDetails, AppRoutes.SubscriptionCart],
  );

// Covers both sides of the limit with 420 credits: a plan for 499 is refused, while one for 199
// goes through and leaves 420 - 199 = 221.
test('buys the plan with health credits, as far as they go', async () => {
  const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const dear = { subPlanId: 'orvana-12', currentSellingPrice: 499 };
  await show('9800300241', { defaultOrvanaPlan: dear, healthCredits: 420 });
  await fireEvent.press(screen.getByText('SURE! GO AHEAD'));
  await waitFor(() =>
    expect(told.mock.calls[0]).toEqual(
      expect.arrayContaining(['Velora', 'You do not have enough Health Credits for this plan.']),
    ),
  );
  // After the refusal the offer is still there, so the user can try again or pay in another way.
  screen.getByText('Great choice!');

  const cheap = { subPlanId: 'orvana-3', currentSellingPrice: 199 };
  await show('9800300241', { defaultOrvanaPlan: cheap, healthCredits: 420 });
  await fireEvent.press(screen.getByText('SURE! GO AHEAD'));
  await screen.findByText('Orvana Membership Activated!');
  screen.getByText('Health Credits remaining: 221');
  screen.getByText(/^Valid till: \d\d \w+ 20\d\d$/);
  await fireEvent.press(screen.getByTestId('button-closeActivation'));
  expect(close).toHaveBeenLastCalledWith(true);
});

// The payment reaches the back end but its answer does not come back. The second press must find
// the membership that the first one bought instead of paying again.
test('whoever tries again after a lost answer has paid once', async () => {
  const mobile = '9700300243';
  const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const plan = { subPlanId: 'orvana-3', currentSellingPrice: 199 };
  await show(mobile, { defaultOrvanaPlan: plan, healthCredits: 250 });
  const words = ['mutation CreateUserSubscription', 'query GetSubscriptionsOfUserByStatus'];
  // The function returned by disturb ends the disturbance; it is called before the second press.
  const reconnect = disturb(words[0]!, 'lostAnswer');
  let isAsked = false;
  // Answers the first question, asked before the payment, with no memberships, and fails from the
  // second on. The popup therefore cannot learn at once whether the payment went through, and has
  // to say that the connection was lost.
  const answerAgain = disturb(words[1]!, () => {
    // Known before the payment, and not to be had after it.
    if (isAsked) throw new TypeError('Network request failed');
    isAsked = true;
    return { data: { GetSubscriptionsOfUserByStatus: { response: {} } } };
  });
  await fireEvent.press(screen.getByText('SURE! GO AHEAD'));
  await waitFor(() => expect(told.mock.lastCall?.[1]).toMatch(/you will not pay twice/));
  reconnect();
  answerAgain();
  // Stands in for the mutation during the second press. As it is never called, the activation
  // shown afterwards can only come from what the first press bought.
  const pay = jest.fn(() => ({ data: {} }));
  disturb(words[0]!, pay);
  passTime();
  await fireEvent.press(screen.getByText('SURE! GO AHEAD'));
  await screen.findByText('Orvana Membership Activated!');
  expect(pay).not.toHaveBeenCalled();
});

test('takes no health credits while a bank decides on a payment for a membership', async () => {
  const plan = { subPlanId: 'orvana-3', currentSellingPrice: 199 };
  await show('9800300244', { defaultOrvanaPlan: plan, healthCredits: 420 });
  const pay = jest.fn(() => ({ data: {} }));
  disturb('mutation CreateUserSubscription', pay);
  // The amount differs from the plan's 199 on purpose to this check: the ₹499 in the message has
  // to come from the payment that the bank holds, not from the plan on offer.
  const payment = { paymentId: '1', amount: 499, asked: 499, businessLine: 'subscription', orderDetails: {} };
  await handToBank({ ...payment, paysFor: [goods.membership] });
  await fireEvent.press(screen.getByText('SURE! GO AHEAD'));
  await screen.findByText(/^Your payment of ₹499 is being checked by the bank/);
  expect(pay).not.toHaveBeenCalled();
});

test('tells how a purchase somewhere else has ended', async () => {
  await show('9800300242', {
    orvanaPaymentDone: true,
    healthCredits: 420,
    orvanaPlanValidity: { endDate: '2027-03-05' },
  });
  screen.getByText('Valid till: 05 March 2027');
  // Credits are passed in, yet no remainder is shown, because this purchase was not made with them
  // here.
  expect(screen.queryByText(/remaining/)).toBeNull();
  await fireEvent.press(screen.getByText('KNOW MORE'));
  expect((await whereItLed())?.[0]).toBe(AppRoutes.MembershipDetails);

  // With no finished payment, coming from the membership details means that the purchase failed,
  // so credits are not offered.
  await show('9800300242', { from: 'MEMBERSHIP_DETAILS' });
  screen.getByText('Payment Failed!');
  expect(screen.queryByText('SURE! GO AHEAD')).toBeNull();
  await fireEvent.press(screen.getByText('USE ANOTHER PAYMENT METHOD'));
  expect(close).toHaveBeenLastCalledWith(false);
  expect((await whereItLed())?.[0]).toBe(AppRoutes.SubscriptionCart);
});
