/*
 * Lays up to three bars under the timeline: when the report comes, a payment message with its
 * button, and a button for the report. The first two are worked out from the order, the third from
 * the tracking history, so a bar can show although just one of the two has loaded. With nothing to
 * tell it renders nothing, not even the padding at the bottom.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { ClockIcon } from '@/components/ui/icons/ClockIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { diagnostics } from '@/config/strings/labTests';
import type { TrackedOrder, Tracking } from '../timeline/model';
import { paymentMessageOf, reportTimeOf } from './model';

/** What matters most about an order by now: when its report comes, its payment, the report. */
export function TrackBars({ tracked, tracking }: { tracked?: TrackedOrder; tracking?: Tracking }) {
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation<Navigation>();
  const reportTime = tracked && reportTimeOf(tracked.order);
  // Can be truthy only when `tracked` is set, which is why the payment bar may use
  // `tracked.actions` without a check.
  const toPay = tracked && paymentMessageOf(tracked.order);
  // The report of an order that cannot be read is among the health records.
  const openRecords = () => navigation.navigate(AppRoutes.HealthRecordsHome);
  // One test with a generated report is enough, even while others of the same order are still
  // under way. Without a history this is undefined, which counts as no report.
  const hasReport = tracking?.statusInclusions?.some((test) => test?.orderStatus === 'REPORT_GENERATED');
  // Has to stay below the hooks, since React needs them to run in the same order on each render.
  if (!reportTime && !toPay && !hasReport) return null;
  return (
    <View style={{ paddingBottom: bottom }}>
      {!!reportTime && (
        <View style={[styles.bar, styles.report]}>
          <ClockIcon style={styles.icon} />
          <Text style={styles.text}>{reportTime}</Text>
        </View>
      )}
      {!!toPay && (
        <View style={styles.bar}>
          <Text style={styles.text}>{toPay}</Text>
          <Button title={diagnostics.payNowText} onPress={tracked.actions.payNow} style={styles.pay} />
        </View>
      )}
      {hasReport && (
        <View style={styles.bar}>
          <Button title={diagnosticsOrders.viewReport} onPress={tracked?.actions.viewReport ?? openRecords} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 10,
    backgroundColor: colors.WHITE,
  },
  report: { backgroundColor: colors.TEST_CARD_BUTTOM_BG },
  icon: { width: 18, height: 18 },
  text: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  pay: { width: 120 },
});
