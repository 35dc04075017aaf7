/**
 * Words the refusal of a second 'Self' profile, and recognises it by the code in the failure's
 * text.
 */
export const SELF_TAKEN = "'Self' is already choosen for another profile.";

export const isSelfTaken = (failure: unknown) => String(failure).includes('SELF_ALREADY_EXISTS');
