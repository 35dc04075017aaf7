/*
 * Holds the state and decisions of the deal page. The address is signed for the user, and each
 * link the web view wants to follow is either allowed or resolved and opened as a screen of the
 * application. The last address the page reported is kept in a ref, which both the link check and
 * the end of a campaign depend on. The hook also reports views, handles going back and picks the
 * cart.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useCarts } from '@/providers/carts';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { isVOZPage } from '@/config/tables/webPages';
import { isAttributionLink } from '@/helpers/links';
import { isIos } from '@/platform/logging';
import { isOwnHost, mayOpenAddress } from '@/helpers/ownHosts';
import { ports } from '@/helpers/ports';
import type { PageState } from '@/platform/webPage';
import type { HomeNavigation } from '@/components/shared/homePages/types';
import { cartOpened, dealViewed } from './events';
import { useSignedInAddress } from './useSignedInAddress';

export type DealPageParams = {
  url?: string;
  dealId?: string;
  /** Where the page was opened from. */
  'redirect src'?: string;
  /** Going back leads to the screen that opened the page, not to the tab bar. */
  isGoBack?: boolean;
};

/** A partner's campaign on one of our own sites, which opens its links itself. */
const isCampaign = (address?: string) => isOwnHost(address) && isVOZPage(address);
/**
 * Both parts are needed: an attribution link, and this exact text in it. An address ending in
 * "/x1/?pid=VOZ_successpage" on that host qualifies.
 */
const endsCampaign = (address: string) =>
  isAttributionLink(address) && address.includes('/?pid=VOZ_successpage');

export function useDealPage({ url, dealId, isGoBack, ...params }: DealPageParams) {
  const navigation = useNavigation<HomeNavigation>();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const address = useSignedInAddress(url);
  const carts = useCarts();
  // The address last reported by the page, undefined before the first report. A ref is enough,
  // since nothing drawn depends on it.
  const shown = useRef<string>(undefined);
  const [isLoading, setIsLoading] = useState(true);

  // Reads the source as it is when the effect runs, without making a change of source send the
  // event again.
  const reportView = useEffectEvent((id: string) => dealViewed(id, params['redirect src']));
  // One report for each deal id, and none for a page without one, such as a campaign opened by
  // address alone.
  useEffect(() => {
    if (dealId) reportView(dealId);
  }, [dealId]);

  // Serves the back press as well as a failed load. Without a screen to go back to, even isGoBack
  // ends at the tab bar.
  function leave() {
    if (isGoBack && navigation.canGoBack()) navigation.goBack();
    else navigation.navigate(AppRoutes.TabBar);
  }
  useBackPress(useIsFocused(), leave);

  // A link that cannot be resolved does nothing; mayOpen has still kept it out of the page.
  function openInApplication(next: string) {
    const link = ports.linkRouter?.handleOpenURL(next);
    if (!link) return;
    ports.linkRouter?.pushTheView({
      routeName: link.routeName,
      id: link.id,
      isCall: link.isCall,
      mediaSource: link.mediaSource,
      isOrvanaMember: false,
      isOrvanaMembershipExpired: false,
      dealId: link.dealId || dealId,
      movedFrom: 'Deal',
    });
  }

  /** Links of a deal lead into the application; other deals open in the page. */
  function mayOpen(next: string) {
    // Must come first: the page's own address would otherwise go to the resolver and might be
    // opened as a screen.
    if (next === address) return true;
    // The user's token may hold any letters. On iPhones only campaigns named in small ones keep their links.
    const [page = ''] = (shown.current ?? address ?? '').split('utm_token=');
    // Cutting at "utm_token=" matters here: "/deal/5?utm_token=avozb" is judged as "/deal/5?" and
    // is no campaign.
    if (isIos() && isOwnHost(page) && page.includes('voz')) return true;
    const route = ports.linkRouter?.handleOpenURL(next)?.routeName;
    // On iPhones a link that resolves to ConsultRoom stays in the page too; elsewhere it is handed
    // over.
    if (route === 'DealPageWebView' || (isIos() && route === 'ConsultRoom')) return true;
    openInApplication(next);
    return false;
  }

  return {
    address,
    patient,
    isLoading,
    mayOpenPage: mayOpenAddress(url),
    isCampaign: isCampaign(url),
    leave,
    mayOpen,

    move(state: PageState) {
      // Compared before the ref is overwritten below. The campaign test needs the previous
      // address, and a repeated report of the success address must not open the application twice.
      const isNew = shown.current !== state.address;
      if (isNew && isIos() && isCampaign(shown.current) && endsCampaign(state.address))
        openInApplication(state.address);
      shown.current = state.address;
      // Loading is never set back to true, so the spinner covers the first load and not later
      // moves within the page.
      if (!state.isLoading) setIsLoading(false);
    },

    openCart() {
      cartOpened(patient, family, dealId);
      // The carts choose the route by their contents; AddPatients is the one used when there are
      // only lab tests.
      navigation.navigate(carts.routeTo(AppRoutes.AddPatients));
    },
  };
}
