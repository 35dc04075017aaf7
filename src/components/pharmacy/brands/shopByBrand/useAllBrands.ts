import { getAllBrands } from '@/api/pharmacy';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { useLoad } from '@/helpers/useLoad';

export function useAllBrands() {
  const brands = useLoad('ShopByBrand_getAllBrands', async () => (await getAllBrands()).data.brands ?? []);
  useAgainOnNews(brands.state === 'failed', brands.load);
  return brands;
}
