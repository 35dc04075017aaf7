/*
 * Finds the products of a listing page and the things around them: banner, category parts and
 * breadcrumb. `useListing` holds the sorting and filters and calls `ask` for each page; `ask`
 * picks the source, which is the recommendations, a category, or the products handed over. The
 * answer of a first page then passes through `tell`, which fills banner and parts. A category
 * known only by name is looked up before its products are asked for, and its id is kept in a ref
 * for the pages that follow.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { getMedicineCategoryIds, getProductsByCategoryApi } from '@/api/pharmacy';
import type { CatalogueProduct } from '@/common/pharmacyTypes';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { GET_RECOMMENDED_PRODUCTS_LIST } from '@/graphql/documents/pharmacy/discovery';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import {
  answerOf,
  filtersOf,
  groupOf,
  nothingFound,
  ofProducts,
  recommendedProducts,
  type CategoryAnswer,
  type CategoryPart,
} from './category';
import { isBrand, type Selection } from './filter/model';
import { MedicineListingEvents } from './toolbar/events';
import { useListing, type Choice } from './useListing';

export type MedicineListingParams = {
  category_id?: string;
  /** Names the category where its id is not known. */
  categoryName?: string;
  title?: string;
  /** A given list of products, shown as it is in place of a category. */
  products?: CatalogueProduct[];
  movedFrom?: string;
  dealId?: string;
  sortBy?: Choice;
  filterBy?: Selection;
  /** The categories above this one. */
  breadCrumb?: CategoryPart[];
  productPageViewedEventProps?: { SectionName?: string };
};

const RECOMMENDED = 'RECOMMENDED PRODUCTS';

/**
 * Both read the store at the moment of the call, so a request uses the current values rather than
 * those of the last render.
 */
const hubCode = () => pharmacyHomepageSelector(store.getState()).axdcCode;
const pincode = () => pharmacyCartSelector(store.getState()).cartLocationDetails?.zipcode;

/**
 * Asks for the first page without sorting or filters, so the brands do not depend on what is
 * chosen at the time. The result is undefined if no group is one of brands, and a failed request
 * is left to the caller.
 */
async function loadBrands(categoryId: string) {
  const { data } = await getProductsByCategoryApi(categoryId, 1, null, null, hubCode(), pincode());
  return data.filters.map(groupOf).find(isBrand);
}

/**
 * A category id together with `movedFrom` goes first, so even a visit from 'Deal Page' is reported
 * without its deal id if it names a category. With neither case nothing is sent.
 */
function reportView({ movedFrom, category_id: categoryId, title, dealId }: MedicineListingParams) {
  const name = { CategoryName: title?.toUpperCase() };
  if (categoryId && movedFrom)
    MedicineListingEvents.categoryPageViewed({ source: movedFrom, CategoryId: categoryId, ...name });
  else if (movedFrom === 'Deal Page')
    MedicineListingEvents.categoryPageViewed({
      source: movedFrom,
      ...name,
      'Nav Src': 'Deal Page',
      'Deal ID': dealId,
    });
}

/** Reports each `page` that opens. */
export function useReportedView(params: MedicineListingParams, page: string) {
  // An effect event sees the latest `params` without being a dependency. The effect can thus run
  // for a new `page` alone, and not for each new params object.
  const opened = useEffectEvent(() => {
    tagScreenForUxCam('Pharmacy Listing Page');
    reportView(params);
  });
  useEffect(() => opened(), [page]);
}

