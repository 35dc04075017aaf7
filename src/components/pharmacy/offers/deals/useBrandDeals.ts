/*
 * Keeps the chosen brand, loads its discounted products and hands both to the view. Brands are
 * sorted first, so the first choice is the one with the lowest position. A press goes through
 * select, which changes the brand and range that the request is made with; a failed load raises an
 * alert and leaves the products as they were.
 */
import { useState } from 'react';
import { getSpecialOffersPageBrandsProducts } from '@/api/pharmacy';
import type { CatalogueProduct, OfferBrand } from '@/common/pharmacyTypes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useLoad } from '@/helpers/useLoad';
import { FETCH_FAILED } from '../texts';
import { brandsInOrder, discountRange } from './model';

/** The brands on offer, and what the selected one sells at a discount. */
export function useBrandDeals(given: readonly OfferBrand[]) {
  const { showVelAlert } = useUIElements();
  const brands = brandsInOrder(given);
  // Brand and range share one state, so a request cannot pair a new brand with the old range.
  const [{ brand, range }, setChosen] = useState({ brand: brands[0], range: { min: 10, max: 100 } });
  /** Those of the last brand stay until there are others. */
  const [products, setProducts] = useState<readonly CatalogueProduct[]>([]);
  const key = brand?.url_key ?? '';
  const deals = useLoad('useBrandDeals', () => getSpecialOffersPageBrandsProducts(key, range), {
    key,
    onAnswer: ({ data }) => setProducts(data.products ?? []),
    onFailure: () => showVelAlert({ title: common.uhOh, description: FETCH_FAILED }),
  });

  return {
    brands,
    selected: brand?.id,
    products,
    isLoading: deals.state === 'loading',
    select(pressed: OfferBrand) {
      // Pressing the selected brand again changes nothing. A discount of '20-50' gives the range
      // 20 to 50.
      if (pressed.id !== brand?.id) setChosen({ brand: pressed, range: discountRange(pressed.discount) });
    },
  };
}
