import dayjs from 'dayjs';
import { useState } from 'react';
import { mostDaysAhead } from '../../slotPage/model';
import type { TestSlot } from '../../slotPicker/model';
import { TestSlotSelectionOverlay } from '../../slotPicker/TestSlotSelectionOverlay';
import type { ShownOrder } from '../card/model';
import { shownItems } from '../order';
import { slotInputOf } from './model';

type NewVisitTimeProps = {
  order: ShownOrder;
  onClose: () => void;
  onChoose: (day: Date, slot: TestSlot) => void;
};

/** The slots to which a visit can be moved. */
export function NewVisitTime({ order, onClose, onChoose }: NewVisitTimeProps) {
  const [openedAt] = useState(() => new Date());
  const items = shownItems(order.diagnosticOrderLineItems).map(({ itemId }) => ({ id: itemId ?? '' }));
  return (
    <TestSlotSelectionOverlay
      heading="Schedule Appointment"
      isFocus
      showInOverlay
      isReschdedule
      date={openedAt}
      maxDate={dayjs(openedAt).add(mostDaysAhead(items), 'day').toDate()}
      slotInput={slotInputOf(order)}
      cityIdToPass={Number(order.cityId)}
      slotBooked={order.slotDateTimeInUTC}
      onClose={onClose}
      onSchedule={onChoose}
    />
  );
}
