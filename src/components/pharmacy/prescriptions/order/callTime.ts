import { useEffect } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';

/** Minutes of the day; not a number for what is no time. */
function minutesOf(clock: string) {
  const [hours, minutes] = clock.split(':').map(Number);
  return hours! * 60 + minutes!;
}

/** By when the pharmacist calls whoever orders now. */
export function callTime(now = new Date()) {
  const hours = AppConfig.Configuration.SLA_CALLING_BUSINESS_HOURS;
  const minute = now.getHours() * 60 + now.getMinutes();
  const start = minutesOf(hours.start);
  if (minute >= start && minute < minutesOf(hours.end)) return `within ${hours.SLA_business_minutes} minutes`;
  return `by ${hours.SLA_non_business_hours_nearest} ${minute < start ? 'today' : 'tomorrow'}`;
}

/** The same for a screen. What the user has read there is what they are told once they have ordered. */
export function useCallTime() {
  const text = callTime();
  useEffect(() => {
    store.dispatch(pharmacyHomepageActions.setPrescriptionMessageCallTiming(text));
  }, [text]);
  return text;
}
