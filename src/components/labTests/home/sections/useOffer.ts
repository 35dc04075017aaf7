import { useConfiguration } from '@/config/useConfiguration';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { featuredIn } from '../../recommended/model';
import { useRecommendations } from '../../recommended/useRecommendations';
import { useReportMessage } from '../../recommended/useReportMessage';
import type { TestsHome } from '../types';
import { useBanners } from './useBanners';
import { useSections } from './useSections';

/** What the lab-test home offers in the city that counts. It lives with the screen: the page is drawn in front only. */
export function useOffer(home: TestsHome) {
  const { paysMemberPrices } = useDiagnosticsCart();
  const { loadMissingBanners, ...banners } = useBanners(home);
  const { loadSectionsAgain, ...sections } = useSections(home);
  const recommended = useRecommendations(home.cityId, sections.isLoading ? [] : sections.sections);
  const { topItemDetails } = useConfiguration().DIAGNOSTICS_HOME_TOP_ITEM_DETAILS;
  const featured = featuredIn(home.place, topItemDetails);
  const featuredReport = useReportMessage(featured?.itemId, home.cityId);

  function loadAgain() {
    if (home.place.kind === 'failed') home.checkPlaceAgain();
    loadMissingBanners();
    loadSectionsAgain();
  }
  useAgainOnNews(sections.haveSectionsFailed || sections.havePricesFailed, loadAgain);

  return {
    ...banners,
    ...sections,
    ...recommended,
    featured,
    featuredReport,
    /** Whoever has a membership plan in the cart gets the prices of members. */
    isMember: paysMemberPrices,
    loadAgain,
  };
}

export type Offer = ReturnType<typeof useOffer>;
