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

/** The price of a consultation as every screen shows it. Without a mode it is the video consult's. */
export function doctorPrice(doctor: DoctorRecord, isMember: boolean, selected?: Mode | null): DoctorPrice {
  const mode = selected ?? (offeredMode(doctor) === 'PHYSICAL' ? 'PHYSICAL' : undefined);
  const isPhysical = mode === 'PHYSICAL';
  const prices = calculateOrvanaDoctorPricing(doctor, mode === 'ONLINE' || mode === 'BOTH', isPhysical);
  if (!prices.isOrvanaDoctorOnSelectedConsultMode) return { pays: plainFee(doctor, isPhysical) };

  const isVisit = isPhysical || !prices.onlineConsultMRPPrice;
  const fullPrice = isVisit ? prices.physicalConsultMRPPrice : prices.onlineConsultMRPPrice;
  const memberPrice = isVisit ? prices.physicalConsultSlashedPrice : prices.onlineConsultSlashedPrice;
  const discount = isVisit ? prices.physicalConsultDiscountedPrice : prices.onlineConsultDiscountedPrice;
  // Credits come with video consults only; for a visit a member pays less.
  const cashback = !isVisit && prices.cashbackEnabled ? prices.cashbackAmount : undefined;
  return {
    pays: isMember && cashback === undefined ? memberPrice : fullPrice,
    membership: { fullPrice, memberPrice, discount, cashback },
  };
}

function plainFee(doctor: DoctorRecord, isPhysical: boolean) {
  const isVisit = isPhysical || doctor.allowBookingRequest;
  return (isVisit ? doctor.physicalConsultationFees : doctor.onlineConsultationFees) || doctor.fee;
}

export const rupees = (amount: Amount) => `₹${convertNumberToDecimal(amount)}`;
