import { settings } from '@/config/settings';
import { TestsFeedBackData } from '@/config/tables/testsFeedback';
import { whyBookUsImages } from '@/config/tables/labTestHome';

const { hosts, phones } = settings;

const testIcon = (name: string) => `${hosts.testAssets}/images/tests/${name}`;

const uploadCard = {
  uploadPrescriptionText: 'Place your order via prescription',
  CTA: 'UPLOAD',
  showCTA: false,
  primaryText: 'Upload Prescription',
  secondaryText: 'Place order with Prescription',
};

export type UploadCard = typeof uploadCard & {
  isWhatsappEnabled: boolean;
  textMessage?: string;
  phoneNumber?: string;
};

type CallToOrder = {
  ctaProductPageArray: string[];
  /** Seconds until the button shows. */
  ctaDelaySeconds: number;
  ctaPhoneNumber: string;
  ctaText: string;
  ctaItemIds: number[];
  /** Hours of the day; a city's button shows in these alone. */
  ctaDisplayHrsArray: number[];
};

type PaymentOption = { cityId: number | string; prepaid: boolean; cod: boolean };
export type NudgeMessage = { visible: boolean; orvana: string; nonorvana: string };

/** What the lab-test screens read. Most of it can be changed by remote settings. */
export const labTestValues = {
  DIAGNOSTIC_DEFAULT_CITYID: 9,
  DIAGNOSTIC_DEFAULT_LOCATION: {
    displayName: 'Hyderabad',
    latitude: 17.3202127,
    longitude: 78.4020322,
    area: '',
    city: 'Hyderabad',
    state: 'Telangana',
    stateCode: 'TG',
    country: 'India',
    pincode: '500030',
  },
  DIAGNOSTIC_DEFAULT_ICON: `${hosts.assets}/organs/ic_blood.png`,
  DEFAULT_ITEM_SELECTION_FLAG: true,
  DEFAULT_PHELBO_ETA: 45,
  MAX_PATIENT_SELECTION: 6,
  Covid_Max_Slot_Days: 3,
  Non_Covid_Max_Slot_Days: 3,

  Enable_Diagnostics_Prepaid: true,
  Enable_Diagnostics_COD: true,
  // Every city takes both ways to pay until the remote settings name one that does not.
  DIAGNOSTICS_CITY_LEVEL_PAYMENT_OPTION: [] as PaymentOption[],
  Enable_Diagnostics_Cancellation_Policy: false,
  Diagnostics_Cancel_Policy_Text_Msg:
    'For a full refund, you must cancel at least 6 hours before the appointment time. Cancellations made within 6 hours of appointment time will incur a fee of up to ₹ 200.',

  DIAGNOSTICS_REPORT_TAT_BREACH_TEXT:
    'Reports are delayed by a few hours, but should be available any time soon.',
  DIAGNOSTICS_NO_ORVANA_SAVINGS_TEXT: 'Extra 15% off on lab tests and cashback on medicine orders',
  DIAGNOSTICS_FETCH_ORDER_LIMIT: 10,
  /** Items that overlap another, by item. */
  DIAGNOSTICS_SIMILAR_ITEMS_COMBINATION: { 7: ['9'], 9: ['7'] } as Record<string, string[] | undefined>,
  DIAGNOSTICS_LOCATION_SERVICE_MESSAGE: {
    nonServiceableMsg: 'We will be serviceable in your area soon',
    serviceableMsg: '',
  },
  DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER: {
    ctaDetailsOnCityId: [] as (CallToOrder & { ctaCityId: number | string })[],
    ctaDetailsDefault: {
      ctaProductPageArray: [],
      ctaDelaySeconds: 0,
      ctaPhoneNumber: phones.labTestOrders,
      ctaText: 'Call to Order',
      ctaItemIds: [2446],
      ctaDisplayHrsArray: [],
    } as CallToOrder,
  },
  DIAGNOSTICS_HC_MESSAGE_FEEDBACK: {
    messageOnPopUp: 'Rate your sample collection experience and <b>get 20 Health Credits.</b>',
    messageOnSubmit:
      '20 Health Credits will be credited to your account which can be redeemed on your next order.',
  },
  DIAGNOSTICS_FEEDBACK_DATA: TestsFeedBackData,

  DIAGNOSTICS_SHOW_UPLOAD_PRESCRIPTION_SECTION: true,
  /** Which of the two cards of `DIAGNOSTICS_UPLOAD_PRESCRIPTION` shows. */
  DIAGNOSTICS_ENABLE_UPLOAD_PRESCRIPTION_VIA_WHATSAPP: false,
  DIAGNOSTICS_UPLOAD_PRESCRIPTION: [
    { ...uploadCard, isWhatsappEnabled: false },
    {
      ...uploadCard,
      isWhatsappEnabled: true,
      textMessage: 'I want to place a Lab Test Order with prescription',
      phoneNumber: phones.labTestWhatsapp,
    },
  ] as UploadCard[],
  DIAGNOSTICS_HOME_TOP_ITEM_DETAILS: {
    topItemDetails: [
      {
        cityId: 216,
        itemId: 2499,
        itemName: 'FULL BODY CHECK TAX SAVER',
        ctaText: 'BOOK NOW',
        textLine1: '',
        textLine2: '',
        textLine3: 'Book for Family Members in Same Order',
        itemNameIcon: testIcon('ic_corona.png'),
        textLine1Icon: testIcon('ic_blueclock.png'),
        textLine2Icon: testIcon('ic_blueclock.png'),
        isCardVisible: false,
      },
    ],
  },
  DIAGNOSTICS_HOME_PAGE_BANNER_HEIGHT: 160,
  DIAGNOSTICS_PHLEBO_CALL_NUMBER: phones.sampleCollection,
  /** Tests that children may have, and that count as Covid tests in cart and order. */
  DIAGNOSTICS_COVID_ITEM_IDS: [2446],

  DIAGNOSTICS_NUDGE_MESSAGE_CONDITION: [{ Orvana: true }, { NonOrvana: true }] as {
    Orvana?: boolean;
    NonOrvana?: boolean;
  }[],
  /** By city; '0' serves every other one. */
  DIAGNOSTICS_HOMEPAGE_ORVANA_NUDGE_MESSAGE: {
    0: {
      visible: true,
      orvana: 'Get 10% additional cashback on the order value with Orvana membership! T&C Apply',
      nonorvana: 'Upgrade to orvana and get 10% additional cashback on the order value! T&C Apply',
    },
  } as Record<string, NudgeMessage | undefined>,
  DIAGNOSITCS_WIDGET_TITLES: {
    frequentlyBrought: 'Frequently booked together',
    topBookedTests: 'Top Booked Tests',
    similarPackages: 'Similar Packages',
    topPackages: 'Top Packages with ',
    topLabTests: 'Top Tests with ',
    topPackagesAndTests: 'Top Tests and Packages with',
    relatedPackages: 'Related Packages',
  },
  DIAGNOSTICS_SHOW_HEALTH_CREDITS: true,
  DIAGNOSTICS_SHOW_CONSOLIDATED_PERCENTAGE_DISCOUNT: true,
  /** Minutes that the lab-test home keeps what it fetched. */
  DIAGNOSTICS_CACHE_KEYS: {
    forceCleanCache: false,
    serviceabilityCacheInMin: 720,
    homepageWidgetsCacheInMin: 30,
    recentOrdersCacheInMin: 30,
  },
  // The review page shows what stands between the marks in bold, with a blank before it.
  DIAGNOSTIC_REVIEW_ORDER_DISCLAIMER_TEXT:
    'You can cancel this booking free of charge<b>up to 6 hours before the appointment.<b> A later cancellation may cost a fee.',
  DIAGNOSTICS_EXECUTIVE_CALL_TEXT:
    'Executive will call you in the next 2 working hours to confirm your order',
  DIAGNOSTICS_CARTPAGE_CONFIGURABLE_MESSAGE: {
    unserviceableMessage: 'Sorry, we are not serviceable in this location.',
    partialTestAvailableMessage:
      'Few items in your cart are not available on this address. Please review your cart again in the next step.',
    noItemsAvailableMessage: 'Sorry, items in your cart are not available on this address.',
    priceOrReportChangeMessage:
      'Prices and Report TAT for items in your cart might have changed. Please review your cart again in the next step.',
    partialTestWithPriceOrReportChangeMessage:
      'Few items in your cart are not available on this address. Please review your cart again in the next step.',
  },
  DIAGNOSTICS_WHY_BOOK_US_IMAGE_ARRAY: whyBookUsImages,
  RADIOLOGY_URL: '/lab-tests/radiology?source=Homepage-Banner',
  RTPCR_Google_Form: settings.pages.covidTestForm,
};
