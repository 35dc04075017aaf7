/*
 * Lists the slots of a site and day in a menu and passes the pressed one on, unless its time has
 * run out. Availability is judged by SlotRow when it is drawn, but the end time here at the press,
 * because a menu may stay open while time passes.
 */
import dayjs from 'dayjs';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { vaccineBooking } from '@/config/strings/vaccination';
import { ChooserMenu, type ChooserProps } from './ChooserMenu';
import { ChooserRow } from './ChooserRow';
import type { Slot } from './records';
import { SlotRow } from './SlotRow';

type VaccineSlotChooserProps = ChooserProps & {
  vaccineSlotList: readonly Slot[];
  /**
   * An empty text reports that the choice was taken back.
   */
  onVaccineSlotChoosed: (slot: Slot | '') => void;
};

export function VaccineSlotChooser(props: VaccineSlotChooserProps) {
  const { vaccineSlotList, onVaccineSlotChoosed, menuContainerStyle, ...chooser } = props;
  const { width } = useWindowDimensions();
  const { showVelAlert } = useUIElements();
  const size = { width: width - 80, maxHeight: 150 };

  function choose(slot: Slot) {
    // diff counts whole minutes and cuts off the rest: a slot that ends in 59 seconds gives 0 and
    // is too late, one that ends in 90 seconds gives 1 and can still be chosen. Without an end
    // time no slot is refused.
    const isOver = slot.end_date_time && dayjs(slot.end_date_time).diff(dayjs(), 'minute') < 1;
    if (!isOver) return onVaccineSlotChoosed(slot);
    return showVelAlert({
      title: 'Oops, its too late :(',
      description: 'You can not book this slot now, its too late. Please select any other slot.',
    });
  }

  return (
    <ChooserMenu
      {...chooser}
      menuContainerStyle={[size, menuContainerStyle]}
      menu={(close) => {
        // Closes after every press, also after one that was too late, so the user opens the menu
        // again to pick another slot.
        const closing = (act: () => void) => () => {
          act();
          close();
        };
        return (
          <ScrollView
            role="menu"
            aria-label={vaccineBooking.choose_slot}
            style={{ maxHeight: size.maxHeight }}
          >
            <ChooserRow
              text={vaccineBooking.choose_slot}
              isFaded
              onPress={closing(() => onVaccineSlotChoosed(''))}
            />
            {!vaccineSlotList.length && <Text style={styles.none}>{vaccineBooking.no_slots}</Text>}
            {vaccineSlotList.map((slot) => (
              <SlotRow key={slot.id} slot={slot} onPress={closing(() => choose(slot))} />
            ))}
          </ScrollView>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  none: { ...fonts.IBMPlexSansMedium(14), margin: 16, color: colors.FAILURE_TEXT },
});
