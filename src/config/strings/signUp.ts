/**
 * Gives the sign-up screens their wording, from the form for a new member to the choice of a
 * primary profile, the prompts of an unfinished profile and the errors of a Truecaller login. The
 * asterisk and '(Optional)' are only characters in the labels: they tell the user what is required
 * but check nothing, so a change in validation needs a matching change here.
 */
export const registerationScreenData = {
  headerOneHeading: 'New Member Details',
  headerTwoHeading: 'Please provide details to continue to save',
  buttonUpper: 'Please create your profile to access all the app features',
  firstName: 'First Name *',
  lastName: 'Last Name *',
  dateofBirth: 'Date Of Birth (DD/MM/YY) *',
  profileCreatedFor: 'Profile Created For *',
  Email: 'Email (Optional)',
  personalisedWhatsAppTips: 'Send me personalised health tips & offers on',
  referralLabel: 'Enter Referral Code (Optional)',
} as const;

/**
 * The referral label repeats the wording of `referralLabel` in `registerationScreenData`; the two
 * are separate strings, so a new wording has to be entered in both.
 */
export const multiSignupScreen = {
  haveAReferralCode: 'Have a referral code?',
  enterReferralCodeOptional: 'Enter Referral Code (Optional)',
  cannotFindName: "Can't find your name? Add a new profile",
  addProfile: 'ADD PROFILE',
  confirm: 'CONFIRM',
  choosePrimaryProfile: 'Choose Primary Profile associated with your mobile no.',
} as const;

/**
 * The keys ending in `Page` hold one prompt for each kind of record, so a new page of this sort
 * needs its own key.
 */
export const inCompleteRegistrationFlow = {
  addPatientdetails: 'Add Patient details',
  provideDetails: 'Complete your profile',
  healthPage: 'Please complete your profile to see your health records',
  clinicalDocumentsPage: 'Please complete your profile to see your clinical documents',
  doctorConsultationsPage: 'Please complete your profile to see your doctor consultations',
  testReportsPage: 'Please complete your profile to see your test reports',
  hospitalizationPage: 'Please complete your profile to see your hospitalisation records',
  healthConditionsPage: 'Please complete your profile to see your health conditions',
  billsPage: 'Please complete your profile to see your bills',
  insurancePage: 'Please complete your profile to see your insurance records',
} as const;

/**
 * One title serves the different failure messages, so it must stay general enough to stand above
 * each of them.
 */
export const truecaller = {
  networkProblem: 'There is a problem with network connection.',
  userNotVerified: 'User is not verified on truecaller.',
  appNotInstalledOrUserNotLoggedIn: 'Either truecaller app is not installed or user is not logged in.',
  tryAgainLater: 'Something went wrong, please try again after sometime',
  errorTitle: 'Uh oh.. :(',
} as const;
