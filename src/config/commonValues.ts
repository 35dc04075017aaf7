/*
 * Gathers the settings that do not depend on the environment's name into one object: plain limits,
 * texts and switches, larger tables from their own modules, and addresses and keys from the
 * build's settings. `AppConfig` spreads it after the endpoints and before the lab test and
 * environment values, so a key that is repeated in one of those two replaces the one here.
 * `updateAppConfig` writes to that merged object, so a changed setting does not show in
 * `commonValues`. The type of `Configuration` is derived from these values, so removing or
 * retyping one affects its readers.
 */
import { settings } from '@/config/settings';
import { packageTerms, rescheduleGuidelines } from '@/config/tables/consultTerms';
import { freeConsultMessage, prescriptionOptions } from '@/config/tables/freeConsult';
import { glucoseQuestions } from '@/config/tables/glucoseQuestions';
import { helpTopics } from '@/config/tables/helpTopics';
import { loginSection, vaccinationSection } from '@/config/tables/sections';
import { MEDIBAR_CONFIG_DEFAULT } from '@/config/tables/medibar';
import { PharmaStateCodeMapping } from '@/config/tables/stateCodes';
import { appVersion } from '@/platform/device';
import { osName } from '@/platform/os';

/**
 * Read once, when the module loads, so the addresses composed below stay as they are until a
 * setting is replaced. `{{shipmentNumber}}` has no dollar sign and therefore remains in the
 * tracking address as text to be replaced. In the list of reminder durations the order of keys
 * matters: whole numbers are enumerated by size and '-1' after them, so 'Other' comes last. The QA
 * and Prod entries of a programme's key hold the same value, as the build supplies the key that
 * suits it.
 */
const { accounts, hosts, keys, pages, phones } = settings;

