/**
 * Builds the messages for a change whose answer never arrived, split by what is known. The texts
 * in unsure apply when the change may have got through, those in notSent when it certainly has
 * not. Booking, moving and cancelling an appointment have the same keys in both, so a caller first
 * settles the certainty and then reads the key. AGAIN has no full stop because some sentences go
 * on after it with a colon.
 */
const AGAIN = 'Please try again when you are connected';
const CHECK_APPOINTMENTS = 'Please check your appointments when you are connected.';

/**
 * Takes a clause without a full stop and adds the advice, which defaults to trying again. A 'next'
 * passed in must be a whole sentence with its own full stop. Where repeating could do something
 * twice, pass advice to check first instead of relying on the default.
 */
const unsureWhether = (what: string, next = `${AGAIN}.`) =>
  `The connection was lost, so we cannot tell yet whether ${what}. ${next}`;

/** Where the answer to a change was lost: it may have got through. */
export const unsure = {
  familyLinked: unsureWhether('this was saved', 'Please look at your family when you are connected.'),
  appointmentBooked: unsureWhether(
    'your appointment was booked',
    'Please check your appointments, or try again: nothing is booked twice.',
  ),
  followUpBooked: unsureWhether('your follow-up was booked', CHECK_APPOINTMENTS),
  appointmentMoved: unsureWhether('your appointment was rescheduled', CHECK_APPOINTMENTS),
  appointmentCancelled: unsureWhether('your appointment was cancelled', CHECK_APPOINTMENTS),
  appointmentTransferred: unsureWhether('your appointment was transferred', CHECK_APPOINTMENTS),
  vaccinationCancelled: unsureWhether(
    'your booking was cancelled',
    'Please open it again when you are connected.',
  ),
  orderPlaced: unsureWhether('your order was placed', `${AGAIN}: nothing will be ordered twice.`),
  orderChanged: unsureWhether('your order was changed', 'Please check your orders when you are connected.'),
  refundRequested: unsureWhether('your refund was requested'),
  requestReceived: unsureWhether(
    'your request has reached us',
    'Please wait for our call before you ask again.',
  ),
  doctorCalls: unsureWhether(
    'a doctor will call you',
    'Please wait some minutes for the call before you try again.',
  ),
} as const;

/**
 * Promises that nothing happened and invites a retry, so use it only when the request surely never
 * took effect; otherwise a retry could repeat the change.
 */
const notDone = (what: string) => `The connection was lost, and ${what}. ${AGAIN}.`;

/** Where it is certain that the change has not got through. */
export const notSent = {
  appointmentBooked: notDone('your appointment is not booked'),
  appointmentMoved: notDone('your appointment was not rescheduled'),
  appointmentCancelled: notDone('your appointment was not cancelled'),
} as const;
