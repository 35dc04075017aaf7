/*
 * Ties the appointment limits to the sentences that quote them and to the back end's own
 * constants, so a number changed in one place alone fails here.
 */
import * as backEnd from '../../../backend/src/core/moveLimits.ts';
import { appointments, consultPayment } from '../strings/appointments';
import { diagnosticsOrders } from '../strings/labTestOrders';
import { LocalStrings } from '../strings/localStrings';
import * as limits from './appointmentLimits';
import { rescheduleGuidelines } from './consultTerms';

const { GRACE, LAST_CALL, MOST_MOVES } = limits;
/**
 * Taken by position: the guideline for before the start must stay first.
 */
const [before, after] = rescheduleGuidelines.reschedule_cancellation_guidelines.guidelines;
/**
 * The index is the number itself, so 3 gives 'thrice'. A limit of 4 would give undefined and fail
 * the test until a word is added.
 */
const inWords = ['never', 'once', 'twice', 'thrice'];

// Each row pairs a phrase built from a constant with the text that must contain it, such as '3
// times'.
test.each([
  [`${MOST_MOVES} times`, appointments.rescheduleLimit],
  [`${MOST_MOVES} times`, diagnosticsOrders.rescheduleCountText],
  [`rescheduled ${inWords[MOST_MOVES]}`, diagnosticsOrders.reschduleCountExceed],
  [`${LAST_CALL} mins`, consultPayment.stepOneSubheading],
  [`${LAST_CALL} minutes`, LocalStrings.cancelMessage],
  [`${LAST_CALL} minutes`, before],
  [`${GRACE} minutes`, after],
])('the limit of %s is the one that users read', (limit, text) => {
  expect(text).toContain(limit);
});

// `toMatchObject` lets this side hold additional limits, but each one the back end exports must
// exist here with an equal value.
test('the local back end holds the same limits', () => {
  expect(limits).toMatchObject({ ...backEnd });
});
