import Decimal from 'decimal.js';
import type { Maybe } from '@/common/maybe';
import { consultModeTab } from '@/config/strings/consultations';
import { calculateOrvanaDoctorPricing, isPhysicalConsultation } from '@/helpers/consultations/doctorPricing';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';

/** The price entry of a doctor that a booking fee comes from. */
type BookingFee = NonNullable<NonNullable<DoctorRecord['doctorPricing']>[number]>;

export type BillInput = {
  doctor: DoctorRecord;
  /** Title of the way to consult. */
  selectedTab: string;
  /** The doctor's fee where a membership makes no difference. */
  price: Maybe<number | string>;
  /** Holds a membership. */
  isMember: boolean;
  /** The membership plan that is bought along; somebody who has one buys none. */
  plan?: MembershipPlan | null;
  couponDiscount?: number;
  bookingFee?: BookingFee;
};

const onlineTabs: readonly string[] = [consultModeTab.VIDEO_CONSULT, consultModeTab.CONSULT_ONLINE];

export const isOnlineTab = (title: Maybe<string>) => onlineTabs.includes(title ?? '');

const sum = (...amounts: Decimal.Value[]) => Decimal.sum(...amounts).toNumber();

/** What a consultation costs, and why: the one account that every screen of the booking shows and asks for. */
export function billFor(input: BillInput) {
  const { doctor, selectedTab, isMember, couponDiscount = 0 } = input;
  const isOnline = isOnlineTab(selectedTab);
  const prices = calculateOrvanaDoctorPricing(doctor, isOnline, isPhysicalConsultation(selectedTab));
  const hasMemberPrice = prices.isOrvanaDoctorOnSelectedConsultMode;
  const buysPlan = hasMemberPrice && !isMember && Boolean(input.plan);
  const isForMember = hasMemberPrice && (isMember || buysPlan);
  const cashback = isOnline && hasMemberPrice && prices.cashbackEnabled ? prices.cashbackAmount : undefined;

  const ownPrices = isOnline
    ? [prices.onlineConsultMRPPrice, prices.onlineConsultSlashedPrice]
    : [prices.physicalConsultMRPPrice, prices.physicalConsultSlashedPrice];
  const fullFee = hasMemberPrice ? (ownPrices[0] ?? 0) : Number(input.price) || 0;
  // Who gets credits back pays the full price.
  const memberFee = hasMemberPrice && cashback === undefined ? (ownPrices[1] ?? fullFee) : fullFee;
  const fee = isForMember ? memberFee : fullFee;

  const isFree = couponDiscount > 0 && couponDiscount >= fee;
  const bookingFee = input.bookingFee?.bookingFee ?? 0;
  const isBookingFeeExempted = !bookingFee || isFree || Boolean(input.bookingFee?.isBookingFeeExempted);
  const consultAmount = sum(Math.max(0, sum(fee, -couponDiscount)), isBookingFeeExempted ? 0 : bookingFee);
  const planPrice = buysPlan ? Number(input.plan?.currentSellingPrice ?? 0) : 0;

  return {
    isOnline,
    hasMemberPrice,
    isForMember,
    buysPlan,
    /** What everybody else pays. */
    fullFee,
    /** The consultation before any coupon. */
    fee,
    /** Off the price for members; with credits the price stays whole. */
    memberDiscount: hasMemberPrice ? sum(ownPrices[0] ?? 0, -(ownPrices[1] ?? 0)) : 0,
    /** The health credits that members get back; undefined where they pay less. */
    cashback,
    /** The health credits that members get back on what is left to pay after the coupon. */
    cashbackAfterCoupon: cashback && creditsFor(cashback, fullFee, couponDiscount),
    couponDiscount,
    bookingFee,
    isBookingFeeExempted,
    planPrice,
    /** The consultation alone, as the back end charges for it. */
    consultAmount,
    toPay: sum(consultAmount, planPrice),
  };
}

export type Bill = ReturnType<typeof billFor>;

function creditsFor(cashback: number, fullFee: number, couponDiscount: number) {
  if (!fullFee) return cashback;
  const paid = Math.max(0, sum(fullFee, -couponDiscount));
  return new Decimal(cashback).times(paid).div(fullFee).round().toNumber();
}

/** What the user saves with the membership and the coupon together. */
export function savingOf({ isForMember, cashbackAfterCoupon, memberDiscount, couponDiscount }: Bill) {
  return sum(isForMember ? (cashbackAfterCoupon ?? memberDiscount) : 0, couponDiscount);
}

/** The price entry that tells the booking fee of an online consultation. */
export function bookingFeeOf({ doctorPricing }: DoctorRecord, isForMember: boolean): BookingFee | undefined {
  const priceFor = (whom: string) =>
    doctorPricing?.find((price) => price?.available_to === whom && price.appointment_type === 'ONLINE');
  return (isForMember && priceFor('CARE_PLAN')) || priceFor('ALL') || undefined;
}
