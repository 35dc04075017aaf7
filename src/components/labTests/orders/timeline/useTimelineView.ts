/*
 * Holds the open rows, the open state of the tests and the scrolling to the latest step. Layout
 * reports its position through placeLatest, which scrolls there as long as following is on.
 */
import { useRef, useState, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

/** What of the timeline is open. It keeps the latest status in sight until the user opens something. */
export function useTimelineView() {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // Kept in refs, so that a new position or the end of following does not cause another render.
  const isFollowing = useRef(true);
  const latest = useRef(0);
  const [openRows, setOpenRows] = useState<readonly number[]>([]);
  const [areTestsOpen, setAreTestsOpen] = useState(false);

  function follow() {
    if (isFollowing.current) scroller.current?.scrollTo({ y: latest.current, animated: true });
  }

  return {
    scroller,
    openRows,
    areTestsOpen,
    toggleTests: () => setAreTestsOpen(!areTestsOpen),
    toggleRow(position: number) {
      // Without this, the layout change from the opened row could scroll it away.
      isFollowing.current = false;
      setOpenRows((open) =>
        open.includes(position) ? open.filter((one) => one !== position) : [...open, position],
      );
    },
    placeLatest(y: number) {
      latest.current = y;
      follow();
    },
    followAgain() {
      isFollowing.current = true;
      follow();
    },
  };
}

export type TimelineView = ReturnType<typeof useTimelineView>;
