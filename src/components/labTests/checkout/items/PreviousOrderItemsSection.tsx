/*
 * Draws a folding bill of the order that is being changed, which orderInChange finds in the cart.
 * It starts folded, and the rows are worked out by previousOrderOf only while it is open. Without
 * an order the heading still shows and can be tapped, but no rows appear beneath it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropdownBlueDown } from '@/components/ui/icons/DropdownBlueDown';
import { DropdownBlueUp } from '@/components/ui/icons/DropdownBlueUp';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange } from '../../orderInChange';
import { previousOrderOf } from './model';

/**
 * Formatted once when the module loads, since the text depends on no prop or state.
 */
const heading = nameFormater(diagnosticsCartPage.previousItems);

/** What the order held before tests are added to it. */
export function PreviousOrderItemsSection() {
  const order = orderInChange(useDiagnosticsCart());
  const [isExpanded, setIsExpanded] = useState(false);
  const Arrow = isExpanded ? DropdownBlueUp : DropdownBlueDown;
  // The amounts come as finished texts. Charges of zero or none come as undefined, which leaves
  // their row out instead of showing a zero. The items carry just a name and a price, and two may
  // be alike, so the rows are keyed by position.
  const previous = isExpanded && order ? previousOrderOf(order) : undefined;
  return (
    <View style={styles.section}>
      <Touchable
        {...generateTestID('button-previousItems')}
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.row}
      >
        <Text style={styles.heading}>{heading}</Text>
        <Arrow />
      </Touchable>
      {previous && (
        <>
          {previous.items.map(({ name, price }, index) => (
            <Row key={index} name={name} amount={price} />
          ))}
          <Separator />
          <Row name="Subtotal" amount={previous.subtotal} />
          {previous.collectionCharges && (
            <Row name={diagnosticsCartPage.homeCollectionText} amount={previous.collectionCharges} />
          )}
          <Row name="Total" amount={previous.total} isStrong />
        </>
      )}
    </View>
  );
}

type RowProps = { name: string; amount: string; isStrong?: boolean };

/**
 * The name fills the free width, which pushes the amounts to the right edge. The strong style must
 * stay last in each list, because later styles override the font and size of earlier ones.
 */
const Row = ({ name, amount, isStrong }: RowProps) => (
  <View style={styles.row}>
    <Text style={[styles.text, styles.fill, isStrong && styles.strong]}>{name}</Text>
    <Text style={[styles.text, isStrong && styles.strong]}>{amount}</Text>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  heading: { ...fonts.IBMPlexSansSemiBold(13), flex: 1, lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  fill: { flex: 1 },
  strong: { ...fonts.IBMPlexSansBold(13) },
});
