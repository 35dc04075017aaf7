/** The page in the events about loads that failed. */
export const SCREEN = 'new_consult_home_screen';
