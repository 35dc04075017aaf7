import type { StyleProp, ViewStyle } from 'react-native';

export type PictureProps = {
  stream: MediaStream;
  label: string;
  style?: StyleProp<ViewStyle>;
  isMirrored?: boolean;
  /** Over the other picture, where they overlap. */
  isInFront?: boolean;
};
