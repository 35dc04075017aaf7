import { CATEGORY_WIDGET_ARRAY } from '@/config/tables/labTestLists';
import {
  calculateTotalObservationCount,
  inclusionParameterLogicForItemCards,
} from '@/helpers/labTests/inclusions';
import { createDiagnosticAddToCartObject } from '@/helpers/labTests/items';
import { cartPricesOf, getPricesForItem, isOnSale } from '@/helpers/labTests/prices';
import { calculateSavingsForCartItem, getAllPricesValues } from '@/helpers/labTests/savings';
import type { ItemId } from '@/helpers/labTests/types';
import { nameInTitleCase } from '@/helpers/text';
import { AppRoutes } from '@/common/routes';
import type { Maybe } from '@/common/maybe';
import type { TestCardsProps, TestInclusion, TestInclusions, TestItem, TestItems, TestWidget } from './types';

/** Pages whose items come with the back end's own lists of what a test measures. */
const PRICED_SCREENS: readonly string[] = [
  AppRoutes.TestDetails,
  AppRoutes.CartPage,
  AppRoutes.TestPreviousOrders,
  AppRoutes.EmptyTestsCart,
];

export const idOf = ({ itemId, id }: TestItem) => itemId ?? id ?? '';
export const nameOf = ({ itemName, itemTitle }: TestItem) => itemName || itemTitle || '';
/** The name of an item on the cart and details pages. */
export const titleOf = ({ itemTitle, itemName }: TestItem) => itemTitle || itemName || '';

const isList = (data: TestWidget | TestItems): data is TestItems => 'length' in data;
export const listIn = (data: TestCardsProps['data']) => (data && isList(data) ? data : undefined);
export const widgetIn = (data: TestCardsProps['data']) => (data && !isList(data) ? data : undefined);

export const headingOf = ({ data, widgetHeading }: Pick<TestCardsProps, 'data' | 'widgetHeading'>) =>
  widgetIn(data)?.diagnosticWidgetTitle || widgetHeading || '';

export const isOfCategory = (data: TestCardsProps['data']) =>
  CATEGORY_WIDGET_ARRAY.includes(widgetIn(data)?.diagnosticWidgetType?.toLowerCase() ?? '');

export const isPriced = ({ diagnosticPricing }: TestItem) => Boolean(diagnosticPricing?.length);

/** What a list shows. Once prices have arrived, that is what can be bought today. */
export const itemsToShow = (items: Maybe<TestItems>, arePricesKnown = false) =>
  (items ?? []).filter((item) => !arePricesKnown || isOnSale(item));

/** All that a card says of the price. */
export function pricesOnCard(item: TestItem, isMember: boolean) {
  const prices = getPricesForItem(item.diagnosticPricing, item.packageCalculatedMrp);
  const shown = getAllPricesValues(prices, isMember, item.packageCalculatedMrp);
  return {
    ...shown,
    // Plans can have list prices of their own: what is saved must fit the one that is struck out.
    savings: calculateSavingsForCartItem(shown.hasSlashedPrice, shown.priceToShow),
    hasRibbon: Boolean(shown.hasAdditionalCashback) || shown.hasOrvanaPrice,
  };
}
export type PricesOnCard = ReturnType<typeof pricesOnCard>;

const isRecord = (entry: Maybe<TestInclusion | ItemId>): entry is TestInclusion =>
  typeof entry === 'object' && entry !== null;
const recordsOf = (inclusions: TestInclusions) =>
  inclusions?.filter((entry) => entry != null).map((entry) => (isRecord(entry) ? entry : {}));

/**
 * How many values an item measures, as far as is known, else how many tests it has. `hasOwnLists`: it comes with the
 * back end's own lists of them.
 */
export const countIn = (item: TestItem, hasOwnLists: boolean) =>
  inclusionParameterLogicForItemCards(
    {
      inclusionData: recordsOf(item.inclusionData),
      diagnosticInclusions: recordsOf(item.diagnosticInclusions),
      allObservations: item.allObservations,
    },
    hasOwnLists,
  ).countToShow;

export const countOn = (item: TestItem, screen: string) => countIn(item, PRICED_SCREENS.includes(screen));

