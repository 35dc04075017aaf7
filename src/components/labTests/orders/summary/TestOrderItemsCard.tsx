/*
 * Lists the items of an order under shared column heads and puts the possible actions below them.
 * The card decides nothing about the order itself: the caller passes flags that show each action
 * and callbacks that carry it out. Its own state is whether the rejection details are open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Separator } from '@/components/ui/Separator';
import { TextButton } from '@/components/ui/TextButton';
import { viewStyles } from '@/components/ui/theme';
import { diagnosticsOrders as texts } from '@/config/strings/labTestOrders';
import { ItemHeads } from './ItemHeads';
import type { OrderLine, Rejected } from './model';
import { OrderItem } from './OrderItem';

type TestOrderItemsCardProps = {
  orderLineItems: readonly OrderLine[];
  /**
   * Rejections of the whole order; each OrderItem gets the full list and has to pick out what
   * concerns it.
   */
  rejectedItems: readonly Rejected[];
  showViewReport: boolean;
  /**
   * If both this and showResample are false, the separator goes as well, so no line is left at the
   * end of the card.
   */
  showRefund: boolean;
  showResample: boolean;
  onPressViewReport: () => void;
  onPressRefundRequest: () => void;
  onPressResampleRequest: () => void;
};

/** The tests of an order, and what can be done about their reports and samples. */
export function TestOrderItemsCard(props: TestOrderItemsCardProps) {
  // One flag serves the whole card: each item gets the same value and the same toggle, so opening
  // the details of one item opens them for the others too.
  const [areDetailsShown, setAreDetailsShown] = useState(false);
  return (
    <View style={styles.card}>
      <ItemHeads />
      {props.orderLineItems.map((item) => (
        <OrderItem
          key={item.id}
          item={item}
          rejectedItems={props.rejectedItems}
          areDetailsShown={areDetailsShown}
          onToggleDetails={() => setAreDetailsShown(!areDetailsShown)}
        />
      ))}
      {props.showViewReport && <Button title={texts.viewReport} onPress={props.onPressViewReport} />}
      {(props.showRefund || props.showResample) && (
        <>
          <Separator />
          <View style={styles.links}>
            {props.showRefund && <TextButton title={texts.refundCta} onPress={props.onPressRefundRequest} />}
            {props.showResample && (
              <TextButton title={texts.resampleCta} onPress={props.onPressResampleRequest} />
            )}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 12, padding: 12 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 40, rowGap: 12 },
});
