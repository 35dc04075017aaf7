type Props = { videoId: string; height: number };

export const YouTube = ({ videoId, height }: Props) => (
  <iframe
    title="Video"
    src={`https://www.youtube-nocookie.com/embed/${encodeURIComponent(videoId)}?playsinline=1`}
    height={height}
    style={{ border: 0, width: '100%' }}
    allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
    allowFullScreen
  />
);
