import type { ImageProps } from 'expo-image';
import { lazy, Suspense, type ComponentType } from 'react';
import { StyleSheet, unstable_createElement as createElement, View, type ViewStyle } from 'react-native';

const ImageWithHeaders = lazy<ComponentType<ImageProps>>(async () => ({
  default: (await import('expo-image')).Image,
}));

/**
 * The browser's own picture, which it keeps by itself. The phones' library can send headers along, and is left to
 * those few pictures: home would wait for it.
 */
export function NetworkImage(props: ImageProps) {
  const { source, contentFit = 'cover', contentPosition, style, accessibilityLabel, onLoad, onError } = props;
  const picture = source as { uri?: string; headers?: object } | undefined;
  if (picture?.headers)
    return (
      <Suspense fallback={<View style={style as ViewStyle} />}>
        <ImageWithHeaders {...props} />
      </Suspense>
    );
  return (
    <View
      testID={props.testID}
      pointerEvents={props.pointerEvents}
      style={[styles.frame, style as ViewStyle]}
    >
      {picture?.uri &&
        createElement('img', {
          // A new element for each picture: the former one must not stay until the next has come.
          key: picture.uri,
          src: picture.uri,
          alt: accessibilityLabel,
          loading: 'lazy',
          style: [styles.picture, { objectFit: contentFit, objectPosition: contentPosition }],
          onLoad,
          onError,
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
