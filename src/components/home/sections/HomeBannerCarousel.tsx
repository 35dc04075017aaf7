/*
 * Shows the banner area of home in one of two states. While home still waits for banners, it draws
 * the remembered first picture, or an empty area if there is none. Afterwards, or at once after a
 * successful purchase, it mounts the carousel, which gets the plan validity from the store and
 * reports the end of the greeting through home.endActivation.
 */
import { useRoute } from '@react-navigation/native';
import { lazy, Suspense } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { bannerImageAddress } from '@/components/shared/plans/cards/banners/bannerImage';
import { CachedImage } from '@/components/ui/CachedImage';
import { banner_context } from '@/config/strings/codes';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { useHomeEvents } from '@/components/shared/homePages/events';
import { useHome } from '../HomeContext';
import type { HomeRoute } from '@/components/shared/homePages/types';

/**
 * React.lazy expects a module with a default export, so the named one is wrapped as such. The
 * module is loaded on the first render that needs it.
 */
const CarouselBanners = lazy(() =>
  import('@/components/shared/plans/cards/banners/CarouselBanners').then((module) => ({
    default: module.CarouselBanners,
  })),
);

/** The operator's banners. Until they have loaded, the first banner of the last time shows. */
export function HomeBannerCarousel() {
  const home = useHome();
  const { postHomeBannerEvent } = useHomeEvents();
  const { orvanaPlanValidity } = useSelector(orvanaMembershipSelector);
  const paymentStatus = useRoute<HomeRoute>().params?.paymentStatus;
  const { width } = useWindowDimensions();
  const { bannerFirstImage: first, isBannerPlaceholderShown: isWaiting } = home;

  // Both are required: the activation flag in home and a route that reports the payment as a
  // success. The greeting comes from the carousel, so it must not wait behind the placeholder.
  const isGreeted = home.isActivated && paymentStatus === 'success';
  if (isWaiting && !isGreeted)
    return (
      <View style={styles.area}>
        {first?.banner && (
          <CachedImage
            source={{ uri: bannerImageAddress(first.banner, width) }}
            resizeMode="cover"
            transition={200}
            style={styles.image}
          />
        )}
      </View>
    );

  // Suspense has no fallback: the area stays empty while the carousel's code loads.
  return (
    <View style={styles.area}>
      <Suspense>
        <CarouselBanners
          from={banner_context.HOME}
          source={banner_context.HOME}
          orvanaEventSource="Landing Home Page banners"
          orvanaActivated={isGreeted}
          orvanaPlanValidity={orvanaPlanValidity}
          planActivationCallback={home.endActivation}
          postHomeBannerEvent={postHomeBannerEvent}
        />
      </Suspense>
    </View>
  );
}

/**
 * Both states use the fixed height of 200, so the sections below do not move when one replaces the
 * other.
 */
const styles = StyleSheet.create({
  area: { height: 200, marginTop: 8, justifyContent: 'center' },
  image: { height: 160, marginHorizontal: 16, borderRadius: 10 },
});
