import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { publish } from '@/platform/bus';

type Params = Record<string, unknown>;

const ask = (request: NavigationRequest) => publish(PubSubTypes.Navigation, request);

/** Leaves nothing but the tab bar. */
export const takeToHomePage = () => ask(undefined);

/** The same, and tells the tab bar something. */
export const goToConsultRoom = (params: Params = {}) => ask({ name: AppRoutes.TabBar, params });

/** Without the flag the parameters stay behind. */
export const navigateToHome = (params?: Params, withParams?: boolean) =>
  withParams ? goToConsultRoom(params) : ask({ name: AppRoutes.TabBar });

/** Puts one screen above the tab bar and forgets the others. */
export const navigateToScreenWithEmptyStack = (name: string, params?: Params) =>
  ask({ isReset: true, name, params, type: PubSubTypes.Clear });

/** The consultation home alone, without a tab bar below it. */
export const goToSpecialtyPage = (params?: Params) =>
  ask({ name: AppRoutes.ConsultHomeScreen, isReset: true, params });

export const navigateToSpecialtyPage = (params?: Params, isDirect?: boolean) =>
  isDirect ? goToSpecialtyPage(params) : navigateToScreenWithEmptyStack(AppRoutes.ConsultHomeScreen, params);

/** The details of an online appointment. */
export const getApptDetailRoute = () =>
  AppConfig.Configuration.SHOW_NEW_APPOINTMENT_DETAIL
    ? AppRoutes.AppointmentOnlineDetails
    : AppRoutes.AppointmentDetailsOld;
