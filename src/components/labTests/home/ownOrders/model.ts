/*
 * Turns an order into what its card shows and into the name of the action behind its main button.
 * cardOf formats the times, reduces the order to a plain state for textsOf, and adds the patient's
 * name, the preparations and the payment message to the texts that come back. A missing status is
 * read as an empty string by both exported functions. The order itself is not changed, but cardOf
 * compares with the current time, so the same order can give another card later.
 */
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import type { Maybe } from '@/common/maybe';
import {
  DIAGNOSTIC_REPORT_GENERATED_STATUS_ARRAY,
  DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY,
} from '@/config/tables/labTestStatuses';
import { networkRead } from '@/helpers/days';
import { textsOf } from './orderTexts';
import type { TestOrder } from './types';

// For days such as "2nd".
dayjs.extend(advancedFormat);

const formatted = (moment: Maybe<string>, format: string) =>
  moment ? networkRead(moment).format(format) : '';

/** The user no longer has to prepare for the visit. */
const isAfterCollection = (status: string) =>
  status === 'PHLEBO_COMPLETED' ||
  DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY.includes(status) ||
  DIAGNOSTIC_REPORT_GENERATED_STATUS_ARRAY.includes(status);

const preparationsFor = ({ diagnosticOrderLineItems: lines }: TestOrder) =>
  (lines ?? []).flatMap((line) => line?.itemObj?.preTestingRequirement || []);

/** All that the card of an order shows. */
export function cardOf(order: TestOrder) {
  const { attributesObj: times, diagnosticOrderPhlebotomists: visit, patientObj: patient } = order;
  const status = order.orderStatus ?? '';
  const promised = times?.expectedReportGenerationTime;
  const reported = times?.reportGenerationTime;
  // The actual time wins here, while the text prefers the promised one. With a promise for 18:00
  // and reports made at 16:00, at 17:00 the text names 18:00 and the time already counts as
  // crossed.
  const due = reported || promised;
  const { paymentLinkURL, paymentLinkMessage } = order.diagnosticOrderPaymentLinks ?? {};
  return {
    ...textsOf({
      status,
      reportTat: formatted(promised || reported, 'Do MMM, hh:mm a'),
      isReportTimeCrossed: !!due && dayjs(due).isBefore(dayjs()),
      appointmentTime: formatted(order.slotDateTimeInUTC, 'DD MMM, hh:mm a'),
      phleboOtp: visit?.phleboOTP,
      mayRate: !!visit && !visit.phleboRating,
      hasInvoice: !!order.invoiceURL,
    }),
    patientName: `${patient?.firstName ?? ''} ${patient?.lastName ?? ''}`.trim(),
    isAfterCollection: isAfterCollection(status),
    preparations: preparationsFor(order),
    payment: paymentLinkURL && order.paymentOrderId ? paymentLinkMessage || undefined : undefined,
  };
}

/** What the main action of an order's card does. */
export function actionOf({ orderStatus }: TestOrder) {
  const status = orderStatus ?? '';
  if (DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY.includes(status) || status === 'PHLEBO_COMPLETED')
    return 'rate';
  // The first match wins, so a status in both groups would lead to rating.
  if (DIAGNOSTIC_REPORT_GENERATED_STATUS_ARRAY.includes(status)) return 'report';
  return status === 'PHLEBO_CHECK_IN' ? 'trackCollector' : 'trackOrder';
}
