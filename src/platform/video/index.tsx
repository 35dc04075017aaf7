import { useVideoPlayer, VideoView } from 'expo-video';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = { url: string; style?: StyleProp<ViewStyle>; autoPlay?: boolean };

/** Plays a video file with the system's own controls. One that starts by itself makes no sound. */
export function Video({ url, style, autoPlay = false }: Props) {
  const player = useVideoPlayer(url, (created) => {
    created.muted = autoPlay;
    if (autoPlay) created.play();
  });
  return <VideoView player={player} style={style} contentFit="contain" nativeControls />;
}
