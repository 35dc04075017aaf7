/*
 * Shows a text under a fixed heading in a card, announced as an alert, with a button to try again
 * if the caller can repeat the loading.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { News } from '@/components/ui/News';
import { fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';

/**
 * Without onRetry the card has its text alone, which suits a case where repeating would not help.
 */
type ListingMessageProps = { text: string; onRetry?: () => void };

/** In place of a list that a page of lab tests cannot show. */
export const ListingMessage = ({ text, onRetry }: ListingMessageProps) => (
  <News role="alert" style={styles.middle}>
    <Card
      heading={common.uhOh}
      description={text}
      cardContainer={styles.card}
      headingTextStyle={styles.heading}
      descriptionTextStyle={styles.text}
    >
      {onRetry && <Button title="TRY AGAIN" onPress={onRetry} style={styles.retry} />}
    </Card>
  </News>
);

/**
 * flexGrow on middle lets it take the free height of its parent; without that there would be
 * nothing to centre the card in.
 */
const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center' },
  card: { shadowOpacity: 0, elevation: 0 },
  heading: fonts.IBMPlexSansSemiBold(14),
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20 },
  retry: { alignSelf: 'flex-start', width: 160, marginTop: 16 },
});
