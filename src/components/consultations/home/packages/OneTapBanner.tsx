/*
 * Shows the one-tap package as a banner that is an image, a video or a YouTube film, depending on
 * the file type of its address. A tap anywhere on it opens the package details with isOneTap set.
 * The two players are loaded lazily, so their code is fetched only when a banner needs it.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ConsultPackageSummary } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { CachedImage } from '@/components/ui/CachedImage';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { getFileTypeFromUrl } from '@/helpers/files';
import { generateTestID } from '@/helpers/testId';
import { youtubeIdOf } from './youtube';

// Few banners move.
const Video = lazy(() => import('@/platform/video').then((module) => ({ default: module.Video })));
const YouTube = lazy(() => import('@/platform/youtube').then((module) => ({ default: module.YouTube })));

/**
 * Shared by the YouTube player and the film style, which is also the fallback of Suspense, so the
 * banner does not change its height when the player arrives.
 */
const FILM_HEIGHT = 200;

/** The way to a doctor who is there at once. */
export function OneTapBanner({ oneTapPackage }: { oneTapPackage: ConsultPackageSummary }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { PackageIdentifier: planId, PackageName: name, PackMobileBanner: address = '' } = oneTapPackage;
  const picture = pictureOf(address);
  // The picture is worked out before anything is drawn, so an address of another kind leaves no
  // empty button behind.
  if (!picture) return null;
  return (
    <Touchable
      {...generateTestID('button-oneTapBanner')}
      accessibilityLabel={name || 'Talk to a doctor now'}
      opacity={0.7}
      onPress={() => navigation.navigate(AppRoutes.ConsultPackageDetail, { planId, isOneTap: true })}
      style={styles.banner}
    >
      {/* A tap is for the package, not for the player. */}
      <View style={styles.picture}>
        <Suspense fallback={<View style={styles.film} />}>{picture}</Suspense>
      </View>
    </Touchable>
  );
}

function pictureOf(address: string) {
  const kind = getFileTypeFromUrl(address);
  if (kind === 'image')
    return <CachedImage source={{ uri: address }} resizeMode="cover" style={styles.image} />;
  if (kind === 'video') return <Video url={address} autoPlay style={styles.film} />;
  // Becomes false for other file types and is falsy when the address has no id in it; the next
  // line turns both cases into null.
  const videoId = kind === 'youtubeVideo' && youtubeIdOf(address);
  return videoId ? <YouTube videoId={videoId} height={FILM_HEIGHT} autoPlay /> : null;
}

const styles = StyleSheet.create({
  banner: { overflow: 'hidden', marginHorizontal: 16, borderRadius: 5 },
  picture: { pointerEvents: 'none' },
  image: { width: '100%', height: 139 },
  film: { width: '100%', height: FILM_HEIGHT, backgroundColor: colors.BLACK_COLOR },
});
