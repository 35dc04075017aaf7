import { AppRoutes } from '@/common/routes';
import { getBuyAgainProducts } from '@/graphql/calls/pharmacy';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { usePatientLoad } from './usePatientLoad';

/** Loads what the user ordered before into the store. Returns whether it is still loading. */
export function useBuyAgainLoad() {
  const { state } = usePatientLoad(
    `${AppRoutes.Medicine}_fetchBuyAgainProducts`,
    getBuyAgainProducts,
    (products) => store.dispatch(pharmacyHomepageActions.setBuyAgainProducts(products)),
  );
  return state === 'loading';
}
