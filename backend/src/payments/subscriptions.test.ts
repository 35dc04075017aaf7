/*
 * Follows one package from purchase through payment and a free booking to its cancellation,
 * calling the resolvers directly without a server. The steps build on each other through the
 * account: the payment has to succeed before the booking, and the booking is what lowers the
 * refund.
 */
import { bookFreeAppointmentForPharmacy } from '../consultations/packages.ts';
import { appointmentsOf } from '../consultations/appointments.ts';
import { accountOf } from '../core/accounts.ts';
import { benefitIdOf } from '../core/consultPackages.ts';
import { beginPayment, finishPayment, paymentOrderOf } from './paymentOrders.ts';
import { boughtPlansOf, CancelSubscription, CreateUserSubscription } from './subscriptions.ts';

test('a package that is given back costs what was booked with it, also before the consultation', () => {
  const account = accountOf('9716100011');
  const context = { account, headers: new Headers() };
  const planId = 'family-doctor';
  const UserSubscription = {
    mobile_number: account.mobile,
    plan_id: planId,
    sub_plan_id: 'family-doctor-single',
  };
  CreateUserSubscription(null, { UserSubscription }, context);
  const { id, purchase, price } = boughtPlansOf(account)[0]!;
  const order = paymentOrderOf(account, purchase.paymentOrderId)!;
  // The whole price is paid online, with no health credits or cash, so the expected refund can be
  // worked out from price alone.
  beginPayment(order, { healthCredits: 0, cash: 0, online: price });
  finishPayment(order, 'success', { type: 'UPI', method: 'UPI' });

  const subscriptionOrderDetails = { userSubscriptionId: id, benefitId: benefitIdOf(planId) };
  const patientId = account.people[0]!.id;
  bookFreeAppointmentForPharmacy(null, { patientId, subscriptionOrderDetails }, context);
  const [booked] = appointmentsOf(account);
  // Still PENDING, so the deduction below is made for a consultation that has not taken place.
  expect(booked?.status).toBe('PENDING');
  const cancel = () =>
    CancelSubscription(null, { CancelSubscriptionInput: { subscription_id: id } }, context);
  expect(cancel().success).toBe(true);
  // The refund is the price less the online fee of the booked doctor.
  expect(purchase.refunds).toMatchObject([{ amount: price - booked!.doctor.fees.ONLINE }]);
  // Passed uncalled, so that expect can catch the error. A second cancellation is refused.
  expect(cancel).toThrow('INVALID_SUBSCRIPTION');
});
