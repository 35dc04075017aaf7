type Text = string | null | undefined;
type Medicine = { id?: Text; medicineName?: Text } | null;
export type Medicines = readonly Medicine[] | null | undefined;
type Held = readonly { sku: string; quantity?: number | null }[];

/** The prescribed medicines that the pharmacy sells, and whether these are all. */
export function medicinesOf(prescribed: Medicines) {
  const sold = (prescribed ?? []).flatMap((one) =>
    one?.id ? [{ sku: one.id, name: one.medicineName ?? '' }] : [],
  );
  return {
    isComplete: !!prescribed && sold.length === prescribed.length,
    names: sold.map(({ name }) => name).join(', '),
    skus: sold.map(({ sku }) => sku),
  };
}

/** What the cart is to hold of each: one, or as many as the user has put there already. */
export const linesOf = (skus: readonly string[], held: Held) =>
  skus.map((medicineSKU) => ({
    medicineSKU,
    quantity: Math.max(1, held.find(({ sku }) => sku === medicineSKU)?.quantity ?? 0),
  }));