/** What is the same in every environment. Remote settings change much of it at start-up. */
export const commonValues = {
  iOS_Version: appVersion,
  Android_Version: appVersion,
  SENTRY_TRACE_SAMPLE_RATE: '0.05',
  DATA_DOG_TRACE_SAMPLE_RATE: 1 as number | string,
  /** Signs every request; the remote settings bring it. */
  VELORAHUB_API_KEY: '',
  CRYPTO_SECRET_KEY: keys.chatEncryption,

  MED_DELIVERY_DATE_API_FORMAT: 'DD-MMM-YYYY hh:mm',
  MED_DELIVERY_DATE_TAT_API_FORMAT: 'DD-MMM-YYYY hh:mm A',
  MED_DELIVERY_DATE_DISPLAY_FORMAT: 'D MMM YYYY | hh:mm A',
  TAT_API_RESPONSE_DATE_FORMAT: 'DD-MMM-YYYY HH:mm',

  // Pharmacy
  TAT_API_TIMEOUT_IN_SEC: 10,
  CART_ITEM_MAX_QUANTITY: 10,
  EXPRESS_MAXIMUM_HOURS: 6,
  DeliveryIn_TAT_Text: 'Express Delivery',
  PHARMA_STATE_CODE_MAPPING: PharmaStateCodeMapping,
  ADDRESS_FIELDS_MAX_LENGTH: { ADDRESS_LINE_1: 60, ADDRESS_LINE_2: 60, LANDMARK: 50, OPTIONAL_ADDRESS: 50 },
  REDIRECT_TO_REVIEW_CART_SCREEN: true,
  CART_PRESCRIPTION_OPTIONS: prescriptionOptions,
  FREE_CONSULT_MESSAGE: freeConsultMessage,
  WHATSAPP_TO_ORDER: {
    bannerMessage: 'You can get 25% Discount + FREE Delivery on your first three orders.',
    whatsappMessage: "I'm interested in placing a medicine order",
    bannerVisibility: true,
    iconVisibility: true,
    whatsappNumber: phones.pharmacyWhatsapp,
  },
  Medibar_Config: MEDIBAR_CONFIG_DEFAULT,
  MED_ORDERS_CUSTOMER_CARE_WHATSAPP_LINK: pages.pharmacyChat,
  MED_TRACK_SHIPMENT_URL: `${pages.shipmentTracking}/track/#package/{{shipmentNumber}}`,
  PDP_V3_API: 'popcsrchpdpv3_api.php',
  PDP_CROSSELL_V1_API: 'v1/crosssell',
  PDP_SIMILAR_PRODUCTS_V1_API: 'v1/similar',
  UNIVERSAL_SEARCH_SCREEN_OPTIONS: ['Medicine', 'Doctor', 'Lab Test'],
  /** Labels by number of days. */
  DEFAULT_REMINDER_DURATION_LIST: {
    5: '5 days',
    7: '1 week',
    10: '10 days',
    15: '2 weeks',
    20: '20 days',
    30: '1 month',
    45: '1.5 months',
    60: '2 months',
    90: '3 months',
    120: '4 months',
    '-1': 'Other',
  } as Record<string, string>,
  SLA_CALLING_BUSINESS_HOURS: {
    start: '08:00',
    end: '20:00',
    SLA_business_minutes: 15,
    SLA_non_business_hours_nearest: '10am',
  },
  EXOTEL_CALL_API_URL: `${hosts.partners}/telephony/calls`,
  EXOTEL_CALLER_ID: phones.callerId,

  // Payments
  Payment_Processing_Timer: 30 as number | string,
  Show_COD_While_Retrying_Pharma_Payment: true,
  Show_COD_While_Retrying_Diag_Payment: true,
  clientId: `velorahub_${osName}`,
  merchantId: 'velorahub',
  jusPayService: 'in.juspay.ec',
  enableCredWebView: false,
  ALLOW_PHONEPE_QCLITE: true,
  offerIconBaseUrl: `${hosts.assets}/images/payment_offer_icons/`,
  amazonPayLogo: `${hosts.assets}/paymentlogos/amazon_pay.png`,
  phonePeLogo: `${hosts.assets}/paymentlogos/phonepe.png`,
  AMAZON_VELORA_PHARMA_SELLER_ID: accounts.amazonPharmacySeller,
  AMAZON_VELORA_HOSPITALS_SELLER_ID: accounts.amazonHospitalsSeller,
  DEFAULT_OTP_LENGTH_PAYTM: 6,
  DEFAULT_OTP_LENGTH_LAZYPAY: 4,
  VOUCHER_CARD_LENGTH: 16,
  VOUCHER_CVV_LENGTH: 6,
  LAZYPAY_TNC_URL: pages.payLaterTerms,

  // Consultations
  DOCTOR_PARTNER_TEXT: 'Doctor Partners',
  Doctors_Page_Size: 25,
  FollowUp_Chat_Limit: 4,
  LONG_CHAT_LAUNCH_DATE: '23/10/2021',
  MaxCallRetryAttempt: 5,
  CONSULT_DELAY_MINUTES: 30,
  Consult_Free_Book_Key: keys.freeConsults,
  VONAGE_EVENTS_URL: `${hosts.videoEvents}/api`,
  // The doctor's name takes the place of the 0.
  CHAT_ROOM_CARD_BTN_TEXT:
    'Hi, We request you to fill the following medical assessment, before 0’s speaks with you.',
  SYM_CHECKER_CARD_BTN_TEXT:
    'Hi, we can help you discover what may be causing your symptoms. Please proceed with the symptom assessment.',
  SYMPTOM_TRACKER_VISIBILITY: false,
  Ask_Velora_Number: phones.bookingHelp,
  ASK_VELORA_GIF_URL: `${hosts.assets}/images/askVelora/animation/animation_mascot_slow.json`,
  SHOW_NEW_APPOINTMENT_DETAIL: true,
  RESCHEDULE_CANCELLATION: rescheduleGuidelines,
  Consult_Package_TnC: packageTerms,

  // Membership and health credits
  ORVANA_PLAN_ID: 'ORVANAPlan',
  ORVANA_STATIC_MONTHLY_SAVINGS: '848',
  ORVANA_FACTS: '<b>#OrvanaFact:</b> On an average Orvana members <b>save upto ₹400 every month</b>',
  /** Minutes. */
  Health_Credit_Expiration_Time: 60,

  // Vaccination
  Vaccination_Cities_List: ['Delhi', 'Mumbai'],
  Vaccine_Type: ['Covaxin', 'Covishield'],
  Cancel_Threshold_Pre_Vaccination: 12,
  Vacc_Show_Booster: false,
  Used_Up_Alotted_Slot_Msg:
    'Sorry! You have used up all your allotted booking slots under corporate vaccination. You can still continue to book payable slots under pay by self option.',

  // Help desk
  HELP_SECTION_CUSTOM_QUERIES: helpTopics,
  Helpdesk_Chat_Confim_Msg: 'Thank you for reaching out. Our team will get back to you in 8 business hours.',

  // Home, sign-in and content
  APP_LANDING_PAGE: 'HOME',
  SHOW_SEARCH_BAR_HOMEPAGE: true,
  FIRST_FOLD_BANNER_VISIBILITY: false,
  FIRST_FOLD_BANNER_IMG: '',
  FIRST_FOLD_BANNER_CTA: '',
  IS_LEANER_VERSION: false,
  GET_ALL_GROUP_BANNERS_OF_USER: '',
  HOME_SCREEN_KORVIX_TEXT: 'Explore the Velora Korvix Program',
  VaraHealthLifeText: 'Explore VARA HealthyLife',
  SHOW_VARA_HEALTH_LIFE: false,
  VELORA_TERMS_CONDITIONS: `${hosts.site}/terms?isMobile=true`,
  VELORA_PRIVACY_POLICY: `${hosts.site}/privacy?isMobile=true`,
  VELORA_REFUND_POLICY: `${hosts.site}/refund-policy?isMobile=true`,
  LOGIN_REFERRAL_SECTION_VISIBLE: false,
  LOGIN_REFERRAL_SECTION_EDITABLE: false,
  LOGIN_SECTION: loginSection,
  COVID_VACCINE_SECTION: vaccinationSection,

  // Health programmes
  QA_DIABETES_MGMT_HashKey: keys.diabetesProgramme,
  Prod_DIABETES_MGMT_HashKey: keys.diabetesProgramme,
  QA_WELVIO_MGMT_HashKey: keys.healthCheckProgramme,
  Prod_WELVIO_MGMT_HashKey: keys.healthCheckProgramme,
  DIABETES_MGMT_CM_PROGRAM_ID: accounts.diabetesProgramme,
  WELVIO_MGMT_CM_PROGRAM_ID: 'welvio',
  SMBG_SYMPTOMS_LIST: ['Thirsty', 'Hungry', 'Fatigue', 'Headache'],
  SMBG_HAPPY_FLOW_QUESTIONNAIRE: glucoseQuestions,
};
