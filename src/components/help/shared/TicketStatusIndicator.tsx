/*
 * Shows a status as a small coloured tag. moodOf sorts the text into one of three moods by
 * comparing it with two lists, and the mood is then the key into one style sheet for the
 * background and one for the text. The three names must therefore stay the same in all three
 * places.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/**
 * Both lists are matched exactly, case included: "Cancelled" is bad, but "cancelled" would be
 * plain.
 */
const failed = ['Payment failed', 'Cancelled', 'Order cancelled'];
const good = [
  'Closed',
  'Resolved',
  'Report Generated',
  'Delivered',
  'Order delivered',
  'Completed',
  'In progress',
  'Order completed',
];

function moodOf(status: string) {
  if (good.includes(status)) return 'good';
  return failed.includes(status) ? 'bad' : 'plain';
}

/** The state of an enquiry or of an order, as a small tag. */
export function TicketStatusIndicator({ orderStatus }: { orderStatus?: string | null }) {
  // A missing status is plain as well and leaves a tag without text.
  const mood = moodOf(orderStatus ?? '');
  return (
    <View style={[styles.tag, tags[mood]]}>
      <Text style={[styles.text, texts[mood]]}>{orderStatus}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-end', paddingHorizontal: 8, paddingVertical: 3, borderRadius: 10 },
  text: fonts.IBMPlexSansMedium(10),
});
const tags = StyleSheet.create({
  good: { backgroundColor: colors.COMPLETE_STATUS_BGK },
  bad: { backgroundColor: colors.FAILURE_STATUS_BGK },
  plain: { backgroundColor: colors.INTERMITTENT_STATUS_BGK },
});
const texts = StyleSheet.create({
  good: { color: colors.COMPLETE_STATUS_TEXT },
  bad: { color: colors.FAILURE_STATUS_TEXT },
  plain: { color: colors.SHERPA_BLUE },
});
