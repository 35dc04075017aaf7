/*
 * Turns an order into the record that clients read, with its lines, bill, shipment, payment and
 * refunds. orderRecord puts the parts together; each part is worked out anew from the events that
 * have happened, the lines and the purchase, and nothing is written back. Two questions steer most
 * of it: whether the prescription was verified, before which an uploaded order shows no lines, and
 * whether the order is billed, after which the packed lines replace the ordered ones. Money is
 * looked up through the purchase, which may cover several orders and a membership.
 */
import { getPatientAddressList } from '../account/addresses.ts';
import { originOf, type Context } from '../core/context.ts';
import { DAY } from '../core/dates.ts';
import { addressFrom } from '../core/documents.ts';
import { round, sumOf } from '../core/money.ts';
import { refundStatus } from '../core/paidRecord.ts';
import { paidFor, paymentStatus, type Refund } from '../core/purchases.ts';
import { backAt, isBack, refundsFor } from '../core/refunds.ts';
import {
  billedAmount,
  billedLines,
  cashbackFor,
  happened,
  hasBeen,
  statusOf,
  type Order,
  type OrderEvent,
  type OrderLine,
} from './orders.ts';
import { pictureOf } from './records.ts';
import { standingOf } from './standing.ts';

const iso = (at: number) => new Date(at).toISOString();
/**
 * Rounds once, after everything is added, so that fractions of single lines do not pile up.
 */
const sum = (lines: OrderLine[], amount: (line: OrderLine) => number) =>
  round(lines.reduce((total, line) => total + amount(line) * line.quantity, 0));

/** What a pharmacist read from a prescription is known once it was verified. */
const linesOf = (order: Order) =>
  order.type === 'UPLOAD_PRESCRIPTION' && !hasBeen(order, 'PRESCRIPTION_VERIFIED') ? [] : order.lines;

/** The amount of an order; none before somebody has read its prescription. */
export const knownAmount = (order: Order) => (linesOf(order).length ? order.amount : 0);

/**
 * A purchase in a store has a bill number from the start and counts as billed without an
 * ORDER_BILLED event.
 */
const isBilled = (order: Order) => order.billNumber !== null || hasBeen(order, 'ORDER_BILLED');

/**
 * The time belongs in the id because a status can come twice: a courier's journey has
 * OUT_FOR_DELIVERY at 7 and again at 10 minutes.
 */
const entryOf =
  (context: Context, order: Order) =>
  ({ status, at, message, hidden }: OrderEvent) => ({
    id: `${order.number}-${status}-${at}`,
    orderStatus: status,
    statusDate: iso(at),
    hideStatus: !hidden,
    statusMessage: (message ?? '').replace('{site}', `${originOf(context)}/site`),
    customReason: null,
  });

/**
 * The discount is for one unit, the value for the whole line: three units at 80 with a list price
 * of 100 give an itemDiscount of 20 and an itemValue of 240.
 */
const lineRecord = ({ product, quantity, unitPrice }: OrderLine) => ({
  medicineSKU: product.sku,
  medicineName: product.name,
  price: unitPrice,
  mrp: product.price,
  quantity,
  isMedicine: product.type === 'Pharma' ? '1' : product.type === 'PL' ? '2' : '0',
  mou: product.units,
  itemDiscount: round(product.price - unitPrice),
  itemValue: round(unitPrice * quantity),
  isPrescriptionNeeded: product.needsPrescription ? 1 : 0,
  image: pictureOf(product),
  thumbnail: pictureOf(product),
});

