/*
 * Builds the analytics events of the page and hands each to one of two senders, the one for
 * consult home events or the one for CleverTap. Page events take their user fields from aboutUser,
 * while section and tab events take the layout from aboutLayout, so shared keys are spelled once.
 * Nothing is kept between calls. The keys are part of what is sent, so renaming one changes the
 * event.
 */
import type { Patient } from '@/providers/appCommonValues';
import { postConsultHomeEvent } from '@/helpers/analytics/consultEvents';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import { aboutHome, aboutMembership } from '../../doctors/search/events';
import { patientInfoAttributes } from '../../doctors/search/patientEvents';
import type { Reader } from '@/components/shared/booking/useReader';
import { aboutPlace } from '../search/events';
import type { Layout } from '../loads/useTabs';
import type { Action, ItemAttributes, Section, Tab } from '../types';

/** The layout of the page as it was loaded. */
type Loaded = { identifier?: string | null; tab?: string | null };

/**
 * Without a patient the keys remain and the fields read from it are undefined; what stands for the
 * name is up to nameOf.
 */
const aboutUser = (patient?: Patient) => ({
  User: nameOf(patient),
  UHID: patient?.uhid,
  Gender: patient?.gender,
  'Mobile Number': patient?.mobileNumber,
  'Customer Id': patient?.id,
});

/**
 * The segment type is always sent as text: 3 becomes "3", and null or undefined becomes an empty
 * string instead of the word "null".
 */
export const postPageViewed = (patient: Patient | undefined, source: string, layout: Layout) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_HOMEPAGE_VIEWED, {
    'Nav src': source,
    ...aboutUser(patient),
    'Segment Type': String(layout.segment_type ?? ''),
    Version: layout.version,
    'Screen Name': layout.screen_name,
    'Screen Identifier': layout.screen_identifier,
  });

/**
 * Leaving out isFromDeeplink counts as false, so the source is then the homepage banner.
 */
export const postPageNotLoading = (patient: Patient | undefined, isFromDeeplink?: boolean) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_HOME_SCREEN_NOT_LOADING, {
    'Nav src': isFromDeeplink ? 'Direct' : 'Homepage banner',
    ...aboutUser(patient),
  });

/**
 * Describes the layout that was loaded, not the tab being pressed, so in postTabSelected
 * CurrentTabName can differ from ItemTitle.
 */
const aboutLayout = ({ tab, identifier }: Loaded) => ({ CurrentTabName: tab, ScreenIdentifier: identifier });

/** The user did something in a section. */
export const postSectionAction = (
  loaded: Loaded,
  { section, rank }: { section: Section; rank: number },
  action: Action,
  item: ItemAttributes = {},
) =>
  postConsultHomeEvent({
    ContentType: 'Section',
    Action: action,
    'Widget Title': section.section_title,
    'Widget Type': section.section_type,
    'Widget Rank': rank,
    ItemCountWidget: section.max_count,
    ...aboutLayout(loaded),
    ...item,
  });

/**
 * Ranks count from 1: the third of four tabs sends ItemRank 3 and ItemCountWidget 4. A tab that is
 * not in the list by reference would send rank 0. For a section, ItemCountWidget holds max_count
 * instead.
 */
export const postTabSelected = (loaded: Loaded, tab: Tab, tabs: readonly Tab[]) =>
  postConsultHomeEvent({
    ContentType: 'Tab',
    Action: 'Item Selected',
    'Widget Title': tab.tab_title,
    'Widget Type': tab.tab_type,
    ItemCountWidget: tabs.length,
    ItemRank: tabs.indexOf(tab) + 1,
    ItemTitle: tab.tab_title,
    ItemID: tab.tab_type,
    ...aboutLayout(loaded),
  });

/**
 * Sends the rank as it comes, so the caller decides whether it counts from 0 or 1.
 */
export const postPictureClicked = ({ home }: Reader, section: Section, rank: number) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_BANNER_CLICKED, {
    'Section Name': section.section_title,
    'Screen Name': 'Consult home screen',
    nav_Source: home.tab,
    'banner rank': rank,
    'Screen Identifier': `${home.tab} home screen`,
  });

export function postAppointmentsOpened(reader: Reader) {
  // Takes the patient's ID out of the shared attributes, so that it is sent as "Customer ID" and
  // not under both names. The membership and home fields are spread last and win where a key is
  // repeated.
  const { 'Patient ID': customer, ...patient } = patientInfoAttributes(reader.patient);
  postCleverTapEvent(CleverTapEventName.CONSULT_ACTIVE_APPOINTMENTS, {
    ...patient,
    'Customer ID': customer,
    User_Type: getUserType(reader.family),
    'Page name': 'Consult page',
    ...aboutMembership(reader),
    ...aboutHome(reader),
  });
}

/**
 * Here the patient attributes keep their own keys, "Patient ID" included, and override the fields
 * above them if a key is repeated.
 */
export const postOtherSpecialities = (reader: Reader) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_OTHER_SPECIALITIES_CLICKED, {
    Nav_Source: `${reader.home.tab} home screen`,
    'Orvana User': reader.isMember,
    User_Type: getUserType(reader.family),
    ...patientInfoAttributes(reader.patient),
  });

/** The user has pressed the place in the header. */
export const postPlacePressed = (reader: Reader) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_USER_LOCATION, {
    ...aboutPlace(reader),
    Screen: 'Speciality Screen',
  });
