import type { Maybe } from '@/common/maybe';
import type { DiagnosticsCartItem, ItemId } from './types';

type Observation = Maybe<{ isHeader?: Maybe<string>; mandatoryValue?: Maybe<string> }>;

/** What a test measures. The content service writes an empty text for none. */
export type Observations = Maybe<readonly Observation[] | string>;

const listOf = (observations: Observations) =>
  typeof observations === 'string' || !observations ? [] : observations;
const isFilled = (observations: Observations) => listOf(observations).length > 0;

/** A heading does not count when a value follows it. */
export function calculateObservationCount(observations: Observations) {
  const marks = listOf(observations).map((one) => one?.isHeader?.toLowerCase());
  return marks.filter((mark, at) => !(mark === 'yes' && marks[at + 1] === 'no')).length;
}

/** How many values several tests measure; a test that does not list them counts as one. */
export const calculateTotalObservationCount = (tests: Maybe<readonly Observations[]>) =>
  (tests ?? []).reduce<number>(
    (sum, test) => sum + (isFilled(test) ? calculateObservationCount(test) : 1),
    0,
  );

/**
 * How many values the tests of a package measure, as far as they list them, and the tests that do not. The
 * services keep the lists under different names, so the caller says where.
 */
export function getParameterCount<Inclusion>(
  inclusions: Maybe<readonly Maybe<Inclusion>[]>,
  observationsOf: (inclusion: Inclusion) => Observations,
) {
  const present = (inclusions ?? []).filter((one) => one != null);
  const listed = present.map(observationsOf).filter(isFilled);
  return {
    getMandatoryParameterCount: listed.length ? calculateTotalObservationCount(listed) : undefined,
    nonInclusionParamters: present.filter((one) => !isFilled(observationsOf(one))),
  };
}

export type PricedInclusion = {
  itemId?: Maybe<ItemId>;
  name?: Maybe<string>;
  allObservations?: Observations;
};
type WithInclusions = { diagnosticInclusions?: Maybe<readonly Maybe<PricedInclusion>[]> };

/** For an item that comes into the cart. None without a list of its tests. */
export function getParameterCountForAddCart(item: Maybe<WithInclusions>) {
  if (!item?.diagnosticInclusions) return 0;
  const { getMandatoryParameterCount = 0, nonInclusionParamters } = getParameterCount(
    item.diagnosticInclusions,
    ({ allObservations }) => allObservations,
  );
  return getMandatoryParameterCount + nonInclusionParamters.length || 1;
}

/** What a test always measures; other values are measured on a condition only. */
export const getMandatoryParameterResults = <One extends Observation>(observations: Maybe<readonly One[]>) =>
  (observations ?? []).filter((one) => one?.mandatoryValue === '1');

export const getCount = (lists: Maybe<readonly Maybe<readonly unknown[]>[]>) =>
  (lists ?? []).reduce<number>((sum, list) => sum + (list?.length ?? 0), 0);

type CardInclusion = { allObservations?: Observations; incObservationData?: Observations };
type CardItem = {
  inclusionData?: Maybe<readonly Maybe<CardInclusion>[]>;
  diagnosticInclusions?: Maybe<readonly Maybe<CardInclusion>[]>;
  allObservations?: Observations;
};

/** The counts on an item's card. Some screens have the back end's lists, the others the content service's. */
export function inclusionParameterLogicForItemCards(item: Maybe<CardItem>, hasPricedItems: boolean) {
  const inclusions = item?.inclusionData ?? item?.diagnosticInclusions ?? [];
  const getInclusionCount = inclusions.length || 1;
  if (!inclusions.length) {
    const own = isFilled(item?.allObservations)
      ? calculateObservationCount(item?.allObservations)
      : undefined;
    return { getMandatoryParameterCount: own, getInclusionCount, countToShow: own || getInclusionCount };
  }
  const { getMandatoryParameterCount = 0, nonInclusionParamters } = getParameterCount(
    inclusions,
    ({ allObservations, incObservationData }) =>
      hasPricedItems && isFilled(allObservations) ? allObservations : incObservationData,
  );
  return {
    getMandatoryParameterCount,
    getInclusionCount,
    countToShow: getMandatoryParameterCount + nonInclusionParamters.length || getInclusionCount,
  };
}

