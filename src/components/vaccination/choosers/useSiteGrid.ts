import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatListRef } from '@/components/ui/FlatList';
import type { Site } from './records';
import { addressOf, firstFree, gridOf, placeOf, type Chosen, type Day, type Place } from './siteGrid';

export const DAY_WIDTH = 53;
const STEP = 3;
const PAUSE = 2000;

export type SiteReports = {
  onSiteResourceIdSelected: (id: string) => void;
  onDateSelected: (date: string) => void;
  onHospitalSiteSelected: (name: string, address: string) => void;
};

/** The choice of a site and a day. Without an earlier one the first that is free is chosen from the start. */
export function useSiteGrid(sites: readonly Site[], chosen: Chosen, reports: SiteReports) {
  const [grid] = useState(() => gridOf(sites));
  const [selected, setSelected] = useState(() => placeOf(grid, sites, chosen) ?? firstFree(grid));
  const days = useRef<FlatListRef<Day>>(null);
  /** The day that the arrows last led to, from which they go on. */
  const arrowDay = useRef(0);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** A user who looks at other days must not be taken back to the chosen one. */
  const stay = () => clearTimeout(waiting.current);

  function report({ day, site }: Place) {
    const { id, name, ...place } = sites[site]!;
    reports.onSiteResourceIdSelected(id);
    reports.onDateSelected(grid[day]!.date);
    reports.onHospitalSiteSelected(name ?? '', addressOf(place));
  }

  const scrollTo = (day: number) => days.current?.scrollToOffset({ offset: day * DAY_WIDTH, animated: true });
  function step(count: number) {
    stay();
    arrowDay.current = Math.min(Math.max(arrowDay.current + count, 0), grid.length - 1);
    scrollTo(arrowDay.current);
  }

  const begin = useEffectEvent(() => {
    if (!selected) return;
    report(selected);
    waiting.current = setTimeout(() => scrollTo(selected.day), PAUSE);
  });
  useEffect(() => {
    begin();
    return () => clearTimeout(waiting.current);
  }, []);

  return {
    grid,
    selected,
    days,
    choose(place: Place) {
      stay();
      setSelected(place);
      report(place);
    },
    showEarlier: () => step(-STEP),
    showLater: () => step(STEP),
  };
}
