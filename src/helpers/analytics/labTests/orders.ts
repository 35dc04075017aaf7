/*
 * Reports what users do with orders they have already placed: looking at them, tracking, moving,
 * keeping, repeating or correcting them, calling the sample collector, giving feedback and opening
 * reports. Each function maps its argument to the keys of one event and passes a builder for them
 * to `tell`. The functions do not depend on each other or on any order of calls. Loading the
 * module extends dayjs, which the date of a repeated order needs.
 */
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import type { Maybe } from '@/common/maybe';
import { DIAGNOSTIC_STATUS_REORDER_OPTION } from '@/config/tables/labTestStatuses';
import { createPatientAttributes } from '../builders';
import { nameOf, type Profile } from '../people';
import { yesNo } from '../pharmacyCart';
import { aboutUser, tell, whenGiven, type About } from './attributes';

// For days such as "2nd".
dayjs.extend(advancedFormat);

type Id = Maybe<string | number>;
/**
 * Whatever dayjs can read. It takes undefined as the present moment, but null as an invalid date.
 */
type Moment = Maybe<string | number | Date>;

type OrderList = About & {
  /** A value of `MY_ORDERS_PAGE_SOURCE`. */
  source: string;
  city: Maybe<string>;
  latestOrder: Maybe<{ displayId?: Id; orderStatus?: Maybe<string> }>;
};

/**
 * The id goes through `JSON.stringify`, so a number reads '12' while an id that is text keeps its
 * quotes. Without an order it stays undefined.
 */
export const DiagnosticMyOrdersPageViewed = ({ latestOrder, ...list }: OrderList) =>
  tell('Diagnostic My Orders page viewed', () => ({
    ...aboutUser(list),
    'Latest orderid': JSON.stringify(latestOrder?.displayId),
    'Latest order status': latestOrder?.orderStatus,
    Source: list.source,
    City: list.city,
  }));

type Tracking = About & { orderId: Id; latestStatus: Maybe<string>; source: 'Home' | 'My Order' };

/**
 * The patient's keys are written after `aboutUser`, so they replace equal ones from there.
 */
export const DiagnosticTrackOrderViewed = (order: Tracking) =>
  tell('Diagnostic track order viewed', () => ({
    ...aboutUser(order),
    'Patient UHID': order.patient?.uhid,
    'Patient Name': nameOf(order.patient),
    'Latest Order Status': order.latestStatus,
    'Order id': order.orderId,
    Source: order.source,
  }));

type Summary = About & { amount: Maybe<number>; orderId: Id; orderStatus: Maybe<string> };

export const DiagnosticOrderSummaryViewed = (order: Summary) =>
  tell('Diagnostic order summary viewed', () => ({
    ...aboutUser(order),
    'Order amount': order.amount,
    'Order ID': String(order.orderId),
    'Order status': order.orderStatus,
  }));

type Moved = About & {
  reason: string;
  slotTime: string;
  /**
   * Sent with the day first and dashes, such as '14-06-2024'. The time comes separately, as text
   * that is passed on unchanged.
   */
  slotDate: Moment;
  orderId: Id;
  /** For whom the order is. */
  orderPatient?: Maybe<Profile>;
};

/**
 * The name is that of the order's patient, who may differ from the current one; the current
 * patient is the fallback. The common attributes still describe `patient`.
 */
export const DiagnosticRescheduleOrder = (order: Moved) =>
  tell('Diagnostic order rescheduled', () => ({
    ...aboutUser(order),
    'Reschedule reason': order.reason,
    'Slot Time': order.slotTime,
    'Slot Date': dayjs(order.slotDate).format('DD-MM-YYYY'),
    'Order id': order.orderId,
    'Patient Name': nameOf(order.orderPatient ?? order.patient),
  }));

