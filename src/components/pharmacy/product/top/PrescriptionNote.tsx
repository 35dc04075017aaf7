/*
 * Tells the user that a prescription is required and offers help to those without one. A popup
 * about getting a free prescription at checkout sits above the two lines, and pressing the second
 * line hides it or brings it back. The open state lives here, so it starts afresh whenever the
 * note is mounted again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoIconBlue } from '@/components/ui/icons/InfoIconBlue';
import { PrescriptionRequiredIcon } from '@/components/ui/icons/PrescriptionRequiredIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { generateTestID } from '@/helpers/testId';
import { GovtGuidelinePopupForRxMedicineBilling } from '../../cart/prescriptions/GovtGuidelinePopupForRxMedicineBilling';

/** Says that the medicine needs a prescription, and how to come by one. */
export function PrescriptionNote() {
  // Open from the start, so the offer is seen without a press.
  const [isOpen, setIsOpen] = useState(true);
  // The popup is part of the column rather than a modal, so toggling it shifts the lines below
  // unless it positions itself. Its text comes in two pieces because the second has a style of its
  // own.
  return (
    <View style={styles.area}>
      {isOpen && (
        <GovtGuidelinePopupForRxMedicineBilling
          firstText={'Proceed to checkout & Get a \nprescription '}
          secondText="FREE OF COST"
          secondTextStyle={styles.free}
          pointsAt={89}
        />
      )}
      <View style={styles.line}>
        <Text style={styles.required}>{pharmacyStrings.prescriptionRequired}</Text>
        <PrescriptionRequiredIcon style={styles.icon} />
      </View>
      <Touchable
        {...generateTestID('button-noPrescription')}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.line}
      >
        <Text style={styles.text}>{pharmacyStrings.noPrescriptionsText}</Text>
        <InfoIconBlue style={styles.icon} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'flex-end', gap: 4, marginHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 16, height: 16, resizeMode: 'contain' },
  required: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  free: { ...fonts.IBMPlexSansBold(12), color: colors.APP_GREEN },
});
