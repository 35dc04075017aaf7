/*
 * Shown once a refund has been requested: it states the moment, the amount, the patient and the
 * tests the refund covers. The order and the refund come in as props, and nothing is loaded or
 * saved here. Two ways lead on from it. The text link opens the order's summary through a helper
 * that empties the navigation stack, and the bottom button goes to the list of orders by plain
 * navigation. Both pass 'CartPage' as the place the user came from.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { Button } from '@/components/ui/Button';
import { TickIcon } from '@/components/ui/icons/TickIcon';
import { News } from '@/components/ui/News';
import { ScrollView } from '@/components/ui/ScrollView';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { diagnosticsRefundResample as texts } from '@/config/strings/labTestOrders';
import { networkRead } from '@/helpers/days';
import { plainRupees } from '@/helpers/money';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { extractPatientDetails } from '@/helpers/profiles';
import { ifKnown } from '@/helpers/text';
import type { TestOrderParams } from '../details/model';
import type { Refund } from './model';

/**
 * The refund is the value that refundOf derives from an order, so its amount has already been
 * through twoDecimals and its items are the refundable ones.
 */
type RefundRequestedProps = { order: OrderDetails; refund: Refund };

/** Confirms that the money is on its way back. */
export function RefundRequested({ order, refund }: RefundRequestedProps) {
  const navigation = useNavigation<Navigation>();
  // The initialiser runs on the first render alone, so the date and the time stay as they were
  // when the screen appeared. Reading the clock in the body instead would move the stated time
  // with every later render.
  const [now] = useState(() => networkRead(Date.now()));
  const { patientSalutation, patientName } = extractPatientDetails(order.patientObj);
  // The parts are joined by one space after the empty ones are dropped. With no salutation, the
  // prefix and the name still have a single space between them and no gap is left.
  const person = [texts.testFor, patientSalutation, patientName];

  // Passing showOrderSummaryTab opens the details on the summary, and goToHomeOnBack tells that
  // screen where back leads, as the emptied stack holds no earlier screen to return to. The
  // satisfies check makes a renamed or mistyped parameter fail at compile time.
  const openSummary = () =>
    navigateToScreenWithEmptyStack(AppRoutes.TestOrderDetails, {
      orderId: order.id,
      goToHomeOnBack: true,
      comingFrom: 'CartPage',
      showOrderSummaryTab: true,
    } satisfies TestOrderParams);

  // The date and time are put into the {{refundDate}} and {{refundTime}} marks of one text, so a
  // translation must keep both marks. The time is on a twelve-hour clock: 14:05 reads 02:05 PM.
  // The tests are keyed by their index, which suits a list that is neither sorted nor edited here
  // and may hold the same name twice.
  return (
    <View style={viewStyles.container}>
      <ScrollView contentContainerStyle={styles.page}>
        <News role="alert" style={styles.head}>
          <TickIcon style={styles.tick} />
          <View style={styles.words}>
            <Text role="heading" aria-level={1} style={styles.heading}>
              {texts.refundSuccessText}
            </Text>
            <Text style={styles.text}>
              {texts.refundInitiatedOn
                .replace('{{refundDate}}', now.format('DD MMMM YYYY'))
                .replace('{{refundTime}}', now.format('hh:mm A'))}
            </Text>
          </View>
        </News>
        <Text style={styles.amount}>{`${texts.refundAmount} ${plainRupees(refund.amount)}`}</Text>
        <Text style={styles.band}>{texts.refundFor}</Text>
        <View style={styles.tests}>
          <View style={styles.patient}>
            <Text style={[styles.heading, styles.person]}>{person.filter(Boolean).join(' ')}</Text>
            <Text style={styles.text}>{ifKnown`#${order.displayId}`}</Text>
          </View>
          {refund.items.map(({ itemName }, index) => (
            <Text key={index} style={styles.text}>{ifKnown`•  ${itemName}`}</Text>
          ))}
        </View>
        <TextButton title={texts.viewOrderSummary} onPress={openSummary} style={styles.link} />
      </ScrollView>
      <StickyBottomComponent position={false}>
        <Button
          title={texts.goToOrders}
          onPress={() => navigation.navigate(AppRoutes.YourOrdersTest, { source: 'CartPage' })}
        />
      </StickyBottomComponent>
    </View>
  );
}

/**
 * The flex on words gives the texts the width left beside the tick, and flexShrink on person lets
 * a long name wrap instead of pushing the order number out of the row. Each lineHeight follows the
 * font spread, so it wins over one that the font might bring.
 */
const styles = StyleSheet.create({
  page: { gap: 20, paddingVertical: 24 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  tick: { width: 36, height: 36 },
  words: { flex: 1, gap: 4 },
  heading: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  amount: {
    ...fonts.IBMPlexSansSemiBold(14),
    marginHorizontal: 20,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 5,
    borderColor: colors.APP_GREEN,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  band: {
    ...fonts.IBMPlexSansSemiBold(13),
    paddingHorizontal: 20,
    paddingVertical: 8,
    lineHeight: 20,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.LIGHT_BLUE_BG,
  },
  tests: { ...viewStyles.cardViewStyle, gap: 6, marginHorizontal: 20, padding: 16 },
  patient: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  person: { flexShrink: 1 },
  link: { alignSelf: 'flex-end', marginHorizontal: 20 },
});
