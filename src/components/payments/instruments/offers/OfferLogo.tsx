/*
 * Loads a sponsor's PNG logo by its name into a square box, which keeps its size without a
 * sponsor.
 */
import CachedImage from '@/components/ui/CachedImage';
import { AppConfig } from '@/config/AppConfig';

type OfferLogoProps = { sponsor?: string | null; size: number };

export const OfferLogo = ({ sponsor, size }: OfferLogoProps) => (
  <CachedImage
    source={{ uri: sponsor ? `${AppConfig.Configuration.offerIconBaseUrl}${sponsor}.png` : '' }}
    resizeMode="contain"
    style={{ width: size, height: size }}
  />
);
