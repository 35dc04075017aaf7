import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.MobileHelp,
  AppRoutes.MyOrdersHelpScreen,
  AppRoutes.NeedHelpQueryDetails,
  AppRoutes.NeedHelpContentView,
  AppRoutes.HelpChatScreen,
] as const;

export const helpRoutes = screensOf(names, () => import('./screens'));
