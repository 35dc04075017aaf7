import { useSelector } from 'react-redux';
import { isCartOrvanaSubscribed } from '@/helpers/pharmacy/cartPrices';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

/** The cart counts as a member's: the user is one, or the cart makes them one. */
export function useIsOrvanaCart() {
  const { orvanaSubscriptionId } = useSelector(orvanaMembershipSelector);
  const { cartSubscriptionDetails: subscription } = useSelector(pharmacyCartSelector);
  return isCartOrvanaSubscribed(
    orvanaSubscriptionId,
    subscription?.userSubscriptionId,
    subscription?.subscriptionApplied,
    subscription?.orvanaAddedToCart,
  );
}
