/*
 * Maps each help route to a function that loads its component on demand. Each entry awaits the
 * dynamic import of one module and picks the named export, so its promise gives the component and
 * not the module. The routes are imported as a type alone, which is erased and so makes no import
 * cycle at run time.
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { routes } from './routes';

/**
 * The type comes from the routes table, so the keys here follow the ones there.
 */
export const screens: Screens<typeof routes> = {
  [AppRoutes.MobileHelp]: async () => (await import('./home/NeedHelp')).NeedHelp,
  [AppRoutes.MyOrdersHelpScreen]: async () =>
    (await import('./orders/MyOrdersHelpScreen')).MyOrdersHelpScreen,
  [AppRoutes.NeedHelpQueryDetails]: async () =>
    (await import('./issues/NeedHelpQueryDetails')).NeedHelpQueryDetails,
  [AppRoutes.NeedHelpContentView]: async () =>
    (await import('./article/NeedHelpContentView')).NeedHelpContentView,
  [AppRoutes.HelpChatScreen]: async () => (await import('./conversation/HelpChatScreen')).HelpChatScreen,
  [AppRoutes.NeedHelpConsultOrder]: async () =>
    (await import('./pickers/consults/NeedHelpConsultOrder')).NeedHelpConsultOrder,
  [AppRoutes.NeedHelpPharmacyOrder]: async () =>
    (await import('./pickers/medicines/NeedHelpPharmacyOrder')).NeedHelpPharmacyOrder,
  [AppRoutes.NeedHelpDiagnosticsOrder]: async () =>
    (await import('./pickers/labTests/NeedHelpDiagnosticsOrder')).NeedHelpDiagnosticsOrder,
};
