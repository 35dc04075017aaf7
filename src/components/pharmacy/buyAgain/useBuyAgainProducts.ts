import { getBuyAgainProducts } from '@/graphql/calls/pharmacy';
import { useClient } from '@/graphql/client/context';
import { useCurrentPatient } from '@/providers/patients';
import { useLoad } from '@/helpers/useLoad';
import { productOfCatalogue } from '../productCards/model';

/** What was ordered before for the selected patient. */
export function useBuyAgainProducts() {
  const client = useClient();
  const id = useCurrentPatient()?.id ?? '';
  return useLoad(
    'MedicineBuyAgain_fetchProducts',
    async () => (await getBuyAgainProducts(client, { id })).filter(({ sku }) => sku).map(productOfCatalogue),
    { key: id },
  );
}
