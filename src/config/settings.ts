/**
 * The settings of a build, read from the environment in this one file and listed in .env.example. The
 * bundler replaces each `process.env.EXPO_PUBLIC_...` by its text, so every name must stand here in full.
 *
 * The environment LOCAL needs none of them: whatever is not set is answered by the local back end, each
 * service under a path of its own:
 *
 *   /graphql, /prefetch-service  the back end itself        /payments         payment pages and status
 *   /notifications  what was sent to users; telephone calls
 *   /pharmacy       catalogue, home and offers              /payment-cards    card look-ups of the payment kit
 *   /search         medicine search and suggestions         /symptoms         symptom checker
 *   /search-events  what was searched and bought            /records          record platform
 *   /stores         stock of a pharmacy                     /documents        stored prescriptions and reports
 *   /tat            delivery times                          /programmes       diabetes and health-check partner
 *   /serviceability whether a pincode is served             /video-events     what happened in a video call
 *   /content        content management                      /partners         partners that want a password:
 *   /coupons        offers and coupons                                        laboratory, telephony, invoice mail
 *   /site, /pharmacy-site  pages of the web sites           /assets           pictures and settings files
 *   /publish, /signal, /v2, /v3  chat with doctors
 */
const environment = process.env.EXPO_PUBLIC_APP_ENV || 'LOCAL';

const localBackend =
  process.env.EXPO_PUBLIC_BACKEND_URL ||
  (typeof window !== 'undefined' &&
  typeof window.location?.origin === 'string' &&
  window.location.port !== '8081'
    ? window.location.origin
    : 'http://127.0.0.1:4000');

const madeUpNumber = '08000000000';

