/*
 * Names the membership screens with the params each one takes, and registers both with navigation.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { CommonWebViewParams } from '@/components/shared/plans/webPage/model';
import type { SubscriptionCartParams } from './cart/useSubscriptionCart';
import type { MembershipDetailsParams } from './details/useDetailsPage';
import type { SubscriptionFAQParams } from './faq/SubscriptionFAQ';
import type { MyMembershipParams } from './mine/useMyMembership';

export const routes = {
  [AppRoutes.CommonWebView]: takes<CommonWebViewParams | undefined>(),
  [AppRoutes.SubscriptionFAQ]: takes<SubscriptionFAQParams | undefined>(),
  [AppRoutes.SubscriptionCart]: takes<SubscriptionCartParams | undefined>(),
  [AppRoutes.ActivateCorporateMembership]: takes(),
  [AppRoutes.MyMembership]: takes<MyMembershipParams | undefined>(),
  [AppRoutes.MembershipDetails]: takes<MembershipDetailsParams | undefined>(),
};

/**
 * Merges these routes into the app's shared param list, so a navigate call with wrong params fails
 * to compile. It has no effect at run time.
 */
declare module '@/common/navigation' {
  interface RouteParams extends Declared<typeof routes> {}
}

/**
 * The import sits in a function, so listing the routes does not load the screens.
 */
export const membershipRoutes = screensOf(routes, () => import('./screens'));
