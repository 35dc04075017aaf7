import Player from 'react-native-youtube-iframe';
import { settings } from '@/config/settings';

type Props = { videoId: string; height: number; autoPlay?: boolean };

export const YouTube = ({ videoId, height, autoPlay }: Props) => (
  <Player
    videoId={videoId}
    height={height}
    play={autoPlay}
    mute={autoPlay}
    // Otherwise it loads a page of its author's. YouTube plays only for whoever says who they are.
    useLocalHTML
    baseUrlOverride={settings.hosts.site}
  />
);
