import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ComponentRef, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

const application = document.title;

/**
 * Browsers lose the focus with the screen that goes: it moves to the new one, and back to where it was. The window
 * bears the title of the screen that shows.
 */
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

  useEffect(() => (isShown ? bearTitleOf(frame.current as unknown as HTMLElement) : undefined), [isShown]);

  return (
    <View ref={frame} role="main" tabIndex={-1} style={styles.frame}>
      {children}
    </View>
  );
}

/** A screen's heading may come with its answers. */
function bearTitleOf(screen: HTMLElement) {
  document.title = application;
  const observer = new MutationObserver(() => find());
  const find = () => {
    const title = screen.querySelector('h1')?.textContent;
    if (!title) return;
    observer.disconnect();
    document.title = `${title} - ${application}`;
  };
  observer.observe(screen, { childList: true, subtree: true });
  find();
  return () => observer.disconnect();
}

const styles = StyleSheet.create({ frame: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
