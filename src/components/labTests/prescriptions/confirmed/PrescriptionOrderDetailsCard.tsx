/*
 * Draws the card that names the person an order is for, the order's number and the prescriptions
 * in it. The order comes in already loaded and is merely read: there is no state here and no
 * request. The patient's salutation and name are taken out by extractPatientDetails, and the
 * prescriptions are listed in the sequence in which the order holds them.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsUploadPrescription } from '@/config/strings/labTestPrescriptions';
import { extractPatientDetails } from '@/helpers/profiles';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import type { PrescriptionOrder } from './usePrescriptionOrder';

const { orderDetails, testsFor } = diagnosticsUploadPrescription;

/** For whom the order is, and which prescriptions came with it. */
export function PrescriptionOrderDetailsCard({ order }: { order: PrescriptionOrder }) {
  // Both the object and its list may be absent; the card then keeps its upper rows and shows an
  // empty box for the names. The index is part of each key below because two prescriptions can
  // bear the same name, and equal keys would confuse React.
  const prescriptions = order.prescriptionItemsObj?.prescriptions ?? [];
  const { patientSalutation, patientName } = extractPatientDetails(order.patientObj);
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {orderDetails}
      </Text>
      <Separator />
      <View style={styles.row}>
        <Text {...generateTestID('testsFor')} style={styles.text}>
          {`${testsFor} ${patientSalutation} ${patientName}`}
        </Text>
        <Text {...generateTestID('displayId')} style={styles.number}>{ifKnown`#${order.displayId}`}</Text>
      </View>
      <View style={styles.names}>
        {prescriptions.map(({ prescriptionName }, at) => (
          <View key={`${at} ${prescriptionName}`} style={styles.name}>
            <Text aria-hidden style={styles.bullet}>
              ⬤
            </Text>
            <Text style={styles.text}>{prescriptionName}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The negative top margin pulls the card 40 up over what stands above it. Text may shrink, so a
 * long patient name wraps beside the number instead of pushing it out of the row. The tiny bullet
 * shares the text's line height of 20, which keeps it level with the first line of a wrapped name.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginTop: -40,
    marginHorizontal: 16,
    marginBottom: 20,
    padding: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.SEPARATOR_LINE,
    backgroundColor: colors.WHITE,
  },
  heading: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 22, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  number: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  names: { gap: 6, padding: 12, borderRadius: 8, backgroundColor: colors.PALE_LIGHT_GRAY },
  name: { flexDirection: 'row', gap: 8 },
  bullet: { fontSize: 6, lineHeight: 20, color: colors.SHERPA_BLUE },
});
