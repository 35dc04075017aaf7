import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { View } from 'react-native';
import { viewStyles } from '@/components/ui/theme';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { MockPaymentStatusSelectionContainer } from './MockPaymentStatusSelectionContainer';
import { createMockTransactionStatus, type SimulatedOutcome } from './processes';

export type MockPaymentStatusSelectionScreenParams = {
  txnID: string;
  /** Goes on as if the payment kit had told the outcome. */
  emulateMockPaymentStatus: (outcome: SimulatedOutcome) => void;
};

/** Where a tester decides how a payment ends that no bank takes part in. */
export function MockPaymentStatusSelectionScreen() {
  const { txnID, emulateMockPaymentStatus } =
    useRoute<RouteProp<{ Screen: MockPaymentStatusSelectionScreenParams }>>().params;
  const navigation = useNavigation();
  const client = useClient();
  const { setLoading, showVelAlert } = useUIElements();

  // The loader takes every touch until the outcome is recorded.
  async function record(status: SimulatedOutcome) {
    setLoading(true);
    try {
      await createMockTransactionStatus(client, { status, txn_id: txnID });
    } catch {
      setLoading(false);
      showVelAlert({ title: general.genericErrorTitle, description: general.genericError });
      return;
    }
    setLoading(false);
    navigation.goBack();
    emulateMockPaymentStatus(status);
  }

  return (
    <View style={viewStyles.newContainer}>
      <MockPaymentStatusSelectionContainer onPressStatus={(status) => void record(status)} />
    </View>
  );
}
