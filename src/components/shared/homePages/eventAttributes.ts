/*
 * Builds the attributes that events of the home page carry. Small helpers put membership into the
 * different wordings that events use, aboutVisitor and aboutPlace describe the user and the
 * delivery place, and particularsOf picks the extras for one event by its name. Membership, plan
 * and serviceability are read from the store at each call, while the rest is passed in. Results
 * are plain objects meant to be spread into an event.
 */
import type { AppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import type { CleverTapEvent } from '@/helpers/analytics/names';
import type { CampaignParams } from '@/helpers/campaign';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import type { Attributes } from '@/platform/analytics';
import { holdsMembership, pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { HOME_SOURCE } from './types';

/**
 * A function and not a constant, so that a membership gained or lost during the session counts at
 * once.
 */
const isMember = () => holdsMembership(store.getState());

/**
 * Goes by truthiness: undefined, 0 and an empty string all give "No".
 */
export const yesNo = (flag: unknown) => (flag ? 'Yes' : 'No');
export const memberYesNo = () => yesNo(isMember());
export const memberTrueFalse = () => (isMember() ? 'True' : 'False');
/** "Added", "Not Added" or "Existing". */
export const memberAdded = () =>
  getCleverTapOrvanaMemberValues(
    pharmacyOrvanaAttributesSelector(store.getState())['Orvana Membership Added'],
  );

type Family = readonly Patient[];

/** Who looks at the page, in the words of the events about the page itself. */
export const aboutVisitor = (patient: Patient | undefined, family: Family) => ({
  User_Type: getUserType(family),
  'Patient Name': patient?.firstName,
  'Patient UHID': patient?.uhid,
  'Patient age': getAge(patient?.dateOfBirth),
  'Orvana Member': memberTrueFalse(),
  'Customer ID': patient?.id,
  'Patient gender': patient?.gender,
  'Mobile number': patient?.mobileNumber,
  'Page name': 'HomePage',
});

/**
 * Without a pincode aboutPlace returns a falsy value instead of an object; spreading that adds
 * nothing, so callers need no check.
 */
type Place = AppCommonData['locationDetails'];

/** Where medicines would go. */
export const aboutPlace = (place: Place) =>
  place?.pincode && {
    Pincode: place.pincode,
    Serviceability: yesNo(store.getState().pharmacyHomepage.isPharmacyPincodeServiceable),
  };

type Circumstances = Pick<
  AppCommonData,
  'locationDetails' | 'pharmacyUserTypeAttribute' | 'varaUserSubscriptions'
> & {
  source: string;
  cta: string;
  userType: string;
  /**
   * Sent as "Yes" or "No", and only with the events that name a package holder.
   */
  hasPackages: boolean;
  /** The campaign of the link that opened home. */
  campaign: CampaignParams | null;
};

/** What some events tell beyond the attributes that all share. */
export function particularsOf(event: CleverTapEvent, given: Circumstances): Attributes {
  const { source, userType, campaign, locationDetails: place, varaUserSubscriptions: partnerPlan } = given;
  // An empty source leaves the key out altogether instead of sending it blank.
  const withSource = source ? { Source: source } : {};
  // Shared by the two consult events below. Membership is a boolean here, unlike the worded forms
  // elsewhere, so the helpers cannot be swapped freely.
  const plan = {
    'Orvana Member': isMember(),
    'Orvana Plan type': store.getState().orvanaMembership.orvanaSubPlanId || '',
  };
  switch (event) {
    // Order matters: the user type attributes can replace those before them, but not City, which
    // follows.
    case 'Pharmacy Buy Medicines Clicked':
      return {
        ...withSource,
        ...aboutPlace(place),
        'Orvana Member': memberAdded(),
        'Orvana Membership Value': pharmacyOrvanaAttributesSelector(store.getState())[
          'Orvana Membership Value'
        ],
        ...given.pharmacyUserTypeAttribute,
        City: place?.city || '',
      };
    case 'Order Tests':
    case 'PHR Click Health Record':
    case 'Need Help?':
    case 'Homepage Offers for you Activity':
      return withSource;
    case 'Consult Homescreen Book doctor appointment clicked':
      return { isConsulted: userType, ...plan, CTA: given.cta };
    // The campaign is spread last and wins over equal names.
    case 'Consult Active appointments':
      return {
        'Nav src': source === HOME_SOURCE ? 'Homepage' : 'Bottom bar',
        ...plan,
        User_Type: userType,
        'Package holder': yesNo(given.hasPackages),
        ...campaign,
      };
    case 'Explore VARA Tile Clicked on Homepage': {
      // The level is the part of the plan's name before the first plus: "GOLD+ PLAN" gives "GOLD".
      // Without a plus indexOf returns -1, which Math.max lifts to 0, so the level is empty;
      // slice(0, -1) would return the name short of its last letter.
      const level = String(partnerPlan?.name ?? '');
      return {
        VARAMembershipState: partnerPlan?.isActive ? 'Active' : 'Inactive',
        VARAMembershipLevel: level.slice(0, Math.max(0, level.indexOf('+'))),
        Orvana_Member: memberYesNo(),
      };
    }
    case 'Home page viewed':
      return { 'Nav src': 'app launch' };
    // Here the campaign comes first, so the fixed attributes win over equal names.
    case 'Symptom Checker Clicked':
      return {
        ...campaign,
        'Orvana User': memberYesNo(),
        Nav_Source: 'Home screen',
        'Package holder': yesNo(given.hasPackages),
      };
    // Other events have no extras; the empty object keeps the result spreadable.
    default:
      return {};
  }
}