type Retained = {
  preBookingId: Id;
  displayId: Id;
  /**
   * Gives both the date and the time of the event. Half past seven in the evening of 14 June 2024
   * reads '14/06/2024' and '07:30 PM', with slashes unlike the rescheduling event.
   */
  slotDateTime: Moment;
  cancelReason: string;
  choice: 'Add Test' | 'Edit Patient' | 'Reschedule';
  patient: Maybe<Profile>;
  city: Maybe<string>;
};

/** Somebody who wanted to cancel chose something else. */
export const DiagnosticCancellationRetention = ({ patient, slotDateTime, ...order }: Retained) =>
  tell('Diagnostic retain cancellation CTA clicked', () => ({
    preBookingId: order.preBookingId,
    displayId: order.displayId,
    'Slot Date': dayjs(slotDateTime).format('DD/MM/YYYY'),
    'Slot Time': dayjs(slotDateTime).format('hh:mm A'),
    'Cancel Reason': order.cancelReason,
    'CTA clicked': order.choice,
    'Patient Name': nameOf(patient),
    'Patient Gender': patient?.gender === 'MALE' ? 'Mr.' : 'Ms.',
    'Patient Mobile': patient?.mobileNumber,
    City: order.city,
  }));

export const DiagnosticAddTestClicked = (order: About & { orderId: Id; orderStatus: Maybe<string> }) =>
  tell('Diagnostic modify order clicked', () => ({
    ...aboutUser(order),
    'Order id': order.orderId,
    UHID: order.patient?.uhid,
    'Order status': order.orderStatus,
  }));

/**
 * Nearly everything may be missing, down to single entries of the lists, so the readers below use
 * `?.` throughout.
 */
type EarlierOrder = {
  displayId?: Id;
  orderStatus?: Maybe<string>;
  totalPrice?: Maybe<number>;
  slotDateTimeInUTC?: Maybe<string>;
  patientAddressObj?: Maybe<{ city?: Maybe<string> }>;
  diagnosticOrderLineItems?: Maybe<readonly Maybe<{ itemId?: Id; itemName?: Maybe<string> }>[]>;
  diagnosticOrdersStatus?: Maybe<
    readonly Maybe<{ orderStatus?: Maybe<string>; statusDate?: Maybe<string> }>[]
  >;
};

/**
 * Takes the first entry, in the order of the list, whose status is among those that allow a
 * reorder. An entry without a status is looked up as ''.
 */
function daysSinceEnd({ diagnosticOrdersStatus }: EarlierOrder) {
  const end = diagnosticOrdersStatus?.find((entry) =>
    DIAGNOSTIC_STATUS_REORDER_OPTION.includes(entry?.orderStatus ?? ''),
  );
  // Whole days, cut off and not rounded: 36 hours give 1. A result of 0 means either less than a
  // day or no end with a date.
  return end?.statusDate ? dayjs().diff(end.statusDate, 'day') : 0;
}

/**
 * `user` supplies just the mobile number; the common attributes are about `patient`.
 */
type Again = About & { order: EarlierOrder; user: Maybe<Profile> };

/**
 * Ids and names are two JSON lists in the same order. A missing value becomes null inside its
 * list, so the positions still match, and an order without items gives '[]' for both. The date
 * reads like '2nd Jun 2024'.
 */
export const DiagnosticReorderClicked = ({ order, user, ...about }: Again) =>
  tell('Diagnostic reorder clicked', () => ({
    ...aboutUser(about),
    'Patient MobileNumber': user?.mobileNumber,
    'Item ids': JSON.stringify(order.diagnosticOrderLineItems?.map((line) => line?.itemId) ?? []),
    'Item names': JSON.stringify(order.diagnosticOrderLineItems?.map((line) => line?.itemName) ?? []),
    'Previous order date': dayjs(order.slotDateTimeInUTC).format('Do MMM YYYY'),
    'No of days': daysSinceEnd(order),
    'Previous order city': order.patientAddressObj?.city,
    'Previous order id': order.displayId,
    'Previous order amount': order.totalPrice,
    'Previous order status': order.orderStatus,
  }));

