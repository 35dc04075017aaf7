import type { Maybe } from '@/common/maybe';
import { DIAGNOSTIC_SORT_FILTER_SOURCE } from '@/config/tables/labTestWords';
import { createPatientAttributes } from '../builders';
import { yesNo } from '../pharmacyCart';
import { postAppsFlyerEvent } from '../senders';
import { aboutUser, tagsOf, tell, whenGiven, type About, type Tags } from './attributes';

type Found = readonly { diagnostic_item_name?: Maybe<string> }[];

const NAMED_RESULTS = 5;

type Search = About & {
  /** The searched text; empty while the popular tests show. */
  keyword: string;
  results: Found;
  city: Maybe<string>;
  source?: string;
};

export const DiagnosticItemSearched = ({ keyword, results, ...search }: Search) =>
  tell('Diagnostic search clicked', () => ({
    ...aboutUser(search),
    'Keyword Entered': keyword,
    'No of results': results.length,
    Popular: yesNo(!keyword),
    'Top Results': JSON.stringify(
      results.slice(0, NAMED_RESULTS).map(({ diagnostic_item_name }) => diagnostic_item_name),
    ),
    City: search.city,
    ...whenGiven({ Source: search.source }),
  }));

type Listing = {
  type: string;
  source: string;
  categoryName: Maybe<string>;
  sectionName: Maybe<string>;
  city: Maybe<string>;
  tags?: Tags;
  /** True when a page of deals has led here. */
  isFromDealPage?: boolean;
  dealId?: Maybe<string>;
};

export const DiagnosticProductListingPageViewed = (listing: Listing) =>
  tell('Diagnostic product listing page viewed', () => ({
    Type: listing.type,
    Source: listing.source,
    'Category Name': listing.categoryName,
    'Section name': listing.sectionName,
    City: listing.city,
    ...tagsOf(listing.tags),
    ...(listing.isFromDealPage === true && { 'Nav Src': 'Deal Page', 'Deal Id': listing.dealId }),
  }));

export const fireAppsFlyerCategoryPageViewed = (
  userType: 'New' | 'Repeat',
  name: string,
  itemIds?: readonly number[],
) =>
  postAppsFlyerEvent('Diagnostics_TestCategory_Viewed', {
    'User Type': userType,
    af_content_list: itemIds,
    af_content_type: name,
  });

type Choice = About & {
  source: (typeof DIAGNOSTIC_SORT_FILTER_SOURCE)[keyof typeof DIAGNOSTIC_SORT_FILTER_SOURCE];
  type: 'Sort' | 'Filter';
  filterType: Maybe<string>;
  filterName: Maybe<string>;
  keyword?: Maybe<string>;
  /** False while it is not known. */
  userType: string | false;
  sectionName?: Maybe<string>;
  resultCount?: number;
  /** The heading under which the user chose how to sort. */
  sortType?: Maybe<string>;
};

export const DiagnosticSortFilter = (choice: Choice) =>
  tell('Diagnostics sort and filter applied', () => ({
    ...createPatientAttributes(choice.patient),
    Source: choice.source,
    Type: choice.type,
    'Filter type': choice.filterType,
    'Filter name': choice.filterName,
    Keyword: choice.keyword,
    'No of results': choice.resultCount ?? 0,
    'Orvana user': choice.isMember,
    'User type': choice.userType,
    'Sort type': choice.sortType || 'NA',
    'Section name': choice.sectionName,
  }));
