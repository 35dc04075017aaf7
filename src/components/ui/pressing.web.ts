import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent, PressableProps } from 'react-native';
import { handFocusOn } from './handFocusOn';

const FIELD = 'input, textarea, select, [contenteditable="true"]';

const focusedField = () => {
  const focused = document.activeElement;
  return focused instanceof HTMLElement && focused.matches(FIELD) ? focused : undefined;
};

/** What browsers need so that a control works by pointer and by keyboard alike. */
export function pressing(props: PressableProps) {
  const { role = 'button', disabled, onPress } = props;
  const isDisabled = Boolean(disabled || (role === 'button' && props['aria-disabled']));
  return {
    ref: attend(isDisabled || Boolean(props['aria-disabled'])),
    // A disabled element would lose the focus, and the next press would begin with a search for it.
    disabled: undefined,
    ...(isDisabled && { onLongPress: undefined }),
    onMouseDown: keepField,
    onKeyDown: pressByKey,
    onPress(event: GestureResponderEvent) {
      if (isDisabled) return;
      document.addEventListener('mousedown', selectNothing, { capture: true, once: true });
      leaveField(event.currentTarget as unknown as HTMLElement);
      onPress?.(event);
    },
  };
}

/** Marks a control as disabled on the page, and hands its focus on when it is removed. */
function attend(isDisabled: boolean) {
  let control: HTMLElement | undefined;
  return (node: unknown) => {
    if (control) handFocusOn(control);
    control = (node as HTMLElement | null) ?? undefined;
    if (control) control.ariaDisabled = isDisabled ? 'true' : null;
  };
}

/**
 * A browser takes the focus out of a text field as soon as a button is pressed. Whatever the field then moves or
 * hides would carry the button away before the press is over, so the focus moves at its end instead.
 */
function keepField(event: MouseEvent) {
  const isOnField = event.target instanceof Element && event.target.closest(FIELD);
  if (focusedField() && !isOnField) event.preventDefault();
}

function leaveField(pressed: HTMLElement) {
  const field = focusedField();
  if (!field || pressed.contains(field)) return;
  // Without the ring that shows keyboard users where they are.
  pressed.focus({ preventScroll: true, focusVisible: false });
  // The pressed control may not be able to take the focus: the field must lose it in any case.
  field.blur();
}

/** With the second click of a double click browsers select the text of whatever the first one has opened. */
function selectNothing(event: globalThis.MouseEvent) {
  if (event.detail > 1) event.preventDefault();
}

/**
 * The toolkit lets the space bar press buttons only: on anything else it would scroll the page. And it leaves Enter on
 * links to the browser, which knows only those with an address.
 */
export function pressByKey(event: KeyboardEvent<HTMLElement>) {
  const control = event.currentTarget;
  const isMissed = event.key === ' ' || (event.key === 'Enter' && control.role === 'link');
  if (!isMissed || event.target !== control || control.matches('button, a[href]')) return;
  event.preventDefault();
  if (!event.repeat) control.click();
}
