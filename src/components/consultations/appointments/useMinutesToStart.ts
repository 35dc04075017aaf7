import { useSyncExternalStore } from 'react';
import { timeDiffFromNow } from '@/helpers/dates';

const TICK = 1_000;

function onTick(tell: () => void) {
  const timer = setInterval(tell, TICK);
  return () => clearInterval(timer);
}

/** Whole minutes until an appointment begins, below zero once it should have; counted on while it shows. */
export function useMinutesToStart(time: string) {
  const read = () => timeDiffFromNow(time);
  return useSyncExternalStore(onTick, read, read);
}
