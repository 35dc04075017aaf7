import { AppConfig } from '@/config/AppConfig';
import type { CartData } from '@/store/pharmacyCart/serverCalls';
import type { ReminderBlock } from './content';

type CartLine = NonNullable<NonNullable<CartData['medicineOrderCartLineItems']>[number]>;

/** A reminder after `key` days, and how the list calls it. */
export type DurationChoice = { key: number; value: string };

/** Stands for the choice "Other", where the user types the number of days. */
const OWN = -1;
export const OTHER = 'Other';

export type ReminderEntry = {
  sku: string;
  name: string;
  quantity: number;
  pack: string;
  isOn: boolean;
  /** How long the whole quantity lasts. */
  days: number;
  /** What the back end keeps: how long one unit lasts. */
  daysPerUnit: number;
};

const isTable = (value: unknown): value is Record<string, string> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The durations that the operator has published, or the usual ones. */
export function durationChoices(config?: Record<string, unknown> | null): DurationChoice[] {
  const block = config?.DROPDOWN_TEXT as ReminderBlock | undefined;
  const isPublished = block?.['content-type'] === 'json' && isTable(block.json);
  const table = isPublished ? block.json : AppConfig.Configuration.DEFAULT_REMINDER_DURATION_LIST;
  return Object.entries(table as Record<string, string>).map(([days, value]) => ({
    key: Number(days),
    value,
  }));
}

/** `quantityOf` knows the quantities that are still on their way to the back end. */
export const entriesOf = (
  items: readonly (CartLine | null)[] | null | undefined,
  quantityOf: (sku: string) => number,
): ReminderEntry[] =>
  (items ?? []).flatMap((item) => {
    // A gift is not the user's to change: asked for by its code it would be sold to them.
    if (!item || item.freeProduct) return [];
    const quantity = quantityOf(item.sku);
    const daysPerUnit = item.reminderDuration ?? 0;
    return {
      sku: item.sku,
      name: item.name ?? '',
      quantity,
      pack: item.packForm || 'Pack',
      isOn: item.setReminder ?? false,
      days: Math.round(daysPerUnit * quantity),
      daysPerUnit,
    };
  });

/** The choice that a number of days stands for; the last one takes what no other does. */
export const choiceOf = (days: number, choices: readonly DurationChoice[]) =>
  choices.find(({ key }) => days > 0 && key === days) ?? choices.at(-1);

export const daysOfChoice = ({ key }: DurationChoice) => (key === OWN ? 0 : key);

/** The durations of an entry that lasts a number of days. */
export const lasting = (days: number, quantity: number) => ({
  days,
  daysPerUnit: quantity ? days / quantity : 0,
});

/** What the field for days makes of a text; nothing for one that it refuses. */
export const typedDays = (text: string) => (/^\d{0,3}$/.test(text) ? Number(text) : undefined);

const isComplete = ({ isOn, daysPerUnit, quantity }: ReminderEntry) =>
  !isOn || (daysPerUnit > 0 && quantity > 0);
export const areComplete = (entries: readonly ReminderEntry[]) => entries.every(isComplete);

/** What the cart is told: only the entries that differ from what it holds. */
export const changedLines = (entries: readonly ReminderEntry[], before: readonly ReminderEntry[]) =>
  entries
    .filter(
      ({ isOn, daysPerUnit }, at) => isOn !== before[at]?.isOn || daysPerUnit !== before[at].daysPerUnit,
    )
    .map(({ sku, quantity, isOn, daysPerUnit }) => ({
      medicineSKU: sku,
      quantity,
      isReminderSet: isOn,
      reminderDuration: daysPerUnit,
    }));
