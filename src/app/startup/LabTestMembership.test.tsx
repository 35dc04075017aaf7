/*
 * Mounts the component beside a hook that reads the same lab-test cart, then changes the store and
 * the cart in turn and looks at what the cart says of membership and prices.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppCommonDataProvider } from '@/providers/AppCommonData';
import { AuthProvider } from '@/providers/Auth';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { setIsOrvanaSubscription, setOrvanaSubscriptionId } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { LabTestMembership } from './LabTestMembership';

/**
 * `LabTestMembership` has to stand inside the cart's provider, or it would not write to the cart
 * that the hook reads.
 */
const Providers = ({ children }: PropsWithChildren) => (
  <AppCommonDataProvider>
    <AuthProvider>
      <DiagnosticsCartProvider>
        <LabTestMembership />
        {children}
      </DiagnosticsCartProvider>
    </AuthProvider>
  </AppCommonDataProvider>
);

test('lab tests cost less for members, not for whoever has a plan in the cart', async () => {
  const { result } = await renderHook(useDiagnosticsCart, { wrapper: Providers });
  await act(() => store.dispatch(setIsOrvanaSubscription(true)));
  // The flag alone makes no member: that takes the subscription id, which is set further down.
  expect(result.current.isDiagnosticOrvanaSubscription).toBe(false);
  await act(() => {
    result.current.setIsOrvanaAddedToCart(true);
    result.current.setSelectedOrvanaPlan({ subPlanId: 'orvana-3' });
  });
  // A plan in the cart brings the member prices at once, yet the user is no member until it is
  // held.
  expect(result.current).toMatchObject({ isDiagnosticOrvanaSubscription: false, paysMemberPrices: true });
  await act(() => store.dispatch(setOrvanaSubscriptionId('S')));
  expect(result.current.isDiagnosticOrvanaSubscription).toBe(true);
  // The plan leaves the cart: a member must not buy a second membership.
  expect(result.current).toMatchObject({ isOrvanaAddedToCart: false, selectedOrvanaPlan: undefined });
});
