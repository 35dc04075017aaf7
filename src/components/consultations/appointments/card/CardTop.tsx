import { StyleSheet, View } from 'react-native';
import { CapsuleView } from '@/components/ui/CapsuleView';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { generateTestID } from '@/helpers/testId';

type CardTopProps = { label: string; labelColor?: string; capsule: string; isSoon: boolean };

/** How an appointment stands, and when it is. */
export const CardTop = ({ label, labelColor = readable.blue, capsule, isSoon }: CardTopProps) => (
  <View style={[styles.row, useIsEnlarged() && styles.column]}>
    <Text
      {...generateTestID('appointmentStatus')}
      style={[styles.label, { color: label === 'Cancelled' ? colors.FAILURE_TEXT : labelColor }]}
    >
      {label.toUpperCase()}
    </Text>
    <CapsuleView title={capsule} isActive={isSoon} style={styles.capsule} titleTextStyle={styles.time} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  column: { flexDirection: 'column-reverse', alignItems: 'flex-start' },
  label: { ...fonts.IBMPlexSansBold(13), flexShrink: 1 },
  capsule: { marginTop: -16, marginRight: -16, borderTopLeftRadius: 0, borderBottomLeftRadius: 10 },
  time: fonts.IBMPlexSansBold(11),
});
