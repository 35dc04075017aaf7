import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoIconBlue } from '@/components/ui/icons/InfoIconBlue';
import { PrescriptionRequiredIcon } from '@/components/ui/icons/PrescriptionRequiredIcon';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { generateTestID } from '@/helpers/testId';

/** Says that the medicine needs a prescription, and how to come by one. */
export function PrescriptionNote() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <View style={styles.area}>
      {isOpen && (
        <View style={styles.note}>
          <Text style={styles.text}>
            {'Proceed to checkout & Get a \nprescription '}
            <Text style={styles.free}>FREE OF COST</Text>
          </Text>
          <View style={styles.arrow} />
        </View>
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
  note: {
    marginBottom: 8,
    padding: 8,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: pharmaColors.defaultBorderColor,
    backgroundColor: colors.WHITE,
  },
  arrow: {
    position: 'absolute',
    right: 20,
    bottom: -6,
    width: 10,
    height: 10,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: pharmaColors.defaultBorderColor,
    backgroundColor: colors.WHITE,
    transform: [{ rotate: '45deg' }],
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 16, height: 16, resizeMode: 'contain' },
  required: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  free: { ...fonts.IBMPlexSansBold(12), color: readable.green },
});
