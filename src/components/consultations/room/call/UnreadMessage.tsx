/*
 * Shows a doctor's message on a card over whatever covers the chat. A press anywhere on the card
 * calls `onPress`, which is left to bring the patient to the chat. At most four lines are visible,
 * while `says` receives the whole text without the hint below it.
 */
import { StyleSheet } from 'react-native';
import { News } from '@/components/ui/News';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';

/** A message that the doctor writes while a call, or the invitation to one, covers the chat. */
export const UnreadMessage = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <News role="status" says={text} style={styles.place}>
    <Touchable testID="button-readMessage" onPress={onPress} style={styles.card}>
      <Text numberOfLines={4} style={styles.text}>
        {text}
      </Text>
      <Text style={styles.hint}>Tap to answer in the chat</Text>
    </Touchable>
  </News>
);

/**
 * The card stretches across its parent less 16 on either side, even where the parent centres its
 * children, as the call screen does.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'stretch', marginHorizontal: 16 },
  card: { gap: 4, borderRadius: 10, padding: 12, backgroundColor: colors.WHITE },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  hint: { ...fonts.IBMPlexSansMedium(12), color: readable.blue },
});
