/*
 * Ties each help route to the type of its parameters and hands that table, with a lazy import of
 * the screens, to screensOf. The same table types the app's navigation and the screens map.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { IssuesParams } from '@/components/shared/help/params';
import type { HelpParams } from '@/components/shared/help/records';
import type { ArticleParams } from './article/params';
import type { HelpChatParams } from './conversation/params';

export const routes = {
  [AppRoutes.MobileHelp]: takes(),
  [AppRoutes.MyOrdersHelpScreen]: takes<HelpParams | undefined>(),
  [AppRoutes.NeedHelpQueryDetails]: takes<IssuesParams | undefined>(),
  [AppRoutes.NeedHelpContentView]: takes<ArticleParams | undefined>(),
  [AppRoutes.HelpChatScreen]: takes<HelpChatParams | undefined>(),
  [AppRoutes.NeedHelpConsultOrder]: takes<HelpParams | undefined>(),
  [AppRoutes.NeedHelpPharmacyOrder]: takes<HelpParams | undefined>(),
  [AppRoutes.NeedHelpDiagnosticsOrder]: takes<HelpParams | undefined>(),
};

/**
 * Merges these parameters into the app-wide RouteParams. It serves the type checker alone and
 * leaves nothing at run time.
 */
declare module '@/common/navigation' {
  interface RouteParams extends Declared<typeof routes> {}
}

/**
 * The import stands in a function, so ./screens is loaded when that is called and not along with
 * the routes.
 */
export const helpRoutes = screensOf(routes, () => import('./screens'));
