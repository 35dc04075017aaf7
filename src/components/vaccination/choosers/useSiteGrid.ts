import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { Site } from './records';
import { addressOf, firstFree, gridOf, type Day, type Place } from './siteGrid';

export const DAY_WIDTH = 53;
const STEP = 3;
const PAUSE = 2000;

export type SiteReports = {
  onSiteResourceIdSelected: (id: string) => void;
  onDateSelected: (date: string) => void;
  onHospitalSiteSelected: (name: string, address: string) => void;
};

/** The choice of a site and a day. The first free one is chosen from the start. */
export function useSiteGrid(sites: readonly Site[], reports: SiteReports) {
  const [grid] = useState(() => gridOf(sites));
  const [selected, setSelected] = useState(() => firstFree(grid));
  const days = useRef<FlatList<Day>>(null);
  const firstShown = useRef(0);

  function report({ day, site }: Place) {
    const chosen = sites[site]!;
    reports.onSiteResourceIdSelected(chosen.id);
    reports.onDateSelected(grid[day]!.date);
    reports.onHospitalSiteSelected(chosen.name ?? '', addressOf(chosen));
  }

  function scrollTo(day: number) {
    firstShown.current = Math.min(Math.max(day, 0), grid.length - 1);
    days.current?.scrollToOffset({ offset: firstShown.current * DAY_WIDTH, animated: true });
  }

  const begin = useEffectEvent(() => {
    if (!selected) return undefined;
    report(selected);
    return setTimeout(() => scrollTo(selected.day), PAUSE);
  });
  useEffect(() => {
    const timer = begin();
    return () => clearTimeout(timer);
  }, []);

  return {
    grid,
    selected,
    days,
    choose(place: Place) {
      setSelected(place);
      report(place);
    },
    showEarlier: () => scrollTo(firstShown.current - STEP),
    showLater: () => scrollTo(firstShown.current + STEP),
    /** The arrows go on from where the user has swiped to. */
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      firstShown.current = Math.round(nativeEvent.contentOffset.x / DAY_WIDTH);
    },
  };
}
