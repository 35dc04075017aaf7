import type { Given, ParamsOf, ScreenName } from '@/common/navigation';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { publish } from '@/platform/bus';

import { goTo } from './goTo';

type HomeParams = ParamsOf<typeof AppRoutes.TabBar>;
type ConsultHomeParams = ParamsOf<typeof AppRoutes.ConsultHomeScreen>;

/** Closes all screens above the tab bar. */
export const takeToHomePage = () => goTo(undefined);

/** Opens the tab bar, with parameters for it. */
export const goToConsultRoom = (params: HomeParams = {}) => goTo({ name: AppRoutes.TabBar, params });

export const goToConsultHome = () => goToConsultRoom({ name: AppRoutes.ConsultHomeScreen });

/** `params` reach home only together with `withParams`. */
export const navigateToHome = (params?: HomeParams, withParams?: boolean) =>
  withParams ? goToConsultRoom(params) : goTo({ name: AppRoutes.TabBar });

/** Puts one screen above the tab bar and forgets the others. */
export function navigateToScreenWithEmptyStack<Name extends ScreenName>(
  name: Name,
  ...[params]: Given<Name>
) {
  const request: NavigationRequest = { isReset: true, name, params, type: PubSubTypes.Clear };
  publish(PubSubTypes.Navigation, request);
}

/** The consultation home alone, without a tab bar below it. */
export const goToSpecialtyPage = (params?: ConsultHomeParams) =>
  goTo({ name: AppRoutes.ConsultHomeScreen, isReset: true, params });

export const navigateToSpecialtyPage = (params?: ConsultHomeParams, isDirect?: boolean) =>
  isDirect ? goToSpecialtyPage(params) : navigateToScreenWithEmptyStack(AppRoutes.ConsultHomeScreen, params);

/** The details of an online appointment. */
export const getApptDetailRoute = () =>
  AppConfig.Configuration.SHOW_NEW_APPOINTMENT_DETAIL
    ? AppRoutes.AppointmentOnlineDetails
    : AppRoutes.AppointmentDetailsOld;
