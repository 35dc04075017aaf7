/*
 * Renders the one step at which the change of an order stands. The state lies in `change`: the
 * steps only call its methods, and the next render shows whatever `open.step` says then. A move
 * can pass through the linked orders and the reasons to the slots, a cancellation through the
 * retention offer to its reasons.
 */
import { useWindowDimensions, type ViewStyle } from 'react-native';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { CancelReasons } from './CancelReasons';
import { ChangeOptions } from './ChangeOptions';
import { ChangeSheet } from './ChangeSheet';
import { LinkedOrders } from './LinkedOrders';
import { NewVisitTime } from './NewVisitTime';
import { RescheduleReasons } from './RescheduleReasons';
import { RetentionOffer } from './RetentionOffer';
import type { OrderChange } from './useOrderChange';

/**
 * The linked orders are missing because their title holds a count, and the slots because the
 * picker has its own heading.
 */
const titles = {
  options: diagnosticsOrders.whatWudLikeText,
  retention: diagnosticsOrders.promoteCashbackHeading,
  cancelReasons: diagnosticsOrders.reasonForCancellationText,
  rescheduleReasons: diagnosticsOrders.reasonForReschedulingText,
};

/** What is asked before an order is cancelled or its visit moved, one after the other. */
export function OrderChangeSheets({ change }: { change: OrderChange }) {
  const { open, reasons, close } = change;
  const { height } = useWindowDimensions();
  // Must stay below the hooks, which have to run on every render, open or not.
  if (!open) return null;
  // `reason` is already set when a move began as a way out of cancelling; continuing from the
  // linked orders then leads straight to the slots.
  const { order, step, reason, linkedOrders } = open;
  // The picker is an overlay itself, so it is returned without a `ChangeSheet` around it.
  if (step === 'slots')
    return (
      <NewVisitTime
        order={order}
        onClose={close}
        onChoose={(day, slot) => change.move(order, day, slot, reason ?? '')}
      />
    );
  // In a window 800 high the reasons for cancelling take a fixed 500, so the sheet keeps its size
  // as rows open, and the linked orders at most 533.
  const heights: Partial<Record<typeof step, ViewStyle>> = {
    cancelReasons: { height: height / 1.6 },
    linkedOrders: { maxHeight: height / 1.5 },
  };
  // Only these steps need the loaded reasons; without an answer their lists are empty, so the
  // spinner has to show that more is coming.
  const asksReason = step === 'rescheduleReasons' || step === 'cancelReasons';
  return (
    <ChangeSheet
      title={step === 'linkedOrders' ? `${linkedOrders.length} orders will be Rescheduled` : titles[step]}
      isWarning={step === 'linkedOrders'}
      isWaiting={open.isWaiting || (asksReason && reasons.state === 'loading')}
      style={heights[step]}
      onClose={close}
    >
      {step === 'options' && (
        <ChangeOptions
          order={order}
          isCancelling={open.isCancelling}
          onChoose={(isCancelling) => change.go({ isCancelling })}
          onReschedule={() => change.startMove(order)}
          onCancel={() => change.startCancel(order)}
        />
      )}
      {step === 'retention' && (
        <RetentionOffer
          onCancel={() => change.go({ step: 'cancelReasons' })}
          onBack={() => {
            reasons.load();
            // Only the step is named, and the row for cancelling is still open when the options
            // return.
            change.go({ step: 'options' });
          }}
        />
      )}
      {step === 'linkedOrders' && (
        <LinkedOrders orders={linkedOrders} onContinue={() => change.moveOn(reason)} />
      )}
      {step === 'rescheduleReasons' && (
        <RescheduleReasons reasons={reasons.answer?.toReschedule ?? []} onChoose={change.moveOn} />
      )}
      {step === 'cancelReasons' && (
        <CancelReasons
          order={order}
          reasons={reasons.answer?.toCancel ?? []}
          onCancel={(cancellation) => change.cancel(order, cancellation)}
          onWayOut={(way, cancelReason) => change.takeWayOut(order, way, cancelReason)}
          onRetain={(way, cancelReason) => change.retain(order, way, cancelReason)}
        />
      )}
    </ChangeSheet>
  );
}
