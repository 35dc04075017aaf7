import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.CommonWebView,
  AppRoutes.SubscriptionFAQ,
  AppRoutes.SubscriptionCart,
  AppRoutes.ActivateCorporateMembership,
  AppRoutes.MyMembership,
  AppRoutes.MembershipDetails,
] as const;

export const membershipRoutes = screensOf(names, () => import('./screens'));
