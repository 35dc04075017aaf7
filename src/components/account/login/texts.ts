/**
 * Texts of the login page; noCode is what users see when a request for a code fails.
 */
export const loginTexts = {
  continue: 'CONTINUE',
  noCode: 'Sorry, we could not send you a code. Please try again in a moment.',
  referralLabel: 'Enter Referral Code (Optional)',
  whatsAppTips: 'Send me personalised health tips & offers on',
};
