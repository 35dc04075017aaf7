/**
 * Parameters of the landing route, which can also be opened without naming an origin.
 */
export type LandingParams = { movedFrom?: string };
