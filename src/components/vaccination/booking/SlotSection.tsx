/*
 * Lets the user take one of the loaded times, with a shimmer until they are there. The field shows
 * the session name of the chosen slot, or the placeholder without one.
 */
import { renderVaccinesTimeSlotsLoaderShimmer } from '@/components/ui/shimmer/vaccination';
import { vaccineBooking } from '@/config/strings/vaccination';
import { ChooserField } from '../choosers/ChooserField';
import { VaccineSlotChooser } from '../choosers/VaccineSlotChooser';
import { ChooserCard } from './ChooserCard';
import type { VaccineBooking } from './useVaccineBooking';

/** The choice of the time. */
export function SlotSection({ choice }: { choice: VaccineBooking['choice'] }) {
  const { slots, slot, setSlot } = choice;
  if (slots.state === 'loading') return renderVaccinesTimeSlotsLoaderShimmer();
  // Covers each state but loading: without items there is no card, whether or not an answer came.
  if (!slots.items.length) return null;
  return (
    <ChooserCard title={vaccineBooking.slot_title}>
      <VaccineSlotChooser
        vaccineSlotList={slots.items}
        onVaccineSlotChoosed={(chosen) => setSlot(chosen || undefined)}
      >
        <ChooserField value={slot?.session_name} placeholder={vaccineBooking.choose_slot} />
      </VaccineSlotChooser>
    </ChooserCard>
  );
}
