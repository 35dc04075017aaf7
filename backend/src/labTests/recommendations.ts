/*
 * Suggests lab items in several ways: for an item being viewed, for the carts of several patients,
 * for a cart as a whole, and from past orders. Each way picks items from the catalogue or from
 * earlier orders, ranks and cuts them, and turns the rest into records with itemRecord. The
 * suggestions that take gender filters share suits, and popularity settles the order where nothing
 * closer does.
 */
import { originOf, ownMobile, ownPerson, type Context } from '../core/context.ts';
import { cityWith, homeCity } from './cities.ts';
import { isOffered, isPackage, items, itemWith, testsOf, type Item } from './items.ts';
import { concernsOf, itemRecord, popularity } from './itemRecords.ts';
import { ordersOf, type Order } from './orders.ts';
import { pricesOf, separateMrp, type GroupPlan } from './prices.ts';

type Genders = (string | null)[] | null | undefined;

/**
 * Built in two steps so that the inner function can serve as a filter. A missing or empty list
 * lets every item pass, and so does an item for 'Both'. Only the gender of the item is put in
 * capitals, so 'MALE' in the list matches an item for 'Male'.
 */
const suits = (genders: Genders) => (item: Item) =>
  !genders?.length || item.gender === 'Both' || genders.includes(item.gender.toUpperCase());
const byPopularity = (a: Item, b: Item) => popularity(b) - popularity(a);

type PackageArguments = { itemId: number; cityId: number; genderFilters?: Genders };

/** Packages that hold an item, and single tests for the same concern. */
export function getDiagnosticPackageRecommendations(
  _: unknown,
  { itemId, cityId, genderFilters }: PackageArguments,
  context: Context,
) {
  const item = itemWith(itemId);
  const city = cityWith(cityId);
  if (!item || !city) return { packageRecommendations: [], labtestRecommendations: [] };
  // For a package these are all its tests, so another package is suggested as soon as it shares
  // one of them.
  const tests = testsOf(item);
  // Sorted once here; both lists below are filtered from it and keep the order by popularity.
  // toSorted leaves the shared catalogue as it is.
  const others = items
    .filter((one) => one !== item && isOffered(one, city) && suits(genderFilters)(one))
    .toSorted(byPopularity);
  const records = (chosen: Item[]) => chosen.map((one) => itemRecord(one, city, originOf(context)));
  return {
    packageRecommendations: records(
      others.filter((one) => isPackage(one) && tests.some(({ id }) => one.tests.includes(id))),
    ),
    labtestRecommendations: records(
      others.filter(
        (one) =>
          !isPackage(one) && !tests.includes(one) && concernsOf(item).some((name) => name === one.concern),
      ),
    ),
  };
}

type Request = {
  patientId: string;
  cityId?: number | null;
  groupPlan?: GroupPlan | null;
  genderFilters?: Genders;
  recommendationInputItems?: ({ itemId: number } | null)[] | null;
};

const MOST = 5;

/** The packages that could take the place of what a patient has in the cart, the closest first. */
function packagesFor(request: Request, origin: string) {
  const city = cityWith(request.cityId) ?? homeCity;
  // Null entries and missing ids vanish, as flatMap drops the empty arrays.
  const chosen = (request.recommendationInputItems ?? []).flatMap((one) => one?.itemId ?? []);
  // With tests 1, 2 and 3 in the cart, a package of 1, 2 and 9 covers two and has one extra
  // inclusion. It comes before a package that covers one; on a tie the cheaper goes first.
  // Packages that cover nothing are dropped.
  return items
    .filter(isPackage)
    .filter((one) => !chosen.includes(one.id) && suits(request.genderFilters)(one))
    .map((one) => ({ item: one, covered: one.tests.filter((id) => chosen.includes(id)) }))
    .filter(({ covered }) => covered.length)
    .toSorted((a, b) => b.covered.length - a.covered.length || a.item.price - b.item.price)
    .slice(0, MOST)
    .map(({ item, covered }) => {
      const prices = pricesOf(item, city);
      // Falls back to the first price, the one for 'ALL', when no plan is asked for or the item
      // has no such plan. Savings compare with the tests bought singly: 1200 apart and 900
      // together save 300.
      const { price } = prices.find(({ groupPlan }) => groupPlan === request.groupPlan) ?? prices[0]!;
      return {
        ...itemRecord(item, city, origin),
        price,
        totalSavings: (separateMrp(item, city) ?? 0) - price,
        includedItemIds: covered,
        extraInclusionsCount: item.tests.length - covered.length,
      };
    });
}

