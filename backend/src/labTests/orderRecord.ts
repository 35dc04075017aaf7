/*
 * Turns an order into the records that queries return. `orderRecord` builds the whole answer from
 * smaller records for lines, events, payments and the payment link, while `testRecords` lists
 * single tests with their state. Status and history are worked out at each call from the events
 * whose time has come, so the same order reads differently later without being changed. Amounts
 * paid come from the order's purchases, and those of a line from the line itself.
 */
import { twoSampleTest } from '../../demo/labItems.ts';
import { patientOf } from '../account/profiles.ts';
import { MINUTE, slotName, soonText } from '../core/dates.ts';
import { givenIn, paidBy, partOf, plus, totalOf } from '../core/ledger.ts';
import { round } from '../core/money.ts';
import { paidFor, paymentStatus } from '../core/purchases.ts';
import { itemRecord } from './itemRecords.ts';
import { preparation, reportHours, testsOf, type Item } from './items.ts';
import {
  amountOf,
  bookedTogether,
  happened,
  isCash,
  isOver,
  isRejected,
  rejectedLines,
  reportPromisedAt,
  shareIdsOf,
  statusOf,
  type Line,
  type Order,
} from './orders.ts';
import { pricesOf } from './prices.ts';
import { invoiceAddress, reportAddress } from './reports.ts';
import { SLOT_MINUTES, slotMinutesIn } from './slots.ts';
import { visitDetails, visitRecord } from './visit.ts';

/**
 * Expects milliseconds since the epoch; an invalid number makes `toISOString` throw.
 */
export const moment = (at: number) => new Date(at).toISOString();

/** When the report is promised; nothing before the order is confirmed. */
export function reportMessage(order: Order) {
  // A late line keeps the promise visible although the first report has already ended the order.
  const isAwaited = !isOver(order) || order.lines.some(({ isLate }) => isLate);
  return order.lines.length && isAwaited && statusOf(order) !== 'PAYMENT_PENDING'
    ? `Report by ${soonText(reportPromisedAt(order))}`
    : '';
}

/** What the user gave for a part of the price: an offer of the bank may have taken something off. */
function givenFor({ id, payments }: Order, price: number) {
  // Sums the shares under the order's own id across booking and later changes. The share for the
  // visit is left out, so its charges do not count as money given for tests. If nothing has been
  // paid, the plain price is returned.
  const paid = payments.map((purchase) => paidFor(purchase, id)).reduce(plus, paidBy());
  return totalOf(paid) ? givenIn(partOf(paid, price)) : price;
}

const rejectedRecord = (order: Order, { item, mrp, price, groupPlan }: Line) => ({
  itemId: item.id,
  itemName: item.name,
  mrp,
  price,
  groupPlan,
  effectiveAmountPaid: givenFor(order, price),
});

function lineRecord(origin: string, order: Order, line: Line) {
  const { item, mrp, groupPlan } = line;
  const testPreparationData = preparation(item);
  const record = { ...itemRecord(item, order.city, origin), testPreparationData };
  // `rejectedLines` stays empty until the rejection event has happened, so rejections already
  // noted on a line do not show too early. The filter then keeps those of this line, compared by
  // identity.
  const rejected = rejectedLines(order)
    .filter((one) => line.rejected?.includes(one))
    .map((one) => rejectedRecord(order, one));
  // The first entry of `pricingObj` adds the coupon's discount back: a line of 500 with 100 off
  // has a price of 400 and is listed at 500 there. The other plans are looked up anew, whereas
  // this one keeps what the line recorded. Nothing is eligible for a refund any more once the
  // patient has chosen a remedy.
  return {
    id: line.id,
    itemId: item.id,
    itemName: item.name,
    itemType: record.itemType,
    quantity: 1,
    price: line.price,
    groupPlan,
    couponDiscAmount: line.couponDiscount,
    editOrderID: line.changeId,
    isRemoved: false,
    testPreparationData,
    packageCalculatedMrp: record.packageCalculatedMrp,
    pricingObj: [
      { mrp, groupPlan, price: round(line.price + line.couponDiscount) },
      ...pricesOf(item, order.city).filter((other) => other.groupPlan !== groupPlan),
    ],
    itemObj: {
      ...record,
      preTestingRequirement: testPreparationData,
      reportGenerationTime: `Within ${reportHours(item, order.address.zipcode)} hours`,
    },
    diagnostics: record,
    rejectedItems: rejected,
    refundEligibleItems: order.afterRejection ? [] : rejected,
  };
}

