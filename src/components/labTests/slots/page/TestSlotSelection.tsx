/*
 * Lays out the page on which the address, the day and the time of the collection are chosen. All
 * state comes from `useTestSlotSelection`: the address card and the slots scroll, while the notice
 * about the place, the chosen slot and the checkout button stay below them. A tap in the picker
 * comes back through the hook as `chosen`, which brings up the line with the slot. The button
 * follows `canCheckOut` and leaves the decision to the hook.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { News } from '@/components/ui/News';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionName } from '@/components/ui/SectionName';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { generateTestID } from '@/helpers/testId';
import { SlotAddressCard } from '../../place/SlotAddressCard';
import { chosenSlotTexts, type ChosenSlot } from './model';
import { SlotSection } from './SlotSection';
import { useTestSlotSelection } from './useTestSlotSelection';

const { confirmAddress, scheduleAppointment, checkout } = diagnosticsCartPage;

/** Where, on which day and at what time the samples are collected. */
export function TestSlotSelection() {
  // Called once here and handed down, so that the slots, the notice and the button all speak of
  // the same choice; a second call in a child would have its own local state.
  const page = useTestSlotSelection();
  const { place, chosen } = page;
  return (
    <View style={viewStyles.newContainer}>
      <Header title={scheduleAppointment} leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        <SectionName leftText={confirmAddress} isInside />
        <SlotAddressCard {...place.card} />
        <SlotSection page={page} />
      </ScrollView>
      <InfoMessage isCard={false} content={place.notice} />
      {chosen && <SelectedSlot chosen={chosen} />}
      <StickyBottomComponent position={false}>
        <Button title={checkout} disabled={!page.canCheckOut} onPress={page.checkOut} />
      </StickyBottomComponent>
    </View>
  );
}

/**
 * Rendered only while a slot is chosen. The day is written like "5th Mar", and the time is made
 * from the slot's start and the length of that day's slots. The test ids sit on the inner texts,
 * so day and time can be found separately.
 */
function SelectedSlot({ chosen }: { chosen: ChosenSlot }) {
  const { day, time } = chosenSlotTexts(chosen);
  return (
    <News role="status" style={styles.selected}>
      <Text style={styles.label}>Selected Slot:</Text>
      <Text style={styles.slot}>
        <Text {...generateTestID('selectedDate')}>{day}</Text> |{' '}
        <Text {...generateTestID('slotStartTime')}>{time}</Text>
      </Text>
    </News>
  );
}

/**
 * `fill` lets the scrolling part take the height that the fixed parts leave. In `selected` the
 * label and the slot stand at opposite ends, and the slot wraps to a second line where the width
 * is too small.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 8, paddingHorizontal: 20, paddingVertical: 12 },
  selected: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: 20,
    paddingVertical: 10,
    backgroundColor: colors.GREEN_BACKGROUND,
  },
  label: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  slot: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
});