/** The products of a category, those recommended to the patient, or those that were handed over. */
export function useMedicineListing(params: MedicineListingParams) {
  const { categoryName, products } = params;
  const navigation = useNavigation<StackNavigation>();
  const client = useClient();
  const uhid = useCurrentPatient()?.uhid;
  const [category, setCategory] = useState({ id: params.category_id ?? '', title: params.title ?? '' });
  const [banner, setBanner] = useState<string>();
  const [parts, setParts] = useState<CategoryPart[]>([]);
  // A ref, so that later pages are asked for with the id that the first page has found.
  const foundId = useRef(category.id);

  async function findCategory(name: string) {
    try {
      const { data } = await getMedicineCategoryIds(name, 'category');
      // No id is not a failure: the ref stays empty, and `ask` falls back to the given products or
      // to nothing found.
      if (!data.category_id) return;
      // The ref must be set beside the state, because `ask` goes on in the same closure right
      // after this and would still see the old `category`.
      foundId.current = data.category_id;
      setCategory({ id: data.category_id, title: name });
    } catch (error) {
      void CommonBugFender('getCategoryIdByName', error);
      // Thrown again after logging, so that the load itself fails instead of passing for an empty
      // category.
      throw error;
    }
  }

  async function recommend(): Promise<CategoryAnswer> {
    const { data } = await client.query({
      query: GET_RECOMMENDED_PRODUCTS_LIST,
      variables: { patientUhid: uhid ?? '' },
    });
    return ofProducts(recommendedProducts(data.getRecommendedProductsList?.recommendedProducts ?? []));
  }

  // The recommendations are recognised by their exact title, and only if no id, name or product
  // list says otherwise.
  const isRecommended = !category.id && !categoryName && !products && params.title === RECOMMENDED;
  const listing = useListing<CategoryAnswer>({
    tag: isRecommended ? 'MedicineListing_getRecommendedProducts ' : '',
    failsQuietly: isRecommended,
    opening: { sorting: params.sortBy, selection: params.filterBy ?? {} },
    page: { name: 'Category', category: category.title },
    async ask({ criteria, groups }, page) {
      if (isRecommended) return recommend();
      if (!foundId.current && categoryName) await findCategory(categoryName);
      // A chosen part stands in for the whole category. With part '12' on the page of category
      // '10', '12' is asked for; without a part, '10' is.
      const id = criteria.part ?? foundId.current;
      if (!id) return products ? ofProducts(products) : nothingFound;
      // `groups` are those from which the selection was made, not the ones offered last, so the
      // later pages of a list carry the same filters.
      const filters = filtersOf(criteria.selection, groups);
      const { data } = await getProductsByCategoryApi(
        id,
        page,
        criteria.sorting?.id,
        filters,
        hubCode(),
        pincode(),
      );
      return answerOf(data);
    },
    tell(answer, page) {
      // Banner and parts are taken from first pages only, and an answer without them leaves the
      // former ones in place. Otherwise the parts could vanish once one of them is chosen.
      if (page > 1) return;
      if (answer.banner) setBanner(answer.banner);
      if (answer.parts.length) setParts(answer.parts);
    },
  });

  const { criteria, change, ...shown } = listing;
  // The selection holds a list of ids, and turning it into a string gives the bare id for a single
  // one: ['12'] becomes '12'. Two ids give '12,15', which matches no part.
  const chosenPart = String(criteria.selection.category ?? '');
  const title = category.title;
  // Uses `push`, since a crumb leads to the same route with other parameters and needs a screen of
  // its own on the stack.
  const crumbs = params.breadCrumb?.map((crumb) => ({
    title: crumb.title,
    onPress: () =>
      navigation.push(AppRoutes.MedicineListing, { category_id: crumb.category_id, title: crumb.title }),
  }));

  return {
    listing: { ...shown, criteria },
    category,
    banner,
    isRecommended,
    loadBrands,
    parts: {
      all: parts,
      chosen: chosenPart,
      /** A second tap on the chosen part leads back to the category of the page. */
      press(id: string) {
        // With '12' chosen on the page of category '10', a tap on '15' asks for '15', and a tap on
        // '12' asks for '10'. If the page was opened without an id, the part is undefined and
        // `ask` goes back to the id in the ref.
        const part = id === chosenPart ? params.category_id : id;
        const { sorting } = criteria;
        listing.list.forget();
        // Sorting is kept, but all other filters are dropped with the former part.
        change(part ? { sorting, selection: { category: [part] }, part } : { sorting, selection: {} });
      },
    },
    breadCrumb: [
      { title: 'Home', onPress: () => navigateToScreenWithEmptyStack(AppRoutes.MEDICINES) },
      ...(crumbs?.length ? crumbs : [{ title }]),
    ],
  };
}
