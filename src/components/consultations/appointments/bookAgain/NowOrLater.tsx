/*
 * Offers the two ways to go on with an online consultation: take the next free time or open the
 * calendar. The component keeps no state of its own; a press goes to the overlay's handlers, and
 * the new choice comes back through isLater, which decides the highlighted button. The sentence
 * above the buttons is built from the picker's next time.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useAvailability } from '../../doctors/card/useAvailability';
import type { ConsultOverlayState } from './useConsultOverlay';

type NowOrLaterProps = { overlay: ConsultOverlayState; doctorName?: string | null };

/** How soon the doctor is free, and whether the user wants to wait for it or to choose a time. */
export function NowOrLater({ overlay, doctorName }: NowOrLaterProps) {
  // Gives the middle of the sentence, such as "Available in 45 mins" for a doctor who is free in
  // 45 minutes.
  const availability = useAvailability(overlay.picker.next);
  // An empty name falls back to "Doctor" as well as a missing one. The sentence is only drawn
  // while the next time lies ahead, however far off it is.
  const text = `${doctorName || 'Doctor'} is ${availability}!\nWould you like to consult now or schedule for later?`;
  return (
    <View style={styles.card}>
      {overlay.isSoon && <Text style={styles.text}>{text}</Text>}
      <View role="radiogroup" aria-label="When" style={styles.buttons}>
        <Choice title="Consult Now" isChosen={!overlay.isLater} onPress={overlay.chooseNow} share={2} />
        <Choice
          title="Schedule For Later"
          isChosen={overlay.isLater}
          onPress={overlay.chooseLater}
          share={3}
        />
      </View>
    </View>
  );
}

/**
 * The share is a flex weight: with 2 and 3 the longer title gets three fifths of the row, not
 * counting the gap.
 */
type ChoiceProps = { title: string; isChosen: boolean; onPress: () => void; share: number };

/**
 * The chosen styles come last in their arrays, so their colours win over the plain ones.
 */
const Choice = ({ title, isChosen, onPress, share }: ChoiceProps) => (
  <Button
    title={title}
    onPress={onPress}
    style={[styles.choice, { flex: share }, isChosen && styles.chosen]}
    titleTextStyle={[styles.title, isChosen && styles.onChosen]}
  />
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 14, padding: 14 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  buttons: { flexDirection: 'row', gap: 10 },
  choice: { ...viewStyles.cardViewStyle, width: 'auto', paddingHorizontal: 4 },
  chosen: { backgroundColor: colors.APP_GREEN },
  title: { ...fonts.IBMPlexSansSemiBold(13), color: colors.APP_GREEN },
  onChosen: { color: colors.WHITE },
});
