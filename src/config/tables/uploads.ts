/** Bytes. */
export const MAX_FILE_SIZE = 25_000_000;

/** Limits of lab-test orders that consist of a prescription only. */
export const NON_CART_PRESCRIPTION_UPLOAD_LIMIT = 3;
export const NON_CART_COMMENT_LIMIT = 500;
/** How their pages write the date of a prescription or an order. */
export const NON_CART_REVIEW_PAGE_DATE_FORMAT = 'DD MMM, YYYY';
