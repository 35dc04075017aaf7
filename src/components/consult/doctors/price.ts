import { calculateOrvanaDoctorPricing } from '@/helpers/doctorPricing';
import { convertNumberToDecimal } from '@/helpers/values';
import { offeredMode, type DoctorRecord, type Mode } from './types';

type Amount = number | null | undefined;

export type DoctorPrice = {
  /** What this user pays. */
  pays: Amount;
  /** Only for a doctor who has a price for members. */
  membership?: {
    /** What everybody else pays. */
    fullPrice: Amount;
    memberPrice: Amount;
    discount: Amount;
    /** Health credits that a member gets back, who then pays the full price. */
    cashback?: number;
  };
};

/** A doctor who only sees people at the hospital is priced for that. */
const isVisit = (doctor: DoctorRecord, selected?: Mode | null) =>
  selected === 'PHYSICAL' || offeredMode(doctor) === 'PHYSICAL';

/** What somebody pays where a membership makes no difference. */
export function plainFee(doctor: DoctorRecord, selected?: Mode | null) {
  const isPhysical = isVisit(doctor, selected) || doctor.allowBookingRequest;
  return (isPhysical ? doctor.physicalConsultationFees : doctor.onlineConsultationFees) || doctor.fee;
}

/** The price of a consultation as every screen shows it. Without a mode it is the video consult's. */
export function doctorPrice(doctor: DoctorRecord, isMember: boolean, selected?: Mode | null): DoctorPrice {
  const isPhysical = isVisit(doctor, selected);
  const isOnline = !isPhysical && (selected === 'ONLINE' || selected === 'BOTH');
  const prices = calculateOrvanaDoctorPricing(doctor, isOnline, isPhysical);
  if (!prices.isOrvanaDoctorOnSelectedConsultMode) return { pays: plainFee(doctor, selected) };

  if (isPhysical || !prices.onlineConsultMRPPrice) {
    const { physicalConsultMRPPrice: fullPrice, physicalConsultSlashedPrice: memberPrice } = prices;
    const discount = prices.physicalConsultDiscountedPrice;
    return { pays: isMember ? memberPrice : fullPrice, membership: { fullPrice, memberPrice, discount } };
  }
  const { onlineConsultMRPPrice: fullPrice, onlineConsultSlashedPrice: memberPrice } = prices;
  // Credits come with video consults only.
  const cashback = prices.cashbackEnabled ? prices.cashbackAmount : undefined;
  return {
    pays: isMember && cashback === undefined ? memberPrice : fullPrice,
    membership: { fullPrice, memberPrice, discount: prices.onlineConsultDiscountedPrice, cashback },
  };
}

export const rupees = (amount: Amount) => `₹${convertNumberToDecimal(amount)}`;
