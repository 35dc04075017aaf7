/*
 * Shows the operator's banners from the homepage answer in the store, and bridges the wait with a
 * picture kept on the device. `useFirstImage` reads that picture on mounting and replaces it with
 * the first one of each new answer. The carousel is loaded lazily, so the picture can also cover
 * the time its script takes.
 */
import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { bannerImageAddress } from '@/components/shared/plans/cards/banners/bannerImage';
import type { Banner } from '@/components/shared/plans/cards/banners/types';
import { CachedImage } from '@/components/ui/CachedImage';
import { banner_context } from '@/config/strings/codes';
import { Cache } from '@/helpers/cache';
import { storage } from '@/platform/storage';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';

/**
 * `lazy` expects a module with a default export, so the named one is handed over under that name.
 */
const CarouselBanners = lazy(() =>
  import('@/components/shared/plans/cards/banners/CarouselBanners').then((module) => ({
    default: module.CarouselBanners,
  })),
);

const FIRST_IMAGE = 'medicineCarouselBannersFirstImage';
const lastVisit = new Cache({
  namespace: 'medicineScrollBannerCache',
  policy: { maxEntries: 10 },
  backend: storage,
});

const SHOWN_FOR = 5000;

/** What the operator offers at the pharmacy, the membership above all. */
export function ScrollBanners() {
  const { width } = useWindowDimensions();
  const { medicineHomePageApiResponse, hasHomePageFailed } = useSelector(pharmacyHomepageSelector);
  const { GetAllGroupBannersOfUser: answer } = medicineHomePageApiResponse;
  // Only undefined means that no answer has come; an answer without banners counts as come.
  const hasCome = answer !== undefined;
  const banners = (answer?.response ?? []) as Banner[];
  // Undefined says "still waiting", while an empty string says "answered, but without a picture".
  // The hook treats the two differently.
  const { firstImage, isShown } = useFirstImage(hasCome ? (banners[0]?.banner ?? '') : undefined);
  // Without banners the place is kept only while all three hold: no answer yet, no failure, and a
  // picture from the last visit. The hook above must run before this return.
  if (!banners.length && (hasCome || hasHomePageFailed || !firstImage)) return null;

  return (
    <View style={!!firstImage && styles.room}>
      {!!firstImage && isShown && (
        <CachedImage
          source={{ uri: bannerImageAddress(firstImage, width - 10) }}
          resizeMode="cover"
          transition={50}
          style={[styles.placeholder, { width: width - 10 }]}
        />
      )}
      {banners.length > 0 && (
        <Suspense>
          <CarouselBanners
            banners={banners}
            from={banner_context.PHARMACY_HOME}
            source="Pharma"
            orvanaEventSource="Medicine Home page banners"
          />
        </Suspense>
      )}
    </View>
  );
}

/** The first picture of the last visit, shown until today's is there. `present` is undefined until then. */
function useFirstImage(present: string | undefined) {
  const [image, setImage] = useState('');
  const [isShown, setIsShown] = useState(true);
  // A failed read is swallowed and leaves the image empty, as on a first visit.
  useEffect(() => {
    lastVisit.get<string>(FIRST_IMAGE).then(
      (kept) => setImage(kept ?? ''),
      () => {},
    );
    const timer = setTimeout(() => setIsShown(false), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  // An empty string is stored as well, so a visit without banners clears the old picture for the
  // next one. A failed write is ignored.
  useEffect(() => {
    if (present !== undefined) void lastVisit.set(FIRST_IMAGE, present).catch(() => {});
  }, [present]);
  // `??` and not `||`, so that the empty string of an answer without banners still wins over the
  // kept picture, even if the read ends later.
  return { firstImage: present ?? image, isShown };
}

const styles = StyleSheet.create({
  room: { minHeight: 190 },
  placeholder: { position: 'absolute', top: 2, left: 5, height: 140, borderRadius: 6 },
});
