/*
 * Searches medicines by text, page by page, and reports what was found. `useListing` calls `ask`
 * for a page and then `tell` with its answer, which updates the heading and sends the events. A
 * text that is too short skips the server as well as the reports, and shows the products that were
 * handed over. Hub code and pincode are read from the store at each request, so they need not
 * trigger a render.
 */
import { useState } from 'react';
import { trackTagalysEvent } from '@/api/productSearchEvents';
import { searchMedicineApi } from '@/api/productSearch';
import type { SearchProduct, SearchSelection } from '@/common/pharmacyTypes';
import { attempt, postCleverTapEvent } from '@/helpers/analytics/senders';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { answerOf, filtersOf, selectionOf, type SearchAnswer } from './search';
import { useListing, type Choice } from './useListing';

export type MedicineSearchListingParams = {
  searchText?: string;
  movedFrom?: string;
  /** Shown when the text is too short to search for. */
  products?: SearchProduct[];
  sortBy?: Choice;
  filterBy?: SearchSelection[];
  title?: string;
  productPageViewedEventProps?: { SectionName?: string };
  navSrcForSearchSuccess?: string;
};

/**
 * The bound is inclusive: 'ab' is not searched for, 'abc' is. `ask` and `tell` must both test it,
 * or given products would be reported as found.
 */
const SHORTEST_SEARCH = 3;

/** Everything that a text finds. */
export function useMedicineSearchListing(params: MedicineSearchListingParams) {
  const { searchText = '', movedFrom = '', products = [] } = params;
  const { authToken } = useAuth();
  const patientId = useCurrentPatient()?.id;
  const [heading, setHeading] = useState(params.title ?? '');

  function report({ products: found, total }: SearchAnswer, page: number) {
    const state = store.getState();
    const skus = found.map(({ sku }) => sku);
    // Sent for first pages only, which includes the first page after a new sorting or filter. The
    // list below names at most five products.
    if (page === 1)
      postCleverTapEvent('Pharmacy Search enter clicked', {
        keyword: searchText,
        'No of results': total,
        source: movedFrom,
        Pincode: pharmacyCartSelector(state).cartLocationDetails?.zipcode ?? '',
        'axdc code': pharmacyHomepageSelector(state).axdcCode,
        top_results: skus.slice(0, 5).join(','),
      });
    // Unlike the event above, this one goes out for every page, with the skus of that page alone.
    // Its promise needs its own `catch`, because the callback given to `attempt` returns nothing
    // through which a later rejection could be seen.
    const details = {
      pl_type: 'search',
      pl_details: { q: searchText },
      pl_products: skus,
      pl_page: page,
      pl_total: total,
    };
    // An event that is lost on its way is missed by nobody.
    attempt(
      () => void trackTagalysEvent({ event_type: 'product_list', details }, patientId).catch(() => {}),
      'tagalys_event_error',
    );
  }

  // `change` is taken out because the `Listing` type does not have it; callers alter the list
  // through `sort`, `filter` and `withoutFilters`.
  const { change: _, ...listing } = useListing<SearchAnswer>({
    tag: 'MedicineSearchListing_search',
    opening: { sorting: params.sortBy, selection: selectionOf(params.filterBy) },
    page: { name: searchText ? 'Search' : '', category: '' },
    async ask({ criteria, groups }, page) {
      // The total is the length of the given list, as there is no server to tell one.
      if (searchText.length < SHORTEST_SEARCH)
        return answerOf({ products, matchingProducts: products.length });
      const state = store.getState();
      const { data } = await searchMedicineApi(
        authToken,
        searchText,
        page,
        criteria.sorting?.id,
        filtersOf(criteria.selection, groups),
        pharmacyHomepageSelector(state).axdcCode,
        pharmacyCartSelector(state).cartLocationDetails?.zipcode,
      );
      return answerOf(data.data);
    },
    tell(answer, page) {
      if (searchText.length < SHORTEST_SEARCH) return;
      setHeading(answer.heading);
      report(answer, page);
    },
  });

  // The heading of the last answer wins while there is a search text. Without a text, or with an
  // empty heading, the title from the parameters is shown.
  return { listing, title: (searchText && heading) || params.title };
}
