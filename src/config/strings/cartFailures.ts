/** Apart from the other texts of the cart: the store, which every start loads, says these. */
export const cartFailures = {
  genericErrorMessage: 'Oops! Something went wrong.',
  somethingWentWrong: 'Something went wrong. Please try again after some time',
  paymentNotCompleted: 'Could not complete your payment request',
  cartNotSaved: 'Your last change was not saved. Please check your cart before you order.',
  emptiedElsewhere:
    'Your cart is empty by now: its medicines were ordered or taken out. Please check your orders.',
  paymentUnconfirmed: 'We could not confirm your payment. Please check your orders before you pay again.',
} as const;
