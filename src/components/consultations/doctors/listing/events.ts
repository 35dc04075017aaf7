/*
 * Reports what the user does with the doctor list as a whole, such as changing tab, searching,
 * filtering, sorting or picking a place, and supplies attributes that events about single doctors
 * reuse. Callers pass one Facts value, from which small builders make fragments that the senders
 * spread into their events. The order of spreading matters: a later key replaces an earlier one
 * with the same spelling. Senders that use post turn null and undefined into empty texts, while
 * those that call postCleverTapEvent directly hand them on as they are.
 */
import type { Reader } from '@/components/shared/booking/useReader';
import { postConsultSearchCleverTapEvent } from '@/helpers/analytics/consultEvents';
import { CleverTapEventName, type CleverTapEvent } from '@/helpers/analytics/names';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import { attempt, postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import type { Attributes } from '@/platform/analytics';
import { chosenByLabel, type FilterChoices } from '../filter/model';
import type { Sorting } from '../sort/sortings';
import type { Criteria, ListingParams, Tab } from './params';

/** The facts about the user and the search that all events of the list need. */
export type Facts = Reader & {
  params: ListingParams;
  /**
   * Read when a place is picked; the mode chosen at present is in criteria.
   */
  openingMode: Criteria['mode'];
  criteria: Criteria;
  /**
   * The tab shown before a press, which postTabPressed compares with the pressed one.
   */
  tab: Tab;
};

/** Sends one of the events that tell a missing value by an empty text. */
export const post = (event: CleverTapEvent, attributes: Attributes) =>
  postCleverTapEvent(
    event,
    Object.fromEntries(Object.entries(attributes).map(([name, value]) => [name, value ?? ''])),
  );

const screen = 'Doctor Search Listing';

/**
 * Works without a patient too, then giving undefined for the plain fields. The booking event in
 * doctorEvents reads "Patient age" from the result by its key, so a new spelling here has to be
 * carried over there.
 */
export const aboutPatient = ({ patient }: Facts): Attributes => ({
  'Patient name': nameOf(patient),
  'Patient UHID': patient?.uhid,
  'Patient age': roundedAge(patient),
  'Patient gender': patient?.gender,
  'Mobile number': patient?.mobileNumber,
});

/**
 * The keys are spelled with small letters here; postDetectPressed writes its own, capitalised
 * ones, so the two can't be swapped without renaming attributes.
 */
const aboutMembership = ({ isMember, planType }: Facts): Attributes => ({
  'Orvana member': isMember,
  'Orvana plan type': planType,
});

/**
 * Gives an empty object unless the home screen is the new one, so spreading it then adds nothing.
 * The caller supplies the membership value because the events differ in form: aboutPlace sends a
 * boolean, postModePressed "Yes" or "No".
 */
const aboutHome = ({ home, family }: Facts, orvanaUser: boolean | 'Yes' | 'No') =>
  home.isNew
    ? {
        Nav_Source: `${home.tab} home screen`,
        'Orvana User': orvanaUser,
        User_Type: getUserType(family),
        'Package holder': home.hasPackages ? 'Yes' : 'No',
      }
    : {};

export const postOpenedFromDeal = (dealId: string) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_DOCTOR_LISTING_PAGE_VIEWED, {
    'Nav Src': 'Deal Page',
    'Deal Id': dealId,
  });

/**
 * The two checks are independent. Going from VELORA to PARTNERS sends both events, pressing
 * PARTNERS again sends only the second, going back to VELORA only the first, and pressing VELORA
 * again none. The facts must therefore still hold the tab from before the press.
 */
export function postTabPressed(facts: Facts, tab: Tab) {
  const { patient, criteria } = facts;
  if (tab !== facts.tab)
    postCleverTapEvent(CleverTapEventName.CONSULT_DOCTOR_TAB_CLICKED, {
      'Patient UHID': patient?.uhid,
      'Mobile Number': patient?.mobileNumber,
      'Customer ID': patient?.id,
      Source: tab === 'PARTNERS' ? 'Partner Doctors' : 'Velora Doctors',
    });
  if (tab === 'PARTNERS')
    post(CleverTapEventName.CONSULT_DOC_PARTNER_TAB_CLICKED, {
      ...aboutPatient(facts),
      User_Type: getUserType(facts.family),
      'Speciality ID': criteria.speciality,
      'Customer ID': patient?.id,
      ...aboutMembership(facts),
    });
}

export const postSearchPressed = (facts: Facts, isOpening: boolean) =>
  attempt(
    () =>
      postCleverTapEvent(CleverTapEventName.CONSULT_SEARCH_SUGGESTIONS_CLICKED, {
        ...aboutPatient(facts),
        Relation: facts.patient?.relation,
        'Screen Name': screen,
        'Clicked State': isOpening ? 'Clicked' : 'Un-Clicked',
        User_Type: getUserType(facts.family),
      }),
    'DoctorSearchListing_postCleverTapEventOnSearchClicked',
  );

/**
 * Sends nothing without a patient. The user type comes from the patient's own isConsulted flag
 * here, not from the family as in the other events.
 */
export function postSearchFocused({ patient, criteria, params }: Facts) {
  if (!patient) return;
  attempt(
    () =>
      postCleverTapEvent(CleverTapEventName.SEARCH_BAR_CLIKED, {
        'Mobile Number': patient.mobileNumber,
        'Screen Name': screen,
        'Speciality ID': criteria.speciality,
        User_Type: patient.isConsulted ? 'Repeat' : 'New',
        'Speciality Name': params.specialityName,
      }),
    'DcotorSearchListing_postEventOnSearchClickFocus',
  );
}

