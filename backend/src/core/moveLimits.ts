// As the application has them in its table of limits; its test compares the two.

/** Times that a patient can move an appointment, or the visit for lab tests. */
export const MOST_MOVES = 3;
/** Minutes before the start until which the patient can move an appointment, and after it until which they wait. */
export const LAST_CALL = 15;
export const GRACE = 10;
