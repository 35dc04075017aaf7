import { useState } from 'react';
import type { Entry } from './model';

/** Callers know an attached prescription by either of its numbers. */
const stands = ({ record }: Entry, id: string) => record.id === id || record.lumyxPrescriptionFileId === id;

/** What is chosen: what the caller has attached already, and what the user has changed of that. */
export function useTicks(entries: Entry[], attached: readonly string[]) {
  const [changed, setChanged] = useState<ReadonlySet<string>>(new Set());
  const isAttached = (entry: Entry) => attached.some((id) => stands(entry, id));
  const isTicked = (entry: Entry) => changed.has(entry.key) !== isAttached(entry);
  const ticked = entries.filter(isTicked);
  const isElsewhere = (id: string) => !entries.some((entry) => stands(entry, id));

  return {
    ticked,
    isTicked,
    isAnyTicked: ticked.length > 0 || attached.some(isElsewhere),
    toggle: ({ key }: Entry) =>
      setChanged((now) => new Set(now.has(key) ? [...now].filter((one) => one !== key) : [...now, key])),
  };
}

export type Ticks = ReturnType<typeof useTicks>;
