/*
 * Holds the wording of the corporate activation page: its header, the labels and hints of the
 * form, and its alerts.
 */
import { settings } from '@/config/settings';

/**
 * Ends both alerts for a request that gave no usable answer. A refusal with a message from the
 * server is shown in the server's words instead.
 */
const tellUs = `Please try again after some time. If this issue persists, send an email to ${settings.mail.corporateHelp} and attach the screenshot of this error.`;

export const HEADER_TITLE = 'ACTIVATE CORPORATE PACKAGE';

export const INPUT = {
  EMAIL_LABEL: 'Enter EMAIL ID',
  EMAIL_PLACEHOLDER: 'Enter your corporate email id',
  OTP_SENT_HELPER_TEXT: 'OTP will be sent to this email id',
  OTP_PLACEHOLDER: 'Enter OTP sent to your email',
};

export const ALERTS = {
  SUCCESS: 'Great !',
  WARNING: 'Alert !',
  ERROR: 'Oops !',
  NOT_ABLE_TO_SEND_OTP: `We are not able to send OTP to the given email ID. ${tellUs}`,
  UNABLE_TO_VALIDATE_OTP: `We are unable to validate OTP right now. ${tellUs}`,
  INVALID_EMAIL: 'Please recheck your corporate email id.',
  INVALID_OTP: 'Invalid OTP.Please check ',
  ACTIVATION_MESSAGE:
    'Your company benefit package has been activated. Please click below to access the same.',
};
