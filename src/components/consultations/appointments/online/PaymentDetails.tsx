/*
 * Draws a bill as a collapsible list, with a receipt to download at its end and a note about
 * waiting while a refund is underway. The caller prepares the lines; here the first becomes the
 * heading and the format of each other line decides its look. Line draws a single entry, and
 * Receipt brings its own download state.
 */
import { StyleSheet, View } from 'react-native';
import { useInvoice } from '@/components/shared/booking/invoice/useInvoice';
import { CollapseView } from '@/components/ui/CollapseView';
import { OldPrice } from '@/components/ui/OldPrice';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { PossiblePaymentInfoFormats as formats } from '@/config/tables/paymentInfoFormats';
import { DownloadRow } from './DownloadRow';
import { isRefundUnderway, refundIn, type OnlineAppointment, type ShownLine } from './model';

type PaymentDetailsProps = {
  appointment: OnlineAppointment;
  /** The lines of the bill; the first is the heading. */
  lines: ShownLine[];
  /** Shows beside the heading that there is something to download. */
  isViewDownload?: boolean;
};

/** What was paid and what comes back, line by line. */
export function PaymentDetails({ appointment, lines: given, isViewDownload }: PaymentDetailsProps) {
  // An empty list is fine: `first` is then undefined, the standard heading steps in and no lines
  // follow. Lines are keyed by position, since two of them may share the same text.
  const [first, ...lines] = given;
  // Searches the full list, heading included. The same line decides on the note below, which
  // disappears once the refund is no longer underway.
  const refund = refundIn(given);
  return (
    <>
      <CollapseView
        isDown
        isViewDownload={isViewDownload}
        Heading={first?.key || common.paymentDetails}
        ChildComponent={
          <View style={styles.lines}>
            {lines.map((line, index) => (
              <View key={index}>
                {index > 0 && !isViewDownload && <Separator />}
                <Line line={line} />
              </View>
            ))}
            {(isViewDownload || appointment.status !== 'CANCELLED') && (
              <Receipt appointment={appointment} isDocument={isViewDownload} />
            )}
          </View>
        }
      />
      <Separator style={styles.end} />
      {refund && isRefundUnderway(refund) && (
        <View style={styles.note}>
          <Text style={styles.noteTitle}>Please Note:</Text>
          <Text style={styles.noteText}>
            The amount may take around 10-14 working days to reflect in your source account
          </Text>
        </View>
      )}
    </>
  );
}

/**
 * Formats without an entry, such as AMOUNT, fall back to the standard colour in Line.
 */
const textColors: Partial<Record<string, string>> = {
  [formats.DISCOUNT]: colors.SKY_BLUE,
  [formats.REFUND_PROCESSED]: colors.APP_GREEN,
  [formats.REFUND_INITIATED]: colors.FAILURE_TEXT,
  [formats.REFUND_UNKNOWN]: colors.FAILURE_TEXT,
};

/**
 * A waived line swaps Text for OldPrice and keeps its style, so only the value looks different.
 * The format does two separate jobs: it picks the colour of both texts, and AMOUNT adds the tinted
 * background.
 */
function Line({ line: { format, key, value, isWaived } }: { line: ShownLine }) {
  const color = textColors[format ?? ''] ?? colors.SHERPA_BLUE;
  const Value = isWaived ? OldPrice : Text;
  return (
    <View style={[styles.line, format === formats.AMOUNT && styles.amount]}>
      <Text style={[styles.name, { color }]}>{key}</Text>
      <Value style={[styles.value, { color }]}>{value}</Value>
    </View>
  );
}

type ReceiptProps = { appointment: OnlineAppointment; isDocument?: boolean };

/**
 * A component of its own, so useInvoice runs only where a receipt is offered: for an appointment
 * that isn't cancelled, or for any when isViewDownload is set. The doctor's ID may be undefined.
 */
function Receipt({ appointment: { id, patientId, doctorInfo }, isDocument }: ReceiptProps) {
  const { downloadConsultInvoice, isViewing } = useInvoice(
    { appointmentId: id, patientId },
    { screen: 'appointment_online_details', logName: 'AppointmentScreen', doctorId: doctorInfo?.id },
  );
  return (
    <DownloadRow
      title={common.paymentReceipt}
      isBusy={isViewing}
      hasIcon={isDocument}
      onPress={downloadConsultInvoice}
    />
  );
}

/**
 * The negative margin and the equal padding of `amount` cancel out: its background starts at 20 -
 * 8 = 12 from the edge, while its text stays at 20 in line with the others.
 */
const styles = StyleSheet.create({
  lines: { marginHorizontal: 20 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 10 },
  amount: { marginHorizontal: -8, paddingHorizontal: 8, backgroundColor: colors.AQUA_BLUE },
  name: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1 },
  value: fonts.IBMPlexSansSemiBold(14),
  end: { marginTop: 8 },
  note: { gap: 4, marginHorizontal: 20, marginTop: 12 },
  noteTitle: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
  noteText: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
});
