import { DAY } from './dates.ts';
import { round, rupees } from './money.ts';
/** The operator's coupons. Every line of business takes its own. */
export type Coupon = {
  code: string;
  type: 'Pharmacy' | 'Consult' | 'diag' | 'Subs';
  /** Share of the price that is taken off, or comes back as health credits. */
  share: number;
  most: number;
  from: number;
  cashback?: boolean;
  /** Health credits that come back besides. */
  credits?: number;
  textOffer: string;
  membersOnly?: boolean;
  isExpired?: boolean;
  /** Checkouts apply it without being asked. */
  automatic?: boolean;
  /** Members pay what everybody pays. */
  endsMemberPrices?: boolean;
  /** Reckoned on the list price, in place of any other plan. */
  isOnMrp?: boolean;
  /** Nothing is charged for the visit. */
  hasFreeVisit?: boolean;
};

export const coupons: Coupon[] = [
  {
    code: 'WELLNESS20',
    type: 'Pharmacy',
    share: 0.2,
    most: 200,
    from: 300,
    textOffer: '20% off, up to ₹200',
  },
  { code: 'MEDS10', type: 'Pharmacy', share: 0.1, most: 100, from: 0, textOffer: '10% off, up to ₹100' },
  {
    code: 'CASHBACK15',
    type: 'Pharmacy',
    share: 0.15,
    most: 250,
    from: 500,
    cashback: true,
    textOffer: '15% back as Health Credits, up to ₹250',
  },
  {
    code: 'ORVANA25',
    type: 'Pharmacy',
    share: 0.25,
    most: 300,
    from: 400,
    textOffer: '25% off for members, up to ₹300',
    membersOnly: true,
  },
  {
    code: 'MONSOON30',
    type: 'Pharmacy',
    share: 0.3,
    most: 150,
    from: 0,
    textOffer: '30% off, up to ₹150',
    isExpired: true,
  },
  { code: 'DOCTOR100', type: 'Consult', share: 0.25, most: 100, from: 200, textOffer: '25% off, up to ₹100' },
  {
    code: 'HEALTHY50',
    type: 'Consult',
    share: 0.1,
    most: 50,
    from: 0,
    textOffer: '10% off, up to ₹50',
    automatic: true,
  },
  {
    code: 'FREECONSULT',
    type: 'Consult',
    share: 1,
    most: 5000,
    from: 0,
    textOffer: 'Your consultation free of charge',
  },
  {
    code: 'ORVANADOC',
    type: 'Consult',
    share: 0.3,
    most: 250,
    from: 0,
    textOffer: '30% off for members, up to ₹250',
    membersOnly: true,
  },
  {
    code: 'ORVANABENEFITS',
    type: 'Consult',
    share: 1,
    most: 5000,
    from: 0,
    textOffer: 'A free consultation for members',
    membersOnly: true,
  },
  { code: 'TESTS15', type: 'diag', share: 0.15, most: 300, from: 400, textOffer: '15% off, up to ₹300' },
  {
    code: 'CHECKUP20',
    type: 'diag',
    share: 0.2,
    most: 400,
    from: 500,
    textOffer: '20% off, up to ₹400',
    endsMemberPrices: true,
  },
  {
    code: 'LABMRP10',
    type: 'diag',
    share: 0.1,
    most: 250,
    from: 200,
    textOffer: '10% of the MRP off, up to ₹250',
    isOnMrp: true,
  },
  {
    code: 'FREEVISIT',
    type: 'diag',
    share: 0,
    most: 0,
    from: 200,
    textOffer: 'Your samples collected free of charge',
    hasFreeVisit: true,
  },
  {
    code: 'ORVANALABCASHBACK',
    type: 'diag',
    share: 0.1,
    most: 200,
    from: 500,
    cashback: true,
    textOffer: '10% back as Health Credits, up to ₹200',
    membersOnly: true,
  },
  { code: 'ORVANA50', type: 'Subs', share: 0.1, most: 50, from: 0, textOffer: '10% off, up to ₹50' },
  {
    code: 'ORVANAFREE',
    type: 'Subs',
    share: 1,
    most: 1000,
    from: 0,
    textOffer: 'Your membership free of charge',
  },
  {
    code: 'CONSULTCREDITS50',
    type: 'Consult',
    share: 0.05,
    most: 25,
    from: 0,
    credits: 50,
    textOffer: '5% off and 50 Health Credits, up to ₹25 off',
  },
  {
    code: 'MEDSWITHCREDITS',
    type: 'Pharmacy',
    share: 0.15,
    most: 100,
    from: 250,
    credits: 20,
    textOffer: '15% off, up to ₹100, and 20 Health Credits',
    endsMemberPrices: true,
  },
  {
    code: 'SPECIALIST200',
    type: 'Consult',
    share: 0.2,
    most: 200,
    // More than some doctors cost with a membership, but not without.
    from: 1000,
    textOffer: '20% off, up to ₹200',
  },
];

/** Stands in no list: only those are told of it who came by a friend's link and have no reward. */
const forInvited: Coupon = {
  code: 'FIRST3',
  type: 'Pharmacy',
  share: 0.25,
  most: Infinity,
  from: 0,
  textOffer: '25% off',
};

export const findCoupon = (code: string, type: Coupon['type']) =>
  [...coupons, forInvited].find((one) => one.type === type && one.code === code.trim().toUpperCase());

/** What a coupon is worth on an amount, which has a list price, or why it does not apply. */
export function couponOn(
  code: string,
  type: Coupon['type'],
  amount: number,
  isMember: boolean,
  listPrice = amount,
): { coupon: Coupon; discount: number; cashback: number } | { reason: string } {
  const coupon = findCoupon(code, type);
  if (!coupon) return { reason: 'This coupon is not valid.' };
  if (coupon.isExpired) return { reason: 'This coupon has expired.' };
  if (coupon.membersOnly && !isMember) return { reason: 'This coupon is for Orvana members.' };
  if (amount < coupon.from && type === 'Consult')
    return { reason: `This coupon is for consultations from ${rupees(coupon.from)}.` };
  if (amount < coupon.from)
    return { reason: `Add items worth ${rupees(round(coupon.from - amount))} more to use this coupon.` };
  const worth = Math.min(round((coupon.isOnMrp ? listPrice : amount) * coupon.share), coupon.most);
  return {
    coupon,
    discount: coupon.cashback ? 0 : worth,
    cashback: coupon.cashback ? worth : (coupon.credits ?? 0),
  };
}

/** Each coupon ends in a night of the next days. */
export const endOf = (coupon: Coupon) =>
  new Date(new Date().setHours(23, 59, 59, 0) + (coupons.indexOf(coupon) % 4) * DAY);
