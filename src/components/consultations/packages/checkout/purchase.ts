/*
 * Turns a sale into something that can be paid: first a subscription is created for the buyer,
 * then a payment order that refers to it. The second call needs the id from the first, so they run
 * one after the other, and a refused subscription ends the sale before any payment is opened. The
 * caller gets both ids.
 */
import { createUserSubscriptionCall } from '@/components/shared/payment/calls';
import { openPayment } from '@/components/shared/payment/openPayment';
import type { VeloraClient } from '@/graphql/client/client';
import { storeCode } from '@/graphql/thisDevice';
import { holdOnce, SaveError } from '@/helpers/settle';
import type { Patient } from '@/providers/appCommonValues';

/** The sale as the page showed it when the user tapped the button. */
type PackageSale = {
  buyer: Patient | undefined;
  /**
   * Sent as plan_id, while planId below is sent as sub_plan_id: the server calls a plan what is
   * called a package here. Swapping the two would still compile, as both are strings.
   */
  packageId: string;
  planId: string;
  amount: number;
  /**
   * Only true is sent as 'renew'; false and undefined both become 'first_time'.
   */
  isRenewal?: boolean;
};

const subscribe = (client: VeloraClient, { buyer, packageId, planId, isRenewal }: PackageSale) =>
  holdOnce(async () => {
    const created = await createUserSubscriptionCall(client, {
      userSubscription: {
        mobile_number: buyer?.mobileNumber ?? '',
        plan_id: packageId,
        sub_plan_id: planId,
        storeCode,
        FirstName: buyer?.firstName,
        LastName: buyer?.lastName,
        transaction_date_time: new Date().toISOString(),
        source_meta_data: { purchase_type: isRenewal ? 'renew' : 'first_time' },
      },
    });
    const id = created?.response?._id;
    // An answer without an id counts as a refusal even though the call itself did not fail. The
    // server's message travels with the error, with null turned into undefined.
    if (!id) throw new SaveError('refused', created?.message ?? undefined);
    return id;
  });

/** Orders a package, under a payment order of its own. */
export async function orderPackage(client: VeloraClient, sale: PackageSale) {
  const subscriptionId = await subscribe(client, sale);
  // The single order carries the whole sum, so its amount must equal total_amount: a sale at 299
  // puts 299 in both.
  const subscription = [{ order_id: subscriptionId, amount: sale.amount, patient_id: sale.buyer?.id }];
  const payment = { orders: { subscription }, total_amount: sale.amount };
  return { subscriptionId, paymentId: await openPayment(client, payment) };
}
