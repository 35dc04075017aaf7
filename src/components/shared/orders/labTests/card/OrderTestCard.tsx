/*
 * Draws one order as a pressable card, a stack of sections that each appear only when the order
 * calls for them. On every render the helpers of ./model turn the order into offers, a note, a
 * report note and a collector, and the sections are chosen from these and from the order's status.
 * The card keeps no state of its own; the patient, the subscription flag and the feedback come
 * from hooks. Presses go out through actions, together with the order.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { ClockIcon } from '@/components/ui/icons/ClockIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { AgentDetailsCard } from '../AgentDetailsCard';
import { PreparationNote } from '../PreparationNote';
import { ExpectCallBanner } from '../ExpectCallBanner';
import { useOrderFeedback } from '../useOrderFeedback';
import type { OrderCardActions } from './actions';
import {
  collectorOf,
  isCollectorUnrated,
  noteOf,
  offersOf,
  reportNoteOf,
  type CardContext,
  type ShownOrder,
} from './model';
import { OrderCardBody } from './OrderCardBody';
import { OrderCardRatingSection } from './OrderCardRatingSection';

/**
 * The fields of CardContext are passed as flat props and gathered again by the rest pattern below.
 * A field added there reaches noteOf by itself, while one added only here lands in the context too
 * unless it is destructured.
 */
type OrderTestCardProps = CardContext & {
  order: ShownOrder;
  actions: OrderCardActions;
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
};

/** An order of lab tests, with what can be done about it by now. */
export function OrderTestCard({ order, actions, style, ...context }: OrderTestCardProps) {
  const { isHelp } = context;
  // Held in a constant so that TypeScript still knows it is defined inside the press handlers,
  // once the condition around them has checked it.
  const { onPressRatingStar } = actions;
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  // Gates the feedback hook and the button for rating the order. The row of stars depends on
  // isCollectorUnrated instead, so it can show earlier, for example at SAMPLE_SUBMITTED.
  const isCompleted = order.orderStatus === 'ORDER_COMPLETED';
  // Hooks must run on every render, so the condition sits in the argument and not around the call.
  // The result may be undefined, which the button below treats like an empty list: it shows in
  // both cases.
  const feedback = useOrderFeedback(onPressRatingStar && isCompleted ? order : undefined);
  // Without a resampleConfig, refund and resample come out false. A lead also takes the press
  // handler off the whole card.
  const offers = offersOf(order, context.resampleConfig);
  const note = noteOf(order, context);
  // Undefined unless there is a promise or a requirement. Either can be missing from the result,
  // so each is checked on its own below.
  const report = reportNoteOf(order);
  // Present only with a one-time code and a status that shows it. After that showPhleboDetails
  // decides between the full agent card and the plain arrival text, never both.
  const collector = collectorOf(order);
  return (
    <TouchArea
      {...generateTestID('button-orderTestCard')}
      // The link to the details in it leads the same way.
      onPress={offers.isLead ? undefined : () => actions.onPressViewDetails(order)}
      style={[styles.card, style]}
    >
      {onPressRatingStar && isCollectorUnrated(order) && (
        <OrderCardRatingSection onPressRatingStar={(star) => onPressRatingStar(order, star, feedback)} />
      )}
      <OrderCardBody order={order} offers={offers} isHelp={isHelp} actions={actions} />
      {!!note && <Text style={styles.note}>{note}</Text>}
      {collector?.showPhleboDetails && (
        <AgentDetailsCard
          orderId={order.displayId ?? ''}
          phleboDetailsObject={collector}
          orderLevelStatus={order.orderStatus}
          currentPatient={patient}
          isDiagnosticOrvanaSubscription={isDiagnosticOrvanaSubscription}
          source={AppRoutes.YourOrdersTest}
          onPressCallOption={(name) => actions.onPressCallOption?.(order, name)}
        />
      )}
      {collector && !collector.showPhleboDetails && !!collector.phleboDetailsETAText && (
        <Text style={styles.note}>{collector.phleboDetailsETAText}</Text>
      )}
      {report && (
        <View style={styles.report}>
          {!!report.message && (
            <View style={styles.reportRow}>
              <ClockIcon style={styles.icon} />
              <Text {...generateTestID('breachText')} style={styles.reportText}>
                {report.message}
              </Text>
            </View>
          )}
          {!!report.requirement && <PreparationNote advice={report.requirement} />}
        </View>
      )}
      {order.orderStatus === 'NEW_LEAD' && (
        <ExpectCallBanner callbackText={AppConfig.Configuration.DIAGNOSTICS_EXECUTIVE_CALL_TEXT} />
      )}
      {onPressRatingStar && isCompleted && !feedback?.length && (
        <Touchable
          {...generateTestID('Rate your order')}
          accessibilityLabel={diagnostics.rateOrderText}
          onPress={() => onPressRatingStar(order, 0, feedback)}
          style={styles.rate}
        >
          <Text style={styles.rateText}>{diagnostics.rateOrderText}</Text>
        </Touchable>
      )}
    </TouchArea>
  );
}

/**
 * overflow stands after the spread so that it holds whatever cardViewStyle sets; it clips the
 * coloured strips to the card's outline.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, overflow: 'hidden' },
  note: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 18,
    paddingHorizontal: 16,
    paddingVertical: 10,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.TEST_CARD_BUTTOM_BG,
  },
  report: { gap: 8, paddingHorizontal: 16, paddingVertical: 10, backgroundColor: colors.TEST_CARD_BUTTOM_BG },
  reportRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 18, height: 18 },
  reportText: { ...fonts.IBMPlexSansMedium(12), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  rate: { alignItems: 'center', paddingVertical: 12, backgroundColor: colors.SHERPA_BLUE },
  rateText: { ...fonts.IBMPlexSansBold(13), color: colors.WHITE },
});
