import { useEffect, useState } from 'react';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

/**
 * A change of an order or a second sample ends with the page that began it, whichever way that page goes. The user's
 * own cart comes back then.
 */
export function useEndOfSideBooking() {
  const { sideBooking, endSideBooking } = useDiagnosticsCart();
  const [begun] = useState(sideBooking);
  useEffect(() => () => (begun ? endSideBooking(begun) : undefined), [begun, endSideBooking]);
}
