/** In lower case; who compares lowers the other side. */
export const GENDER_ARRAY: readonly string[] = ['male', 'female'];
/** Genders that conflict with none. */
export const BOTH_GENDER_ARRAY: readonly string[] = ['all', 'other'];
