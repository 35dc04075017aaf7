import { AppRoutes } from '@/common/routes';
import type { PaymentParams } from '@/components/shared/payment/types';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { remote } from '@/helpers/remoteConfig';
import { leadHome, openLinkedRoute, stayHere } from '../openLinkedRoute';
import { DEEPLINK, type Openers } from './opener';

function isReferralOn() {
  try {
    return remote.switch('Referrer_Banner') === true;
  } catch {
    return false;
  }
}

export const accountOpeners: Openers = {
  completeregistration: ({ movedFrom }) =>
    openLinkedRoute(
      AppRoutes.EditProfile,
      { isEdit: false, movedFrom: DEEPLINK, addingFirstMember: true },
      movedFrom,
    ),
  ManageProfile: ({ movedFrom }) => openLinkedRoute(AppRoutes.ManageProfile, undefined, movedFrom),
  mobilehelp: ({ movedFrom }) => openLinkedRoute(AppRoutes.MobileHelp, undefined, movedFrom),
  HelpChatScreen: ({ id, movedFrom }) =>
    // Without a ticket's id, as after a reload in a browser, the help page opens, which lists all tickets.
    id
      ? openLinkedRoute(AppRoutes.HelpChatScreen, { ticket: { id } })
      : openLinkedRoute(AppRoutes.MobileHelp, undefined, movedFrom),
  ShareReferLink({ movedFrom }) {
    if (isReferralOn()) openLinkedRoute(AppRoutes.ShareReferLink, { comingFrom: DEEPLINK }, movedFrom);
    else leadHome();
  },
  PaymentMethods({ params }) {
    if (!params) return stayHere();
    const { isWithBank, ...order } = params as PaymentParams & { isWithBank?: boolean };
    // While a bank still decides on a payment the user must not pay again.
    const route = isWithBank ? AppRoutes.PaymentPending : AppRoutes.PaymentMethods;
    return navigateToScreenWithEmptyStack(route, { ...order, isLater: isWithBank });
  },
};
