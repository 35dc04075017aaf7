/*
 * Turns the operator's homepage data into what the page draws. `sectionsOf` merges the operator's
 * layout with the page's own sections into one ordered list, and `contentOf` finds out from its
 * shape what a section's data holds.
 */
import type { CatalogueProduct, CategoryTile, HomeWidgets } from '@/common/pharmacyTypes';
import { isProductInStock } from '@/helpers/pharmacy/items';

export type Section = NonNullable<HomeWidgets['metadata']>[number];
export type Deal = { image_url: string; category_id: string };

const own = (section_key: string, section_position: number): Section => ({
  section_key,
  section_name: '',
  section_position,
  visible: true,
});

/** Sections that show whatever the operator's layout says, and draw their own headings. */
const ownSections = [
  own('order_medicine_via_prescription', 0),
  own('my_banners', 2),
  own('ask_velora', 2),
  own('renderReferralBanner', 3),
  own('orvana_membership', 4),
  own('whatsappRedirectionBanner', 9),
];

/**
 * "10" gives 10, while an empty or missing position gives NaN and is put last. Infinity would not
 * do as the last place: two such sections would subtract to NaN, whereas equal finite numbers give
 * 0 and keep their order.
 */
const placeOf = ({ section_position: position }: Section) => {
  const place = Number.parseFloat(String(position));
  return Number.isNaN(place) ? Number.MAX_SAFE_INTEGER : place;
};

/** The sections from top to bottom; at the same place the operator's come first. */
export const sectionsOf = (widgets: HomeWidgets | null) =>
  [...(widgets?.metadata ?? []), ...ownSections]
    .filter((section) => section?.visible)
    .toSorted((one, other) => placeOf(one) - placeOf(other));

const MOST_PRODUCTS = 9;

type Content =
  | { kind: 'products'; products: CatalogueProduct[]; categoryId?: string }
  | { kind: 'categories'; categories: CategoryTile[] }
  | { kind: 'deals'; deals: Deal[] };

/** What a section without a design of its own shows. */
export function contentOf(widgets: HomeWidgets | null, key: string): Content {
  const given = widgets?.[key] as HomeWidgets['hot_sellers'] | (CategoryTile | Deal)[] | undefined;
  if (Array.isArray(given)) {
    const [first] = given;
    // The first entry decides for the whole list: with a title it holds categories, with an empty
    // one or none it holds deals. An empty list counts as deals.
    return first && 'title' in first && first.title
      ? { kind: 'categories', categories: given as CategoryTile[] }
      : { kind: 'deals', deals: given as Deal[] };
  }
  if (!given?.products) return { kind: 'deals', deals: [] };
  // Filtered before it is cut, so products out of stock do not use up any of the nine places.
  const products = given.products.filter(isProductInStock).slice(0, MOST_PRODUCTS);
  return { kind: 'products', products, categoryId: given.category_id };
}
