/*
 * Draws a cached picture at the given size and, once loading fails, puts an alert of the same
 * width in its place. The failure is kept in state, which only goes from false to true while
 * mounted.
 */
import { useState } from 'react';
import { StyleSheet, type DimensionValue } from 'react-native';
import { CachedImage, type CachedImageProps } from './CachedImage';
import { Text } from './Text';
import { colors, fonts } from './theme';

type PreviewPictureProps = Pick<CachedImageProps, 'resizeMode'> & {
  url: string;
  style: { width: DimensionValue; height: DimensionValue };
};

/** A picture that the user has opened: it says so when it cannot be shown. */
export function PreviewPicture({ url, resizeMode, style }: PreviewPictureProps) {
  // An empty address counts as failed from the first render, so no load is begun for it.
  const [hasFailed, setHasFailed] = useState(!url);
  if (hasFailed)
    return (
      <Text role="alert" style={[styles.failed, { width: style.width }]}>
        This picture could not be opened.
      </Text>
    );
  return (
    <CachedImage
      source={{ uri: url }}
      resizeMode={resizeMode}
      onError={() => setHasFailed(true)}
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  failed: { ...fonts.IBMPlexSansMedium(15), padding: 20, color: colors.SHERPA_BLUE },
});
