import { billOf, type Bill, type Order } from '@/components/shared/orders/medicines/order';
import { OrderSummaryText, OrderSummery } from '@/config/strings/pharmacyOrders';
import { billedRupees, healthCredits } from '@/helpers/money';
import { methodName } from '@/helpers/payments/methodName';
import { paidForMedicines } from '@/helpers/payments/paidBy';
import { billedMrpOf, checkIfLineItemChange } from './items';

export type BillRow = { label: string; amount: string };

export type Payment = {
  /** Empty for an order whose price is not known yet. */
  rows: BillRow[];
  total?: {
    amount: string;
    /** What the order came to before the pharmacy packed something else. */
    before?: string;
  };
  method?: {
    name: string;
    paid?: string;
    healthCredits?: string;
  };
};

type Amount = number | null | undefined;
/** Nobody reads what was not taken off. */
const takenOff = (label: string, amount: Amount): BillRow[] =>
  amount ? [{ label, amount: `- ${billedRupees(amount)}` }] : [];
const charged = (label: string, amount: Amount): BillRow => ({
  label,
  amount: (amount ?? 0) > 0 ? `+ ${billedRupees(amount)}` : 'Free',
});

type OrderPayment = NonNullable<Order['medicineOrderPayments']>[number] | undefined;

/** What was paid for the order in money, or is still to be. */
function moneyFor(payment: OrderPayment, total: number, estimate: number) {
  const { money, healthCredits: credits } = paidForMedicines(payment);
  // A membership that was bought along is paid with the order, and no part of its bill.
  if (money) return Math.min(money, Math.max(total, estimate) - credits);
  return payment?.paymentType === 'NO_PAYMENT' ? 0 : Math.max(0, total - credits);
}

const sum = (amounts: number[] = []) => amounts.reduce((total, amount) => total + amount, 0);
const orderedMrp = ({ medicineOrderLineItems }: Order) =>
  sum(medicineOrderLineItems?.map(({ mrp, quantity }) => (mrp ?? 0) * (quantity ?? 0)));
const discountOf = ({ productDiscount, couponDiscount }: Order) =>
  (productDiscount ?? 0) + (couponDiscount ?? 0);

const { mrp_total, redeemed_amount, delivery_charges, packaging_charges } = OrderSummery;
const { discount_total } = OrderSummaryText;

const ofStore = (order: Order): BillRow[] => [
  { label: mrp_total, amount: billedRupees(orderedMrp(order)) },
  ...takenOff(discount_total, discountOf(order)),
  ...takenOff(redeemed_amount, order.redeemedAmount),
];

const ofBill = (order: Order, { discountValue, deliveryCharges }: Bill): BillRow[] => [
  { label: mrp_total, amount: billedRupees(sum(order.billedItems?.map(billedMrpOf))) },
  ...takenOff(discount_total, discountValue),
  charged(delivery_charges, deliveryCharges),
  charged(packaging_charges, order.packagingCharges),
];

const ofEstimate = (order: Order): BillRow[] => [
  { label: mrp_total, amount: billedRupees(orderedMrp(order)) },
  ...takenOff(discount_total, discountOf(order)),
  charged(delivery_charges, order.devliveryCharges),
  charged(packaging_charges, order.packagingCharges),
];

/** What the order costs and how it is paid, as its page shows it; nothing for an order without a payment. */
export function paymentOf(order: Order): Payment | undefined {
  const { medicineOrderPayments: payments, estimatedAmount } = order;
  if (order.billNumber) return { rows: ofStore(order), total: { amount: billedRupees(estimatedAmount) } };
  if (!payments) return undefined;

  const [payment] = payments;
  const bill = billOf(order);
  // Nobody knows what a prescription comes to before the pharmacy has billed it.
  if (order.orderType === 'UPLOAD_PRESCRIPTION' && !bill)
    return { rows: [], method: { name: methodName(payment?.paymentType) } };

  const total = bill?.invoiceValue ?? estimatedAmount ?? 0;
  const { healthCredits: credits } = paidForMedicines(payment);
  const money = moneyFor(payment, total, estimatedAmount ?? 0);
  return {
    rows: bill ? ofBill(order, bill) : ofEstimate(order),
    total: {
      amount: billedRupees(total),
      before: checkIfLineItemChange(order)
        ? `(was ${billedRupees(estimatedAmount)} before items were modified)`
        : undefined,
    },
    method: {
      name: methodName(payment?.paymentMethod || payment?.paymentType),
      // Of an order that was called off nothing is to be paid any more.
      paid: money ? billedRupees(money) : undefined,
      healthCredits: credits > 0 ? healthCredits(credits) : undefined,
    },
  };
}
