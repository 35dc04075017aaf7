/*
 * Turns the home widgets into an ordered list of product sections; `filter` makes a new array
 * first, so the sort leaves `metadata` untouched.
 */
import type { CatalogueProduct, HomeWidgets } from '@/common/pharmacyTypes';

type ProductSection = { sectionKey: string; title: string; products: CatalogueProduct[] };

/** The sections of the pharmacy's home that show products, in its order. */
export const productSections = (widgets: HomeWidgets | null): ProductSection[] =>
  (widgets?.metadata ?? [])
    .filter(({ visible }) => visible)
    .sort((one, other) => Number(one.section_position) - Number(other.section_position))
    .flatMap(({ section_key: sectionKey = '', section_name: title = '' }) => {
      // Products sit under the section's own key; a missing key or empty list drops the section.
      const { products } = (widgets?.[sectionKey] ?? {}) as { products?: CatalogueProduct[] };
      return products?.length ? [{ sectionKey, title, products }] : [];
    });
