/*
 * Pins down the sentences that `dosageOf` builds and the estimate that `deliveryOf` draws from
 * parcel times. The first table asks for a leading verb and checks whole lines. The second leaves
 * the verb out and varies only how hyphenated quantities pair with times of the day. The last test
 * feeds hand-made parcels to `deliveryOf`. The spaces at the end of expected lines belong to the
 * result, as pieces bring their own.
 */
import { deliveryOf } from './delivery';
import { dosageOf } from './dosage';

// Timings come out in the order of the day, so NIGHT before MORNING still reads "morning & night",
// and AS_NEEDED is dropped. A custom dosage of "0-0" holds no quantity, so the standard line with
// its 10 ml is used.
test.each([
  [
    'Take 1 tablet(s) twice a day for 5 day(s) after food in the morning & night ',
    {
      medicineDosage: '1',
      medicineUnit: 'TABLET',
      medicineFrequency: 'TWICE_A_DAY',
      medicineConsumptionDurationInDays: 5,
      medicineConsumptionDurationUnit: 'DAYS',
      medicineToBeTaken: ['AFTER_FOOD'],
      medicineTimings: ['NIGHT', 'MORNING'],
      medicineFormTypes: 'OTHERS',
    },
  ],
  [
    'Apply 1 tablet(s) - 1 tablet(s) (morning & night) for 3 week(s) before food.',
    {
      medicineCustomDosage: '1-0-1',
      medicineUnit: 'TABLET',
      medicineConsumptionDurationInDays: 3,
      medicineConsumptionDurationUnit: 'WEEKS',
      medicineToBeTaken: ['BEFORE_FOOD'],
      medicineTimings: ['MORNING', 'NIGHT'],
      medicineFormTypes: 'GEL_LOTION_OINTMENT',
    },
  ],
  [
    'Take 10 ml STAT (Immediately) till next review in the evening ',
    {
      medicineCustomDosage: '0-0',
      medicineDosage: '10',
      medicineUnit: 'ML',
      medicineFrequency: 'STAT',
      medicineConsumptionDurationUnit: 'TILL_NEXT_REVIEW',
      medicineTimings: ['EVENING', 'AS_NEEDED'],
      medicineFormTypes: 'OTHERS',
    },
  ],
  [
    'Take 2 puff(s) till next review \nInstructions: Shake it',
    {
      medicineCustomDetails: '',
      medicineCustomDosage: '2',
      medicineUnit: 'PUFF',
      medicineConsumptionDurationInDays: 1,
      medicineConsumptionDurationUnit: 'TILL_NEXT_REVIEW',
      medicineFormTypes: 'OTHERS',
      medicineInstructions: 'Shake it',
    },
  ],
  ['As told', { medicineCustomDetails: 'As told', medicineInstructions: 'Unseen' }],
])('a dosage reads %j', (line, medicine) => {
  expect(dosageOf(medicine, true)).toBe(line);
});

// In "1-0-1" the quantities stand at places 0 and 2. Evening has index 2 and fits, while noon has
// index 1 and does not, so the text stays whole.
test.each([
  ['1-0-0', ['MORNING', 'NOON', 'NIGHT'], '1-0-0 tablet(s) (morning, noon & night) '],
  ['1-0-1', ['MORNING', 'NOON'], '1-0-1 tablet(s) (morning & noon) '],
  ['1-0-1', ['MORNING', 'EVENING'], '1 tablet(s) - 1 tablet(s) (morning & evening) '],
  ['0-0-0-1', ['EVENING'], '0-0-0-1 tablet(s) (evening) '],
  ['1-2', ['MORNING', 'NIGHT'], '1 tablet(s) - 2 tablet(s) (morning & night) '],
])('%s stands as it is unless each quantity has its time of %j', (custom, medicineTimings, line) => {
  expect(dosageOf({ medicineCustomDosage: custom, medicineTimings, medicineUnit: 'TABLET' })).toBe(line);
});

test('medicines come when the last parcel does, and all only when each is in one', () => {
  const parcel = (tat: string, sku: string, exist = true) => ({ tat, items: [{ sku, exist }] });
  // The later parcel stands first, so taking the last of the list unsorted would give 31 December.
  const response = [parcel('02-Jan-2031 09:05', 'b'), parcel('31-Dec-2030 18:00', 'a')];
  const at = '9:05 AM, 02 Jan 2031';
  expect(deliveryOf({ errorCode: 0, response }, 2)).toEqual({ isWhole: true, at });
  expect(deliveryOf({ errorCode: 0, response }, 3)).toEqual({ isWhole: false, at });
  // A parcel whose item does not exist neither counts towards the three nor moves the arrival to 5
  // January.
  const lacking = [...response, parcel('05-Jan-2031 09:05', 'c', false)];
  expect(deliveryOf({ errorCode: 0, response: lacking }, 3)).toEqual({ isWhole: false, at });
  expect(deliveryOf({ errorCode: 0, response: lacking.slice(2) }, 1)).toBeUndefined();
  expect(deliveryOf({ errorCode: 1, response }, 2)).toBeUndefined();
});
