/*
 * Shows a sample prescription with a horizontal pager laid over it, one transparent page for each
 * step. The image stays in place while the pages with their `GuideStep` slide across. The scroll
 * offset is the single source for `current`: arrows and SKIP only scroll, and `onScroll` then
 * updates the state that drives the arrows, the dots and the foot.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CachedImage } from '@/components/ui/CachedImage';
import { Header } from '@/components/ui/Header';
import { WhiteArrowRight } from '@/components/ui/icons/WhiteArrowRight';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { GuideStep } from './GuideStep';
import { SAMPLE, steps } from './steps';

/** The height of what stands above and below the sample. */
const BARS = 175;
/**
 * The least height the sample is fitted into. On a lower window the page grows taller than the
 * screen, and the outer scroll view takes it up.
 */
const LOWEST = 360;
/** The part of it above the sample. */
const HEAD = 66;

/** Shows step by step what makes a prescription valid. */
export function SamplePrescription() {
  const navigation = useNavigation();
  const window = useWindowDimensions();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [current, setCurrent] = useState(0);
  const isLast = current === steps.length - 1;
  // In a window of 400 by 800 the room is 625 and the scale the smaller of 380 / 360 and 625 /
  // 440, about 1.06, so the width decides. At 400 by 500 the room would be 325, is raised to 360,
  // and the height decides with about 0.82.
  const room = Math.max(window.height - BARS, LOWEST);
  const scale = Math.min((window.width - 20) / SAMPLE.width, room / SAMPLE.height);
  // Used for the image and for the layer on each page, both centred; if the two differed, the
  // frames would no longer match the picture.
  const size = { width: SAMPLE.width * scale, height: SAMPLE.height * scale };
  // Aims at 40 percent of the window's height. `top` counts from the sample's container and not
  // from the window, so the part above is taken off: 0.4 * 800 - 66 = 254.
  const arrowPlace = { top: 0.4 * window.height - HEAD };

  // Does not set `current` itself. There is no check of the range, as the arrows and SKIP are
  // rendered only where a step lies in that direction.
  const turnBy = (count: number) =>
    scroller.current?.scrollTo({ x: (current + count) * window.width, animated: true });

  // Each page is as wide as the window, which the rounding in `onScroll` relies on: at a width of
  // 400, an offset of 190 still counts as step 0 and 210 as step 1. Pages other than the current
  // one stay mounted and are hidden from accessibility, or a screen reader would read out the
  // labels of several steps.
  return (
    <View style={[viewStyles.newContainer, styles.page]}>
      <Header title="SAMPLE PRESCRIPTION" leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View>
          <CachedImage
            source={require('@/images/pharmacy/sample_prescription.webp')}
            accessibilityLabel="A sample of a valid prescription"
            style={[styles.sample, size]}
          />
          <ScrollView
            ref={scroller}
            testID="guide"
            tabIndex={0}
            role="group"
            aria-label="What a valid prescription shows"
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={32}
            onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / window.width))}
            style={StyleSheet.absoluteFill}
          >
            {steps.map(({ instruction }, index) => (
              <View key={instruction} aria-hidden={index !== current} style={{ width: window.width }}>
                <View style={[styles.over, size]}>
                  <GuideStep index={index} scale={scale} />
                </View>
              </View>
            ))}
          </ScrollView>
          {current > 0 && (
            <Arrow name="Previous step" onPress={() => turnBy(-1)} style={[styles.left, arrowPlace]} />
          )}
          {!isLast && <Arrow name="Next step" onPress={() => turnBy(1)} style={[styles.right, arrowPlace]} />}
        </View>
        <View style={styles.foot}>
          {isLast ? (
            <Button title="OK, GOT IT!" onPress={() => navigation.goBack()} />
          ) : (
            <Touchable {...generateTestID('button-skip')} onPress={() => turnBy(1)} style={styles.skip}>
              <Text style={styles.skipText}>SKIP</Text>
            </Touchable>
          )}
          <View style={styles.dots}>
            {steps.map(({ instruction }, index) => (
              <View key={instruction} style={[styles.dot, index === current && styles.currentDot]} />
            ))}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

type ArrowProps = { name: string; onPress: () => void; style: StyleProp<ViewStyle> };

/**
 * There is one icon, pointing right; the `left` style turns the whole button by 180 degrees.
 * `name` serves both as the accessibility label and as part of the test id.
 */
const Arrow = ({ name, onPress, style }: ArrowProps) => (
  <Touchable
    {...generateTestID(`button-${name}`)}
    accessibilityLabel={name}
    onPress={onPress}
    style={[styles.arrow, style]}
  >
    <WhiteArrowRight />
  </Touchable>
);

/**
 * The row of dots has the height of the current dot, 13, so nothing shifts when the larger dot
 * moves on. A radius of 7 is more than half of either size, which keeps both round.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.DEFAULT_BACKGROUND_COLOR },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingTop: 10 },
  sample: { alignSelf: 'center' },
  over: { alignSelf: 'center' },
  arrow: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: 'rgba(52, 52, 52, 0.4)',
  },
  left: { left: 0, transform: [{ rotate: '180deg' }] },
  right: { right: 0 },
  foot: { gap: 14, alignItems: 'center', paddingTop: 14, paddingBottom: 24, paddingHorizontal: 20 },
  skip: { justifyContent: 'center', height: 50, paddingHorizontal: 24 },
  skipText: { ...fonts.IBMPlexSansBold(14), color: 'rgba(0, 0, 0, 0.6)' },
  dots: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 13 },
  dot: { width: 10, height: 10, borderRadius: 7, backgroundColor: colors.WHITE },
  currentDot: { width: 13, height: 13 },
});
