import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react';
import type { View } from 'react-native';

/** Browsers tell when a view grows, and not when one above has moved it: then the page around it has grown. */
export function useTop(tell: (y: number) => void) {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const look = useEffectEvent((node: HTMLElement) => tell(node.offsetTop));
  useEffect(() => {
    const node = ref.current as unknown as HTMLElement;
    const observer = new ResizeObserver(() => look(node));
    observer.observe(node.parentElement!);
    return () => observer.disconnect();
  }, []);
  return { ref };
}
