/*
 * Reports what happens on the code page to the analytics services. A submitted code goes to three
 * of them, the other events to fewer, and none of the functions returns a result.
 */
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import { ports } from '@/helpers/ports';

export function codeSubmitted(phoneNumber: string) {
  // The store is loaded with the first that writes to it; without a store there is no code.
  const agentReferralCode = ports.storeState?.().referralProgram.agentReferralCode;
  // Spreading an empty object adds no key, so without a referral code the events carry no
  // 'Referral Code' at all.
  const referred = agentReferralCode ? { 'Referral Code': agentReferralCode } : {};
  postCleverTapEvent('Login OTP Submitted', {
    'Mobile Number': `+91${phoneNumber}`,
    'Nav src': 'App login screen',
    'Page Name': 'OTP Verification Screen',
    value: 'Yes',
    ...referred,
  });
  postAppsFlyerEvent('OTPSubmitted', { value: 'Yes', ...referred });
  postFirebaseEvent('OTPSubmitted', { value: 'Yes', ...referred });
}

/**
 * Called when checking the code throws; a wrong code that the server has answered does not lead
 * here.
 */
export function validationFailed() {
  postFirebaseEvent('OTPValidationFailed', {});
  postAppsFlyerEvent('OTPValidationFailed', {});
}

/**
 * Sends the number as given, without the +91 that codeSubmitted puts in front.
 */
export function codeOnCallRequested(phoneNumber: string) {
  postCleverTapEvent('Get OTP On call Clicked', {
    'Mobile Number': phoneNumber,
    'Nav Source': 'Login Screen',
  });
}
