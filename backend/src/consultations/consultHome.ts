/*
 * Answers what the start screen for consultations asks for: past searches and places, the layout
 * of its tabs, the bar of appointments that need attention, and requests to be called back. The
 * layout is built anew for each request because its picture addresses depend on the origin.
 * Searches saved here are read back later and turned into cards, with entries that no longer
 * resolve left out. The bar works in two steps, first choosing the appointments and then giving
 * each one text and a button, and both steps share one test for an outstanding prescription.
 */
import { getPatientAddressList } from '../account/addresses.ts';
import { isOnBadDay } from '../core/accounts.ts';
import { originOf, ownMobile, ownPerson, signedIn, type Context } from '../core/context.ts';
import { DAY, MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { send } from '../core/outbox.ts';
import { pictureAddress } from '../core/pictures.ts';
import { rememberSearch, searchesOf, type Search } from '../core/searches.ts';
import { places } from '../maps/places.ts';
import { appointmentsOf, isExpected, type Appointment } from './appointments.ts';
import { doctorRecord } from './doctorRecords.ts';
import { findDoctor } from './doctors.ts';
import { facilityOf, hospitals } from './hospitals.ts';
import { momentText } from './slots.ts';
import { specialities, specialityOf, specialityRecord } from './specialities.ts';

type Maybe<Value> = Value | null | undefined;

type SearchArguments = { saveSearchInput: { type: Search['type']; typeId?: Maybe<string>; patient: string } };

/** Keeps a search that the user made in any line of business. */
export function saveSearch(
  _: unknown,
  { saveSearchInput: { type, typeId, patient } }: SearchArguments,
  context: Context,
) {
  const { id: patientId } = ownPerson(context, patient);
  // typeId is optional in the arguments, but a search without one could not be turned into a card
  // again, so it is refused before anything is remembered.
  if (!typeId) throw refuse('INVALID_SEARCH');
  rememberSearch(signedIn(context), { type, typeId, patientId });
  return { saveStatus: true };
}

/**
 * Gives one card for a doctor or a speciality and an empty list for anything else. The caller uses
 * flatMap, so an empty list makes the entry vanish instead of leaving a gap. Searches of other
 * types, and ids that are no longer found, end up there too.
 */
function pastSearch(origin: string, { type, typeId }: Search) {
  const doctor = type === 'DOCTOR' ? findDoctor(typeId) : undefined;
  if (doctor) {
    const { displayName, thumbnailUrl, languages, allowBookingRequest } = doctorRecord(origin, doctor);
    return {
      searchType: type,
      typeId,
      name: displayName,
      image: thumbnailUrl,
      languages,
      specialty: doctor.speciality.name,
      specialtyId: doctor.speciality.id,
      allowBookingRequest,
      facility: facilityOf(origin, doctor.hospital),
      fee: doctor.fees.ONLINE,
    };
  }
  const speciality = type === 'SPECIALTY' ? specialityOf(typeId) : undefined;
  if (!speciality) return [];
  const { name, image, symptoms } = specialityRecord(origin, speciality);
  return { searchType: type, typeId, name, image, symptoms };
}

export const getPatientPastSearches = (_: unknown, { patientId }: { patientId: string }, context: Context) =>
  searchesOf(signedIn(context), ownPerson(context, patientId).id).flatMap((search) =>
    pastSearch(originOf(context), search),
  );

type LocationArguments = { patientId?: Maybe<string>; patientMobile?: Maybe<string> };

/** Where the family was consulted or has things delivered, and the large cities. */
export function getPatientPastLocations(
  _: unknown,
  { patientId, patientMobile }: LocationArguments,
  context: Context,
) {
  const account = ownMobile(context, patientMobile);
  // Without a patientId the first person of the account stands in. An account may have nobody yet,
  // which the next step allows for.
  const person = patientId ? ownPerson(context, patientId) : account.people[0];
  // Calls the resolver of the address list directly, with null as the unused parent. With no
  // person there is nobody to ask for, and the list is empty.
  const { addressList } = person
    ? getPatientAddressList(null, { patientId: person.id }, context)
    : { addressList: [] };
  // Places of appointments come before delivery addresses, so they win when the list is cut to
  // five. The addresses are reshaped because they call the pincode zipcode.
  const past = [
    ...appointmentsOf(account).flatMap(({ location }) => location ?? []),
    ...addressList.map(({ city, zipcode }) => ({ city, pincode: zipcode })),
  ];
  // Keeps the first place of each city and drops places without one. For Pune, Delhi, Pune the
  // third entry finds its city at index 0, not 2, and is left out. The order is otherwise kept,
  // and the cut to five or eight comes afterwards, so duplicates use up no room.
  const once = <Place extends { city: Maybe<string> }>(found: Place[]) =>
    found.filter(({ city }, at) => city && found.findIndex((one) => one.city === city) === at);
  return { pastLocations: once(past).slice(0, 5), popularCities: once(places).slice(0, 8) };
}

const symptoms = [
  ['Fever', 'thermometer'],
  ['Cough & Cold', 'lungs'],
  ['Headache', 'neurology'],
  ['Stomach Pain', 'stomach'],
  ['Back Pain', 'joints'],
  ['Skin Rash', 'skin-cancer'],
] as const;

/**
 * Gives every section the same shape. max_count is -1 and metadata is an empty object unless the
 * caller names others.
 */
const section = (title: string, type: string, display: string, metadata: object = {}, most = -1) => ({
  section_title: title,
  section_type: type,
  display_type: display,
  max_count: most,
  metadata,
});

function sectionsOf(origin: string) {
  // The first nine specialities serve two sections, whose max_count is 6 in one and 8 in the
  // other; the list sent is longer than either.
  const firstSpecialities = specialities.slice(0, 9).map((speciality) => ({
    speciality_id: speciality.id,
    image_url: pictureAddress(origin, 'tile', speciality.icon),
  }));
  // Only the title and icon are fixed above; the full picture address needs the origin of the
  // request.
  const complaints = symptoms.map(([title, icon]) => ({
    title,
    image: pictureAddress(origin, 'tile', icon),
  }));
  return {
    appointments: section('My Appointments', 'MY_APPOINTMENTS', 'TITLE_CARD'),
    specialities: section(
      'Top Specialities',
      'TOP_SPECIALITIES',
      'IMAGE_TITLE_RECTANGULAR_CARD',
      { specialities: firstSpecialities },
      6,
    ),
    instant: section('Talk to a Doctor Now', 'INSTANT_CONSULTATION', 'FULL_IMAGE_BANNER'),
    ofTheHour: section(
      'Doctors of the Hour',
      'DOCTORS_OF_THE_HOUR',
      'CAROUSAL',
      { specialities: firstSpecialities },
      8,
    ),
    hospitals: section(
      'Hospitals Near You',
      'HOSPITALS_NEAR_YOU',
      'IMAGE_TITLE_SUBTITLE_LOCATION_CARD',
      {
        hospitals: hospitals.flatMap(({ id, isPartner }) => (isPartner ? [] : { hospital_id: id })),
      },
      10,
    ),
    myDoctors: section('My Doctors', 'MY_DOCTORS', 'IMAGE_TITLE_SUBTITLE_RECTANGULAR_CARD', {}, 10),
    myPackages: section('My Packages', 'MY_PACKAGES', 'PACKAGES'),
    packages: section('Health Plans for You', 'HEALTH_PLANS_FOR_YOU', 'HALF_IMAGE_BANNER', {}, 3),
    offers: section('Best Offers for You', 'BEST_OFFERS_FOR_YOU', 'OFFERS_BANNER'),
    symptoms: section('Book Doctors by Symptoms', 'BOOK_DOCTORS_BY_SYMPTOMS', 'IMAGE_TITLE_SQUARE_CARD', {
      symptoms: complaints,
      section_description: 'Start the symptom checker, understand your condition and find a doctor.',
    }),
    checker: section('Not Feeling Well?', 'BOOK_DOCTORS_BY_SYMPTOMS', 'TITLE_SUBTITLE_IMAGES_BUTTON'),
    banners: section('Good to Know', 'BANNER_CAROUSAL', 'BANNER_CAROUSAL', {
      banner_images: [
        {
          type: 'url',
          value: `${origin}/content/stories/sleep`,
          image_url: pictureAddress(origin, 'banner', 'moon-stars', 'Sleep well tonight'),
        },
        {
          type: 'deeplink',
          value: 'vudovuderovozi://consultpackagelist',
          image_url: pictureAddress(origin, 'banner', 'users-three', 'Packages for the family'),
        },
      ],
    }),
    stories: section('Health Stories', 'VISUAL_STORIES', 'STORIES'),
  };
}

export function getScreenConfiguration(
  _: unknown,
  { screenName, screenIdentifier }: { screenName: string; screenIdentifier?: Maybe<string> },
  context: Context,
) {
  // A screen that is not known gets an ordinary answer with success false, not an error.
  if (screenName !== 'consult_home') return { success: false, response: null };
  const all = sectionsOf(originOf(context));
  const { appointments, specialities: top, myDoctors, stories } = all;
  // Both tabs draw on the same section objects. Where the second needs another max_count it
  // spreads the section into a new object; setting the count on the shared one would change the
  // first tab as well.
  const tab = [
    {
      tab_title: 'Video Consult',
      tab_type: 'VIDEO_CONSULT',
      sections: [
        appointments,
        top,
        all.instant,
        all.ofTheHour,
        myDoctors,
        all.myPackages,
        all.packages,
        all.offers,
        all.symptoms,
        stories,
      ],
    },
    {
      tab_title: 'Hospital Visit',
      tab_type: 'HOSPITAL_VISIT',
      // A package and a story alone are drawn in another way than several.
      sections: [
        appointments,
        top,
        all.hospitals,
        myDoctors,
        { ...all.packages, max_count: 1 },
        all.banners,
        all.checker,
        { ...stories, max_count: 1 },
      ],
    },
    // Leads to the package that pays for such a consultation.
    { tab_title: 'One Tap', tab_type: 'ONETAP_CONSULT', sections: [] },
  ];
  const sections = [
    section('Search Doctors, Specialities or Symptoms', 'SEARCH_BAR', 'SEARCH_BAR'),
    section('Past Searches', 'PAST_SEARCHES', 'PAST_HISTORY'),
  ];
  // One consulted person in the family is enough to make the whole account a repeat_user.
  return {
    success: true,
    response: {
      screen_name: screenName,
      screen_identifier: screenIdentifier || 'default_screen',
      segment_type: signedIn(context).people.some(({ isConsulted }) => isConsulted)
        ? 'repeat_user'
        : 'new_user',
      version: '1',
      config: { screen: { sections, tab } },
    },
  };
}

/** The doctor is done with the patient, and still writes. */
const awaitsPrescription = ({ mode, status, caseSheet }: Appointment) =>
  mode === 'ONLINE' && !caseSheet && ['PRESCRIPTION_PENDING', 'COMPLETED'].includes(status);

/**
 * Picks the text and button for one appointment; the first case that fits wins, so the order
 * matters. A cancelled appointment whose state is still AWAITING_RESCHEDULE is offered as REBOOK,
 * because the status is tested before the state. The special cases spread entry first and then set
 * subtitle_2, which replaces the time with their own words.
 */
function medibarEntry(origin: string, appointment: Appointment) {
  const { id, doctor, patient, at, mode, state, status } = appointment;
  const entry = {
    id,
    title: doctor.name,
    subtitle_1: `For ${patient.firstName}`,
    subtitle_2: momentText(at),
  };
  const details = mode === 'PHYSICAL' ? 'appointmentdetailphysical' : 'appointmentdetail';
  if (awaitsPrescription(appointment))
    return {
      ...entry,
      subtitle_2: 'Your prescription follows',
      buttonTitle: 'VIEW',
      deeplink: `vudovuderovozi://chatroomredirect?${id}`,
    };
  if (status === 'CANCELLED')
    return {
      ...entry,
      subtitle_2: 'This appointment was cancelled',
      buttonTitle: 'REBOOK',
      deeplink: `vudovuderovozi://rebook${mode === 'PHYSICAL' ? 'physical' : 'online'}consult?${doctor.id}`,
    };
  if (state === 'AWAITING_RESCHEDULE' || status === 'NO_SHOW')
    return {
      ...entry,
      subtitle_2: 'Please pick another slot',
      buttonTitle: 'RESCHEDULE',
      deeplink: `vudovuderovozi://${details}?${id}`,
    };
  // There is no lower bound, so an appointment that has already begun still counts as soon. At
  // 10:00 an online one for 10:45 gets JOIN, while one for 11:00 exactly gets VIEW.
  const isSoon = at < Date.now() + 60 * MINUTE;
  if (isSoon && mode === 'ONLINE')
    return { ...entry, buttonTitle: 'JOIN', deeplink: `vudovuderovozi://chatroomredirect?${id}` };
  if (isSoon)
    return { ...entry, buttonTitle: 'ADDRESS', deeplink: `${origin}/site/hospital/${doctor.hospital.id}` };
  return { ...entry, buttonTitle: 'VIEW', deeplink: `vudovuderovozi://${details}?${id}` };
}

/**
 * Each kind has its own window. An outstanding prescription is shown until a day after the
 * appointment, and a cancelled appointment while its time is still ahead and less than a day off.
 * Other expected ones show within a day, or at any distance when the doctor's side waits for a new
 * time. On Monday at noon, a cancelled visit for Tuesday at 11:00 is shown, one for Tuesday at
 * 13:00 is not yet, and one for Monday at 11:00 no longer is.
 */
function isNudgedAbout(appointment: Appointment) {
  const { at, state, status } = appointment;
  // True for times in the past as well; the cases below add their own lower bound or leave that to
  // isExpected.
  const isWithinDay = at < Date.now() + DAY;
  if (awaitsPrescription(appointment)) return at > Date.now() - DAY;
  if (status === 'CANCELLED') return at > Date.now() && isWithinDay;
  return isExpected(appointment) && (isWithinDay || state === 'AWAITING_RESCHEDULE');
}

/** What happens, or would have happened, within a day, and what waits for an answer of the user. */
export const getMedibarForConsults = (_: unknown, _arguments: unknown, context: Context) =>
  appointmentsOf(signedIn(context))
    .filter(isNudgedAbout)
    .toSorted((one, other) => one.at - other.at)
    .map((one) => medibarEntry(originOf(context), one));

const helpLine = '08000000000';

/** On a bad day nobody answers the telephone; who is new to the application is to talk to somebody. */
export function getConfigurationForAskVeloraLead(_: unknown, _arguments: unknown, context: Context) {
  const account = signedIn(context);
  const answersCalls = !isOnBadDay(account);
  const takesForms = account.kind !== 'hospitalPatient';
  // The flags govern what is shown, for website and application alike; the number itself is sent
  // in either case.
  return {
    show_phonenumber_website: answersCalls,
    show_phonenumber_mobileapp: answersCalls,
    show_quickbook_website: takesForms,
    show_quickbook_mobileapp: takesForms,
    quick_book_CTA: 'QUICK BOOK',
    mobile_number: helpLine,
  };
}

type LeadArguments = {
  askVeloraLeadInput: { patientName: string; email?: Maybe<string>; mobileNumber: string };
};

/** The desk calls back whoever is named. */
export function askVeloraLead(_: unknown, { askVeloraLeadInput: lead }: LeadArguments, context: Context) {
  if (!lead.patientName.trim()) throw refuse('INVALID_NAME');
  // Exactly ten digits, so a country code, spaces or dashes lead to a refusal.
  if (!/^\d{10}$/.test(lead.mobileNumber)) throw refuse('INVALID_MOBILE_NUMBER');
  const text = `The booking desk will call ${lead.mobileNumber}.`;
  // The text message goes to the account that is signed in; the number that was left is only named
  // in it.
  send(signedIn(context).mobile, { channel: 'sms', text });
  // To who leaves a number alone the desk says nothing of its own.
  return { message: lead.email ? 'Thank you! Our team will call you back shortly.' : '' };
}

export function initiateDocOnCall(
  _: unknown,
  { mobileNumber }: { mobileNumber?: Maybe<string> },
  context: Context,
) {
  // The number called is the one that ownMobile returns, not the raw argument, which may be
  // missing.
  const { mobile } = ownMobile(context, mobileNumber);
  send(mobile, { channel: 'call', text: 'A doctor of Velorahub is calling you.' });
  return { success: true };
}
