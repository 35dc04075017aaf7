import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import { DIAGNOSTIC_NON_CART_ORDER_STATUS, starCount } from '@/config/tables/labTestLists';
import {
  DIAGNOSTIC_ORDER_CANCELLED_STATUS,
  DIAGNOSTIC_ORDER_FOR_PREPDATA,
  DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY,
  DIAGNOSTIC_SHOW_OTP_STATUS,
  DIAGNOSTIC_STATUS_BEFORE_SUBMITTED,
  DIAGNOSTIC_STATUS_REORDER_OPTION,
} from '@/config/tables/labTestStatuses';
import { instantRead } from '@/helpers/dates';
import { networkRead } from '@/helpers/days';
import { checkPatientAge } from '@/helpers/labTests/checks';
import { diagnosticOrderStatusCardHelper, getAdditionalViewInfoDetails } from '@/helpers/labTests/orderCards';
import { nameFormater } from '@/helpers/text';
import { shownItems, type ListedOrder, type ResampleConfig } from '../order';

dayjs.extend(advancedFormat);

type Visit = NonNullable<ListedOrder['diagnosticOrderPhlebotomists']>;

/** An order with what is known of its collector by now. */
export type ShownOrder = Omit<ListedOrder, 'diagnosticOrderPhlebotomists'> & {
  diagnosticOrderPhlebotomists: Maybe<
    Partial<Visit> & { allowCalling?: Maybe<boolean>; allowCallingETAText?: Maybe<string> }
  >;
};

export type CardContext = {
  resampleConfig?: ResampleConfig;
  /** What the back end says of all orders whose cancellation was asked for. */
  cancelRequestedReason?: Maybe<string>;
  /** The help desk shows which order it is, and offers help alone. */
  isHelp?: boolean;
};

const isOneOf = (statuses: readonly string[], status: Maybe<string>) => statuses.includes(status ?? '');

/** When the order was placed: "5th Mar". */
export const bookedOn = ({ createdDate }: Pick<ShownOrder, 'createdDate'>) =>
  createdDate ? networkRead(createdDate).format('Do MMM') : '';

/** What the card offers. */
export function offersOf(order: ShownOrder, resampleConfig?: ResampleConfig) {
  const { orderStatus, patientObj, patientId, patientAddressId } = order;
  const flags = diagnosticOrderStatusCardHelper(order, null);
  const isCancelled = isOneOf(DIAGNOSTIC_ORDER_CANCELLED_STATUS, orderStatus);
  const mayChange = flags.showEditProfileOption && !flags.isResampleOrder;
  return {
    /** A prescription from which no order was made yet. */
    isLead: isOneOf(DIAGNOSTIC_NON_CART_ORDER_STATUS, orderStatus),
    report: orderStatus === 'ORDER_COMPLETED' || flags.showReport,
    changeOfPatient: mayChange,
    moreTests: mayChange && Boolean(patientObj) && !checkPatientAge(patientObj),
    rescheduleOrCancel: flags.showReschedule && !isCancelled,
    reorder:
      isOneOf(DIAGNOSTIC_STATUS_REORDER_OPTION, orderStatus) &&
      Boolean(order.id && patientId && patientAddressId),
    refund: Boolean(resampleConfig?.refund),
    resample: Boolean(resampleConfig?.resample),
  };
}

export type CardOffers = ReturnType<typeof offersOf>;

/** Why the order was cancelled, or which of its samples were of no use. */
export function noteOf(order: ShownOrder, { cancelRequestedReason, isHelp }: CardContext) {
  const { sampleRejectedString } = diagnosticOrderStatusCardHelper(order, null);
  const note = getAdditionalViewInfoDetails({
    orderStatus: order.orderStatus,
    isCancelled: isOneOf(DIAGNOSTIC_ORDER_CANCELLED_STATUS, order.orderStatus),
    cancelRequestedText: cancelRequestedReason,
    cancellation: order.diagnosticOrderCancellation,
    rejectedNames: isHelp ? [] : sampleRejectedString,
  });
  return note.isPresent ? note.textToShow : undefined;
}

/** How to prepare for the tests, each advice once. */
export function preparationsOf({ orderStatus, diagnosticOrderLineItems }: ShownOrder) {
  if (!isOneOf(DIAGNOSTIC_ORDER_FOR_PREPDATA, orderStatus)) return [];
  const texts = shownItems(diagnosticOrderLineItems).map(({ itemObj }) => itemObj?.testPreparationData);
  return [...new Set(texts)].flatMap((text) => nameFormater(text) || []);
}

/** When the report comes, and what has to be done before. */
export function reportNoteOf({ orderStatus, attributesObj }: ShownOrder) {
  if (!attributesObj || !isOneOf(DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY, orderStatus)) return undefined;
  const { reportTATMessage, reportGenerationTime, expectedReportGenerationTime } = attributesObj;
  const promise = reportTATMessage || reportGenerationTime || undefined;
  const requirement = attributesObj.preTestingRequirement || undefined;
  if (!promise && !requirement) return undefined;
  const isOverdue = instantRead(expectedReportGenerationTime) <= Date.now();
  const { DIAGNOSTICS_REPORT_TAT_BREACH_TEXT } = AppConfig.Configuration;
  return { message: promise && (isOverdue ? DIAGNOSTICS_REPORT_TAT_BREACH_TEXT : promise), requirement };
}

/** The collector, who is shown only while the patient needs the one-time code for them. */
export const collectorOf = ({ orderStatus, diagnosticOrderPhlebotomists: visit }: ShownOrder) =>
  visit?.phleboOTP && isOneOf(DIAGNOSTIC_SHOW_OTP_STATUS, orderStatus) ? visit : undefined;

/** Whether to ask how the collector did. */
export const isCollectorUnrated = ({ orderStatus, diagnosticOrderPhlebotomists: visit }: ShownOrder) =>
  !isOneOf(DIAGNOSTIC_STATUS_BEFORE_SUBMITTED, orderStatus) &&
  Boolean(visit?.diagnosticPhlebotomists?.id) &&
  !starCount.some((star) => star === Number(visit?.phleboRating));
