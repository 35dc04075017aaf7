import { CachedImage } from '@/components/ui/CachedImage';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type BrandBannersProps = {
  banners: readonly { picture: string; link: string }[];
  /** Width by height of each picture that could be loaded; the others are left out. */
  ratios: ReadonlyMap<string, number>;
  headers?: Record<string, string>;
  onPress: (link: string) => void;
};

/** What a brand has to offer, one picture below the other. */
export const BrandBanners = ({ banners, ratios, headers, onPress }: BrandBannersProps) =>
  banners.map(({ picture, link }, index) => {
    const ratio = ratios.get(picture);
    if (!ratio) return null;
    return (
      <Touchable
        key={index}
        {...generateTestID('button-otherBanner')}
        accessibilityLabel={`Offer ${index + 1} of ${banners.length}`}
        onPress={() => onPress(link)}
      >
        <CachedImage
          source={{ uri: picture, headers }}
          resizeMode="cover"
          style={{ width: '100%', aspectRatio: ratio }}
        />
      </Touchable>
    );
  });
