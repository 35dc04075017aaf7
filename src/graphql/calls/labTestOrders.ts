/*
 * Covers lab-test orders after the choice of tests: saving, changing, listing, moving, cancelling,
 * collection, refunds and feedback. Each function fills the variables of one GraphQL document and
 * hands back a promise, with no state kept between calls and no check of the input. Open orders,
 * closed orders and phlebo details go through `logged`, which puts the client's result under a
 * further `data` and rejects with an `{ error }` record. The others give the client's own result
 * and rejection.
 */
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
  CREATE_REFUND_FOR_SAMPLE_REJECTED,
  DIAGNOSITC_EXOTEL_CALLING,
  GET_PHLEBO_DETAILS,
  SAVE_ORDER_FEEDBACK,
  SAVE_PHLEBO_FEEDBACK,
  UPDATE_PASSPORT_DETAILS,
} from '@/graphql/documents/labTests/collection';
import {
  GET_DIAGNOSTIC_CLOSED_ORDERLIST,
  GET_DIAGNOSTIC_OPEN_ORDERLIST,
} from '@/graphql/documents/labTests/home';
import {
  GET_DIAGNOSTIC_ORDER_LIST_DETAILS,
  GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE,
  GET_DIAGNOSTIC_ORDERSLIST_BY_PARENT_ORDER_ID,
  GET_ORDER_LEVEL_DIAGNOSTIC_STATUS,
} from '@/graphql/documents/labTests/orders';
import { GET_DIAGNOSTIC_PAYMENT_SETTINGS } from '@/graphql/documents/labTests/serviceability';
import type { VariablesOf } from '@/graphql/graphql';
import { logged } from './logged';

/**
 * Taken from the mutation, so the arguments of `diagnosticRescheduleOrder` follow the document
 * when its slot or source types change.
 */
type Reschedule = VariablesOf<typeof DIAGNOSTIC_RESCHEDULE_V2>;

/**
 * `skip` and `take` go on unchanged. They are not interchangeable with the `limit` and page number
 * of `getDiagnosticsOrder`.
 */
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
    }),
  );

/**
 * Takes the same arguments as `getDiagnosticOpenOrders`, but the two lists come from separate
 * queries, so a screen that shows both has to count its position in each.
 */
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
  });

/**
 * Expects the identifier of the parent order. `diagnosticOrderDetails` takes that of a single
 * order, and since both are plain strings, the compiler does not notice a mix-up.
 */
export const diagnosticsOrderListByParentId = (client: VeloraClient, parentOrderID: string) =>
  client.query({
    query: GET_DIAGNOSTIC_ORDERSLIST_BY_PARENT_ORDER_ID,
    variables: { parentOrderID },
  });

export const diagnosticOrderDetails = (client: VeloraClient, diagnosticOrderId: string) =>
  client.query({ query: GET_DIAGNOSTIC_ORDER_LIST_DETAILS, variables: { diagnosticOrderId } });

/**
 * The variable here ends in `ID`, while `diagnosticOrderDetails` uses `Id`. GraphQL variable names
 * are case-sensitive, so each has to stay as its document declares it.
 */
export const fetchOrderLevelStatus = (client: VeloraClient, diagnosticOrderID: string) =>
  client.query({ query: GET_ORDER_LEVEL_DIAGNOSTIC_STATUS, variables: { diagnosticOrderID } });

/**
 * Asks for several orders in one request; a single order is passed as a list of one.
 */
export const getDiagnosticPhelboDetails = (client: VeloraClient, diagnosticOrdersIds: string[]) =>
  logged(
    'getDiagnosticPhelboDetails',
    client.query({ query: GET_PHLEBO_DETAILS, variables: { diagnosticOrdersIds } }),
  );

/**
 * Returns the client's promise directly, so a refused booking rejects with the client's error and
 * has to be handled where the order is placed.
 */
export const diagnosticSaveBookHcCollectionV2 = (
  client: VeloraClient,
  diagnosticOrderInput: VariablesOf<typeof SAVE_DIAGNOSTIC_ORDER_V2>['diagnosticOrderInput'],
) => client.mutate({ mutation: SAVE_DIAGNOSTIC_ORDER_V2, variables: { diagnosticOrderInput } });

/**
 * The argument is renamed on the way: the document expects it as `saveModifyDiagnosticOrder`. The
 * type comes from the same mutation, so it cannot be confused with the input of a new order.
 */
export const saveModifyOrder = (
  client: VeloraClient,
  input: VariablesOf<typeof MODIFY_DIAGNOSTIC_ORDERS>['saveModifyDiagnosticOrder'],
) =>
  client.mutate({
    mutation: MODIFY_DIAGNOSTIC_ORDERS,
    variables: { saveModifyDiagnosticOrder: input },
  });