/**
 * The helper takes its arguments by position, so their order must stay as it is. It can only be
 * called once the answer to the search is known, as foundNothing has to be settled.
 */
export const postSearched = (
  { criteria, patient, family, isMember, planType }: Facts,
  foundNothing: boolean,
) =>
  postConsultSearchCleverTapEvent(
    criteria.searchText,
    patient,
    family,
    foundNothing,
    'Doctor listing screen',
    isMember,
    planType,
  );

export const postFilterOpened = (facts: Facts) =>
  post(CleverTapEventName.CONSULT_FILTER_ICON_CLICKED, {
    ...aboutPatient(facts),
    User_Type: getUserType(facts.family),
    'Speciality name': facts.params.specialityName,
    'Doctor tab': facts.tab,
    ...aboutMembership(facts),
    'Customer ID': facts.patient?.id,
  });

/**
 * The applied choices come as an argument, and those within facts.criteria are not read. Pincode
 * and city are left out when missing or empty. Each chosen group becomes one attribute, so
 * "Experience" with "0-5" and "15+" is sent as "0-5,15+".
 */
export const postFilterApplied = (facts: Facts, choices: FilterChoices) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_FILTER_APPLIED, {
    ...aboutPatient(facts),
    ...(facts.place?.pincode && { Pincode: facts.place.pincode }),
    User_Type: getUserType(facts.family),
    'Doctor tab': facts.tab,
    ...(facts.place?.city && { 'User city': facts.place.city }),
    ...aboutMembership(facts),
    ...Object.fromEntries(chosenByLabel(choices).map(([label, chosen]) => [label, chosen.join(',')])),
  });

/**
 * Gender and mobile number are repeated after the spread to replace undefined with an empty text;
 * placed before it, they would be overwritten again.
 */
export const postSorted = (facts: Facts, { value }: Sorting) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SORT, {
    'Sort names': value,
    ...aboutPatient(facts),
    'Patient gender': facts.patient?.gender ?? '',
    'Mobile number': facts.patient?.mobileNumber ?? '',
    'Speciality name': facts.params.specialityName,
    'Speciality ID': facts.criteria.speciality,
  });

/**
 * A name passed in outranks the place in facts, so a place that was just picked is reported even
 * if facts still hold the former one. An empty name falls through to the known place, then to an
 * empty text.
 */
const aboutPlace = (facts: Facts, name?: string): Attributes => ({
  'Patient name': nameOf(facts.patient),
  'Patient UHID': facts.patient?.uhid,
  'Patient age': getAge(facts.patient?.dateOfBirth),
  'Mobile number': facts.patient?.mobileNumber,
  'Speciality name': facts.params.specialityName,
  'Location details': name || facts.place?.displayName || '',
  ...aboutHome(facts, facts.isMember),
  ...(facts.home.isNew && { 'Consult mode selected': facts.home.tab }),
});

export const postPlacePressed = (facts: Facts) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_USER_LOCATION, {
    ...aboutPlace(facts),
    Screen: 'Doctor list',
  });

export const postPlacePicked = (facts: Facts, name: string) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SELECT_LOCATION, {
    ...aboutPlace(facts, name),
    'Consult mode': facts.openingMode === 'ONLINE' ? 'Video Consult' : 'Hospital Visit',
    'Speciality ID': facts.criteria.speciality,
  });

/**
 * The mode passed in is the one being switched to, so the initial mode is told as its opposite:
 * ONLINE gives "Hospital Visit". This works because criteria know just two modes, "BOTH" being
 * excluded from their type.
 */
export const postModePressed = (facts: Facts, mode: Criteria['mode']) =>
  post(CleverTapEventName.CONSULT_MODE_TOGGLE, {
    'Patient name': nameOf(facts.patient),
    'Patient UHID': facts.patient?.uhid,
    'Patient age': roundedAge(facts.patient),
    'Mobile number': facts.patient?.mobileNumber,
    'Initial consult mode': mode === 'ONLINE' ? 'Hospital Visit' : 'Video consult',
    'Location details': facts.place?.displayName,
    'Speciality ID': facts.criteria.speciality,
    'Speciality name': facts.params.specialityName,
    CTA: facts.params.consultTypeCta || 'NA',
    ...aboutHome(facts, facts.isMember ? 'Yes' : 'No'),
  });

/** The attributes that the form for a quick booking gets as well. */
export const aboutListing = ({ patient, criteria, params }: Facts) => ({
  'Screen type': 'Speciality Listing Page',
  'Patient Number': patient?.mobileNumber,
  'Speciality ID': criteria.speciality,
  'Speciality Name': params.specialityName,
});

/**
 * Shares its attributes with the quick booking form, so a change to aboutListing alters this event
 * as well.
 */
export const postHelpLinePressed = (facts: Facts) =>
  postCleverTapEvent(CleverTapEventName.CLICKED_ON_VELORA_NUMBER, aboutListing(facts));

/**
 * The patient's first name replaces the name from aboutPatient, which is why it follows the
 * spread. The location falls back from the display name to the city, then to an empty text.
 */
export const postDetectPressed = (facts: Facts) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_LOCATION_PERMISSION, {
    ...aboutPatient(facts),
    'Patient name': facts.patient?.firstName,
    Source: 'Doctor listing screen',
    'Patient ID': facts.patient?.id,
    'Mobile number': facts.patient?.mobileNumber ?? '',
    'Orvana Member': facts.isMember,
    'Orvana Plan type': facts.planType,
    'Location permission': 'Allow auto detect',
    Location: facts.place?.displayName || facts.place?.city || '',
    User_Type: getUserType(facts.family),
  });
