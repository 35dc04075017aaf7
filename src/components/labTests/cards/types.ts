import type { Maybe } from '@/common/maybe';
import type { ItemId, PricingEntries } from '@/helpers/labTests/types';

type Observation = Maybe<{
  observationName?: Maybe<string>;
  isHeader?: Maybe<string>;
  mandatoryValue?: Maybe<string>;
}>;
type NamedObservations = Maybe<readonly Observation[] | string>;

/** A test in a package, under the names of the content service or of the back end. */
export type TestInclusion = {
  incItemId?: Maybe<ItemId>;
  incTitle?: Maybe<string>;
  name?: Maybe<string>;
  incObservationData?: NamedObservations;
  allObservations?: NamedObservations;
};
/** Some lists hold the ids alone. */
export type TestInclusions = Maybe<readonly Maybe<TestInclusion | ItemId>[]>;

/** A test or a package, from the content service or the back end. Without pricing it has no price yet. */
export type TestItem = {
  itemId?: Maybe<ItemId>;
  id?: Maybe<ItemId>;
  itemName?: Maybe<string>;
  itemTitle?: Maybe<string>;
  itemImageUrl?: Maybe<string>;
  imageUrl?: Maybe<string>;
  type?: Maybe<string>;
  itemType?: Maybe<string>;
  bestseller?: Maybe<boolean>;
  /** "M", "F" or "B" for both. */
  gender?: Maybe<string>;
  diagnosticPricing?: PricingEntries;
  packageCalculatedMrp?: Maybe<number>;
  inclusionData?: TestInclusions;
  inclusions?: TestInclusions;
  diagnosticInclusions?: TestInclusions;
  allObservations?: NamedObservations;
  /** The categories of the item: first the content service's field, then the back end's. */
  sub_cat?: Maybe<readonly Maybe<string>[]>;
  subCategoryList?: Maybe<readonly Maybe<string>[]>;
  /** How popular the item is: the content service's field, then two of the back end. */
  itemProductScore?: Maybe<string | number>;
  productScore?: Maybe<string | number>;
  combinedLift?: Maybe<number>;
};

export type TestItems = readonly TestItem[];

/** A section of the content service. */
export type TestWidget = {
  diagnosticWidgetTitle?: string;
  diagnosticWidgetType?: string;
  /** "package" or "test" where a list holds items of one kind. */
  diagnosticWidgetCardType?: string;
  diagnosticWidgetData?: TestItems;
  ctags?: object;
};

/** What `ItemCard` and `PackageCard` share. */
export type TestCardsProps = {
  data?: TestWidget | TestItems;
  diagnosticWidgetData?: TestItems;
  /** Members see their own prices. */
  isOrvanaSubscribed?: boolean;
  /** One of `DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE`. */
  source: string;
  /** The route of the page, or "Recommendations". */
  sourceScreen: string;
  /** For a list without a widget, or a widget without a title. */
  widgetHeading?: string;
  /** Cards under each other, in the scroll of the page; else a strip that scrolls sideways. */
  isVertical?: boolean;
  /** Prices have arrived: what has none that counts today is not for sale. */
  isPriceAvailable?: boolean;
  /** No prices will come: the cards do not wait for them. */
  havePricesFailed?: boolean;
  showBestSellerTag?: boolean;
  /** Shows a message if there are no items. */
  showCustomMsg?: boolean;
  itemCtags?: object;
  /** Called when the last tenth of a strip has come into sight. */
  onEndReached?: () => void;
};
