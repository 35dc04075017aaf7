import { useSelector } from 'react-redux';
import { fetchRelatedProducts } from '@/api/pharmacy';
import { useLoad } from '@/helpers/useLoad';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { placeOfCart } from '../../places/placeOfCart';
import { productOfCatalogue } from '../../productCards/model';

const none = { substitutes: [], alsoBought: [], similar: [] };

/** What can stand in for a product where the cart goes, what others bought with it, and what is like it. */
export function useRelatedLists(sku: string) {
  const { axdcCode } = useSelector(pharmacyHomepageSelector);
  const { pincode } = useSelector(placeOfCart);
  const { answer } = useLoad(
    'ProductDetails_fetchRelatedProducts',
    async () => {
      const lists = await fetchRelatedProducts(sku, axdcCode, pincode);
      return {
        substitutes: lists.substitutes.map(productOfCatalogue).filter(({ isInStock }) => isInStock),
        alsoBought: lists.alsoBought.map(productOfCatalogue),
        similar: lists.similar.map(productOfCatalogue),
      };
    },
    { key: sku && `${sku} ${pincode}` },
  );
  return answer ?? none;
}
