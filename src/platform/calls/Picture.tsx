/*
 * Draws a call's stream in the system's own video view, which takes it as an address from `toURL`
 * and not as an object.
 */
import { RTCView } from 'react-native-webrtc';
import type { PictureProps } from './pictureProps';

export default function Picture({ stream, label, style, isMirrored, isInFront }: PictureProps) {
  return (
    <RTCView
      accessible
      accessibilityRole="image"
      accessibilityLabel={label}
      streamURL={(stream as MediaStream & { toURL: () => string }).toURL()}
      objectFit="cover"
      mirror={isMirrored}
      zOrder={isInFront ? 1 : 0}
      style={style}
    />
  );
}
