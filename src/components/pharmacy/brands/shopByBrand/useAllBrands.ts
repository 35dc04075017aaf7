/*
 * Loads all brands, with an empty array when none are returned.
 */
import { getAllBrands } from '@/api/pharmacy';
import { useLoad } from '@/helpers/useLoad';

export const useAllBrands = () =>
  useLoad('ShopByBrand_getAllBrands', async () => (await getAllBrands()).data.brands ?? []);
