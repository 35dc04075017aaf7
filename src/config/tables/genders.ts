/** In lower case: bring a gender to lower case before comparing it with these. */
export const GENDER_ARRAY: readonly string[] = ['male', 'female'];
/** Genders that conflict with none. */
export const BOTH_GENDER_ARRAY: readonly string[] = ['all', 'other'];
