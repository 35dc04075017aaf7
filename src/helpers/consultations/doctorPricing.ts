/*
 * Works out what plan members pay for a doctor, online and in person, and tells which labels mean
 * a visit. Prices for other groups are dropped first; the first online and the first physical
 * price among the rest then feed each figure. The lowest MRP picks the price that the overall
 * slashed price and saving come from. Nothing is changed in the doctor that is passed in.
 */
import type { Maybe } from '@/common/maybe';

type Price = {
  available_to?: Maybe<string>;
  appointment_type?: Maybe<string>;
  mrp?: Maybe<number>;
  slashed_price?: Maybe<number>;
  is_cashback_enabled?: Maybe<boolean>;
  cashback_amount?: Maybe<number>;
};

type Doctor = Maybe<{ doctorPricing?: Maybe<readonly Maybe<Price>[]> }>;

/**
 * Zero is a price here; only null or undefined leaves the saving unknown.
 */
const saving = (mrp: Maybe<number>, slashed: Maybe<number>) =>
  mrp == null || slashed == null ? undefined : mrp - slashed;

/**
 * A zero or missing price does not win over a real one: 0 and 700 give 700, while 500 and 700 give
 * 500.
 */
function lowest(online: Maybe<number>, physical: Maybe<number>) {
  if (online && physical && online > 0 && physical > 0) return Math.min(online, physical);
  return online || physical;
}

/** What a member of the Orvana plan pays for a doctor's consultation, for the chosen way to consult. */
export function calculateOrvanaDoctorPricing(doctor: Doctor, isOnline?: boolean, isPhysical?: boolean) {
  const prices = (doctor?.doctorPricing ?? []).filter((price) => price?.available_to === 'CARE_PLAN');
  const of = (type: string) => prices.find((price) => price?.appointment_type === type);
  const physical = of('PHYSICAL');
  const online = of('ONLINE');

  const isOrvanaDoctor = prices.length > 0;
  const minMrp = lowest(online?.mrp, physical?.mrp);
  // Found through its MRP, so that the saving compares two figures of one price: 500 and 400
  // online beside 700 and 600 in person give 400, and a saving of 100.
  const minSlashedPrice = prices.find((price) => price?.mrp === minMrp)?.slashed_price;
  // A price without an MRP, or with zero, does not count as offered in that mode.
  const isPriced = (price: Maybe<Price>) => isOrvanaDoctor && (price?.mrp ?? 0) > 0;

  // Online is looked at before physical, and with neither chosen any member price will do.
  // Cashback comes from the online price alone: an explicit false turns it off whatever the
  // amount, while null leaves it to the amount. Spreading a falsy value adds no keys, so without
  // cashback both fields are absent.
  return {
    isOrvanaDoctor,
    physicalConsultMRPPrice: physical?.mrp,
    physicalConsultSlashedPrice: physical?.slashed_price,
    physicalConsultDiscountedPrice: saving(physical?.mrp, physical?.slashed_price),
    onlineConsultMRPPrice: online?.mrp,
    onlineConsultSlashedPrice: online?.slashed_price,
    onlineConsultDiscountedPrice: saving(online?.mrp, online?.slashed_price),
    minMrp,
    minSlashedPrice,
    minDiscountedPrice: saving(minMrp, minSlashedPrice),
    isOrvanaDoctorOnSelectedConsultMode: isOnline
      ? isPriced(online)
      : isPhysical
        ? isPriced(physical)
        : isOrvanaDoctor,
    ...((online?.is_cashback_enabled ?? online?.cashback_amount) && {
      cashbackEnabled: true,
      cashbackAmount: Math.round(online?.cashback_amount ?? 0),
    }),
  };
}

/**
 * Compared letter for letter, so a change in the wording of a label must be made here too.
 */
const physicalModes: readonly Maybe<string>[] = ['Visit Clinic', 'Meet In Person', 'Hospital Visit'];

/** Takes the label of a way to consult. */
export const isPhysicalConsultation = (mode: Maybe<string>) => physicalModes.includes(mode);
