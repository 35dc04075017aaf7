/*
 * Turns what happens on home into CleverTap and Firebase events. The hook derives shared
 * attributes from the patient, place, subscriptions and route on each render, and the functions it
 * returns close over them; membership and serviceability are read from the store only when an
 * event is posted. `postHomeCleverTapEvent` waits for campaign data and adds particulars by event,
 * while the other posting functions send at once. `getCmSdkEventAttributes` just builds attributes
 * and sends nothing.
 */
import { useRoute } from '@react-navigation/native';
import { useAppCommonData } from '@/app/providers/AppCommonData';
import { useConsultData } from '@/app/providers/ConsultData';
import { useAllCurrentPatients } from '@/app/providers/patients';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import {
  CleverTapEventName as EventName,
  type CleverTapEvent,
  type FirebaseEvent,
} from '@/helpers/analytics/names';
import { postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import { getUTMParams, type CampaignParams } from '@/helpers/campaign';
import { getAge } from '@/helpers/dates';
import { CommonBugFender } from '@/helpers/logging';
import { getUserType } from '@/helpers/profiles';
import type { Attributes } from '@/platform/analytics';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { HOME_SOURCE, type HomeRoute } from './types';

const yesNo = (flag: unknown) => (flag ? 'Yes' : 'No');

/**
 * Reads the store at the moment of the call and not through a selector hook, so an event tells the
 * membership as it is then, and a change of membership causes no render from here.
 */
const membership = () => {
  const { orvanaSubscriptionId, orvanaSubPlanId } = store.getState().orvanaMembership;
  return { isMember: Boolean(orvanaSubscriptionId), planType: orvanaSubPlanId };
};
const isServiceable = () => store.getState().pharmacyHomepage.isPharmacyPincodeServiceable;

/** Everything that home reports about what the user sees and taps. */
export function useHomeEvents() {
  const { currentPatient: patient, allCurrentPatients } = useAllCurrentPatients();
  const { locationDetails: place, pharmacyUserTypeAttribute, varaUserSubscriptions } = useAppCommonData();
  const { otherConsultPackages } = useConsultData();
  const isDeeplink = Boolean(useRoute<HomeRoute>().params?.isDeeplink);

  // Missing parts become empty strings, so without a patient this is a single space and not
  // 'undefined undefined'.
  const fullName = `${patient?.firstName ?? ''} ${patient?.lastName ?? ''}`;
  const age = getAge(patient?.dateOfBirth);
  const userType = getUserType(allCurrentPatients);
  // Spread into three of the events. The others write their own keys, such as 'Patient Name' or
  // `PatientName`; these are distinct attributes, so replacing them with this object would change
  // what is reported.
  const person = {
    'Patient name': fullName,
    'Patient UHID': patient?.uhid,
    Relation: patient?.relation,
    'Patient age': age,
    'Patient gender': patient?.gender,
  };
  // An absent list and an empty one both give 'No'.
  const packageHolder = yesNo(otherConsultPackages && otherConsultPackages.length > 0);

  /** What some events tell beyond the attributes that all share. */
  function particularsOf(event: CleverTapEvent, source: string, cta: string, link: CampaignParams | null) {
    const { isMember, planType } = membership();
    const plan = { 'Orvana Member': isMember, 'Orvana Plan type': planType || '' };
    // Campaign data count only when a link opened home. Otherwise this is null, and spreading null
    // adds no keys.
    const campaign = isDeeplink ? link : null;
    const withSource = source ? { Source: source } : {};
    switch (event) {
      case EventName.BUY_MEDICINES: {
        const paid = pharmacyOrvanaAttributesSelector(store.getState());
        // Pincode and serviceability go in together or not at all: without a pincode the `&&`
        // gives a falsy value, and spreading that adds nothing.
        return {
          ...withSource,
          ...(place?.pincode && { Pincode: place.pincode, Serviceability: yesNo(isServiceable()) }),
          'Orvana Member': getCleverTapOrvanaMemberValues(paid['Orvana Membership Added']),
          'Orvana Membership Value': paid['Orvana Membership Value'],
          ...pharmacyUserTypeAttribute,
          City: place?.city || '',
        };
      }
      case EventName.ORDER_TESTS:
      case EventName.VIEW_HELATH_RECORDS:
      case EventName.NEED_HELP:
      case EventName.HOMEPAGE_OFFERS_ACTIVITY:
        return withSource;
      case EventName.CONSULT_HOMESCREEN_BOOK_DOCTOR_APPOINTMENT_CLICKED:
        return { isConsulted: userType, ...plan, CTA: cta };
      case EventName.CONSULT_ACTIVE_APPOINTMENTS:
        // Replaces the 'Nav src' from the shared attributes, because the particulars are spread
        // last: for home as the source the event says 'Homepage' and not 'hero banner'.
        return {
          'Nav src': source === HOME_SOURCE ? 'Homepage' : 'Bottom bar',
          ...plan,
          User_Type: userType,
          'Package holder': packageHolder,
          ...campaign,
        };
      case EventName.VARA_HEALTHY_LIFE: {
        // The level is whatever stands before the first '+': 'GOLD+ PLAN' gives 'GOLD'. Without a
        // '+', `indexOf` gives -1, which `Math.max` raises to 0, so the level is empty; a bare -1
        // would make `slice` return the name minus its last character.
        const level = String(varaUserSubscriptions?.name ?? '');
        return {
          VARAMembershipState: varaUserSubscriptions?.isActive ? 'Active' : 'Inactive',
          VARAMembershipLevel: level.slice(0, Math.max(0, level.indexOf('+'))),
          Orvana_Member: yesNo(isMember),
        };
      }
      case EventName.HOME_VIEWED:
        return { 'Nav src': 'app launch' };
      case EventName.TRACK_SYMPTOMS:
        return {
          ...campaign,
          'Orvana User': yesNo(isMember),
          Nav_Source: 'Home screen',
          'Package holder': packageHolder,
        };
      default:
        return {};
    }
  }

  // Later spreads win: `extra` can replace the shared attributes, and the particulars of the event
  // can replace both. Errors in building or sending are logged and not thrown on, so callers can
  // drop the promise.
  async function postHomeCleverTapEvent(event: CleverTapEvent, source = '', extra?: Attributes, cta = '') {
    try {
      // A failed campaign lookup turns into null right here, so the event still goes out, merely
      // without campaign data. Left to the outer `catch`, the same failure would cost the whole
      // event.
      const link = await getUTMParams().catch(() => null);
      postCleverTapEvent(event, {
        ...person,
        'Mobile number': patient?.mobileNumber,
        'Customer ID': patient?.id,
        User_Type: userType,
        'Nav src': source === HOME_SOURCE ? 'hero banner' : 'Bottom bar',
        'Page name': HOME_SOURCE,
        ...extra,
        ...particularsOf(event, source, cta, link),
      });
    } catch (error) {
      void CommonBugFender('HOME_CT_EVENT_ERR', error);
    }
  }

  return {
    postHomeCleverTapEvent,

    postWidgetCleverTapEvent(event: CleverTapEvent, source = 'Vaccine Widget') {
      // For events listed in `withoutSource`, 'Nav src' is undefined even if the caller names a
      // source. The rest fall back to 'Vaccine Widget' when none is given.
      postCleverTapEvent(event, {
        ...person,
        'Mobile Number': patient?.mobileNumber,
        'Customer ID': patient?.id,
        User_Type: userType,
        'Nav src': withoutSource.includes(event) ? undefined : source,
        'Page Name': HOME_SOURCE,
      });
    },

    postSearchBarClickedEvent() {
      // Takes `Relation` out of a copy, as this event goes without it; `person` itself stays whole
      // for the others.
      const { Relation: _relation, ...searcher } = person;
      postCleverTapEvent(EventName.SEARCH_BAR_CLICKED, {
        ...searcher,
        'Mobile Number': patient?.mobileNumber,
        'Customer ID': patient?.id,
        User_Type: userType,
        'Page name': 'HomePage',
        'Orvana Member': membership().isMember ? 'True' : 'False',
      });
    },

    postConsultHomepageViewedEvent(source: string) {
      postCleverTapEvent(EventName.CONSULT_HOMEPAGE_VIEWED, {
        'Nav src': source,
        User: fullName,
        UHID: patient?.uhid,
        Gender: patient?.gender,
        'Mobile Number': patient?.mobileNumber,
        'Customer Id': patient?.id,
      });
    },

    getCmSdkEventAttributes: (section: string) => ({
      'Patient Name': fullName,
      'Patient Uhid': patient?.uhid,
      'Patient Age': age,
      'Patient Gender': patient?.gender,
      'Section name': section,
    }),

    /** One of the health programmes was opened. */
    postCmSdkEvent(attributes: Attributes) {
      // Outside production the click goes under another event name, which keeps test clicks out of
      // the production count.
      const event =
        AppConfig.APP_ENV === AppEnv.PROD ? EventName.CM_SDK_CLICKED : EventName.CM_SDK_CLICKED_QA;
      postCleverTapEvent(event, attributes);
    },

    /** A banner of the carousel or of the health programme was tapped. */
    postHomeBannerEvent(position: number, isWelvio = false, id?: string, title?: string) {
      // For Welvio the `id` and `title` are ignored and 'NA' is sent in their place. 'Patient
      // Name' is the first name alone here, unlike the full name elsewhere, and the position is
      // sent as text.
      postCleverTapEvent(isWelvio ? EventName.WELVIO_BANNER_CLICKED : EventName.BANNER_CLICKED_VIEWED, {
        User_Type: userType,
        'Patient Name': patient?.firstName,
        'Patient UHID': patient?.uhid,
        'Patient age': age,
        'Orvana Member': membership().isMember ? 'True' : 'False',
        'Customer ID': patient?.id,
        'Patient gender': patient?.gender,
        'Mobile number': patient?.mobileNumber,
        'Page name': 'HomePage',
        'Section Name': isWelvio ? 'Welvio' : 'Homepage Banner',
        'Banner position': String(position),
        'Banner id': isWelvio ? 'NA' : id,
        'Banner title': isWelvio ? 'NA' : title,
      });
    },

    postHomeFirebaseEvent(event: FirebaseEvent, source?: string) {
      // An empty or absent source leaves the `Source` key out altogether. Place and membership
      // attributes join only for `BUY_MEDICINES`, and being spread last they would win over a
      // shared key of the same name.
      postFirebaseEvent(event, {
        PatientName: fullName,
        PatientUHID: patient?.uhid,
        Relation: patient?.relation,
        PatientAge: age,
        PatientGender: patient?.gender,
        MobileNumber: patient?.mobileNumber,
        CustomerID: patient?.id,
        ...(source && { Source: source }),
        ...(event === 'BUY_MEDICINES' && {
          ...(place?.pincode && { Pincode: place.pincode, Serviceability: yesNo(isServiceable()) }),
          ...pharmacyOrvanaAttributesSelector(store.getState()),
        }),
      });
    },
  };
}

/**
 * Stands below the hook that uses it, which works because the list is read when an event is
 * posted, after the whole module has run.
 */
const withoutSource: CleverTapEvent[] = [
  EventName.TESVAN_PROGRAM_CLICKED,
  EventName.EXPLORE_CORPORATE_MEMBERSHIP_CLICKED,
  EventName.CHECK_RISK_LEVEL_CLICKED,
];
