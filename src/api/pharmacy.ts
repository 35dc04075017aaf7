/*
 * Turns questions about the pharmacy's catalogue into requests and hands them to `callRest`. Most
 * functions give back its reply as it comes, with the answer in `data`, and reject when it does.
 * Related products are gathered from three requests into plain lists, and a category page is
 * reshaped before it is returned. Endpoints are read from the configuration at the time of a call,
 * and nothing is kept between calls.
 */
import { AppConfig } from '@/config/AppConfig';
import type {
  CatalogueProduct,
  CategoryPage,
  CategoryTile,
  HomeWidgets,
  OfferBrand,
  PharmacyBanner,
  ProductDetails,
} from '@/common/pharmacyTypes';
import { callRest } from './rest';

/**
 * Callers may hold a code as a number or as text, or not have one yet.
 */
type Text = string | number | null | undefined;
/**
 * Null and undefined become an empty text, while 0 stays "0"; 500033 becomes "500033".
 */
const textOf = (value: Text) => String(value ?? '');

/** `hubCode` names the hub that serves the pin code. */
export const getMedicineDetailsApi = (sku: string, hubCode?: Text, pincode?: Text) =>
  callRest<{ productdp?: CatalogueProduct[] }>('POST', AppConfig.Configuration.MED_DETAIL, {
    path: '/popcsrchpdp_api.php',
    body: { params: sku, axdcCode: hubCode ?? '', pincode: pincode ?? '' },
  });

/** The page of a product, by its SKU or the key of its address. Without a product there may be a message. */
export const getMedicineDetailsApiV3 = (key: string, hubCode?: Text, pincode?: Text) => {
  // `MED_DETAIL` is the root that the older product call uses too; the configuration adds the path
  // of this version.
  const { MED_DETAIL, PDP_V3_API } = AppConfig.Configuration;
  return callRest<{ productdp?: ProductDetails[]; message?: string }>('POST', MED_DETAIL, {
    path: `/${PDP_V3_API}`,
    body: { params: key, axdcCode: hubCode ?? '', pincode: pincode ?? '' },
  });
};

/** What can stand in for a product, what others bought with it, and what is like it. Never fails. */
export async function fetchRelatedProducts(key: string, axdcCode = '') {
  const { MED_DETAIL, GET_SUBSTITUTES, PDP_CROSSELL_V1_API, PDP_SIMILAR_PRODUCTS_V1_API } =
    AppConfig.Configuration;
  // `field` names the list within the reply. A failure is caught here, for each request by itself,
  // so one lost answer leaves its own list empty and the other two intact. Without `hub` the body
  // carries only the product's key.
  const ask = (field: string, endpoint: typeof MED_DETAIL, path = '', hub = {}) =>
    callRest<Record<string, CatalogueProduct[] | undefined>>('POST', endpoint, {
      path,
      body: { params: key, ...hub },
    })
      .then(({ data }) => data[field] ?? [])
      .catch((): CatalogueProduct[] => []);
  // The requests run side by side, and the results keep this order. As `ask` turns a failure into
  // an empty list, `Promise.all` has nothing to reject with.
  const [substitutes, alsoBought, similar] = await Promise.all([
    ask('products', GET_SUBSTITUTES),
    ask('crosssell_products', MED_DETAIL, `/${PDP_CROSSELL_V1_API}`, { axdcCode }),
    ask('similar_products', MED_DETAIL, `/${PDP_SIMILAR_PRODUCTS_V1_API}`, { axdcCode }),
  ]);
  return { substitutes, alsoBought, similar };
}

/**
 * A choice as the service sends it. Screens get `value` as `id` and `label` as `name`.
 */
type RawChoice = { value?: string; label?: string };
/**
 * Only `filters` and `sort_by` differ from the page that callers receive; the other fields pass
 * through unchanged.
 */
type RawCategoryPage = Omit<CategoryPage, 'filters' | 'sort_by'> & {
  filters?: {
    attribute?: string;
    name?: string;
    select_type?: string;
    values?: (RawChoice & { child?: { title?: string; category_id?: string }[] })[];
  }[];
  sort_by?: { values?: RawChoice[] };
};

/**
 * The spread comes first, so that the reshaped `filters` and `sort_by` replace the raw ones. A
 * choice { value: 'discount', label: 'Discount' } becomes { id: 'discount', name: 'Discount' }.
 * Missing texts become empty, and a missing `sort_by` becomes an empty list. `child` stays
 * undefined where the service sends none.
 */
