/** Times that the patient can move an appointment, or the visit for lab tests. */
export const MOST_MOVES = 3;
/** Minutes before the start until which an appointment can be moved or cancelled. */
export const LAST_CALL = 15;
/** Minutes after the start for which the doctor may still come. */
export const GRACE = 10;
/** Minutes after the start from which a move counts as the doctor's: the page of an online appointment is the earliest. */
export const LATE_AFTER = { online: GRACE, consultRoom: 30, visit: 30 };
