/*
 * Mounts the hook while a refresh of the orders is already wanted, with "Repeat" in storage, and
 * expects the page view to be reported for a returning user.
 */
import { useEffect, useState } from 'react';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { showWidget, toldBy } from '../../../../jest/showWidget';
import { useUserType } from './useUserType';

function Home() {
  useUserType();
  return null;
}

/** The user comes from an order that was placed before the page was ever opened. */
function Ordered() {
  const { refreshMyOrders, setRefreshMyOrders } = useDiagnosticsCart();
  const [hasOrdered, setHasOrdered] = useState(false);
  useEffect(() => setRefreshMyOrders(true), [setRefreshMyOrders]);
  // Latched, because the hook sets refreshMyOrders back to false when orders arrive, and Home
  // would then be unmounted again.
  if (refreshMyOrders && !hasOrdered) setHasOrdered(true);
  return hasOrdered && <Home />;
}

test('reports a returning user also when they come from a new order', async () => {
  const mobile = '9800090014';
  const App = () => (
    <DiagnosticsCartProvider>
      <Ordered />
    </DiagnosticsCartProvider>
  );
  await showWidget(mobile, App, [], { diagnosticUserType: '"Repeat"' });
  await toldBy(mobile, 'Diagnostics_Homepage_Viewed', { 'User Type': 'Repeat' });
});
