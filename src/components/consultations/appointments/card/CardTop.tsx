/*
 * Draws the top row of a card, with the status label on the left and a capsule for the time on the
 * right. For enlarged display the row becomes a column.
 */
import { StyleSheet, View } from 'react-native';
import { CapsuleView } from '@/components/ui/CapsuleView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { generateTestID } from '@/helpers/testId';

type CardTopProps = {
  label: string;
  /**
   * Only counts for an appointment that is not cancelled; a cancelled one has the failure colour
   * whatever is passed.
   */
  labelColor?: string;
  isCancelled: boolean;
  capsule: string;
  isSoon: boolean;
};

/** How an appointment stands, and when it is. */
export const CardTop = ({
  label,
  labelColor = colors.SKY_BLUE,
  isCancelled,
  capsule,
  isSoon,
}: CardTopProps) => (
  <View style={[styles.row, useIsEnlarged() && styles.column]}>
    <Text
      {...generateTestID('appointmentStatus')}
      style={[styles.label, { color: isCancelled ? colors.FAILURE_TEXT : labelColor }]}
    >
      {label}
    </Text>
    <CapsuleView title={capsule} isActive={isSoon} style={styles.capsule} />
  </View>
);

/**
 * The reversed column puts the capsule above the label. Its negative margins pull it 16 points up
 * and to the right, towards the card's corner.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  column: { flexDirection: 'column-reverse' },
  label: { ...fonts.IBMPlexSansBold(13), flexShrink: 1 },
  capsule: { marginTop: -16, marginRight: -16 },
});
