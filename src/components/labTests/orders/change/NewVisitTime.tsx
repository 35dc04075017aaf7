/*
 * Opens the slot picker for the visit of an existing order, with the city, the booked time and the
 * last possible day taken from that order, and passes the chosen day and slot on.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { shownItems } from '@/components/shared/orders/labTests/order';
import { networkRead } from '@/helpers/days';
import { mostDaysAhead } from '../../slots/page/model';
import type { TestSlot } from '../../slots/picker/model';
import { TestSlotSelectionOverlay } from '../../slots/picker/TestSlotSelectionOverlay';
import { slotInputOf } from './model';

type NewVisitTimeProps = {
  order: ShownOrder;
  onClose: () => void;
  onChoose: (day: Date, slot: TestSlot) => void;
};

/** The slots to which a visit can be moved. */
export function NewVisitTime({ order, onClose, onChoose }: NewVisitTimeProps) {
  // Read once on mounting, so the first and last day stay put while the picker renders again.
  const [openedAt] = useState(() => networkRead(Date.now()).toDate());
  // The items decide how far ahead one may book: a result of 3 allows the opening day and the
  // three after it.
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
