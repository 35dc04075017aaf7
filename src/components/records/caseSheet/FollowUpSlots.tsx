import { useSlotPicker } from '@/components/shared/booking/slots/useSlotPicker';
import { payTitle } from '@/components/shared/booking/slots/payTitle';
import { SlotLayer } from '@/components/shared/booking/slots/SlotLayer';
import { useFollowUp, type FollowUpFor } from './useFollowUp';

type FollowUpSlotsProps = FollowUpFor & {
  /** The doctor charges for the follow-up. */
  isCharged?: boolean;
  onClose: () => void;
};

/** Lets the user pick the time of a follow-up. Draw it last in a view that fills the screen. */
export function FollowUpSlots({ isCharged, onClose, ...of }: FollowUpSlotsProps) {
  const { doctor } = of;
  const picker = useSlotPicker({ source: { doctorId: doctor.id, mode: 'ONLINE' }, takesFirst: true });
  const book = useFollowUp(of);
  return (
    <SlotLayer
      doctor={doctor}
      picker={picker}
      isVisit={false}
      button={isCharged ? payTitle(doctor) : 'BOOK FOLLOWUP'}
      onConfirm={() => void book(picker.slot)}
      onClose={onClose}
    />
  );
}
