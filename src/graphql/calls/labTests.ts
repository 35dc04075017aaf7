import { AppConfig } from '@/config/AppConfig';
import type { VeloraClient } from '@/graphql/client/client';
import { ADD_PATIENT_FEEDBACK } from '@/graphql/documents/account/feedback';
import { GET_RESCHEDULE_AND_CANCELLATION_REASONS } from '@/graphql/documents/consultations/booking';
import {
  CHANGE_DIAGNOSTIC_ORDER_PATIENT_ID,
  DIAGNOSTIC_CANCEL_V2,
  DIAGNOSTIC_RESCHEDULE_V2,
  DIAGNOSTIC_WRAPPER_PROCESS_HC,
  GET_DIAGNOSTIC_REORDER_FLOW,
  MODIFY_DIAGNOSTIC_ORDERS,
  SAVE_DIAGNOSTIC_ORDER_V2,
} from '@/graphql/documents/labTests/booking';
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
  CREATE_REFUND_FOR_SAMPLE_REJECTED,
  DIAGNOSITC_EXOTEL_CALLING,
  GET_PHLEBO_DETAILS,
  SAVE_ORDER_FEEDBACK,
  SAVE_PHLEBO_FEEDBACK,
  UPDATE_PASSPORT_DETAILS,
} from '@/graphql/documents/labTests/collection';
import {
  DIAGNOSTIC_HOMEPAGE_API_CALLS,
  DIAGNOSTIC_HOMEPAGE_API_CALLS_2,
  GET_DIAGNOSTIC_CLOSED_ORDERLIST,
  GET_DIAGNOSTIC_OPEN_ORDERLIST,
  GET_PATIENT_LATEST_PRESCRIPTION,
} from '@/graphql/documents/labTests/home';
import {
  GET_DIAGNOSTIC_ORDER_LIST_DETAILS,
  GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE,
  GET_DIAGNOSTIC_ORDERSLIST_BY_PARENT_ORDER_ID,
  GET_ORDER_LEVEL_DIAGNOSTIC_STATUS,
} from '@/graphql/documents/labTests/orders';
import {
  FIND_DIAGNOSTIC_SETTINGS,
  GET_CUSTOMIZED_DIAGNOSTIC_SLOTS_V2,
  GET_DIAGNOSTIC_EXPRESS_SLOTS_INFO,
  GET_DIAGNOSTIC_PAYMENT_SETTINGS,
  GET_DIAGNOSTIC_PHLEBO_CHARGES,
  GET_DIAGNOSTIC_REPORT_TAT,
  GET_DIAGNOSTIC_SERVICEABILITY,
} from '@/graphql/documents/labTests/serviceability';
import type { VariablesOf } from '@/graphql/graphql';
import { logged } from './logged';

const fetchPolicy = 'no-cache';

type Slots = VariablesOf<typeof GET_CUSTOMIZED_DIAGNOSTIC_SLOTS_V2>;
type Search = VariablesOf<typeof GET_DIAGNOSTIC_SEARCH_RESULTS>;
type ReportTime = VariablesOf<typeof GET_DIAGNOSTIC_REPORT_TAT>;
type Reschedule = VariablesOf<typeof DIAGNOSTIC_RESCHEDULE_V2>;
type Genders = VariablesOf<typeof GET_DIAGNOSTICS_RECOMMENDATIONS>['genderFilters'];

// Orders

export const getDiagnosticOpenOrders = (
  client: VeloraClient,
  mobileNumber: string,
  skip: number,
  take: number,
) =>
  logged(
    'getDiagnosticOpenOrders',
    client.query({
      query: GET_DIAGNOSTIC_OPEN_ORDERLIST,
      variables: { mobileNumber, skip, take },
      fetchPolicy,
    }),
  );

export const getDiagnosticClosedOrders = (
  client: VeloraClient,
  mobileNumber: string,
  skip: number,
  take: number,
) =>
  logged(
    'getDiagnosticClosedOrders',
    client.query({
      query: GET_DIAGNOSTIC_CLOSED_ORDERLIST,
      variables: { mobileNumber, skip, take },
      fetchPolicy,
    }),
  );

/** A page of the orders; `offset` is its number, from 1. Without a patient, those of the whole family. */
export const getDiagnosticsOrder = (
  client: VeloraClient,
  mobileNumber: string,
  limit: number,
  offset: number,
  patientId?: string | null,
) =>
  client.query({
    query: GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE,
    variables: { mobileNumber, paginated: true, limit, offset, patientId: patientId ?? '' },
    fetchPolicy,
  });

export const diagnosticsOrderListByParentId = (client: VeloraClient, parentOrderID: string) =>
  client.query({
    query: GET_DIAGNOSTIC_ORDERSLIST_BY_PARENT_ORDER_ID,
    variables: { parentOrderID },
    fetchPolicy,
  });

