/*
 * Turns an appointment that carries its own costs into the lines of a bill, in the order in which
 * they are shown. The heading comes first with an empty value, and the coupon line exists only
 * when a coupon was applied, so the list has four or five entries.
 */
import type { Maybe } from '@/common/maybe';
import { common } from '@/config/strings/common';
import { PossiblePaymentInfoFormats as formats } from '@/config/tables/paymentInfoFormats';
import type { Instant } from '@/helpers/dates';
import { twoDecimals } from '@/helpers/money';
import type { OnlineAppointment, OnlineDetailsParams, ShownLine } from '../online/model';
import { startText } from '../startTime';

/** An appointment that brings its own costs along. */
export type PricedAppointment = OnlineAppointment & {
  consultFee?: Maybe<number>;
  couponApplied?: Maybe<boolean>;
  couponCode?: Maybe<string>;
  couponAmount?: Maybe<number>;
  bookingFee?: Maybe<number>;
  amountPaid?: Maybe<number>;
};

export type OldDetailsParams = OnlineDetailsParams & { data: PricedAppointment };

export const longTime = (time: Instant) => startText(time, 'DD MMM YYYY h:mm A');

/** As the number stands: "₹ 499.5". */
const shown = (amount: number) => `₹ ${twoDecimals(amount)}`;
/**
 * Null and undefined become a dash, while 0 counts as an amount and is written out.
 */
const paid = (amount: Maybe<number>) => (amount == null ? '-' : shown(amount));

export function paymentLines(appointment: PricedAppointment): ShownLine[] {
  // A fee of 500 with a coupon of 500 waives a booking fee of 50, and a coupon of 499 doesn't. A
  // missing or zero fee waives nothing.
  const { consultFee, couponApplied, couponCode, couponAmount, bookingFee, amountPaid } = appointment;
  // A coupon that covers the whole fee covers the booking as well.
  const isWaived = Boolean(bookingFee && couponApplied && consultFee && consultFee === couponAmount);
  const line = (key: string, value: string, format: string | null = null) => ({ key, value, format });
  return [
    line(common.paymentDetails, ''),
    line(common.consultationFee, paid(consultFee)),
    ...(couponApplied
      ? [line(`${common.couponApplied} (${couponCode || '-'})`, paid(couponAmount), formats.DISCOUNT)]
      : []),
    { ...line(common.bookingFee, bookingFee == null ? '₹ -' : shown(bookingFee)), isWaived },
    line(common.amountPaid, paid(amountPaid), formats.AMOUNT),
  ];
}
