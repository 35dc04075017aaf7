/**
 * Holds texts for the offers code, such as the alert for failed loads.
 */
export const FETCH_FAILED = "We're sorry! Unable to fetch products right now, please try later.";
export const SOURCE = 'Special Offers';