export const diagnosticOrderDetails = (client: VeloraClient, diagnosticOrderId: string) =>
  client.query({ query: GET_DIAGNOSTIC_ORDER_LIST_DETAILS, variables: { diagnosticOrderId }, fetchPolicy });

export const fetchOrderLevelStatus = (client: VeloraClient, diagnosticOrderID: string) =>
  client.query({ query: GET_ORDER_LEVEL_DIAGNOSTIC_STATUS, variables: { diagnosticOrderID }, fetchPolicy });

export const getDiagnosticPhelboDetails = (client: VeloraClient, diagnosticOrdersIds: string[]) =>
  logged(
    'getDiagnosticPhelboDetails',
    client.query({ query: GET_PHLEBO_DETAILS, variables: { diagnosticOrdersIds }, fetchPolicy }),
  );

export const diagnosticSaveBookHcCollectionV2 = (
  client: VeloraClient,
  diagnosticOrderInput: VariablesOf<typeof SAVE_DIAGNOSTIC_ORDER_V2>['diagnosticOrderInput'],
) => client.mutate({ mutation: SAVE_DIAGNOSTIC_ORDER_V2, variables: { diagnosticOrderInput } });

export const saveModifyOrder = (
  client: VeloraClient,
  input: VariablesOf<typeof MODIFY_DIAGNOSTIC_ORDERS>['saveModifyDiagnosticOrder'],
) =>
  client.mutate({
    mutation: MODIFY_DIAGNOSTIC_ORDERS,
    variables: { saveModifyDiagnosticOrder: input },
  });

export const processDiagnosticsCODOrderV2 = (
  client: VeloraClient,
  input: VariablesOf<typeof DIAGNOSTIC_WRAPPER_PROCESS_HC>['processDiagnosticHCOrdersInput'],
) =>
  client.mutate({
    mutation: DIAGNOSTIC_WRAPPER_PROCESS_HC,
    variables: { processDiagnosticHCOrdersInput: input },
    fetchPolicy,
  });

export const diagnosticPaymentSettings = (client: VeloraClient, paymentOrderId: string) =>
  client.query({ query: GET_DIAGNOSTIC_PAYMENT_SETTINGS, variables: { paymentOrderId }, fetchPolicy });

export const diagnosticCancelOrder = (
  client: VeloraClient,
  input: VariablesOf<typeof DIAGNOSTIC_CANCEL_V2>['cancellationDiagnosticsInput'],
) =>
  client.mutate({
    mutation: DIAGNOSTIC_CANCEL_V2,
    variables: { cancellationDiagnosticsInput: input },
    fetchPolicy,
  });

export const diagnosticRescheduleOrder = (
  client: VeloraClient,
  parentOrderID: string,
  slotInfo: Reschedule['slotInfo'],
  selectedDate: string,
  comment: string,
  reason: string,
  source: Reschedule['source'],
) =>
  client.mutate({
    mutation: DIAGNOSTIC_RESCHEDULE_V2,
    variables: { parentOrderID, slotInfo, selectedDate, comment, reason, source },
    fetchPolicy,
  });

/** Why a visit is moved or cancelled; what is offered depends on how soon it is. */
export const getDiagnosticReasons = (client: VeloraClient, appointmentDateTimeInUTC: string) =>
  client.query({
    query: GET_RESCHEDULE_AND_CANCELLATION_REASONS,
    variables: { appointmentDateTimeInUTC },
    fetchPolicy,
  });

export const switchDiagnosticOrderPatientId = (
  client: VeloraClient,
  diagnosticOrdersId: string,
  newPatientId: string,
) =>
  client.mutate({
    mutation: CHANGE_DIAGNOSTIC_ORDER_PATIENT_ID,
    variables: { diagnosticOrdersId, newPatientId },
    fetchPolicy,
  });

export const validateReorderFlow = (
  client: VeloraClient,
  patientId: string,
  patientAddressId: string,
  diagnosticOrdersId: string,
) =>
  client.query({
    query: GET_DIAGNOSTIC_REORDER_FLOW,
    variables: { patientId, patientAddressId, diagnosticOrdersId },
    fetchPolicy,
  });

export const diagnosticExotelCall = (client: VeloraClient, orderId: string) =>
  client.mutate({ mutation: DIAGNOSITC_EXOTEL_CALLING, variables: { orderId } });

export const DiagnosticUpdatePassportDetails = (
  client: VeloraClient,
  passportDetailsInput: VariablesOf<typeof UPDATE_PASSPORT_DETAILS>['passportDetailsInput'],
) => client.mutate({ mutation: UPDATE_PASSPORT_DETAILS, variables: { passportDetailsInput }, fetchPolicy });

export const diagnosticsUpdateRefundRequest = (
  client: VeloraClient,
  variables: VariablesOf<typeof CREATE_REFUND_FOR_SAMPLE_REJECTED>,
) => client.mutate({ mutation: CREATE_REFUND_FOR_SAMPLE_REJECTED, variables, fetchPolicy });

// Feedback

