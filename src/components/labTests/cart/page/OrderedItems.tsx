/*
 * Draws a foldable summary of the items that an order already contains. previousOrderOf turns the
 * order into items; the closed row shows the first name and how many more there are, and a tap
 * unfolds them all with their prices. The only state is whether the list is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropdownBlueDown } from '@/components/ui/icons/DropdownBlueDown';
import { DropdownBlueUp } from '@/components/ui/icons/DropdownBlueUp';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { isSmallDevice } from '@/helpers/deviceFacts';
import { generateTestID } from '@/helpers/testId';
import { trimTextWithEllipsis } from '@/helpers/text';
import { previousOrderOf } from '../../checkout/items/model';
import type { OrderInChange } from '../../orderInChange';

/**
 * Limit handed to trimTextWithEllipsis for the first item's name, a little lower on small devices.
 */
const ROOM = isSmallDevice ? 30 : 32;

/** What the order has already to which tests are added. */
export function OrderedItems({ order }: { order: OrderInChange }) {
  // Has to stay above the early return, since React needs the same hooks in the same order at each
  // render.
  const [isOpen, setIsOpen] = useState(false);
  const { items } = previousOrderOf(order);
  const [first] = items;
  // An order without items draws nothing, not even the heading.
  if (!first) return null;
  // Three items give " + 2 more"; a single item gets no suffix.
  const more = items.length > 1 ? ` + ${items.length - 1} more` : '';
  // Only the name is trimmed. The count is appended afterwards, so a long name cannot cut it off.
  const summary = `${trimTextWithEllipsis(first.name, ROOM)}${more}`;
  const Arrow = isOpen ? DropdownBlueUp : DropdownBlueDown;
  // The summary is also part of the accessibility label. Unfolded rows repeat the first item, and
  // use their position as key because names and prices need not be unique.
  return (
    <View>
      <Touchable
        {...generateTestID('button-pastOrder')}
        accessibilityLabel={`${diagnosticsCartPage.previousItems}, ${summary}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <View style={styles.words}>
          <Text style={styles.heading}>{diagnosticsCartPage.previousItems}</Text>
          <Text {...generateTestID('displayName')} style={styles.text}>
            {summary}
          </Text>
        </View>
        <Arrow />
      </Touchable>
      {isOpen &&
        items.map(({ name, price }, at) => (
          <View key={at} testID="previousOrder" style={styles.row}>
            <Text {...generateTestID('itemName')} style={[styles.text, styles.words]}>
              {name}
            </Text>
            <Text style={styles.text}>{price}</Text>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12, paddingVertical: 8 },
  words: { flex: 1 },
  heading: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
});
