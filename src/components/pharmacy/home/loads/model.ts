import type { CatalogueProduct } from '@/common/pharmacyTypes';
import type { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { recommendedProducts } from '../../listing/category';

type Answer = ReturnType<typeof pharmacyHomepageSelector>['medicineHomePageApiResponse'];

const types = ['PHARMA', 'FMCG', 'PL'];
const typeOf = (text?: string | null) =>
  types.find((type) => (text ?? '').toUpperCase().includes(type)) ?? '';

/** With fewer products than this the row does not show. */
const FEWEST = 5;

/** What is recommended to the patient, as the catalogue would describe it. */
export function recommendedIn({ getRecommendedProductsList: list }: Answer): CatalogueProduct[] {
  const products = (list?.recommendedProducts ?? []).flatMap((one) =>
    recommendedProducts([one]).map((product) => ({ ...product, type_id: typeOf(one?.type_id) })),
  );
  return products.length < FEWEST ? [] : products;
}
