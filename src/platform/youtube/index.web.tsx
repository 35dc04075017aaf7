/**
 * Shows a YouTube video in an iframe as wide as its container. The id is escaped before it enters
 * the address, and autoPlay starts the video muted.
 */
type Props = { videoId: string; height: number; autoPlay?: boolean };

export const YouTube = ({ videoId, height, autoPlay }: Props) => (
  <iframe
    title="Video"
    // Browsers start by themselves only what makes no sound.
    src={`https://www.youtube-nocookie.com/embed/${encodeURIComponent(videoId)}?playsinline=1${autoPlay ? '&autoplay=1&mute=1' : ''}`}
    height={height}
    style={{ border: 0, width: '100%' }}
    allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
    allowFullScreen
  />
);
