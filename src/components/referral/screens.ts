/*
 * Maps the referral routes to functions that import their page when called, so a page's code can
 * load separately. Only the type of routes is imported, which avoids a cycle at run time, as
 * routes imports this module.
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { routes } from './routes';

export const screens: Screens<typeof routes> = {
  [AppRoutes.ShareReferLink]: async () => (await import('./invite/ShareReferLink')).ShareReferLink,
  [AppRoutes.YourRewardsScreen]: async () => (await import('./rewards/YourRewardsScreen')).YourRewardsScreen,
  [AppRoutes.EarnedPoints]: async () => (await import('./rewards/EarnedPoints')).EarnedPoints,
  [AppRoutes.RefererTermsAndCondition]: async () =>
    (await import('./terms/RefererTermsAndCondition')).RefererTermsAndCondition,
  [AppRoutes.RefererFAQ]: async () => (await import('./terms/RefererFAQ')).RefererFAQ,
};
