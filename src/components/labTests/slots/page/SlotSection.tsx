import { StyleSheet, View } from 'react-native';
import { FailureCard } from '@/components/ui/FailureCard';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { TestSlotSelectionOverlay } from '../picker/TestSlotSelectionOverlay';
import type { SlotSelection } from './useTestSlotSelection';

const heading = 'Schedule Appointment';

/** The slots of the address, or why there are none. All of the picker can be in sight at once, in the given height. */
export function SlotSection({ page, height }: { page: SlotSelection; height: number }) {
  const { check, retry } = page.place;
  if (!page.hasItems)
    return (
      <FailureCard
        text={diagnostics.needToAddOrder}
        button="ADD TESTS"
        onPress={page.addTests}
        style={{ marginHorizontal: 0 }}
      />
    );
  if (!page.patients.length)
    return (
      <FailureCard
        text={diagnostics.needToAddPaitent}
        button="ADD PATIENTS"
        onPress={page.addPatients}
        style={{ marginHorizontal: 0 }}
      />
    );
  if (check.kind === 'failed' || (check.kind === 'served' && !check.news))
    return (
      <FailureCard text="We could not check your address." onPress={retry} style={{ marginHorizontal: 0 }} />
    );
  if (!page.picker && check.kind !== 'served')
    return (
      <View style={styles.inactive}>
        <Text {...generateTestID(heading)} style={styles.heading}>
          {heading}
        </Text>
      </View>
    );
  return (
    <>
      <SectionName leftText={heading} isInside style={styles.title} />
      {page.picker && (
        <View style={{ height }}>
          <TestSlotSelectionOverlay {...page.picker} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 4 },
  heading: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 22, color: colors.SHERPA_BLUE },
  inactive: {
    padding: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.SEPARATOR_LINE,
    opacity: 0.4,
  },
});
