import dayjs from 'dayjs';
import { calendarRead, instantRead, type Instant } from '@/helpers/dates';
import { storedDay, storedDayRead } from '@/helpers/days';

type Id = string | number | null;
type RecordDates = {
  id?: Id;
  date?: Instant;
  sortByDate?: Instant;
  bookingDate?: Instant;
  quoteDateTime?: Instant;
  startDateTime?: Instant;
  recordDateTime?: Instant;
  billDateTime?: Instant;
  dateOfImmunization?: Instant;
  mainContent?: { date?: Instant; sequenceId?: Id } | null;
};

/** An entry of a record list; its fields mostly stand in `data`. */
export type RecordItem = {
  data?: RecordDates | null;
  date?: Instant;
  billDateTime?: Instant;
  startDateTime?: Instant;
  recordDateTime?: Instant;
  createddate?: string | number | null;
};

type Sortable<Item> = { item: Item; day: string; time: number; id: string | number };

/** Ids that are no numbers tell nothing: such records stay as they came. */
const largerIdFirst = (one: Sortable<unknown>, other: Sortable<unknown>) =>
  Number(other.id) - Number(one.id) || 0;

/** Sorts in place: newest first, the larger id first on the same date. */
function sortNewestFirst<Item>(
  items: Item[],
  dateOf: (item: Item) => Instant,
  idOf: (item: Item) => Id | undefined,
) {
  const entries = items.map((item) => {
    const date = dateOf(item);
    return { item, day: storedDay(date), time: instantRead(date), id: idOf(item) ?? '' };
  });
  const sorted = entries
    .filter(({ time }) => !Number.isNaN(time))
    .sort(
      // Midnight of a day is not later than the moments of the day before in every time zone.
      (one, other) => other.day.localeCompare(one.day) || other.time - one.time || largerIdFirst(one, other),
    );
  // Those without a date find their place by id, after the others: they would upset the order by date.
  for (const entry of entries.filter(({ time }) => Number.isNaN(time)).sort(largerIdFirst)) {
    const place = sorted.findIndex((other) => largerIdFirst(entry, other) < 0);
    sorted.splice(place < 0 ? sorted.length : place, 0, entry);
  }
  items.splice(0, items.length, ...sorted.map(({ item }) => item));
  return items;
}

/** For consultations and prescriptions, whose date stands in their main content. */
export const consultSortByDate = <Item extends RecordItem>(items: Item[]) =>
  sortNewestFirst(
    items,
    ({ data }) => data?.mainContent?.date,
    ({ data }) => data?.mainContent?.sequenceId,
  );

/** For records of any kind: bills, insurance, health conditions and vaccinations have none of these dates. */
export const phrSortByDate = <Item extends RecordItem>(items: Item[]) =>
  sortNewestFirst(
    items,
    ({ data }) => data?.date || data?.bookingDate || data?.quoteDateTime,
    ({ data }) => data?.id,
  );

/** For records that come with a date to sort by. */
export const phrSortBySortDate = <Item extends RecordItem>(items: Item[]) =>
  sortNewestFirst(
    items,
    ({ data }) => data?.sortByDate || data?.bookingDate || data?.quoteDateTime,
    ({ data }) => data?.id,
  );

/** For records whose fields do not stand in `data`. */
export function phrSortWithDate<Item extends RecordItem>(items?: Item[] | null) {
  const timeOf = (item: Item) => {
    const date = item.date || item.billDateTime || item.startDateTime || item.recordDateTime;
    return calendarRead(date).valueOf() || -Infinity;
  };
  return items?.sort((one, other) => timeOf(other) - timeOf(one) || 0);
}

/** The date by which a record of a category is grouped. */
const dateByCategory: Record<string, ((item: RecordItem) => Instant) | undefined> = {
  consults: ({ data }) => data?.mainContent?.date,
  'lab-results': ({ data }) => data?.date,
  hospitalizations: ({ data }) => data?.date,
  insurance: ({ data }) => data?.startDateTime,
  bills: ({ data }) => data?.billDateTime,
  // Each kind of condition has only one of the two fields: where that is empty, the other is not simply missing.
  'health-conditions': ({ data }) => data?.startDateTime || data?.recordDateTime || null,
  immunization: ({ data }) => data?.dateOfImmunization,
  clinicalDocument: ({ createddate }) => (createddate === undefined ? undefined : Number(createddate)),
};

function ageLabel(date: Instant) {
  // What has no date field counts as today's; what has an unreadable one, as last year's.
  if (date === undefined) return 'Past 7 days';
  const read = storedDayRead(date);
  if (!read.isValid()) return 'Past 12 months';

  const endOfToday = dayjs().hour(23).minute(59);
  const years = endOfToday.diff(read, 'year');
  if (years >= 5) return 'More than 5 years';
  if (years >= 2) return 'Past 5 years';
  if (years === 1) return 'Past 2 years';

  const months = endOfToday.diff(read, 'month');
  if (years < 0 || months >= 6) return 'Past 12 months';
  if (months >= 2) return 'Past 6 months';

  const days = endOfToday.diff(read, 'day');
  if (days > 30) return 'Past 2 months';
  return days > 7 ? 'Past 30 days' : 'Past 7 days';
}

export type RecordSection<Item> = { key: string; data: Item[] };

/** Adds the items to the sections of their age, which stand in the order in which they were first needed. */
export function initialSortByDays<Item extends RecordItem>(
  category: string,
  items: readonly Item[],
  sections: RecordSection<Item>[],
) {
  for (const item of items) {
    const key = ageLabel(dateByCategory[category]?.(item));
    const section = sections.find((known) => known.key === key);
    if (section) section.data.push(item);
    else sections.push({ key, data: [item] });
  }
  return sections;
}
