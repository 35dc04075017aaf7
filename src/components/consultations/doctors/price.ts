import { calculateOrvanaDoctorPricing } from '@/helpers/consultations/doctorPricing';
import { offeredMode, type DoctorRecord, type Mode } from '@/helpers/consultations/doctorRecord';

type Amount = number | null | undefined;

export type MemberPrice = {
  /** What everybody else pays. */
  fullPrice: Amount;
  memberPrice: Amount;
  discount: Amount;
  /** Health credits that a member gets back, who then pays the full price. */
  cashback?: number;
};

export type DoctorPrice = {
  /** What this user pays. */
  pays: Amount;
  /** Only for a doctor who has a price for members. */
  membership?: MemberPrice;
};

export type OrvanaPricing = ReturnType<typeof calculateOrvanaDoctorPricing>;

/** The price or the credits of a member for a video consult or a visit. Only video consults bring credits. */
const memberPrice = (prices: OrvanaPricing, isForVisit: boolean): MemberPrice =>
  isForVisit
    ? {
        fullPrice: prices.physicalConsultMRPPrice,
        memberPrice: prices.physicalConsultSlashedPrice,
        discount: prices.physicalConsultDiscountedPrice,
      }
    : {
        fullPrice: prices.onlineConsultMRPPrice,
        memberPrice: prices.onlineConsultSlashedPrice,
        discount: prices.onlineConsultDiscountedPrice,
        cashback: prices.cashbackEnabled ? prices.cashbackAmount : undefined,
      };

/** The same for a profile, where each way to consult has a price of its own. */
export function ownMemberPrice(prices: OrvanaPricing, isForVisit: boolean) {
  const price = memberPrice(prices, isForVisit);
  return (price.fullPrice ?? 0) > 0 ? price : undefined;
}

/** A doctor who only sees people at the hospital is priced for that. */
const isVisit = (doctor: DoctorRecord, selected?: Mode | null) =>
  selected === 'PHYSICAL' || offeredMode(doctor) === 'PHYSICAL';

/** The fee of a doctor without a price for members. */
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

  const membership = memberPrice(prices, isPhysical || !prices.onlineConsultMRPPrice);
  const hasDiscount = isMember && membership.cashback === undefined;
  return { pays: hasDiscount ? membership.memberPrice : membership.fullPrice, membership };
}
