/*
 * Shows prescriptions as pages of a horizontal scroller, each as wide as the window. The caller
 * owns the current place: arrows and turnTo merely scroll, the scroll events tell which page is
 * reached, and onTurn reports it. The place that comes back decides the arrows, the label and
 * which pages have content, namely the current one and its direct neighbours.
 */
import { useImperativeHandle, useRef, useState, type ComponentRef, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ArrowLeft } from '@/components/ui/icons/ArrowLeft';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { PreviewPicture } from '@/components/ui/PreviewPicture';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { target } from '@/platform/os';
import type { PrescriptionRow } from '../../cart/prescriptions/model';
import { RetriedPdf } from './RetriedPdf';

export type CarouselHandle = { turnTo: (place: number) => void };

type PrescriptionCarouselProps = {
  ref: Ref<CarouselHandle>;
  rows: PrescriptionRow[];
  /**
   * Counted from 0, while the spoken label counts from 1. Changing it does not scroll by itself;
   * turnTo does that.
   */
  place: number;
  onTurn: (place: number) => void;
};

/** Prescriptions large enough to be read, one at a time. */
export function PrescriptionCarousel({ ref, rows, place, onTurn }: PrescriptionCarouselProps) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const { width } = useWindowDimensions();
  // Stays 0 until the frame has been laid out, and until then the pages are empty, since their
  // content needs a definite height.
  const [height, setHeight] = useState(0);
  // Holds as long as each page is exactly one window wide: at 400, place 2 lies at 800. When the
  // content's size changes, as after a rotation, the jump without animation brings the current
  // page back.
  const goTo = (next: number, animated: boolean) => scroller.current?.scrollTo({ x: next * width, animated });
  // Without a dependency list the handle is renewed at each render, so turnTo uses the current
  // width.
  useImperativeHandle(ref, () => ({ turnTo: (next) => goTo(next, true) }));

  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.frame}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        // A keyboard turns the pages too.
        tabIndex={0}
        role="group"
        aria-label={`Prescription ${place + 1} of ${rows.length}`}
        scrollEventThrottle={32}
        onContentSizeChange={() => goTo(place, false)}
        onScroll={({ nativeEvent }) => {
          // The page changes at the halfway point: at a width of 400, an offset of 190 gives 0 and
          // 210 gives 1.
          const next = Math.round(nativeEvent.contentOffset.x / width);
          // Many events arrive during one turn, but those for the current place are dropped.
          // Scrolling past an end can give -1 or rows.length, where there is no row to turn to.
          if (next !== place && rows[next]) onTurn(next);
        }}
      >
        {rows.map((row, index) => (
          <View key={row.id} {...unheard(index !== place)} style={[styles.page, { width }]}>
            {height > 0 && Math.abs(index - place) <= 1 && <Page row={row} width={width} height={height} />}
          </View>
        ))}
      </ScrollView>
      {place > 0 && (
        <Touchable
          {...generateTestID('button-previous')}
          accessibilityLabel="Previous prescription"
          onPress={() => goTo(place - 1, true)}
          style={[styles.arrow, styles.left]}
        >
          <ArrowLeft />
        </Touchable>
      )}
      {place < rows.length - 1 && (
        <Touchable
          {...generateTestID('button-next')}
          accessibilityLabel="Next prescription"
          onPress={() => goTo(place + 1, true)}
          style={[styles.arrow, styles.right]}
        >
          <ArrowRight />
        </Touchable>
      )}
    </View>
  );
}

/** Hides the pages beside the shown one from screen readers and keyboards. */
const unheard = (isOutOfSight: boolean) => ({
  'aria-hidden': isOutOfSight,
  ...(target === 'web' && { inert: isOutOfSight }),
});

/**
 * A PDF without a url goes to PreviewPicture as well. The size is spread as props for the PDF and
 * serves as the style of the picture.
 */
const Page = ({ row, ...size }: { row: PrescriptionRow; width: number; height: number }) =>
  row.isPdf && row.url ? (
    <RetriedPdf url={row.url} {...size} />
  ) : (
    <PreviewPicture url={row.url} resizeMode="contain" style={size} />
  );

const styles = StyleSheet.create({
  frame: { flex: 1 },
  page: { alignItems: 'center', justifyContent: 'center' },
  arrow: { position: 'absolute', top: '45%', padding: 10, borderRadius: 22, backgroundColor: colors.WHITE },
  left: { left: 8 },
  right: { right: 8 },
});
