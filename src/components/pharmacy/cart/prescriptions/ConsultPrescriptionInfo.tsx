/*
 * Tells the customer that a free prescription by a doctor's call has been chosen and that delivery
 * times may change because of it. It only displays: the choice is made elsewhere, and the upload
 * button just calls `onPressUpload`, leaving what follows to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { DoctorConsultIcon } from '@/components/ui/icons/DoctorConsultIcon';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';

/**
 * Null, undefined or an empty `firstName` leaves out the " for …" part, so the title still reads
 * as a whole.
 */
type ConsultPrescriptionInfoProps = { firstName?: string | null; onPressUpload: () => void };

/** A doctor will call and prescribe; a prescription that turns up after all can still be uploaded. */
export const ConsultPrescriptionInfo = ({ firstName, onPressUpload }: ConsultPrescriptionInfoProps) => (
  <View style={styles.box}>
    <Text style={styles.title}>
      ‘Get <Text style={styles.free}>{pharmacyStrings.free}</Text> Prescription’ Selected
      {firstName ? ` for ${firstName}` : ''}
    </Text>
    <View style={styles.row}>
      <DoctorConsultIcon style={styles.icon} />
      <Text style={styles.text}>{pharmacyStrings.veloraDoctorCall}</Text>
    </View>
    <Text style={styles.text}>
      <Text style={styles.bold}>{pharmacyStrings.note}</Text>
      {pharmacyStrings.deliveryTimingsChange}
    </Text>
    <Separator />
    <View style={styles.row}>
      <Text style={styles.text}>{pharmacyStrings.alreadyHavePrescription}</Text>
      <TextButton title={pharmacyStrings.upload} testID="UPLOAD" onPress={onPressUpload} />
    </View>
  </View>
);

/**
 * `free` and `bold` style nested texts, which inherit what they do not set. `flexShrink` makes
 * long text wrap beside the icon or button; React Native does not shrink it by default, and it
 * would run out of the row.
 */
const styles = StyleSheet.create({
  box: { gap: 10 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  free: { color: colors.APP_GREEN },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  text: { ...fonts.IBMPlexSansRegular(13), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  bold: fonts.IBMPlexSansSemiBold(13),
});
