import { useTellChanges } from '@/components/shared/payment/useTellChanges';
import { lengthOf, type Sale } from '@/components/shared/plans/purchase/model';
import { useClient } from '@/graphql/client/context';
import { plansOnSale } from '@/helpers/membership/membershipPlans';
import { rupees } from '@/helpers/money';
import {
  orvanaMembershipSelector,
  setDefaultOrvanaPlan,
  setOrvanaPlanSelected,
} from '@/store/orvanaMembership/slice';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';

/** Tells whether a plan still costs what the cart shows. Otherwise the user is told, and the cart shows the new price. */
export function useLatestPrice() {
  const client = useClient();
  const tellChanges = useTellChanges();

  return async ({ plan }: Sale) => {
    const plans = await plansOnSale(client);
    // Who can buy none is told why when they order.
    if (!plans.length) return true;
    const latest = plans.find(({ subPlanId }) => subPlanId === plan.subPlanId);
    const name = lengthOf(plan);
    const now = latest && rupees(latest.currentSellingPrice);
    if (!tellChanges({ [name]: rupees(plan.currentSellingPrice) }, { [name]: now })) return true;
    const { defaultOrvanaPlan } = orvanaMembershipSelector(store.getState());
    const show = defaultOrvanaPlan ? setDefaultOrvanaPlan : setOrvanaPlanSelected;
    if (latest) store.dispatch(show(latest));
    // It was good for the former price.
    store.dispatch(pharmacyHomepageActions.setSubscriptionCoupon(null));
    return false;
  };
}
