/*
 * Lists the tests of each order that moves along with the current one and waits for the user to
 * continue. Each order is drawn by its own `PersonsTests` with its own folded state, so opening
 * one list leaves the others as they are. The list scrolls while the button stays in place below
 * it, and nothing is moved until the later steps are done.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { itemNameOf, shownItems } from '@/components/shared/orders/labTests/order';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { extractPatientDetails } from '@/helpers/profiles';
import { generateTestID } from '@/helpers/testId';
import type { LinkedOrder } from './loads';
import { stepStyles } from './stepStyles';

type LinkedOrdersProps = { orders: readonly LinkedOrder[]; onContinue: () => void };

/**
 * Tests shown per person while the list is folded.
 */
const FIRST_SHOWN = 2;

/** Whose orders move with this one. */
export const LinkedOrders = ({ orders, onContinue }: LinkedOrdersProps) => (
  <>
    <ScrollView style={stepStyles.list} contentContainerStyle={stepStyles.content}>
      <Text style={stepStyles.text}>
        The following orders will be rescheduled along with the current order
      </Text>
      {orders.map((order, index) => (
        <View key={order.displayId} style={styles.person}>
          {index > 0 && <Separator />}
          <PersonsTests order={order} />
        </View>
      ))}
    </ScrollView>
    <View style={stepStyles.foot}>
      <Button title={common.continue} onPress={onContinue} />
    </View>
  </>
);

/**
 * The toggle stands beside the last visible test, not below the list. Of five tests, the folded
 * list shows two with "+ 3 MORE" beside the second; opened, it shows all five with the toggle
 * beside the fifth. Without tests only the name appears.
 */
function PersonsTests({ order }: { order: LinkedOrder }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const { patientSalutation, patientName } = extractPatientDetails(order.patientObj);
  // Both the rows and the count rest on this list, so the number on the toggle agrees with what
  // opening it reveals.
  const items = shownItems(order.diagnosticOrderLineItems);
  const shown = isExpanded ? items : items.slice(0, FIRST_SHOWN);
  // Counted from the full list and not from `shown`, or the toggle would vanish once the list is
  // open. Two tests give 0 and one gives -1, and neither shows a toggle.
  const hiddenCount = items.length - FIRST_SHOWN;
  return (
    <>
      <Text style={styles.name}>{`${patientSalutation} ${patientName}`.trim()}</Text>
      {shown.map((item, index) => (
        <View key={item.id} style={styles.item}>
          <Text style={styles.bullet}>⬤</Text>
          <Text style={[stepStyles.text, styles.test]}>{itemNameOf(item)}</Text>
          {hiddenCount > 0 && index === shown.length - 1 && (
            <Touchable
              {...generateTestID(isExpanded ? 'button-showLess' : 'button-more')}
              aria-expanded={isExpanded}
              onPress={() => setIsExpanded(!isExpanded)}
            >
              <Text style={stepStyles.link}>
                {isExpanded ? diagnosticsOrders.showLess : `+ ${hiddenCount} MORE`}
              </Text>
            </Touchable>
          )}
        </View>
      ))}
    </>
  );
}

/**
 * The name of a test may shrink and wrap, which leaves the toggle its room in the row.
 */
const styles = StyleSheet.create({
  person: { gap: 6, paddingTop: 12 },
  name: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bullet: { fontSize: 5, color: colors.SHERPA_BLUE },
  test: { flexShrink: 1 },
});
