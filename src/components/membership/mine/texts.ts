/*
 * Fixed wording for the page of held memberships, with the icon for a plan that brings none and
 * the labels handed to the screen a plan opens.
 */
import { BASE_CDN_URL } from '@/config/AppConfig';

export const Constant = {
  title: 'MY MEMBERSHIP',
  headerText: 'CURRENT BENEFITS',
  noMembershipText: 'You do not have any Membership Subscriptions currently',
  cardHeaderHelperText: 'Your membership will expire on',
  /** The same of a plan that has ended. */
  endedHelperText: 'Your membership expired on',
  cardBodyHeader: 'Benefit Available',
  fallBackIconUrl: `${BASE_CDN_URL}/uatcms9/2022-09/Velora logo_2.png`,
  comingFrom: 'Orvana & Membership',
  orvanaEventSource: 'My Account-My membership section',
};
