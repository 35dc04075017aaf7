/*
 * Loads the earlier products, turns them into list items and alerts the user when there are none
 * or the load fails.
 */
import { useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { failures } from '@/config/strings/failures';
import { general } from '@/config/strings/general';
import { getBuyAgainProducts } from '@/graphql/calls/pharmacy';
import { useClient } from '@/graphql/client/context';
import { useCurrentPatient } from '@/providers/patients';
import { useLoad } from '@/helpers/useLoad';
import { productOfCatalogue } from '../productCards/model';

/** What the user has ordered before. */
export function useBuyAgainProducts() {
  const client = useClient();
  const id = useCurrentPatient()?.id ?? '';
  // The load is keyed by this id, not by the current patient. After a switch from A to B a list of
  // three products stays under A; an empty one moves the key to B and loads again.
  const [askedAs, setAskedAs] = useState(id);
  const { showVelAlert } = useUIElements();
  const tell = (description: string) => showVelAlert({ title: common.uhOh, description });

  const products = useLoad(
    'MedicineBuyAgain_fetchProducts',
    async () => (await getBuyAgainProducts(client)).filter(({ sku }) => sku).map(productOfCatalogue),
    {
      key: askedAs,
      // Entries without a sku are dropped before this, so an answer made up of those alone counts
      // as empty.
      onAnswer: (found) => !found.length && tell(general.sorryNoProductsHere),
      onFailure: () => tell(failures.genericError),
    },
  );
  // The products are those of the whole account: only an empty list is asked for again.
  if (id !== askedAs && !products.answer?.length) setAskedAs(id);
  return products;
}