/** Each event once, and for every test what happened to its sample. */
function statusRecords(order: Order) {
  const ofSamples = new Set(['SAMPLE_SUBMITTED', 'SAMPLE_REJECTED_IN_LAB', 'REPORT_GENERATED']);
  return happened(order).flatMap(({ status, at }, index) => {
    const record = {
      id: `${order.id}-${index}`,
      orderStatus: status,
      statusDate: moment(at),
      hideStatus: false,
    };
    if (!ofSamples.has(status)) return [record];
    // A submitted sample concerns every line, a rejection only the rejected tests. A report leaves
    // out late lines and those rejected as a whole. A package with one rejected test still counts
    // as reported, because the rejection names the test and not the package.
    const lines =
      status === 'SAMPLE_REJECTED_IN_LAB'
        ? rejectedLines(order)
        : order.lines.filter(
            (line) => status === 'SAMPLE_SUBMITTED' || !(line.isLate || isRejected(line, line.item)),
          );
    // Records of one event share its index, so the line's id is added to tell them apart.
    return lines.map(({ id, item }) => ({
      ...record,
      id: `${record.id}-${id}`,
      itemId: item.id,
      itemName: item.name,
    }));
  });
}

/** What was paid for an order, booking and changes each for itself. */
const transactions = (order: Order) =>
  order.payments.flatMap((purchase) => {
    // A payment noted on the order's own share goes before that of the whole purchase.
    const payment = purchase.shares.find(({ orderId }) => orderId === order.id)?.payment ?? purchase.payment;
    if (!payment) return [];
    // Includes the visit's share if this order bears the charges, unlike the sum in `givenFor`.
    const paid = paidFor(purchase, ...shareIdsOf(order));
    const { offer } = payment;
    // What the bank's offer took off is not in here and is added again for `prepaidAmount`: 450
    // from the bank with an offer of 50 gives 450 here and 500 there.
    const effectivePrepaidAmount = round(paid.bank + paid.voucher);
    return {
      healthCreditsUsed: paid.credits,
      paymentMethod: payment.method,
      paymentStatus: paymentStatus(payment),
      effectivePrepaidAmount,
      prepaidAmount: round(effectivePrepaidAmount + paid.offer),
      offers: offer && paid.offer ? [{ offer_code: offer.code, offer_description: offer }] : [],
    };
  });

/** Whoever is still to be visited of those who are paid for together. */
const standingTogether = ({ account, parentId }: Order) =>
  bookedTogether(account, parentId).filter((one) => !isOver(one));

/** What is not paid yet can be paid online until somebody comes. */
function paymentLink(order: Order) {
  const status = statusOf(order);
  // A cash order can switch to online payment only while the pickup is requested; from the
  // collector's check-in on there is no link.
  const isOpen = status === 'PAYMENT_PENDING' || (isCash(order) && status === 'PICKUP_REQUESTED');
  const [purchase] = order.payments;
  // While a payment is pending no link is given, so that the user is not led to pay a second time.
  if (!isOpen || !purchase || purchase.payment?.status === 'PENDING') return null;
  // The payment asks for what was booked and still stands: tests that were added would be left to pay in cash.
  if (standingTogether(order).some((one) => one.payments.length > 1)) return null;
  return {
    paymentLinkURL: `vudovuderovozi://payment?${purchase.paymentOrderId}`,
    paymentLinkMessage: isCash(order) ? 'Pay online instead of cash' : 'Pay to confirm your order',
  };
}

