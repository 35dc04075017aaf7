/*
 * Lists refunds in groups, each with a title and a total, and below them a box for every refund
 * with its mode, amount and status. `groupsOf` does the sorting and adding up, and `statusOf`
 * picks the word and colour of a status, so this code only lays out their results. A tap in a box
 * hands its refund to `onTapInfo`; what opens then is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { refunds as texts } from '@/config/strings/returns';
import { exactRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { Divider } from '../parts/Divider';
import { groupsOf, statusOf, type Refund } from './refund';

/**
 * `One` lets a caller with a richer type of refund get that same type back in `onTapInfo`.
 */
type RefundStatusCardProps<One extends Refund> = {
  refunds: readonly One[];
  /** Called with the refund that the user wants explained. */
  onTapInfo: (refund: One) => void;
  /** Stands above every group in place of its reason. */
  refundTitle?: string;
};

/** The refunds of an order or of a return, by their reasons. */
export function RefundStatusCard<One extends Refund>(props: RefundStatusCardProps<One>) {
  const { refunds, onTapInfo, refundTitle } = props;
  // Groups are keyed by their reason, because with `refundTitle` they all bear the same title.
  // Refunds of 100 and 50 for 'Damaged' and one of 20 without a reason make two groups, with
  // totals of 150 and 20. A refund without an ID falls back to its place in the group as key.
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {texts.refund_details}
      </Text>
      <Divider />
      <ScrollView bounces={false} style={styles.list}>
        {groupsOf(refunds, refundTitle).map((group) => (
          <View key={group.reason} style={styles.group}>
            <View style={styles.row}>
              <Text style={styles.reason}>{group.title}</Text>
              <Text style={styles.total}>{exactRupees(group.total)}</Text>
            </View>
            {group.refunds.map((refund, at) => (
              <RefundBox key={refund.refundId ?? at} refund={refund} onTapInfo={() => onTapInfo(refund)} />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The amount is printed as it came, unlike the total, which goes through `exactRupees`. A missing
 * amount leaves the bare rupee sign here and adds 0 to the total.
 */
function RefundBox({ refund, onTapInfo }: { refund: Refund; onTapInfo: () => void }) {
  // No status reads as pending, and one that `statusOf` does not know is shown in its own words:
  // 'REFUND_ON_HOLD' becomes 'REFUND ON HOLD'.
  const { word, color } = statusOf(refund);
  // Only the first words of the link react to a tap, so its accessibility label carries the whole
  // phrase.
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text style={styles.text}>{refund.mode?.replace('_', ' ')}</Text>
        <Text style={styles.text}>₹{refund.refundAmount}</Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.text}>
          {texts.status}
          <Text style={[styles.status, { color }]}>{word}</Text>
        </Text>
        <View style={styles.more}>
          <Touchable
            {...generateTestID(`button-${texts.tap_here}`)}
            accessibilityLabel={`${texts.tap_here} ${texts.for_more_details}`}
            onPress={onTapInfo}
          >
            <Text style={styles.link}>{texts.tap_here} </Text>
          </Touchable>
          <Text style={styles.text}>{texts.for_more_details}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * `list` is as high as its content until the card runs out of room, then it shrinks and scrolls.
 * The automatic margin of `more` keeps the link at the right even when `row` wraps it onto a line
 * of its own.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    width: '100%',
    padding: 20,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  list: { flexGrow: 0, flexShrink: 1 },
  group: { gap: 8, marginTop: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, rowGap: 4 },
  reason: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, color: colors.DELAYED_NOTICE_NEW },
  total: { ...fonts.IBMPlexSansBold(14), color: colors.APP_GREEN },
  box: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: colors.CARD_BG },
  text: { ...fonts.IBMPlexSansMedium(13), color: colors.DELAYED_NOTICE_NEW },
  status: fonts.IBMPlexSansBold(13),
  more: { flexDirection: 'row', marginLeft: 'auto' },
  link: { ...fonts.IBMPlexSansBold(13), color: colors.DARK_ORANGE },
});
