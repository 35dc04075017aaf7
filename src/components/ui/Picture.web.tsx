import type { ReactElement } from 'react';
import {
  StyleSheet,
  unstable_createElement as createElement,
  type ImageProps,
  type ImageStyle,
} from 'react-native';
import { onConnectionChanged } from '@/platform/network';

declare module 'react-native' {
  /** An element of the page that takes the toolkit's styles; only browsers have it. */
  export function unstable_createElement(name: string, props: object): ReactElement;
}

/**
 * A picture that ships with the application, in the box of its style. It is a single element: the toolkit's has three and
 * is drawn again once it has loaded, which a screen with dozens of icons feels. Nobody is told when it has loaded.
 */
export function Picture({ source, style, testID, accessibilityLabel, ...props }: ImageProps) {
  const inStyle = (StyleSheet.flatten(style) ?? {}) as ImageStyle;
  const tint = props.tintColor ?? inStyle.tintColor;
  const { uri } = (source ?? {}) as { uri?: string };
  const image = uri && `url("${uri}")`;
  return createElement('div', {
    testID,
    role: accessibilityLabel && 'img',
    'aria-label': accessibilityLabel,
    style: [
      styles.picture,
      styles[props.resizeMode ?? inStyle.resizeMode ?? 'cover'],
      style,
      tint && image ? { backgroundColor: tint, maskImage: image } : { backgroundImage: image },
    ],
  });
}

/** Milliseconds after which a connection that is back can be relied on. */
const SETTLED = 1000;

/** What could not be fetched without a connection the browser never asks for again by itself. */
function askAgain() {
  const pictures = [...document.querySelectorAll<HTMLElement>('[style*="url("]')].map(({ style }) => {
    const { backgroundImage, maskImage } = style;
    Object.assign(style, { backgroundImage: 'none', maskImage: 'none' });
    return { style, images: { backgroundImage, maskImage } };
  });
  // Only once it has laid out the page without them are they new to it.
  document.body.getBoundingClientRect();
  for (const { style, images } of pictures) Object.assign(style, images);
}
onConnectionChanged((isConnected) => isConnected && setTimeout(askAgain, SETTLED));

const fitted = (size: string) => ({ backgroundSize: size, maskSize: size });
const pageStyles: Record<string, object> = {
  picture: {
    // Lets the picture stand in a line of text.
    display: 'inline-block',
    position: 'relative',
    zIndex: 0,
    flexShrink: 0,
    boxSizing: 'border-box',
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
    maskPosition: 'center',
    maskRepeat: 'no-repeat',
  },
  contain: fitted('contain'),
  cover: fitted('cover'),
  stretch: fitted('100% 100%'),
};
const styles = StyleSheet.create(pageStyles);
