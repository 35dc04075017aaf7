import { onSignOut } from '@/common/session';
import { createInternalOrder, createUserSubscriptionCall } from '@/components/payments/calls';
import { paymentStatusOf } from '@/components/payments/completeOrder';
import type { VeloraClient } from '@/graphql/client/client';
import { storeCode } from '@/graphql/thisDevice';
import { askWhatIsHeld, holdOnce, SaveError } from '@/helpers/settle';
import type { Patient } from '@/providers/appCommonValues';

/** What the user agrees to with the tap. */
export type PackageSale = {
  buyer: Patient | undefined;
  packageId: string;
  planId: string;
  amount: number;
};

type Purchase = PackageSale & { subscriptionId: string; paymentId?: string };

export type PackageOrder = {
  subscriptionId: string;
  paymentId: string;
  /** What became of a payment for it; nothing while it is to be paid. */
  payment?: 'success' | 'pending';
};

const ends: Partial<Record<string, 'success' | 'pending' | 'failed'>> = {
  TXN_SUCCESS: 'success',
  PENDING: 'pending',
  TXN_FAILURE: 'failed',
  TXN_ABORTED: 'failed',
};

const isFor = (one: PackageSale, { buyer, packageId, planId, amount }: PackageSale) =>
  one.buyer?.id === buyer?.id &&
  one.packageId === packageId &&
  one.planId === planId &&
  one.amount === amount;

/** The newest purchase. It outlives the page: whoever comes back may still be charged for it. */
let newest: Purchase | undefined;
onSignOut(() => {
  newest = undefined;
});

const subscribe = (client: VeloraClient, { buyer, packageId, planId }: PackageSale) =>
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
        // Whether a membership is being renewed says nothing of a package.
        source_meta_data: { purchase_type: 'first_time' },
      },
    });
    const id = created?.response?._id;
    if (!id) throw new SaveError('refused', created?.message ?? undefined);
    return id;
  });

const openPayment = (client: VeloraClient, { subscriptionId, buyer, amount }: Purchase) =>
  holdOnce(async () => {
    const subscription = [{ order_id: subscriptionId, amount, patient_id: buyer?.id }];
    const created = await createInternalOrder(client, {
      order: { orders: { subscription }, total_amount: amount },
    });
    if (!created?.success || !created.payment_order_id) throw new SaveError('refused');
    return created.payment_order_id;
  });

async function endOf(client: VeloraClient, { paymentId }: Purchase) {
  if (!paymentId) return undefined;
  return ends[(await askWhatIsHeld(() => paymentStatusOf(client, paymentId))) ?? ''];
}

/** Orders packages for one visit to the checkout. What was ordered and may still be charged is not ordered again. */
export function createPackagePurchase() {
  let own: Purchase | undefined;

  return async function order(client: VeloraClient, sale: PackageSale): Promise<PackageOrder> {
    const earlier = newest && isFor(newest, sale) ? newest : undefined;
    const end = earlier && (await endOf(client, earlier));
    // One that was paid on an earlier visit is followed by another.
    const isOver = end === 'failed' || (end === 'success' && earlier !== own);
    if (!earlier || isOver) newest = { ...sale, subscriptionId: await subscribe(client, sale) };
    own = newest!;
    own.paymentId ??= await openPayment(client, own);
    const { subscriptionId, paymentId } = own;
    return { subscriptionId, paymentId, payment: isOver ? undefined : end };
  };
}
