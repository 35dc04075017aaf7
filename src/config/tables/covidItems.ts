/** Lab tests whose slots are offered for fewer days, by their numbers at the back end. */
export const COVID_ITEMS = [2539, 2446, 2410, 2411, 2419, 2613];
export const QA_COVID_ITEMS = [2596, 2598, 2462, 2388, 2419, 2411, 2410, 2539, 2446, 2614, 2462, 2613];
