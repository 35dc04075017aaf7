import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ComponentRef, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Browsers lose the focus with the screen that goes: it moves to the new one, and back to where it was. */
export function ScreenFocus({ children }: PropsWithChildren) {
  const frame = useRef<ComponentRef<typeof View>>(null);
  const last = useRef<HTMLElement>(null);
  const isShown = useIsFocused();

  useEffect(() => {
    const screen = frame.current as unknown as HTMLElement;
    if (!isShown) return undefined;
    const here = document.activeElement;
    // A field of the screen, or a dialog over it, may have asked for the focus.
    if (!screen.contains(here) && !here?.closest('[role="dialog"]')) {
      const to = last.current?.isConnected ? last.current : screen;
      to.focus({ preventScroll: true });
    }
    const remember = (event: FocusEvent) => {
      last.current = event.target as HTMLElement;
    };
    screen.addEventListener('focusin', remember);
    return () => screen.removeEventListener('focusin', remember);
  }, [isShown]);

  return (
    <View ref={frame} tabIndex={-1} style={styles.frame}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
