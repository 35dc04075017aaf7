/** Keys of the device storage that the shell reads or writes. Signing out removes them. */
export const StorageKeys = {
  // Sign-in, profiles and sign-up
  phoneNumber: 'phoneNumber',
  userLoggedIn: 'userLoggedIn',
  currentPatient: 'currentPatient',
  callByLumyx: 'callByLumyx',
  signUp: 'signUp',
  multiSignUp: 'multiSignUp',
  preVeloraUser: 'preVeloraUser',
  gotIt: 'gotIt',
  /** The patient of the whole application, as the user chose last, and their hospital ID. */
  selectUserId: 'selectUserId',
  selectUserUHId: 'selectUserUHId',
  isNewProfile: 'isNewProfile',
  selectPHRUserId: 'selectPHRUserId',
  // Push messages, start-up and monitoring
  deviceToken: 'deviceToken',
  deviceTokenTimeStamp: 'deviceTokenTimeStamp',
  appOpened: 'APP_OPENED',
  saveTokenDeviceApiCall: 'saveTokenDeviceApiCall',
  settingsCalled: 'settingsCalled',
  sentryTraceSampleRate: 'SENTRY_TRACE_SAMPLE_RATE',
  dataDogTraceSampleRate: 'DATA_DOG_TRACE_SAMPLE_RATE',
  // Links that wait for sign-in
  deferredDeepLink: 'deferred_deep_link_value',
  deepLinkRouteName: 'deepLinkRouteName',
  deeplinkRouteId: 'deeplinkRouteId',
  deepLinkRouteNameDealId: 'deepLinkRouteNameDealId',
  paymentDeepLinkData: 'paymentDeepLinkData',
  mobileNumber: 'mobileNumber',
  uhid: 'uhid',
  carePersonaId: 'carePersonaId',
  documentId: 'documentId',
  // Membership and corporate benefits
  isOrvanaMember: 'isOrvanaMember',
  isOrvanaMembershipExpired: 'isOrvanaMembershipExpired',
  orvanaSubscriptionId: 'orvanaSubscriptionId',
  orvanaPlanSelected: 'orvanaPlanSelected',
  isCorporateSubscribed: 'isCorporateSubscribed',
  vaccinationCmsIdentifier: 'VaccinationCmsIdentifier',
  vaccinationInclusionId: 'VaccinationSubscriptionInclusionId',
  vaccinationSubscriptionId: 'VaccinationSubscriptionId',
  hasAgreedVaccineTnC: 'hasAgreedVaccineTnC',
  // Places
  locationDetails: 'locationDetails',
  pharmacyLocation: 'pharmacyLocation',
  diagnosticLocation: 'diagnosticLocation',
} as const;

/** A patient profile to prefill the sign-up form with. */
export const LOGIN_PROFILE = 'LOGIN_PROFILE';
/** The campaign that an opened link came from. */
export const UTM_PARAMS = 'UTM_PARAMS';
export const USER_AGENT = 'USER_AGENT';
/** The balance and the time when it was written. */
export const HEALTH_CREDITS = 'HEALTH_CREDITS';
export const APPOINTMENTS_CONSULTED_WITH_DOCTOR_BEFORE = 'APPOINTMENTS_CONSULTED_WITH_DOCTOR_BEFORE';
export const SKIP_LOCATION_PROMPT = 'SKIP_LOCATION_PROMPT';
export const OPENTOK_NETWORK_TEST_DONE = 'OT_NET_TEST_DONE';
