import type { GestureResponderEvent, PressableProps } from 'react-native';

const FIELD = 'input, textarea, select, [contenteditable="true"]';

const focusedField = () => {
  const focused = document.activeElement;
  return focused instanceof HTMLElement && focused.matches(FIELD) ? focused : undefined;
};

/**
 * A browser takes the focus out of a text field as soon as a button is pressed. Whatever the field then moves or
 * hides would carry the button away before the press is over, so the focus moves at its end instead.
 */
export const pressFocus = (onPress: PressableProps['onPress']) => ({
  onMouseDown(event: MouseEvent) {
    const isOnField = event.target instanceof Element && event.target.closest(FIELD);
    if (focusedField() && !isOnField) event.preventDefault();
  },
  onPress(event: GestureResponderEvent) {
    const pressed = event.currentTarget as unknown as HTMLElement;
    const field = focusedField();
    if (field && !pressed.contains(field)) {
      // Without the ring that shows keyboard users where they are.
      pressed.focus({ preventScroll: true, focusVisible: false });
      // Not everything that can be pressed takes the focus.
      field.blur();
    }
    onPress?.(event);
  },
});
