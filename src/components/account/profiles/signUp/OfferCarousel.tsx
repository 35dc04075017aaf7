/*
 * Fetches the offers for new users and shows their pictures in a carousel, each for 3000
 * milliseconds, in a width 70 less than the window's.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { getOfferCarouselForRegisteration } from '@/api/content';
import { CachedImage } from '@/components/ui/CachedImage';
import { PageCarousel } from '@/components/ui/PageCarousel';
import { useLoad } from '@/helpers/useLoad';

const HEIGHT = 70;
const SHOWN_FOR = 3000;

async function loadImages() {
  const { data } = (await getOfferCarouselForRegisteration()).data;
  // An offer without a picture adds nothing, because `flatMap` flattens [] away: { a: { image: 'x'
  // }, b: {} } gives ['x']. Missing data gives [], and so no carousel.
  return Object.values(data ?? {}).flatMap((offer) => offer?.image || []);
}

/** Pictures of what a new user gets. Takes no room when there are none. */
export function OfferCarousel() {
  const width = useWindowDimensions().width - 70;
  const { answer: images } = useLoad('SignUp_offers', loadImages);
  if (!images?.length) return null;
  return (
    <PageCarousel
      data={images}
      name="Offers"
      width={width}
      interval={SHOWN_FOR}
      style={styles.row}
      renderItem={(uri) => (
        <CachedImage source={{ uri }} resizeMode="contain" style={{ width, height: HEIGHT }} />
      )}
    />
  );
}

const styles = StyleSheet.create({ row: { alignSelf: 'center' } });