const categoryPageOf = (page: RawCategoryPage): CategoryPage => ({
  ...page,
  filters: (page.filters ?? [])
    // A range comes without values. What has something else in place of a list cannot be shown.
    .filter(({ values }) => Array.isArray(values ?? []))
    .map(({ attribute = '', name = '', values = [], ...filter }) => ({
      ...filter,
      attribute,
      name,
      values: values.map(({ value: id = '', label = '', child }) => ({
        id,
        name: label,
        child: child?.map(({ title = '', category_id = '' }) => ({ title, category_id })),
      })),
    })),
  sort_by: (page.sort_by?.values ?? []).map(({ value: id = '', label = '' }) => ({ id, name: label })),
});

/**
 * Chosen values under the attribute of their filter, such as { brand: 'Velora' }.
 */
export type CategoryFilters = Record<string, string | string[]>;

/**
 * Pages count from 1 and hold up to 10 products, so a caller has reached the end once `page` times
 * 10 is at least `count`.
 */
export async function getProductsByCategoryApi(
  categoryId: Text,
  page = 1,
  sortBy?: string | null,
  filters?: CategoryFilters | null,
  hubCode?: Text,
  pincode?: Text,
) {
  // The service may answer with an empty text instead of a page, hence the second type.
  const reply = await callRest<RawCategoryPage | ''>('POST', AppConfig.Configuration.PRODUCTS_BY_CATEGORY, {
    body: {
      category_id: textOf(categoryId),
      page_id: page,
      sort_by: sortBy,
      filters,
      axdcCode: textOf(hubCode),
      pincode: textOf(pincode),
      size: 10,
    },
  });
  // `||` also replaces the empty text, which `??` would let through. The caller then gets a page
  // with empty `filters` and `sort_by` and no `products`.
  return { ...reply, data: categoryPageOf(reply.data || {}) };
}

/** `level` is "category". */
export const getMedicineCategoryIds = (name: string, level: string) =>
  callRest<{ category_id?: string }>('POST', AppConfig.Configuration.GET_SKU, {
    body: { params: name, level },
  });

/**
 * Leaves out a code that is empty or missing. Passed on as undefined, it would still appear in the
 * address as "axdcCode=". With '' and '500033' only { pincode: '500033' } remains.
 */
const place = (hubCode?: string | null, pincode?: string | null) => ({
  ...(hubCode && { axdcCode: hubCode }),
  ...(pincode && { pincode }),
});

export const getMedicinePageBanners = (hubCode?: string | null, pincode?: string | null) =>
  callRest<{ banners?: PharmacyBanner[] }>('GET', AppConfig.Configuration.MEDICINE_PAGE_BANNERS, {
    query: place(hubCode, pincode),
  });

/** The sections of the pharmacy's home page, under their keys; `metadata` puts them in order. */
export const getMedicinePageWidgets = (hubCode?: string | null, pincode?: string | null) =>
  callRest<HomeWidgets>('GET', AppConfig.Configuration.MEDICINE_PAGE_WIDGETS, {
    query: place(hubCode, pincode),
  });

/**
 * `data` is the list of top categories itself; the categories below one are under `Child`, with a
 * capital letter.
 */
export const getMedicinePageCategoryTree = (hubCode?: string | null, pincode?: string | null) =>
  callRest<(CategoryTile & { Child?: CategoryTile[] })[]>(
    'GET',
    AppConfig.Configuration.MEDICINE_PAGE_CATEGORY_TREE,
    { query: place(hubCode, pincode) },
  );

export const getSpecialOffersPageCategory = () =>
  callRest<CategoryTile[]>('GET', AppConfig.Configuration.SPECIAL_OFFERS_CATEGORY);

export const getSpecialOffersPageBrands = () =>
  callRest<OfferBrand[]>('GET', AppConfig.Configuration.SPECIAL_OFFERS_BRANDS);

/**
 * The bounds are discount percentages: 45 and 50 go out as { discount_percentage: { min: 45, max:
 * 50 } }, next to the brand's `url_key` in `params`.
 */
export const getSpecialOffersPageBrandsProducts = (urlKey: string, discount: { min: number; max: number }) =>
  callRest<{ products?: CatalogueProduct[] }>(
    'POST',
    AppConfig.Configuration.SPECIAL_OFFERS_BRANDS_PRODUCTS,
    {
      body: { params: urlKey, filters: { discount_percentage: discount } },
    },
  );

/**
 * The brands lie under `brands`, unlike those with offers, where `data` is the list.
 */
export const getAllBrands = () =>
  callRest<{ brands?: CategoryTile[] }>('GET', AppConfig.Configuration.ALL_BRANDS);

/** The region of a pin code, as the stores know it. */
export const getLocationCode = (pincode: Text) =>
  callRest<{ sr_code?: string }>('POST', AppConfig.Configuration.GET_LOCATION_CODE, {
    body: { pincode: textOf(pincode) },
  });
