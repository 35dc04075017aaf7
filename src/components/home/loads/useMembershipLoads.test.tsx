/*
 * Runs the real membership hook in a small component while two operations have no connection, then
 * lets them through. It checks that a failed load is recorded as unknown rather than as no
 * membership, and that the repeat happens by itself.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';
import { Text } from '@/components/ui/Text';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { store } from '@/store/store';
import { disturb, showTo } from '../../../../jest/showScreen';
import { useMembershipLoads } from './useMembershipLoads';

function Loads() {
  const { isOrvanaMember, loadActiveSubscriptions, loadSubscriptionsWithBenefits } = useMembershipLoads();
  const load = useEffectEvent(() => {
    void loadActiveSubscriptions();
    void loadSubscriptionsWithBenefits();
  });
  useEffect(() => load(), []);
  return <Text>{`Member: ${isOrvanaMember}`}</Text>;
}
const Screen = () => (
  <ConsultDataProvider>
    <Loads />
  </ConsultDataProvider>
);

test('the membership is asked for again when the network fails at first', async () => {
  const membership = () => store.getState().orvanaMembership;
  const reconnect = ['GetSubscriptionsOfUserByStatus', 'GetAllUserSubscriptionsWithPlanBenefitsV2'].map(
    (operation) => disturb(operation, 'noConnection'),
  );
  await showTo('9805190005', Screen);
  await waitFor(() => expect(membership().isMembershipUnknown).toBe(true));
  // The initial empty string is still there: a failure must not set an answer.
  screen.getByText('Member: ');
  // Ends both disturbances. The component loads only on mount, so the next attempt comes from the
  // timer in useMissingLoads.
  for (const one of reconnect) one();
  await screen.findByText('Member: yes');
  expect(membership()).toMatchObject({ isMembershipUnknown: false, isOrvanaSubscription: true });
});
