/*
 * Declares the referral pages with the parameters they take, adds them to the app's route types,
 * and registers them with a loader that imports the screens on demand.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';

export const routes = {
  [AppRoutes.ShareReferLink]: takes<{ comingFrom?: string } | undefined>(),
  [AppRoutes.YourRewardsScreen]: takes(),
  [AppRoutes.EarnedPoints]: takes(),
  [AppRoutes.RefererTermsAndCondition]: takes(),
  [AppRoutes.RefererFAQ]: takes(),
};

declare module '@/common/navigation' {
  interface RouteParams extends Declared<typeof routes> {}
}

export const referralRoutes = screensOf(routes, () => import('./screens'));
