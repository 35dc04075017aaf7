import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

type Props = { url: string; style?: StyleProp<ViewStyle>; autoPlay?: boolean };

/** Browsers start by themselves only what makes no sound. */
export const Video = ({ url, style, autoPlay }: Props) => (
  // oxlint-disable-next-line jsx-a11y/media-has-caption -- there are no captions to be had
  <video
    src={url}
    controls
    playsInline
    autoPlay={autoPlay}
    muted={autoPlay}
    style={{ ...(StyleSheet.flatten(style) as object), objectFit: 'contain' }}
  />
);
