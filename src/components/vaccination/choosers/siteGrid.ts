import dayjs, { type Dayjs } from 'dayjs';
import type { Site } from './records';

const DAYS = 31;

/** "FILLED": a session that is booked out. "NA": none. */
type Cell = 'free' | 'FILLED' | 'NA';

export type Day = {
  /** The day as the back end writes it. */
  date: string;
  day: number;
  month: string;
  /** One for each site, in the order of the sites. */
  cells: Cell[];
};

function cellOf({ session_dates }: Site, date: string): Cell {
  const sessions = session_dates?.filter((session) => session.date === date) ?? [];
  if (!sessions.length) return 'NA';
  return sessions.some(({ available }) => available !== false) ? 'free' : 'FILLED';
}

/** Today and the thirty days that follow. */
export const gridOf = (sites: readonly Site[], today: Dayjs = dayjs()): Day[] =>
  Array.from({ length: DAYS }, (_, ahead) => {
    const day = today.add(ahead, 'day');
    const date = day.format('YYYY-MM-DD');
    return {
      date,
      day: day.date(),
      month: day.format('MMM'),
      cells: sites.map((site) => cellOf(site, date)),
    };
  });

/** Where in the grid a choice is. */
export type Place = { day: number; site: number };
/** The site's id, and the day as the back end writes it. */
export type Chosen = { id: string; date: string };

/** The earliest day on which any site is free, and the first such site. */
export function firstFree(grid: readonly Day[]): Place | undefined {
  const day = grid.findIndex(({ cells }) => cells.includes('free'));
  return day < 0 ? undefined : { day, site: grid[day]!.cells.indexOf('free') };
}

/** Where a site and a day are, while they can be booked. */
export function placeOf(
  grid: readonly Day[],
  sites: readonly Site[],
  { id, date }: Chosen,
): Place | undefined {
  const day = grid.findIndex((one) => one.date === date);
  const site = sites.findIndex((one) => one.id === id);
  return grid[day]?.cells[site] === 'free' ? { day, site } : undefined;
}

export const addressOf = ({ street_line1, street_line2, street_line3 }: Omit<Site, 'id' | 'name'>) =>
  [street_line1, street_line2, street_line3].map((line) => `${line ?? ''} `).join('');
