/*
 * Answers with the reasons a user can pick for moving or cancelling a collection visit, and with
 * what is offered instead for each cancellation. Both cancellation lists come from one table, so
 * they keep the same order. Direct cancellation is worked out at each request and needs more than
 * two hours to the visit: at 12:00 it is true for 15:00 and false for 14:00. A date that cannot be
 * parsed gives NaN, and so false.
 */
import { HOUR } from '../core/dates.ts';
/** Why a collection visit is moved or an order of tests cancelled, and what is offered instead. */
const options = (cta: string, displayText: string, ctas: string[] = []) => ({
  cta,
  ctas,
  multiCtas: [],
  displayText,
  userCommentsEnabled: false,
});

/**
 * An offer has one `cta`, or an empty one with its choices in `ctas` or `multiCtas`. The last
 * reason offers nothing, so its `ctaOptions` is null.
 */
const cancellation = [
  {
    reason: 'Velora Agent arrived late',
    ctaOptions: options('RESCHEDULE', 'Choose another time for the visit.'),
  },
  {
    reason: 'I am not available at location',
    ctaOptions: options('RESCHEDULE', 'Choose another time for the visit.'),
  },
  {
    reason: 'I want to add more tests',
    ctaOptions: options('ADD_TESTS', 'You can add tests to this order.'),
  },
  {
    reason: 'Booked by Mistake',
    ctaOptions: options('EDIT_PATIENT_DETAILS', 'Somebody else of the family can have the tests.'),
  },
  {
    reason: 'The order is for somebody else',
    ctaOptions: options('', 'Correct the patient instead.', ['MODIFY_PATIENT', 'CHOOSE_ANOTHER']),
  },
  {
    reason: 'I found a better price',
    ctaOptions: { ...options('', 'Where?'), multiCtas: ['Another laboratory', 'A hospital', 'My doctor'] },
  },
  { reason: 'Others (Please specify)', ctaOptions: null },
];

/** Shortly before the visit a cancellation is asked for; earlier it is done at once. */
export const getRescheduleAndCancellationReasons = (
  _: unknown,
  { appointmentDateTimeInUTC }: { appointmentDateTimeInUTC: string },
) => ({
  rescheduleReasons: [
    'Velora Agent arrived late',
    'I am not available at location',
    'I could not fast before the test',
    'Others (Please specify)',
  ],
  cancellationReasons: cancellation.map(({ reason }) => reason),
  cancellationReasonsv2: cancellation.map((one) => ({
    ...one,
    isDirectCancellation: Date.parse(appointmentDateTimeInUTC) > Date.now() + 2 * HOUR,
  })),
});
