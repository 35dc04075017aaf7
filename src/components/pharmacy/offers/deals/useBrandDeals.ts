import { useEffect, useEffectEvent, useState } from 'react';
import { getSpecialOffersPageBrandsProducts } from '@/api/pharmacy';
import type { CatalogueProduct, OfferBrand } from '@/common/pharmacyTypes';
import { within } from '@/common/within';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useNewestWins } from '@/helpers/newestWins';
import { FETCH_FAILED } from '../texts';
import { brandsInOrder, discountRange } from './model';

const LIMIT = 15_000;
const FIRST_RANGE = { min: 10, max: 100 };

/** The brands on offer, and what the selected one sells at a discount. */
export function useBrandDeals(given: readonly OfferBrand[]) {
  const { showVelAlert } = useUIElements();
  const loads = useNewestWins();
  const brands = brandsInOrder(given);
  const [selected, setSelected] = useState(brands[0]?.id);
  const [products, setProducts] = useState<CatalogueProduct[]>([]);
  const [status, setStatus] = useState<'loading' | 'failed' | 'shown'>('loading');

  function load(key: string, range: typeof FIRST_RANGE) {
    const request = () =>
      within(LIMIT, getSpecialOffersPageBrandsProducts(key, range), 'Loading the deals of a brand');
    loads.run(request, {
      onAnswer({ data }) {
        setProducts(data.products ?? []);
        setStatus('shown');
      },
      onFailure() {
        // Those of another brand must not stand below this one.
        setProducts([]);
        setStatus('failed');
        showVelAlert({ title: common.uhOh, description: FETCH_FAILED });
      },
    });
  }
  const begin = useEffectEvent(() => brands[0] && load(brands[0].url_key, FIRST_RANGE));
  useEffect(() => void begin(), []);

  return {
    brands,
    selected,
    products,
    isLoading: status === 'loading',
    select({ id, url_key: key, discount }: OfferBrand) {
      if (id === selected && status !== 'failed') return;
      setSelected(id);
      setStatus('loading');
      load(key, discountRange(discount));
    },
  };
}
