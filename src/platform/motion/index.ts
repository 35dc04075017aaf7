import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether what moves by itself must rest: the user wants no movement, or has the screen read out. */
export function useStandsStill() {
  const [isReduced, setIsReduced] = useState(false);
  const [isReadOut, setIsReadOut] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced, () => {});
    AccessibilityInfo.isScreenReaderEnabled().then(setIsReadOut, () => {});
    const subscriptions = [
      AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced),
      AccessibilityInfo.addEventListener('screenReaderChanged', setIsReadOut),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return isReduced || isReadOut;
}
