import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsOrders as texts } from '@/config/strings/labTestOrders';
import { generateTestID } from '@/helpers/testId';
import { ItemHeads } from './ItemHeads';
import type { OrderLine, Rejected } from './model';
import { OrderItem } from './OrderItem';

type TestOrderItemsCardProps = {
  orderLineItems: readonly OrderLine[];
  rejectedItems: readonly Rejected[];
  showViewReport: boolean;
  showRefund: boolean;
  showResample: boolean;
  onPressViewReport: () => void;
  onPressRefundRequest: () => void;
  onPressResampleRequest: () => void;
};

/** The tests of an order, and what can be done about their reports and samples. */
export function TestOrderItemsCard(props: TestOrderItemsCardProps) {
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
            {props.showRefund && <Link text={texts.refundCta} onPress={props.onPressRefundRequest} />}
            {props.showResample && <Link text={texts.resampleCta} onPress={props.onPressResampleRequest} />}
          </View>
        </>
      )}
    </View>
  );
}

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable {...generateTestID(`button-${text}`)} accessibilityLabel={text} hitSlop={8} onPress={onPress}>
    <Text style={styles.link}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 12, padding: 12 },
  links: { flexDirection: 'row', gap: 40 },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.APP_YELLOW },
});
