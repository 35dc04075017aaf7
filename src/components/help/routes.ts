import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.MobileHelp,
  AppRoutes.MyOrdersHelpScreen,
  AppRoutes.NeedHelpQueryDetails,
  AppRoutes.NeedHelpContentView,
  AppRoutes.HelpChatScreen,
  AppRoutes.NeedHelpConsultOrder,
  AppRoutes.NeedHelpPharmacyOrder,
  AppRoutes.NeedHelpDiagnosticsOrder,
] as const;

export const helpRoutes = screensOf(names, () => import('./screens'));
