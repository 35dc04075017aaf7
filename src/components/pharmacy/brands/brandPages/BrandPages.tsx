import { useRoute, type RouteProp } from '@react-navigation/native';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { BrandPage } from '@/api/contentTypes';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { MedicineListing } from '../../listing/MedicineListing';
import { MedicineSearchListing } from '../../listing/MedicineSearchListing';
import { MedicineListingHeader } from '../../listing/toolbar/MedicineListingHeader';
import { BrandBanners } from './BrandBanners';
import { MENU_HEIGHT, MenuBar } from './MenuBar';
import { bannersOf, HOME, mainBannerOf, menuOf } from './model';
import { useBrandLinks, type BrandPagesParams } from './useBrandLinks';
import { usePictureRatios } from './usePictureRatios';
import { useRisingHead } from './useRisingHead';

/** The pages of one brand. */
export function BrandPages() {
  const { params } = useRoute<RouteProp<{ BrandPages: BrandPagesParams }>>();
  const [page] = params.brandData;
  return (
    <View style={viewStyles.container}>
      <MedicineListingHeader movedFrom="brandPages" navSrcForSearchSuccess="Brand Pages" />
      <View style={styles.page}>
        {/* A link may ask for another brand while one is open. */}
        {page && <Brand key={params.categoryName} page={page} />}
      </View>
    </View>
  );
}

function Brand({ page }: { page: BrandPage }) {
  const { params } = useRoute<RouteProp<{ BrandPages: BrandPagesParams }>>();
  const { width } = useWindowDimensions();
  const links = useBrandLinks();
  const mainBanner = mainBannerOf(page);
  const banners = bannersOf(page);
  const pictures = [...(mainBanner ? [mainBanner] : []), ...banners.map(({ picture }) => picture)];
  const { ratios, headers } = usePictureRatios(pictures);

  const ratio = ratios.get(mainBanner);
  const bannerHeight = ratio ? width / ratio : 0;
  const head = useRisingHead(bannerHeight);
  const hasBanners = banners.some(({ picture }) => ratios.get(picture));
  if (!hasBanners && pictures.some((picture) => !ratios.has(picture))) return <Spinner />;

  const entries = menuOf(page);
  const tab = entries[links.chosen]!.name;
  const room = <View style={{ height: bannerHeight + MENU_HEIGHT }} />;
  const embedding = { top: room, onScroll: head.onScroll };

  return (
    <>
      {tab === HOME && hasBanners ? (
        <ScrollView bounces={false} onScroll={head.onScroll} scrollEventThrottle={16}>
          {room}
          <BrandBanners banners={banners} ratios={ratios} headers={headers} onPress={links.pressBanner} />
        </ScrollView>
      ) : params.searchText ? (
        <MedicineSearchListing comingFromBrandPage={embedding} />
      ) : (
        <MedicineListing comingFromBrandPage={embedding} currentBrandPageTab={tab} />
      )}
      <Animated.View style={[styles.head, { transform: [{ translateY: head.translateY }] }]}>
        {bannerHeight > 0 && (
          <CachedImage
            source={{ uri: mainBanner, headers }}
            resizeMode="cover"
            style={[styles.banner, { height: bannerHeight }]}
          />
        )}
        <MenuBar
          entries={entries}
          chosen={links.chosen}
          onPress={(entry, index) => {
            links.press(entry, index);
            head.lower();
          }}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  head: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  banner: { width: '100%', pointerEvents: 'none' },
});
