import { useEffect, useSyncExternalStore } from 'react';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { store } from '@/store/store';

const isMember = () => store.getState().orvanaMembership.orvanaSubscriptionId !== '';

/** Lab tests cost members less, so their cart follows the membership. A plan that lies in a cart is none yet. */
export function LabTestMembership() {
  const { setIsDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  const hasMembership = useSyncExternalStore(store.subscribe, isMember, isMember);
  useEffect(
    () => setIsDiagnosticOrvanaSubscription(hasMembership),
    [hasMembership, setIsDiagnosticOrvanaSubscription],
  );
  return null;
}
