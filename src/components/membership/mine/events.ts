import { setOrvanaMembershipType } from '@/helpers/analytics/membership';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { Patient } from '@/providers/appCommonValues';
import type { Subscription } from '@/store/subscriptions/serverCalls';

/** A button on the card of the Orvana membership was tapped. */
export const detailsClicked = (patient: Patient | undefined, held: Subscription, source: string) =>
  postCleverTapEvent(CleverTapEventName.MY_MEMBERSHIP_VIEW_DETAILS_CLICKED, {
    'Patient UHID': patient?.uhid,
    'Mobile Number': patient?.mobileNumber,
    'Customer ID': patient?.id,
    relation: patient?.relation,
    'Orvana Member': held._id ? 'Yes' : 'No',
    'Membership Type': setOrvanaMembershipType(String(held.start_date), String(held.end_date)),
    'Orvana Membership Start Date': held.start_date,
    'Orvana Membership End Date': held.end_date,
    navigation_source: source,
    member_type: held.status?.toLowerCase(),
  });
