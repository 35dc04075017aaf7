export const SELF_TAKEN = "'Self' is already choosen for another profile.";

export const isSelfTaken = (failure: unknown) => String(failure).includes('SELF_ALREADY_EXISTS');

/** What the user is told when the back end refuses a profile for a reason that they can mend. */
export const refusals = { SELF_ALREADY_EXISTS: SELF_TAKEN };
