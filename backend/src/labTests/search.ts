/*
 * Searches the catalogue for what a user types and looks up items by id, both limited to what a
 * city offers. A search normalises the words with plain, filters by kind, deal and concern, scores
 * the rest with fit and sorts by score before popularity. The lookup keeps the order of the
 * request instead.
 */
import { originOf, type Context } from '../core/context.ts';
import { cityWith } from './cities.ts';
import {
  describedItem,
  isOffered,
  items,
  observations,
  parameterCount,
  testsOf,
  type Item,
} from './items.ts';
import { concernsOf, genderCode, itemRecord, itemType, popularity } from './itemRecords.ts';
import { pricesOf, separateMrp } from './prices.ts';

type SearchArguments = {
  keyword: string;
  cityId: number;
  size?: number | null;
  itemType?: 'PACKAGE' | 'TEST' | null;
  categoryTypes?: (string | null)[] | null;
  topDeals?: boolean | null;
};

/**
 * Turns "Vitamin B-12 (Total)" into "vitamin b 12 total", so punctuation and case do not matter.
 * Text without Latin letters or digits becomes empty.
 */
const plain = (text: string) =>
  text
    .toLowerCase()
    .replaceAll(/[^a-z0-9]+/g, ' ')
    .trim();

/** How well an item fits what was typed: by its name, its other names, or what it measures. */
function fit(item: Item, keyword: string) {
  // The order of the texts is their rank: a hit in the name scores 3, in the alias 2, in the tests
  // and their parameters 1.
  const texts = [
    item.name,
    item.alias,
    [...testsOf(item).flatMap(({ name, alias, parameters }) => [name, alias, ...parameters])].join(' '),
  ];
  // The space put before both sides lets the keyword match only at the start of a word: "sug"
  // finds "blood sugar", "ugar" does not.
  const at = texts.findIndex((text) => ` ${plain(text)}`.includes(` ${keyword}`));
  return at < 0 ? 0 : texts.length - at;
}

/**
 * Compares catalogue prices, before the price level of a city: with an mrp of 1000, a price of 700
 * is a deal and 750 is not.
 */
const isDeal = ({ mrp, price, specialPrice }: Item) => (specialPrice ?? price) <= 0.72 * mrp;

export function searchDiagnosticItem(
  _: unknown,
  { keyword, cityId, size, itemType: wanted, categoryTypes, topDeals }: SearchArguments,
) {
  const city = cityWith(cityId);
  if (!city) return { data: [] };
  // If nothing is left of the keyword, each item scores 1 below and popularity alone decides the
  // order.
  const typed = plain(keyword);
  // Blank and null categories are removed, so a list of nothing else filters nothing.
  const categories = (categoryTypes ?? []).map((category) => plain(category ?? '')).filter(Boolean);
  const found = items
    .filter((item) => isOffered(item, city))
    .filter((item) => !wanted || itemType(item) === wanted)
    .filter((item) => !topDeals || isDeal(item))
    .filter(
      (item) => !categories.length || concernsOf(item).some((concern) => categories.includes(plain(concern))),
    )
    .map((item) => ({ item, score: typed ? fit(item, typed) : 1 }))
    .filter(({ score }) => score > 0)
    .toSorted((a, b) => b.score - a.score || popularity(b.item) - popularity(a.item))
    .slice(0, size ?? 50);
  return {
    data: found.map(({ item }) => ({
      diagnostic_item_id: item.id,
      diagnostic_item_name: item.name,
      diagnostic_item_gender: genderCode(item),
      testParametersCountWithHeaderLogic: parameterCount(item),
      testParametersCount: parameterCount(item),
      diagnostic_inclusions: testsOf(item).map(({ name }) => name),
      diagnostic_item_inclusion_ids: testsOf(item).map(({ id }) => id),
      diagnostic_item_alias: item.alias,
      diagnostic_item_alias_names: item.alias,
      product_score: popularity(item),
      diagnostic_item_price: pricesOf(item, city),
      diagnostic_item_packageCalculatedMrp: separateMrp(item, city),
      diagnostic_item_itemType: itemType(item),
      diagnostic_inclusions_test_parameter_data: testsOf(item).flatMap(observations),
    })),
  };
}

/** The asked items that the city offers; none where no samples are collected. */
export function findDiagnostics(
  _: unknown,
  { cityID, itemIDs }: { cityID: number; itemIDs: (number | null)[] },
  context: Context,
) {
  const city = cityWith(cityID);
  // A repeated id is answered once, at its first place, and ids without an item are skipped.
  const asked = [...new Set(itemIDs)].flatMap((id) => describedItem(id ?? 0) ?? []);
  const offered = city ? asked.filter((item) => isOffered(item, city)) : [];
  // Without a city the offered list is empty, so the asserted city is never read.
  return { diagnostics: offered.map((item) => itemRecord(item, city!, originOf(context))) };
}
