import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.ShareReferLink,
  AppRoutes.YourRewardsScreen,
  AppRoutes.EarnedPoints,
  AppRoutes.RefererTermsAndCondition,
  AppRoutes.RefererFAQ,
] as const;

export const referralRoutes = screensOf(names, () => import('./screens'));
