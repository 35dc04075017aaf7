export const otpTexts = {
  title: 'Enter OTP',
  description: 'Please enter the OTP to access all of Velora Services!',
  sent: 'OTP sent on SMS',
  autoVerifying: 'Auto verifying OTP',
  resentOnSms: 'OTP resent on SMS',
  resentOnCall: 'OTP resent on call',
  maximumTries: 'Maximum tries exceeded! Please generate a new OTP and/or wait 10 seconds and try again',
  enterCorrectCode: 'Please enter the correct OTP',
  resendIn: 'Resend the OTP in',
  notReceived: "Didn't get OTP?",
  resendOnCall: 'Resend on Call',
  resendOnSms: 'Resend on SMS',
  notChecked: 'Sorry, we could not check your code. Please try again.',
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
