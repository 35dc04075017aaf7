import { useLayoutEffect, useRef } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { digitsOf, placeBefore } from './cardNumber';

/** What a field of a browser can do; phones keep the cursor themselves. */
type BrowserField = {
  selectionStart?: number | null;
  setSelectionRange?: (start: number, end: number) => void;
};

/** Keeps the cursor where a digit was corrected, though the number is written anew around it. Give it to `onChange`. */
export function useHeldCursor(written: string) {
  const change = useRef<{ field: BrowserField; behind: number }>(undefined);
  useLayoutEffect(() => {
    const { field, behind } = change.current ?? {};
    change.current = undefined;
    if (!behind) return;
    const place = placeBefore(behind, written);
    field?.setSelectionRange?.(place, place);
  });
  return ({ target, nativeEvent }: TextInputChangeEvent) => {
    const field = target as unknown as BrowserField | undefined;
    const place = field?.selectionStart;
    if (field && place != null)
      change.current = { field, behind: digitsOf(nativeEvent.text.slice(place)).length };
  };
}
