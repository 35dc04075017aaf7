import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import type { LabTestDetails } from '@/api/contentTypes';
import type { PriceRecord } from '@/helpers/labTests/prices';
import type { ItemId } from '@/helpers/labTests/types';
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

/** For whom `useSuggestions` looks for other items. The cart it reads itself. */
export type SuggestedFor = {
  itemId?: ItemId;
  cityId: number;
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

export type TestDetailsRecommendationCardsProps = {
  diagnosticWidgetData: TestItems;
  widgetHeading?: string;
};

/** What it shows follows from `getAllPricesValues`. */
export type TestDetailsPriceBlockProps = {
  testInfo: TestInfo;
  isOrvanaSubscribed: boolean;
  /** Shows the price with all that the user saves, at the top of the page. */
  isTop?: boolean;
};

export type TestDetailsHeaderCardProps = {
  itemName: string;
  content?: LabTestDetails;
  reportTat: string;
  testInfo: TestInfo;
  isOrvanaSubscribed: boolean;
  /** The view around the price; the page measures where it stands. */
  priceArea: RefObject<ComponentRef<typeof View> | null>;
};

export type TestDetailsAboutProps = {
  showDescription: string;
  /** The description shows its first lines only. */
  readMore: boolean;
  onPressReadMore: () => void;
  content?: LabTestDetails;
  testInfo?: TestInfo;
};

/** Its counts follow from `skuParameterInclusionLogicOnTDP`. */
export type TestDetailsInclusionsProps = {
  content: LabTestDetails;
  /** The positions of the tests that show what they measure. */
  parameterExpandedArray: readonly number[];
  onPressInclusion: (position: number) => void;
  /** One of `DIAGNOSTICS_TDP_VIEW_ALL_CT`, or the name of a category with its count. */
  onPressViewAll: (type: string, count?: number) => void;
};
