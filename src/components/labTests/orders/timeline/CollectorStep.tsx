/*
 * Tells when the collector will arrive and shows the collector's details at one step of the
 * timeline. CollectorStep chooses by progress what to show, and CollectorBlock draws the loading
 * state or the card from the same tracked order.
 */
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { StyleSheet } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { AgentDetailsCard } from '@/components/shared/orders/labTests/AgentDetailsCard';
import { slotTextsOf, type OrderDetails } from '@/components/shared/orders/labTests/order';
import { Separator } from '@/components/ui/Separator';
import { renderItemPriceShimmer } from '@/components/ui/shimmer/labTests';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnostics } from '@/config/strings/labTests';
import { networkRead } from '@/helpers/days';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { TrackedOrder } from './model';

// The Do in the format below, which gives days such as 5th, needs this plugin.
dayjs.extend(advancedFormat);

/**
 * Gives a falsy value when the time or the day is missing, so the caller shows no half-finished
 * sentence.
 */
function arrivalOf(order: OrderDetails) {
  const { time } = slotTextsOf(order);
  // The slot's own date and time goes first; the diagnostic date is used when that is missing or
  // empty.
  const day = order.slotDateTimeInUTC || order.diagnosticDate;
  return time && day && `${diagnostics.agent} will arrive on\n${networkRead(day).format('Do MMM')}, ${time}`;
}

/** When the collector comes, and who it is. */
export function CollectorStep({ tracked, isReached }: { tracked: TrackedOrder; isReached: boolean }) {
  const arrival = arrivalOf(tracked.order);
  // Before the step is reached, the arrival text and the card view are shown, even if one of them
  // turns out empty. Afterwards the details stay only while the status is PHLEBO_CHECK_IN.
  if (!isReached)
    return (
      <>
        {arrival && <Text style={styles.arrival}>{arrival}</Text>}
        <CollectorBlock tracked={tracked} showCardView />
      </>
    );
  return tracked.order.orderStatus === 'PHLEBO_CHECK_IN' && <CollectorBlock tracked={tracked} />;
}

function CollectorBlock({ tracked, showCardView }: { tracked: TrackedOrder; showCardView?: boolean }) {
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  const { order, collector } = tracked;
  // Loading is checked first, so a placeholder is shown even if a collector is already there; with
  // neither, the block is empty.
  const block = tracked.isCollectorLoading
    ? renderItemPriceShimmer()
    : collector && (
        <AgentDetailsCard
          orderId={order.displayId ?? ''}
          phleboDetailsObject={collector}
          orderLevelStatus={order.orderStatus}
          currentPatient={patient}
          isDiagnosticOrvanaSubscription={isDiagnosticOrvanaSubscription}
          source={AppRoutes.TestOrderDetails}
          showCardView={showCardView}
          onPressCallOption={tracked.actions.callCollector}
        />
      );
  // The separator depends on the block, so that no line is drawn above nothing; the card view does
  // without it.
  return (
    <>
      {block && !showCardView && <Separator />}
      {block}
    </>
  );
}

const styles = StyleSheet.create({
  arrival: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
