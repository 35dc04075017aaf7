/*
 * Turns taps and views on home into analytics events that carry the patient, the place of the tap
 * and, for some, membership or campaign. The hook reads patients, app data, packages and the route
 * while rendering, and returns functions that close over those values. The attributes of the
 * person are worked out when such a function runs, then merged with those of the event and handed
 * to the CleverTap or Firebase sender. A function kept from an earlier render reports the patient
 * of that render.
 */
import { useRoute } from '@react-navigation/native';
import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import type { CleverTapEvent, FirebaseEvent } from '@/helpers/analytics/names';
import { postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import { getUTMParams } from '@/helpers/campaign';
import { getAge } from '@/helpers/dates';
import { CommonBugFender } from '@/platform/logging';
import type { Attributes } from '@/platform/analytics';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import {
  aboutPlace,
  aboutVisitor,
  memberAdded,
  memberTrueFalse,
  memberYesNo,
  particularsOf,
  yesNo,
} from './eventAttributes';
import { HOME_SOURCE, type HomeRoute } from './types';

/** Events that go out without the page from which the user came. */
const withoutSource: CleverTapEvent[] = [
  'Tesvan Program Clicked',
  'Explore Corporate Membership Clicked',
  'Check Risk Level Clicked',
];

/** Everything that home reports about what the user sees and taps. */
export function useHomeEvents() {
  // A patient may not be there yet, which is why the fields below are read with "?.".
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const app = useAppCommonData();
  const { otherConsultPackages } = useConsultData();
  const isDeeplink = Boolean(useRoute<HomeRoute>().params?.isDeeplink);

  /** Asked when an event goes out: home draws this hook dozens of times, and phones are slow to count an age. */
  const aboutPerson = () => {
    const person = aboutPatient(patient, family, getAge(patient?.dateOfBirth));
    // The number and the relation are taken out because events spell or place them differently:
    // one wants "Mobile number", another "Mobile Number", and some leave the relation out.
    const { 'Mobile Number': mobile, Relation, ...named } = person;
    return { person, mobile, Relation, named };
  };
  // Null, undefined and an empty list of packages all count as none.
  const hasPackages = Boolean(otherConsultPackages && otherConsultPackages.length);

  /** The campaign of the link that opened home. Without one nothing is waited for: events keep their order. */
  const campaignOfLink = () => getUTMParams().catch(() => null);

  return {
    // Later spreads win: extra may replace the attributes of the person and the page, and what
    // particularsOf returns replaces even extra. So "Consult Active appointments" sent with source
    // "Home Screen" ends with "Homepage" as its "Nav src", not "hero banner".
    async postHomeCleverTapEvent(event: CleverTapEvent, source = '', extra?: Attributes, cta = '') {
      try {
        // Without a deep link no await is reached, and the event is sent before the call returns.
        // With one, events sent meanwhile by other functions can overtake it.
        const campaign = isDeeplink ? await campaignOfLink() : null;
        const { person, mobile, Relation, named } = aboutPerson();
        postCleverTapEvent(event, {
          ...named,
          Relation,
          'Mobile number': mobile,
          'Nav src': source === HOME_SOURCE ? 'hero banner' : 'Bottom bar',
          'Page name': HOME_SOURCE,
          ...extra,
          ...particularsOf(event, {
            ...app,
            source,
            cta,
            userType: person.User_Type,
            hasPackages,
            campaign,
          }),
        });
      } catch (error) {
        // Callers drop the promise with void, so an error is logged here instead of ending as an
        // unhandled rejection.
        void CommonBugFender('HOME_CT_EVENT_ERR', error);
      }
    },

    // For the names in withoutSource the key "Nav src" stays but its value is undefined, even when
    // the caller gives a source.
    postWidgetCleverTapEvent(event: CleverTapEvent, source = 'Vaccine Widget') {
      postCleverTapEvent(event, {
        ...aboutPerson().person,
        'Nav src': withoutSource.includes(event) ? undefined : source,
        'Page Name': HOME_SOURCE,
      });
    },

    // The relation is left out here, and membership goes as the result of memberTrueFalse, whereas
    // the hospital visit uses memberYesNo and the referral banner memberAdded.
    postSearchBarClickedEvent() {
      const { mobile, named } = aboutPerson();
      postCleverTapEvent('Search bar clicked', {
        ...named,
        'Mobile Number': mobile,
        'Page name': 'HomePage',
        'Orvana Member': memberTrueFalse(),
      });
    },

    postConsultHomepageViewedEvent(source: string) {
      const { mobile, named } = aboutPerson();
      postCleverTapEvent('Consult Homepage Viewed', {
        'Nav src': source,
        User: named['Patient name'],
        UHID: patient?.uhid,
        Gender: patient?.gender,
        'Mobile Number': mobile,
        'Customer Id': patient?.id,
      });
    },

    async postHospitalVisitEvent() {
      // A failed read of the campaign gives null, and spreading null below adds nothing, so the
      // event still goes out.
      const campaign = isDeeplink ? await campaignOfLink() : null;
      const { mobile, named } = aboutPerson();
      postCleverTapEvent('Consult Hospital Visit clicked', {
        'Patient name': named['Patient name'],
        'Patient UHID': patient?.uhid,
        'Patient age': named['Patient age'],
        'Mobile number': mobile,
        'Orvana User': memberYesNo(),
        User_Type: named.User_Type,
        Nav_Source: 'Home screen',
        'Package holder': yesNo(hasPackages),
        ...campaign,
      });
    },

    postReferralBannerClicked(screenName: string) {
      postCleverTapEvent('Referral Homepage Banner Clicked', {
        ...aboutPerson().person,
        'Orvana Member': memberAdded(),
        'Nav src': screenName,
      });
    },

    // Sends nothing itself: it returns attributes in the shape that postCmSdkEvent takes.
    getCmSdkEventAttributes(section: string) {
      const { named } = aboutPerson();
      return {
        'Patient Name': named['Patient name'],
        'Patient Uhid': patient?.uhid,
        'Patient Age': named['Patient age'],
        'Patient Gender': patient?.gender,
        'Section name': section,
      };
    },

    /** One of the health programmes was opened. */
    postCmSdkEvent(attributes: Attributes) {
      // Any environment but production reports under the QA name, which keeps trial taps out of
      // the production event.
      const event =
        AppConfig.APP_ENV === AppEnv.PROD
          ? 'Condition Management SDK Clicked'
          : 'Condition Management SDK Clicked - QA';
      postCleverTapEvent(event, attributes);
    },

    /** A banner of the carousel or of the health programme was tapped. */
    postHomeBannerEvent(position: number, isWelvio = false, id?: string, title?: string) {
      // A Welvio banner is told apart by event name and section, and its id and title go out as
      // "NA" even if they were given.
      postCleverTapEvent(isWelvio ? 'Welvio banner clicked' : 'Banner clicked', {
        ...aboutVisitor(patient, family),
        'Section Name': isWelvio ? 'Welvio' : 'Homepage Banner',
        'Banner position': String(position),
        'Banner id': isWelvio ? 'NA' : id,
        'Banner title': isWelvio ? 'NA' : title,
      });
    },

    /** How often the page was scrolled down before the user left it. */
    postScrollEvent(scrolls: number) {
      postCleverTapEvent('Screen Scrolled', {
        ...aboutVisitor(patient, family),
        'Nav src': '',
        Scrolls: scrolls,
      });
    },

    // An empty or missing source adds no Source key. For BUY_MEDICINES the store is read at the
    // moment of sending, so the hook need not subscribe to it and home is not drawn again when it
    // changes.
    postHomeFirebaseEvent(event: FirebaseEvent, source?: string) {
      const { mobile, Relation, named } = aboutPerson();
      postFirebaseEvent(event, {
        PatientName: named['Patient name'],
        PatientUHID: patient?.uhid,
        Relation,
        PatientAge: named['Patient age'],
        PatientGender: patient?.gender,
        MobileNumber: mobile,
        CustomerID: patient?.id,
        ...(source && { Source: source }),
        ...(event === 'BUY_MEDICINES' && {
          ...aboutPlace(app.locationDetails),
          ...pharmacyOrvanaAttributesSelector(store.getState()),
        }),
      });
    },
  };
}
