import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useRecommendations } from '../../recommended/useRecommendations';
import type { TestsHome } from '../types';
import { useBanners } from './useBanners';
import { useSections } from './useSections';

/** What the lab-test home offers in the city that counts. It lives with the screen: the page is drawn in front only. */
export function useOffer(home: TestsHome) {
  const { paysMemberPrices } = useDiagnosticsCart();
  const { loadMissingBanners, ...banners } = useBanners(home);
  const { loadSectionsAgain, ...sections } = useSections(home);
  const recommended = useRecommendations(home.cityId, sections.isLoading ? [] : sections.sections);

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
    /** Whoever has a membership plan in the cart gets the prices of members. */
    isMember: paysMemberPrices,
    loadAgain,
  };
}

export type Offer = ReturnType<typeof useOffer>;
