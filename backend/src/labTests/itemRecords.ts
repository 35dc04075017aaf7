/*
 * Turns an item of the catalogue into the record that the application gets, with the prices and
 * names of one city. The small helpers work out single fields, and `itemRecord` puts them
 * together; through `testsOf` a single test counts as a package of itself.
 */
import { pictureAddress } from '../core/pictures.ts';
import type { City } from './cities.ts';
import { isPackage, observations, preparation, testsOf, type Item } from './items.ts';
import { pricesOf, separateMrp } from './prices.ts';

const genders = { Male: 'M', Female: 'F', Both: 'B' };
export const genderCode = ({ gender }: Item) => genders[gender];
export const itemType = (item: Item) => (isPackage(item) ? 'PACKAGE' : 'TEST');

/** Such as `Heart`; a package has those of its tests. */
export const concernsOf = (item: Item) => [...new Set(testsOf(item).map(({ concern }) => concern))];

/** From 0 to 100; the packages that sell best have the most. */
export const popularity = (item: Item) =>
  isPackage(item) ? (item.bestseller ? 100 : 80) : 75 - (item.id % 100);

/**
 * A package lists its observations only under `diagnosticInclusions`, a single test in both
 * places. Both scores come from `popularity`: test 101 gets 75 - 1 = 74, below the 80 of an
 * ordinary package.
 */
export const itemRecord = (item: Item, city: City, origin: string) => ({
  id: String(item.id),
  itemId: item.id,
  itemName: item.name,
  itemType: itemType(item),
  gender: genderCode(item),
  // Of some items there is no picture.
  imageUrl: item.icon === 'virus' ? '' : pictureAddress(origin, 'tile', item.icon),
  itemRemarks: '',
  city: city.name,
  state: city.state,
  collectionType: 'HC',
  fromAgeInDays: 0,
  toAgeInDays: 36_500,
  canonicalTag: '',
  testPreparationData: preparation(item),
  testDescription: item.about,
  packageCalculatedMrp: separateMrp(item, city),
  inclusions: testsOf(item).map(({ id }) => id),
  subCategoryList: concernsOf(item),
  productScore: popularity(item),
  combinedLift: popularity(item),
  diagnosticPricing: pricesOf(item, city),
  allObservations: isPackage(item) ? [] : observations(item),
  diagnosticInclusions: testsOf(item).map((test) => ({
    itemId: test.id,
    name: test.name,
    allObservations: observations(test),
  })),
});
