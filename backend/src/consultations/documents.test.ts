/*
 * Sends every consultation document to the server as a signed-in member and checks the answers.
 * Each document has a function in the variables table that builds what is sent from an Owner, so
 * the same documents can go out with one member's identifiers or with another's. The member helper
 * signs in and fills an Owner from live queries, and documentTable turns the table into the
 * helpers that both tests call. Entries share the same few appointments and free times, so their
 * order and the time each one uses have to fit together.
 */
import { documentTable } from '../../../jest/documentTable';
import { signInForTests } from '../../../jest/signIn';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import * as appointments from '@/graphql/documents/consultations/appointments';
import * as booking from '@/graphql/documents/consultations/booking';
import * as consultRoom from '@/graphql/documents/consultations/consultRoom';
import * as counts from '@/graphql/documents/consultations/counts';
import * as discovery from '@/graphql/documents/consultations/discovery';
import * as doctors from '@/graphql/documents/consultations/doctors';

const documents = { ...appointments, ...booking, ...consultRoom, ...counts, ...discovery, ...doctors };
/**
 * Because the table below is a Record over these names, a document added to one of the modules
 * fails type checking until it has variables here.
 */
type Name = keyof typeof documents;

/** Whose data an operation touches, and what it books. */
type Owner = {
  /**
   * With the country code, as member builds it: +919812000001 for the number 9812000001.
   */
  mobile: string;
  patientId: string;
  /** An appointment to come, with its doctor and other free times. */
  nextId: string;
  doctorId: string;
  /**
   * Used by position: 0 for the plain booking, 1 for the one with a subscription, 2 for the new
   * time of a moved appointment and 3 for the transfer. At least four are needed, so that no two
   * entries ask for the same time.
   */
  times: string[];
  /** One of the past, with its doctor and a time for a follow-up. */
  pastId: string;
  pastDoctorId: string;
  /**
   * The first free time that timesOf finds when it starts eight days ahead, or an empty string if
   * there is none.
   */
  followUpTime: string;
  /** Its prescription, as the record platform names it. */
  fileId: string;
  /** One that the doctor wants to move. */
  movedId: string;
  /** A doctor who decides about each request. */
  askedId: string;
};

/**
 * Sent as the speciality in several entries, and also used by member to find a doctor who takes
 * requests.
 */
const physicians = '4145727e-e3a4-4219-814b-d0f10df9b2f1';
// One moment for all: what is sent differs only by whose it is.
const now = new Date().toISOString();
/**
 * The en-CA locale writes year-month-day, but in the local time zone, while the moment above is in
 * UTC. At 01:00 in a zone five hours ahead, this is already the new day while the other still
 * shows 20:00 of the day before.
 */
const date = new Date().toLocaleDateString('en-CA');
/**
 * The second argument is an index into the free times, not a time itself. An index past the end
 * gives undefined, so the booking would go out without its moment.
 */
const booked = ({ patientId, doctorId, times }: Owner, time: number) => ({
  patientId,
  doctorId,
  appointmentDateTime: times[time],
  appointmentType: 'ONLINE',
  hospitalId: '',
  bookingSource: 'MOBILE',
  deviceType: 'ANDROID',
  couponCode: null,
  planPurchaseDetails: null,
  subscriptionDetails: null,
  healthRecordsConsent: 'GRANTED',
});
/**
 * The part that is the same for any chat message; INSERT_MESSAGE adds the sender, the recipient
 * and the appointment.
 */
const message = { eventName: 'APPOINTMENT', message: '…', status: 'UNREAD', type: 'CHAT' };

