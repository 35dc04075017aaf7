import { useSelector } from 'react-redux';
import { useFetchHealthCredits } from '@/components/shared/payment/customer/useFetchHealthCredits';
import { paymentOf } from '@/helpers/pharmacy/cartPrices';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

/** What the cart costs, and which part of it health credits pay: the same wherever the cart is shown. */
export function useCartPayment() {
  const { serverCartAmount, isHCPreferred } = useSelector(pharmacyCartSelector);
  const { healthCredits } = useFetchHealthCredits('pharma', { isLive: true });
  const estimatedAmount = serverCartAmount?.estimatedAmount ?? 0;
  return {
    healthCredits,
    ...paymentOf(estimatedAmount, healthCredits, isHCPreferred),
    /** Nothing is left for the payment page. */
    isCoveredByCredits: isHCPreferred && healthCredits >= estimatedAmount,
  };
}
