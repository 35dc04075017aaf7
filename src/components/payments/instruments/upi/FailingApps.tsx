/*
 * Turns the failing ones among the given apps into one outage prompt.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { PaymentMethod } from '@/components/shared/payment/types';
import { OUTAGE_STATUS } from '@/config/tables/paymentMethods';
import { OutagePrompt } from '../../pay/page/OutagePrompt';
import { failingApps } from './failing';

/** One note for all apps that fail. */
export function FailingApps({ apps, style }: { apps: PaymentMethod[]; style: StyleProp<ViewStyle> }) {
  const names = failingApps(apps);
  // The phrase is empty when no app fails, and then the styled wrapper with its margins goes too.
  if (!names) return null;
  return (
    <View style={style}>
      <OutagePrompt outageStatus={OUTAGE_STATUS.FLUCTUATE} msg={names} />
    </View>
  );
}
