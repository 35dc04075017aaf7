/**
 * Gathers small fixed values that other code passes on or compares, next to one alert text.
 * Because of the const assertions each value keeps its literal type, so a union of the allowed
 * codes can be derived from these objects. In the token style of moment and Day.js, the time
 * pattern turns 14:05 into 02:05 PM.
 */
export const time = {
  TwelveHourFormat: 'hh:mm A',
} as const;

export const alerts = {
  Open_camera_in_video_call:
    'Image capturing is disabled during a video call. Please switch to the Audio call if you want to send an Image.',
} as const;

export const user_type = {
  NEW: 'New',
  REPEAT: 'Repeat',
} as const;

export const banner_context = {
  HOME: 'HOME',
  PHARMACY_HOME: 'PHARMACY_HOME',
  DIAGNOSTIC_HOME: 'DIAGNOSTIC_HOME',
  MEMBERSHIP_DETAILS: 'MEMBERSHIP_DETAILS',
  PHARMACY_HOME_STICKY: 'PHARMACY_HOME_STICKY',
  VC_DOCTOR_PROFILE: 'VC_DOCTOR_PROFILE',
  PHARMA_CART: 'PHARMA_CART',
  VC_CART: 'VC_CART',
  DIAGNOSTIC_CART: 'DIAGNOSTIC_CART',
} as const;

export const universalSearchKeywords = {
  pharmacyHome: 'Pharmacy Home',
  medicines: 'Medicine',
  consult: 'Doctor',
  labTest: 'Lab Test',
} as const;

export const splash = {
  CAPSULE: 'CAPSULE',
  SYRINGE: 'SYRINGE',
  STETHO: 'STETHO',
} as const;
