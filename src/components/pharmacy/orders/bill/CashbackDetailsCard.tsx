/*
 * Draws a small card with one line for each part of the cashback, then a divider and a note on
 * when the credits arrive. The lines come from cashbackLines, which also says which of them belong
 * to the membership; those get a coloured prefix and a coloured amount. The label of a line is its
 * React key and the base of its test IDs, so labels must differ within a card.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { Divider } from '../parts/Divider';
import { cashbackLines, type Cashback } from './cashback';

/** What the cashback of an order is given for. It floats above the view that holds it, and points at it. */
export const CashbackDetailsCard = ({ cashbackDetails }: { cashbackDetails?: Cashback }) => (
  <View style={styles.card}>
    {cashbackLines(cashbackDetails).map(({ label, amount, isOfMembership }) => (
      <View key={label} style={styles.line}>
        <Text {...generateTestID(label)} style={[styles.text, styles.label]}>
          {isOfMembership && <Text style={styles.membership}>{'Orvana '}</Text>}
          {label}
        </Text>
        <Text
          {...generateTestID(`${label} value`)}
          style={[styles.text, isOfMembership && styles.membership]}
        >
          {rupees(amount)}
        </Text>
      </View>
    ))}
    <Divider />
    <Text {...generateTestID('cashbackNote')} style={styles.note}>
      {'HCs will be credited after order delivery. '}
    </Text>
    <View style={styles.pointer} />
  </View>
);

/**
 * Shared by the card and its pointer, so that the outline runs on from one to the other.
 */
const edge = { borderWidth: 1, borderColor: colors.D4_GRAY };

/**
 * With bottom at 100% the card's lower edge meets the upper edge of the view that holds it. The
 * pointer is drawn last and covers the card's border where they cross. Its top and left borders
 * are set to 0 after the spread of edge, leaving the two sides that face down once it is turned by
 * 45 degrees.
 */
const styles = StyleSheet.create({
  card: {
    ...edge,
    position: 'absolute',
    bottom: '100%',
    left: 20,
    gap: 6,
    width: 250,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  // The lower corner of a square on its tip.
  pointer: {
    ...edge,
    position: 'absolute',
    bottom: -7,
    left: 100,
    width: 12,
    height: 12,
    borderTopWidth: 0,
    borderLeftWidth: 0,
    backgroundColor: colors.WHITE,
    transform: [{ rotate: '45deg' }],
  },
  line: { flexDirection: 'row', gap: 8 },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  label: { flex: 1 },
  membership: { color: colors.TANGERINE_YELLOW },
  note: { ...fonts.IBMPlexSansRegular(11), lineHeight: 16, color: colors.SHERPA_BLUE },
});
