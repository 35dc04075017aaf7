import { useEffect, useRef, type ComponentRef, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

const application = document.title;

/**
 * Browsers lose the focus with the screen that goes: it moves to the new one, and back to where it was. The window
 * bears the title of the screen that shows.
 */
export function ScreenFocus({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) {
  const frame = useRef<ComponentRef<typeof View>>(null);
  const last = useRef<HTMLElement>(null);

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

/** Keeps the window's title equal to the screen's heading, which may load late or change with a tab. */
function bearTitleOf(screen: HTMLElement) {
  const bear = () => {
    const name = nameOf(screen);
    const title = name ? `${name} - ${application}` : application;
    if (document.title !== title) document.title = title;
  };
  const observer = new MutationObserver(bear);
  const attributeFilter = ['aria-hidden', 'aria-selected', 'title'];
  observer.observe(screen, { childList: true, subtree: true, attributeFilter });
  bear();
  return () => observer.disconnect();
}

/** The name of a screen: its heading, else the selected tab, the label of its search field or the web page in it. */
function nameOf(screen: HTMLElement) {
  const heading = [...screen.querySelectorAll('h1')].find((one) => !one.closest('[aria-hidden="true"]'));
  const tab = [...screen.querySelectorAll('[role="tab"][aria-selected="true"]')].at(-1);
  const field = screen.querySelector('input');
  const page = screen.querySelector('iframe');
  return (
    heading?.textContent ||
    tab?.ariaLabel ||
    tab?.textContent ||
    field?.ariaLabel ||
    field?.placeholder ||
    page?.title
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
