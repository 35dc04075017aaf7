import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Carousel } from 'react-native-reanimated-carousel';
import { getOfferCarouselForRegisteration } from '@/api/content';
import { CachedImage } from '@/components/ui/CachedImage';

const HEIGHT = 70;
const SHOWN_FOR = 3000;

async function loadImages() {
  const { data } = (await getOfferCarouselForRegisteration()).data;
  return Object.values(data ?? {}).flatMap((offer) => offer?.image || []);
}

/** What a registration brings. Without its pictures it takes no room. */
export function OfferCarousel() {
  const { width } = useWindowDimensions();
  const [images, setImages] = useState<string[]>([]);
  useEffect(() => {
    loadImages().then(setImages, () => {});
  }, []);

  if (!images.length) return null;
  const size = { width: width - 70, height: HEIGHT };
  return (
    <Carousel
      data={images}
      autoplay={images.length > 1}
      autoplayInterval={SHOWN_FOR}
      loop={images.length > 1}
      style={[size, { alignSelf: 'center' }]}
      renderItem={({ item }) => <CachedImage source={{ uri: item }} resizeMode="contain" style={size} />}
    />
  );
}
