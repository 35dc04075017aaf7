import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { failures } from '@/config/strings/failures';
import { general } from '@/config/strings/general';
import { getBuyAgainProducts } from '@/graphql/calls/pharmacy';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { productOfCatalogue, type Product } from '../productCards/model';

const LIMIT = 30_000;

type List = { status: 'loading' | 'failed' | 'shown'; products: Product[] };

/** What the user has ordered before. */
export function useBuyAgainProducts() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { showVelAlert } = useUIElements();
  const loads = useNewestWins();
  const [list, setList] = useState<List>({ status: 'loading', products: [] });

  async function ask() {
    const products = await within(LIMIT, getBuyAgainProducts(client), 'Fetching earlier products');
    return products.filter(({ sku }) => sku).map(productOfCatalogue);
  }

  function load() {
    loads.run(ask, {
      onAnswer(products) {
        setList({ status: 'shown', products });
        if (!products.length) showVelAlert({ title: common.uhOh, description: general.sorryNoProductsHere });
      },
      onFailure(error) {
        void CommonBugFender('MedicineBuyAgain_fetchProducts', error);
        setList({ status: 'failed', products: [] });
        showVelAlert({ title: common.uhOh, description: failures.genericError });
      },
    });
  }

  const start = useEffectEvent(() => {
    if (patientId && !list.products.length) load();
  });
  useEffect(() => start(), [patientId]);

  return {
    ...list,
    loadAgain() {
      setList({ status: 'loading', products: [] });
      load();
    },
  };
}
