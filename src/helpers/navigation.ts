import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';

import { goTo } from './goTo';

type Params = Record<string, unknown>;

/** Leaves nothing but the tab bar. */
export const takeToHomePage = () => goTo(undefined);

/** The same, and tells the tab bar something. */
export const goToConsultRoom = (params: Params = {}) => goTo({ name: AppRoutes.TabBar, params });

export const goToConsultHome = () => goToConsultRoom({ name: AppRoutes.ConsultHomeScreen });

/** Without the flag the parameters stay behind. */
export const navigateToHome = (params?: Params, withParams?: boolean) =>
  withParams ? goToConsultRoom(params) : goTo({ name: AppRoutes.TabBar });

/** Puts one screen above the tab bar and forgets the others. */
export const navigateToScreenWithEmptyStack = (name: string, params?: Params) =>
  goTo({ isReset: true, name, params, type: PubSubTypes.Clear });

/** The consultation home alone, without a tab bar below it. */
export const goToSpecialtyPage = (params?: Params) =>
  goTo({ name: AppRoutes.ConsultHomeScreen, isReset: true, params });

export const navigateToSpecialtyPage = (params?: Params, isDirect?: boolean) =>
  isDirect ? goToSpecialtyPage(params) : navigateToScreenWithEmptyStack(AppRoutes.ConsultHomeScreen, params);

/** The details of an online appointment. */
export const getApptDetailRoute = () =>
  AppConfig.Configuration.SHOW_NEW_APPOINTMENT_DETAIL
    ? AppRoutes.AppointmentOnlineDetails
    : AppRoutes.AppointmentDetailsOld;