/** What the application sends with each document; what ends an appointment comes last. */
const variables: Record<Name, (owner: Owner) => object> = {
  GET_DOCTOR_DETAILS_BY_ID: ({ doctorId }) => ({ id: doctorId }),
  // The patient in this filter makes it an entry with personal data, though the doctors found do
  // not depend on it. The second test therefore expects this one to be answered for a stranger.
  GET_DOCTOR_LIST: ({ patientId }) => ({
    filterInput: { patientId, pageNo: 1, pageSize: 25, specialty: physicians, consultMode: 'ONLINE' },
  }),
  GET_PLATINUM_DOCTOR: () => ({
    specialtyId: physicians,
    zoneType: 'STATE',
    zone: 'Telangana',
    partnerDoctor: false,
  }),
  GET_DOCTORLIST_FILTERS: () => ({ specialtyId: physicians }),
  GET_DOCTORS_OF_THE_HOUR: () => ({ doctorsOfTheHourInput: { specialtyIds: [], limit: 5 } }),
  GET_SECRETARY_DETAILS_BY_DOCTOR_ID: ({ doctorId }) => ({ doctorId }),
  GET_ALL_SPECIALTIES: () => ({ specialtyStatus: 'TRUE' }),
  GET_PATIENT_ALL_CONSULTED_DOCTORS: ({ patientId }) => ({ patientId }),
  GET_PATIENT_PAST_CONSULTED_DOCTORS: ({ mobile }) => ({ patientMobile: mobile }),
  GET_PAST_CONSULTED_DOCTORS: ({ patientId }) => ({
    patientId,
    planId: 'family-doctor',
    subPlanId: 'family-doctor-single',
  }),
  CHOOSE_DOCTOR: () => ({
    ChooseDoctorInput: { slotDateTime: now, specialityId: physicians },
  }),
  GET_AVAILABLE_SLOTS: ({ doctorId }) => ({ DoctorAvailabilityInput: { doctorId, availableDate: date } }),
  GET_DOCTOR_PHYSICAL_AVAILABLE_SLOTS: ({ doctorId }) => ({
    DoctorPhysicalAvailabilityInput: { doctorId, availableDate: date, facilityId: '' },
  }),
  NEXT_AVAILABLE_SLOT: ({ doctorId }) => ({
    DoctorNextAvailableSlotInput: { doctorIds: [doctorId], availableDate: date },
  }),
  GET_PATIENT_ALL_APPOINTMENTS: ({ patientId, mobile }) => ({
    patientId,
    patientMobile: mobile,
    offset: 0,
    limit: 5,
  }),
  GET_PATIENT_FUTURE_APPOINTMENT_COUNT: ({ patientId }) => ({ patientId }),
  GET_APPOINTMENT_HISTORY: ({ patientId, doctorId }) => ({
    appointmentHistoryInput: { patientId, doctorId },
  }),
  GET_APPOINTMENT_DATA: ({ nextId }) => ({ appointmentId: nextId }),
  GET_APPOINTMENT_SUMMARY: ({ pastId }) => ({ appointmentId: pastId }),
  GET_SD_LATEST_COMPLETED_CASESHEET_DETAILS: ({ pastId }) => ({
    appointmentId: pastId,
    caseSheetType: 'SDCaseSheet',
  }),
  GET_PAST_CONSULTS_PRESCRIPTIONS_BY_MOBILE: ({ mobile }) => ({
    consultsAndOrdersByMobileInput: { mobileNumber: mobile },
  }),
  CONSULT_ORDER_INVOICE: ({ patientId, pastId }) => ({ patientId, appointmentId: pastId }),
  AUTOMATED_QUESTIONS: ({ nextId }) => ({ ConsultQueueInput: { appointmentId: nextId } }),
  UPDATE_APPOINTMENT_SESSION: ({ nextId }) => ({
    UpdateAppointmentSessionInput: { appointmentId: nextId, requestRole: 'PATIENT', isUserJoining: true },
  }),
  GET_PARTICIPANTS_LIVE_STATUS: ({ nextId }) => ({
    appointmentId: nextId,
    userType: 'PATIENT',
    sourceType: 'MOBILE',
    deviceType: 'ANDROID',
    userStatus: 'ENTERING',
  }),
  CALL_CONNECTION_UPDATES: ({ nextId, patientId }) => ({
    CheckCallConnectionInput: { appointmentId: nextId, patientId },
  }),
  SEND_PATIENT_WAIT_NOTIFICATION: ({ nextId }) => ({ appointmentId: nextId }),
  INSERT_MESSAGE: ({ nextId, patientId, doctorId }) => ({
    messageInput: { ...message, fromId: patientId, toId: doctorId, eventId: nextId },
  }),
  ADD_CHAT_DOCUMENTS: ({ nextId, fileId }) => ({
    appointmentId: nextId,
    lumyxFileId: fileId,
    source: 'PATIENT',
  }),
  POST_WEB_ENGAGE: ({ nextId }) => ({
    doctorConsultEventInput: {
      consultID: nextId,
      eventName: 'CONSULT_PATIENT_SENT_MESSAGE',
      chatFormat: 'Text',
    },
  }),
  SAVE_SEARCH: ({ patientId, doctorId }) => ({
    saveSearchInput: { type: 'DOCTOR', typeId: doctorId, patient: patientId },
  }),
  GET_PATIENT_PAST_SEARCHES: ({ patientId }) => ({ patientId }),
  PATIENT_PAST_LOCATIONS: ({ patientId, mobile }) => ({ patientId, patientMobile: mobile }),
  GET_HOSPITAL_BY_LOCATION: () => ({
    hospitalInput: { hospitalIds: [], maxCount: 0, userLatitude: '17.4', userLongitude: '78.4' },
  }),
  GET_HOME_SCREEN_CONFIGURATION: () => ({ screenName: 'consult_home', screenIdentifier: null }),
  GET_MEDIBAR_FOR_CONSULTS: () => ({}),
  GET_CONFIGURATION_FOR_ASK_VELORA_LEAD: () => ({}),
  GENEREATE_ASK_VELORA_LEAD: () => ({
    askVeloraLeadInput: { patientName: 'Asha Rao', email: '', mobileNumber: '9800090008' },
  }),
  INITIATE_DOC_ON_CALL: ({ mobile }) => ({ mobileNumber: mobile, callType: 'COVID_VACCINATION_QUERY' }),
  BOOK_APPOINTMENT: (owner) => ({ bookAppointment: booked(owner, 0) }),
  // Takes the second free time, since the entry above asks for the first.
  BOOK_APPOINTMENT_WITH_SUBSCRIPTION: (owner) => ({
    bookAppointment: booked(owner, 1),
    userSubscription: { mobile_number: owner.mobile, plan_id: 'ORVANAPlan', sub_plan_id: 'orvana-3' },
  }),
  // Carries no time, because the doctor named here decides about each request. The type BOTH is
  // why member looks for a doctor who takes requests in both modes.
  MAKE_APPOINTMENT_BOOKING_REQUEST: ({ patientId, askedId }) => ({
    bookAppointment: { patientId, doctorId: askedId, appointmentType: 'BOTH', requestDetail: {} },
  }),
  BOOK_PACKAGE_CONSULT: ({ patientId }) => ({
    patientId,
    subscriptionDetailsInput: { userSubscriptionId: 'none' },
  }),
  // Needs the doctor of the past appointment rather than of the coming one, together with the
  // identifier of the consultation it follows.
  BOOK_FOLLOWUP_APPOINTMENT: ({ patientId, pastId, pastDoctorId, followUpTime }) => ({
    followUpAppointmentInput: {
      patientId,
      doctorId: pastDoctorId,
      appointmentDateTime: followUpTime,
      appointmentType: 'ONLINE',
      followUpParentId: pastId,
    },
  }),
  UPDATE_APPOINTMENT: ({ nextId }) => ({
    appointmentInput: { appointmentId: nextId, patientLocation: { city: 'Pune', pincode: 411038 } },
  }),
  CHECK_IF_RESCHDULE: ({ nextId }) => ({
    existAppointmentId: nextId,
    rescheduleDate: now,
  }),
  GET_APPOINTMENT_RESCHEDULE_DETAILS: ({ movedId }) => ({ appointmentId: movedId }),
  GET_RESCHEDULE_AND_CANCELLATION_REASONS: () => ({ appointmentDateTimeInUTC: now }),
  // Moves the coming appointment to the third time, which the two bookings above leave free.
  BOOK_APPOINTMENT_RESCHEDULE: ({ nextId, patientId, doctorId, times }) => ({
    bookRescheduleAppointmentInput: {
      appointmentId: nextId,
      doctorId,
      newDateTimeslot: times[2],
      initiatedBy: 'PATIENT',
      initiatedId: patientId,
      patientId,
      rescheduledId: '',
    },
  }),
  // No transfer with this identifier has been offered, so the first test expects a refusal here,
  // and only here.
  BOOK_APPOINTMENT_TRANSFER: ({ nextId, patientId, doctorId, times }) => ({
    BookTransferAppointmentInput: {
      patientId,
      doctorId,
      appointmentDateTime: times[3],
      existingAppointmentId: nextId,
      transferId: 'transfer-1',
    },
  }),
  // Cancels the appointment that the doctor wants to move, not the coming one that most entries
  // above rely on. It has to stay behind GET_APPOINTMENT_RESCHEDULE_DETAILS, which reads the same
  // appointment.
  CANCEL_APPOINTMENT: ({ movedId, patientId }) => ({
    cancelAppointmentInput: {
      appointmentId: movedId,
      cancelReason: '',
      cancelledBy: 'PATIENT',
      cancelledById: patientId,
    },
  }),
};
/**
 * As the tests use them, run sends a single document by its name, while unanswered and notRefused
 * give lists of lines that each start with a document's name. An empty list would mean no
 * exceptions.
 */
