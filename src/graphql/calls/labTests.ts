/*
 * Gathers the requests for choosing and booking lab tests: serviceability, slots, charges, report
 * times, prices, search, recommendations and the home page. Each function fills one GraphQL
 * document and returns a promise. The main work on the way is turning loosely typed values into
 * numbers, and the rules differ: some calls fall back to the configured default city, some turn a
 * missing coordinate into null, and others pass on what they get. Only the prescription call goes
 * through `logged`, so its result lies one `data` deeper.
 */
import { AppConfig } from '@/config/AppConfig';
import type { VeloraClient } from '@/graphql/client/client';
import {
  DIAGNOSTIC_PAST_ORDER_RECOMMENDATIONS,
  GET_DIAGNOSTIC_SEARCH_RESULTS,
  GET_DIAGNOSTICS_BY_ITEMIDS_AND_CITYID,
  GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS,
  GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS_BULK,
  GET_DIAGNOSTICS_RECENTLY_ORDERED_ITEM_DETAILS,
  GET_DIAGNOSTICS_RECOMMENDATIONS,
  GET_WIDGETS_PRICING_BY_ITEMID_CITYID,
} from '@/graphql/documents/labTests/catalogue';
import {
  DIAGNOSTIC_HOMEPAGE_API_CALLS,
  DIAGNOSTIC_HOMEPAGE_API_CALLS_2,
  GET_PATIENT_LATEST_PRESCRIPTION,
} from '@/graphql/documents/labTests/home';
import {
  FIND_DIAGNOSTIC_SETTINGS,
  GET_CUSTOMIZED_DIAGNOSTIC_SLOTS_V2,
  GET_DIAGNOSTIC_EXPRESS_SLOTS_INFO,
  GET_DIAGNOSTIC_PHLEBO_CHARGES,
  GET_DIAGNOSTIC_REPORT_TAT,
  GET_DIAGNOSTIC_SERVICEABILITY,
} from '@/graphql/documents/labTests/serviceability';
import type { VariablesOf } from '@/graphql/graphql';
import { logged } from './logged';

/**
 * These types are read off the documents, so that enum values and nested inputs follow the queries
 * and need no second definition here.
 */
type Slots = VariablesOf<typeof GET_CUSTOMIZED_DIAGNOSTIC_SLOTS_V2>;
type Search = VariablesOf<typeof GET_DIAGNOSTIC_SEARCH_RESULTS>;
type ReportTime = VariablesOf<typeof GET_DIAGNOSTIC_REPORT_TAT>;
/**
 * Indexed by one variable, so this is the type of the gender filter alone, not of the whole set of
 * variables as with the types above.
 */
type Genders = VariablesOf<typeof GET_DIAGNOSTICS_RECOMMENDATIONS>['genderFilters'];

// Serviceability, slots and charges

export const diagnosticServiceability = (
  client: VeloraClient,
  latitude: number | string,
  longitude: number | string,
  source: VariablesOf<typeof GET_DIAGNOSTIC_SERVICEABILITY>['source'],
) =>
  client.query({
    query: GET_DIAGNOSTIC_SERVICEABILITY,
    variables: { latitude: Number(latitude), longitude: Number(longitude), source },
  });

/**
 * Takes coordinates as numbers only and does not convert them. `diagnosticServiceability` accepts
 * texts too, so an address with text coordinates has to be converted before it comes here.
 */
export const getDiagnosticExpressSlots = (
  client: VeloraClient,
  latitude: number,
  longitude: number,
  zipcode: string,
  serviceability: VariablesOf<typeof GET_DIAGNOSTIC_EXPRESS_SLOTS_INFO>['serviceability'],
) =>
  client.query({
    query: GET_DIAGNOSTIC_EXPRESS_SLOTS_INFO,
    variables: { latitude, longitude, zipcode, serviceability },
  });

/** The free slots of a day. With an order, those to which its visit can be moved. */
export const diagnosticGetCustomizedSlotsV2 = (
  client: VeloraClient,
  patientAddressObj: Slots['patientAddressObj'],
  patientsObjWithLineItems: Slots['patientsObjWithLineItems'],
  billAmount: number,
  selectedDate: string,
  serviceability: Slots['serviceability'],
  diagnosticOrdersId?: string | null,
) =>
  client.query({
    query: GET_CUSTOMIZED_DIAGNOSTIC_SLOTS_V2,
    variables: {
      patientAddressObj,
      patientsObjWithLineItems,
      billAmount,
      selectedDate,
      serviceability,
      diagnosticOrdersId,
      patientAddressID: patientAddressObj?.patientAddressID,
      bookingSource: 'MOBILE',
    },
  });

/**
 * The whole input is the caller's to build; nothing is added, in contrast to the slots query
 * above, which fills in the address identifier and the booking source.
 */
export const diagnosticGetPhleboCharges = (
  client: VeloraClient,
  chargeDetailsInput: VariablesOf<typeof GET_DIAGNOSTIC_PHLEBO_CHARGES>['chargeDetailsInput'],
) => client.query({ query: GET_DIAGNOSTIC_PHLEBO_CHARGES, variables: { chargeDetailsInput } });

/**
 * Needs a real city number, as there is no fallback to the default city. Without `slotDate` the
 * query runs with the date left open.
 */
export const getDiagnosticSettings = (client: VeloraClient, cityId: number, slotDate?: string | null) =>
  client.query({ query: FIND_DIAGNOSTIC_SETTINGS, variables: { cityId, slotDate } });

/** Addresses keep coordinates as texts at times, and 0 where they have none. */
const coordinate = (value: number | string | null | undefined) => Number(value) || null;

