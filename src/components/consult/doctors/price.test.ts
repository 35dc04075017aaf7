import { doctorPrice, rupees } from './price';
import type { DoctorRecord, Mode } from './types';

const price = (appointment_type: string, mrp: number, slashed_price: number, cashback_amount = 0) => ({
  available_to: 'CARE_PLAN',
  appointment_type,
  mrp,
  slashed_price,
  is_cashback_enabled: cashback_amount > 0,
  cashback_amount,
});
const fees = { id: 'D', fee: 450, onlineConsultationFees: 500, physicalConsultationFees: 600 };
const discount = { ...fees, doctorPricing: [price('ONLINE', 500, 400), price('PHYSICAL', 600, 480.5)] };
const cashback = { ...fees, doctorPricing: [price('ONLINE', 500, 400, 74.6), price('PHYSICAL', 600, 480)] };
const visitsOnly = { ...fees, doctorPricing: [price('PHYSICAL', 600, 480)] };

test.each<[string, DoctorRecord, Mode | undefined, string, string, number]>([
  ['everybody pays the fee', fees, 'ONLINE', '₹500', '₹500', 0],
  ['of a visit', fees, 'PHYSICAL', '₹600', '₹600', 0],
  ['also when there are only visits', { ...fees, consultMode: 'PHYSICAL' }, undefined, '₹600', '₹600', 0],
  ['or the one fee that is known', { id: 'D', fee: 450 }, 'ONLINE', '₹450', '₹450', 0],
  ['members pay less', discount, undefined, '₹500', '₹400', 0],
  ['for a visit too', discount, 'PHYSICAL', '₹600', '₹480.50', 0],
  ['or get credits back', cashback, 'BOTH', '₹500', '₹500', 75],
  ['though not for a visit', cashback, 'PHYSICAL', '₹600', '₹480', 0],
  ['a price for visits alone', visitsOnly, undefined, '₹600', '₹480', 0],
  ['does not reach video consults', visitsOnly, 'ONLINE', '₹500', '₹500', 0],
])('%s', (_, doctor, mode, others, members, credits) => {
  expect(rupees(doctorPrice(doctor, false, mode).pays)).toBe(others);
  expect(rupees(doctorPrice(doctor, true, mode).pays)).toBe(members);
  expect(doctorPrice(doctor, true, mode).membership?.cashback ?? 0).toBe(credits);
});
