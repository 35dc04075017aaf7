/*
 * Checks what a patient pays for a consultation by running `billFor`, `savingOf` and
 * `bookingFeeOf` on small made-up doctors. The table combines a doctor and a kind of appointment
 * with options such as membership, a plan, a coupon or a booking fee, and gives the three expected
 * amounts. The last test covers which price row is chosen for the booking fee.
 */
import { billFor, bookingFeeOf, savingOf, type BillInput } from './amounts';

const price = (available_to: string, appointment_type: string, mrp: number, slashed_price: number) => ({
  available_to,
  appointment_type,
  mrp,
  slashed_price,
});

const discount = {
  id: 'd',
  doctorPricing: [
    price('ALL', 'ONLINE', 500, 500),
    price('CARE_PLAN', 'ONLINE', 500, 350),
    price('CARE_PLAN', 'PHYSICAL', 600, 450),
  ],
};
/**
 * The online row gives 100 back as credits and the one for a visit gives none, so the same doctor
 * serves both cases.
 */
const cashback = {
  id: 'c',
  doctorPricing: [
    { ...price('CARE_PLAN', 'ONLINE', 500, 400), is_cashback_enabled: true, cashback_amount: 100 },
    price('CARE_PLAN', 'PHYSICAL', 600, 450),
  ],
};
const plain = { id: 'p' };
const plan = { subPlanId: 'orvana-6', currentSellingPrice: 299 };
const fee = (bookingFee: number, isBookingFeeExempted = false) => ({ bookingFee, isBookingFeeExempted });

const online = { selectedTab: 'Video Consult', price: 500, isMember: false };
const visit = { selectedTab: 'Hospital Visit', price: 600, isMember: false };

// A plan bought along counts in `toPay` but not in `consultAmount`: 350 + 299 = 649. Where the
// doctor has no price for members, the plan adds nothing: 399.9 - 0.2 + 30 = 429.7. A coupon of
// 600 against 500 + 30 stops at 0, while the saving stays 600.
test.each<[string, BillInput, { consultAmount: number; toPay: number; saving: number }]>([
  ['everybody', { ...online, doctor: discount }, { consultAmount: 500, toPay: 500, saving: 0 }],
  [
    'a member',
    { ...online, doctor: discount, isMember: true },
    { consultAmount: 350, toPay: 350, saving: 150 },
  ],
  [
    'somebody who buys a plan',
    { ...online, doctor: discount, plan },
    { consultAmount: 350, toPay: 649, saving: 150 },
  ],
  [
    'a member, who buys no plan',
    { ...online, doctor: discount, plan, isMember: true },
    { consultAmount: 350, toPay: 350, saving: 150 },
  ],
  [
    'a buyer who gets credits back',
    { ...online, doctor: cashback, plan },
    { consultAmount: 500, toPay: 799, saving: 100 },
  ],
  [
    'a member with credits and a coupon, whom the overlay quoted less',
    { ...online, doctor: cashback, price: 400, isMember: true, couponDiscount: 50 },
    { consultAmount: 450, toPay: 450, saving: 140 },
  ],
  [
    'a visit, where no credits come back',
    { ...visit, doctor: cashback, plan },
    { consultAmount: 450, toPay: 749, saving: 150 },
  ],
  [
    'a doctor without a price for members',
    { ...online, doctor: plain, price: '399.9', plan, couponDiscount: 0.2, bookingFee: fee(30) },
    { consultAmount: 429.7, toPay: 429.7, saving: 0.2 },
  ],
  [
    'an exempted booking fee',
    { ...online, doctor: plain, bookingFee: fee(30, true) },
    { consultAmount: 500, toPay: 500, saving: 0 },
  ],
  [
    'a coupon for more than everything',
    { ...online, doctor: plain, couponDiscount: 600, bookingFee: fee(30) },
    { consultAmount: 0, toPay: 0, saving: 600 },
  ],
])('%s pays', (_, input, { saving, ...amounts }) => {
  const bill = billFor(input);
  expect(bill).toMatchObject(amounts);
  expect(savingOf(bill)).toBe(saving);
});

test('the booking fee comes from the price that applies', () => {
  const all = { ...price('ALL', 'ONLINE', 500, 500), ...fee(30) };
  const members = price('CARE_PLAN', 'ONLINE', 500, 350);
  const doctor = { id: 'f', doctorPricing: [members, all] };
  // `toBe` asks for the very same row, not a copy. A member gets the row for members even though
  // it names no fee; the row for all serves a member only when there is no other.
  expect(bookingFeeOf(doctor, false)).toBe(all);
  expect(bookingFeeOf(doctor, true)).toBe(members);
  expect(bookingFeeOf({ id: 'f', doctorPricing: [all] }, true)).toBe(all);
});