/** Every item that was ordered or billed, with what the bill made of it. */
function billedRecords(order: Order) {
  // These are the ordered lines themselves where nothing else was packed, and both halves of each
  // record then agree.
  const billed = billedLines(order);
  const lineOf = (lines: OrderLine[], sku: string) => lines.find(({ product }) => product.sku === sku);
  // A set keeps the order of insertion, so ordered items come first and those that only the bill
  // has follow. An item on both sides gives one record.
  const skus = new Set([...order.lines, ...billed].map(({ product }) => product.sku));
  return [...skus].map((sku) => {
    const [before, after] = [lineOf(order.lines, sku), lineOf(billed, sku)];
    // Each sku was taken from one of the two lists, so at least one of the lines exists. The
    // missing side shows zeros: a substitute has an orderedQty of 0, an item left out a billedQty
    // of 0.
    const { product } = (after ?? before)!;
    const discount = (line?: OrderLine) => (line ? round(line.product.price - line.unitPrice) : 0);
    return {
      itemId: sku,
      itemName: product.name,
      orderedQty: before?.quantity ?? 0,
      billedQty: after?.quantity ?? 0,
      orderedPrice: before?.unitPrice ?? 0,
      billedPrice: after?.unitPrice ?? 0,
      orderedDiscountPrice: discount(before),
      billedDiscountPrice: discount(after),
      orderedMrp: before?.product.price ?? 0,
      billedMrp: after?.product.price ?? 0,
      image: pictureOf(product),
      thumbnail: pictureOf(product),
    };
  });
}

/** The share of an order that pays for a membership bought along: it stands with the first order. */
export const planShare = 'membership';

/**
 * A purchase keeps order ids as strings, while an order has its number as a number.
 */
const shareOf = ({ purchase, number }: Order) =>
  purchase?.shares.find(({ orderId }) => orderId === String(number));

/** By what names a purchase has the shares of an order, and of a membership with it. */
export const shareIdsOf = ({ purchase, number }: Order) =>
  purchase?.orderIds[0] === String(number) ? [String(number), planShare] : [String(number)];

/**
 * For the first order of a purchase this includes what was paid for the membership.
 */
const paidWith = (order: Order) => paidFor(order.purchase, ...shareIdsOf(order));

export function paymentTypeOf(order: Order) {
  // A share may have a payment of its own; otherwise that of the purchase counts. Without a
  // purchase there is no method.
  const method = paymentOf(order)?.method;
  const { credits } = paidWith(order);
  // An uploaded prescription is paid at the door unless it is called off, even though it may have
  // no payment yet.
  const isInCash = order.type === 'UPLOAD_PRESCRIPTION' || method === 'COD';
  // Nobody pays at the door for what was called off.
  if (isInCash && standingOf(order) !== 'gone') return credits ? 'CASHLESS_COD' : 'COD';
  // Reached by orders paid online and by those that are gone. A cancelled cash order with 50
  // credits redeemed is CASHLESS, without credits NO_PAYMENT; a cart order that has no payment yet
  // is NO_PAYMENT too.
  return method && (!isInCash || credits) ? 'CASHLESS' : 'NO_PAYMENT';
}

const paymentOf = (order: Order) => shareOf(order)?.payment ?? order.purchase?.payment;

export function paymentsOf(order: Order) {
  const payment = paymentOf(order);
  // Bank and voucher make up amountPaid, while credits are told apart in the fields for health
  // credits. With 300 from the bank, 100 from a voucher and 50 credits, amountPaid is 400.
  const paid = paidWith(order);
  return [
    {
      id: `${order.number}-payment`,
      paymentType: paymentTypeOf(order),
      amountPaid: round(paid.bank + paid.voucher),
      paymentRefId: payment ? order.purchase!.paymentOrderId : null,
      paymentStatus: payment ? paymentStatus(payment) : 'PENDING',
      paymentDateTime: payment?.at ?? iso(order.createdAt),
      responseCode: null,
      responseMessage: null,
      bankTxnId: payment?.reference ?? null,
      healthCreditsRedeemed: paid.credits,
      healthCreditsRedemptionRequest: paid.credits
        ? { Success: true, RedeemedPoints: paid.credits, PointsValue: paid.credits }
        : null,
      paymentMode: payment?.method ?? 'COD',
      paymentMethod: payment?.method ?? 'COD',
      refundAmount: sumOf(refundsOf(order), ({ refundAmount }) => refundAmount),
    },
  ];
}

/**
 * Counted from the moment of the refund, for the part that goes back as money; health credits take
 * their expected time from backAt instead.
 */
const daysToBank = 14 * DAY;

