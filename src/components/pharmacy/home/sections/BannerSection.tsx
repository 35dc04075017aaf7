/*
 * Draws a strip of offer pictures as wide as the window, with dots over its lower edge. The
 * banners come from the store's homepage slice; the picture from `useFirstImage` is laid down
 * first, and the carousel is mounted over it after a delay. Whatever page the carousel passes to
 * `onTurn` is kept in `shown`, which drives both the marked dot and the position sent with a tap.
 * A tap posts its event first and then opens a listing or a product.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import type { PharmacyBanner } from '@/common/pharmacyTypes';
import { AppRoutes } from '@/common/routes';
import { CachedImage } from '@/components/ui/CachedImage';
import { PageCarousel } from '@/components/ui/PageCarousel';
import { Touchable } from '@/components/ui/Touchable';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { pictureHeaders } from '@/helpers/pharmacy/pictureHeaders';
import { generateTestID } from '@/helpers/testId';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { pictureOfWidth } from './pictureOfWidth';
import { useFirstImage } from './useFirstImage';

/**
 * Used for the section and for each picture, so the section keeps its room before the carousel is
 * mounted and what stands below does not jump.
 */
const HEIGHT = 175;
const SHOWN_FOR = 2000;
/** Until then the first picture of the last visit stands alone. */
const COMES_AFTER = 2000;

/** The pharmacy's offers at the top of its pages. */
export function BannerSection() {
  const navigation = useNavigation<Navigation>();
  const { width } = useWindowDimensions();
  const { medicineHomeBannerData: banners } = useSelector(pharmacyHomepageSelector);
  const firstImage = useFirstImage(banners);
  // Undefined until `pictureHeaders` resolves; the carousel's pictures are given no headers before
  // then.
  const [headers, setHeaders] = useState<Record<string, string>>();
  const [shown, setShown] = useState(0);
  const [hasCome, setHasCome] = useState(false);
  // `void` makes the effect return undefined, since React would take a returned value for a
  // cleanup function and a promise is not one.
  useEffect(() => void pictureHeaders().then(setHeaders), []);
  // The wait is counted from mounting, not from the arrival of the banners: banners that come
  // after 3 seconds go straight into the carousel, those that come after half a second show only
  // their dots until 2 seconds have passed.
  useEffect(() => {
    const timer = setTimeout(() => setHasCome(true), COMES_AFTER);
    return () => clearTimeout(timer);
  }, []);

  // The event is posted for a banner without a target too; such a tap leads nowhere.
  function open({ name, category_id, sku, ip_id, ip_section_name }: PharmacyBanner) {
    // `shown` counts from 0 and the event from 1, so a tap on the third page is sent as position
    // 3.
    postCleverTapEvent('Pharmacy Home Page Banner', {
      'Nav src': 'Special Offers',
      'Banner position': shown + 1,
      Name: name,
      'IP ID': ip_id,
      'IP section name': ip_section_name,
    });
    // The category wins if a banner has both a category and a sku. An empty name would leave the
    // listing without a title, hence 'Products'.
    if (category_id)
      navigation.navigate(AppRoutes.MedicineListing, { category_id, title: name || 'Products' });
    else if (sku) navigation.navigate(AppRoutes.ProductDetailPage, { sku, movedFrom: 'banner' });
  }

  return (
    <View style={styles.section}>
      {!!firstImage && (
        <CachedImage
          source={{ uri: pictureOfWidth(firstImage, width) }}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
      )}
      {banners.length > 0 && (
        <>
          {hasCome && (
            <PageCarousel
              data={banners}
              width={width}
              interval={SHOWN_FOR}
              onTurn={setShown}
              renderItem={(banner) => (
                <Touchable
                  {...generateTestID('button-banner')}
                  accessibilityLabel={
                    banner.name || `Offer ${banners.indexOf(banner) + 1} of ${banners.length}`
                  }
                  onPress={() => open(banner)}
                >
                  <CachedImage
                    source={{ uri: pictureOfWidth(banner.image ?? '', width), headers }}
                    resizeMode="stretch"
                    style={styles.picture}
                  />
                </Touchable>
              )}
            />
          )}
          <View style={styles.dots}>
            {banners.map((banner, index) => (
              <View key={index} style={[styles.dot, index === shown && styles.current]} />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The dots lie over the pictures, and `pointerEvents: 'none'` lets a touch on them reach the
 * banner beneath.
 */
const styles = StyleSheet.create({
  section: { height: HEIGHT, marginBottom: 10 },
  picture: { width: '100%', height: HEIGHT },
  dots: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 6,
    pointerEvents: 'none',
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#d8d8d8' },
  current: { backgroundColor: '#aaa' },
});
