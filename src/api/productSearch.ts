/*
 * Searches products, suggests while the user types, and reports what the user does with the
 * results. Searches and suggestions return the promise of `callRest`, so their failures reach the
 * caller; reports go through `report`, which keeps failures to itself. The suggestions share one
 * abort controller, so two screens asking at once would cancel each other.
 */
import { AppConfig } from '@/config/AppConfig';
import { CommonBugFender } from '@/platform/logging';
import type { SearchPage, SearchSelection, SearchSuggestion } from '@/common/pharmacyTypes';
import { callRest } from './rest';

type Text = string | number | null | undefined;
const textOf = (value: Text) => String(value ?? '');

/**
 * `callRest` prefers the present token of a signed-in user to this one, and refuses to send either
 * outside our own hosts. `as const` keeps the header name as narrow as its type demands.
 */
const userToken = (token: string) => ({ header: 'X-TOKEN', token }) as const;

export const searchMedicineApi = (
  token: string,
  query: string,
  page = 1,
  sortBy?: string | null,
  filters?: SearchSelection[],
  hubCode?: Text,
  pincode?: Text,
) =>
  callRest<{ data?: SearchPage }>('POST', AppConfig.Configuration.TURRET_MED_SEARCH, {
    userToken: userToken(token),
    body: {
      query,
      page,
      productsPerPage: 10,
      selSortBy: sortBy,
      filters,
      axdcCode: textOf(hubCode),
      pincode: textOf(pincode),
    },
  });

/**
 * Belongs to the last suggestion request, and stays after that has finished.
 */
let latest: AbortController | undefined;

/** Only the latest question counts: asking again cancels the one before, which then rejects. */
export function getMedicineSearchSuggestionsApi(
  token: string,
  query: string,
  hubCode?: Text,
  pincode?: Text,
) {
  // Does nothing to a request that is already answered. An aborted controller cannot be used
  // again, so each request gets a new one.
  latest?.abort();
  latest = new AbortController();
  return callRest<{ data?: SearchSuggestion[] }>(
    'GET',
    AppConfig.Configuration.TURRET_MED_SEARCH_SUGGESTION,
    {
      userToken: userToken(token),
      query: { query, axdcCode: textOf(hubCode), pincode: textOf(pincode) },
      signal: latest.signal,
    },
  );
}

type Report = 'TURRET_SEARCH_INITIALIZATION' | 'TURRET_SEARCH_HIT' | 'TURRET_SEARCH_ADD_TO_CART';

/** Sends a report without waiting for it. A failure is recorded, and the report not sent again. */
async function report(entry: Report, tag: string, token: string, query: Record<string, string> = {}) {
  // Neither awaited nor returned, so `report` resolves at once. The `catch` is needed because no
  // caller could handle a late rejection.
  callRest('GET', AppConfig.Configuration[entry], { userToken: userToken(token), query }).catch(
    (error) => void CommonBugFender(tag, error),
  );
}

export const callSearchInitApi = (token: string) =>
  report('TURRET_SEARCH_INITIALIZATION', 'turret_search_initialization_error', token);

export const callSearchHitApi = (token: string, sku: string, searchText: string) =>
  report('TURRET_SEARCH_HIT', 'turret_search_hit_api_error', token, { query: searchText, param: sku });

export const callTurretSearchAddToCartApi = (token: string, sku: string) =>
  report('TURRET_SEARCH_ADD_TO_CART', 'turret_search_add_to_cart_error', token, { sku });
