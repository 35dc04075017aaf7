/*
 * Draws one pressable row that leads to paying with a new card. It keeps no state and decides
 * nothing; the parent supplies the action.
 */
import { StyleSheet } from 'react-native';
import { AddNewCard } from '@/components/ui/icons/AddNewCard';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * The test id is passed in, so that each place that uses the row can tell its own apart.
 */
type NewCardRowProps = { testID: string; onPress: () => void };

export const NewCardRow = ({ testID, onPress }: NewCardRowProps) => (
  <Touchable {...generateTestID(testID)} opacity={0.5} onPress={onPress} style={styles.row}>
    <AddNewCard style={styles.icon} resizeMode="contain" />
    <Text {...generateTestID('payWithNewCard')} style={styles.text}>
      Pay with a New Card
    </Text>
    <ArrowRight />
  </Touchable>
);

/**
 * The text takes all the width that is left, which pushes the arrow to the far end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 12 },
  icon: { width: 30, height: 30 },
  text: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
});
