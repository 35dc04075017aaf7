/**
 * Holds texts of the code page that are kept apart from the shared login strings. The \n in
 * fetchingDetails is a real line break that splits the sentence over two lines.
 */
export const otpTexts = {
  notChecked: 'Sorry, we could not check your code. Please try again.',
  usedUp: 'Your last code could be used only once. Please enter the new one that we have sent you.',
  notSignedIn: 'Your code is right, but we could not sign you in. Please ask for a new code and try again.',
  pleaseWait: 'Please Wait!',
  fetchingDetails: "While we're fetching\nyour details",
};

/** The alert of a resend that failed. */
export const resendAlert = {
  title: 'Error',
  failed: 'The interaction was cancelled by the user.',
  refused: 'Something went wrong, please try again after sometime',
};
