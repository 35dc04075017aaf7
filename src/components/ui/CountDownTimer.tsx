/*
 * Counts down once a second and shows what is left as text. The outer component settles the
 * length, the inner one runs the interval and reports each step, and the count stops by itself at
 * zero.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { countDownText } from './oneTimeCode';
import { Text } from './Text';

const FIFTEEN_MINUTES = 900;

type CountDownTimerProps = {
  /** Seconds. */
  timer?: number;
  style?: StyleProp<TextStyle>;
  onStopTimer?: () => void;
  showSeconds?: boolean;
  /** Called once a second with what is left. */
  returnUpdatedValue?: (seconds: number) => void;
};

export function CountDownTimer({ timer, ...props }: CountDownTimerProps) {
  const start = timer || FIFTEEN_MINUTES;
  // A new length starts a new count.
  return <Count key={start} start={start} {...props} />;
}

function Count({
  start,
  style,
  onStopTimer,
  showSeconds,
  returnUpdatedValue,
}: Omit<CountDownTimerProps, 'timer'> & { start: number }) {
  const [left, setLeft] = useState(start);
  // Sees the callbacks of the latest render, so a parent may pass new functions every time without
  // restarting the interval.
  const tell = useEffectEvent((seconds: number) => {
    returnUpdatedValue?.(seconds);
    if (seconds === 0) onStopTimer?.();
  });

  useEffect(() => {
    // A plain variable, because `left` would stay at its first value inside this closure. From 2,
    // the ticks report 1 and then 0.
    let seconds = start;
    const interval = setInterval(() => {
      seconds -= 1;
      setLeft(seconds);
      if (seconds === 0) clearInterval(interval);
      tell(seconds);
    }, 1000);
    return () => clearInterval(interval);
  }, [start]);

  const text = countDownText(left, showSeconds);
  return <Text style={style}>{text}</Text>;
}
