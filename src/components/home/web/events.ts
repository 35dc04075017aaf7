/*
 * Sends the CleverTap events of the deal page, one function for viewing a deal and one for opening
 * the cart. Both are plain functions: what they need comes as arguments or is read from the store.
 */
import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import type { Patient } from '@/providers/appCommonValues';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';

/**
 * The membership is read from the store at the moment of the call, so the event carries the state
 * of that time.
 */
export function dealViewed(dealId: string, source: string | undefined) {
  const membership = pharmacyOrvanaAttributesSelector(store.getState());
  postCleverTapEvent(CleverTapEventName.DEAL_PAGE_VIEWS_AND_CLICK, {
    action: 'Deal Page Viewed',
    orvana_member: getCleverTapOrvanaMemberValues(membership['Orvana Membership Added']),
    'Deal ID': dealId,
    'Nav Src': source,
    'Page Name': 'App',
  });
}

/**
 * One press sends two events: the cart's own, with details of the patient and family, and the deal
 * page's, with only source and deal. The deal id may be undefined.
 */
export function cartOpened(patient: Patient | undefined, family: readonly Patient[], dealId?: string) {
  postCleverTapEvent(CleverTapEventName.MY_CART_CLICKED, {
    ...aboutPatient(patient, family),
    'Nav src': 'Deal Page',
    'Page Name': 'Deal Page',
    'Deal Id': dealId,
  });
  postCleverTapEvent(CleverTapEventName.DEAL_PAGE_VIEWS_AND_CLICK, {
    'Nav Src': 'Deal Page',
    'Deal ID': dealId,
  });
}
