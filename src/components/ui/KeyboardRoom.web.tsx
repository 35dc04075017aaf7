import { View } from 'react-native';
import type { KeyboardRoomProps } from './KeyboardRoom';

/** Browsers make room for the keyboard by themselves. */
export const KeyboardRoom = ({ children, style }: KeyboardRoomProps) => <View style={style}>{children}</View>;
