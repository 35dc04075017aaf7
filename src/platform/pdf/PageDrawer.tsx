import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentOf } from './contentOf';
import { answerOrder, onOrders, openOrders, type PageOrder } from './pageOrders';
import PdfDom from './PdfDom';

/** Milliseconds after which the next page has its turn. */
const LIMIT = 20_000;

/** Draws the pages that stand as pictures on the screens: in one web view, since each costs as much as a browser. */
export function PageDrawer() {
  const [order] = useSyncExternalStore(onOrders, openOrders);
  return order ? <Drawing order={order} /> : null;
}

function Drawing({ order }: { order: PageOrder }) {
  const [work, setWork] = useState<{ order: PageOrder; url: string; turn: number }>();

  useEffect(() => {
    const timer = setTimeout(() => answerOrder(order), LIMIT);
    contentOf(order.url).then(
      (url) => setWork((last) => ({ order, url, turn: (last?.turn ?? 0) + 1 })),
      () => answerOrder(order),
    );
    return () => clearTimeout(timer);
  }, [order]);

  if (!work) return null;
  const { url, turn } = work;
  const { width, page } = work.order;
  return (
    <View aria-hidden style={styles.hidden}>
      <PdfDom
        url={url}
        width={width}
        page={page}
        turn={turn}
        // The answer for the last page may come when the next one has begun.
        onPicture={async (picture, of) => (of === turn ? answerOrder(work.order, picture) : undefined)}
        onFailed={async (of) => (of === turn ? answerOrder(work.order) : undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    opacity: 0,
    pointerEvents: 'none',
  },
});
