import { TESTLISTING_PACKAGE_OFFSET, TESTLISTING_TEST_OFFSET } from '@/config/tables/labTestLists';
import { TEST_LISTING_CARD_TYPE } from '@/config/tables/labTestWords';
import { getPricesForItem } from '@/helpers/labTests/prices';
import { countIn, itemsToShow, nameOf, pricesOnCard } from '../cards/model';
import type { TestItem, TestItems } from '../cards/types';
import { sortItems, type ItemType, type SortFilterChoice } from './sortFilter/choice';

type Lists = Record<ItemType, TestItems>;
/** All that is for sale, by its kind. */
type Offer = Lists & { firstKind: ItemType; countsTests?: boolean };

/** How many of each kind show before the user asks for more. */
export const FIRST_SHOWN: Record<ItemType, number> = {
  PACKAGE: TESTLISTING_PACKAGE_OFFSET,
  TEST: TESTLISTING_TEST_OFFSET,
};
const MOST_RECOMMENDED = 10;

/** What the back end recommends names its tests in a field of its own until it is priced. */
const isPackage = ({ inclusionData, inclusions, diagnosticInclusions }: TestItem) =>
  ((inclusionData?.length ? inclusionData : (inclusions ?? diagnosticInclusions))?.length ?? 0) > 1;

type Listed = {
  items: TestItems;
  /** Begins the list as the content service has it, also where a city does not sell it. */
  first?: TestItem;
  arePriced: boolean;
  /** One of `TEST_LISTING_CARD_TYPE`: "package" or "test" make all items one kind. */
  cardType?: string;
  isRecommended?: boolean;
  /** The cards of packages count their tests, not what these measure. */
  countsTests?: boolean;
};

export function listsOf({ items, first, arePriced, cardType, isRecommended, countsTests }: Listed): Offer {
  const sold = itemsToShow(items, arePriced);
  const leading = sold.find(({ itemId }) => Number(itemId) === Number(first?.itemId)) ?? first ?? sold[0];
  const isOfPackages = (item: TestItem) =>
    cardType === TEST_LISTING_CARD_TYPE.PACKAGE ||
    (cardType !== TEST_LISTING_CARD_TYPE.TEST && isPackage(item));
  const most = isRecommended ? MOST_RECOMMENDED : Infinity;
  return {
    countsTests,
    firstKind: leading && !isOfPackages(leading) ? 'TEST' : 'PACKAGE',
    PACKAGE: sold.filter(isOfPackages).slice(0, most),
    TEST: sold.filter((item) => !isOfPackages(item)).slice(0, most),
  };
}

/** By how many per cent an item costs everybody less than its list price. */
function dealOn({ diagnosticPricing, packageCalculatedMrp }: TestItem) {
  const { promoteDiscount, specialDiscount, discount } = getPricesForItem(
    diagnosticPricing,
    packageCalculatedMrp,
  );
  return Math.max((promoteDiscount && specialDiscount) || discount || 0, 0);
}

const categoriesOf = ({ sub_cat, subCategoryList }: TestItem) => sub_cat ?? subCategoryList ?? [];

/** How many values an item measures, which is not what each card counts. */
const measuredBy = ({ diagnosticInclusions, ...item }: TestItem) =>
  countIn(diagnosticInclusions?.length ? { ...item, inclusionData: diagnosticInclusions } : item, true);

function chosenFrom(
  items: TestItems,
  choice: SortFilterChoice,
  isMember: boolean,
  countsTests?: boolean,
): TestItems {
  const { selectedCategory, selectedDeal, selectedSortOptions } = choice;
  const found = selectedCategory.length
    ? items.filter((item) => categoriesOf(item).some((name) => name && selectedCategory.includes(name)))
    : items;
  if (selectedDeal) return found.toSorted((one, other) => dealOn(other) - dealOn(one));
  if (!selectedSortOptions) return found;
  return sortItems(found, selectedSortOptions, {
    price: (item) => pricesOnCard(item, isMember).priceToShow,
    name: nameOf,
    popularity: (item) => item.itemProductScore || item.productScore || item.combinedLift,
    testCount: (item) => (countsTests && item.inclusionData?.length) || measuredBy(item),
  });
}

export type KindSection = {
  kind: ItemType;
  items: TestItems;
  /** The number of all items that match, including those that do not show yet. */
  count: number;
  hasMore: boolean;
};

/** The packages and the tests that show, in the order in which the list begins. */
export function sectionsOf(
  offer: Offer,
  choice: SortFilterChoice,
  sizes: Record<ItemType, number>,
  isMember: boolean,
): KindSection[] {
  const { selectedType } = choice;
  const chosen: Lists = {
    PACKAGE: chosenFrom(offer.PACKAGE, choice, isMember, offer.countsTests),
    TEST: chosenFrom(offer.TEST, choice, isMember),
  };
  const kinds: ItemType[] = offer.firstKind === 'TEST' ? ['TEST', 'PACKAGE'] : ['PACKAGE', 'TEST'];
  return kinds
    .filter((kind) => offer[kind].length > 0 && (!selectedType || selectedType === kind))
    .map((kind) => {
      const all = chosen[kind];
      const isAlone = selectedType === kind || !chosen[kind === 'TEST' ? 'PACKAGE' : 'TEST'].length;
      return {
        kind,
        items: isAlone ? all : all.slice(0, sizes[kind]),
        count: all.length,
        hasMore: !isAlone && all.length > sizes[kind],
      };
    });
}
