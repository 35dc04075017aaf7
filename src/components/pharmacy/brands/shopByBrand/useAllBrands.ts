import { useEffect, useEffectEvent, useState } from 'react';
import { getAllBrands } from '@/api/pharmacy';
import type { CategoryTile } from '@/common/pharmacyTypes';
import { within } from '@/common/within';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';

const LIMIT = 15_000;

export function useAllBrands() {
  const loads = useNewestWins();
  const [status, setStatus] = useState<'loading' | 'failed' | 'shown'>('loading');
  const [brands, setBrands] = useState<CategoryTile[]>([]);

  const load = () =>
    loads.run(() => within(LIMIT, getAllBrands(), 'Loading the brands'), {
      onAnswer({ data }) {
        setBrands(data.brands ?? []);
        setStatus('shown');
      },
      onFailure(error) {
        void CommonBugFender('ShopByBrand_getAllBrands', error);
        setStatus('failed');
      },
    });
  const open = useEffectEvent(load);
  useEffect(() => open(), []);

  return {
    status,
    brands,
    retry() {
      setStatus('loading');
      load();
    },
  };
}