const { run, unanswered, touching, notRefused } = documentTable(documents, variables);

type Card = { id: string; allowBookingRequest: boolean; allowBookingRequestForOnline: boolean };

/** Free times of a doctor some days ahead, where no other test books; later still where it is a day off. */
async function timesOf(client: VeloraClient, doctorId: string, days: number): Promise<string[]> {
  const day = new Date(Date.now() + days * 86_400_000).toLocaleDateString('en-CA');
  const { data } = await client.query({
    query: doctors.GET_AVAILABLE_SLOTS,
    variables: { DoctorAvailabilityInput: { doctorId, availableDate: day } },
  });
  const times = data.getDoctorAvailableSlots?.availableSlots ?? [];
  // Four times are enough for the table. Otherwise the next day is tried, up to day 21, whose list
  // is returned however short it is: a search from day 12 makes at most ten queries.
  return times.length > 3 || days > 20 ? times : timesOf(client, doctorId, days + 1);
}

/**
 * Takes the number without its country code. Whatever cannot be found becomes an empty string
 * instead of an error, so a gap in the data shows up later, as a document that is not answered.
 */
async function member(number: string) {
  const { client } = await signInForTests(number);
  const mobile = `+91${number}`;
  const family = await client.query({ query: GET_PATIENTS_MOBILE, variables: { mobileNumber: mobile } });
  const patientId = family.data.getPatientByMobileNumber?.patients?.[0]?.id ?? '';
  // The patient is left empty and only the number given, so the answer can hold appointments of
  // others in the family.
  const list = await client.query({
    query: appointments.GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile: mobile, offset: 0, limit: 20 },
  });
  const all = list.data.getPatientAllAppointments?.appointments ?? [];
  // Has to be online and the member's own, because the entries send it together with this patient
  // and book online times of its doctor.
  const next = all.find(
    ({ appointmentType, patientId: id }) => appointmentType === 'ONLINE' && id === patientId,
  );
  const past = all.find(({ status }) => status === 'COMPLETED');
  const found = await client.query({
    query: doctors.GET_DOCTOR_LIST,
    variables: { filterInput: { specialty: physicians, pageSize: 100 } },
  });
  const cards = found.data.getDoctorList?.doctors as Card[];
  const asked = cards.find((card) => card.allowBookingRequest && card.allowBookingRequestForOnline);
  // The two searches for free times begin on different days, 12 and 8, which keeps the follow-up
  // apart from the other bookings even if both doctors are the same.
  const owner: Owner = {
    mobile,
    patientId,
    nextId: next?.id ?? '',
    doctorId: next?.doctorId ?? '',
    times: await timesOf(client, next?.doctorId ?? '', 12),
    pastId: past?.id ?? '',
    pastDoctorId: past?.doctorId ?? '',
    followUpTime: (await timesOf(client, past?.doctorId ?? '', 8))[0] ?? '',
    fileId: past?.caseSheet?.[0]?.id ?? '',
    movedId: all.find(({ appointmentState }) => appointmentState === 'AWAITING_RESCHEDULE')?.id ?? '',
    askedId: asked?.id ?? '',
  };
  return { client, owner };
}

