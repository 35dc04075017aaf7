import { useSelector } from 'react-redux';
import { fetchRelatedProducts } from '@/api/pharmacy';
import { useLoad } from '@/helpers/useLoad';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { productOfCatalogue } from '../../productCards/model';

const none = { substitutes: [], alsoBought: [], similar: [] };

/** What can stand in for a product, what others bought with it, and what is like it. */
export function useRelatedLists(sku: string) {
  const { axdcCode } = useSelector(pharmacyHomepageSelector);
  const { answer } = useLoad(
    // Never fails.
    '',
    async () => {
      const lists = await fetchRelatedProducts(sku, axdcCode);
      return {
        substitutes: lists.substitutes.map(productOfCatalogue),
        alsoBought: lists.alsoBought.map(productOfCatalogue),
        similar: lists.similar.map(productOfCatalogue),
      };
    },
    { key: sku && `${sku} ${axdcCode}` },
  );
  return answer ?? none;
}
