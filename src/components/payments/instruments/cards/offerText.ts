/**
 * Picks the line that advertises a card's offer: a discount worth naming comes before a cashback,
 * and each caller sets its own threshold. Missing amounts fail both comparisons.
 */
type Amount = number | string | null | undefined;
type Amounts = { discount_amount?: Amount; cashback_amount?: Amount };

/** Small amounts draw nobody: the operator's own words stand instead. */
export function offerText(
  { discount_amount, cashback_amount }: Amounts,
  words: string | null | undefined,
  isWorthNaming: (amount: number) => boolean,
) {
  if (isWorthNaming(Number(discount_amount))) return `Get ₹${discount_amount} off with this card`;
  if (isWorthNaming(Number(cashback_amount))) return `Get ₹${cashback_amount} cashback with this card`;
  return words;
}
