import type { AppRoutes } from '@/common/routes';

export type BookedVaccineParams = {
  /** The employer's plan that the user comes from. */
  subscriptionId?: string;
  /** The page that stays below this one until the user books. */
  comingFrom?: typeof AppRoutes.VaccineTermsAndConditions;
};
