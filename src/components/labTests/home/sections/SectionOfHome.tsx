/*
 * Chooses how one section of the home is drawn. Recommendations are tried first, then the kind of
 * the section, and whatever matches no kind becomes a strip of tests or packages. Banners and
 * recommendations are taken from the offer, while grids and strips read the section itself.
 */
import { useWindowDimensions } from 'react-native';
import { renderBannerShimmer } from '@/components/ui/shimmer/labTests';
import { diagnosticCategoryTitle } from '@/config/strings/labTests';
import { AUTO_SCROLL_INTERVAL, imgHeight } from '@/config/tables/layout';
import { isForRecommendations } from '../../recommended/model';
import { Recommendations } from '../../recommended/Recommendations';
import { useTestsHome } from '../useTestsHome';
import { BannerSlider } from './BannerSlider';
import { CategoryGrid, CategoryRow } from './Categories';
import { kindOf } from './model';
import { TestStrip } from './TestStrip';
import type { Section } from './types';
import { useBannerTap } from './useBannerTap';
import type { Offer } from './useOffer';

/** A section of the lab-test home, by its kind. */
export function SectionOfHome({ section, offer }: { section: Section; offer: Offer }) {
  const { cityId } = useTestsHome();
  const { recommendations } = offer;
  // This comes before the kind is looked at, so recommendations replace the section's own tests.
  // With none to show, the section falls through and is drawn by its kind.
  if (recommendations.length && isForRecommendations(section))
    return <Recommendations items={recommendations} cityId={cityId} isMember={offer.isMember} />;
  // `kindOf` gives lower case, or an empty string without a type, so just lower-case constants can
  // match.
  const kind = kindOf(section);
  if (kind === diagnosticCategoryTitle.banner) return <Banners offer={offer} />;
  if (kind === diagnosticCategoryTitle.categoryGrid) return <CategoryRow section={section} />;
  if (kind === diagnosticCategoryTitle.category) return <CategoryGrid section={section} />;
  return <TestStrip section={section} offer={offer} />;
}

/**
 * The section merely marks the place: two banner sections would show the same banners.
 */
function Banners({ offer: { banners, areBannersLoading } }: { offer: Offer }) {
  const { width } = useWindowDimensions();
  const open = useBannerTap();
  // The hooks stand above this return because they must run in the same order on each render.
  if (areBannersLoading) return renderBannerShimmer();
  return (
    banners.length > 0 && (
      <BannerSlider
        data={banners}
        imgHeight={imgHeight}
        carouselWidth={width}
        scrollInterval={AUTO_SCROLL_INTERVAL}
        handleOnPress={open}
      />
    )
  );
}
