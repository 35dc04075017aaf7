/*
 * Shows a message in a card with the role of an alert, and a button to try again when the caller
 * passes an action. It loads nothing itself: a press goes straight to `onPress`.
 */
import { StyleSheet } from 'react-native';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';
import { Button } from './Button';
import { News } from './News';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';

type FailureCardProps = {
  /**
   * Left out or undefined, it gives way to the general error text. An empty string counts as given
   * and leaves the card without words.
   */
  text?: string;
  /** Loads again. */
  onPress?: () => void;
};

/** The card that stands in place of something that could not be loaded. */
export const FailureCard = ({ text = general.genericError, onPress }: FailureCardProps) => (
  <News role="alert" style={styles.card}>
    <Text {...generateTestID(text)} style={styles.text}>
      {text}
    </Text>
    {onPress && <Button title="TRY AGAIN" onPress={onPress} style={styles.button} />}
  </News>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, alignSelf: 'stretch', gap: 16, margin: 16, padding: 16 },
  text: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 20,
    color: colors.SHERPA_BLUE,
    textAlign: 'center',
  },
  button: { alignSelf: 'center', width: 'auto', minWidth: '60%', paddingHorizontal: 16 },
});
