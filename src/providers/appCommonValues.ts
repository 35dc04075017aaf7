/*
 * Defines the start values of the state that features share, and derives the type of that state
 * from them. A new value is added in the one object, and its type follows from what it holds
 * there. The two lists after it refer to its keys: one names the setters that break the usual
 * pattern, such as setisUHID for isUHID, and the other picks out the operator's values, where a
 * key that does not exist fails to compile.
 */
import type { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import type { ResultOf } from '@/graphql/graphql';
import type { LocationDetails } from '@/helpers/address';
import type { RunningPlans } from '@/helpers/coupons';
import type { PartnerSubscription, OrvanaSubscription } from '@/helpers/membership/heldPlans';

/** The values that several features share, with what each holds at start. */

export type DiagnosticServiceability = {
  cityId?: string;
  city?: string;
  state?: string;
  stateId?: string;
  /**
   * Further fields are let through as unknown, so a reader has to narrow them before use.
   */
  [more: string]: unknown;
};

/**
 * Every amount may be missing, which is not the same as zero; a reader that adds them up has to
 * supply its own default.
 */
export type OrvanaSavings = {
  consultSavings?: number;
  pharmaSavings?: number;
  diagnosticsSavings?: number;
  deliverySavings?: number;
  totalSavings?: number;
  /** Calls to a doctor that the membership pays for. */
  callsTotal?: number;
  callsUsed?: number;
  [more: string]: unknown;
};

/**
 * Takes the type of one list entry from the query itself, removing the null that the answer allows
 * at each level: the answer, its patients and the single entry. A field added to the query
 * document thus appears here too.
 */
type ListedPatient = NonNullable<
  NonNullable<
    NonNullable<ResultOf<typeof GET_PATIENTS_MOBILE>['getPatientByMobileNumber']>['patients']
  >[number]
>;
/** A patient profile of the signed-in mobile number. */
export type Patient = Pick<ListedPatient, 'id'> & Partial<ListedPatient>;

/**
 * For answers whose shape is not checked here. Reading a field gives unknown, so its type must be
 * tested first.
 */
export type JsonRecord = Record<string, unknown>;
type Offer = JsonRecord & { heading?: string };
/**
 * The text is required, unlike the heading of an Offer, so an entry without it does not compile.
 */
type Search = JsonRecord & { text: string };
type TabRouteJourney = { previousRoute?: string; currentRoute?: string };

/**
 * A bare null would give the value the type null, and nothing else could be assigned later. Naming
 * the type here keeps both possible without a cast.
 */
const nothing = <Type>(): Type | null => null;
/**
 * Makes a new array at each call, so no two lists share one. A bare [] would not say what its
 * entries are.
 */
const none = <Type>(): Type[] => [];

/**
 * Literals widen, since the object is not const: 0 becomes number, '' becomes string and false
 * becomes boolean. A cast stands where the start value does not show all that may follow, as with
 * isRenew, which starts as '' and later takes true or false. For the serviceable flags undefined
 * is a third state beside yes and no, so test for it before treating them as false.
 */
export const appCommonValues = {
  // Places
  locationDetails: nothing<LocationDetails>(),
  pharmacyLocation: nothing<LocationDetails>(),
  diagnosticLocation: nothing<LocationDetails>(),
  isCurrentLocationFetched: false,
  isPharmacyLocationServiceable: undefined as boolean | undefined,
  diagnosticServiceabilityData: nothing<DiagnosticServiceability>(),
  isDiagnosticLocationServiceable: undefined as boolean | undefined,

  // Membership, partner plans and credits
  orvanaSubscription: nothing<OrvanaSubscription>(),
  orvanaPlanId: '',
  orvanaStatus: '',
  isRenew: '' as boolean | '',
  totalOrvanaSavings: nothing<OrvanaSavings>(),
  corporateSubscriptions: none<PartnerSubscription>(),
  activeUserSubscriptions: nothing<RunningPlans>(),
  varaUserSubscriptions: nothing<PartnerSubscription>(),
  varaUpgradeUserSubscriptions: none<PartnerSubscription>(),
  varaPlanId: '',
  varaStatus: '',
  healthCredits: '' as number | string,
  viewPlansDefaultThresholdValue: 0,
  cartDefaultThresholdValue: 0,
  orvanaPlansText: nothing<string>(),

  // Profiles
  savePatientDetails: none<Patient>(),
  savePatientDetailsWithHistory: none<Patient>(),
  isUHID: none<string>(),
  isSelected: none<JsonRecord>(),

  // Pharmacy
  pharmacyUserType: '',
  axdcCode: '',
  uploadPrescriptionOptions: none<JsonRecord>(),
  selectedPrescriptionType: '',
  isLoading: false,
  nonCartTatText: '',
  nonCartDeliveryText: '',
  nonCardDiscountPercentage: 0,
  cartBankOffer: '',
  /** The payment service's token of the order being paid, not the sign-in token. */
  authToken: '',

  // Consultations and home
  allAppointmentApiResponse: nothing<JsonRecord[]>(),
  /** The appointment whose doctor waits for its patient, as a message has told. */
  doctorJoinedChat: false as string | false,
  VirtualConsultationFee: '',
  medibarPharmaApiResponse: nothing<JsonRecord>(),
  medibarDiagApiResponse: nothing<JsonRecord>(),
  fetchingMedibarStatus: false,
  tabRouteJourney: nothing<TabRouteJourney>(),
  bannerData: nothing<JsonRecord[]>(),
  bannerDataHome: nothing<JsonRecord[]>(),
  offersList: none<Offer>(),
  offersListLoading: false,
  recentGlobalSearchList: none<Search>(),
  homeBannerOfferSection: nothing<JsonRecord>(),
  loginSection: nothing<JsonRecord>(),
  covidVaccineCta: nothing<JsonRecord>(),
  covidVaccineCtaV2: nothing<JsonRecord>(),
  oneTapExotelCustomerSupport: nothing<JsonRecord>(),
  askVeloraLogoData: nothing<JsonRecord>(),
  displayAskVeloraNumber: false,
  displayQuickBookAskVelora: false,
  quickBookCTA: '',
  askVeloraMobileNumber: '',
  hasAskVeloraLead: false,

  // Records, notifications, help and programmes
  phrNotificationData: nothing<JsonRecord>(),
  phrSession: '',
  notificationCount: 0,
  allNotifications: none<JsonRecord>(),
  needHelpToContactInMessage: '',
  needHelpTicketReferenceText: '',
  needHelpReturnPharmaOrderSuccessMessage: '',
  isChangeInGlucoseValueCount: false,
};

/**
 * Follows the object above, so changing a start value there can change what its setter accepts.
 */
export type AppCommonValues = typeof appCommonValues;

/** Setters that are not named after their value. */
export const setterNames = {
  isCurrentLocationFetched: 'setCurrentLocationFetched',
  isPharmacyLocationServiceable: 'setPharmacyLocationServiceable',
  isDiagnosticLocationServiceable: 'setDiagnosticLocationServiceable',
  isUHID: 'setisUHID',
  isSelected: 'setisSelected',
  isLoading: 'setIsPrescriptionLoading',
  nonCardDiscountPercentage: 'setNonCardDiscountPrecentage',
  authToken: 'setauthToken',
  isChangeInGlucoseValueCount: 'setChangeInGlucoseValueCount',
} as const;

/** What the operator sets at start-up, the same for every user. */
export const operatorValues = [
  'viewPlansDefaultThresholdValue',
  'cartDefaultThresholdValue',
  'orvanaPlansText',
  'uploadPrescriptionOptions',
  'nonCartTatText',
  'nonCartDeliveryText',
  'nonCardDiscountPercentage',
  'cartBankOffer',
  'homeBannerOfferSection',
  'loginSection',
  'covidVaccineCta',
  'covidVaccineCtaV2',
  'oneTapExotelCustomerSupport',
  'askVeloraLogoData',
  'needHelpToContactInMessage',
  'needHelpTicketReferenceText',
  'needHelpReturnPharmaOrderSuccessMessage',
] as const satisfies readonly (keyof AppCommonValues)[];
