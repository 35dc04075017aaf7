/**
 * Constant objects that serve as enumerations, each key equal to its string value. `as const`
 * keeps the values as literals; without it they would widen to `string` and no longer fit a union
 * of allowed values. The strings are what gets compared or sent, so respelling one changes data,
 * not just a name.
 */
export const HELP_TICKET_REQUEST_TYPE = {
  CONSULT: 'CONSULT',
  DIAGNOSTICS: 'DIAGNOSTICS',
  PHARMACY: 'PHARMACY',
} as const;

export const ORDER_REQUEST_TYPE = {
  CONSULT: 'CONSULT',
  DIAGNOSTICS: 'DIAGNOSTICS',
  PHARMACY: 'PHARMACY',
} as const;

/**
 * `PHARMACY` and `MEDICINES` are separate values, so a check for one does not match the other.
 * Values of `ORDER_REQUEST_TYPE` fit this wider union, but not the reverse.
 */
export const ORDER_TYPE = {
  CONSULT: 'CONSULT',
  DIAGNOSTICS: 'DIAGNOSTICS',
  PHARMACY: 'PHARMACY',
  MEDICINES: 'MEDICINES',
} as const;

export const DOC_TYPE = {
  CAMERA: 'CAMERA',
  IMAGE: 'IMAGE',
  PDF: 'PDF',
} as const;

export const FEEDBACKTYPE = {
  CONSULT: 'CONSULT',
  DIAGNOSTICS: 'DIAGNOSTICS',
  PHARMACY: 'PHARMACY',
} as const;

export const OperationType = {
  GENERATE_OTP: 'GENERATE_OTP',
  VERIFY_OTP: 'VERIFY_OTP',
} as const;

export const DOSE_NUMBER = {
  FIRST: 'FIRST',
  SECOND: 'SECOND',
  BOOSTER_DOSE: 'BOOSTER_DOSE',
} as const;

export const PAYMENT_TYPE = {
  CASHLESS: 'CASHLESS',
  COD: 'COD',
  PREPAID: 'PREPAID',
  IN_APP_PURCHASE: 'IN_APP_PURCHASE',
} as const;

export const VACCINE_BOOKING_SOURCE = {
  AP_IN: 'AP_IN',
  MOBILE: 'MOBILE',
  WEB: 'WEB',
} as const;

export const VACCINE_TYPE = {
  COVAXIN: 'COVAXIN',
  COVISHIELD: 'COVISHIELD',
  SPUTNIK: 'SPUTNIK',
  MORDERNA: 'MORDERNA',
} as const;

export const COWIN_GENDER = {
  FEMALE: 'FEMALE',
  MALE: 'MALE',
  OTHERS: 'OTHERS',
} as const;

export const COWIN_GOVT_PHOTO_ID = {
  AADHAAR_CARD: 'AADHAAR_CARD',
  DRIVING_LICENSE: 'DRIVING_LICENSE',
  NPR_SMART_CARD: 'NPR_SMART_CARD',
  PAN_CARD: 'PAN_CARD',
  PASSPORT: 'PASSPORT',
  PENSION_PASSBOOK: 'PENSION_PASSBOOK',
  UNIQUE_DISABILITY_ID: 'UNIQUE_DISABILITY_ID',
  VOTER_ID: 'VOTER_ID',
} as const;

export const READING_TYPE = {
  MORNING_FASTING: 'MORNING_FASTING',
  PRE_MEAL: 'PRE_MEAL',
  POST_MEAL: 'POST_MEAL',
  RANDOM: 'RANDOM',
} as const;

/**
 * `NA` is an ordinary non-empty string and therefore truthy: a test for a missing meal has to
 * compare with it explicitly.
 */
export const MEAL_TYPE = {
  BREAKFAST: 'BREAKFAST',
  DINNER: 'DINNER',
  LUNCH: 'LUNCH',
  NA: 'NA',
  SNACKS: 'SNACKS',
} as const;

export const RANGE_TYPE = {
  ACCEPTABLE: 'ACCEPTABLE',
  BORDERLINE: 'BORDERLINE',
  OUT_OF_RANGE: 'OUT_OF_RANGE',
} as const;

/**
 * Mixed case, unlike the upper-case values around it, and comparisons are case-sensitive.
 * `bookingSource` in `thisDevice.ts` repeats the Android and iOS strings as literals, so change
 * them together.
 */
export const BookingSource = {
  Velorahub_Android: 'Velorahub_Android',
  Velorahub_Ios: 'Velorahub_Ios',
  Velorahub_Web: 'Velorahub_Web',
} as const;

export const BookingStatus = {
  COMPLETED: 'COMPLETED',
  FAILED: 'FAILED',
  INPROGRESS: 'INPROGRESS',
} as const;
