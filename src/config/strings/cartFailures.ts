/** Apart from the other texts of the cart: the store, which every start loads, says these. */
export const cartFailures = {
  genericErrorMessage: 'Oops! Something went wrong.',
  somethingWentWrong: 'Something went wrong. Please try again after some time',
  paymentNotCompleted: 'Could not complete your payment request',
  cartNotSaved: 'Your last change was not saved. Please check your cart before you order.',
  paymentUnconfirmed: 'We could not confirm your payment. Please check your orders before you pay again.',
} as const;