/** Money and health credits go back each on its own way. */
const waysBack = ({ id, amount, healthCredits, ...refund }: Refund, method: string) =>
  [
    { ...refund, id, amount, healthCredits: 0, mode: refund.mode ?? method },
    { ...refund, id: `${id}-hc`, amount: 0, healthCredits, mode: 'HEALTH_CREDITS' },
  ].filter((way) => way.amount + way.healthCredits > 0);

/** Where each refund of an order stands: asked for at first, then paid. */
export const refundsOf = (order: Order) =>
  refundsFor(order.purchase, String(order.number))
    .flatMap((refund) => waysBack(refund, paymentOf(order)?.method ?? ''))
    .map((way) => ({
      // Health credits go back without the payment service, which numbers refunds.
      refundId: way.amount ? way.id : null,
      orderId: order.number,
      refundAmount: way.amount + way.healthCredits,
      refundStatus: refundStatus(way),
      refundReason: way.reason,
      mode: way.mode,
      // Only a bank knows a refund by a number.
      rrn: way.amount && isBack(way) ? way.id.replaceAll(/\D/g, '') : null,
      createdDate: way.at,
      expectedRefundTime: iso(way.amount ? Date.parse(way.at) + daysToBank : backAt(way)),
      completedDate: isBack(way) ? iso(backAt(way)) : null,
    }));

/** Who brings the order: a courier, whose parcels can be followed, or a rider, who can be called. */
function carrierOf(order: Order) {
  // This has to be asked first: a courier's parcel is later OUT_FOR_DELIVERY too, and would
  // otherwise turn from a parcel with a number into a rider's delivery.
  if (hasBeen(order, 'SHIPPED'))
    return { trackingNo: `DX${order.number}`, trackingProvider: 'Dravelo Express', driverDetails: null };
  if (!hasBeen(order, 'OUT_FOR_DELIVERY'))
    return { trackingNo: null, trackingProvider: null, driverDetails: null };
  return {
    trackingNo: `VR${order.number}`,
    trackingProvider: 'Velora Riders',
    driverDetails: { driverName: 'Suresh Kumar', driverPhone: order.store.phone },
  };
}

function shipmentsOf(context: Context, order: Order) {
  // From the bill on, the packed lines count. Before it, linesOf holds back what nobody has
  // verified.
  const lines = isBilled(order) ? billedLines(order) : linesOf(order);
  const amount = billedAmount(order);
  const { credits, voucher } = paidWith(order);
  // Verifying a prescription is not enough for a shipment; an uploaded order has none until it is
  // billed. A cart order has one from the start.
  if (order.type === 'UPLOAD_PRESCRIPTION' && !isBilled(order)) return [];
  // Clients get the items as a JSON string, the same one for the shipment and for its invoice.
  const items = JSON.stringify(
    lines.map(({ product, quantity, unitPrice }) => ({
      itemId: product.sku,
      itemName: product.name,
      quantity,
      issuedQty: quantity,
      mou: product.units,
      mrp: product.price,
      totalMrp: round(product.price * quantity),
      price: unitPrice,
    })),
  );
  // The list prices less the discount plus delivery make the invoice. Two units at 80 instead of
  // 100 with 25 for delivery give an mrpValue of 200, a discountValue of 40 and an invoiceValue of
  // 185; with 50 credits redeemed, 135 are left as cashValue. JSON.stringify leaves out a
  // discountValue that is undefined.
  const bill = {
    billNumber: order.billNumber ?? `VB${order.number}`,
    billDateTime: iso(order.createdAt),
    mrpValue: sum(lines, ({ product }) => product.price),
    // A bill names a discount only where there is one.
    discountValue: sum(lines, ({ product, unitPrice }) => product.price - unitPrice) || undefined,
    deliveryCharges: order.deliveryCharges,
    invoiceValue: amount,
    cashValue: paymentTypeOf(order) === 'CASHLESS' ? 0 : round(amount - credits - voucher),
  };
  // Only past events are told, so what is planned does not reach the client. The last of them
  // dates the shipment, or the creation of the order if none has happened.
  const events = happened(order);
  return [
    {
      id: `${order.number}-1`,
      siteId: order.store.storeCode,
      siteName: order.store.storename,
      ...carrierOf(order),
      trackingUrl: null,
      updatedDate: iso(events.at(-1)?.at ?? order.createdAt),
      currentStatus: statusOf(order),
      itemDetails: items,
      medicineOrdersStatus: events.map(entryOf(context, order)),
      medicineOrderInvoice: isBilled(order)
        ? [
            {
              id: bill.billNumber,
              siteId: order.store.storeCode,
              remarks: '',
              requestType: 'BILLING',
              vendorName: 'Velora Pharmacy',
              billDetails: JSON.stringify(bill),
              itemDetails: items,
            },
          ]
        : [],
    },
  ];
}

