/*
 * Sends the analytics of the test listing: that it was viewed, that its prices are known, and that
 * the user sorted or filtered. Each function turns the page's params into names for the page and
 * its section. The last two also wait for the type of user, so they finish later than their call.
 */
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { AppRoutes } from '@/common/routes';
import { CT_FILTER_TYPES } from '@/config/tables/labTestWords';
import type { About } from '@/helpers/analytics/labTests/attributes';
import {
  DiagnosticProductListingPageViewed,
  DiagnosticSortFilter,
  fireAppsFlyerCategoryPageViewed,
} from '@/helpers/analytics/labTests/browsing';
import { getDiagnosticUserType } from '@/helpers/labTests/cache';
import { keptUserType } from '@/helpers/labTests/userType';
import { isOfCategory, widgetIn } from '../cards/model';
import type { TestItems } from '../cards/types';
import type { SortFilterChoice } from './sortFilter/choice';
import { plainName } from './names';
import type { ListingParams } from './params';

/**
 * Origins without an entry are reported as 'Home'.
 */
const sources: Record<string, string | undefined> = {
  [AppRoutes.Tests]: 'Velorahub Home',
  [diagnostics.deeplink]: 'Deeplink',
};

export function reportViewed(params: ListingParams, city?: string) {
  const { movedFrom = '', widgetName } = params;
  const widget = widgetIn(params.data);
  const isRecommended = widgetName === diagnostics.homepagePastOrderRecommendations;
  // The section's own type comes first; without one, past-order recommendations count as 'Item'
  // and the rest as 'Widget'. Earlier orders get a fixed section name whatever the params hold.
  DiagnosticProductListingPageViewed({
    type: widget?.diagnosticWidgetType || (isRecommended ? 'Item' : 'Widget'),
    source: sources[movedFrom] ?? 'Home',
    categoryName: widgetName,
    sectionName:
      movedFrom === AppRoutes.TestPreviousOrders
        ? diagnostics.previouslyOrderedItems
        : widget?.diagnosticWidgetTitle || widgetName,
    city: city || common.notAvailable,
    tags: widget?.ctags,
    isFromDealPage: params.movedFromDealPage,
    dealId: params.dealId,
  });
}

export async function reportPriced({ data, widgetName }: ListingParams, items?: TestItems) {
  // Within a category, `widgetName` is the category, such as Diabetes, and the section's title
  // would be too broad. Otherwise the section's title goes first.
  const title = isOfCategory(data) ? widgetName : widgetIn(data)?.diagnosticWidgetTitle || widgetName;
  // Stays undefined when there are no items to report, which differs from an empty list.
  const ids = items?.map(({ itemId }) => Number(itemId));
  const userType = (await getDiagnosticUserType()) ? 'New' : 'Repeat';
  fireAppsFlyerCategoryPageViewed(userType, plainName(title), ids);
}

type Chosen = { choice: SortFilterChoice; lastAction: 'Sort' | 'Filter'; resultCount: number };

export async function reportChosen(
  about: About,
  params: ListingParams,
  { choice, lastAction, resultCount }: Chosen,
) {
  const { selectedType, selectedCategory, selectedDeal, selectedSortOptions } = choice;
  // What was not chosen leaves undefined or false here, which `inOne` drops.
  const types = [
    selectedType && CT_FILTER_TYPES.TYPE,
    selectedCategory.length > 0 && CT_FILTER_TYPES.CATEGORY,
    selectedDeal && CT_FILTER_TYPES.DEALS,
  ];
  // Joins with commas and then quotes the whole: TEST and Liver become "TEST,Liver" including the
  // quotation marks. If nothing is chosen, a pair of quotation marks remains.
  const inOne = (texts: readonly unknown[]) => JSON.stringify(texts.filter(Boolean).join(','));
  // The fields after `about` override its own of the same name. `sortType` carries the section of
  // the sort, such as Price, and not its direction.
  DiagnosticSortFilter({
    ...about,
    source: 'Listing page',
    type: lastAction,
    keyword: '',
    filterType: inOne(types),
    filterName: inOne([selectedType, ...selectedCategory]),
    userType: await keptUserType(),
    sectionName: params.widgetName || widgetIn(params.data)?.diagnosticWidgetTitle,
    resultCount,
    sortType: selectedSortOptions?.section,
  });
}