export function countText(count: number, isPackage?: boolean) {
  if (isPackage) return `TOTAL ${count === 1 ? 'TEST' : 'TESTS'} : ${count}`;
  return `${count} ${count === 1 ? 'test' : 'tests'} included`;
}

/** The ids of the tests in a package. */
export const inclusionIdsOf = ({ inclusionData, inclusions }: TestItem) =>
  ((inclusionData?.length ? inclusionData : inclusions) ?? []).flatMap((entry) => {
    const id = isRecord(entry) ? entry.incItemId : entry;
    return id == null ? [] : Number(id);
  });

/** The item as it comes into the cart. */
export const cartItemFrom = (item: TestItem, parameterCount: number) =>
  createDiagnosticAddToCartObject({
    ...cartPricesOf(item.diagnosticPricing, item.packageCalculatedMrp),
    id: Number(idOf(item)),
    name: titleOf(item),
    gender: item.gender,
    // The content service has a null for a test that is no package.
    inclusions: item.inclusionData === null ? undefined : inclusionIdsOf(item),
    thumbnail: item.itemImageUrl,
    parameterCount,
  });

/** What the page of an item's details shows until it has loaded. */
export function detailsParams(item: TestItem, props: TestCardsProps) {
  const { data, source, sourceScreen, itemCtags } = props;
  const prices = getPricesForItem(item.diagnosticPricing, item.packageCalculatedMrp);
  return {
    itemId: idOf(item),
    comingFrom: sourceScreen,
    widgetTitle: headingOf(props),
    testDetails: {
      Rate: prices.price,
      bestseller: item.bestseller,
      specialPrice: prices.specialPrice ?? prices.price,
      orvanaRate: prices.orvanaPrice,
      orvanaSpecialPrice: prices.orvanaSpecialPrice,
      discountPrice: prices.discountPrice,
      discountSpecialPrice: prices.discountSpecialPrice,
      ItemID: String(idOf(item)),
      ItemName: titleOf(item),
      collectionType: 'HC',
      packageMrp: item.packageCalculatedMrp,
      mrpToDisplay: prices.mrpToDisplay,
      source,
      type: widgetIn(data)?.diagnosticWidgetType,
      inclusions: item.inclusionData ? inclusionIdsOf(item) : [Number(idOf(item))],
      ctags: itemCtags,
    },
  };
}

// Packages

const PAST_ORDERS_HEADING = 'recommended for you';

type Named = Maybe<{ observationName?: Maybe<string> }>;
const namesIn = (observations: TestInclusion['allObservations']) =>
  typeof observations === 'string' || !observations
    ? []
    : (observations as readonly Named[]).flatMap((one) => one?.observationName || []);

/** What a package holds: all of it in a number, and its first values or tests by name. */
export function contentsOf(item: TestItem, { sourceScreen, widgetHeading }: TestCardsProps, lines: number) {
  const isFromPastOrders =
    sourceScreen === AppRoutes.TestListing && widgetHeading?.toLowerCase() === PAST_ORDERS_HEADING;
  const ofContent = item.inclusionData?.some(isRecord) ? item.inclusionData : item.diagnosticInclusions;
  const inclusions = recordsOf(isFromPastOrders ? (item.inclusions ?? item.inclusionData) : ofContent) ?? [];

  const titles = inclusions.map(({ incTitle, name }) => incTitle || name || '');
  const observations = inclusions.map(({ incObservationData, allObservations }, index) => {
    const listed = incObservationData ?? allObservations;
    return listed?.length ? listed : [{ observationName: titles[index] }];
  });
  const countsTests = isFromPastOrders || sourceScreen === AppRoutes.TestDetails;
  const parameterCount = countsTests ? 0 : calculateTotalObservationCount(observations);
  const names = parameterCount ? observations.flatMap(namesIn) : titles.filter(Boolean);
  const total = parameterCount || inclusions.length;
  return {
    parameterCount,
    total,
    names: names.slice(0, lines).map(nameInTitleCase),
    /** How many more tests or values there are than the names that fit. */
    more: names.length >= lines ? Math.max(0, total - lines) : 0,
  };
}
