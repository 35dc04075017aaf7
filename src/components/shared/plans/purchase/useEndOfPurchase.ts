import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import {
  forgetConsultationPlan,
  holdsMembership,
  setIsOrvanaSubscription,
} from '@/store/orvanaMembership/slice';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { usePlanInCart } from '../chooser/usePlanInCart';
import { resetOrvanaAddedValues } from '../labTestPlans';
import { lastOrder } from './planOrder';

const { dispatch } = store;

/**
 * Clears up after a membership that was bought by itself, waits for the bank, or was not wanted after all. Its
 * plan may also lie in other carts, where it would be charged once more.
 */
export function useEndOfPurchase() {
  const medicineCart = usePlanInCart();
  const labTestCart = useDiagnosticsCart();
  const { setIsRenew } = useAppCommonData();

  return (how: 'paid' | 'pending' | 'left') => {
    dispatch(pharmacyHomepageActions.setSubscriptionCoupon(null));
    if (how !== 'left') {
      dispatch(forgetConsultationPlan());
      if (labTestCart.isOrvanaAddedToCart) resetOrvanaAddedValues(labTestCart);
    }
    if (how === 'paid') {
      lastOrder.current = undefined;
      medicineCart.clearBought();
      setIsRenew(false);
      return;
    }
    const { orvanaPlanSelected } = store.getState().orvanaMembership;
    dispatch(setIsOrvanaSubscription(holdsMembership(store.getState())));
    if (orvanaPlanSelected) medicineCart.clear();
  };
}