type DetailInclusion = { inclusionId?: Maybe<ItemId>; TestObservation?: Observations };

const FIRST_SHOWN = 4;

/** What the details of an item tell of the tests in it. */
export function skuParameterInclusionLogicOnTDP<Inclusion extends DetailInclusion>(
  item: Maybe<{ diagnosticInclusionName?: Maybe<readonly Inclusion[]> }>,
) {
  const inclusions = item?.diagnosticInclusionName ?? [];
  const observationsOf = ({ TestObservation }: Inclusion) => TestObservation;
  const { getMandatoryParameterCount, nonInclusionParamters } = getParameterCount(inclusions, observationsOf);
  return {
    inclusions,
    isInclusionPrsent: inclusions.length > 0,
    filterParamters: inclusions.filter((one) => isFilled(one.TestObservation)),
    nonInclusionParamters,
    getAllParameterCount: getMandatoryParameterCount,
    getMandatoryParameterCount_topFour: getCount(
      inclusions.slice(0, FIRST_SHOWN).map((one) => listOf(one.TestObservation)),
    ),
  };
}

type Categories = Maybe<Record<string, { icon?: string; inclusions?: readonly ItemId[] } | undefined>>;

/** The tests of a package that belong to one of its categories. */
export function getAssociatedInclusionDataForCategories<Inclusion extends DetailInclusion>(
  name: string,
  categories: Categories,
  inclusions: readonly Inclusion[],
) {
  const category = categories?.[name];
  const ids = new Set(category?.inclusions?.map(Number));
  const ofCategory = inclusions.filter(({ inclusionId }) => ids.has(Number(inclusionId)));
  return {
    iconUrl: category?.icon,
    observationsFromCategoryInclusions: ofCategory,
    finalObservationCount: calculateTotalObservationCount(
      ofCategory.map(({ TestObservation }) => TestObservation),
    ),
  };
}

export type ConflictNames = {
  toKeepItemIds?: ItemId;
  /** The names of the items that give way, parted by ":: ". */
  itemsToRemovalName?: string;
  patientId?: string;
};
type ReportTime = Maybe<{ preOrderReportTATMessage?: Maybe<string> }>;
type ReportGeneration = Maybe<{ itemPrepration?: Maybe<string>; itemParameterCount?: Maybe<number> }>;

const isKnown = <One extends object>(record: Maybe<One>): record is One =>
  record != null && Object.keys(record).length > 0;

/** What the cart shows of an item beside its price. */
export function cartItemCardHelpers(
  conflicts: Maybe<readonly ConflictNames[]>,
  item: DiagnosticsCartItem,
  reportTime: ReportTime,
  reportGeneration: ReportGeneration,
  isMember: boolean,
) {
  const names = (conflicts ?? [])
    .filter(({ toKeepItemIds }) => Number(toKeepItemIds) === Number(item.id))
    .flatMap(({ itemsToRemovalName }) => itemsToRemovalName || []);
  return {
    hasExtraData:
      (isKnown(reportTime) && reportTime.preOrderReportTATMessage !== '') ||
      (isKnown(reportGeneration) && reportGeneration.itemPrepration !== ''),
    inclusionCount: isKnown(reportGeneration) ? reportGeneration.itemParameterCount || 1 : undefined,
    showSavingsView: isMember && item.groupPlan === 'ORVANA' && Boolean(item.orvanaSpecialPrice),
    /** The items that share tests with this one. */
    inclusionsArray: [...new Set(names)].flatMap((text) => text.split(':: ')),
  };
}
