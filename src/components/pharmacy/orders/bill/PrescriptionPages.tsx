/*
 * Shows prescriptions as full-width pages that can be swiped round in a circle. A copy of the last
 * page stands before the first and a copy of the first after the last; when the scroller rests on
 * a copy, it jumps without animation to the same prescription in its proper place. The caller owns
 * the index shown: swipes report it through onTurn, and turnTo scrolls to a page from outside.
 */
import { useEffect, useImperativeHandle, useRef, type ComponentRef, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PreviewPicture } from '@/components/ui/PreviewPicture';
import { RenderPdfDocument } from '@/components/ui/RenderPdfDocument';
import { ScrollView } from '@/components/ui/ScrollView';
import { isPdf } from './PrescriptionList';

export type PrescriptionPagesRef = { turnTo: (index: number) => void };

type PrescriptionPagesProps = {
  ref: Ref<PrescriptionPagesRef>;
  urls: string[];
  /**
   * An index into urls, not a place among the pages, which include the copies.
   */
  shown: number;
  onTurn: (index: number) => void;
};

/** How long the pages must lie still before a copy at an end gives way to its original. */
const STILL = 150;

/** The prescriptions, a page each. Beyond either end they begin again. */
export function PrescriptionPages({ ref, urls, shown, onTurn }: PrescriptionPagesProps) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const still = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { width, height } = useWindowDimensions();
  const size = { width: width - 20, height: height / 1.435 };
  const count = urls.length;
  const before = count > 1 ? 1 : 0;
  // Three prescriptions give [2, 0, 1, 2, 0], so index 0 stands at place 1. A single one gets no
  // copies. There must be at least one address, as the page at index 0 is drawn regardless.
  const pages = before ? [count - 1, ...urls.keys(), 0] : [0];

  const goTo = (index: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: (index + before) * width, animated });
  // Without a dependency list the handle is renewed after each render, so turnTo uses the current
  // width and count.
  useImperativeHandle(ref, () => ({ turnTo: (index) => goTo(index, true) }));
  // Stops a pending jump when the pages are unmounted.
  useEffect(() => () => clearTimeout(still.current), []);

  function follow(offset: number) {
    const place = Math.round(offset / width);
    // Past either end there is no page at this place, so the index stays as it was.
    const index = pages[place] ?? shown;
    if (index !== shown) onTurn(index);
    clearTimeout(still.current);
    // With three pages of width 400, an offset of 1600 is place 4, the copy of index 0. Its own
    // place is 1, so the scroller later jumps to 400. Each scroll event restarts the wait.
    if (place !== index + before) still.current = setTimeout(() => goTo(index, false), STILL);
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      onContentSizeChange={() => goTo(shown, false)}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      style={styles.row}
    >
      {pages.map((index, place) => (
        <View key={place} aria-hidden={place !== shown + before} style={[styles.page, { width }]}>
          {Math.abs(place - shown - before) <= 1 && <Page url={urls[index]!} {...size} />}
        </View>
      ))}
    </ScrollView>
  );
}

const Page = ({ url, ...size }: { url: string; width: number; height: number }) =>
  isPdf(url) ? (
    <RenderPdfDocument uri={url} {...size} />
  ) : (
    <PreviewPicture url={url} resizeMode="contain" style={size} />
  );

const styles = StyleSheet.create({ row: { flexGrow: 0 }, page: { alignItems: 'center' } });
