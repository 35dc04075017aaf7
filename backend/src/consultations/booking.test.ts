/*
 * Tests consultation booking from the client's side, sending GraphQL calls as a signed-in user and
 * checking both answers and refusals. Most tests start with a sign-in, either directly or through
 * newUser, which also adds a profile to book for. freeDoctor then turns a speciality into a doctor
 * and a free time, and book sends that pair to the server. No two test blocks sign in with the
 * same mobile number, so the bookings and searches of one account don't disturb another block.
 */
import { signInForTests } from '../../../jest/signIn';
import type { VeloraClient } from '@/graphql/client/client';
import {
  checkIfRescheduleAppointment,
  getAppointmentDataDetails,
  getNextAvailableSlots,
  getParticipantsLiveStatus,
  getSecretaryDetailsByDoctor,
  saveConsultationLocation,
  saveSearchDoctor,
} from '@/graphql/calls/consultations';
import { ADD_NEW_PROFILE } from '@/graphql/documents/account/profiles';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import {
  BOOK_APPOINTMENT,
  BOOK_APPOINTMENT_RESCHEDULE,
  CANCEL_APPOINTMENT,
} from '@/graphql/documents/consultations/booking';
import { GET_PATIENT_PAST_SEARCHES } from '@/graphql/documents/consultations/discovery';
import { GET_DOCTOR_LIST, GET_PLATINUM_DOCTOR } from '@/graphql/documents/consultations/doctors';
import type { VariablesOf } from '@/graphql/graphql';

type Filter = VariablesOf<typeof GET_DOCTOR_LIST>['filterInput'];
type Card = {
  id: string;
  displayName: string;
  doctorType: string;
  doctorfacilityCity: string;
  experience: number;
  gender: string;
  thumbnailUrl: string;
};

async function search(client: VeloraClient, filterInput: Filter) {
  const { data } = await client.query({
    query: GET_DOCTOR_LIST,
    variables: { filterInput },
  });
  // The cast narrows each doctor to the fields that the tests read. If getDoctorList is null, the
  // spread adds nothing and doctors is undefined at run time, so a caller fails at its first use
  // of the list.
  return { ...data.getDoctorList, doctors: data.getDoctorList?.doctors as Card[] };
}

async function newUser(mobile: string) {
  const { client } = await signInForTests(mobile);
  const answer = await client.mutate({
    mutation: ADD_NEW_PROFILE,
    variables: {
      PatientProfileInput: { firstName: 'Nila', lastName: 'Bose', dateOfBirth: '1990-02-03', relation: 'ME' },
    },
  });
  return { client, mobile, patientId: answer.data.addNewProfile?.patient?.id ?? '' };
}
type User = Awaited<ReturnType<typeof newUser>>;

/**
 * The promise rejects when the server refuses, and the tests rely on this to read the error code.
 * On success only the appointment is handed on.
 */
const book = ({ client, patientId }: User, doctorId: string, appointmentDateTime: string) =>
  client
    .mutate({
      mutation: BOOK_APPOINTMENT,
      variables: { bookAppointment: { patientId, doctorId, appointmentDateTime, appointmentType: 'ONLINE' } },
    })
    .then(({ data }) => data.bookAppointment?.appointment);

/**
 * The en-CA locale writes the date as year-month-day, in the time zone of the machine that runs
 * the tests. 86,400,000 is the number of milliseconds in a day.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toLocaleDateString('en-CA');

/**
 * Takes the first doctor that the search returns and the first free time from the given day on. An
 * empty search fails at once on the missing id, while a doctor without a free time yields an empty
 * slot.
 */
async function freeDoctor({ client }: User, specialtyName: string, days: number) {
  const { doctors } = await search(client, { specialtyName: [specialtyName], consultMode: 'ONLINE' });
  const { data } = await getNextAvailableSlots(client, [doctors[0]!.id], inDays(days));
  return { doctorId: doctors[0]!.id, slot: data[0]?.availableSlot ?? '' };
}

