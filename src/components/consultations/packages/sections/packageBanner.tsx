import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { colors } from '@/components/ui/theme';
import { getFileTypeFromUrl } from '@/helpers/files';
import { useStandsStill } from '@/platform/motion';
import { youtubeIdOf } from './youtube';

// The players are fetched with the first film: few banners are films.
const Video = lazy(() => import('@/platform/video').then((module) => ({ default: module.Video })));
const YouTube = lazy(() => import('@/platform/youtube').then((module) => ({ default: module.YouTube })));

const FILM_HEIGHT = 200;

/** The picture or the film that advertises a package; null where the address is of neither. */
export function packageBanner(address = '', height = 139) {
  const media = mediaOf(address, height);
  return media && <Suspense fallback={<View style={styles.film} />}>{media}</Suspense>;
}

function mediaOf(address: string, height: number) {
  const kind = getFileTypeFromUrl(address);
  if (kind === 'image')
    return (
      <CachedImage
        source={{ uri: address }}
        resizeMode="cover"
        // What a narrow phone has no room for is missing at the end, not at the beginning of the words.
        contentPosition="left"
        style={[styles.image, { height }]}
      />
    );
  const videoId = kind === 'youtubeVideo' ? youtubeIdOf(address) : undefined;
  return kind === 'video' || videoId ? <Film address={address} videoId={videoId} /> : null;
}

/** Starts by itself, unless the user wants no movement. */
function Film({ address, videoId }: { address: string; videoId?: string }) {
  const autoPlay = !useStandsStill();
  return videoId ? (
    <YouTube videoId={videoId} height={FILM_HEIGHT} autoPlay={autoPlay} />
  ) : (
    <Video url={address} autoPlay={autoPlay} style={styles.film} />
  );
}

const styles = StyleSheet.create({
  image: { alignSelf: 'center', width: '100%', borderRadius: 5 },
  film: { width: '100%', height: FILM_HEIGHT, backgroundColor: colors.BLACK_COLOR },
});
