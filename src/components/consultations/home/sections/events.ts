/*
 * Builds the analytics events for taps on the consultation home page and hands them to the
 * senders. Each function derives the patient's and the membership attributes from the reader and
 * adds what belongs to the tapped thing. The order inside these objects matters: a later spread
 * overwrites an earlier key of the same name, so a campaign's keys win over those before them.
 */
import type { Reader } from '@/components/shared/booking/useReader';
import {
  AppsFlyerEventName,
  CleverTapEventName,
  FirebaseEventName,
  type CleverTapEvent,
} from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import type { CampaignParams } from '@/helpers/campaign';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import { aboutHome, aboutMembership } from '../../doctors/search/events';
import { patientInfoAttributes } from '../../doctors/search/patientEvents';

const yesNo = (flag: boolean) => (flag ? 'Yes' : 'No');

/** A hospital or a doctor was tapped. On a page that a link has opened, its campaign is told as well. */
export const postCardClicked = (event: CleverTapEvent, reader: Reader, campaign?: CampaignParams | null) =>
  postCleverTapEvent(event, {
    'Patient name': nameOf(reader.patient),
    'Patient UHID': reader.patient?.uhid,
    'Patient age': getAge(reader.patient?.dateOfBirth),
    'Mobile number': reader.patient?.mobileNumber,
    'Orvana User': yesNo(reader.isMember),
    User_Type: getUserType(reader.family),
    ...aboutHome(reader),
    ...campaign,
  });

type HeldPackage = { name?: string; plan_summary?: { durationInMonth?: number }[] | null };

/**
 * The packages may be `false` instead of a list, so they must be narrowed before their length is
 * read.
 */
type Holdings = { isCorporateUser: boolean; otherConsultPackages: readonly HeldPackage[] | false };

/** An offer or a story was opened. */
export function postBannerClicked(reader: Reader, title: unknown, holdings: Holdings) {
  // Turns `false` into an empty list. Without packages the conditional spread below spreads
  // `false`, which adds no keys, so both package attributes are absent instead of empty. The two
  // lists run in parallel: a package with plans of 3 and 12 months gives `3,12` at its index, and
  // one whose plans are null gives an empty text there.
  const packages = holdings.otherConsultPackages || [];
  postCleverTapEvent(CleverTapEventName.CONSULT_BANNER_CLICKED, {
    'Banner title': title,
    'Orvana User': yesNo(reader.isMember),
    User_Type: getUserType(reader.family),
    ...patientInfoAttributes(reader.patient),
    'Is Corporate': holdings.isCorporateUser,
    ...aboutHome(reader),
    ...(packages.length > 0 && {
      'Package Name': packages.map(({ name }) => name),
      'Plan Name': packages.map(({ plan_summary: plans }) =>
        (plans ?? []).map(({ durationInMonth }) => durationInMonth).join(','),
      ),
    }),
  });
}

/** A speciality was chosen again in the section of past searches. The search itself tells it by `postSpecialityClicked`. */
export function postSoughtSpeciality(reader: Reader, name: string, id: string) {
  const patient = patientInfoAttributes(reader.patient);
  const attributes = {
    ...patient,
    'Speciality Name': name,
    'Speciality ID': id,
    User_Type: getUserType(reader.family),
    ...aboutMembership(reader),
    Source: 'Past searches',
    ...aboutHome(reader),
  };
  postCleverTapEvent(CleverTapEventName.CONSULT_SPECIALITY_CLICKED, attributes);
  postAppsFlyerEvent(AppsFlyerEventName.SPECIALITY_CLICKED, attributes);
  // Firebase gets the name and id under keys without spaces, and goes without the user type,
  // membership, source and home attributes that are added above for the other two.
  postFirebaseEvent(FirebaseEventName.SPECIALITY_CLICKED, {
    ...patient,
    SpecialityName: name,
    SpecialityID: id,
  });
}