test('two people never get the same time', async () => {
  const [first, second] = await Promise.all([newUser('9012000001'), newUser('9012000002')]);
  const { doctorId, slot } = await freeDoctor(first, 'Nephrology', 5);
  // Both bookings are sent without waiting for each other. allSettled keeps the expected rejection
  // from ending the test, and the statuses are sorted because either user may win.
  const outcomes = await Promise.allSettled([book(first, doctorId, slot), book(second, doctorId, slot)]);
  expect(outcomes.map(({ status }) => status).toSorted()).toEqual(['fulfilled', 'rejected']);
  const lost = outcomes.find((one) => one.status === 'rejected');
  expect(lost?.reason.message).toBe('GraphQL error: APPOINTMENT_EXIST_ERROR');
  // The loser asks again for the same day and must be offered something else, which shows that the
  // winner's time has left the list.
  const { data } = await getNextAvailableSlots(second.client, [doctorId], inDays(5));
  expect(data[0]?.availableSlot).not.toBe(slot);
});

test('a time that the doctor does not offer is refused with its reason', async () => {
  const user = await newUser('9012000003');
  const { doctorId } = await freeDoctor(user, 'Rheumatology', 5);
  const noon = new Date().setHours(12, 0, 0, 0);
  // Offsets in days from today's noon: yesterday, a day more than a year ahead, and 5 + 7/1440,
  // which is seven minutes past noon on the fifth day because a day has 1440 minutes.
  const refusals = [
    [-1, 'APPOINTMENT_BOOK_DATE_ERROR'],
    [400, 'APPOINTMENT_BOOK_DATE_ERROR'],
    [5 + 7 / 1440, 'OUT_OF_CONSULT_HOURS'],
  ] as const;
  for (const [days, code] of refusals) {
    const at = new Date(noon + days * 86_400_000).toISOString();
    await expect(book(user, doctorId, at)).rejects.toThrow(`GraphQL error: ${code}`);
  }
});

test('a member moves an appointment three times at most and cancels it', async () => {
  const { client } = await signInForTests('9812000004');
  const list = async () => {
    const variables = { patientId: '', patientMobile: '+919812000004', offset: 0, limit: 20 };
    const { data } = await client.query({
      query: GET_PATIENT_ALL_APPOINTMENTS,
      variables,
    });
    return data.getPatientAllAppointments?.appointments ?? [];
  };
  // The test needs an account that already has a new online appointment; without one, the next
  // line that reads next.id throws.
  const next = (await list()).find(
    (one) => one.appointmentType === 'ONLINE' && one.appointmentState === 'NEW',
  )!;
  const appointmentId = next.id;
  const doctorId = next.doctorId ?? '';
  const patientId = next.patientId ?? '';
  // Asks for the doctor's next free time on that day, moves the appointment there and expects the
  // answer to carry exactly the time that was sent.
  const move = async (days: number) => {
    const { data } = await getNextAvailableSlots(client, [doctorId], inDays(days));
    const newDateTimeslot = data[0]?.availableSlot ?? '';
    const answer = await client.mutate({
      mutation: BOOK_APPOINTMENT_RESCHEDULE,
      variables: { bookRescheduleAppointmentInput: { appointmentId, doctorId, newDateTimeslot, patientId } },
    });
    expect(answer.data.bookRescheduleAppointment?.appointmentDetails?.appointmentDateTime).toBe(
      newDateTimeslot,
    );
  };
  // The moves run one after another because each changes the same appointment and raises the same
  // count. After days 14, 15 and 16 the count is 3, so the move to day 17 is refused.
  for (const days of [14, 15, 16]) await move(days);
  const check = await checkIfRescheduleAppointment(client, appointmentId, next.appointmentDateTime ?? '');
  expect(check.data.data.checkIfReschedule).toMatchObject({ rescheduleCount: 3, isPaid: 1 });
  await expect(move(17)).rejects.toThrow('RESCHEDULE_COUNT_EXCEEDED');

  // Kept as a function because it is called twice: the first call cancels, and the second must
  // fail since a cancelled appointment can't be cancelled again.
  const cancel = () =>
    client.mutate({
      mutation: CANCEL_APPOINTMENT,
      variables: {
        cancelAppointmentInput: { appointmentId, cancelledBy: 'PATIENT', cancelledById: patientId },
      },
    });
  await cancel();
  const { data } = await getAppointmentDataDetails(client, appointmentId);
  expect(data.data.getAppointmentData?.appointmentsHistory?.[0]).toMatchObject({ status: 'CANCELLED' });
  await expect(cancel()).rejects.toThrow('INVALID_APPOINTMENT_ID');
});