/**
 * Answers come in the order of the requests, without the null ones. Each patient id goes through
 * ownPerson before packages are chosen.
 */
export const getDiagnosticPackageRecommendationsBulk = (
  _: unknown,
  { getDiagnosticPackageRecommendationsBulkInput: requests }: Record<string, (Request | null)[]>,
  context: Context,
) => ({
  packageRecommendationsBulk: (requests ?? [])
    .filter((request) => request !== null)
    .map((request) => ({
      patientId: ownPerson(context, request.patientId).id,
      packageRecommendations: packagesFor(request, originOf(context)),
    })),
});

type CartArguments = {
  itemIds: (number | null)[];
  numberOfRecordsToFetch?: number | null;
  genderFilters?: Genders;
};

/** Tests that are not in the cart yet, those for the same concerns first. */
export function getDiagnosticItemRecommendations(
  _: unknown,
  { itemIds, numberOfRecordsToFetch, genderFilters }: CartArguments,
  context: Context,
) {
  // Ids without an item in the catalogue are left out of the cart.
  const held = itemIds.flatMap((id) => itemWith(id ?? 0) ?? []);
  // Packages are opened into their tests, so a test held inside a package is not suggested again.
  // The length is checked below because every() is true for an empty list, and an empty cart would
  // get no suggestions.
  const heldTests = held.flatMap(testsOf);
  // Whoever needs a swab alone takes nothing else with it.
  if (heldTests.length && heldTests.every(({ sample }) => sample === 'Swab')) return { itemsData: [] };
  const concerns = held.flatMap(concernsOf);
  // Gives 1 or 0 so that the sort can subtract: items sharing a concern with the cart lead, and
  // popularity orders each of the two groups.
  const related = (item: Item) => Number(concernsOf(item).some((concern) => concerns.includes(concern)));
  const itemsData = items
    .filter((item) => !isPackage(item) && !heldTests.includes(item) && suits(genderFilters)(item))
    .toSorted((a, b) => related(b) - related(a) || byPopularity(a, b))
    .slice(0, numberOfRecordsToFetch ?? 10)
    .map((item) => itemRecord(item, homeCity, originOf(context)));
  return { itemsData };
}

/** What was ordered and is still on sale, each once: the latest first. */
const orderedItems = (orders: Order[]) => [
  ...new Set(orders.flatMap(({ lines }) => lines.flatMap(({ item }) => itemWith(item.id) ?? []))),
];

/**
 * Duplicates are gone before the cut, so up to ten different items come back, priced for homeCity.
 */
export const getDiagnosticItemRecommendationsByPastOrders = (
  _: unknown,
  { mobileNumber }: { mobileNumber: string },
  context: Context,
) => ({
  itemsData: orderedItems(ordersOf(ownMobile(context, mobileNumber)))
    .slice(0, 10)
    .map((item) => itemRecord(item, homeCity, originOf(context))),
});

type PastArguments = { mobileNumber?: string | null; patientId?: string | null; cityId: number };

export function getRecentlyOrderedItemDetails(
  _: unknown,
  { mobileNumber, patientId, cityId }: PastArguments,
  context: Context,
) {
  const account = ownMobile(context, mobileNumber);
  // The person returned is not used; the id is merely put through ownPerson before orders are
  // looked up with it.
  if (patientId) ownPerson(context, patientId);
  const city = cityWith(cityId) ?? homeCity;
  const orders = ordersOf(account, patientId);
  const recent = orderedItems(orders);
  // Counts orders, not lines: an item on two lines of one order counts once. Lines are compared by
  // object, so they must hold the same item object as the catalogue.
  const times = (item: Item) => orders.filter(({ lines }) => lines.some((line) => line.item === item)).length;
  const records = (chosen: Item[]) =>
    chosen.map((item) => ({ ...itemRecord(item, city, originOf(context)), extraInclusionsCount: 0 }));
  // Both lists keep the latest first. The frequent one needs an item in at least two orders and is
  // not ranked by how often it was ordered.
  return {
    recentlyOrderedItems: records(recent.slice(0, 15)),
    frequentlyOrderedItems: records(recent.filter((item) => times(item) > 1).slice(0, 15)),
  };
}
