/**
 * Fixed failure texts for the pharmacy cart; `as const` keeps their literal types.
 */
export const pharmacyStrings = {
  genericErrorMessage: 'Oops! Something went wrong.',
  somethingWentWrong: 'Something went wrong. Please try again after some time',
  paymentNotCompleted: 'Could not complete your payment request',
} as const;
