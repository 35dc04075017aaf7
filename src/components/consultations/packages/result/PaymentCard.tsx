/*
 * Shows the numbers of a purchase, its invoice and the package that was bought. The payment id is
 * a prop of its own, so it can be read and copied before there is an order; the rest fills in when
 * the order arrives. The invoice part gets its address from the order and hands a request to look
 * again back to the page.
 */
import { StyleSheet, View } from 'react-native';
import { Copy } from '@/components/ui/icons/Copy';
import { HtmlText } from '@/components/ui/HtmlText';
import { Separator } from '@/components/ui/Separator';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { consultPackages } from '@/config/strings/consultPackages';
import { dayText } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { generateTestID } from '@/helpers/testId';
import { copyText } from '@/platform/clipboard';
import { useCurrentPatient } from '@/providers/patients';
import { paymentReferenceOf, type PaidOrder } from './model';
import { PackageInvoice } from './PackageInvoice';

type PaymentCardProps = { paymentId: string; order?: PaidOrder; onLookAgain: () => void };

/** The numbers to ask about a purchase with, its invoice, and what was bought. */
export function PaymentCard({ paymentId, order, onLookAgain }: PaymentCardProps) {
  const patient = useCurrentPatient();
  const { showVelAlert } = useUIElements();
  // Undefined without an order as well as in an order that lacks these details. The markup tells
  // the two apart: no order leaves the plan name blank, an order without a name shows a dash.
  const bought = order?.SubscriptionOrderDetails;
  const copy = async () => {
    // The notice waits for the copying to finish and appears only if copyText reports success;
    // otherwise the press changes nothing on the screen.
    if (await copyText(paymentId))
      showVelAlert({ title: 'Copied! ', description: `Order Id  ${paymentId} copied to clipboard.` });
  };
  // The first line joins the mobile number of the current patient and the plan id with a hyphen,
  // and a missing one leaves its side empty. The !! before the end date turns an empty string into
  // false, since React Native does not accept bare text outside a Text.
  return (
    <View style={styles.card}>
      <Text {...generateTestID('orderId')} accessibilityLabel={undefined} style={styles.text}>
        {`${consultPackages.orderId} `}
        {order && `${patient?.mobileNumber ?? ''}-${bought?.group_sub_plan?.plan_id ?? ''}`}
      </Text>
      <Text style={styles.text}>{consultPackages.referenceNumber}</Text>
      <Touchable
        {...generateTestID('button-copy')}
        accessibilityLabel={`Copy the payment reference number ${paymentId}`}
        onPress={() => void copy()}
        style={styles.row}
      >
        <Text style={[styles.text, styles.reference]}>{paymentId}</Text>
        <Copy style={styles.icon} />
      </Touchable>
      <PackageInvoice address={order && paymentReferenceOf(order).invoice_url} onLookAgain={onLookAgain} />
      <Separator />
      <SectionName leftText="Package Details" isInside />
      <Text {...generateTestID('planName')} accessibilityLabel={undefined} style={styles.text}>
        {order && (bought?.group_sub_plan?.name ?? '-')}
      </Text>
      {order && <HtmlText html={bought?.group_plan?.meta?.description ?? '-'} />}
      {!!bought?.end_date && (
        <Text style={styles.text}>{`Valid till ${dayText(storedDayRead(bought.end_date))}`}</Text>
      )}
    </View>
  );
}

/**
 * The reference may shrink, so a long id wraps instead of pushing the copy icon out of the row.
 * The stretch keeps the card at full width in a parent that centres its children.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.D4_GRAY,
    backgroundColor: colors.WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  reference: { flexShrink: 1 },
  icon: { width: 18, height: 18 },
});
