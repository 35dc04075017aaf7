import { View } from 'react-native';
import type { KeyboardRoomProps } from './KeyboardRoom';

/** Browsers make room for the keyboard by themselves. */
export const KeyboardRoom = (props: KeyboardRoomProps) => <View {...props} />;
