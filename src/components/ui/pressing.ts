import type { PressableProps } from 'react-native';

/** Phones need nothing beside what the toolkit does. */
export const pressing = ({ onPress }: PressableProps): PressableProps => ({ onPress });

export const pressByKey = undefined;
