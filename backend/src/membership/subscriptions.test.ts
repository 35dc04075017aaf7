/*
 * Checks buying, paying for and giving back plans through the resolvers together with the payment,
 * booking and invoice modules. Each test orders with CreateUserSubscription, settles through
 * beginPayment and finishPayment, and then looks at purchases, refunds and messages. State is kept
 * per account for the whole run, so every case has a mobile number of its own.
 */
import { getOrderInvoice } from '../consultations/invoices.ts';
import { bookFreeAppointmentForPharmacy } from '../consultations/packages.ts';
import { appointmentsOf, withdraw } from '../consultations/appointments.ts';
import { accountOf } from '../core/accounts.ts';
import { benefitIdOf } from '../core/consultPackages.ts';
import { sumOf } from '../core/money.ts';
import { sentTo } from '../core/outbox.ts';
import { membershipOf } from '../core/membership.ts';
import { newPaymentOrderId, registerPurchase } from '../core/purchases.ts';
import { dueOf } from '../payments/orderAmounts.ts';
import { beginPayment, finishPayment, openPaymentOrder, paymentOrderOf } from '../payments/paymentOrders.ts';
import { boughtPlansOf, boughtRecord, CancelSubscription, CreateUserSubscription } from './subscriptions.ts';

const planId = 'family-doctor';

/**
 * Orders a package but leaves it unpaid; the returned `pay` settles it later, so a test can look
 * at the time before.
 */
function orderPackage(mobile: string) {
  const account = accountOf(mobile);
  const context = { account, headers: new Headers({ host: 'localhost' }) };
  const UserSubscription = { mobile_number: mobile, plan_id: planId, sub_plan_id: 'family-doctor-single' };
  CreateUserSubscription(null, { UserSubscription }, context);
  // Takes the first plan of the account, which is the one just ordered only if the number has not
  // been used before.
  const plan = boughtPlansOf(account)[0]!;
  const pay = () => {
    const order = paymentOrderOf(account, plan.purchase.paymentOrderId)!;
    beginPayment(order, { healthCredits: 0, cash: 0, online: plan.price });
    finishPayment(order, 'success', { type: 'UPI', method: 'UPI' });
  };
  return { account, context, plan, pay };
}

test('the invoice of a package can be asked for by its number once it is paid', () => {
  const { account, context, plan, pay } = orderPackage('9716190001');
  // The id of a package goes into the field for an appointment's id.
  const asked = { patientId: account.people[0]!.id, appointmentId: plan.id };
  // Before payment there is no invoice to give.
  expect(() => getOrderInvoice(null, asked, context)).toThrow('INVOICE_NOT_AVAILABLE');
  pay();
  expect(sentTo(account.mobile).at(-1)!.text).toMatch(
    /your Family Doctor Package is active till \d\d \w+ \d{4}\.$/,
  );
  // Both ways to the invoice must lead to the same address.
  expect(getOrderInvoice(null, asked, context)).toBe(
    boughtRecord(context, plan).payment_reference.invoice_url,
  );
});

test('a package that is given back costs what was booked with it, until the doctor cancels that', () => {
  const { account, context, plan, pay } = orderPackage('9716190000');
  const { id, purchase, price } = plan;
  pay();

  const subscriptionOrderDetails = { userSubscriptionId: id, benefitId: benefitIdOf(planId) };
  const patientId = account.people[0]!.id;
  // One booking is enough to make the refund smaller than the price.
  bookFreeAppointmentForPharmacy(null, { patientId, subscriptionOrderDetails }, context);
  const [booked] = appointmentsOf(account);
  expect(booked?.status).toBe('PENDING');
  const cancel = () =>
    CancelSubscription(null, { CancelSubscriptionInput: { subscription_id: id } }, context);
  expect(cancel().success).toBe(true);
  // With a price of 1000 and a fee of 400, 600 comes back now.
  const rest = price - booked!.doctor.fees.ONLINE;
  expect(purchase.refunds).toMatchObject([{ amount: rest }]);
  expect(sentTo(account.mobile).at(-1)!.text).toContain(`is cancelled. ₹${rest} is on its way back to you.`);
  // The package is no longer among those held, so a second try does not find it, and no second
  // refund is made.
  expect(cancel).toThrow('INVALID_SUBSCRIPTION');
  // Once the booking is withdrawn its fee comes back as well: 600 and 400 add up to the full 1000.
  withdraw(booked!);
  expect(sumOf(purchase.refunds, ({ amount }) => amount)).toBe(price);
});

