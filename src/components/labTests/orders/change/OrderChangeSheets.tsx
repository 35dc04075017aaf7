import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { countOf } from '@/helpers/text';
import { CancelReasons } from './CancelReasons';
import { ChangedVisit } from './ChangedVisit';
import { ChangeOptions } from './ChangeOptions';
import { ChangeSheet } from './ChangeSheet';
import { LinkedOrders } from './LinkedOrders';
import { LoadedReasons } from './LoadedReasons';
import { NewVisitTime } from './NewVisitTime';
import { RescheduleReasons } from './RescheduleReasons';
import { RetentionOffer } from './RetentionOffer';
import type { OrderChange } from './useOrderChange';

const titles = {
  options: diagnosticsOrders.whatWudLikeText,
  retention: diagnosticsOrders.promoteCashbackHeading,
  cancelReasons: diagnosticsOrders.reasonForCancellationText,
  rescheduleReasons: diagnosticsOrders.reasonForReschedulingText,
};

/** What is asked before an order is cancelled or its visit moved, one after the other. */
export function OrderChangeSheets({ change }: { change: OrderChange }) {
  const { open, reasons, close } = change;
  if (!open) return null;
  const { order, step, reason, comment, linkedOrders } = open;
  if (step === 'slots')
    return (
      <NewVisitTime
        order={order}
        onClose={close}
        onChoose={(day, slot) => change.move(order, day, slot, { reason, comment })}
      />
    );
  const others = countOf(linkedOrders.length, 'order');
  const title = step === 'linkedOrders' ? `${others} will be Rescheduled` : titles[step];
  return (
    <ChangeSheet title={title} isWarning={step === 'linkedOrders'} isWaiting={open.isWaiting} onClose={close}>
      {step !== 'linkedOrders' && <ChangedVisit order={order} />}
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
          onBack={() => change.go({ step: 'options' })}
        />
      )}
      {step === 'linkedOrders' && (
        <LinkedOrders orders={linkedOrders} onContinue={() => change.moveOn(reason)} />
      )}
      {step === 'rescheduleReasons' && (
        <LoadedReasons reasons={reasons}>
          {({ toReschedule }) => <RescheduleReasons reasons={toReschedule} onChoose={change.moveOn} />}
        </LoadedReasons>
      )}
      {step === 'cancelReasons' && (
        <LoadedReasons reasons={reasons}>
          {({ toCancel }) => (
            <CancelReasons
              order={order}
              reasons={toCancel}
              onCancel={(cancellation) => change.cancel(order, cancellation)}
              onWayOut={(way, cancelReason) => change.takeWayOut(order, way, cancelReason)}
            />
          )}
        </LoadedReasons>
      )}
    </ChangeSheet>
  );
}
