import { StyleSheet, View } from 'react-native';
import type { PaymentMethod } from '@/components/shared/payment/types';
import { OUTAGE_STATUS } from '@/config/tables/paymentMethods';
import { OutagePrompt } from '../../pay/page/OutagePrompt';
import { failingApps } from './failing';

/** One note for all apps that fail. */
export function FailingApps({ apps }: { apps: PaymentMethod[] }) {
  const names = failingApps(apps);
  if (!names) return null;
  return (
    <View style={styles.note}>
      <OutagePrompt outageStatus={OUTAGE_STATUS.FLUCTUATE} msg={names} />
    </View>
  );
}

const styles = StyleSheet.create({ note: { paddingTop: 12, paddingHorizontal: 12 } });
