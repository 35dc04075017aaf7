import { useEffect, useRef, useState, type ComponentRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { getLoginCarouselBannerTexts } from '@/api/content';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { CommonBugFender } from '@/platform/logging';
import { generateTestID } from '@/helpers/testId';

const medicines: number = require('@/images/login/medicines.webp');
const tests: number = require('@/images/login/tests.webp');
const doctors: number = require('@/images/login/doctors.webp');

type Slide = { name: string; image: number; title: string };

const SHOWN_FOR = 3000;
/** How long the slides must lie still before the one at the end gives way to the first. */
const STILL = 150;

async function loadSlides(): Promise<Slide[]> {
  const { data } = (await getLoginCarouselBannerTexts()).data;
  return [
    { name: 'medicines', image: medicines, title: data?.pharma?.title ?? '' },
    { name: 'tests', image: tests, title: data?.diagnostic?.title ?? '' },
    { name: 'doctors', image: doctors, title: data?.consult?.title ?? '' },
  ];
}

/** What the application is for. Its texts come from the content service; without them it stays empty. */
export default function LoginCarousel() {
  const { width, height } = useWindowDimensions();
  const [slides, setSlides] = useState<Slide[]>([]);
  const [place, setPlace] = useState(0);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const still = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    loadSlides().then(setSlides, (error: unknown) => void CommonBugFender('GetBanners', error));
    return () => clearTimeout(still.current);
  }, []);

  // Each change of the slide, by hand or not, starts the time of the next one.
  useEffect(() => {
    if (!slides.length) return;
    const timer = setTimeout(
      () => scroller.current?.scrollTo({ x: (place + 1) * width, animated: true }),
      SHOWN_FOR,
    );
    return () => clearTimeout(timer);
  }, [slides, place, width]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const now = Math.round(nativeEvent.contentOffset.x / width);
    setPlace(now);
    clearTimeout(still.current);
    if (now < slides.length) return;
    still.current = setTimeout(() => {
      scroller.current?.scrollTo({ x: 0, animated: false });
      setPlace(0);
    }, STILL);
  };

  if (!slides.length) return null;
  const picture = { width: '100%', height: height * 0.25 } as const;
  return (
    <>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={follow}
        style={styles.scroller}
      >
        {slides.map((slide) => (
          <View key={slide.name} style={{ width }}>
            <CachedImage source={slide.image} resizeMode="contain" style={picture} />
            <Text {...generateTestID(slide.title)} style={styles.title}>
              {slide.title}
            </Text>
          </View>
        ))}
        {/* The first slide once more, so that the row goes round in one direction. */}
        <View style={{ width }} aria-hidden>
          <CachedImage source={slides[0]?.image} resizeMode="contain" style={picture} />
        </View>
      </ScrollView>
      <View style={styles.bars}>
        {slides.map((slide, at) => (
          <View key={slide.name} style={[styles.bar, at === place % slides.length && styles.activeBar]} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  title: {
    ...fonts.IBMPlexSansMedium(16),
    lineHeight: 22,
    marginTop: 12,
    paddingHorizontal: 32,
    textAlign: 'center',
    color: colors.LOGIN_BANNER_TEXT,
  },
  bars: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: 16 },
  bar: { width: 16, height: 4, borderRadius: 2, backgroundColor: colors.CAROUSEL_INACTIVE_DOT },
  activeBar: { width: 24, backgroundColor: colors.SKY_BLUE },
});
