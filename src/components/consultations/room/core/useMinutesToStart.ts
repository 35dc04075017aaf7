import { useEffect } from 'react';
import { minutesTo, untilNextMinute } from './store';
import type { Room } from './types';

/** From then on nothing in the room changes by the clock. */
const LAST = -15;
/** A room may be open for days, and long timers fire at once. */
const LONGEST = 3_600_000;

/** Counts the minutes to the appointment, and those that it is late. */
export function useMinutesToStart({ appointment, send }: Room) {
  const time = appointment.appointmentDateTime;
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const count = () => {
      const minutesToStart = minutesTo(time);
      send({ type: 'changed', to: { minutesToStart } });
      if (minutesToStart > LAST) timer = setTimeout(count, Math.min(untilNextMinute(time), LONGEST));
    };
    count();
    return () => clearTimeout(timer);
  }, [time, send]);
}
