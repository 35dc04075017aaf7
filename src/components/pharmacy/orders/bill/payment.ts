/*
 * Turns an order into the price rows, the total and the payment method of its page, all as
 * finished strings. Three sets of rows exist: for a purchase in a store, for a billed order and
 * for one not billed yet. paymentOf picks one, and the invoice value, once there is one, takes the
 * place of the estimate.
 */
import { billOf, type Bill, type Order } from '@/components/shared/orders/medicines/order';
import { OrderSummaryText, OrderSummery } from '@/config/strings/pharmacyOrders';
import { billedRupees } from '@/helpers/money';
import { billedMrpOf, checkIfLineItemChange } from './items';

export type BillRow = { label: string; amount: string };

export type Payment = {
  /** Empty for a prescription that has no price yet. */
  rows: BillRow[];
  /** Absent while nobody knows it. */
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
const deducted = (amount: Amount) => `- ${billedRupees(amount)}`;
const charged = (amount: Amount) => `+ ${billedRupees(amount)}`;

/**
 * The default covers an order whose list of items is null: the optional chain then gives
 * undefined, and the sum is 0.
 */
const sum = (amounts: number[] = []) => amounts.reduce((total, amount) => total + amount, 0);
const orderedMrp = ({ medicineOrderLineItems }: Order) =>
  sum(medicineOrderLineItems?.map(({ mrp, quantity }) => (mrp ?? 0) * (quantity ?? 0)));
const discountOf = ({ productDiscount, couponDiscount }: Order) =>
  (productDiscount ?? 0) + (couponDiscount ?? 0);

const { mrp_total, redeemed_amount, delivery_charges, packaging_charges } = OrderSummery;
const { discount_total } = OrderSummaryText;

const ofStore = (order: Order): BillRow[] => [
  { label: mrp_total, amount: billedRupees(orderedMrp(order)) },
  { label: discount_total, amount: deducted(discountOf(order)) },
  { label: redeemed_amount, amount: deducted(order.redeemedAmount) },
];

/**
 * The prices come from the packed items and the delivery from the bill, but packaging is still
 * read from the order.
 */
const ofBill = (order: Order, { discountValue, deliveryCharges }: Bill): BillRow[] => [
  { label: mrp_total, amount: billedRupees(sum(order.billedItems?.map(billedMrpOf))) },
  { label: discount_total, amount: discountValue == null ? '- Rs. 0' : deducted(discountValue) },
  { label: delivery_charges, amount: (deliveryCharges ?? 0) > 0 ? charged(deliveryCharges) : 'Free' },
  { label: packaging_charges, amount: charged(order.packagingCharges) },
];

const ofEstimate = (order: Order): BillRow[] => [
  { label: mrp_total, amount: billedRupees(orderedMrp(order)) },
  { label: discount_total, amount: deducted(discountOf(order)) },
  {
    label: delivery_charges,
    amount: order.devliveryCharges === 0 ? 'Free' : charged(order.devliveryCharges),
  },
  { label: packaging_charges, amount: charged(order.packagingCharges) },
];

/** What the order costs and how it is paid, as its page shows it; nothing for an order without a payment. */
export function paymentOf(order: Order): Payment | undefined {
  const { medicineOrderPayments: payments, estimatedAmount } = order;
  // Checked against null and not for truth, so an estimate of 0 still counts as a known total.
  const estimate = estimatedAmount == null ? undefined : { amount: billedRupees(estimatedAmount) };
  // Must come before the check of the payments, so that a purchase in a store shows its rows even
  // without any.
  if (order.billNumber) return { rows: ofStore(order), total: estimate };
  if (!payments) return undefined;

  const [payment] = payments;
  const isByPrescription = order.orderType === 'UPLOAD_PRESCRIPTION';
  const credits = payment?.healthCreditsRedeemed ?? 0;
  // A prescription is named by its payment type even if a method is known. Other orders prefer the
  // method, such as UPI, and fall back to the type, then to an empty name.
  const method = {
    name: (!isByPrescription && payment?.paymentMethod) || (payment?.paymentType ?? ''),
    healthCredits: credits > 0 ? `Rs. ${credits}` : undefined,
  };
  const bill = billOf(order);
  // Nobody knows what a prescription comes to before the pharmacy has billed it.
  if (isByPrescription && !bill) return { rows: [], method };

  const rows = bill ? ofBill(order, bill) : ofEstimate(order);
  // An invoice value of 0 is kept; only a missing one falls back to the estimate.
  const total = bill?.invoiceValue ?? estimatedAmount;
  if (total == null) return { rows, method };
  // Credits reduce what is paid, not the total: an invoice of 520 with 40 in credits shows 520 as
  // the total and 480 as paid.
  return {
    rows,
    total: {
      amount: billedRupees(total),
      before:
        estimate && checkIfLineItemChange(order)
          ? `(was ${estimate.amount} before items were modified)`
          : undefined,
    },
    method: { ...method, paid: billedRupees(total - credits) },
  };
}
