import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { failures } from '@/config/strings/failures';
import { general } from '@/config/strings/general';
import { getBuyAgainProducts } from '@/graphql/calls/pharmacy';
import { useClient } from '@/graphql/client/context';
import { useCurrentPatient } from '@/providers/patients';
import { useLoad } from '@/helpers/useLoad';
import { productOfCatalogue } from '../productCards/model';

/** What was ordered before for the selected patient. */
export function useBuyAgainProducts() {
  const client = useClient();
  const id = useCurrentPatient()?.id ?? '';
  const { showVelAlert } = useUIElements();
  const tell = (description: string) => showVelAlert({ title: common.uhOh, description });

  return useLoad(
    'MedicineBuyAgain_fetchProducts',
    async () => (await getBuyAgainProducts(client, { id })).filter(({ sku }) => sku).map(productOfCatalogue),
    {
      key: id,
      onAnswer: (products) => !products.length && tell(general.sorryNoProductsHere),
      onFailure: () => tell(failures.genericError),
    },
  );
}
