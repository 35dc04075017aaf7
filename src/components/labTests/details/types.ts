import type { PriceRecord } from '@/helpers/labTests/prices';
import type { TestItems, TestWidget } from '../cards/types';

/** The item with its prices in the user's city. */
export type TestInfo = PriceRecord & {
  ItemID: string;
  ItemName: string;
  /** The back end's code: "M", "F" or "B" for both. */
  Gender?: string;
  type?: string;
  testDescription?: string;
  packageMrp?: number;
  /** The tests in it. Undefined where the back end names none. */
  inclusions?: number[];
};

export type RankedWidget = TestWidget & { diagnosticwidgetsRankOrder?: number | string };

/** What `useSuggestions` finds. None of the lists but the widgets' holds the item itself. */
export type Suggestions = {
  relatedPackages: TestItems;
  relatedTests: TestItems;
  frequentlyBooked: TestItems;
  topBooked: TestItems;
  widgets: readonly RankedWidget[];
  arePackagesLoading: boolean;
  isFrequentlyBookedLoading: boolean;
};
