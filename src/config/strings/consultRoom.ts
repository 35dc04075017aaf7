/**
 * Tells a user in a call what a weak connection is doing to it, and words the invitation to a
 * meeting held outside the app. unstableVideo warns before the video goes off, while audioFallback
 * fits only once it is off, so the two are not interchangeable.
 */
export const vonageToast = {
  unstableVideo:
    "Your Internet connection appears to be Unstable... if the problem persists, the video will be automatically turned off at doctor's end",
  unstableAudio: 'Your Internet connection appears to be Unstable…call might disconnect',
  wentWrong: 'Something went wrong!!  Trying to connect',
  reconnect: 'Trying to Reconnect the Call...',
  audioFallback:
    'Video has been turned off automatically due to unstable internet. It will be turned ON after network Improves',
  fallbackWarning:
    'Bad Network, if the problem persists you might get a telephonic call on your mobile phone',
  callDisconnected: 'Call disconnected due to bad network.',
} as const;

/**
 * tnc says that opening the link counts as consent to a recorded meeting, so it belongs wherever
 * the link is offered.
 */
export const externalMeetingLink = {
  click_to_open:
    'Dr. XYZ is inviting you to join a Zoom meeting. Please click here to join your consultation on the Zoom App or your browser.',
  tnc: 'By Clicking on this link, you will provide a confirmation to join a recorded Audio/Video meeting on the external platform.',
  copied_to_clipboard: 'Copied ',
  tryAgainLater: 'Sorry, we could not open the meeting. Please try again later.',
} as const;
