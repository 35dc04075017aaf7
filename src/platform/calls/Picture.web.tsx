/*
 * Shows a call's stream in a muted video element that fills its box; the sound is played
 * elsewhere.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { PictureProps } from './pictureProps';

export default function Picture({ stream, label, style, isMirrored }: PictureProps) {
  const video = useRef<HTMLVideoElement>(null);
  // Runs once the element is mounted, and again only when another stream comes.
  useEffect(() => {
    video.current!.srcObject = stream;
  }, [stream]);
  return (
    <View style={[{ overflow: 'hidden' }, style]}>
      <video
        ref={video}
        aria-label={label}
        autoPlay
        playsInline
        muted
        style={{
          width: '100%',
          height: '100%',
          objectFit: 'cover',
          transform: isMirrored ? 'scaleX(-1)' : undefined,
        }}
      />
    </View>
  );
}
