import { accountRoutes } from '@/components/account/routes';
import { consultationsRoutes } from '@/components/consultations/routes';
import { homeRoutes } from '@/components/home/routes';
import { membershipRoutes } from '@/components/membership/routes';
import { programmesRoutes } from '@/components/programmes/routes';
import { sharedRoutes } from '@/components/ui/routes';
import type { ScreenEntry } from '@/common/screenEntry';

/** Every screen that can be opened by its route name, but for the start-up screen and the tab bar. */
export const routesListing: ScreenEntry[] = [
  ...accountRoutes,
  ...homeRoutes,
  ...consultationsRoutes,
  ...membershipRoutes,
  ...programmesRoutes,
  ...sharedRoutes,
];

export const screenOf = (name: string) => routesListing.find((entry) => entry.name === name)?.component;
export const hasScreen = (name: string) => screenOf(name) !== undefined;
