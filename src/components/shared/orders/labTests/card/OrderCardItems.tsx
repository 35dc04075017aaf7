/*
 * Lists the tests of an order as bullets and keeps the expanded state of that list, which is
 * collapsed again when the component is mounted anew. The toggle is part of the last visible
 * bullet rather than a row of its own. The bullet is exported because the card's body lists
 * prescriptions with it too.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { generateTestID } from '@/helpers/testId';
import { itemNameOf } from '../order';
import type { ShownOrder } from './model';

/**
 * Both the list and its entries may be null in the order's type; the two `NonNullable` strip that,
 * so callers pass items already filtered.
 */
type Item = NonNullable<NonNullable<ShownOrder['diagnosticOrderLineItems']>[number]>;

const AT_FIRST = 2;

/** The tests of an order: two at first, all when asked. */
export function OrderCardItems({ items }: { items: readonly Item[] }) {
  const [isExpanded, setIsExpanded] = useState(false);
  // With 5 tests this is 3 and the label reads '+3 MORE'. With two or fewer it is zero or
  // negative, and no toggle is drawn.
  const more = items.length - AT_FIRST;
  const label = isExpanded ? diagnosticsOrders.showLess : `   +${more} MORE`;
  // An undefined end makes `slice` return the whole list.
  const shown = items.slice(0, isExpanded ? undefined : AT_FIRST);
  // The toggle follows the last visible test: of 5 tests it stands on the second, and after
  // expanding on the fifth.
  return (
    <>
      {shown.map((item, index) => (
        <Bullet key={item.id}>
          <Text style={styles.name}>{`${itemNameOf(item)} `}</Text>
          {!!item.editOrderID && (
            <View style={styles.tag}>
              <Text style={styles.tagText}>{diagnosticsOrders.new}</Text>
            </View>
          )}
          {more > 0 && index === shown.length - 1 && (
            <Touchable
              {...generateTestID(label)}
              aria-expanded={isExpanded}
              onPress={() => setIsExpanded(!isExpanded)}
            >
              <Text style={styles.toggleText}>{label}</Text>
            </Touchable>
          )}
        </Bullet>
      ))}
    </>
  );
}

/**
 * The dot is a text character, so it is hidden from screen readers, which would otherwise read it
 * out before each entry.
 */
export const Bullet = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <Text aria-hidden style={styles.bullet}>
      ⬤
    </Text>
    {children}
  </View>
);

/**
 * `name` may shrink, so a long test name wraps and leaves room for the tag and the toggle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bullet: { fontSize: 5, color: colors.SHERPA_BLUE },
  name: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  tag: {
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 4,
    backgroundColor: colors.COMPLETE_STATUS_BGK,
  },
  tagText: { ...fonts.IBMPlexSansBold(9), lineHeight: 14, color: colors.COMPLETE_STATUS_TEXT },
  toggleText: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: colors.APP_YELLOW },
});
