/*
 * Opens the membership pages, choosing by what the server says the user holds. The two openers
 * that depend on a membership wait for membershipsOf, which falls back on the link's own flags
 * when the answer fails or is late. The other openers go straight to their screens.
 */
import { inTime } from '@/common/inTime';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { isRunning } from '@/helpers/membership/heldPlans';
import type { LinkTarget } from '@/helpers/ports';
import { fetchAllUserSubscriptionsWithPlanBenefitsApi } from '@/store/subscriptions/serverCalls';
import { ANSWER_LIMIT } from '../linkHost';
import { leadHome, openLinkedRoute } from '../openLinkedRoute';
import { ownData } from '../ownData';
import type { Openers } from './opener';

const details = { isActive: true, comingFrom: 'Deeplink' };

/**
 * Whether the user holds, or has held, a membership, and whether an employer pays for one. After a sign-in the device
 * knows nothing of it, and later only what it heard last: that counts where there is no answer.
 */
async function membershipsOf(link: LinkTarget) {
  // An expired membership counts as held, in line with the server query below, which asks for
  // disabled plans too.
  const known = {
    isMember: Boolean(link.isOrvanaMember || link.isOrvanaMembershipExpired),
    isCorporate: Boolean(link.isCorporateSubscribed),
  };
  const { phoneNumber } = await ownData();
  const variables = { mobile_number: `+91${phoneNumber}`, status: ['active', 'disabled'] };
  const asked = fetchAllUserSubscriptionsWithPlanBenefitsApi({ variables });
  // An ended plan is enough for isMember, but isCorporate needs one that is still running. For
  // example, a disabled corporate plan leaves isCorporate false. Only a failed or late request
  // falls back on the known flags.
  return inTime(asked, 'Asking for memberships', ANSWER_LIMIT).then(
    (held) => ({
      isMember: held.some(({ group_plan }) => group_plan?.plan_id === AppConfig.Configuration.ORVANA_PLAN_ID),
      isCorporate: held.some((plan) => plan.group_plan?.meta?.is_corporate_plan && isRunning(plan)),
    }),
    () => known,
  );
}

export const membershipOpeners: Openers = {
  OneVeloraMembership: ({ movedFrom }) =>
    openLinkedRoute(AppRoutes.OneVeloraMembership, undefined, movedFrom),
  MyMembership: ({ movedFrom }) => openLinkedRoute(AppRoutes.MyMembership, {}, movedFrom),

  async OrvanaMembershipDetails(link) {
    const { isMember } = await membershipsOf(link);
    // Somebody whose membership has ended also gets the details; the landing page is for those who
    // have never held one.
    if (isMember)
      return openLinkedRoute(
        AppRoutes.MembershipDetails,
        { membershipType: 'ORVANA PLAN', ...details },
        link.movedFrom,
      );
    openLinkedRoute(
      AppRoutes.CommonWebView,
      {
        url: AppConfig.Configuration.ORVANA_LANDING_URL,
        source: 'Consult',
        orvanaEventSource: 'DeepLink Redirection',
      },
      link.movedFrom,
    );
  },

  async corporatemembership(link) {
    const { isCorporate } = await membershipsOf(link);
    // Without a running corporate plan there is nothing to show, so home opens, with empty
    // parameters in place of leadHome's default.
    if (!isCorporate) return leadHome({});
    openLinkedRoute(
      AppRoutes.MembershipDetails,
      { membershipType: '', ...details, isCorporatePlan: true },
      link.movedFrom,
    );
  },

  vaccinelisting: ({ movedFrom }) => openLinkedRoute(AppRoutes.BookedVaccineScreen, {}, movedFrom),
};
