// Apart from the rules, which every start of the application reads: texts are long.
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { diagnostics } from '@/config/strings/labTests';
import { plainRupees } from '@/helpers/money';
import { ifKnown } from '@/helpers/text';
import { fits, isCovered, isSimilar, selectedOf, type Patient } from './itemRules';
import { diagnosticsDisplayPrice } from './prices';
import type { DiagnosticsCartItem as Item } from './types';

type Items = readonly Item[];

/** Says that an item is only for men or only for women. */
export const genderNotice = ({ gender, inclusions }: Pick<Item, 'gender' | 'inclusions'>) =>
  diagnostics.skuGenderMessage
    .replace('{{skuType}}', (inclusions?.length ?? 0) > 1 ? 'package' : 'test')
    .replace('{{gender}}', gender?.toLowerCase() ?? '');

/** Whether packages contain an item as a whole: they may share no more than some of its tests. */
export function isWithin({ inclusions = [] }: Pick<Item, 'inclusions'>, packages: Items) {
  const contained = new Set(packages.flatMap((one) => one.inclusions ?? []).map(Number));
  return inclusions.every((test) => contained.has(Number(test)));
}

/** Why an item gives way to packages among what a patient has selected. */
function overlapNotice(item: Item, items: Items) {
  const larger = selectedOf(items).filter((one) => isCovered(item, one));
  if (!larger.length) return undefined;
  if (isWithin(item, larger)) return diagnosticsCartPage.conflictingMsg;
  return diagnosticsCartPage.partlyIncludedMsg.replace(
    '{{name}}',
    larger.map(({ name }) => name ?? '').join(' and '),
  );
}

function noticeOf(patient: Patient, item: Item, items: Items) {
  if (item.isSelected) return undefined;
  if (!fits(patient, item)) return genderNotice(item);
  const similar = selectedOf(items).find((one) => isSimilar(item, one));
  if (similar) return `${item.name ?? 'This test'} cannot be added${ifKnown` along with ${similar.name}`}`;
  return overlapNotice(item, items);
}

/** The items of a patient as they stand below the name. */
export const itemRows = (patient: Patient, items: Items, isMember: boolean) =>
  items.map((item) => ({
    item,
    price: plainRupees(diagnosticsDisplayPrice(item, isMember).priceToShow),
    isForPatient: fits(patient, item),
    /** A package that is selected contains the item. */
    isIncluded: !item.isSelected && selectedOf(items).some((one) => isCovered(item, one)),
    notice: noticeOf(patient, item, items),
  }));

export type ItemRow = ReturnType<typeof itemRows>[number];
