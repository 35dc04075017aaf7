import { AppRoutes } from '@/common/routes';
import { getBuyAgainProducts } from '@/graphql/calls/pharmacy';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { usePatientLoad } from './usePatientLoad';

/** What the user ordered before, for the store. Tells whether it is still on its way. */
export function useBuyAgainLoad() {
  const { state } = usePatientLoad(
    `${AppRoutes.Medicine}_fetchBuyAgainProducts`,
    getBuyAgainProducts,
    (products) => store.dispatch(pharmacyHomepageActions.setBuyAgainProducts(products)),
  );
  return state === 'loading';
}
