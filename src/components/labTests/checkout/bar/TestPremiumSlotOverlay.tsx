/*
 * Asks the user to confirm a slot in a sheet that shows the appointment and any extra charge. It
 * has two ways out: going back to pick another slot, or agreeing. It has no prop for being open
 * and changes nothing itself, so the parent must remove it after either answer.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { PremiumIcon } from '@/components/ui/icons/PremiumIcon';
import { Sheet } from '@/components/ui/Sheet';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { dateFormatterDDMM } from '@/helpers/dates';
import { addSlotDuration } from '@/helpers/slots';
import { generateTestID } from '@/helpers/testId';
import type { DiagnosticSlot } from '@/providers/diagnosticsCartValues';

type TestPremiumSlotOverlayProps = {
  /**
   * Shown as the title and also given to the sheet as its name.
   */
  heading: string;
  /**
   * Any part may be missing, and the sheet then leaves out what it cannot tell while heading and
   * buttons remain.
   */
  slotDetails?: Partial<Pick<DiagnosticSlot, 'selectedDate' | 'slotStartTime' | 'distanceCharges'>>;
  /** The user wants another slot. */
  onGoBack: () => void;
  /** The user agrees, which the back key says, too. */
  onClose: () => void;
};

const { paidSlotHeading, additionalChargeText, levidText } = diagnosticsCartPage;

/** Asks whether a slot may cost extra. Draw it only while it is open. */
export function TestPremiumSlotOverlay(props: TestPremiumSlotOverlayProps) {
  const { heading, onGoBack, onClose } = props;
  // The defaults cover a missing slot: no date, no time and a charge of 0.
  const { selectedDate, slotStartTime, distanceCharges = 0 } = props.slotDetails ?? {};
  // The appointment needs both date and time, so half of it is never shown. The note on costs
  // appears only above 0: a charge of 150 reads ₹150, while 0 leaves the note out. The sheet's
  // onClose and the confirm button share one handler, so whatever closes the sheet through onClose
  // counts as consent; ignoresTaps is set with that in mind and should not be dropped lightly.
  return (
    <Sheet
      darkness={0.6}
      backdropID="button-testPremiumOverlay"
      name={heading}
      ignoresTaps
      onClose={onClose}
      animationType="slide"
      style={styles.sheet}
    >
      <Text role="heading" aria-level={1} style={styles.heading}>
        {heading}
      </Text>
      {!!selectedDate && !!slotStartTime && (
        <View>
          <Text style={styles.text}>Appointment on</Text>
          <Text {...generateTestID('selectedDate')} style={styles.date}>
            {dateFormatterDDMM(selectedDate, 'DD MMM YYYY')} , {addSlotDuration(slotStartTime, 0)}
          </Text>
        </View>
      )}
      {distanceCharges > 0 && (
        <View style={styles.note}>
          <PremiumIcon />
          <Text style={[styles.text, styles.fill]}>
            <Text style={styles.strong}>{paidSlotHeading}</Text>
            <Text {...generateTestID(additionalChargeText)}>
              {additionalChargeText} <Text style={styles.strong}>{`₹${distanceCharges}`}</Text>{' '}
            </Text>
            <Text>{levidText}</Text>
          </Text>
        </View>
      )}
      <View style={styles.buttons}>
        <TextButton title=" GO BACK" testID="testPremiumSlot" onPress={onGoBack} />
        <Button title={diagnosticsCartPage.confirm} onPress={onClose} style={styles.button} />
      </View>
    </Sheet>
  );
}

/**
 * The text of the note fills the width left by the icon and wraps there. The confirm button is
 * held to a third of the row, which leaves room for the way back at the other end.
 */
const styles = StyleSheet.create({
  sheet: { gap: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(17), lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  date: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 22, color: colors.APP_GREEN },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.TEST_CARD_BUTTOM_BG,
  },
  fill: { flex: 1 },
  strong: { ...fonts.IBMPlexSansBold(14) },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  button: { width: '33%' },
});
