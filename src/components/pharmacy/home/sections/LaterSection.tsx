/*
 * Picks the component for one section of the layout by its key and hands it the page's data it
 * needs. Keys with a design of their own are handled in the switch; any other goes to
 * `GenericSection`, which lets `contentOf` decide from the shape of the data whether products,
 * categories or deals are drawn.
 */
import type { CategoryTile } from '@/common/pharmacyTypes';
import { AskVelora } from '@/components/shared/homePages/doctors/AskVelora';
import { ReferralBanner } from '@/components/shared/referral/ReferralBanner';
import { HotSellers } from '../../productCards/hotSellers/HotSellers';
import { Categories } from '../../search/Categories';
import { BrandSection } from './BrandSection';
import { DealsOfTheDay } from './DealsOfTheDay';
import { Membership } from './Membership';
import { contentOf, type Section } from './model';
import { ScrollBanners } from './ScrollBanners';
import type { MedicineSectionsProps } from './types';
import { WhatsAppBanner } from './WhatsAppBanner';

/**
 * Stands in the place of a category id, as the recommended products come from the page's props and
 * not from a section with its own category.
 */
const RECOMMENDED = -1;

type LaterSectionProps = MedicineSectionsProps & { section: Section };

/** A section that may stand below the first screenful; its script is fetched later. */
export function LaterSection({ section, ...page }: LaterSectionProps) {
  // A missing name becomes an empty string, so the components below can count on a title of type
  // string.
  const { section_key: key, section_name: name = '' } = section;
  switch (key) {
    case 'ask_velora':
      return <AskVelora screenName="Medicine Screen" isHideFromConfig />;
    case 'orvana_membership':
      return <Membership isOrvanaMember={page.isOrvanaMember} />;
    case 'orvanaBanners':
      return <ScrollBanners />;
    case 'recommended_products':
      return <HotSellers title={name} products={page.recommendedProducts} categoryId={RECOMMENDED} />;
    case 'shop_by_brand':
      // The cast is not checked at run time; data that is missing or null is accepted by
      // `BrandSection`, which then draws nothing.
      return <BrandSection title={name} brandsData={page.medicinePageData?.[key] as CategoryTile[]} />;
    case 'whatsappRedirectionBanner':
      return <WhatsAppBanner setShowWhatsappRedirectionIcon={page.setShowWhatsappRedirectionIcon} />;
    case 'renderReferralBanner':
      return <ReferralBanner screenName="PharmacyHomepage" />;
    // A section without a key also lands here, and `GenericSection` then looks its content up
    // under the empty string.
    default:
      return <GenericSection section={section} {...page} />;
  }
}

/** A section that the operator has defined; the application has no design for its key. */
function GenericSection({ section, medicinePageData }: LaterSectionProps) {
  const { section_key: key = '', section_name: name = '' } = section;
  const content = contentOf(medicinePageData, key);
  if (content.kind === 'products')
    return <HotSellers title={name} products={content.products} categoryId={content.categoryId} />;
  if (content.kind === 'categories') return <Categories title={name} categories={content.categories} />;
  // Only deals are left at this point. A section with no usable content arrives as an empty list
  // of deals, for which `DealsOfTheDay` draws nothing.
  return <DealsOfTheDay title={name} deals={content.deals} />;
}
