/*
 * Shows a card with a question and an invitation that opens the symptom checker when pressed. The
 * opening comes from useSymptomChecker, while onPressTrack lets the surrounding list report the
 * press.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Symptomtracker } from '@/components/ui/icons/Symptomtracker';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { useSymptomChecker } from './useSymptomChecker';

/**
 * Serves both the visible text and the accessibility label, so the two cannot drift apart.
 */
const QUESTION = 'Not sure about which speciality to choose?';
const INVITATION = 'BOOK DOCTOR BY SYMPTOMS';

/**
 * The style is applied after the card's own and wins over it.
 */
type SymptomTrackerCardProps = { onPressTrack?: () => void; style?: StyleProp<ViewStyle> };

/** The way into the symptom checker. */
export function SymptomTrackerCard({ onPressTrack, style }: SymptomTrackerCardProps) {
  const openSymptomChecker = useSymptomChecker();
  return (
    <Touchable
      {...generateTestID('button-symptomTracker')}
      accessibilityLabel={`${QUESTION} ${INVITATION}`}
      onPress={() => {
        // Opening comes first, so nothing is reported if it throws. Without onPressTrack a press
        // just opens the checker.
        openSymptomChecker();
        onPressTrack?.();
      }}
      style={[styles.card, style]}
    >
      <Symptomtracker resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.question}>{QUESTION}</Text>
        <Text style={styles.invitation}>{INVITATION}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  icon: { width: 40, height: 40 },
  texts: { flex: 1, gap: 4 },
  question: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  invitation: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
});
