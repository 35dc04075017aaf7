/*
 * Chooses the heading, icon, sentence and button labels of an order's card from its status.
 * textsOf is the entry: it tries the two status groups first, passing them on to withSamples and
 * withReports, then three single statuses, and ends with the text for a booked appointment. The
 * sentences are templates from the string tables, completed by placeholders or by their endings,
 * so a change of wording there can stop a replacement from matching. The functions depend on their
 * argument alone; whether a time has passed is decided by the caller.
 */
import { AppointmentIcon } from '@/components/ui/icons/AppointmentIcon';
import { MedicalHistoryIcon } from '@/components/ui/icons/MedicalHistoryIcon';
import { SampleTestTubesIcon } from '@/components/ui/icons/SampleTestTubesIcon';
import { diagnostics, diagnosticsHomePageOrderCards } from '@/config/strings/labTests';
import {
  DIAGNOSTIC_REPORT_GENERATED_STATUS_ARRAY,
  DIAGNOSTIC_SAMPLE_SUBMITTED_REPORT_TAT_STATUS,
  DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY,
} from '@/config/tables/labTestStatuses';
import { ifKnown } from '@/helpers/text';

/** What an order's card tells depends on these. */
type OrderState = {
  status: string;
  /** When the reports are promised; empty while nobody knows. */
  reportTat: string;
  /**
   * Stays false while neither a promised nor an actual report time is known, so the sentences with
   * "soon" can be reached.
   */
  isReportTimeCrossed: boolean;
  /**
   * Already formatted by the caller; empty if the order has no slot.
   */
  appointmentTime: string;
  phleboOtp?: string | null;
  /**
   * True only if a collector is assigned and has no rating yet.
   */
  mayRate: boolean;
  hasInvoice: boolean;
};

type OrderTexts = {
  heading: string;
  /**
   * Left out for the collector's check-in and for the completed collection.
   */
  Icon?: typeof AppointmentIcon;
  sentence: string;
  action?: string;
  secondAction?: string;
};

/**
 * Stands in for the report time in the one template that needs a value in its middle, where
 * before() cannot help.
 */
const SOON = '12-24 hr';
const isAmong = (group: readonly string[], status: string) => group.includes(status);

/** Ends a sentence with the time of the reports, or with "soon" if there is none. */
const before = (sentence: string, reportTat: string, end = '') =>
  reportTat ? `${sentence} ${reportTat}${end}` : sentence.replace(/ before$/, ' soon.');

/**
 * The two buttons are independent of the sentence: rating shows while it is still possible, the
 * invoice as soon as there is one. Either label is undefined otherwise.
 */
function withSamples(order: OrderState): OrderTexts {
  const { reportTat } = order;
  const common = {
    Icon: SampleTestTubesIcon,
    action: order.mayRate ? diagnosticsHomePageOrderCards.ratePhleboAgentCTA : undefined,
    secondAction: order.hasInvoice ? diagnosticsHomePageOrderCards.downloadInvoiceCTA : undefined,
  };
  if (!isAmong(DIAGNOSTIC_SAMPLE_SUBMITTED_REPORT_TAT_STATUS, order.status))
    return {
      ...common,
      heading: diagnostics.sampleSubmitted,
      sentence: diagnostics.sampleSubmittedContent.replace('{{reportTat}}', reportTat || SOON),
    };
  // Once the time has passed the sentence names none. Until then before() adds it: "2nd Mar, 05:00
  // PM" is appended with a full stop, and an empty time turns a closing " before" into " soon."
  return {
    ...common,
    heading: diagnostics.sampleReceivedHeading,
    sentence: order.isReportTimeCrossed
      ? diagnostics.sampleSubmittedAfterContent
      : before(diagnostics.sampleSubmittedBeforeContent, reportTat, '.'),
  };
}

function withReports({ status, isReportTimeCrossed, reportTat }: OrderState): OrderTexts {
  const common = { Icon: MedicalHistoryIcon, action: diagnostics.viewReportText };
  // Only a partly finished order goes on to the sentences about reports still to come; every other
  // status of this group gets the plain text for finished reports.
  if (status !== 'PARTIAL_ORDER_COMPLETED')
    return { ...common, heading: diagnostics.reportGenrated, sentence: diagnostics.viewReportContent };
  return isReportTimeCrossed
    ? {
        ...common,
        heading: diagnostics.partialReportsGeneratedHeading,
        sentence: diagnostics.partialReportAfterContent,
      }
    : {
        ...common,
        heading: diagnostics.partialReportReadyHeading,
        sentence: before(diagnostics.partialReportBeforeContent, reportTat),
      };
}

export function textsOf(order: OrderState): OrderTexts {
  const { status, appointmentTime } = order;
  if (isAmong(DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY, status)) return withSamples(order);
  if (isAmong(DIAGNOSTIC_REPORT_GENERATED_STATUS_ARRAY, status)) return withReports(order);
  if (status === 'PICKUP_REQUESTED')
    return {
      heading: diagnostics.homeSampleCollectionHeading,
      Icon: AppointmentIcon,
      sentence: diagnostics.homeSampleCollectionContent.replace(/ on $/, ifKnown` on ${appointmentTime}`),
      action: diagnostics.trackOrderText,
    };
  // Without a code the sentence is cut from " Please share OTP" on, so that the placeholder never
  // reaches the user.
  if (status === 'PHLEBO_CHECK_IN')
    return {
      heading: diagnostics.veloraAgentOnTheWay,
      sentence: order.phleboOtp
        ? diagnostics.phleboCheckInContent.replace('{{phleboOtp}}', order.phleboOtp)
        : diagnostics.phleboCheckInContent.replace(/ Please share OTP.*$/, ''),
      action: diagnostics.trackPhleboText,
    };
  if (status === 'PHLEBO_COMPLETED')
    return {
      heading: diagnostics.sampleCollectionCompletedText,
      sentence: order.isReportTimeCrossed
        ? diagnosticsHomePageOrderCards.phleboTrackStatusContent
        : before(diagnostics.phleboCheckInAfterContent, order.reportTat),
      action: order.mayRate ? diagnostics.rateVeloraAgent : undefined,
    };
  // Any status not matched above ends here, the empty one included.
  return {
    heading: diagnostics.bookingFor,
    Icon: AppointmentIcon,
    sentence: diagnostics.collectionAppointmentContent.replace('{{collectionTime}}', appointmentTime),
    action: diagnostics.collectionText,
  };
}
