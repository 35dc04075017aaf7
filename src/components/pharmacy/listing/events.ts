/*
 * Sends analytics events to CleverTap when a listing is sorted or filtered. Both kinds pass
 * through one function, which adds the patient and the place from the cart to the name of the
 * page. For filters the new selection is compared with the former one, and one event goes out for
 * each resulting action.
 */
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { Profile } from '@/helpers/analytics/people';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { isRange, type Selection } from './filter/model';

/** How events name the listing. */
export type ListingPage = { name: 'Category' | 'Search' | ''; category: string };

function postpharmacyListingPageActionEvent(
  page: ListingPage,
  patient: Profile | undefined,
  action: string,
  sorting = '',
) {
  // Read from the store when the event is sent, so callers need not pass the place.
  const { cartLocationDetails: place } = pharmacyCartSelector(store.getState());
  postCleverTapEvent('Pharmacy listing page action', {
    Name: `${patient?.firstName ?? ''} ${patient?.lastName ?? ''}`,
    Gender: patient?.gender ?? '',
    'Mobile Number': patient?.mobileNumber ?? '',
    City: place?.city ?? '',
    Pincode: place?.zipcode ?? '',
    Page: page.name,
    'Category Name': page.category,
    Action: action,
    'Sort By Action': sorting,
  });
}

export const reportSorting = (page: ListingPage, patient: Profile | undefined, sorting: string) =>
  postpharmacyListingPageActionEvent(page, patient, 'sort_by_used', sorting);

/**
 * A filter whose id is not listed here sends no event.
 */
const actions: Record<string, string | undefined> = {
  brand: 'brand_filter_applied',
  category: 'category_filter_applied',
  __categories: 'category_filter_applied',
  price: 'price_filters_applied',
  discount: 'discount_filter_applied',
  discount_percentage: 'discount_filter_applied',
};

/**
 * The filters that ask for something new; what is only taken back counts for nothing. A listing of a category also
 * tells of categories that were looked through without a choice.
 */
export const filterActions = (page: ListingPage['name'], selection: Selection, before: Selection) =>
  Object.entries(selection).flatMap(([id, values]) => {
    // Undefined differs from an empty list here: an emptied 'category' is reported only if the
    // former selection had no entry for it at all.
    const held = before[id];
    if (!values.length) return page === 'Category' && id === 'category' && !held ? actions.category! : [];
    // A range is new when either end differs: ['0', '50'] after ['0', '40']. Other filters need an
    // added value, so ['a'] after ['a', 'b'] reports nothing.
    const isNew = isRange(id)
      ? String(values) !== String(held)
      : values.some((value) => !held?.includes(value));
    return (isNew && actions[id]) || [];
  });

export function reportFilters(
  page: ListingPage,
  patient: Profile | undefined,
  selection: Selection,
  before: Selection,
) {
  for (const action of filterActions(page.name, selection, before))
    postpharmacyListingPageActionEvent(page, patient, action);
}
