/*
 * Draws one step of the timeline: an icon and a connecting line at the side, and the title, date
 * and details beside them. A reached step gets a card and a date, one ahead gets a small oval and
 * lighter styling. The step data comes ready from stepsOf, StepContent adds what belongs to the
 * status, and children follow at the end. The position of the row is reported upwards after
 * layout, which lets the owner scroll to it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrderStatusBadge } from '@/components/shared/orders/labTests/OrderStatusBadge';
import { OrderPlacedIcon } from '@/components/ui/icons/OrderPlacedIcon';
import { OvalUpcoming } from '@/components/ui/icons/OvalUpcoming';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { DIAGNOSTIC_ORDER_FAILED_STATUS } from '@/config/tables/labTestStatuses';
import { dateFormatterDDMM } from '@/helpers/dates';
import { networkRead } from '@/helpers/days';
import type { Step, TrackedOrder } from './model';
import { ModifiedTests } from './ModifiedTests';
import { RefundLines } from './RefundLines';
import { StepContent } from './StepContent';

type TimelineStepProps = {
  step: Step;
  /** The last step that the order has reached. */
  isLatest: boolean;
  /**
   * May be absent. The step is then drawn without the fallback date and without the content that
   * needs the order.
   */
  tracked?: TrackedOrder;
  /**
   * One flag for the step: it opens the modified tests and the refund lists alike.
   */
  isOpen: boolean;
  onToggle: () => void;
  /** Called with how far this step stands below the first one. */
  onPlaced: (y: number) => void;
  children: ReactNode;
};

/**
 * Colours the title as a failure. Rejection in the lab is compared on its own, beside the statuses
 * of the table.
 */
const hasFailed = (status: string) =>
  DIAGNOSTIC_ORDER_FAILED_STATUS.includes(status) || status === 'SAMPLE_REJECTED_IN_LAB';

export function TimelineStep({ step, isLatest, tracked, isOpen, onToggle, ...props }: TimelineStepProps) {
  const { isReached, isLast, status, subStatus, title } = step;
  // `||` lets an empty date fall back to the order's creation date as well as a missing one. A
  // step ahead stays undefined and so shows no date.
  const at = isReached ? step.at || tracked?.order.createdDate : undefined;
  // Read out in place of the icon. With two reached steps and one ahead the labels are Done, Now
  // and To come. Once the final step is reached it reads Done, because nothing follows it.
  const reached = isLatest && !isLast ? 'Now' : 'Done';
  // The collector's own card says that somebody is to come.
  const hasTitle = isReached || status !== 'PHLEBO_CHECK_IN';
  // onLayout runs again whenever the row's layout changes, for example when something above it
  // unfolds, so onPlaced may be called many times. The y is measured from the parent of the row.
  return (
    <View onLayout={({ nativeEvent }) => props.onPlaced(nativeEvent.layout.y)} style={styles.row}>
      <View style={styles.side}>
        <View accessible role="img" aria-label={isReached ? reached : 'To come'}>
          {isReached ? <OrderPlacedIcon style={styles.reached} /> : <OvalUpcoming style={styles.upcoming} />}
        </View>
        {!isLast && <View style={[styles.line, !isReached && styles.lineAhead]} />}
      </View>
      <View style={[styles.body, isReached && styles.card]}>
        {hasTitle && (
          <View style={styles.head}>
            <Text style={[styles.title, !isReached && styles.ahead, hasFailed(status) && styles.failed]}>
              {title}
            </Text>
            {at && (
              <View>
                <Text style={styles.date}>{dateFormatterDDMM(networkRead(at), 'D MMM YYYY')}</Text>
                <Text style={styles.date}>{dateFormatterDDMM(networkRead(at), 'hh:mm A')}</Text>
              </View>
            )}
          </View>
        )}
        {subStatus ? (
          <>
            <OrderStatusBadge titleText={subStatus} />
            <RefundLines refunds={step.refunds} />
          </>
        ) : (
          step.modified.length > 0 && (
            <ModifiedTests modified={step.modified} isOpen={isOpen} onToggle={onToggle} />
          )
        )}
        <StepContent step={step} tracked={tracked} isOpen={isOpen} onToggle={onToggle} />
        {props.children}
      </View>
    </View>
  );
}

/**
 * Some sizes depend on each other. The oval is 12 high with margins of 8 above and below, which
 * makes 28, the height of the reached icon. The line's bottom margin of -16 cancels the top
 * padding of the next side column, so the line meets the next icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  side: { alignItems: 'center', width: 28, paddingTop: 16 },
  reached: { width: 28, height: 28 },
  upcoming: { width: 12, height: 12, marginVertical: 8 },
  line: { flex: 1, width: 4, marginBottom: -16, backgroundColor: colors.SKY_BLUE },
  lineAhead: { minHeight: 60, backgroundColor: 'rgba(0,179,142,0.3)' },
  body: { flex: 1, gap: 8, paddingHorizontal: 12, paddingVertical: 20 },
  card: { ...viewStyles.cardViewStyle, marginVertical: 8, paddingVertical: 12 },
  // On an enlarged page the date moves below the title.
  head: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  title: {
    ...fonts.IBMPlexSansMedium(14),
    flex: 1,
    minWidth: 90,
    lineHeight: 20,
    color: colors.SHERPA_BLUE,
  },
  ahead: fonts.IBMPlexSansRegular(14),
  failed: { color: colors.FAILURE_STATUS_TEXT },
  date: { ...fonts.IBMPlexSansMedium(11), lineHeight: 16, textAlign: 'right', color: colors.SHERPA_BLUE },
});