export const savePhleboFeedback = (
  client: VeloraClient,
  phleboRating: number,
  phleboFeedback: string,
  diagnosticOrdersId: string,
  patientComments: string,
) =>
  client.mutate({
    mutation: SAVE_PHLEBO_FEEDBACK,
    variables: { phleboRating, phleboFeedback, diagnosticOrdersId, patientComments },
    fetchPolicy,
  });

export const saveDiagnosticCSATRating = (
  client: VeloraClient,
  orderId: string,
  rating: VariablesOf<typeof SAVE_ORDER_FEEDBACK>['rating'],
  feedback: string,
) => client.mutate({ mutation: SAVE_ORDER_FEEDBACK, variables: { orderId, rating, feedback }, fetchPolicy });

export const addPatientFeedbackForDiagnostics = (
  client: VeloraClient,
  variables: VariablesOf<typeof ADD_PATIENT_FEEDBACK>,
) => client.mutate({ mutation: ADD_PATIENT_FEEDBACK, variables, fetchPolicy });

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
    fetchPolicy,
  });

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
    fetchPolicy,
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
    fetchPolicy,
  });

export const diagnosticGetPhleboCharges = (
  client: VeloraClient,
  chargeDetailsInput: VariablesOf<typeof GET_DIAGNOSTIC_PHLEBO_CHARGES>['chargeDetailsInput'],
) => client.query({ query: GET_DIAGNOSTIC_PHLEBO_CHARGES, variables: { chargeDetailsInput }, fetchPolicy });

export const getDiagnosticSettings = (client: VeloraClient, cityId: number, slotDate?: string | null) =>
  client.query({ query: FIND_DIAGNOSTIC_SETTINGS, variables: { cityId, slotDate }, fetchPolicy });

/** Addresses keep coordinates as texts at times, and 0 where they have none. */
const coordinate = (value: number | string | null | undefined) => Number(value) || null;

/** When the reports would be ready. The back end does not ask where the order is booked. */
export const getReportTAT = (
  client: VeloraClient,
  slotDateTimeInUTC: string | null,
  cityId: number,
  pincode: number,
  itemIds: number[],
  latitude: number | string | null | undefined,
  longitude: number | string | null | undefined,
  source: ReportTime['source'],
  _bookingSource?: string,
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
    fetchPolicy,
  });

// Items, prices, search and recommendations

const cityOrDefault = (cityId: number | string | null | undefined) =>
  Number(cityId) || AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID;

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
    fetchPolicy,
  });

export const getDiagnosticsByItemIdCityId = (
  client: VeloraClient,
  cityID: number,
  itemIDs: number[],
  pincode?: number | null,
) =>
  client.query({
    query: GET_DIAGNOSTICS_BY_ITEMIDS_AND_CITYID,
    variables: { cityID, itemIDs, pincode },
    fetchPolicy,
  });

export const getDiagnosticWidgetPricing = (
  client: VeloraClient,
  cityId: number | string | null | undefined,
  itemIDs: number[],
) =>
  client.query({
    query: GET_WIDGETS_PRICING_BY_ITEMID_CITYID,
    variables: { cityID: cityOrDefault(cityId), itemIDs },
    fetchPolicy,
  });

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
    fetchPolicy,
  });

/** Packages and tests that go with the item. The back end does not ask for a price plan, and answers with all. */
export const getDiagnosticsPackageRecommendations = (
  client: VeloraClient,
  itemId: number,
  cityId: number,
  _groupPlan?: string,
  genderFilters?: Genders,
) =>
  client.query({
    query: GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS,
    variables: { itemId, cityId, genderFilters },
    fetchPolicy,
  });

export const getDiagnosticsPackageRecommendationsBulk = (
  client: VeloraClient,
  requests: VariablesOf<
    typeof GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS_BULK
  >['GetDiagnosticPackageRecommendationsRequest'],
) =>
  client.query({
    query: GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS_BULK,
    variables: { GetDiagnosticPackageRecommendationsRequest: requests },
    fetchPolicy,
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
    fetchPolicy,
  });

export const getDiagnosticsPastOrderRecommendations = (client: VeloraClient, mobileNumber: string) =>
  client.query({ query: DIAGNOSTIC_PAST_ORDER_RECOMMENDATIONS, variables: { mobileNumber }, fetchPolicy });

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
      fetchPolicy,
    }),
  );

export const getDiagnosticHomePageBatchedApi = (
  client: VeloraClient,
  variables: VariablesOf<typeof DIAGNOSTIC_HOMEPAGE_API_CALLS>,
) => client.query({ query: DIAGNOSTIC_HOMEPAGE_API_CALLS, variables, fetchPolicy });

export const getDiagnosticHomePageBatchedApi_2 = (
  client: VeloraClient,
  variables: VariablesOf<typeof DIAGNOSTIC_HOMEPAGE_API_CALLS_2>,
) => client.query({ query: DIAGNOSTIC_HOMEPAGE_API_CALLS_2, variables, fetchPolicy });
