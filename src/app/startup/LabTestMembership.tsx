import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';

const hasOne = () => holdsMembership(store.getState());

/**
 * Tells the lab-test cart whether the user is a member, who pays less, and takes a plan out of a member's cart, which
 * would be a second membership.
 */
export function LabTestMembership() {
  const { setIsDiagnosticOrvanaSubscription, ...cart } = useDiagnosticsCart();
  const hasMembership = useSyncExternalStore(store.subscribe, hasOne, hasOne);
  useEffect(
    () => setIsDiagnosticOrvanaSubscription(hasMembership),
    [hasMembership, setIsDiagnosticOrvanaSubscription],
  );
  const dropPlan = useEffectEvent(() => {
    cart.setIsOrvanaAddedToCart(false);
    cart.setSelectedOrvanaPlan(undefined);
  });
  const isBoughtTwice = hasMembership && cart.isOrvanaAddedToCart;
  useEffect(() => {
    if (isBoughtTwice) dropPlan();
  }, [isBoughtTwice]);
  return null;
}
