/*
 * Shows an error text as an alert card with a button to try again. Without `onPressRetry` there is
 * no button, only the text.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { general } from '@/config/strings/general';
import { Button } from './Button';
import { News } from './News';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';

type RetryCardProps = {
  /**
   * The general error stands in only when this is undefined; an empty string is shown as it is,
   * with no words.
   */
  text?: string;
  /** Loads again. */
  onPressRetry?: () => void;
  /**
   * Comes after the card's own style, so its values win.
   */
  style?: StyleProp<ViewStyle>;
};

/** The card that stands in place of something that could not be loaded. */
export const RetryCard = ({ text = general.genericError, onPressRetry, style }: RetryCardProps) => (
  <News role="alert" style={[styles.card, style]}>
    <Text style={styles.text}>{text}</Text>
    {onPressRetry && (
      <Button title={general.retry.toUpperCase()} onPress={onPressRetry} style={styles.button} />
    )}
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
  button: { alignSelf: 'center', width: '60%' },
});
