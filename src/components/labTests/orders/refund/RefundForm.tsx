/*
 * Collects what is needed to request a refund and hands the finished request to the parent. An
 * online payment has a fixed way back; for other payments the user first picks a way, and that
 * choice decides which account fields appear. The fields, the check that enables the button and
 * the request all follow the same current way.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { Button } from '@/components/ui/Button';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsRefundResample as texts } from '@/config/strings/labTestOrders';
import { generateTestID } from '@/helpers/testId';
import {
  isFilled,
  noAccount,
  wayOfPrepaid,
  requestOf,
  refundWays,
  type Refund,
  type RefundRequest,
  type RefundWay,
} from './model';

/**
 * The form itself does not check the amount: RefundOrderDetails renders it only when the refund is
 * above zero.
 */
type RefundFormProps = {
  order: OrderDetails;
  refund: Refund;
  onRequest: (request: RefundRequest) => void;
};

export function RefundForm({ order, refund, onRequest }: RefundFormProps) {
  const isPrepaid = order.paymentType === 'ONLINE_PAYMENT';
  const [chosen, setChosen] = useState<RefundWay>();
  // One account object serves all ways, so text typed for one is kept when the user switches to
  // another. For that reason both isFilled and requestOf are given the way, and with it the fields
  // that count.
  const [account, setAccount] = useState(noAccount);
  // For an order not paid online this is undefined until a way is chosen, which keeps both the
  // fields and the button off the page.
  const way = isPrepaid ? wayOfPrepaid : chosen;
  // isChosen compares by reference, which works because chosen is itself an entry of refundWays.
  // The updater form of setAccount builds on the latest state, so changes to two fields in quick
  // succession are both kept.
  return (
    <View style={styles.section}>
      <SectionName leftText={texts.refundRequest} isInside />
      <View style={styles.card}>
        <Text style={styles.title}>{texts.refundAmountToAccount}</Text>
        {isPrepaid ? (
          <Text style={styles.text}>
            {texts.amountCreditMsg.replace('{{amountToRefund}}', String(refund.amount))}
          </Text>
        ) : (
          <View role="radiogroup" aria-label={texts.refundAmountToAccount}>
            {refundWays.map((one) => (
              <WayRow key={one.type} way={one} isChosen={one === chosen} onChoose={setChosen} />
            ))}
          </View>
        )}
        {way?.fields.map(({ name, ...field }) => (
          <TextInputComponent
            key={name}
            {...field}
            value={account[name]}
            onChangeText={(text) => setAccount((current) => ({ ...current, [name]: text }))}
          />
        ))}
        {way && (
          <Button
            title={texts.proceedToRefund}
            disabled={!isFilled(way, account)}
            onPress={() => onRequest(requestOf(order, refund, way, account))}
            style={styles.button}
          />
        )}
      </View>
    </View>
  );
}

type WayRowProps = { way: RefundWay; isChosen: boolean; onChoose: (way: RefundWay) => void };

/**
 * One option of the radio group. The parent holds the choice, so a press reports the way and the
 * mark changes with the next render.
 */
function WayRow({ way, isChosen, onChoose }: WayRowProps) {
  // The capital letter is needed: JSX would take a lower-case name for a built-in element.
  const Mark = isChosen ? RadioButtonIcon : RadioButtonUnselectedIcon;
  return (
    <Touchable
      {...generateTestID(`button-${way.title}`)}
      accessibilityLabel={way.title}
      role="radio"
      aria-checked={isChosen}
      onPress={() => onChoose(way)}
      style={styles.way}
    >
      <Mark />
      <Text style={[styles.text, !isChosen && styles.faded]}>{way.title}</Text>
    </Touchable>
  );
}

/**
 * minHeight keeps each option tall enough to press comfortably, although its text is just 20 high.
 */
const styles = StyleSheet.create({
  section: { gap: 10, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 32 },
  card: { ...viewStyles.cardViewStyle, gap: 4, padding: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  faded: { opacity: 0.5 },
  way: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  button: { marginTop: 12 },
});
