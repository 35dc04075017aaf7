import type { LayoutChangeEvent } from 'react-native';

/** Tells how far down its page a view stands, and again whenever that changes. */
export const useTop = (tell: (y: number) => void) => ({
  onLayout: ({ nativeEvent }: LayoutChangeEvent) => tell(nativeEvent.layout.y),
});
