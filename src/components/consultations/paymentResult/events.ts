/*
 * Turns a paid order into the one event that tells the engagement service about the sale. The
 * caller collects the route parameters, the order, the fetched appointment and the user's data;
 * this code works out the discounts and joins them with the attributes that the analytics helper
 * builds. Nothing is fetched or returned here.
 */
import { getConsultChargedEventAttr } from '@/helpers/analytics/builders';
import { postCleverTapChargedEvent } from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import type { Patient } from '@/providers/appCommonValues';
import type { Appointment, ConsultResultParams, PaidOrder } from './model';

type Purchase = {
  params: ConsultResultParams;
  order: PaidOrder;
  appointment: Appointment | undefined;
  family: readonly Patient[];
  isMember: boolean;
  /** The price of the plan that the user holds, for when none was bought with the consultation. */
  planPrice: unknown;
  pinCode?: string;
};

/** Tells the engagement service what was sold. */
export function consultationCharged({ params, order, appointment, family, ...buyer }: Purchase) {
  const { paymentStatus, paymentId } = params;
  const { costs, membership } = order;
  // An order without a breakup of its costs leaves all three undefined, and the differences below
  // then count a missing amount as 0.
  const { actual_price: price, slashed_price: memberPrice, final_paid_amount: paid } = costs ?? {};
  const bought = membership?.payment_reference as { selling_price?: number } | null | undefined;
  // A membership in the order counts with its own selling price, or 0 if that is missing; the plan
  // that the user already holds counts only without one.
  const { productAttrs, commonAttrs } = getConsultChargedEventAttr(
    price,
    paid,
    appointment?.doctorInfo,
    family.find(({ id }) => id === appointment?.patientId),
    buyer.isMember,
    membership ? (bought?.selling_price ?? 0) : buyer.planPrice,
  );
  // Without a membership, a price of 500 with 450 paid gives a Discount_amount of 50. A slashed
  // price of 400 gives an Orvana Discount of 100, and none gives 0.
  postCleverTapChargedEvent(
    {
      Transaction_Id: paymentId,
      LOB: 'Virtual consult',
      'Coupon Applied': costs?.couponCode,
      'Customer ID': appointment?.patientId,
      Discount_amount: membership ? price : (price ?? 0) - (paid ?? 0),
      'Orvana Discount': memberPrice ? (price ?? 0) - memberPrice : 0,
      'Orvana Cashback': params.cashbackEnabled ? params.cashbackAmount : 0,
      Amount: paid,
      'Payment Instrument': order.instrument,
      'Payment Mode': order.method,
      Grand_Total: price,
      'Payment status': paymentStatus,
      Pincode: buyer.pinCode,
      Net_amount: paid,
      'Net after discount': paid,
      'Order Status': paymentStatus,
      'User Type': getUserType(family),
      consultDateTime: appointment?.appointmentDateTime,
      'Appointment datetime': appointment?.appointmentDateTime,
      ...commonAttrs,
    },
    [productAttrs],
  );
}
