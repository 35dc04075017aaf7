import { diagnostics } from '@/config/strings/labTests';
import type { labTestValues } from '@/config/labTestValues';
import type { HomePlace } from '../home/types';
import { isPriced } from '../cards/model';
import type { TestInclusion, TestItem } from '../cards/types';
import { itemsOf } from '../home/sections/model';
import type { Section } from '../home/sections/types';

/** A row with fewer of them is not worth its place. */
export const LEAST_RECOMMENDATIONS = 6;

const HEADING = diagnostics.homepagePastOrderRecommendations.toLowerCase();

/** The section in whose place the user's own recommendations show, where there are any. */
export const isForRecommendations = ({ diagnosticWidgetTitle }: Section) =>
  diagnosticWidgetTitle?.toLowerCase() === HEADING;

export const editorsPicks = (sections: readonly Section[]): TestItem[] => {
  const section = sections.find(isForRecommendations);
  return section ? itemsOf(section) : [];
};

type PastItem = Omit<TestItem, 'diagnosticInclusions'> & {
  diagnosticInclusions: readonly (({ itemId: number | null } & TestInclusion) | null)[] | null;
};

/** The cards count what a test measures where the content service lists it. */
export const asContent = ({ diagnosticInclusions, ...item }: PastItem): TestItem => ({
  ...item,
  inclusionData: diagnosticInclusions?.map((test) => ({
    incItemId: test?.itemId,
    incTitle: test?.name,
    incObservationData: test?.allObservations,
  })),
});

type Priced = Pick<TestItem, 'itemId' | 'diagnosticPricing' | 'packageCalculatedMrp' | 'gender'> & {
  inclusions?: TestItem['inclusions'];
};

/** The items that can be had in a city, each once, with their prices there. */
export function mergePrices(items: readonly TestItem[], prices: readonly (Priced | null)[]): TestItem[] {
  const priceOf = new Map(prices.flatMap((price) => (price ? [[Number(price.itemId), price]] : [])));
  return items.flatMap((item) => {
    const id = Number(item.itemId);
    const price = priceOf.get(id);
    if (!price) return [];
    priceOf.delete(id);
    const { diagnosticPricing, packageCalculatedMrp, gender, inclusions } = price;
    return {
      ...item,
      itemTitle: item.itemName || item.itemTitle,
      diagnosticPricing,
      packageCalculatedMrp,
      gender,
      inclusions,
      // Some answers tell the prices alone.
      inclusionData: item.inclusionData ?? inclusions ?? item.inclusions,
    };
  });
}

type FeaturedEntry = (typeof labTestValues)['DIAGNOSTICS_HOME_TOP_ITEM_DETAILS']['topItemDetails'][number];

/** What the operator features where the user is. City 0 stands for all places that are not served. */
export function featuredIn(place: HomePlace, entries: readonly FeaturedEntry[]) {
  if (place.kind === 'checking' || place.kind === 'failed') return undefined;
  const cityId = place.kind === 'served' ? Number(place.city.cityId) : 0;
  return entries.find((entry) => Number(entry.cityId) === cityId);
}

/** Sections without prices can name the item as well. */
export const pricedItemIn = (sections: readonly Section[], id: number): TestItem | undefined =>
  sections.flatMap(itemsOf).find((item) => Number(item.itemId) === Number(id) && isPriced(item));
