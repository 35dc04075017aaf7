/*
 * Maps each membership route to a function that imports its component when called, so one screen's
 * code does not pull in another's.
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { routes } from './routes';

/**
 * Only the type of the routes is imported, so no import cycle arises at run time.
 */
export const screens: Screens<typeof routes> = {
  [AppRoutes.CommonWebView]: async () => (await import('./webView/CommonWebView')).CommonWebView,
  [AppRoutes.SubscriptionFAQ]: async () => (await import('./faq/SubscriptionFAQ')).SubscriptionFAQ,
  [AppRoutes.SubscriptionCart]: async () => (await import('./cart/SubscriptionCart')).SubscriptionCart,
  [AppRoutes.ActivateCorporateMembership]: async () =>
    (await import('./corporate/ActivateCorporateMembership')).ActivateCorporateMembership,
  [AppRoutes.MyMembership]: async () => (await import('./mine/MyMembership')).MyMembership,
  [AppRoutes.MembershipDetails]: async () => (await import('./details/MembershipDetails')).MembershipDetails,
};
