/*
 * Translates the catalogue's answers into the form that a listing uses, and a selection back into
 * the catalogue's filters. A category page becomes products, sortings, filter groups, a banner and
 * subcategories; a plain list of products becomes an answer with nothing to sort or filter.
 * Recommendations are first given the form of catalogue products, which the same conversion
 * accepts.
 */
import type { CategoryFilters } from '@/api/pharmacy';
import type { CatalogueProduct, CategoryPage } from '@/common/pharmacyTypes';
import type { GET_RECOMMENDED_PRODUCTS_LIST } from '@/graphql/documents/pharmacy/discovery';
import type { ResultOf } from '@/graphql/graphql';
import { productOfCatalogue } from '../productCards/model';
import { chosenIn, isRange, withoutInternal, type FilterGroup, type Selection } from './filter/model';
import type { ListingAnswer } from './useListing';

export type CategoryPart = { title: string; category_id: string };

export type CategoryAnswer = ListingAnswer & { banner?: string; parts: CategoryPart[] };

/**
 * Its arrays are shared by the answers that spread it, so they must not be changed in place.
 */
export const nothingFound: CategoryAnswer = {
  products: [],
  total: 0,
  sortings: [],
  groups: [],
  parts: [],
};

export const ofProducts = (products: readonly CatalogueProduct[]): CategoryAnswer => ({
  ...nothingFound,
  products: products.map(productOfCatalogue),
  total: products.length,
});

type Filter = CategoryPage['filters'][number];

const titles: Record<string, string | undefined> = {
  price: 'Price',
  discount_percentage: 'Discount',
  brand: 'Brand',
};

export const groupOf = ({ attribute, name, select_type: type, values }: Filter): FilterGroup => ({
  id: attribute,
  title: titles[attribute] ?? name,
  isMulti: type === 'multi',
  values: values.map(({ id, name: value, child }) => ({
    id,
    name: value,
    parts: child?.map((part) => ({ id: part.category_id, name: part.title })),
  })),
});

/**
 * The category tree is left out here because groupsOf adds it again as the last group, without its
 * internal values.
 */
const notOffered = ['color', '__categories', 'product_brand'];

export function groupsOf(filters: readonly Filter[]): FilterGroup[] {
  const tree = filters.find(({ attribute, values }) => attribute === '__categories' && values.length);
  return [
    ...filters.filter(({ attribute }) => !notOffered.includes(attribute)).map(groupOf),
    ...(tree ? [groupOf({ ...tree, values: withoutInternal(tree.values) })] : []),
  ];
}

/**
 * The ending must be in lower case and come last: "a.png" passes, while "a.PNG", "a.png?w=1" and
 * null do not.
 */
const isPicture = (address?: string | null) => /\.(jpg|png|jpeg)$/.test(address ?? '');

export function answerOf({
  products,
  count,
  design,
  filters,
  sort_by: sortings,
}: CategoryPage): CategoryAnswer {
  const banner = design?.[0]?.mobile_banner_image;
  return {
    products: (products ?? []).map(productOfCatalogue),
    total: count ?? 0,
    sortings,
    groups: groupsOf(filters),
    banner: isPicture(banner) ? banner! : undefined,
    parts: filters
      .filter(({ name }) => name === 'Category')
      .flatMap(({ values }) => values.flatMap(({ child }) => child ?? [])),
  };
}

/** The filters in the form that the catalogue takes: a list for several values and ranges, else one value. */
export const filtersOf = (selection: Selection, groups: readonly FilterGroup[]) =>
  Object.fromEntries(
    Object.entries(chosenIn(selection)).map(([id, values]) => {
      // With the values ['a'], a group that is multi sends ['a'] and another sends 'a'. An id
      // without a group counts as single unless it is a range. The first value is taken unchecked,
      // so chosenIn must not return empty lists.
      const isList = isRange(id) || groups.find((group) => group.id === id)?.isMulti;
      return [id, isList ? [...values] : values[0]!];
    }),
  ) as CategoryFilters;

type Recommended = NonNullable<
  NonNullable<
    ResultOf<typeof GET_RECOMMENDED_PRODUCTS_LIST>['getRecommendedProductsList']
  >['recommendedProducts']
>[number];

function typeOf(category: string) {
  // Tested first, so a name with both words counts as PHARMA.
  if (category.includes('pharma')) return 'PHARMA';
  return category.includes('fmcg') ? 'FMCG' : 'PL';
}

/** What is recommended to a patient, as the catalogue would describe it. */
export const recommendedProducts = (list: readonly Recommended[]) =>
  list.flatMap((one): CatalogueProduct[] => {
    // Case is ignored; a missing entry or status drops the product.
    if (one?.status?.toLowerCase() !== 'enabled') return [];
    // Both are compared as numbers, so a price of 100 with a special price of "100.0" counts as no
    // reduction and gives ''. A special price of 80 is kept as it came.
    const { productPrice: price, productSpecialPrice: special } = one;
    return [
      {
        id: 0,
        sku: one.productSku ?? '',
        name: one.productName ?? '',
        image: one.productImage ?? '',
        price: Number(price),
        special_price: Number(special) === Number(price) ? '' : special,
        is_in_stock: 1,
        is_prescription_required: one.isPrescriptionNeeded,
        type_id: typeOf(one.categoryName?.toLowerCase() ?? ''),
        mou: one.mou,
        sell_online: 1,
        url_key: one.urlKey,
        MaxOrderQty: one.MaxOrderQty ?? 0,
      },
    ];
  });
