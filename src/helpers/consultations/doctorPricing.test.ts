/*
 * Checks the prices of doctors for plan members, the labels that count as a visit, and the text
 * that tells when an offer ends. The price cases share a few sample prices and name only the
 * result fields they are about. The offer cases count from a fixed clock, apart from those that
 * have already expired or hold no readable end.
 */
import { calculateOrvanaDoctorPricing, isPhysicalConsultation } from './doctorPricing';
import { getNotchText } from '@/helpers/home/offers';

const price = (appointment_type: string, mrp: number, slashed_price: number, more = {}) => ({
  available_to: 'CARE_PLAN',
  appointment_type,
  mrp,
  slashed_price,
  ...more,
});
const online = price('ONLINE', 500, 400);
/**
 * The amount is not whole, so the cases below also show that 49.6 is rounded to 50.
 */
const cashback = price('ONLINE', 500, 400, { is_cashback_enabled: true, cashback_amount: 49.6 });
const physical = price('PHYSICAL', 700, 600);

// Each case gives the prices, then whether online and physical are chosen. The first puts a price
// of 1 for everyone ahead of the others: were it not filtered out, it would be the lowest MRP
// instead of 500.
test.each<[string, object[] | undefined, [online?: boolean, physical?: boolean], object]>([
  [
    'both ways',
    [{ ...online, available_to: 'ALL', mrp: 1 }, physical, online],
    [],
    {
      isOrvanaDoctor: true,
      physicalConsultDiscountedPrice: 100,
      onlineConsultMRPPrice: 500,
      minMrp: 500,
      minSlashedPrice: 400,
      minDiscountedPrice: 100,
      isOrvanaDoctorOnSelectedConsultMode: true,
    },
  ],
  [
    'online alone, to visit',
    [online],
    [false, true],
    { minMrp: 500, physicalConsultDiscountedPrice: undefined, isOrvanaDoctorOnSelectedConsultMode: false },
  ],
  ['online alone, online', [online], [true, false], { isOrvanaDoctorOnSelectedConsultMode: true }],
  ['a visit alone', [physical], [true], { minMrp: 700, isOrvanaDoctorOnSelectedConsultMode: false }],
  ['with cashback', [cashback], [], { cashbackEnabled: true, cashbackAmount: 50 }],
  [
    'with a cashback that only its amount tells of',
    [{ ...cashback, is_cashback_enabled: null }],
    [],
    { cashbackEnabled: true, cashbackAmount: 50 },
  ],
  ['no price for members', undefined, [], { isOrvanaDoctor: false, minMrp: undefined }],
])('a doctor for members, %s', (_name, doctorPricing, modes, expected) => {
  // Compares only the fields that a case names; the rest of the result may hold anything.
  expect(calculateOrvanaDoctorPricing({ doctorPricing }, ...modes)).toMatchObject(expected);
});

test('the labels of a visit', () => {
  // Labels are matched as whole texts, and a missing label is not a visit.
  const labels = ['Visit Clinic', 'Meet In Person', 'Hospital Visit', 'Video Consultation', undefined];
  expect(labels.map(isPhysicalConsultation)).toEqual([true, true, true, false, false]);
});

const MINUTE = 60_000;

// Hours are not turned into days: 26 hours stay "26 Hrs", and zero minutes are still written.
test.each([
  ['3 Hrs 5 Min', 185],
  ['26 Hrs 0 Min', 26 * 60],
  ['40 Min', 40],
])('an offer ends in %s', (text, minutes) => {
  // With the clock held still, the span to the end is exactly the minutes of the case.
  jest.useFakeTimers({ now: 1_000_000_000_000 });
  const end = new Date(Date.now() + minutes * MINUTE).toISOString();
  expect(getNotchText(end, 'Ends in {time_till_expiry}')).toBe(`Ends in ${text}`);
  jest.useRealTimers();
});

// The first value is one millisecond past when the table is built, so it has passed by the time
// the test runs.
test.each([Date.now() - 1, '', null, undefined, 'soon'])('an offer that ends at %j has expired', (end) => {
  expect(getNotchText(end, 'Ends in {time_till_expiry}')).toBe('Offer Expired');
});
