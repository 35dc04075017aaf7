/*
 * Shows when a doctor is next free as a small capsule, highlighted while that time is near. The
 * text comes from useAvailability unless the caller gives one.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CapsuleView } from '@/components/ui/CapsuleView';
import { timeDiffFromNow } from '@/helpers/dates';
import { useEachMinute } from '@/helpers/useEachMinute';
import { isTime, SOON, useAvailability } from './useAvailability';

type AvailabilityCapsuleProps = {
  availableTime?: string | null;
  /** The text to show in place of the one that is made of the time. */
  availNowText?: string | null;
  styles?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
};

export function AvailabilityCapsule({ availableTime: time, ...props }: AvailabilityCapsuleProps) {
  const computed = useAvailability(time);
  // Worked out anew as minutes pass. A time gone by gives a negative number and isn't highlighted,
  // nor is one more than SOON minutes away.
  const isSoon = useEachMinute(() => {
    const minutes = timeDiffFromNow(time);
    return minutes >= 0 && minutes <= SOON;
  });
  // Stands below the hooks, which React needs to run in the same order on each render, whether or
  // not the time can be read.
  if (!isTime(time)) return null;
  return (
    <CapsuleView
      title={props.availNowText || computed}
      upperCase
      isActive={isSoon}
      style={props.styles}
      titleTextStyle={props.titleTextStyle}
    />
  );
}
