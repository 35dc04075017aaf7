export const SELF_TAKEN = "'Self' is already choosen for another profile.";

/** What the user is told when the back end refuses a profile for a reason that they can mend. */
export const refusals = { SELF_ALREADY_EXISTS: SELF_TAKEN };