/** When the reports would be ready. */
export const getReportTAT = (
  client: VeloraClient,
  slotDateTimeInUTC: string | null,
  cityId: number,
  pincode: number,
  itemIds: number[],
  latitude: number | string | null | undefined,
  longitude: number | string | null | undefined,
  source: ReportTime['source'],
) =>
  client.query({
    query: GET_DIAGNOSTIC_REPORT_TAT,
    variables: {
      slotDateTimeInUTC,
      cityId,
      pincode,
      itemIds,
      latitude: coordinate(latitude),
      longitude: coordinate(longitude),
      source,
    },
  });

// Items, prices, search and recommendations

const cityOrDefault = (cityId: number | string | null | undefined) =>
  Number(cityId) || AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID;

/**
 * `cityId` goes out as it is, without the default city that `getDiagnosticWidgetPricing` applies,
 * so the caller must have settled the city first. `size` bounds the results, and the filters after
 * it may be left out.
 */
export const getDiagnosticSearchResults = (
  client: VeloraClient,
  keyword: string,
  cityId: number,
  size: number,
  itemType?: Search['itemType'],
  categoryTypes?: Search['categoryTypes'],
  topDeals?: boolean,
) =>
  client.query({
    query: GET_DIAGNOSTIC_SEARCH_RESULTS,
    variables: { keyword, cityId, size, itemType, categoryTypes, topDeals },
  });

/**
 * The variables are `cityID` and `itemIDs` with a capital ending, unlike the search above; they
 * have to match the document letter for letter.
 */
export const getDiagnosticsByItemIdCityId = (
  client: VeloraClient,
  cityID: number,
  itemIDs: number[],
  pincode?: number | null,
) =>
  client.query({
    query: GET_DIAGNOSTICS_BY_ITEMIDS_AND_CITYID,
    variables: { cityID, itemIDs, pincode },
  });

/**
 * The city may be missing or a text: '9' is sent as 9, while null, an empty text, 0 or a text that
 * is no number give the default city. The setting is read at each call, so a change by the
 * operator counts from the next request.
 */
export const getDiagnosticWidgetPricing = (
  client: VeloraClient,
  cityId: number | string | null | undefined,
  itemIDs: number[],
) =>
  client.query({
    query: GET_WIDGETS_PRICING_BY_ITEMID_CITYID,
    variables: { cityID: cityOrDefault(cityId), itemIDs },
  });

/**
 * Follows the same city rule as the widget prices. The mobile number is required, while the
 * patient and the pincode are optional and passed on as given, with no replacement for missing
 * ones.
 */
export const getDiagnosticPastBookings = (
  client: VeloraClient,
  cityId: number | string | null | undefined,
  mobileNumber: string,
  patientId?: string | null,
  pincode?: number | null,
) =>
  client.query({
    query: GET_DIAGNOSTICS_RECENTLY_ORDERED_ITEM_DETAILS,
    variables: { mobileNumber, cityId: cityOrDefault(cityId), patientId, pincode },
  });

/** Packages and tests that go with the item. */
export const getDiagnosticsPackageRecommendations = (client: VeloraClient, itemId: number, cityId: number) =>
  client.query({ query: GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS, variables: { itemId, cityId } });

/**
 * Takes a prepared request object instead of one item and a city, and files it under the long
 * variable name that the document uses.
 */
export const getDiagnosticsPackageRecommendationsBulk = (
  client: VeloraClient,
  requests: VariablesOf<
    typeof GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS_BULK
  >['GetDiagnosticPackageRecommendationsRequest'],
) =>
  client.query({
    query: GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS_BULK,
    variables: { GetDiagnosticPackageRecommendationsRequest: requests },
  });

/** What others book with these items. The back end offers it as a mutation, though it changes nothing. */
export const getDiagnosticCartRecommendations = (
  client: VeloraClient,
  itemIds: number[],
  records: number,
  genderFilters?: Genders,
) =>
  client.mutate({
    mutation: GET_DIAGNOSTICS_RECOMMENDATIONS,
    variables: { itemIds, records, genderFilters },
  });

/**
 * Works from the mobile number alone; neither a patient nor a city narrows the query.
 */
export const getDiagnosticsPastOrderRecommendations = (client: VeloraClient, mobileNumber: string) =>
  client.query({ query: DIAGNOSTIC_PAST_ORDER_RECOMMENDATIONS, variables: { mobileNumber } });

/**
 * The city is converted but has no fallback: '9' becomes 9, an empty text becomes 0, and a text
 * that is no number becomes NaN. Callers therefore have to pass a usable city, unlike with
 * `getDiagnosticPastBookings`.
 */
export const getDiagnosticPatientPrescription = (
  client: VeloraClient,
  mobileNumber: string,
  limit: number,
  cityId: number | string,
) =>
  logged(
    'getDiagnosticPatientPrescription',
    client.query({
      query: GET_PATIENT_LATEST_PRESCRIPTION,
      variables: { mobileNumber, limit, cityId: Number(cityId) },
    }),
  );

/**
 * One document asks for several parts of the home page, so the variables must serve all of them
 * and are passed whole.
 */
export const getDiagnosticHomePageBatchedApi = (
  client: VeloraClient,
  variables: VariablesOf<typeof DIAGNOSTIC_HOMEPAGE_API_CALLS>,
) => client.query({ query: DIAGNOSTIC_HOMEPAGE_API_CALLS, variables });

/**
 * Separate from the call above and with its own set of variables, so the two requests can be sent
 * independently and the variables of one need not fit the other.
 */
export const getDiagnosticHomePageBatchedApi_2 = (
  client: VeloraClient,
  variables: VariablesOf<typeof DIAGNOSTIC_HOMEPAGE_API_CALLS_2>,
) => client.query({ query: DIAGNOSTIC_HOMEPAGE_API_CALLS_2, variables });
