import type { Operation } from './document';
import type { Answer } from './httpLink';

/** Queries that do something: sent twice they would text, ring, mail or count twice. */
const actingQueries = new Set([
  'Login', // texts a one-time code
  'resendOtp',
  'getOTPOnCall', // rings up and reads the code out
  'verifyLoginOtp', // uses the code up, or counts a wrong one
  'initiateDocOnCall', // has a doctor ring up
  'initiateCallForPartner', // has a partner ring up
  'sendPatientWaitNotification', // tells the doctor that the patient waits
  'setAndGetNumberOfParticipants', // enters or leaves the consult room
]);

/** Whether an operation does more than ask. */
export const changesSomething = ({ kind, name = '', variables }: Operation) =>
  kind === 'mutation' ||
  actingQueries.has(name) ||
  // Given an address, it mails the invoice.
  (name === 'getOrderInvoice' && Boolean(variables.emailId));

/**
 * Mutations that only ask, set the same value again, or tell of the device and of what was looked at. Pages that are
 * open need not know.
 */
const quietMutations = new Set([
  'saveCartV2', // frequent, and the store shows its answer; see `sendCartChange`
  'fetchBlobURLWithLUMYXData',
  'convertToZip',
  'uploadDocument', // keeps a file that counts only once its address is used
  'uploadFile',
  'generateUniqueCustomerId',
  'getDiagnosticItemRecommendations',
  'getPreviousOrdersSkus',
  'checkCallConnection',
  'verifyVPA',
  'saveDeviceToken',
  'addVoipPushToken',
  'deleteDeviceToken',
  'UpdatePatientAppVersion',
  'saveRecent',
  'saveSearch',
  'saveJuspayResponseForAudit',
]);

/** Mutations that set what the user has chosen, which is the same when it is set again. */
const settings = new Set([
  'editProfile',
  'linkUhids',
  'makeAdressAsDefault',
  'savePatientNotificationSettings',
  'unlinkUhids',
  'updateAppointment', // the patient's place
  'updateAppointmentSession', // with which the patient joins a call
  'updateBloodGlucoseReading',
  'updateHealthRecordNudgeStatus',
  'updateMedicineOrderSubstitution',
  'updatePassportDetails',
  'updatePatient',
  'updatePatientAddress',
  'updatePatientMedicalParameters',
  'updateWhatsAppStatus',
]);

/** Whether pages that are open may show something else once an operation has ended. */
export const changesPages = ({ kind, name = '' }: Operation) =>
  // A call to a partner uses up a benefit.
  (kind === 'mutation' && !quietMutations.has(name)) || name === 'initiateCallForPartner';

/** Whether it does no harm to send an operation twice. */
export const isRepeatable = (operation: Operation) =>
  !changesSomething(operation) || [quietMutations, settings].some((set) => set.has(operation.name ?? ''));

const finalRefusals = new Set(['NO_HUB_SLOTS', 'INVALID_ZIPCODE']);

/** Whether the answer would be the same if the operation were sent again, with whatever token. */
export const isFinal = (errors: { message: string }[]) =>
  errors.some(({ message }) => finalRefusals.has(message));

/** A booking may have gone through although the membership bought with it was refused. */
export const hasRunInPart = ({ data }: Answer) => Object.values(data ?? {}).some((root) => root !== null);
