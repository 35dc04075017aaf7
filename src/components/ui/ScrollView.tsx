import type { ComponentRef, Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps } from 'react-native';

type Props = ScrollViewProps & { ref?: Ref<ComponentRef<typeof NativeScrollView>> };

/** While the keyboard is up, the first tap on a button presses it, and does not only close the keyboard. */
export const ScrollView = (props: Props) => (
  <NativeScrollView keyboardShouldPersistTaps="handled" {...props} />
);
