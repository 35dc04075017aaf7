import { useEffect, useEffectEvent, useState } from 'react';
import { onNews } from '@/common/news';
import { today, type Day } from '@/helpers/days';
import { useClient } from '@/graphql/client/context';
import { getNetStatus } from '@/helpers/netStatus';
import { useNewestWins } from '@/helpers/newestWins';
import { dayOfSlot, findNextSlot, loadDay, type DayCounts, type SlotSource } from './freeSlots';

export type FreeSlots = {
  status: 'loading' | 'ready' | 'offline' | 'failed';
  /** The doctor's next free time; empty when there is none. */
  next: string;
  /** The day that is looked at. */
  day: Day;
  /** The free times of that day; absent until they are loaded. */
  slots?: readonly string[];
  counts: DayCounts;
};

export type SlotRequest = 'next' | 'online' | 'visit';
type Report = (request: SlotRequest, error: unknown) => void;

const unopened = (): FreeSlots => ({ status: 'loading', next: '', day: today(), counts: new Map() });

/**
 * The free times of a doctor, a day at a time, beginning with the day of the next one. Whatever is asked for
 * last is what shows: answers that come later than newer questions are dropped. What an earlier answer told of the
 * other days stays, unlike with `useLoad`.
 */
export function useFreeSlots(report: Report, first?: SlotSource) {
  const client = useClient();
  const loads = useNewestWins();
  const [free, setFree] = useState(unopened);
  const [asked, setAsked] = useState<{ source: SlotSource; day?: Day } | undefined>(
    first && { source: first },
  );

  /** What nobody has asked for is quiet when it fails. */
  async function find(source: SlotSource, chosenDay?: Day, isQuiet = false): Promise<Partial<FreeSlots>> {
    if (!(await getNetStatus())) return { status: isQuiet ? 'failed' : 'offline' };
    const found: Partial<FreeSlots> = {};
    /** A calendar of visits begins with today where the next free time cannot be found. */
    const hasToday = first && source.mode === 'PHYSICAL';
    let request: SlotRequest = 'next';
    try {
      if (!chosenDay) {
        found.next = await findNextSlot(client, source).catch((error: unknown) => {
          if (!hasToday) throw error;
          if (!isQuiet) report(request, error);
          return '';
        });
        // Nothing is left: not even the times that were free before.
        if (!found.next && !hasToday) return { ...found, status: 'ready', slots: undefined };
        found.day = found.next ? dayOfSlot(found.next) : today();
      }
      request = source.mode === 'ONLINE' ? 'online' : 'visit';
      const { slots, counts } = await loadDay(client, source, chosenDay ?? found.day ?? today());
      return { ...found, status: 'ready', slots, counts: new Map(counts) };
    } catch (error) {
      if (!isQuiet) report(request, error);
      return { ...found, status: 'failed' };
    }
  }

  const run = (source: SlotSource, day?: Day, isQuiet?: boolean) =>
    loads.run(() => find(source, day, isQuiet), {
      onAnswer: (found) =>
        setFree((before) => ({
          ...before,
          ...found,
          // An answer tells of its day and those after it.
          counts: new Map([...before.counts, ...(found.counts ?? [])]),
        })),
    });

  function load(source: SlotSource, day?: Day, isQuiet?: boolean) {
    setAsked({ source, day });
    setFree((before) => (day ? { ...before, status: 'loading', day, slots: undefined } : unopened()));
    run(source, day, isQuiet);
  }

  const start = useEffectEvent(() => first && run(first));
  useEffect(() => void start(), []);

  const catchUp = useEffectEvent(() => {
    const hasFailed = free.status === 'failed' || free.status === 'offline';
    if (asked && hasFailed) load(asked.source, asked.day, true);
  });
  // The connection may be back.
  useEffect(() => onNews(() => catchUp()), []);

  return {
    ...free,
    /** Begins with the next free time. */
    open: (source: SlotSource) => load(source),
    chooseDay: (day: Day) => asked && load(asked.source, day),
    /** Asks for the same again; what is known stays meanwhile. */
    refresh: () => {
      if (!asked) return;
      setFree((before) => ({ ...before, status: 'loading' }));
      run(asked.source, asked.day);
    },
    hideOffline: () => setFree((before) => ({ ...before, status: 'failed' })),
  };
}
