/*
 * Shows the earlier medicines as one line between an icon and an arrow. It handles no press
 * itself; AppointmentCard places it inside its own pressable part.
 */
import { StyleSheet, View } from 'react-native';
import { ForwardArrow } from '@/components/ui/icons/ForwardArrow';
import { PreviousPrescriptionIcon } from '@/components/ui/icons/PreviousPrescriptionIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** The medicines that the doctor prescribed before a follow-up; nothing without any. */
export function PreviousPrescription({ medicines }: { medicines: string }) {
  // The caller can pass an empty string instead of deciding whether to render the block.
  if (!medicines) return null;
  return (
    <View style={styles.block}>
      <Text style={styles.title}>Previous Prescription</Text>
      <View style={styles.row}>
        <PreviousPrescriptionIcon />
        <Text numberOfLines={1} style={styles.medicines}>
          {medicines}
        </Text>
        <ForwardArrow />
      </View>
    </View>
  );
}

/**
 * The medicines take the width that is left, so a long list is cut to one line and the arrow stays
 * in view.
 */
const styles = StyleSheet.create({
  block: { gap: 6, marginTop: 12 },
  title: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  medicines: { ...fonts.IBMPlexSansMedium(12), flex: 1, color: colors.SHERPA_BLUE },
});
