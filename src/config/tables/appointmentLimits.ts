/** Minutes before the start until which an appointment can be moved or cancelled. */
export const LAST_CALL = 15;
/** Minutes after the start for which the doctor may still come. */
export const GRACE = 10;
