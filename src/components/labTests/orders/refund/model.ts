/*
 * Turns an order into a refund and a chosen way of payment into the variables of the refund
 * mutation. refundOf finds the items and the amount, a RefundWay says which fields the user must
 * fill in, isFilled checks them, and requestOf joins the three. The functions here keep no state;
 * the caller holds the typed account.
 */
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import type { TextInputComponentProps } from '@/components/ui/TextInputComponent';
import { diagnosticsRefundResample as texts } from '@/config/strings/labTestOrders';
import { diagnostics } from '@/config/strings/labTests';
import type { CREATE_REFUND_FOR_SAMPLE_REJECTED } from '@/graphql/documents/labTests/collection';
import type { VariablesOf } from '@/graphql/graphql';
import { getDiagnosticOrderSampleRejectedItems } from '@/helpers/labTests/orderCards';
import { twoDecimals } from '@/helpers/money';
import { nameFormater } from '@/helpers/text';

/**
 * Taken from the GraphQL document, so a changed mutation shows up as a type error in requestOf and
 * in the types of the ways.
 */
export type RefundRequest = VariablesOf<typeof CREATE_REFUND_FOR_SAMPLE_REJECTED>;

/**
 * Serves both as the empty form and as the base of a request. Fields outside the chosen way go out
 * as empty strings: with UPI chosen, an account number typed earlier is sent as ''.
 */
export const noAccount = {
  accountName: '',
  accountNo: '',
  bankName: '',
  ifscCode: '',
  phNumber: '',
  upiId: '',
};
type Account = typeof noAccount;

/**
 * The names are limited to the keys of noAccount, so a new field has to be added there first.
 */
type Field = { name: keyof Account; label: string } & Pick<
  TextInputComponentProps,
  'placeholder' | 'keyboardType' | 'maxLength' | 'autoCapitalize'
>;

export type RefundWay = { title: string; type: RefundRequest['type']; fields: readonly Field[] };

/**
 * The extras are spread last and can therefore replace the placeholder made from the label, as
 * upiId and ifscCode do.
 */
const field = (name: keyof Account, label: string, more?: Partial<Field>): Field => ({
  name,
  label,
  placeholder: nameFormater(label, 'default'),
  ...more,
});

/** Where the money can go that was paid in cash. */
export const refundWays: readonly RefundWay[] = [
  {
    title: diagnostics.upiHeadingText,
    type: 'REFUND_TO_UPI',
    fields: [
      field('upiId', nameFormater(texts.upiId, 'title')!, {
        placeholder: texts.upiId,
        autoCapitalize: 'none',
      }),
      field('phNumber', texts.phoneNumber, { keyboardType: 'number-pad', maxLength: 10 }),
    ],
  },
  {
    title: diagnostics.bankHeadingText,
    type: 'REFUND_TO_BANK',
    fields: [
      field('accountNo', texts.accountName, { keyboardType: 'number-pad' }),
      field('accountName', texts.accountHolderName),
      field('bankName', texts.bankName),
      field('ifscCode', texts.ifscCode, {
        placeholder: texts.ifscCodeNumber,
        autoCapitalize: 'characters',
      }),
    ],
  },
];

/** What was paid online goes back the way it came. */
export const wayOfPrepaid: RefundWay = { title: '', type: 'REFUND_TO_PREPAID', fields: [] };

export type Refund = ReturnType<typeof refundOf>;

/** The tests whose samples were of no use, and what was paid for them. */
export function refundOf({ diagnosticOrderLineItems }: OrderDetails) {
  const found = getDiagnosticOrderSampleRejectedItems(diagnosticOrderLineItems);
  return {
    items: found.refundEligibleLineItems,
    amount: twoDecimals(found.refundEligibleLineItemsRefundAmount),
  };
}

/**
 * Blanks alone count as empty, and nothing but emptiness is checked, not length or format. A way
 * without fields, such as wayOfPrepaid, is filled at once, because every() is true for an empty
 * list.
 */
export const isFilled = ({ fields }: RefundWay, account: Account) =>
  fields.every(({ name }) => account[name].trim());

/** Only the fields of the chosen way are sent, not what was typed for another one. */
export const requestOf = (
  { id }: OrderDetails,
  { amount }: Refund,
  { type, fields }: RefundWay,
  account: Account,
): RefundRequest => ({
  ...noAccount,
  ...Object.fromEntries(fields.map(({ name }) => [name, account[name].trim()])),
  orderId: id ?? '',
  amountToRefund: amount,
  type,
});
