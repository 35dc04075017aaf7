/*
 * Gathers the resolvers and routes of consultations into one `Domain` object. The work itself is
 * done in the imported modules: booking and changing appointments, lists of doctors, free slots,
 * the consult room, invoices and hospital pages. The resolvers are put in by shorthand, so the
 * name of an imported function is also the name of the field it answers, and renaming one changes
 * the API. `history.ts` is imported for its side effects alone, as no name is taken from it, so
 * its import must stay although it looks idle.
 */
import type { Domain } from '../core/domain.ts';
import {
  caseSheet,
  getAppointmentData,
  getAppointmentHistory,
  getAppointmentSummary,
  getLinkedProfilesPastConsultsAndPrescriptionsByMobile,
  getPatientAllAppointments,
  getPatientFutureAppointmentCount,
  getPatientPastConsultedDoctors,
  getPlanConsultedDoctorsForPatient,
} from './appointmentQueries.ts';
import {
  appointmentBookingRequest,
  bookAppointment,
  bookFollowUpAppointment,
  updateAppointment,
} from './booking.ts';
import {
  bookRescheduleAppointment,
  bookTransferAppointment,
  cancelAppointment,
  checkIfReschedule,
  getAppointmentRescheduleDetails,
  getAvailableDoctors,
} from './changes.ts';
import {
  askVeloraLead,
  getConfigurationForAskVeloraLead,
  getMedibarForConsults,
  getPatientPastLocations,
  getPatientPastSearches,
  getScreenConfiguration,
  initiateDocOnCall,
  saveSearch,
} from './consultHome.ts';
import {
  addChatDocumentV2,
  addToConsultQueueWithAutomatedQuestions,
  checkCallConnection,
  insertMessage,
  postConsultEventToDoctor,
  sendPatientWaitNotification,
  setAndGetNumberOfParticipants,
  updateAppointmentSession,
  updateCallKitNotificationReceivedStatus,
} from './consultRoom.ts';
import { getDoctorDetailsById, getSecretaryDetailsByDoctorId } from './doctorRecords.ts';
import './history.ts';
import { hospitalPages } from './hospitalPage.ts';
import { getHospitalByLocation } from './hospitals.ts';
import { getOrderInvoice } from './invoices.ts';
import { getRescheduleAndCancellationReasons } from './labTestReasons.ts';
import {
  getAllSpecialties,
  getDoctorList,
  getDoctorListFilters,
  getDoctorsOfTheHours,
  getPlatinumDoctor,
} from './listing.ts';
import { bookFreeAppointmentForPharmacy } from './packages.ts';
import { portraitRoute } from './portraits.ts';
import { searchRoutes } from './searchRoutes.ts';
import {
  getDoctorAvailableSlots,
  getDoctorNextAvailableSlot,
  getDoctorPhysicalAvailableSlots,
} from './slotQueries.ts';

/**
 * Which of the two groups a resolver stands in decides how a client must ask for it. Some that
 * sound like actions, such as `sendPatientWaitNotification` and `initiateDocOnCall`, are under
 * `Query`. `beforeSignIn` refers to a mutation by its name as a string, so the two spellings have
 * to be changed together.
 */
export const consultations: Domain = {
  name: 'consultations',
  Query: {
    getDoctorDetailsById,
    getDoctorList,
    getPlatinumDoctor,
    getDoctorListFilters,
    getDoctorsOfTheHours,
    getSecretaryDetailsByDoctorId,
    getAllSpecialties,
    getPatientPastConsultedDoctors,
    getPlanConsultedDoctorsForPatient,
    getAvailableDoctors,
    getDoctorAvailableSlots,
    getDoctorPhysicalAvailableSlots,
    getDoctorNextAvailableSlot,
    getPatientAllAppointments,
    getPatientFutureAppointmentCount,
    getAppointmentHistory,
    getAppointmentData,
    getAppointmentSummary,
    caseSheet,
    getLinkedProfilesPastConsultsAndPrescriptionsByMobile,
    checkIfReschedule,
    getAppointmentRescheduleDetails,
    getRescheduleAndCancellationReasons,
    getOrderInvoice,
    setAndGetNumberOfParticipants,
    sendPatientWaitNotification,
    getPatientPastSearches,
    getPatientPastLocations,
    getHospitalByLocation,
    getScreenConfiguration,
    getMedibarForConsults,
    getConfigurationForAskVeloraLead,
    initiateDocOnCall,
  },
  Mutation: {
    bookAppointment,
    appointmentBookingRequest,
    bookFreeAppointmentForPharmacy,
    bookFollowUpAppointment,
    bookTransferAppointment,
    updateAppointment,
    bookRescheduleAppointment,
    cancelAppointment,
    addToConsultQueueWithAutomatedQuestions,
    updateAppointmentSession,
    checkCallConnection,
    insertMessage,
    addChatDocumentV2,
    postConsultEventToDoctor,
    updateCallKitNotificationReceivedStatus,
    saveSearch,
    askVeloraLead,
  },
  beforeSignIn: ['updateCallKitNotificationReceivedStatus'],
  // These answer plain HTTP requests beside the GraphQL fields: portraits, the search routes and
  // the pages of hospitals. Hono tries handlers in the order of their registration, which matters
  // once two paths can match the same request.
  routes: (app) => {
    portraitRoute(app);
    searchRoutes(app);
    hospitalPages(app);
  },
};
