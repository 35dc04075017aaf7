/*
 * Joins the route lists of the application's areas into one and looks screens up in it by name.
 * `isTabOnly` relies on this lookup: a tab whose name is also listed here counts as a screen of
 * the stack, so adding or removing an entry can change how that name is reached.
 */
import type { ScreenEntry } from '@/common/screenEntry';
import { accountRoutes } from '@/components/account/routes';
import { consultationsRoutes } from '@/components/consultations/routes';
import { helpRoutes } from '@/components/help/routes';
import { homeRoutes } from '@/components/home/routes';
import { labTestsRoutes } from '@/components/labTests/routes';
import { membershipRoutes } from '@/components/membership/routes';
import { paymentsRoutes } from '@/components/payments/routes';
import { pharmacyRoutes } from '@/components/pharmacy/routes';
import { programmesRoutes } from '@/components/programmes/routes';
import { recordsRoutes } from '@/components/records/routes';
import { referralRoutes } from '@/components/referral/routes';
import { sharedRoutes } from '@/components/ui/routes';
import { vaccinationRoutes } from '@/components/vaccination/routes';

/** Every screen that can be opened by its route name, but for the start-up screen and the tab bar. */
export const routesListing: ScreenEntry[] = [
  ...accountRoutes,
  ...homeRoutes,
  ...consultationsRoutes,
  ...paymentsRoutes,
  ...pharmacyRoutes,
  ...labTestsRoutes,
  ...recordsRoutes,
  ...membershipRoutes,
  ...programmesRoutes,
  ...vaccinationRoutes,
  ...helpRoutes,
  ...referralRoutes,
  ...sharedRoutes,
];

/**
 * The search runs from the top, so of two entries with one name the earlier list wins and the
 * later screen cannot be found.
 */
export const screenOf = (name: string) => routesListing.find((entry) => entry.name === name)?.component;
export const hasScreen = (name: string) => screenOf(name) !== undefined;
