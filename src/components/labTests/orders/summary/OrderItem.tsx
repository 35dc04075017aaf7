/*
 * Shows one line of an order with its price and, where samples were rejected, a notice and a list
 * of the tests concerned. The rejected items are those passed in by the parent, so the component
 * first picks out the ones that belong to its own line. Whether the list is unfolded is also the
 * parent's to keep: a press calls onToggleDetails and the change comes back as areDetailsShown.
 */
import { StyleSheet, View } from 'react-native';
import { itemNameOf } from '@/components/shared/orders/labTests/order';
import { DownArrow } from '@/components/ui/icons/DownArrow';
import { InfoIconRed } from '@/components/ui/icons/InfoIconRed';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsOrders as texts } from '@/config/strings/labTestOrders';
import { exactRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { ifKnown, nameFormater } from '@/helpers/text';
import { planPriceOf, type OrderLine, type Rejected } from './model';

type OrderItemProps = {
  item: OrderLine;
  /**
   * May hold items of other order lines; those are filtered out below.
   */
  rejectedItems: readonly Rejected[];
  areDetailsShown: boolean;
  onToggleDetails: () => void;
};

/** A test or package, with those of its tests whose samples were of no use. */
export function OrderItem({ item, rejectedItems, areDetailsShown, onToggleDetails }: OrderItemProps) {
  const inclusions = item.itemObj?.inclusions;
  // Rejected tests that are part of this package. A line without inclusions matches none, as the
  // optional call then gives undefined. Package 10 with inclusions 1, 2 and 3, and rejected items
  // 2 and 7, keeps just 2.
  const included = rejectedItems.filter(({ itemId }) => inclusions?.some((one) => one === itemId));
  // Adds a rejection of the line itself to those of its parts. includes() compares by reference,
  // which works because both lists are filtered from the same array.
  const rejected = rejectedItems.filter((one) => one.itemId === item.itemId || included.includes(one));
  // True when the one rejection is the line itself, as for a single test. The notice then says
  // enough, and no button for details is shown. In the example above the one rejection is test 2
  // and not package 10, so the wording for some samples and the button appear.
  const isAlone = rejected.length === 1 && rejected[0]?.itemId === item.itemId;
  const name = itemNameOf(item);
  // The plan's price goes before the item's own, which is used when there is no plan or its price
  // is null. The label for screen readers includes the item's name, since several lines can have
  // the same button.
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <View style={styles.title}>
          <Text style={styles.name}>{name}</Text>
          {!!item.editOrderID && <Text style={styles.tag}>{texts.new}</Text>}
        </View>
        <Text style={styles.name}>{exactRupees(planPriceOf(item)?.price ?? item.price)}</Text>
      </View>
      {inclusions && <Text style={styles.note}>{`Inclusions : ${inclusions.length}`}</Text>}
      {rejected.length > 0 && (
        <View style={styles.notice}>
          <InfoIconRed style={styles.icon} />
          <Text style={[styles.note, styles.rejected]}>
            {isAlone ? texts.singleSampleRejectionText : texts.fewSampleRejection}
          </Text>
        </View>
      )}
      {rejected.length > 0 && !isAlone && (
        <Touchable
          {...generateTestID('button-viewDetails')}
          accessibilityLabel={`${texts.viewDetailsCta} of ${name}`}
          aria-expanded={areDetailsShown}
          hitSlop={8}
          onPress={onToggleDetails}
          style={styles.details}
        >
          <Text style={styles.link}>{nameFormater(texts.viewDetailsCta, 'title')}</Text>
          <DownArrow style={[styles.icon, !areDetailsShown && styles.up]} />
        </Touchable>
      )}
      {areDetailsShown && included.length > 0 && (
        <Text style={styles.note}>
          {`Sample Rejected for ${rejected.length} of ${inclusions?.length} Tests`}
        </Text>
      )}
      {areDetailsShown &&
        included.map(({ itemId, itemName }) => (
          <Text key={itemId} style={styles.note}>{ifKnown`• ${itemName}`}</Text>
        ))}
    </View>
  );
}

/**
 * Both flexShrink and the wrapping title let long names break within the row, so the price keeps
 * its place on the right.
 */
const styles = StyleSheet.create({
  item: { gap: 4 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  name: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  tag: {
    ...fonts.IBMPlexSansBold(9),
    lineHeight: 14,
    paddingHorizontal: 6,
    borderRadius: 4,
    color: colors.COMPLETE_STATUS_TEXT,
    backgroundColor: colors.COMPLETE_STATUS_BGK,
  },
  note: { ...fonts.IBMPlexSansRegular(12), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  rejected: { color: colors.FAILURE_STATUS_TEXT },
  icon: { width: 16, height: 16 },
  details: { flexDirection: 'row', alignSelf: 'flex-start', alignItems: 'center', gap: 4 },
  link: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: colors.APP_YELLOW },
  up: { transform: [{ rotate: '180deg' }] },
});
