import type { PressableProps } from 'react-native';

type Press = PressableProps['onPress'];

/** On phones a press leaves the focus where it is. */
export const pressFocus = (onPress: Press): { onPress: Press } => ({ onPress });
