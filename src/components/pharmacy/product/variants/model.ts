import type { VariantFamily } from '@/common/pharmacyTypes';

/** A combination of values that can be bought. */
export type Variant = { codes: string[]; sku: string; isAvailable: boolean; unit: string };

export const variantsOf = (family?: VariantFamily | null): Variant[] =>
  Object.entries(family?.products ?? {}).map(([code, product]) => ({
    codes: code.split('_'),
    sku: product.sku ?? '',
    isAvailable: Number(product.is_in_stock) === 1,
    unit: product.unit_of_measurement ?? '',
  }));

/** `pack_size` reads "Pack Size". */
const displayLabel = (label: string) =>
  label
    .split('_')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

const isAlikeUpTo = (place: number, codes: readonly string[], chosen: readonly string[]) =>
  chosen.slice(0, place + 1).every((code, at) => codes[at] === code);

/** The variant to open for a value; attributes that were chosen before it stay, if possible. */
function matchFor(variants: readonly Variant[], chosen: readonly string[], place: number, code: string) {
  const wished = chosen.with(place, code);
  return (
    variants.find(({ codes }) => codes.join('_') === wished.join('_')) ??
    variants.find(({ codes }) => isAlikeUpTo(place, codes, wished))
  );
}

type Choice = {
  code: string;
  label: string;
  state: 'selected' | 'plain' | 'outOfStock';
  /** The product to open for this choice. */
  sku?: string;
};

/** The values of each attribute, and how each choice looks. */
export function choicesOf(family: VariantFamily, variants: readonly Variant[], currentSku: string) {
  const attributes = family.attributes ?? [];
  const current = variants.find(({ sku }) => sku === currentSku);
  const chosen = current?.codes ?? attributes.map(() => '');

  return attributes.map(({ label = '', values = [] }, place) => {
    const name = displayLabel(label);
    const textOf = (value: string, unit = '') => (name === 'Pack Size' ? value + unit : value);
    const choices = values.flatMap((value): Choice[] => {
      const code = String(value.code);
      const match = matchFor(variants, chosen, place, code);
      // Of later attributes only what goes with the choices before them is listed.
      if (!match && place > 0) return [];
      // Another flavour may come in another unit.
      const isKin = !current || chosen.length === 1 || match?.codes.some((part, at) => part === chosen[at]);
      const isFree = match?.isAvailable || (place === 0 && attributes.length > 1);
      const state = isFree ? 'plain' : 'outOfStock';
      return [
        {
          code,
          label: textOf(value.label ?? code, isKin ? match?.unit : ''),
          state: chosen[place] === code ? 'selected' : state,
          sku: match?.sku,
        },
      ];
    });
    return { name, selected: choices.find((choice) => choice.state === 'selected')?.label ?? '', choices };
  });
}

/** The variants whose stock has to be known: of several attributes, those with the chosen first value. */
export function variantsToCheck(variants: readonly Variant[], currentSku: string) {
  const current = variants.find(({ sku }) => sku === currentSku);
  if (!variants.some(({ codes }) => codes.length > 1)) return variants;
  return variants.filter(({ codes }) => codes[0] === current?.codes[0]);
}
