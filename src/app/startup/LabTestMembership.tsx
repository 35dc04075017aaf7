import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';

const hasOne = () => holdsMembership(store.getState());

/**
 * Lab tests cost members less, so their cart follows the membership. A plan that lies in a cart is none yet, and
 * a member's cart holds none.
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
