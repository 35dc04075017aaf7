/*
 * Lists in one card the products that a bill left out and those it added. The two lists have
 * different sources: removed products are lines of the order and carry medicineName, added ones
 * are entries of a bill and carry itemName. Each becomes a sentence for Messages, with 'An item'
 * where the name is null or absent.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import type { BilledItem, OrderedItem } from './model';

/**
 * An empty list loses its title too, but the card and its heading are drawn even if both are
 * empty, so the caller has to check that one of them has entries.
 */
type ItemMessagesProps = { removed: readonly OrderedItem[]; added: readonly BilledItem[] };

/** Which products the bill leaves out, and which it brings in. */
export const ItemMessages = ({ removed, added }: ItemMessagesProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={styles.disc}>
        <Text style={styles.mark}>!</Text>
      </View>
      <Text role="heading" aria-level={2} style={styles.heading}>
        Important messages for items in your cart.
      </Text>
    </View>
    {removed.length > 0 && (
      <Messages
        title="Items Removed from your Cart"
        lines={removed.map(({ medicineName }) => `${medicineName ?? 'An item'} is out of stock`)}
      />
    )}
    {added.length > 0 && (
      <Messages
        title="Items Added to your Cart."
        lines={added.map(({ itemName }) => `${itemName ?? 'An item'} is added`)}
      />
    )}
  </View>
);

/**
 * The index serves as key because lines can be equal: two added products without a name both read
 * 'An item is added'.
 */
const Messages = ({ title, lines }: { title: string; lines: string[] }) => (
  <View style={styles.messages}>
    <Text style={styles.title}>{title}</Text>
    {lines.map((line, index) => (
      <View key={index} style={styles.line}>
        <Text style={styles.text}>•</Text>
        <Text style={[styles.text, styles.words]}>{line}</Text>
      </View>
    ))}
  </View>
);

/**
 * The radius of 10 is half of the disc's side of 20, which makes it a circle. The flex of words
 * keeps a long line wrapping beside its bullet, not under it.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 12, margin: 20, marginBottom: 0, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: colors.APP_YELLOW,
  },
  mark: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.WHITE },
  heading: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  messages: { gap: 4 },
  title: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  line: { flexDirection: 'row', gap: 8 },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  words: { flex: 1 },
});