// The whole list is compared, so a document that newly fails appears as an extra line with its
// name. The number is not shared with the test below, since these documents book, move and cancel.
test('every document is answered for a member', async () => {
  const { client, owner } = await member('9812000001');
  // No doctor has offered a colleague.
  expect(await unanswered(client, owner)).toEqual([
    expect.stringMatching(/^BOOK_APPOINTMENT_TRANSFER: .*INVALID_TRANSFER_ID/),
  ]);
});

test('nobody reads or changes what belongs to another number', async () => {
  const asha = await member('9812000002');
  const { client, owner } = await member('9812000003');
  // Her appointments as she sees them herself, read before and after the other member's attempts.
  const hers = () => run(asha.client, 'GET_PATIENT_ALL_APPOINTMENTS', asha.owner);
  const before = await hers();
  // What is anybody's: doctors and their free times.
  const { doctorId, times, pastDoctorId, followUpTime, askedId } = asha.owner;
  // The cast hides that the number, the patient and the appointments are undefined here. Spread
  // over the other member's owner further down, it gives that member's own identifiers with her
  // doctors and times.
  const nobody = { doctorId, times, pastDoctorId, followUpTime, askedId } as Owner;
  const asked = touching(asha.owner, nobody);
  // Guards against a selection that has shrunk unnoticed, with which the refusals below would
  // prove little.
  expect(asked.length).toBeGreaterThan(30);
  // The doctors are the same for everybody, whoever the search is for.
  expect(await notRefused(client, asha.owner, asked, { ...owner, ...nobody })).toEqual([
    expect.stringMatching(/^GET_DOCTOR_LIST:/),
  ]);
  // A refusal alone is not enough: a document could change something first and answer with an
  // error afterwards.
  expect(await hers()).toEqual(before);
});