export function orderRecord(origin: string, order: Order) {
  const { account, patient, address, city, at, charges, payments, reschedules, cancellation } = order;
  const status = statusOf(order);
  // Looks at all orders booked together, so it can be true for an order that is itself over while
  // another still stands.
  const allowPayment = standingTogether(order).length > 0;
  // Undefined until a report event has happened; the visit number and the report time depend on
  // it.
  const reportedAt = happened(order).find((event) => event.status === 'REPORT_GENERATED')?.at;
  const rescheduled = reschedules.at(-1);
  // An order without lines, such as one made from prescriptions, has no date or slot fields at
  // all, since spreading `false` adds nothing. `totalPrice` includes the charges: lines of 400 and
  // 300 with charges of 50 give 750. In the reschedule record the first date is the time the visit
  // was moved from, the second the time that holds now.
  return {
    id: order.id,
    preBookingId: `HC${order.number}`,
    parentOrderId: order.parentId,
    primaryOrderID: order.parentId,
    displayId: order.number,
    isRescheduled: reschedules.length > 0,
    rescheduleCount: reschedules.length,
    resampledOrderId: order.resampledOrderId,
    areaId: null,
    cityId: city.id,
    city: city.name,
    patientId: patient.id,
    patientObj: patientOf(account, patient),
    patientAddressId: address.id,
    patientAddressObj: address,
    orderType: 'HC',
    orderStatus: status,
    createdDate: moment(order.createdAt),
    totalPrice: amountOf(order),
    paymentType: isCash(order) ? 'COD' : 'ONLINE_PAYMENT',
    paymentOrderId: payments[0]?.paymentOrderId,
    allowPayment,
    paymentNotAllowedErrorString: allowPayment ? '' : 'This order can no longer be paid.',
    ...(order.lines.length > 0 && {
      diagnosticDate: moment(at),
      slotTimings: `${slotName(at)} - ${slotName(at + SLOT_MINUTES * MINUTE)}`,
      slotId: slotName(at),
      slotDateTimeInUTC: moment(at),
    }),
    collectionCharges: charges.collection,
    couponCode: order.coupon,
    couponDiscAmount: round(order.lines.reduce((total, line) => total + line.couponDiscount, 0)),
    totalOrvanaCashback: order.lines.reduce((total, { cashback }) => total + cashback, 0),
    visitNo: reportedAt && order.reportIn !== 'unnumbered' ? `V${order.number}` : '',
    labReportURL: reportAddress(origin, order),
    invoiceURL: invoiceAddress(origin, order),
    passportNo: order.passport,
    isNonCartOrder: !!order.prescriptions,
    prescriptionItemsObj: order.prescriptions && {
      comments: order.comment,
      prescriptions: order.prescriptions,
    },
    attributesObj: {
      isMultiUhid: order.isOneOfSeveral,
      preTestingRequirement: preparation(...order.lines.map(({ item }) => item)),
      // That of the last report, which is still to come where some are there.
      reportGenerationTime: reportedAt && status !== 'PARTIAL_ORDER_COMPLETED' ? moment(reportedAt) : null,
      expectedReportGenerationTime: order.lines.length ? moment(reportPromisedAt(order)) : null,
      reportTATMessage: reportMessage(order),
      slotDurationInMinutes: slotMinutesIn(city),
      initialCollectionCharges: charges.collection,
      homeCollectionCharges: charges.collection,
      distanceCharges: charges.distance,
    },
    diagnosticOrdersStatus: statusRecords(order),
    diagnosticOrderLineItems: order.lines.map((line) => lineRecord(origin, order, line)),
    phleboDetailsObj: visitDetails(origin, order),
    diagnosticOrderPhlebotomists: visitRecord(origin, order),
    diagnosticOrderReschedule: rescheduled && {
      rescheduleDate: moment(rescheduled.from),
      rescheduleDateTimeInUTC: moment(at),
      rescheduleReason: rescheduled.reason,
      comments: rescheduled.comment,
    },
    diagnosticOrderCancellation: cancellation && {
      diagnosticOrdersId: order.id,
      cancellationReason: cancellation.reason,
      cancelType: 'PATIENT',
      cancelByName: patient.firstName,
      comments: cancellation.comment,
    },
    diagnosticOrderTransactions: transactions(order),
    diagnosticOrderPaymentLinks: paymentLink(order),
  };
}

/** Of one test the second sample is still to come when the laboratory has the first. */
const sampleStatus = (test: Item, status: string) =>
  test === twoSampleTest && status === 'SAMPLE_SUBMITTED' ? 'SAMPLE_NOT_COLLECTED_IN_LAB' : status;

/** The tests of a line with what has become of them; a package counts as its tests. */
export function testRecords(order: Order) {
  const events = happened(order);
  // Takes the latest event of a status, as one may occur more than once.
  const last = (status: string) => events.findLast((event) => event.status === status);
  return order.lines.flatMap((line) => {
    const { item } = line;
    return testsOf(item).flatMap((test) => {
      const result = isRejected(line, test) ? 'SAMPLE_REJECTED_IN_LAB' : 'REPORT_GENERATED';
      // A late line stays at its submitted sample even when the report of the others is there. Any
      // other test falls back to that state while its own result has not happened yet.
      const event = (!line.isLate && last(result)) || last('SAMPLE_SUBMITTED');
      // Before the laboratory has the samples there is nothing to tell, and the test is left out.
      if (!event) return [];
      // The package fields are null where the line is the test itself, which is seen by comparing
      // the item objects.
      return {
        itemId: test.id,
        itemName: test.name,
        packageId: test === item ? null : item.id,
        packageName: test === item ? null : item.name,
        orderStatus: sampleStatus(test, event.status),
        statusDate: moment(event.at),
      };
    });
  });
}
