import { useEffect, type ComponentRef, type RefObject } from 'react';
import type { View } from 'react-native';
import { useKeptFocus } from './useKeptFocus';

const FOCUSABLE = ':is(a[href], button, input, textarea, [tabindex]):not(:disabled, [tabindex="-1"])';

/** Takes the keyboard's focus into the dialog, keeps it there, and gives it back at the end. */
export function useDialogFocus(dialog: RefObject<ComponentRef<typeof View> | null>) {
  useKeptFocus();
  useEffect(() => {
    const node = dialog.current as unknown as HTMLElement | null;
    if (!node) return undefined;
    const before = document.activeElement as HTMLElement | null;

    const turnAtTheEnds = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return;
      const stops = [...node.querySelectorAll<HTMLElement>(FOCUSABLE)];
      const [from, to] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
      const here = document.activeElement;
      if (here !== from && !(event.shiftKey && here === node) && stops.length) return;
      event.preventDefault();
      to?.focus();
    };

    node.focus({ preventScroll: true });
    node.addEventListener('keydown', turnAtTheEnds);
    return () => {
      node.removeEventListener('keydown', turnAtTheEnds);
      // What the dialog has led to, such as a field, may have taken it already.
      if (document.activeElement === document.body) before?.focus({ preventScroll: true });
    };
  }, [dialog]);
}
