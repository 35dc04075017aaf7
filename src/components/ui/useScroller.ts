import { useRef } from 'react';
import { Keyboard, type ScrollViewProps } from 'react-native';
import { target } from '@/platform/os';

type ScrollerProps = Pick<
  ScrollViewProps,
  'aria-label' | 'keyboardDismissMode' | 'onScroll' | 'onTouchStart' | 'onTouchEnd' | 'onTouchCancel'
>;

/**
 * What all that scrolls has in common. While the keyboard is up, the first tap on a button presses it, and does not
 * only close the keyboard. On phones scroll views and lists do not know `aria-label`.
 */
export function useScroller<Props extends ScrollerProps>(props: Props): Props {
  const isTouched = useRef(false);
  const scroller = {
    keyboardShouldPersistTaps: 'handled' as const,
    accessibilityLabel: props['aria-label'],
    ...props,
  };
  if (target !== 'web' || props.keyboardDismissMode !== 'on-drag') return scroller;
  return {
    ...scroller,
    // In browsers it would answer every scroll, also the page's own, and take the field from who types.
    keyboardDismissMode: 'none',
    onTouchStart(event) {
      isTouched.current = true;
      props.onTouchStart?.(event);
    },
    onTouchEnd(event) {
      isTouched.current = false;
      props.onTouchEnd?.(event);
    },
    onTouchCancel(event) {
      isTouched.current = false;
      props.onTouchCancel?.(event);
    },
    onScroll(event) {
      if (isTouched.current) Keyboard.dismiss();
      props.onScroll?.(event);
    },
  };
}
