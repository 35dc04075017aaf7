import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { leadHome, openLinkedRoute } from '../openLinkedRoute';
import type { Openers } from './opener';

const details = { isActive: true, comingFrom: 'Deeplink' };

export const membershipOpeners: Openers = {
  OneVeloraMembership: ({ movedFrom }) =>
    openLinkedRoute(AppRoutes.OneVeloraMembership, undefined, movedFrom),
  MyMembership: ({ movedFrom }) => openLinkedRoute(AppRoutes.MyMembership, {}, movedFrom),

  OrvanaMembershipDetails({ isOrvanaMember, isOrvanaMembershipExpired, movedFrom }) {
    if (isOrvanaMember || isOrvanaMembershipExpired)
      return openLinkedRoute(
        AppRoutes.MembershipDetails,
        { membershipType: 'ORVANA PLAN', ...details },
        movedFrom,
      );
    openLinkedRoute(
      AppRoutes.CommonWebView,
      {
        url: AppConfig.Configuration.ORVANA_LANDING_URL,
        source: 'Consult',
        orvanaEventSource: 'DeepLink Redirection',
      },
      movedFrom,
    );
  },

  corporatemembership({ isCorporateSubscribed, movedFrom }) {
    if (!isCorporateSubscribed) return leadHome({});
    openLinkedRoute(
      AppRoutes.MembershipDetails,
      { membershipType: '', ...details, isCorporatePlan: true },
      movedFrom,
    );
  },

  vaccinelisting: ({ movedFrom }) => openLinkedRoute(AppRoutes.BookedVaccineScreen, {}, movedFrom),
};