/** An order as the lists and its page read it. */
export function orderRecord(context: Context, order: Order) {
  const lines = linesOf(order);
  const { patient, address, store } = order;
  const cashback = cashbackFor(order);
  // A purchase in a store shows this fixed status here, while its shipment goes on telling the
  // status of its events.
  const status = order.billNumber ? 'PURCHASED_IN_STORE' : statusOf(order);
  return {
    id: order.id,
    orderAutoId: order.number,
    billNumber: order.billNumber,
    transactionId: order.transactionId,
    createdDate: iso(order.createdAt),
    quoteDateTime: iso(order.createdAt),
    orderType: order.type,
    deliveryType: order.delivery,
    currentStatus: status,
    latestOrderStatus: status,
    orderTat: iso(order.promisedAt),
    oldOrderTat: null,
    tatType: 'STORE',
    meta: {
      reUploadPresc: order.wantsPrescriptionAgain,
      shipmentNo: order.shipmentNo,
      totalShipments: order.totalShipments,
    },
    medicineOrdersStatus: happened(order).map(entryOf(context, order)),
    medicineOrderLineItems: lines.map(lineRecord),
    billedItems: isBilled(order) ? billedRecords(order) : [],
    medicineOrderShipments: shipmentsOf(context, order),
    appointmentId: null,
    consultInfo: order.consult && {
      doctorName: order.consult.doctorName,
      appointmentDateTime: iso(order.consult.at),
    },
    customerComment: order.comment,
    prescriptionOptionSelected: order.prescriptionOption,
    prescriptionImageUrl: order.prescriptions
      .map(({ fileUrl }) => addressFrom(originOf(context), fileUrl))
      .join(','),
    lumyxPrescriptionFileId: order.prescriptions.map(({ lumyxFileId }) => lumyxFileId).join(','),
    coupon: order.coupon,
    couponDiscount: order.couponDiscount,
    productDiscount: order.productDiscount,
    redeemedAmount: paidWith(order).credits,
    devliveryCharges: order.deliveryCharges,
    packagingCharges: 0,
    estimatedAmount: knownAmount(order),
    totalCashBack: round(cashback.orvana + cashback.coupon),
    amountBreakUp: {
      totalCashBack: round(cashback.orvana + cashback.coupon),
      // Of what a pharmacist read from a prescription only the sum is known.
      ...(order.type === 'CART_ORDER' && {
        orvanaCashBack: cashback.orvana,
        couponCashBack: cashback.coupon,
      }),
    },
    medicineOrderPayments: paymentsOf(order),
    medicineOrderRefunds: refundsOf(order),
    // Being a function, this looks up the addresses only when somebody asks for the patient, not
    // for every order of a list.
    patient: () => ({ ...patient, ...getPatientAddressList(null, { patientId: patient.id }, context) }),
    patientAddressId: address?.id ?? null,
    medicineOrderAddress: address,
    shopId: store.storeCode,
    shopAddress: JSON.stringify(store),
    alertStore: order.storeAlerted,
    medicineOrderOTP: {
      deliveryotp: statusOf(order) === 'OUT_FOR_DELIVERY' ? order.codes.delivery : null,
      pickupotp: statusOf(order) === 'READY_AT_STORE' ? order.codes.pickup : null,
      fwdreturnotp: null,
      revreturnotp: statusOf(order) === 'RVP_ASSIGNED' ? order.codes.return : null,
    },
  };
}
