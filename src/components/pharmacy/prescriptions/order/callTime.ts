import { useEffect } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { useEachMinute } from '@/helpers/useEachMinute';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';

/** Minutes since midnight; NaN if the operator has set no time. */
function minutesOf(clock: string) {
  const [hours, minutes] = String(clock).split(':').map(Number);
  return hours! * 60 + minutes!;
}

/** When the pharmacist calls somebody who orders at `now`. */
export function callTime(now = new Date()) {
  const hours = AppConfig.Configuration.SLA_CALLING_BUSINESS_HOURS;
  const minute = now.getHours() * 60 + now.getMinutes();
  const start = minutesOf(hours.start);
  if (minute >= start && minute < minutesOf(hours.end)) return `within ${hours.SLA_business_minutes} minutes`;
  return `by ${hours.SLA_non_business_hours_nearest} ${minute < start ? 'today' : 'tomorrow'}`;
}

/** `callTime` for a screen. It is kept in the store, so that the message after the order says the same. */
export function useCallTime() {
  const text = useEachMinute(callTime);
  useEffect(() => {
    store.dispatch(pharmacyHomepageActions.setPrescriptionMessageCallTiming(text));
  }, [text]);
  return text;
}