test('a list is turned page by page to its end, every doctor once', async () => {
  const { client } = await signInForTests('9012000005');
  const filter: Filter = { consultMode: 'ONLINE', sort: 'availability', pageSize: 90 };
  const ids: string[] = [];
  // Starts at 1 so that the loop is entered while ids is still empty; the first page then replaces
  // it with the real total.
  let total = 1;
  for (let pageNo = 1; ids.length < total; pageNo += 1) {
    const page = await search(client, { ...filter, pageNo });
    total = (page.veloraDoctorCount ?? 0) + (page.partnerDoctorCount ?? 0);
    // Also guards the loop: an empty page would add no ids, and the condition ids.length < total
    // would hold for ever.
    expect(page.doctors.length).toBeGreaterThan(0);
    ids.push(...page.doctors.map(({ id }) => id));
  }
  // With pages of 90, a total above 300 means that at least four pages are turned, so the borders
  // between pages are really tested.
  expect(total).toBeGreaterThan(300);
  expect(new Set(ids).size).toBe(total);
});

// Each row has a label, a filter and a check that every returned card must pass. The experience
// bounds are inclusive: 11 and 15 fit, 10 and 16 do not. The name row searches in lower case with
// a title in front, yet expects a word of the displayed name to begin with "Lak".
test.each<[string, Filter, (card: Card) => boolean]>([
  ['city', { city: ['Chennai'] }, (card) => card.doctorfacilityCity === 'Chennai'],
  ['kind', { doctorType: ['PELLARIS'] }, (card) => card.doctorType === 'PELLARIS'],
  [
    'experience',
    { experience: [{ minimum: 11, maximum: 15 }] },
    (card) => card.experience > 10 && card.experience < 16,
  ],
  ['gender', { gender: ['FEMALE'] }, (card) => card.gender === 'FEMALE'],
  ['name', { searchText: 'dr. lak' }, (card) => / Lak/.test(card.displayName)],
])('doctors are found by %s', async (_, filter, fits) => {
  const { client } = await signInForTests('9012000006');
  const { doctors } = await search(client, filter);
  // Needed before the next check, which an empty result would pass without proving anything.
  expect(doctors.length).toBeGreaterThan(0);
  // Comparing the misfits with an empty list makes a failure print the cards that don't belong.
  expect(doctors.filter((card) => !fits(card))).toEqual([]);
});

test('a symptom leads to its speciality; a doctor has a picture', async () => {
  const { client } = await signInForTests('9012000007');
  const { doctors, specialties } = await search(client, { searchText: 'tooth' });
  expect(specialties?.map(({ name }) => name)).toEqual(['Dentistry']);
  const picture = await fetch(doctors[0]!.thumbnailUrl);
  expect(picture.headers.get('content-type')).toBe('image/png');
  const featured = await client.query({
    query: GET_PLATINUM_DOCTOR,
    variables: {
      specialtyId: specialties?.[0]?.id,
      zoneType: 'STATE',
      zone: 'Nowhere',
      partnerDoctor: false,
    },
  });
  // A zone without featured doctors gives an empty list, not null and not an error.
  expect(featured.data.getPlatinumDoctor?.doctors).toEqual([]);
});

test('calls keep to their forms when the back end refuses', async () => {
  const user = await newUser('9012000008');
  const { doctorId } = await freeDoctor(user, 'ENT', 2);
  await saveSearchDoctor(user.client, doctorId, user.patientId);
  const searches = await user.client.query({
    query: GET_PATIENT_PAST_SEARCHES,
    variables: { patientId: user.patientId },
  });
  // Matching against an array of one also demands that there is exactly one entry, which holds
  // because the user is new and has saved a single search.
  expect(searches.data.getPatientPastSearches).toMatchObject([{ searchType: 'DOCTOR', typeId: doctorId }]);

  // This call rejects with an object that holds the error under the key error, unlike the next
  // one, whose rejection is matched by its message directly. Callers depend on that difference.
  const refused = { error: expect.objectContaining({ message: 'GraphQL error: INVALID_DOCTOR_ID' }) };
  await expect(getSecretaryDetailsByDoctor(user.client, 'nobody')).rejects.toEqual(refused);
  await expect(getParticipantsLiveStatus(user.client, 'none', 'ENTERING')).rejects.toThrow(
    'INVALID_APPOINTMENT_ID',
  );
  // Resolves to undefined even for an appointment id that doesn't exist, so a caller can't learn
  // from it whether the place was noted.
  await expect(saveConsultationLocation(user.client, 'none', { city: 'Pune' })).resolves.toBeUndefined();
  const nobody = await getNextAvailableSlots(user.client, [], inDays(0));
  expect(nobody).toEqual({ data: [] });
});
