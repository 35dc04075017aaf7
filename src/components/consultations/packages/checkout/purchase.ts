import { createUserSubscriptionCall } from '@/components/shared/payment/calls';
import { paymentStatusOf } from '@/graphql/calls/payments';
import { openPayment } from '@/components/shared/payment/openPayment';
import type { VeloraClient } from '@/graphql/client/client';
import { storeCode } from '@/graphql/thisDevice';
import { getItem, setItem } from '@/helpers/expiringStorage';
import { askWhatIsHeld, holdOnce, SaveError } from '@/helpers/settle';
import { storage } from '@/platform/storage';
import type { Patient } from '@/providers/appCommonValues';
import { outcomes } from '../result/model';

/** What the user agrees to with the tap. */
type PackageSale = {
  buyer: Patient | undefined;
  packageId: string;
  planId: string;
  amount: number;
};

type PackageOrder = {
  subscriptionId: string;
  paymentId: string;
  /** What became of a payment for it; nothing while it is to be paid. */
  payment?: 'success' | 'pending';
};

type Purchase = { sale: string; subscriptionId: string; paymentId?: string };

const textOf = ({ buyer, packageId, planId, amount }: PackageSale) =>
  [buyer?.id, packageId, planId, amount].join(' ');

/**
 * The newest purchase, until its user is told that it is paid. It outlives the application, which may be closed
 * while the bank decides.
 */
const KEY = 'packagePurchase';
const A_DAY = 24 * 60;

const keptPurchase = () => getItem<Purchase>(KEY).catch(() => null);
const keep = (purchase: Purchase) => setItem(KEY, purchase, A_DAY);

/** Whoever knows of the payment buys another package next time. */
export async function endPurchase(paymentId: string) {
  if ((await keptPurchase())?.paymentId === paymentId) await storage.remove(KEY);
}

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

/** Nothing while it is still to be paid. */
async function outcomeOfPayment(client: VeloraClient, paymentId: string | undefined) {
  const status = paymentId && (await askWhatIsHeld(() => paymentStatusOf(client, paymentId)));
  return status === 'PENDING' ? 'pending' : outcomes[status ?? ''];
}

/** Orders a package. What was ordered and may still be charged is not ordered again. */
export async function orderPackage(client: VeloraClient, sale: PackageSale): Promise<PackageOrder> {
  const kept = await keptPurchase();
  const earlier = kept?.sale === textOf(sale) ? kept : undefined;
  const payment = await outcomeOfPayment(client, earlier?.paymentId);
  if (earlier?.paymentId && (payment === 'success' || payment === 'pending'))
    return { subscriptionId: earlier.subscriptionId, paymentId: earlier.paymentId, payment };

  const unpaid = payment ? undefined : earlier;
  const subscriptionId = unpaid?.subscriptionId ?? (await subscribe(client, sale));
  const subscription = [{ order_id: subscriptionId, amount: sale.amount, patient_id: sale.buyer?.id }];
  const purchase = { sale: textOf(sale), subscriptionId };
  keep(purchase);
  const paymentId =
    unpaid?.paymentId ?? (await openPayment(client, { orders: { subscription }, total_amount: sale.amount }));
  keep({ ...purchase, paymentId });
  return { subscriptionId, paymentId };
}
