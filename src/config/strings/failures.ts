/** Said by many screens, the first ones included: a small file of its own. */
export const failures = {
  noInternet: 'There is no internet. Please check your internet connection.',
  genericError: 'Oops! seems like we are having an issue. Please try again.',
} as const;
