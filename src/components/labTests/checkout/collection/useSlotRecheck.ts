import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import type { createSlotInput } from '@/helpers/labTests/lines';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { findSameSlot } from './sameSlot';

type SlotInput = ReturnType<typeof createSlotInput>;

const bookedIn = ({ lineItems }: SlotInput) =>
  lineItems.map((one) => [one.patientID, ...one.lineItems.map(({ itemId }) => itemId)].join(',')).join(';');

/** Keeps the chosen slot true to the cart: what is booked may change after the slot was offered. */
export function useSlotRecheck(slotInput: SlotInput | undefined, isFocused: boolean, onGone: () => void) {
  const client = useClient();
  const { diagnosticSlot: slot, setDiagnosticSlot } = useDiagnosticsCart();
  const checks = useNewestWins();
  const [isChecking, setIsChecking] = useState(false);
  const booked = slotInput?.lineItems.length ? bookedIn(slotInput) : undefined;
  /** The booking for which the slot was offered. A screen that changes the booking may bring another slot. */
  const offered = useRef({ slot, booked });

  const check = useEffectEvent(() => {
    const isNewSlot = slot !== offered.current.slot;
    if (!slot || !slotInput || isNewSlot || booked === offered.current.booked) {
      offered.current = { slot, booked };
      return;
    }
    setIsChecking(true);
    checks.run(() => findSameSlot(client, slotInput, slot), {
      onAnswer(same) {
        setIsChecking(false);
        offered.current = { slot: same, booked };
        if (same) setDiagnosticSlot(same);
        else onGone();
      },
      // If the slot has gone meanwhile the back end refuses the booking.
      onFailure(error) {
        setIsChecking(false);
        void CommonBugFender('ReviewOrder_fetchSlots', error);
      },
    });
  });
  useEffect(() => {
    if (isFocused && booked) check();
  }, [isFocused, booked]);

  return isChecking;
}
