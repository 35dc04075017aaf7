import { fetchRelatedProducts } from '@/api/pharmacy';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { useLoad } from '@/helpers/useLoad';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { productOfCatalogue } from '../../productCards/model';

const none = { substitutes: [], alsoBought: [], similar: [] };

/** What can stand in for a product, what others bought with it, and what is like it: asked for once it has been read. */
export function useRelatedLists(details: ProductDetails | undefined, isRead: boolean) {
  const sku = details?.sku ?? '';
  const { answer } = useLoad(
    // Never fails.
    '',
    async () => {
      const { axdcCode } = pharmacyHomepageSelector(store.getState());
      const lists = await fetchRelatedProducts(sku, axdcCode);
      return {
        substitutes: lists.substitutes.map(productOfCatalogue),
        alsoBought: lists.alsoBought.map(productOfCatalogue),
        similar: lists.similar.map(productOfCatalogue),
      };
    },
    { key: sku, params: details, isWanted: isRead },
  );
  return answer ?? none;
}
