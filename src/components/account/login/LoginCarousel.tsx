/*
 * Loads the texts of three slides and shows them as a carousel with a row of bars that marks the
 * current one. While useLoad is at work it draws FirstSlide, which has the same picture as the
 * first slide, so only the text appears to be added later. PageCarousel reports each turn through
 * onTurn, and the index kept from it picks the wide bar.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getLoginCarouselBannerTexts } from '@/api/content';
import { PageCarousel } from '@/components/ui/PageCarousel';
import { colors } from '@/components/ui/theme';
import { useLoad } from '@/helpers/useLoad';
import { FirstSlide, LoginSlide } from './LoginSlide';

const medicines: number = require('@/images/login/medicines.webp');
const tests: number = require('@/images/login/tests.webp');
const doctors: number = require('@/images/login/doctors.webp');

type Slide = { name: string; image: number; title: string };

const SHOWN_FOR = 3000;

async function loadSlides(): Promise<Slide[]> {
  // The body of the response wraps its content in a further data field. A missing title becomes an
  // empty string, so one absent text costs neither its slide nor the others.
  const { data } = (await getLoginCarouselBannerTexts()).data;
  return [
    { name: 'medicines', image: medicines, title: data?.pharma?.title ?? '' },
    { name: 'tests', image: tests, title: data?.diagnostic?.title ?? '' },
    { name: 'doctors', image: doctors, title: data?.consult?.title ?? '' },
  ];
}

/** What the application is for. Its texts come from the content service; without them it stays empty. */
export default function LoginCarousel() {
  const { width } = useWindowDimensions();
  const { state, answer: slides } = useLoad('GetBanners', loadSlides);
  // Index of the slide in view. With 1 here the second bar is 24 wide and the other two stay at
  // 16.
  const [shown, setShown] = useState(0);
  if (state === 'loading') return <FirstSlide />;
  // Reached when loading has ended without an answer; Login still keeps the height of the banner
  // area.
  if (!slides) return null;
  return (
    <>
      <PageCarousel
        data={slides}
        name="What Velorahub offers"
        width={width}
        interval={SHOWN_FOR}
        onTurn={setShown}
        renderItem={(slide) => <LoginSlide {...slide} />}
      />
      <View style={styles.bars}>
        {slides.map((slide, at) => (
          <View key={slide.name} style={[styles.bar, at === shown && styles.activeBar]} />
        ))}
      </View>
    </>
  );
}

/**
 * The bars add no height: 16 of margin above, 4 of their own and -20 below make 0. They land in
 * the 20 of bottom padding that Login gives its banners, so these numbers must change together.
 */
const styles = StyleSheet.create({
  // Drawn over room that the slides leave free, so that nothing moves when the bars come.
  bars: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: 16, marginBottom: -20 },
  bar: { width: 16, height: 4, borderRadius: 2, backgroundColor: colors.CAROUSEL_INACTIVE_DOT },
  activeBar: { width: 24, backgroundColor: colors.SKY_BLUE },
});
