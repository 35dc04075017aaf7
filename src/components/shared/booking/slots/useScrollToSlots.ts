import { useEffect, useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';
import type { SlotPickerState } from './useSlotPicker';

const BELOW_CALENDAR = 400;

/** Shows the times of a day as soon as they are there: they stand below the calendar. */
export function useScrollToSlots({ status, slots }: SlotPickerState, isWanted = true) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const hasSlots = isWanted && status === 'ready' && Boolean(slots?.length);
  useEffect(() => {
    if (hasSlots) scroller.current?.scrollTo({ y: BELOW_CALENDAR, animated: true });
  }, [hasSlots, slots]);
  return scroller;
}