test('of two memberships that were ordered one after the other only the last can be paid', () => {
  const account = accountOf('9716100013');
  const context = { account, headers: new Headers({ host: 'localhost' }) };
  const order = (sub_plan_id: string) => {
    const UserSubscription = { mobile_number: account.mobile, plan_id: 'ORVANAPlan', sub_plan_id };
    CreateUserSubscription(null, { UserSubscription }, context);
    // The newest plan is the last in the list, as each order is appended.
    const { purchase, price } = boughtPlansOf(account).at(-1)!;
    const payment = paymentOrderOf(account, purchase.paymentOrderId)!;
    // Paying is put off until called, so both orders exist before either is paid.
    return () => {
      beginPayment(payment, { healthCredits: 0, cash: 0, online: price });
      return finishPayment(payment, 'success', { type: 'UPI', method: 'UPI' });
    };
  };
  const payFirst = order('orvana-3');
  const payLast = order('orvana-12');
  // The second order withdrew the first, which was unpaid and stood alone in its payment order.
  expect(payFirst).toThrow('PAYMENT_ORDER_CLOSED');
  expect(payLast()).toBe('success');
});

test.each([
  ['before the payment began', '9716100016', false],
  ['while the bank had the payer', '9716100017', true],
])(
  'of a consultation with a membership only the consultation is paid once another phone has bought one: %s',
  (_, mobile, isBegun) => {
    const account = accountOf(mobile);
    const context = { account, headers: new Headers({ host: 'localhost' }) };
    const order = () => {
      const UserSubscription = { mobile_number: mobile, plan_id: 'ORVANAPlan', sub_plan_id: 'orvana-12' };
      CreateUserSubscription(null, { UserSubscription }, context);
      return boughtPlansOf(account).at(-1)!.purchase;
    };
    // Stands in for a consultation priced for members; `needsMembership` ties its price to the
    // membership ordered along with it.
    const consultation = registerPurchase({
      paymentOrderId: newPaymentOrderId(),
      account,
      businessLine: 'consult',
      amount: 400,
      orderIds: ['consultation'],
      needsMembership: true,
      onSettled() {},
    });
    const along = order();
    // Sharing a payment order with the consultation protects this membership from being withdrawn
    // by the next order.
    const together = openPaymentOrder(account, [consultation, along]);
    const begin = () => beginPayment(together, { healthCredits: 0, cash: 0, online: dueOf(together) });
    const pay = (one: typeof together) => finishPayment(one, 'success', { type: 'UPI', method: 'UPI' });
    // Begun here, the payment is for 400 + 499 = 899; begun later, it is for 400 only.
    if (isBegun) begin();

    // Plays the other phone: a further membership, ordered and paid by itself.
    const alone = paymentOrderOf(account, order().paymentOrderId)!;
    beginPayment(alone, { healthCredits: 0, cash: 0, online: 499 });
    pay(alone);
    const joined = membershipOf(account);
    // The membership in the joint order is not needed any more, so only the consultation is still
    // due, even when the payment had already begun.
    expect(dueOf(together)).toBe(400);
    if (!isBegun) begin();
    expect(pay(together)).toBe('success');
    expect(consultation.shares).toMatchObject([{ paid: { bank: 400 } }]);
    // Where the bank already had 899 in hand, the 499 for the second membership must come back.
    // Otherwise it was never charged and there is nothing to refund.
    expect(along.refunds).toMatchObject(isBegun ? [{ amount: 499 }] : []);
    // The very same object as before: the second payment neither replaced the membership nor
    // started another.
    expect(membershipOf(account)).toBe(joined);
  },
);
