/*
 * Opens web pages inside the application, each in the web view screen that suits it. An address
 * that comes whole from a link's identifier passes through `pageOf`, and a refused one leaves the
 * user where they are. Symptom checker and deal addresses are instead built on configured ones,
 * with the link adding only a query or a deal id.
 */
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { isVOZPage } from '@/config/tables/webPages';
import { CommonBugFender } from '@/platform/logging';
import { isOwnHost, mayOpenAddress } from '@/helpers/ownHosts';
import type { LinkTarget } from '@/helpers/ports';
import { leadHome, openLinkedRoute, stayHere } from '../openLinkedRoute';
import type { Openers } from './opener';

/** The address in a link, when the application may open it. */
function pageOf(id = '') {
  // An address that already shows "://" is left alone, because decoding it again would change
  // escapes that belong to it. Malformed escapes make `decodeURIComponent` throw, which
  // `pushTheView` catches.
  const address = id.includes('://') ? id : decodeURIComponent(id);
  if (mayOpenAddress(address)) return new URL(address).href;
  // What stands behind the host may be a secret.
  const host = /^[^/]*\/\/[^/?#]*/.exec(address)?.[0] ?? 'no web page';
  void CommonBugFender('Deeplink_address', new Error(`A link leads to ${host}`));
  return undefined;
}

function openProgramme({ id, movedFrom }: LinkTarget, params: object) {
  const covidUrl = pageOf(id);
  if (covidUrl) openLinkedRoute(AppRoutes.WelvioWebView, { covidUrl, ...params }, movedFrom);
  else stayHere();
}

/** The symptom checker, with what the link tells it. */
function openSymptomPage(address: string, id?: string) {
  const page = new URL(address);
  // The identifier is query text and may hold several pairs. "b=2" added to "?a=1" gives
  // "?a=1&b=2"; without an earlier query it gives "?b=2".
  if (id) page.search += `${page.search ? '&' : ''}${id}`;
  openLinkedRoute(AppRoutes.CommonWebView, { url: page.href, hideHeader: true });
}

const dealAddress = (dealId = '') => AppConfig.DEAL_PAGE_URL + encodeURIComponent(dealId);

export const webPageOpeners: Openers = {
  webview({ id, movedFrom }) {
    const url = pageOf(id);
    if (!url) return stayHere();
    // The host is checked as well as the path, since "/deal/" may occur in an address of any site.
    const isDeal = isOwnHost(url) && (isVOZPage(url) || url.includes('/deal/'));
    openLinkedRoute(isDeal ? AppRoutes.DealPageWebView : AppRoutes.CommonWebView, { url }, movedFrom);
  },

  /** A screen by its name, with what `pagesByName` has found for it. */
  page: ({ id, params }) => openLinkedRoute(id as typeof AppRoutes.MyAccount, params as undefined),

  DealPageWebView({ params, urlParams, dealId, movedFrom }) {
    // An address in `params` wins over one in `urlParams`.
    const given = params?.url ?? (urlParams as { url?: string } | undefined)?.url;
    const isCampaign = typeof given === 'string' && isOwnHost(given) && isVOZPage(given);
    // Either a campaign page or a deal id is enough. With both, the campaign address opens and the
    // deal id still goes along.
    if (!isCampaign && !dealId) return stayHere();
    openLinkedRoute(
      AppRoutes.DealPageWebView,
      { url: isCampaign ? given : dealAddress(dealId), dealId, 'redirect src': 'Direct Landing' },
      movedFrom,
    );
  },

  welvio: (link) => openProgramme(link, { goBackCallback: () => leadHome() }),
  Radiology: (link) => openProgramme(link, { source: 'radiology' }),
  AskVelora: ({ id }) => openSymptomPage(AppConfig.Configuration.SYMPTOM_CHECKER, id),
  AskVeloraSummary: ({ id }) => openSymptomPage(AppConfig.Configuration.SYMPTOM_CHECKER_SUMMARY, id),
};
