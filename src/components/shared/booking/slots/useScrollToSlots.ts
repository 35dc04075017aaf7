import { useEffect, useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';
import type { SlotPickerState } from './useSlotPicker';

const BELOW_CALENDAR = 400;

/** Shows the times of a day, or that it has none, as soon as that is known: it stands below the calendar. */
export function useScrollToSlots({ status, slots }: SlotPickerState, isWanted = true) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const isKnown = isWanted && status === 'ready' && slots !== undefined;
  useEffect(() => {
    if (isKnown) scroller.current?.scrollTo({ y: BELOW_CALENDAR, animated: true });
  }, [isKnown, slots]);
  return scroller;
}
