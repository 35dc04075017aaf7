import Player from 'react-native-youtube-iframe';

type Props = { videoId: string; height: number; autoPlay?: boolean };

export const YouTube = ({ videoId, height, autoPlay }: Props) => (
  <Player videoId={videoId} height={height} play={autoPlay} mute={autoPlay} />
);
