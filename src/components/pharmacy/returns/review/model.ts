/*
 * Turns the params of the review screen into what is shown, sent and compared: the refund text,
 * the value of an item, the variables of the mutation and the check of filed items against chosen
 * ones. These are pure functions without shared state.
 */
import { returns } from '@/config/strings/returns';
import type { VariablesOf } from '@/graphql/graphql';
import type { SAVE_RETURN_REQUEST } from '@/graphql/documents/pharmacy/returns';
import type { ReturnLineItem, ReviewReturnOrderParams } from '@/components/shared/orders/medicines/returns';

const payoutTexts: Record<string, string | undefined> = {
  BANK_ACCOUNT: returns.bank_account,
  UPI: returns.upi,
  HEALTH_CREDITS: returns.health_credits,
};

/**
 * A prepaid order ignores `codType`. With `CASHLESS_COD` and `UPI` the text names both ways, the
 * UPI text first and the prepaid source after the slash.
 */
export function modeOfRefund({ refundType, codType }: ReviewReturnOrderParams) {
  if (refundType === 'PREPAID') return returns.prepaid_source;
  const payout = payoutTexts[codType ?? ''] ?? '';
  return refundType === 'CASHLESS_COD' ? `${payout} / ${returns.prepaid_source}` : payout;
}

/** As exact as the value of one piece; only what multiplying adds behind that goes. */
export const valueOf = ({ returnValue, selectedQuantity }: ReturnLineItem) =>
  Number(((returnValue ?? 0) * selectedQuantity).toFixed(6));

/**
 * Derived from the mutation document, so a change there shows up here as a type error.
 */
type Request = VariablesOf<typeof SAVE_RETURN_REQUEST>;

export const requestOf = (params: ReviewReturnOrderParams): Request => ({
  orderAutoId: params.orderId,
  billUploadLinkUrl: params.billUrl,
  refundType: params.refundType,
  // The back end gets back the name that it offered, also one that is new to us.
  codPrefernce: params.codType as Request['codPrefernce'],
  refundAccountId: params.refundAccountId,
  returnLineItems: params.selectedOrders.map((item) => ({
    comment: item.comment,
    images: item.images,
    medicineSku: item.medicineSku,
    name: item.medicineName,
    quantity: item.selectedQuantity,
    reasonCode: item.selectedReason?.reasonCode,
    refundValue: valueOf(item),
  })),
});

/**
 * Each field may be missing because the items can also come from the back end's answer.
 */
export type FiledItem = { sku?: string | null; name?: string | null; quantity?: number | null };

/** Whether a request holds just the chosen items. */
export function isWhatWasChosen(filed: readonly FiledItem[], { selectedOrders }: ReviewReturnOrderParams) {
  // Makes the order of items irrelevant: B with 1 piece and A with 2 become "A 2,B 1" either way
  // round. Names are not compared.
  const textOf = (items: readonly (readonly [unknown, unknown])[]) =>
    items
      .map((item) => item.join(' '))
      .toSorted()
      .join();
  return (
    textOf(filed.map(({ sku, quantity }) => [sku, quantity])) ===
    textOf(selectedOrders.map((item) => [item.medicineSku, item.selectedQuantity]))
  );
}
