// Apart from the rules, which every start of the application reads: texts are long.
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { diagnostics } from '@/config/strings/labTests';
import { rupees } from '@/helpers/money';
import { fits, goTogether, isCovered, isIn, isSimilar, selectedOf, type Patient } from './itemRules';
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

const partlyIncluded = (others: Items) =>
  diagnosticsCartPage.partlyIncludedMsg.replace(
    '{{name}}',
    others.map(({ name }) => name ?? '').join(' and '),
  );

/** Why an item gives way to packages among what a patient has selected. */
function overlapNotice(item: Item, items: Items) {
  const larger = selectedOf(items).filter((one) => isCovered(item, one));
  if (!larger.length) return undefined;
  return isWithin(item, larger) ? diagnosticsCartPage.conflictingMsg : partlyIncluded(larger);
}

/** Why an item cannot join what has been ordered: it takes the place of nothing there. */
export function orderedNotice(item: Item, ordered: Items) {
  const similar = ordered.find((one) => isSimilar(item, one) || isSimilar(one, item));
  if (similar) return `This test cannot be added since ${similar.name} is already added in same order`;
  if (isIn(ordered, item)) return diagnosticsCartPage.conflictingMsg;
  const others = ordered.filter((one) => !goTogether(item, one));
  if (!others.length) return undefined;
  return isWithin(item, others) ? diagnosticsCartPage.conflictingMsg : partlyIncluded(others);
}

function noticeOf(patient: Patient, item: Item, items: Items) {
  if (item.isSelected) return undefined;
  if (!fits(patient, item)) return genderNotice(item);
  const similar = selectedOf(items).find((one) => isSimilar(item, one));
  if (similar) return `${item.name} cannot be added along with ${similar.name}`;
  return overlapNotice(item, items);
}

/** The items of a patient as they stand below the name. */
export const itemRows = (patient: Patient, items: Items, isMember: boolean) =>
  items.map((item) => ({
    item,
    price: rupees(diagnosticsDisplayPrice(item, isMember).priceToShow),
    isForPatient: fits(patient, item),
    /** A package that is selected contains the item. */
    isIncluded: !item.isSelected && selectedOf(items).some((one) => isCovered(item, one)),
    notice: noticeOf(patient, item, items),
  }));

export type ItemRow = ReturnType<typeof itemRows>[number];
