/*
 * Lays out the items of a shipment as a table: the header and the items each hand four cells to
 * the same Row, which takes the widths from columns. Both must be given the same newSec, since it
 * decides whether the third cell has a column; otherwise the titles would not stand above their
 * values.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { StatusTag } from '../summary/StatusTag';
import type { ShipmentItem } from './shipment';

/** The shares of the columns in the width of the screen: name, quantity, new quantity, value. */
const columns = { usual: [34, 27.8, 0, 29.8], withNew: [33, 17, 17, 24.7] };

type RowProps = { cells: ReactNode[]; newSec: boolean };

/**
 * Matches cells to shares by position, so a caller must keep the order of columns. In the usual
 * layout the third share is 0 and that cell is dropped, although it is passed. On a screen 400
 * wide the name gets 34 percent, which is 136.
 */
function Row({ cells, newSec }: RowProps) {
  const { width } = useWindowDimensions();
  // The name then has a line of its own, above the other columns.
  const isEnlarged = useIsEnlarged();
  return (
    <View style={[styles.row, isEnlarged && styles.lines]}>
      {columns[newSec ? 'withNew' : 'usual'].map(
        (share, at) =>
          share > 0 && (
            <View
              key={at}
              style={isEnlarged && at === 0 ? styles.line : [styles.cell, { width: (width * share) / 100 }]}
            >
              {cells[at]}
            </View>
          ),
      )}
    </View>
  );
}

const Title = ({ text }: { text: string }) => <Text style={styles.title}>{text}</Text>;

export const ShipmentItemsHeader = ({ newSec }: { newSec: boolean }) => (
  <Row
    newSec={newSec}
    cells={[
      <Title key="name" text="ITEM NAME" />,
      <Title key="quantity" text="QTY" />,
      <StatusTag key="new" txt="NEW" width={39} height={19} fontsize={10} color="#4CAF50" />,
      <Title key="value" text="MRP VALUE" />,
    ]}
  />
);

/** An item of the order. What the pharmacy added is green, what it left out is struck through. */
export function ShipmentItemRow({ item, newSec }: { item: ShipmentItem; newSec: boolean }) {
  const { name, quantity, billed, value, look } = item;
  // Later styles win, so the colour of the look replaces the one in text, and the style given to a
  // single cell is applied last. That is how a changed item keeps its usual colour except in the
  // billed quantity.
  const whole = [styles.text, look === 'added' && styles.added, look === 'removed' && styles.removed];
  const cell = (id: string, text: string | null | undefined, style: object) => (
    <Text key={id} style={[whole, style]}>
      {text}
    </Text>
  );
  return (
    <Row
      newSec={newSec}
      cells={[
        cell('name', name, look === 'removed' ? styles.struck : {}),
        cell('quantity', quantity, {}),
        cell('billed', billed, look === 'changed' ? styles.added : {}),
        cell('value', value, {}),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  lines: { flexWrap: 'wrap' },
  cell: { paddingRight: 8 },
  line: { width: '100%' },
  title: { ...fonts.IBMPlexSansSemiBold(11), lineHeight: 19, color: colors.SHERPA_BLUE_FOR_ORDER_SUMMARY },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE_FOR_ORDER_SUMMARY },
  added: { color: colors.CONSULT_SUCCESS_TEXT },
  removed: { color: colors.GAINS_BORO },
  struck: { textDecorationLine: 'line-through' },
});
