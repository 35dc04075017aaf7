/*
 * Sets one timer for as long as the slots are kept, and when it runs out shows an alert whose only
 * way on leads off the payment page. A payment that has failed stops the timer; one that is
 * underway or waited for is looked at only when the time is up. Pressing OK and pressing outside
 * the alert do the same.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { DiagnosticHomePageSource } from '@/helpers/analytics/names/sources';
import { goTo } from '@/helpers/goTo';
import type { TimeOut } from '../page/useLabTestSettings';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';

const MINUTE = 60_000;

/** Lab tests keep their slots for some minutes only. A payment that was tried tells its own end. */
export function useTimeOut({ hasFailed, wait }: Payment, attempts: Attempts, timeOut: TimeOut | undefined) {
  const navigation = useNavigation<Navigation>();
  const { showVelAlert, hideVelAlert } = useUIElements();

  // An effect event reads the `attempts` and `wait` of the latest render. As dependencies of the
  // effect they would start the minutes over whenever they changed.
  const end = useEffectEvent(({ text, returnsToSlots }: TimeOut) => {
    if (attempts.isUnderway() || wait) return;
    const leave = () => {
      hideVelAlert();
      if (returnsToSlots) return navigation.navigate(AppRoutes.TestSlotSelection);
      goTo({
        name: AppRoutes.TESTS,
        params: { homeScreenAttributes: { Source: DiagnosticHomePageSource.PAYMENTS } },
      });
    };
    showVelAlert({ title: common.uhOh, description: text, onPressOk: leave, onPressOutside: leave });
  });

  useEffect(() => {
    // No time-out, or one of 0 minutes, sets no timer.
    if (!timeOut?.minutes || hasFailed) return undefined;
    const timer = setTimeout(() => end(timeOut), timeOut.minutes * MINUTE);
    // Runs on unmount too, so the alert can't come up over a later page.
    return () => clearTimeout(timer);
  }, [timeOut, hasFailed]);
}
