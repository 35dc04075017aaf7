/*
 * Asks the back end again for the slots of the chosen slot's day, with the address, items and
 * total of the present booking, and looks for the chosen one among them. A match comes back as a
 * copy of the old slot with fresh ids and charges.
 */
import { inTime } from '@/common/inTime';
import { dayOf } from '@/helpers/days';
import { diagnosticGetCustomizedSlotsV2 } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import type { createSlotInput } from '@/helpers/labTests/lines';
import type { DiagnosticSlot } from '@/providers/diagnosticsCartValues';

/**
 * The chosen slot as it is offered for a booking that has changed since; undefined when it is not offered any
 * more. Rejects where nobody can tell.
 */
export async function findSameSlot(
  client: VeloraClient,
  { addressObject, lineItems, total, serviceabilityObj }: ReturnType<typeof createSlotInput>,
  slot: DiagnosticSlot,
): Promise<DiagnosticSlot | undefined> {
  const { slotStartTime, internalSlots } = slot;
  const day = dayOf(new Date(slot.date));
  const asked = diagnosticGetCustomizedSlotsV2(
    client,
    addressObject,
    lineItems,
    total,
    day,
    serviceabilityObj,
  );
  const { data } = await inTime(asked, 'Asking for the chosen slot');
  const offered = data.getCustomizedSlotsv2;
  if (!offered) throw new Error('The answer tells no slots');
  // The time alone is not enough: each id held before must still be offered. Ids [4, 5] match an
  // offer of [4, 5, 6] but not one of [4], and a slot without ids matches nothing.
  const same = offered.available_slots?.find((one) => {
    const held = one?.slotDetail?.internalSlots ?? [];
    const isSameTime = one?.slotDetail?.slotDisplayTime === slotStartTime;
    return isSameTime && internalSlots.length > 0 && internalSlots.every((id) => held.includes(id as string));
  });
  if (!same || !slotStartTime) return undefined;
  const isPaidSlot = Boolean(same.isPaidSlot);
  // The distance charge belongs to the whole answer, so it counts only when the matched slot is a
  // paid one.
  return {
    ...slot,
    internalSlots: same.slotDetail?.internalSlots ?? [],
    isPaidSlot,
    distanceCharges: isPaidSlot ? (offered.distanceCharges ?? 0) : 0,
  };
}
