/*
 * Draws the steps of an order and hangs the test statuses under one of them. The steps come from
 * the tracking data, while the view, owned by the caller, knows which rows are open and where the
 * latest step lies.
 */
import { StyleSheet, View } from 'react-native';
import { stepOfTests, stepsOf, type TrackedOrder, type Tracking } from './model';
import { TestStatuses } from './TestStatuses';
import { TimelineStep } from './TimelineStep';
import type { TimelineView } from './useTimelineView';

type OrderTimelineProps = { tracking: Tracking; tracked?: TrackedOrder; view: TimelineView };

/** An order from booking to report. */
export function OrderTimeline({ tracking, tracked, view }: OrderTimelineProps) {
  const steps = stepsOf(tracking);
  // The last reached step, or undefined if none is; comparing by identity below works because both
  // come from the same array.
  const latest = steps.findLast(({ isReached }) => isReached);
  // Test statuses appear under the step with this status, once it has been reached.
  const testsAt = stepOfTests(tracking);
  return (
    <View style={styles.list}>
      {steps.map((step) => (
        <TimelineStep
          key={step.position}
          step={step}
          isLatest={step === latest}
          tracked={tracked}
          isOpen={view.openRows.includes(step.position)}
          onToggle={() => view.toggleRow(step.position)}
          onPlaced={(y) => step === latest && view.placeLatest(y)}
        >
          {step.isReached && step.status === testsAt && (
            <TestStatuses tracking={tracking} stepStatus={step.status} view={view} />
          )}
        </TimelineStep>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 20, paddingBottom: 60 } });
