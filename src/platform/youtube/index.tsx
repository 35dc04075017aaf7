import Player from 'react-native-youtube-iframe';

type Props = { videoId: string; height: number };

export const YouTube = ({ videoId, height }: Props) => <Player videoId={videoId} height={height} />;