// The sample collector

type Call = About & { orderId: Id; collectorName: Maybe<string>; displayId: Id; preBookingId?: Id };

/**
 * A missing `preBookingId` is sent as '', so the key is present either way.
 */
export const DiagnosticPhleboCallingClicked = (call: Call) =>
  tell('Diagnostic phlebo calling clicked', () => ({
    ...aboutUser(call),
    UHID: call.patient?.uhid,
    'Order id': call.orderId,
    'Phlebo Name': call.collectorName,
    displayId: call.displayId,
    prebookingId: call.preBookingId ?? '',
  }));

export const DiagnosticTrackPhleboClicked = (
  click: About & { orderId: Id; source: 'My Order' | 'Home'; isOpened: boolean },
) =>
  tell('Diagnostic track phlebo clicked', () => ({
    ...aboutUser(click),
    'Order id': click.orderId,
    Source: click.source,
    UHID: click.patient?.uhid,
    'Link opened': yesNo(click.isOpened),
  }));

/**
 * Has no membership flag, unlike the types built on `About`, so its event starts from
 * `createPatientAttributes`.
 */
type CollectorFeedback = {
  patient: Maybe<Profile>;
  rating: Maybe<string | number>;
  feedback: string;
  collectorName: Maybe<string>;
  collectorId: Id;
  orderId: Id;
  comment: string;
  source: string;
  orderStatus?: Maybe<string>;
};

export const DiagnosticPhleboFeedbackSubmitted = (given: CollectorFeedback) =>
  tell('Diagnostic phlebo feedback submitted', () => ({
    ...createPatientAttributes(given.patient),
    Rating: given.rating,
    Feedback: given.feedback,
    'Phlebo Name': given.collectorName,
    'Order id': given.orderId,
    'Phlebo id': given.collectorId,
    Comment: given.comment,
    Source: given.source,
    'Order Status': given.orderStatus ?? '',
  }));

// After the visit

type OrderFeedback = About & {
  rating: Maybe<string | number>;
  toImprove: string;
  displayId: Id;
  source?: string;
};

export const DiagnosticFeedbackSubmitted = (given: OrderFeedback) =>
  tell('Diagnostic feedback submitted', () => ({
    ...aboutUser(given),
    Rating: given.rating,
    'Thing to Improve selected': given.toImprove,
    'Display Id': given.displayId,
    Source: given.source,
  }));

type ReportView = About & {
  source: 'Home' | 'Track Order';
  isGenerated: boolean;
  /** A value of `DiagnosticReportActions`. */
  action: string;
  /**
   * Turned into text when present. The `&&` stops a missing id from becoming the text 'undefined',
   * which `whenGiven` would see as a value.
   */
  orderId?: Id;
};

export const DiagnosticViewReportClicked = (report: ReportView) =>
  tell('Diagnostic view reports', () => ({
    ...aboutUser(report),
    Source: report.source,
    'Report generated': yesNo(report.isGenerated),
    Action: report.action,
    ...whenGiven({ 'Order id': report.orderId && String(report.orderId) }),
  }));

/**
 * The whole object is sent as the attributes, so these field names are the keys of the event.
 * Renaming a field changes what is reported, and an extra property on the object would go along.
 */
type Corrected = {
  displayId: Id;
  /** The name and the gender, as a list in a text. */
  oldPatient: string;
  newPatient: string;
  /** A value of `DIAGNOSTIC_EDIT_PAITENT_SOURCE`. */
  source: Maybe<string>;
  /** A value of `DIAGNOSTIC_EDIT_PAITENT_ITEMS`. */
  type: Maybe<string>;
};

/** The order has got another patient. */
export const DiagnosticEditPatientDetails = (corrected: Corrected) =>
  tell('Diagnostic edit patient details', () => corrected);
