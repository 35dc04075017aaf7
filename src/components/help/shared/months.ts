/*
 * Sorts records by date and marks where a new month begins. withMonths compares neighbours alone,
 * so records that are not in order of date may show a month more than once.
 */
import { dateFormatterDDMM } from '@/helpers/dates';

type Text = string | null | undefined;

const monthOf = (date: Text, pattern: string) =>
  date ? dateFormatterDDMM(date, pattern).toUpperCase() : undefined;

/** Adds its month to each record that does not share it with the one before. */
export const withMonths = <Item>(items: readonly Item[], dateOf: (item: Item) => Text, pattern: string) =>
  items.map((item, at) => {
    const month = monthOf(dateOf(item), pattern);
    // For MAR, MAR, FEB the second record gets undefined and the others keep their month.
    const isSame = at > 0 && monthOf(dateOf(items[at - 1]!), pattern) === month;
    return { item, month: isSame ? undefined : month };
  });

/**
 * A missing or unreadable date counts as 0, the start of 1970, since NaN would upset the sorting.
 */
const timeOf = (date: Text) => (date ? Date.parse(date) : 0) || 0;

/**
 * Returns a new list and leaves the given one as it was.
 */
export const newestFirst = <Item>(items: readonly Item[], dateOf: (item: Item) => Text) =>
  items.toSorted((one, other) => timeOf(dateOf(other)) - timeOf(dateOf(one)));
