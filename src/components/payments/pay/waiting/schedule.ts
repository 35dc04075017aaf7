import { AppConfig } from '@/config/AppConfig';

export const USUAL_WAIT = 30;

type Seconds = number | string | null | undefined;

/** The configured wait where the back end names none; both may come as text. */
export const secondsToWait = (waitTime: Seconds) =>
  Number(waitTime) || Number(AppConfig.Configuration.Payment_Processing_Timer) || USUAL_WAIT;

/** Often at first, when most banks answer, and then every five seconds. */
const isCheckSecond = (total: number, left: number) =>
  (total - left < 10 && left % 3 === 0) || left % 5 === 0;

/** Whether to ask after `before` seconds were left and now `left` are: nobody counts while the phone sleeps. */
export function isCheckDue(total: number, before: number, left: number) {
  for (let second = before - 1; second >= left; second--) if (isCheckSecond(total, second)) return true;
  return false;
}