/**
 * The input goes under `processDiagnosticHCOrdersInput`, which differs in wording from the
 * function's name; the type is tied to that variable.
 */
export const processDiagnosticsCODOrderV2 = (
  client: VeloraClient,
  input: VariablesOf<typeof DIAGNOSTIC_WRAPPER_PROCESS_HC>['processDiagnosticHCOrdersInput'],
) =>
  client.mutate({
    mutation: DIAGNOSTIC_WRAPPER_PROCESS_HC,
    variables: { processDiagnosticHCOrdersInput: input },
  });

/**
 * Looked up by the identifier of the payment order, not by that of a diagnostic order as in most
 * neighbouring calls.
 */
export const diagnosticPaymentSettings = (client: VeloraClient, paymentOrderId: string) =>
  client.query({ query: GET_DIAGNOSTIC_PAYMENT_SETTINGS, variables: { paymentOrderId } });

/**
 * Cancelling takes one input object, whereas `diagnosticRescheduleOrder` takes its values one by
 * one.
 */
export const diagnosticCancelOrder = (
  client: VeloraClient,
  input: VariablesOf<typeof DIAGNOSTIC_CANCEL_V2>['cancellationDiagnosticsInput'],
) =>
  client.mutate({
    mutation: DIAGNOSTIC_CANCEL_V2,
    variables: { cancellationDiagnosticsInput: input },
  });

/**
 * `selectedDate`, `comment` and `reason` are three strings in a row, so the compiler cannot tell
 * when they are passed in the wrong order. `comment` comes before `reason`.
 */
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
  });

/** Why a visit is moved or cancelled; what is offered depends on how soon it is. */
export const getDiagnosticReasons = (client: VeloraClient, appointmentDateTimeInUTC: string) =>
  client.query({
    query: GET_RESCHEDULE_AND_CANCELLATION_REASONS,
    variables: { appointmentDateTimeInUTC },
  });

/**
 * The order's identifier comes first, then that of the patient who is to have it. Both are
 * strings, and swapping them compiles.
 */
export const switchDiagnosticOrderPatientId = (
  client: VeloraClient,
  diagnosticOrdersId: string,
  newPatientId: string,
) =>
  client.mutate({
    mutation: CHANGE_DIAGNOSTIC_ORDER_PATIENT_ID,
    variables: { diagnosticOrdersId, newPatientId },
  });

/**
 * Only a query: it asks about ordering again for this patient and address, and places no order
 * itself. `diagnosticOrdersId` names the earlier order.
 */
export const validateReorderFlow = (
  client: VeloraClient,
  patientId: string,
  patientAddressId: string,
  diagnosticOrdersId: string,
) =>
  client.query({
    query: GET_DIAGNOSTIC_REORDER_FLOW,
    variables: { patientId, patientAddressId, diagnosticOrdersId },
  });

/**
 * Sent as a mutation, so it is an action and not a lookup: calling it again makes another request.
 */
export const diagnosticExotelCall = (client: VeloraClient, orderId: string) =>
  client.mutate({ mutation: DIAGNOSITC_EXOTEL_CALLING, variables: { orderId } });

export const DiagnosticUpdatePassportDetails = (
  client: VeloraClient,
  passportDetailsInput: VariablesOf<typeof UPDATE_PASSPORT_DETAILS>['passportDetailsInput'],
) => client.mutate({ mutation: UPDATE_PASSPORT_DETAILS, variables: { passportDetailsInput } });

/**
 * The variables are passed whole, so a caller names the fields exactly as the mutation declares
 * them.
 */
export const diagnosticsUpdateRefundRequest = (
  client: VeloraClient,
  variables: VariablesOf<typeof CREATE_REFUND_FOR_SAMPLE_REJECTED>,
) => client.mutate({ mutation: CREATE_REFUND_FOR_SAMPLE_REJECTED, variables });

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
  });

/**
 * The type of `rating` comes from the mutation, unlike the plain number that `savePhleboFeedback`
 * takes, so a value for one does not automatically fit the other.
 */
export const saveDiagnosticCSATRating = (
  client: VeloraClient,
  orderId: string,
  rating: VariablesOf<typeof SAVE_ORDER_FEEDBACK>['rating'],
  feedback: string,
) => client.mutate({ mutation: SAVE_ORDER_FEEDBACK, variables: { orderId, rating, feedback } });

/**
 * Uses the general patient feedback mutation of the account documents, not one of the lab-test
 * documents as the two functions above do.
 */
export const addPatientFeedbackForDiagnostics = (
  client: VeloraClient,
  variables: VariablesOf<typeof ADD_PATIENT_FEEDBACK>,
) => client.mutate({ mutation: ADD_PATIENT_FEEDBACK, variables });
