import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { FailureCard } from '@/components/ui/FailureCard';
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
import { BookedTests } from './BookedTests';
import { chosenSlotTexts, type ChosenSlot } from './model';
import { SlotSection } from './SlotSection';
import { useTestSlotSelection } from './useTestSlotSelection';

const PADDING = 12;
const { confirmAddress, scheduleAppointment, checkout } = diagnosticsCartPage;

/** Where, on which day and at what time the samples are collected. */
export function TestSlotSelection() {
  const page = useTestSlotSelection();
  const { place, chosen } = page;
  const [height, setHeight] = useState(0);
  return (
    <View style={viewStyles.newContainer}>
      <Header title={scheduleAppointment} leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      <ScrollView
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={styles.fill}
        contentContainerStyle={styles.content}
      >
        {page.patients.length > 0 && <BookedTests patients={page.patients} price={page.price} />}
        <SectionName leftText={confirmAddress} isInside style={styles.heading} />
        <SlotAddressCard {...place.card} />
        {place.areAddressesMissing && (
          <FailureCard
            text="Your saved addresses could not be loaded."
            onPress={place.reloadAddresses}
            style={{ marginHorizontal: 0 }}
          />
        )}
        <SlotSection page={page} height={height - 2 * PADDING} />
      </ScrollView>
      <InfoMessage isCard={false} content={place.notice} />
      <StickyBottomComponent position={false} style={styles.bottom}>
        {chosen && <SelectedSlot chosen={chosen} />}
        <Button title={checkout} disabled={!page.canCheckOut} onPress={page.checkOut} style={styles.button} />
      </StickyBottomComponent>
    </View>
  );
}

function SelectedSlot({ chosen }: { chosen: ChosenSlot }) {
  const { day, time } = chosenSlotTexts(chosen);
  return (
    <News role="status" says={`Selected Slot: ${day}, ${time}`}>
      <Text {...generateTestID('selectedDate')} style={styles.slot}>
        {day}
      </Text>
      <Text {...generateTestID('slotStartTime')} style={styles.slot}>
        {time}
      </Text>
    </News>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 8, padding: PADDING },
  heading: { marginTop: 4 },
  slot: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  bottom: { gap: 16 },
  button: { flex: 1, width: undefined },
});