export const settings = {
  /** The environment that the build targets; LOCAL is the back end that ships with the repository. */
  environment,
  /** Sign-in, remote settings, analytics, calls and crash reports: the local back end, and the operator's in a deployment. */
  localBackend,

  /** Root addresses without a closing slash. Some may hold `{env}` (see `addressOf`). */
  hosts: {
    api: process.env.EXPO_PUBLIC_API_URL || localBackend,
    vaccination: process.env.EXPO_PUBLIC_VACCINATION_URL || `${localBackend}/vaccination`,
    /** Where the staff of a vaccination site look up a booking. */
    vaccinationDesk: process.env.EXPO_PUBLIC_VACCINATION_DESK_URL || `${localBackend}/vaccination`,
    /** The government's register of vaccinations, which hands out certificates. */
    vaccinationRegistry:
      process.env.EXPO_PUBLIC_VACCINATION_REGISTRY_API_URL || `${localBackend}/vaccination-registry`,
    payments: process.env.EXPO_PUBLIC_PAYMENTS_URL || `${localBackend}/payments`,
    site: process.env.EXPO_PUBLIC_SITE_URL || `${localBackend}/site`,
    testSites: process.env.EXPO_PUBLIC_TEST_SITES_URL || `${localBackend}/site`,
    pharmacySite: process.env.EXPO_PUBLIC_PHARMACY_SITE_URL || `${localBackend}/pharmacy-site`,
    /** Addresses that the attribution service hands out and opens itself. */
    attributionLinks: process.env.EXPO_PUBLIC_ATTRIBUTION_LINKS_URL || `${localBackend}/links`,
    assets: process.env.EXPO_PUBLIC_ASSETS_URL || `${localBackend}/assets`,
    testAssets: process.env.EXPO_PUBLIC_TEST_ASSETS_URL || `${localBackend}/assets`,
    pharmacy: process.env.EXPO_PUBLIC_PHARMACY_URL || `${localBackend}/pharmacy`,
    search: process.env.EXPO_PUBLIC_SEARCH_URL || `${localBackend}/search`,
    searchEvents: process.env.EXPO_PUBLIC_SEARCH_EVENTS_URL || `${localBackend}/search-events`,
    stores: process.env.EXPO_PUBLIC_STORES_URL || `${localBackend}/stores`,
    deliveryTime: process.env.EXPO_PUBLIC_DELIVERY_TIME_URL || `${localBackend}/tat`,
    serviceability: process.env.EXPO_PUBLIC_SERVICEABILITY_URL || `${localBackend}/serviceability`,
    coupons: process.env.EXPO_PUBLIC_COUPONS_URL || `${localBackend}/coupons`,
    symptoms: process.env.EXPO_PUBLIC_SYMPTOMS_URL || `${localBackend}/symptoms`,
    symptomChat: process.env.EXPO_PUBLIC_SYMPTOM_CHAT_URL || `${localBackend}/symptoms`,
    symptomReport: process.env.EXPO_PUBLIC_SYMPTOM_REPORT_URL || `${localBackend}/symptoms`,
    records: process.env.EXPO_PUBLIC_RECORDS_URL || `${localBackend}/records`,
    documents: process.env.EXPO_PUBLIC_DOCUMENTS_URL || `${localBackend}/documents`,
    programmes: process.env.EXPO_PUBLIC_PROGRAMMES_URL || `${localBackend}/programmes`,
    paymentCards: process.env.EXPO_PUBLIC_PAYMENT_CARDS_URL || `${localBackend}/payment-cards`,
    maps: process.env.EXPO_PUBLIC_MAPS_URL || localBackend,
    videoEvents: process.env.EXPO_PUBLIC_VIDEO_EVENTS_URL || `${localBackend}/video-events`,
    notifications: process.env.EXPO_PUBLIC_NOTIFICATIONS_URL || `${localBackend}/notifications`,
    // These two may stand behind a gateway of the operator's, which adds the accounts: then no build carries any.
    content: process.env.EXPO_PUBLIC_CONTENT_URL || `${localBackend}/content`,
    partners: process.env.EXPO_PUBLIC_PARTNERS_URL || `${localBackend}/partners`,
  },

  /** Where the browser's map takes its squares from; phones bring maps of their own. */
  mapTiles: process.env.EXPO_PUBLIC_MAP_TILES_URL || `${localBackend}/services/map-tiles/{z}/{x}/{y}`,
  /** Whom the map names as their source, as the licence of most asks. */
  mapTilesSource: process.env.EXPO_PUBLIC_MAP_TILES_SOURCE || 'Map: Velora',

  /** The service over which patients and doctors write to each other. */
  chat: process.env.EXPO_PUBLIC_CHAT_URL || localBackend,

  /** The whole address that mails invoices, with its access code, where it is not one of `partners`. */
  invoiceMail: process.env.EXPO_PUBLIC_INVOICE_MAIL_URL || '',

  /** Partners whose pages links and banners may open, beside the hosts above; parted by commas. */
  partnerHosts: process.env.EXPO_PUBLIC_PARTNER_HOSTS || '',

  /** Single pages and pictures. */
  pages: {
    appStore: process.env.EXPO_PUBLIC_APP_STORE_URL || `${localBackend}/site/app-store`,
    playStore: process.env.EXPO_PUBLIC_PLAY_STORE_URL || `${localBackend}/site/play-store`,
    shipmentTracking: process.env.EXPO_PUBLIC_SHIPMENT_TRACKING_URL || `${localBackend}/site/shipments`,
    pharmacyChat: process.env.EXPO_PUBLIC_PHARMACY_CHAT_URL || `${localBackend}/site/pharmacy-chat`,
    payLaterTerms: process.env.EXPO_PUBLIC_PAY_LATER_TERMS_URL || `${localBackend}/site/pay-later-terms`,
    glucoseBanner:
      process.env.EXPO_PUBLIC_GLUCOSE_BANNER_URL ||
      `${localBackend}/pictures/poster/drop/Track%20your%20Glucose%20Value.png`,
    covidTestForm: process.env.EXPO_PUBLIC_COVID_TEST_FORM_URL || `${localBackend}/site/covid-test-form`,
    vaccinationRegistry:
      process.env.EXPO_PUBLIC_VACCINATION_REGISTRY_URL || `${localBackend}/site/vaccination-registry`,
    bankAccount: process.env.EXPO_PUBLIC_BANK_ACCOUNT_URL || `${localBackend}/site/bank-account`,
  },

  /** Keys that outside services give to an application. None of them opens anything of a user's. */
  keys: {
    /** The key of the calls that are made before anybody has signed in. */
    beforeSignIn: process.env.EXPO_PUBLIC_BEFORE_SIGN_IN_KEY || '',
    pharmacy: process.env.EXPO_PUBLIC_PHARMACY_KEY || '',
    search: process.env.EXPO_PUBLIC_SEARCH_KEY || '',
    searchEvents: process.env.EXPO_PUBLIC_SEARCH_EVENTS_KEY || '',
    searchEventsClient: process.env.EXPO_PUBLIC_SEARCH_EVENTS_CLIENT || '',
    stores: process.env.EXPO_PUBLIC_STORES_KEY || '',
    deliveryTime: process.env.EXPO_PUBLIC_DELIVERY_TIME_KEY || '',
    serviceability: process.env.EXPO_PUBLIC_SERVICEABILITY_KEY || '',
    notifications: process.env.EXPO_PUBLIC_NOTIFICATIONS_KEY || '',
    content: process.env.EXPO_PUBLIC_CONTENT_KEY || '',
    offersUser: process.env.EXPO_PUBLIC_OFFERS_USER || '',
    offersPassword: process.env.EXPO_PUBLIC_OFFERS_PASSWORD || '',
    maps: process.env.EXPO_PUBLIC_MAPS_KEY || '',
    videoCalls: process.env.EXPO_PUBLIC_VIDEO_CALLS_KEY || '',
    chatPublish: process.env.EXPO_PUBLIC_CHAT_PUBLISH_KEY || 'local',
    chatSubscribe: process.env.EXPO_PUBLIC_CHAT_SUBSCRIBE_KEY || 'local',
    chatEncryption: process.env.EXPO_PUBLIC_CHAT_ENCRYPTION_KEY || 'LocalDevelopmentOnly000000000000',
    freeConsults: process.env.EXPO_PUBLIC_FREE_CONSULTS_KEY || '',
    tracing: process.env.EXPO_PUBLIC_TRACING_DSN || '',
    attribution: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY || '',
    sessionRecording: process.env.EXPO_PUBLIC_SESSION_RECORDING_KEY || '',
    monitoringToken: process.env.EXPO_PUBLIC_MONITORING_TOKEN || '',
    monitoringApp: process.env.EXPO_PUBLIC_MONITORING_APP || '',
    updatesAndroid: process.env.EXPO_PUBLIC_UPDATES_KEY_ANDROID || '',
    updatesIos: process.env.EXPO_PUBLIC_UPDATES_KEY_IOS || '',
    diabetesProgramme: process.env.EXPO_PUBLIC_DIABETES_PROGRAMME_KEY || '',
    healthCheckProgramme: process.env.EXPO_PUBLIC_HEALTH_CHECK_PROGRAMME_KEY || '',
  },

  /** Names under which others know the operator. */
  accounts: {
    /** The number of the application in Apple's store. */
    appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID || '',
    pharmacyMerchant: process.env.EXPO_PUBLIC_PHARMACY_MERCHANT || 'velorapharmacy',
    amazonPharmacySeller: process.env.EXPO_PUBLIC_AMAZON_PHARMACY_SELLER || 'LOCALPHARMACY0',
    amazonHospitalsSeller: process.env.EXPO_PUBLIC_AMAZON_HOSPITALS_SELLER || 'LOCALHOSPITAL0',
    diabetesProgramme: process.env.EXPO_PUBLIC_DIABETES_PROGRAMME || 'diabetes_programme',
  },

  phones: {
    bookingHelp: process.env.EXPO_PUBLIC_PHONE_BOOKING_HELP || madeUpNumber,
    callerId: process.env.EXPO_PUBLIC_PHONE_CALLER_ID || madeUpNumber,
    sampleCollection: process.env.EXPO_PUBLIC_PHONE_SAMPLE_COLLECTION || madeUpNumber,
    labTestOrders: process.env.EXPO_PUBLIC_PHONE_LAB_TEST_ORDERS || '040-0000 0000',
    pharmacyWhatsapp: process.env.EXPO_PUBLIC_PHONE_PHARMACY_WHATSAPP || '8000000000',
    labTestWhatsapp: process.env.EXPO_PUBLIC_PHONE_LAB_TEST_WHATSAPP || '8000000000',
    consultWhatsapp: process.env.EXPO_PUBLIC_PHONE_CONSULT_WHATSAPP || '8000000000',
    recordsWhatsapp: process.env.EXPO_PUBLIC_PHONE_RECORDS_WHATSAPP || '8000000000',
    customerCare: process.env.EXPO_PUBLIC_PHONE_CUSTOMER_CARE || '8000000000',
    pharmacyCare: process.env.EXPO_PUBLIC_PHONE_PHARMACY_CARE || madeUpNumber,
    hospitalHelp: process.env.EXPO_PUBLIC_PHONE_HOSPITAL_HELP || madeUpNumber,
    /** The two from which doctors call who write a missing prescription. */
    freeConsults: process.env.EXPO_PUBLIC_PHONE_FREE_CONSULTS || '08000000001, 08000000002',
  },

  mail: {
    helpDesk: process.env.EXPO_PUBLIC_MAIL_HELP_DESK || 'helpdesk@example.com',
    corporateHelp: process.env.EXPO_PUBLIC_MAIL_CORPORATE_HELP || 'corporate-help@example.com',
  },
};

/** A host of a given environment: one address with `{env}` in it serves them all. */
export const addressOf = (host: string, name = environment) => host.replace('{env}', name.toLowerCase());
